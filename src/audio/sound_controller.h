// All effects, loops and ambiences of the game, played by name.
//
// Channels:  1-4, 20  effects, whichever is free      10  the game's music
//            6, 7     a screen's loops                15  the menu's music
//            11, 12   ambience, kept over screens     15  the camera's shutter, too
//            5, 8, 9  single sounds                   16  the films' sound
#pragma once

#include <map>
#include <optional>
#include <string>
#include <vector>

#include "audio/sound_name.h"
#include "memory/data.h"
#include "stage/stage.h"

namespace audio {

using namespace std::chrono_literals;

inline constexpr int filmChannel = 16;

class SoundController : public stage::Owner {
  public:
    // Takes the player's volume as it is now; a change in the menu is heard from the next game screen on.
    SoundController(stage::Stage& stage, const pendrel::Data& save);
    // Loops and ambiences end with it; those that are fading out and the last effects may finish.
    ~SoundController() override;

    // An effect; it is dropped when all the channels for effects are busy, or the first few of them.
    void playSound(SoundName sound, int channels = 5) { playEffect(sound, channels); }
    // One after another, in any order when shuffled. A new sequence ends the one before.
    void playSoundSequence(std::vector<SoundName> sounds, stage::Time gap, bool shuffle);
    // False once the player is on the way out: what sounds may finish, but no sequence goes on.
    void setStatusFlag(bool stays) { status = stays; }

    void playShutter();  // heard however much goes on

    // Whatever repeats: what already plays there goes on, and what is asked for while the channel fades
    // out begins when it is silent.
    void playLoopSound(SoundName sound) { repeat(loop1, sound); }
    void playLoopSound2(SoundName sound) { repeat(loop2, sound); }
    void cancelLoopSound2() { cancel(loop2); }
    void cancelLoopSoundWithFade() { fade(loop1, 450ms, 455ms); }
    void cancelLoopSound2WithFade() { fade(loop2, 450ms, 455ms); }
    // From place to place: the same ambience goes on, another one follows it, none is silence.
    void changeAmbience(std::optional<SoundName> sound, int channel);
    void fadeOutAmbientSoundOnChannelWithVal(int channel, stage::Time length) {
        fade(channel, length, length * 1.05);
    }

    // --- What the game itself never calls; src/README.md says why it is here.
    // Sounds that are heard once, each kind alone: an interrupting one ends the one before, the others wait
    // for none and are dropped.
    void playInterruptSound(SoundName sound);
    void playSoundOneChannel(SoundName sound);
    void playSoundDiscreteChannel(SoundName sound);
    void cancelDiscreteChannel();
    void fadeOutDiscreteChannel();

    bool isLoopPlaying() const { return isRepeating(loop1); }
    bool isLoopPlaying2() const { return isRepeating(loop2); }
    std::string_view getLoopPlaying() const { return repeatingOn(loop1); }  // empty when there is none
    std::string_view getLoopPlaying2() const { return repeatingOn(loop2); }
    void cancelLoopSound() { cancel(loop1); }
    void cancelLoopSoundWithSlowFade() { fade(loop1, 1200ms, 1200ms); }
    void cancelLoopSound2WithSlowFade() { fade(loop2, 1200ms, 1200ms); }

    void playAmbientSoundOnChannel(SoundName sound, int channel) { repeat(channel, sound); }
    void cancelAmbientSoundOnChannel(int channel) { cancel(channel); }
    void fadeOutAmbientSoundOnChannel(int channel) { fade(channel, 460ms, 500ms); }

  private:
    static constexpr int loop1 = 6, loop2 = 7;
    struct Repeating {
        std::optional<SoundName> sound = {};
        std::uint64_t fading = 0;  // the sound that is fading out, as the channel numbers it
        std::optional<SoundName> next;
    };

    int playEffect(SoundName sound, int channels, std::function<void(bool finished)> done = {});
    void playFrom(std::vector<SoundName> sounds, std::size_t position, stage::Time gap);
    void repeat(int channel, SoundName sound);
    void cancel(int channel);
    void fade(int channel, stage::Time length, stage::Time stopAfter);
    bool isFading(int channel) const;
    bool isRepeating(int channel) const;
    std::string_view repeatingOn(int channel) const;
    std::string file(SoundName sound) const;

    stage::Stage& stage;
    const double volume;  // of the player's setting, 0 to 100
    std::map<std::string, std::string, std::less<>> files;
    std::map<int, Repeating> repeating;
    int sequenceChannel = 0;
    bool status = true;
    stage::Timer sequenceGap;
};

}  // namespace audio
