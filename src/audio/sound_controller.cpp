/*
 * Plays sounds by name on fixed channels, each with a volume taken from the player's setting.
 * Effects go to the first channel that accepts them, and a sequence chains effects through their
 * callbacks and a timer. Loops and ambiences share one mechanism: "repeating" holds, for each
 * channel, what plays, which sound is fading out and what waits to follow it. repeat(), fade() and
 * cancel() keep that state in step with the channels.
 */
#include "audio/sound_controller.h"

#include <algorithm>
#include <cmath>
#include <span>

#include "audio/fade_out.h"
#include "audio/sound_files.h"
#include "stage/device.h"
#include "stage/sound.h"

namespace audio {

constexpr int effectChannels[] = {1, 2, 3, 4, 20}, oneChannel = 5, discrete = 8, interrupting = 9,
              camera = 15;

SoundController::SoundController(stage::Stage& stage, const pendrel::Data& save)
    : Owner(stage.clock),
      stage(stage),
      volume(save.number("soundVolume", 0, 100)),
      files(readSoundFiles(stage.device->assets())) {
    // With the player's volume at 75, effects get 1, the camera .375 and the films .5.
    for (const int channel : effectChannels) stage.sound->setVolume(channel, volume / 75);
    for (const int channel : {oneChannel, discrete, interrupting})
        stage.sound->setVolume(channel, volume / 75);
    stage.sound->setVolume(camera, volume / 200);
    stage.sound->setVolume(filmChannel, volume / 150);
    for (const auto& [name, file] : files) stage.sound->prepare(file);
}

SoundController::~SoundController() {
    end();  // so that nothing stopped here starts anything
    // A channel that is fading is left alone: its stop belongs to the stage's root and still comes
    // after this object is gone.
    for (const auto& [channel, state] : repeating)
        if (!isFading(channel)) stage.sound->stop(channel);
}

std::string SoundController::file(SoundName sound) const {
    const auto found = files.find(sound.name());
    // An unknown name gives an empty string.
    return found == files.end() ? std::string() : found->second;
}

// --- Effects

// What is heard many times in a row is never quite the same.
static double pitchOf(std::string_view effect, stage::Time now) {
    // Capitals count: "pageTurn" would vary in pitch, "turn" would not.
    constexpr std::string_view often[] = {"flicker", "Turn", "tick", "Tick", "slide", "Slide"};
    const bool varies =
        std::ranges::any_of(often, [&](auto part) { return effect.find(part) != effect.npos; });
    // Stays between .985 and 1.015, moving with the clock.
    return varies ? 1 + .015 * std::sin(now.count()) : 1;
}

// Tries the channels in order and returns the one that took the sound, or 0 when none did. With 2
// for "channels", just channels 1 and 2 are tried; numbers outside 0 to 5 are brought into that
// range.
int SoundController::playEffect(SoundName sound, int channels, std::function<void(bool)> done) {
    const double pitch = pitchOf(sound.name(), stage.clock.now());
    for (const int channel : std::span(effectChannels).first(std::clamp(channels, 0, 5)))
        if (stage.sound->play(file(sound), {.channel = channel, .pitch = pitch, .done = done}))
            return channel;
    return 0;
}

void SoundController::playSoundSequence(std::vector<SoundName> sounds, stage::Time gap, bool shuffle) {
    // Both are needed: between two sounds the old sequence lives in the timer, during a sound in
    // its channel.
    sequenceGap.cancel();
    if (sequenceChannel) stage.sound->stop(sequenceChannel);
    if (shuffle) std::ranges::shuffle(sounds, stage.chance);
    playFrom(std::move(sounds), 0, gap);
}

void SoundController::playFrom(std::vector<SoundName> sounds, std::size_t position, stage::Time gap) {
    if (position == sounds.size() || !status) return;
    // Taken out before the list is moved into the callback below.
    const SoundName sound = sounds[position];
    const auto goOn = [self = stage::Ref(*this), sounds = std::move(sounds), position, gap](bool finished) {
        if (!self) return;
        self->sequenceChannel = 0;
        // A sound that was stopped ends the whole sequence here.
        if (!finished) return;
        self->sequenceGap = self->after(gap, [=] { self->playFrom(sounds, position + 1, gap); });
    };
    sequenceChannel = playEffect(sound, 5, goOn);
}

// --- Single sounds

void SoundController::playInterruptSound(SoundName sound) {
    stage.sound->stop(interrupting);
    stage.sound->play(file(sound), {.channel = interrupting});
}
void SoundController::playSoundOneChannel(SoundName sound) {
    stage.sound->play(file(sound), {.channel = oneChannel});
}
void SoundController::playSoundDiscreteChannel(SoundName sound) {
    stage.sound->play(file(sound), {.channel = discrete});
}
void SoundController::playShutter() { stage.sound->play(file("camera_shutter"), {.channel = camera}); }
void SoundController::cancelDiscreteChannel() { stage.sound->stop(discrete); }
void SoundController::fadeOutDiscreteChannel() { fadeOut(stage, discrete, 450ms, 500ms); }

// --- Loops and ambiences

bool SoundController::isFading(int channel) const {
    // Compares the number of the sound and not just the channel: once another sound plays there,
    // or none, the old fade no longer counts.
    const auto state = repeating.find(channel);
    return state != repeating.end() && state->second.fading &&
           state->second.fading == stage.sound->playing(channel);
}

bool SoundController::isRepeating(int channel) const { return stage.sound->playing(channel); }

std::string_view SoundController::repeatingOn(int channel) const {
    const auto state = repeating.find(channel);
    const bool plays =
        state != repeating.end() && state->second.sound && isRepeating(channel) && !isFading(channel);
    return plays ? state->second.sound->name() : std::string_view();
}

// During a fade the sound is noted as the next one, replacing any that waited already. On a silent
// channel it starts at once with a fresh state.
void SoundController::repeat(int channel, SoundName sound) {
    if (isFading(channel)) {
        repeating[channel].next = sound;
        return;
    }
    if (isRepeating(channel)) return;  // what plays there goes on
    repeating[channel] = {.sound = sound};
    const bool isLoop = channel == loop1 || channel == loop2;
    stage.sound->setVolume(channel, volume / (isLoop ? 75 : 150));
    stage.sound->play(file(sound), {.channel = channel, .loops = 0});
}

void SoundController::changeAmbience(std::optional<SoundName> sound, int channel) {
    // The same sound does not count as going on while it fades out; it is then queued to start
    // again.
    if (isRepeating(channel) && !isFading(channel) && repeating[channel].sound == sound) return;
    // Has to come before repeat(): it begins the fade behind which the new sound waits, and
    // forgets one that waited behind an older fade. On a silent channel it does nothing, and the
    // new sound starts at once.
    fadeOutAmbientSoundOnChannel(channel);
    if (sound) repeat(channel, *sound);
}

void SoundController::cancel(int channel) {
    // Drops a waiting sound, too. The timer of a fade under way later finds no matching number and
    // does nothing.
    repeating.erase(channel);
    stage.sound->stop(channel);
}

void SoundController::fade(int channel, stage::Time length, stage::Time stopAfter) {
    const auto sound = stage.sound->playing(channel);
    if (!sound) return;
    if (isFading(channel)) {  // goes on as it began, into silence
        repeating[channel].next.reset();
        return;
    }
    repeating[channel].fading = sound;
    fadeOut(stage, channel, length, stopAfter);
    // Set after fadeOut() has asked for the stop at the same moment, because repeat() starts
    // nothing on a channel that still plays.
    after(stopAfter, [this, channel, sound] {
        Repeating& state = repeating[channel];
        if (state.fading != sound) return;
        const auto next = std::exchange(state, {}).next;
        if (next) repeat(channel, *next);
    });
}

}  // namespace audio
