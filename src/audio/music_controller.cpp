/*
 * Plays shuffled songs in turn on one channel, with a random silence between them. A song that
 * ends calls pause(), whose timer calls playNext(), until fadeOutMusic() clears the flag and
 * cancels the timer.
 */
#include "audio/music_controller.h"

#include <algorithm>

#include "audio/fade_out.h"
#include "stage/sound.h"

namespace audio {

constexpr int channel = 10;

MusicController::MusicController(stage::Stage& stage, const pendrel::Data& save)
    : Owner(stage.clock),
      stage(stage),
      volume(save.number("musicVolume", 0, 100) / 500),
      songs{"music/Song1_mastered", "music/Song2_mastered", "music/Song5_mastered", "music/Song6_mastered"} {
    // A copy, because the shuffle moves the strings about.
    const std::string first = songs.front();
    std::ranges::shuffle(songs, stage.chance);
    // Swaps the first song of the list to the front; the rest stay shuffled.
    if (save.is("starting", "yes")) std::iter_swap(songs.begin(), std::ranges::find(songs, first));
    stage.sound->reserve(channel);
}

MusicController::~MusicController() { fadeOutMusic(); }

void MusicController::startMusic() {
    if (songs.empty()) return;
    silence.cancel();
    on = true;
    playNext();
}

void MusicController::playNext() {
    stage.sound->stop(channel);  // the end of a song that still fades
    stage.sound->setVolume(channel, volume);
    // Needs at least one song, which startMusic() makes sure of.
    const std::string& song = songs[next];
    next = (next + 1) % songs.size();
    const auto goOn = [self = stage::Ref(*this)](bool finished) {
        // A song that was stopped reports false and must not bring on another silence.
        if (self && finished) self->pause();
    };
    // A song that cannot be played is passed over like one that has ended.
    if (!stage.sound->play(song, {.channel = channel, .done = goOn})) pause();
}

void MusicController::pause() {
    if (on) silence = after(stage::Time(stage.random(30000, 75000)), [this] { playNext(); });
}

void MusicController::fadeOutMusic() {
    on = false;
    silence.cancel();
    fadeOut(stage, channel, 1000ms, 900ms);
}

void MusicController::fadeOutAndDisposeMusic() {
    fadeOutMusic();
    // With no songs left, a later startMusic() does nothing.
    songs.clear();
}

}  // namespace audio
