/*
 * Starts the fade and leaves the stop to a timer on the stage's root, which first compares the
 * number of the sound playing there.
 */
#include "audio/fade_out.h"

#include "stage/sound.h"

namespace audio {

void fadeOut(stage::Stage& stage, int channel, stage::Time fade, stage::Time stopAfter) {
    stage::Sound& sound = *stage.sound;
    const auto faded = sound.playing(channel);
    if (!faded) return;
    sound.fade(channel, 0, fade);
    stage.root->after(stopAfter, [&sound, channel, faded] {
        if (sound.playing(channel) == faded) sound.stop(channel);
    });
}

}  // namespace audio
