// How what a painter has seen becomes pixels.
#pragma once

#include "stage/step.h"

namespace stage {

void paintSteps(const Steps& steps, const Pixels& target, const Area& area);

// The picture of a step as it is seen in an area.
Pixels finished(const Step& step, const Area& area);

// Brings a larger copy of some pixels up to date where they changed. Gives back where that is in the copy.
std::vector<Area> enlarge(const Pixels& small, std::vector<Area> areas, const Pixels& large);

}  // namespace stage
