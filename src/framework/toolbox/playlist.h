// Tracks and sounds that follow one another, in their order or by chance.
#pragma once

#include <functional>
#include <string>
#include <vector>

#include "framework/core.h"

namespace pendrel {

class Playlist : public stage::Owner {
  public:
    struct Track {
        std::string name;      // as the music system knows it, or the sound system
        bool isSound = false;  // with its format, or the usual one
        std::string format = {};
    };
    Playlist(Core& pendrel, std::vector<Track> tracks, int channel = 0);
    ~Playlist() override { stop(); }

    std::vector<Track> tracks;
    std::string name;
    bool isRandom = false;
    std::function<void()> onTrackChange;  // it has moved on by itself

    void play(double volume = -1);  // the current track; less than 0: as loud as its channel is
    void stop();
    // A sound is heard to its end, and nothing follows; the next one begins when the list goes on.
    void pause();
    void resume();
    void next(bool rewinds = true) { move(1, rewinds); }
    void previous(bool rewinds = true) { move(-1, rewinds); }
    void rewind();
    void shuffle() { pendrel.utils.shuffleTable(tracks); }
    void setTrack(int number, bool goesOn = false);  // from 1; stops the old one, unless that goes on
    int getTrack() const { return index; }
    int count() const { return int(tracks.size()); }
    bool isPlaying() const { return channel; }
    bool isPaused() const { return paused; }

    int getChannel() const { return channel; }
    void setVolume(double volume) { pendrel.stage.sound->setVolume(channel, volume); }
    double getVolume() const { return pendrel.stage.sound->volume(channel); }

  private:
    void move(int step, bool rewinds);
    const Track* current() const { return tracks.empty() ? nullptr : &tracks[index - 1]; }

    Core& pendrel;
    const int wantedChannel;
    int index = 1, channel = 0;
    bool paused = false;
};

}  // namespace pendrel
