/*
 * Plays one track at a time, by the sound or the music system, and lets the end of each start the
 * following one. The callback given in `play` moves the index, plays again and then tells
 * `onTrackChange`. The index counts from 1 and changes only in `setTrack`, which ignores numbers
 * out of range.
 */
#include "framework/toolbox/playlist.h"

#include "stage/sound.h"

namespace pendrel {

Playlist::Playlist(Core& pendrel, std::vector<Track> tracks, int channel)
    : Owner(pendrel.clock),
      tracks(std::move(tracks)),
      name(pendrel.random.string(10)),
      pendrel(pendrel),
      wantedChannel(channel) {}

void Playlist::play(double volume) {
    const Track* track = current();
    if (!track) return;
    // The list may be gone before its track ends, so the callback holds a `Ref` and looks first.
    const auto done = [self = stage::Ref(*this)](bool finished) {
        if (!self) return;
        self->channel = 0;
        // A sound that ends during a pause stays the current track; `resume` then moves on from
        // it.
        if (!finished || self->paused) return;
        self->next();
        self->play();
        if (self->onTrackChange) self->onTrackChange();
    };
    channel = track->isSound
                  ? pendrel.sound.play(track->name, {{.channel = wantedChannel, .done = done}, volume},
                                       track->format)
                  : pendrel.music.play(track->name, {.done = done});
}

void Playlist::stop() {
    if (const int playing = std::exchange(channel, 0)) pendrel.stage.sound->stop(playing);
}

void Playlist::pause() {
    paused = true;
    if (const Track* track = current(); track && !track->isSound) pendrel.music.pause(track->name);
}

void Playlist::resume() {
    if (!std::exchange(paused, false)) return;
    const Track* track = current();
    if (!track) return;
    if (!track->isSound) return void(pendrel.music.resume(track->name));
    // If the sound is still heard, `next` stops it by way of `setTrack`.
    next();
    play();
}

void Playlist::rewind() {
    if (const Track* track = current(); track && !track->isSound) pendrel.music.rewind(track->name);
}

void Playlist::setTrack(int number, bool goesOn) {
    if (number < 1 || number > count()) return;
    if (!goesOn) stop();
    index = number;
}

void Playlist::move(int step, bool rewinds) {
    if (tracks.empty()) return;
    // A step below the count can't come full circle: from 3 of 4, a step of 3 leads to 2.
    if (isRandom && count() > 1) step = pendrel.random.inRange(1, count() - 1);  // never the same again
    if (rewinds) rewind();
    // Adding the count keeps a step back from going below 0: from 1 of 5, (0 - 1 + 5) % 5 + 1 is
    // 5.
    setTrack((index - 1 + step + count()) % count() + 1);
}

}  // namespace pendrel
