// Fading a channel out to its end.
#pragma once

#include "stage/stage.h"

namespace audio {

using namespace std::chrono_literals;

// Fades what plays on a channel and then stops it; whatever has started there by then goes on. The stage
// sees to it, so that a sound can fade out longer than the scene that it belonged to.
void fadeOut(stage::Stage& stage, int channel, stage::Time fade, stage::Time stopAfter);

}  // namespace audio
