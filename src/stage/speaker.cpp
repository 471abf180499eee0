#include "stage/speaker.h"

#define AL_ALEXT_PROTOTYPES
#include <AL/al.h>
#include <AL/alc.h>
#include <AL/alext.h>

#include <array>
#include <optional>
#include <stdexcept>

#include "stage/media.h"

extern "C" {
#include <libavutil/frame.h>
#include <libswresample/swresample.h>
}

namespace stage {

namespace {

// Four of these keep a source going for a third of a second, whatever the machine is busy with.
constexpr std::size_t samplesAhead = 2 * 4096;

// A file's sound as stereo samples. A mono sound is heard on both sides as loud as it was recorded.
class Samples {
  public:
    explicit Samples(const std::filesystem::path& file) : track(file, Track::sound) {}
    ~Samples() { swr_free(&converter); }
    Samples(const Samples&) = delete;

    // Adds the next few; false at the end.
    bool read(std::vector<std::int16_t>& samples) {
        const AVFrame* frame = track.next();
        if (!frame) return false;
        const Kind now{frame->format, frame->ch_layout.nb_channels, frame->sample_rate};
        if (std::exchange(kind, now) != now) prepare(*frame);
        const auto before = samples.size();
        const int room = swr_get_out_samples(converter, frame->nb_samples);
        samples.resize(before + 2 * room);
        auto* out = reinterpret_cast<std::uint8_t*>(samples.data() + before);
        const int count = swr_convert(
            converter, &out, room, const_cast<const std::uint8_t**>(frame->extended_data), frame->nb_samples);
        samples.resize(before + 2 * std::max(count, 0));
        return true;
    }
    int rate = 0;

  private:
    using Kind = std::array<int, 3>;  // of samples, how many channels, how many a second

    // The kind may change within a file. What is heard keeps the rate of its beginning.
    void prepare(const AVFrame& frame) {
        swr_free(&converter);
        if (!rate) rate = frame.sample_rate;
        AVChannelLayout in, out = AV_CHANNEL_LAYOUT_STEREO;
        av_channel_layout_default(&in, frame.ch_layout.nb_channels);
        swr_alloc_set_opts2(&converter, &out, AV_SAMPLE_FMT_S16, rate, &in, AVSampleFormat(frame.format),
                            frame.sample_rate, 0, nullptr);
        const double both[] = {1, 1};
        if (in.nb_channels == 1) swr_set_matrix(converter, both, 1);
        if (swr_init(converter) < 0) throw std::runtime_error("unknown kind of samples");
    }
    Track track;
    Kind kind{};
    SwrContext* converter = nullptr;
};

}  // namespace

class Speaker::Source {
  public:
    explicit Source(std::shared_ptr<Voice> voice) : voice(std::move(voice)) {}
    ~Source() { detach(); }
    Source(const Source&) = delete;

    // A source lives on its device. The file is read on where the last device left it.
    void detach() {
        if (!name) return;
        alDeleteSources(1, &name);
        alDeleteBuffers(buffers.size(), buffers.data());
        name = 0;
    }
    bool isOver() const { return voice->stopped || voice->over; }

    // False when it is over.
    bool follow() {
        if (!name) attach();
        if (voice->stopped) return false;
        if (rewinds != voice->rewinds) begin();
        alSourcef(name, AL_GAIN, voice->gain);
        alSourcef(name, AL_PITCH, voice->pitch);
        refill();
        ALint state, queued;
        alGetSourcei(name, AL_SOURCE_STATE, &state);
        alGetSourcei(name, AL_BUFFERS_QUEUED, &queued);
        if (voice->paused) {
            if (state == AL_PLAYING) alSourcePause(name);
        } else if (state != AL_PLAYING && queued > 0) {
            alSourcePlay(name);
        }
        return queued > 0;
    }

  private:
    void attach() {
        alGenSources(1, &name);
        alGenBuffers(buffers.size(), buffers.data());
        alSourcei(name, AL_DIRECT_CHANNELS_SOFT, AL_TRUE);
        free.assign(buffers.begin(), buffers.end());
    }

    void begin() {
        rewinds = voice->rewinds;
        alSourceStop(name);
        alSourcei(name, AL_BUFFER, 0);
        free.assign(buffers.begin(), buffers.end());
        passes = risen = 0;
        ended = false;
        samples.reset();
    }

    void refill() {
        ALint processed;
        alGetSourcei(name, AL_BUFFERS_PROCESSED, &processed);
        for (; processed > 0; --processed) alSourceUnqueueBuffers(name, 1, &free.emplace_back());
        while (!free.empty() && !ended) {
            const auto piece = decode();
            if (piece.empty()) return;
            alBufferData(free.back(), AL_FORMAT_STEREO16, piece.data(), piece.size() * sizeof piece[0], rate);
            alSourceQueueBuffers(name, 1, &free.back());
            free.pop_back();
        }
    }

    // The next piece. A loop goes on within it, so that no gap is heard.
    std::vector<std::int16_t> decode() {
        std::vector<std::int16_t> piece;
        try {
            while (piece.size() < samplesAhead && !ended) {
                if (!samples) samples.emplace(voice->file), heard = false;
                const auto before = piece.size();
                if (samples->read(piece)) {
                    rate = samples->rate;
                    if (voice->loops == 0) swell(piece, before);
                    heard = heard || piece.size() > before;
                } else {
                    samples.reset();
                    ended = ++passes == voice->loops || !heard;
                }
            }
        } catch (const std::runtime_error&) {
            ended = true;  // the file went away while it played
        }
        return piece;
    }

    // What goes on without end has no beginning either: the hum of a place is not switched on.
    void swell(std::vector<std::int16_t>& piece, std::size_t from) {
        const int length = rate / 2;
        for (; from + 1 < piece.size() && risen < length; from += 2, ++risen)
            for (const auto i : {from, from + 1}) piece[i] = std::int16_t(piece[i] * double(risen) / length);
    }

    const std::shared_ptr<Voice> voice;
    ALuint name = 0;
    std::array<ALuint, 4> buffers{};
    std::vector<ALuint> free;
    std::optional<Samples> samples;
    int rate = 0, passes = 0, rewinds = 0, risen = 0;
    bool heard = false, ended = false;
};

Speaker::Speaker() : Speaker([] { return alcOpenDevice(nullptr); }) {
    thread = std::jthread([this](std::stop_token stop) { run(stop); });
}

Speaker::Speaker(Open open, std::vector<int> options) : open(std::move(open)), options(std::move(options)) {}

Speaker::~Speaker() {
    if (thread.joinable()) thread.request_stop(), thread.join();
    close();
}

void Speaker::connect() {
    const auto now = std::chrono::steady_clock::now();
    if (now < nextTry) return;
    device = open();
    // Its server may have gone away in between.
    if (device && !(context = alcCreateContext(device, options.data()))) {
        alcCloseDevice(device);
        device = nullptr;
    }
    // What was there once comes back when its server does.
    nextTry = device ? now : nextTry == decltype(nextTry){} ? nextTry.max() : now + std::chrono::seconds(1);
}

void Speaker::close() {
    if (!device) return;
    alcSetThreadContext(context);
    for (Source& source : sources) source.detach();
    alcSetThreadContext(nullptr);
    alcDestroyContext(context);
    alcCloseDevice(device);
    device = nullptr;
}

void Speaker::play(std::shared_ptr<Voice> voice) {
    {
        const std::lock_guard lock(mutex);
        fresh.push_back(std::move(voice));
    }
    follow();
}

void Speaker::follow() {
    {
        const std::lock_guard lock(mutex);
        changed = true;
    }
    change.notify_one();
}

static bool isLost(ALCdevice* device) {
    ALCint connected = 1;
    alcGetIntegerv(device, ALC_CONNECTED, 1, &connected);
    return !connected;
}

void Speaker::feed() {
    std::vector<std::shared_ptr<Voice>> started;
    {
        const std::lock_guard lock(mutex);
        started.swap(fresh);
        changed = false;
    }
    for (auto& voice : started) sources.emplace_back(std::move(voice));
    if (device && isLost(device)) close();
    if (!device) connect();
    if (!device) return void(sources.remove_if([](Source& source) { return source.isOver(); }));
    alcSetThreadContext(context);  // several stages can play in one process
    sources.remove_if([](Source& source) { return !source.follow(); });
}

void Speaker::run(std::stop_token stop) {
    while (!stop.stop_requested()) {
        feed();
        std::unique_lock lock(mutex);
        const auto isChanged = [this] { return changed; };
        if (sources.empty())
            change.wait(lock, stop, isChanged);
        else
            change.wait_for(lock, stop, std::chrono::milliseconds(40), isChanged);
    }
    alcSetThreadContext(nullptr);
}

}  // namespace stage
