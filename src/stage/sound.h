// Numbered sound channels. How long a sound lasts is known from its file, so ends follow the stage's
// clock, with a sound device or without.
#pragma once

#include <cstdint>
#include <functional>
#include <memory>
#include <string>

#include "stage/time.h"

namespace stage {

struct Settings;
class Speaker;

class Sound {
  public:
    static constexpr int channels = 32;

    Sound(Clock& clock, const Settings& settings);
    Sound(Clock& clock, const std::string& assets, std::unique_ptr<Speaker> speaker);  // null: silence
    ~Sound();

    struct Play {
        int channel = 0;  // 0: any free one that is not reserved
        int loops = 1;    // 0: without end
        double pitch = 1;
        std::function<void(bool finished)> done = {};  // finished: it ran to its end and was not stopped
    };
    // Starts a file of the assets ("sounds/trunk_open", whatever its ending). Gives back its channel, or 0
    // when it could not start: no such file, or the channel is busy.
    int play(const std::string& file, Play how);
    // Decodes in the background what will soon be played.
    void prepare(const std::string& file);
    bool exists(const std::string& file) const;

    void stop(int channel);
    void pause(int channel);
    void resume(int channel);
    void rewind(int channel);
    bool isPlaying(int channel) const;
    // What plays there; each start has its own number, so a late step can tell whether it still means the
    // same sound.
    std::uint64_t playing(int channel) const;
    void setVolume(int channel, double volume);  // 0 to 1, clamped
    double volume(int channel) const;
    void setPitch(int channel, double pitch);
    void fade(int channel, double volume, Time length);
    void reserve(int count);  // channels 1 to count are never chosen for a sound without a channel
    void setMaster(double volume);
    double master() const;
    void pauseAll();  // while the application sleeps
    void resumeAll();

  private:
    struct Mixer;
    std::unique_ptr<Mixer> mixer;
};

}  // namespace stage
