// Loudness, and tracks and sounds under names of their own, for whatever is not the game's own sound (which
// has its controllers in src/audio/). What is set here is kept and holds at the next start.
#pragma once

#include <map>
#include <set>
#include <string>

#include "framework/system.h"
#include "memory/data.h"
#include "stage/sound.h"

namespace pendrel {

// All that is heard.
class Audio : public System {
  public:
    Audio(stage::Sound& channels, Data& data) : System("audio"), channels(channels), data(data) {}
    void postInit() override;
    void setVolume(double volume);  // 0 to 1
    double getVolume() const { return channels.master(); }
    void mute();
    void unmute();
    bool isMuted() const;
    bool toggleMute();  // gives back what it is now

  private:
    stage::Sound& channels;
    Data& data;
};

// Tracks, one at a time, all on a channel of their own.
class Music : public System {
  public:
    static constexpr int channel = 1;
    Music(stage::Sound& channels, Data& data);
    void postInit() override;

    void add(const std::string& name, const std::string& file) {  // "music/a.mp3"
        tracks[name] = file, ready.erase(name);
    }
    int count() const { return int(tracks.size()); }
    // Makes a track ready, as playing it does. False when there is none, or no file of it.
    bool load(const std::string& name);
    bool loaded(const std::string& name) const { return ready.contains(name); }
    bool unload(const std::string& name);                            // and ends it
    int play(const std::string& name, stage::Sound::Play how = {});  // its channel, or 0
    // These mean that track, and do nothing while another one plays.
    bool stop(const std::string& name);
    bool pause(const std::string& name);
    bool resume(const std::string& name);
    bool rewind(const std::string& name);
    void setVolume(double volume);
    double getVolume() const { return channels.volume(channel); }

  private:
    bool isOn(const std::string& name) const;
    stage::Sound& channels;
    Data& data;
    std::map<std::string, std::string> tracks;
    std::set<std::string> ready;
    std::string current;
    std::uint64_t playing = 0;
};

// A name can have a sound in each format. The other channels are theirs.
class Sound : public System {
  public:
    Sound(stage::Sound& channels, Data& data) : System("sound"), channels(channels), data(data) {}
    void postInit() override;

    // A lazy one is read when it is first played.
    void add(const std::string& name, const std::string& file, bool lazy = false);
    const std::string* get(const std::string& name, const std::string& format = {}) const;  // its file
    // Without a format, in all of them; true when there was one in each.
    bool remove(const std::string& name, const std::string& format = {});
    struct Options : stage::Sound::Play {
        double volume = -1;  // of the channel, from now on; less than 0: as it is
    };
    int play(const std::string& name) { return play(name, Options()); }
    int play(const std::string& name, Options options, const std::string& format = {});
    void stop(int channel) { channels.stop(channel); }
    void setVolume(double volume);
    double getVolume() const { return channels.volume(Music::channel + 1); }
    std::string defaultFormat = "wav";

  private:
    stage::Sound& channels;
    Data& data;
    std::map<std::string, std::map<std::string, std::string>> sounds;
};

}  // namespace pendrel
