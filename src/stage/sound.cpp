/*
 * Plays sounds on numbered channels and reckons by the stage's clock when each ends, so that all
 * runs alike without a speaker. The public methods find a channel in the mixer; alter() keeps the
 * time that is left right, tell() passes values to the voice, and finish() frees the channel. Only
 * the table of files is locked, as a background worker shares it.
 */
#include "stage/sound.h"

#include <algorithm>
#include <array>
#include <fstream>
#include <map>
#include <mutex>
#include <stdexcept>

#include "stage/assets.h"
#include "stage/media.h"
#include "stage/speaker.h"
#include "stage/stage.h"
#include "stage/worker.h"

namespace stage {

namespace {

// What is left is divided by the pitch, which therefore must stay above 0.
constexpr double lowestPitch = .01;

struct File {
    std::filesystem::path path;  // empty: there is none
    Time length{0};              // zero: it cannot be played
};

// A file that is found but can't be opened as sound keeps its path: exists() is then true, yet
// play() gives 0.
File inspect(const std::filesystem::path& folder, const std::string& name) {
    const auto path = findAsset(folder, name);
    if (!path) return {};
    try {
        return {*path, Track(*path, Track::sound).length()};
    } catch (const std::runtime_error&) { return {*path, Time{0}}; }
}

// The files that were asked for, each looked at once, by the stage or ahead of it in the background.
class Files {
  public:
    explicit Files(std::filesystem::path folder) : folder(std::move(folder)) {}

    File get(const std::string& name) {
        {
            const std::lock_guard lock(mutex);
            if (const auto known = files.find(name); known != files.end()) return known->second;
        }
        // Inspected without the lock, so that a slow file holds up nobody who asks for another. If
        // two threads inspect the same one, the first entry stays and both get it.
        const File file = inspect(folder, name);
        const std::lock_guard lock(mutex);
        return files.emplace(name, file).first->second;
    }
    void prepare(const std::string& name) {
        worker.add([this, name] {
            std::ifstream in(get(name).path, std::ios::binary);  // once read, it comes from memory
            for (char piece[1 << 14]; in.read(piece, sizeof piece);) {}
        });
    }

  private:
    const std::filesystem::path folder;
    std::mutex mutex;
    std::map<std::string, File> files;
    // Declared last and so destroyed first, while the map and the mutex that its jobs use are
    // still there.
    Worker worker;
};

struct Channel {
    std::uint64_t number = 0;  // of the sound that plays here; 0: none
    std::shared_ptr<Voice> voice;
    std::function<void(bool)> done;
    Time length{0}, left{0};  // all passes at their natural pitch; `left` was still to come at `since`
    Time since{0};
    Timer end;
    bool endless = false, paused = false;
    double pitch = 1;
    double volume = 1;  // of the channel, and so of the next sound
    double heard = 1;   // of this sound, which a fade moves away from the channel's
};

}  // namespace

struct Sound::Mixer : Owner {
    Mixer(Clock& clock, std::filesystem::path folder, std::unique_ptr<Speaker> speaker)
        : Owner(clock), files(std::move(folder)), speaker(std::move(speaker)) {}

    // Channels count from 1 and the array from 0. Null for 0 or a number out of range.
    Channel* at(int number) { return number >= 1 && number <= channels ? &all[number - 1] : nullptr; }
    Channel* playing(int number) {
        Channel* channel = at(number);
        return channel && channel->number ? channel : nullptr;
    }
    // The first free channel past the reserved ones: with 2 reserved, the search begins at 3.
    // Gives 0 when all are taken, which at() turns into null.
    int choose() const {
        for (int i = reserved; i < channels; ++i)
            if (!all[i].number) return i + 1;
        return 0;
    }

    // Changes how a sound runs: what is left of it then lasts another time.
    template <class Change>
    void alter(Channel& c, Change change) {
        // The time since the last change is settled at the old pitch, so this comes before the
        // change. With 10 s left at pitch 2, 3 s later 4 s are left, which last 8 s at pitch .5.
        // Without a running timer, as in a pause, nothing passes.
        if (c.end) c.left -= (clock.now() - c.since) * c.pitch;
        c.end.cancel();
        change();
        c.since = clock.now();
        if (!c.paused && !asleep && !c.endless)
            c.end = after(c.left / c.pitch, [this, &c] { finish(c, true); });
        tell(c);
    }
    template <class Change>
    void alter(int number, Change change) {
        if (Channel* c = playing(number)) alter(*c, [&] { change(*c); });
    }
    void sleep(bool now) {
        // Set within each change, since alter() looks at it afterwards to decide on a new timer.
        // The line below the loop serves when nothing plays. A channel's own pause is kept apart
        // and outlasts this.
        for (auto& c : all)
            if (c.number) alter(c, [&] { asleep = now; });
        asleep = now;
    }

    void tell(Channel& c) {
        c.voice->gain = c.heard * master;
        c.voice->pitch = c.pitch;
        c.voice->paused = c.paused || asleep;
        if (speaker) speaker->follow();
    }
    void tellAll() {
        for (auto& c : all)
            if (c.number) tell(c);
    }

    void finish(Channel& c, bool finished) {
        c.end.cancel();
        // Freed before `done` is called, so that the callback can play its next sound on this very
        // channel.
        c.number = 0;
        // What ends by itself may ring out: the device is a moment behind the stage's clock. One that stands
        // still for longer would play all that has gathered at once.
        (finished ? c.voice->over : c.voice->stopped) = true;
        // The timer holds the voice itself, for by then the channel may have another.
        if (speaker && finished) after(1s, [voice = c.voice] { voice->stopped = true; });
        if (speaker) speaker->follow();
        if (const auto done = std::exchange(c.done, {})) done(finished);
    }

    void followFade(Time length) {
        // One timer serves all fades until the last ends: a fade of 1 s, joined after .5 s by one
        // of 2 s, keeps it going until 2.5 s. It tells the voices before it checks the time, so
        // the final volume reaches them too.
        fadesEnd = std::max(fadesEnd, clock.now() + length);
        if (!speaker || fading) return;
        fading = every(10ms, [this] {
            tellAll();
            if (clock.now() > fadesEnd) fading.cancel();
        });
    }

    Files files;
    std::unique_ptr<Speaker> speaker;  // null: silence
    std::array<Channel, channels> all;
    std::uint64_t count = 0;
    int reserved = 0;
    double master = 1;
    bool asleep = false;
    Timer fading;
    Time fadesEnd{0};
};

Sound::Sound(Clock& clock, const Settings& settings)
    : Sound(clock, settings.assets, settings.silent ? nullptr : std::make_unique<Speaker>()) {}

Sound::Sound(Clock& clock, const std::string& assets, std::unique_ptr<Speaker> speaker)
    : mixer(std::make_unique<Mixer>(clock, assets, std::move(speaker))) {}

Sound::~Sound() = default;

int Sound::play(const std::string& file, Play how) {
    const File found = mixer->files.get(file);
    const int number = how.channel ? how.channel : mixer->choose();
    Channel* c = mixer->at(number);
    // A busy channel is left alone: the new sound isn't played and 0 comes back.
    if (!c || c->number || found.length <= Time{0}) return 0;

    // A fade of the sound before may still be moving `heard`, so it is held before the channel is
    // filled anew. The new sound starts at the channel's volume, not where that fade had come to.
    mixer->hold(c->heard);
    const double volume = c->volume;
    *c = {.number = ++mixer->count,
          .voice = std::make_shared<Voice>(found.path, how.loops),
          .done = std::move(how.done),
          .length = found.length * how.loops,
          .left = found.length * how.loops,
          .endless = how.loops == 0,
          .pitch = std::max(how.pitch, lowestPitch),
          .volume = volume,
          .heard = volume};
    // Changes nothing, but starts the timer and gives the voice its gain, pitch and pause before
    // the speaker gets it. Three loops of 2 s end after 6 s at pitch 1; 0 loops have no end.
    mixer->alter(*c, [] {});
    if (mixer->speaker) mixer->speaker->play(c->voice);
    return number;
}

void Sound::prepare(const std::string& file) { mixer->files.prepare(file); }
bool Sound::exists(const std::string& file) const { return !mixer->files.get(file).path.empty(); }

void Sound::stop(int channel) {
    if (auto* c = mixer->playing(channel)) mixer->finish(*c, false);
}

void Sound::pause(int channel) {
    mixer->alter(channel, [](Channel& c) { c.paused = true; });
}

void Sound::resume(int channel) {
    mixer->alter(channel, [](Channel& c) { c.paused = false; });
}

void Sound::rewind(int channel) {
    // alter() subtracts what has passed first, so the full length set here stands.
    mixer->alter(channel, [](Channel& c) {
        c.left = c.length;
        ++c.voice->rewinds;
    });
}

bool Sound::isPlaying(int channel) const {
    const auto* c = mixer->playing(channel);
    return c && !c->paused;
}

// Each sound gets a higher number than the one before, so a caller can tell whether its own still
// plays there.
std::uint64_t Sound::playing(int channel) const {
    const auto* c = mixer->playing(channel);
    return c ? c->number : 0;
}

// Works on an idle channel too, for its next sound, and overrides a fade.
void Sound::setVolume(int channel, double volume) {
    auto* c = mixer->at(channel);
    if (!c) return;
    mixer->hold(c->heard);
    c->volume = c->heard = std::clamp(volume, 0., 1.);
    if (c->number) mixer->tell(*c);
}

double Sound::volume(int channel) const {
    const auto* c = mixer->at(channel);
    return c ? c->heard : 0;
}

void Sound::setPitch(int channel, double pitch) {
    mixer->alter(channel, [&](Channel& c) { c.pitch = std::max(pitch, lowestPitch); });
}

// Moves only this sound's volume; the channel's stays for the next. At 0 the sound goes on unheard
// and keeps its channel.
void Sound::fade(int channel, double volume, Time length) {
    auto* c = mixer->playing(channel);
    if (!c) return;
    mixer->animate(c->heard, std::clamp(volume, 0., 1.), length);
    mixer->followFade(length);
}

// Only keeps play() from choosing these channels by itself; they can still be named, and what
// plays there goes on.
void Sound::reserve(int count) { mixer->reserved = std::clamp(count, 0, channels); }

void Sound::setMaster(double volume) {
    mixer->master = std::clamp(volume, 0., 1.);
    mixer->tellAll();
}

double Sound::master() const { return mixer->master; }

void Sound::pauseAll() { mixer->sleep(true); }
void Sound::resumeAll() { mixer->sleep(false); }

}  // namespace stage
