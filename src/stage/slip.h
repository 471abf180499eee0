// Hands are not exact: what still is a tap.
#pragma once

#include "stage/object.h"

namespace stage {

// How far a finger or the mouse may slip and still tap, in content units.
constexpr double slip = 14;
inline bool isTap(const Touch& touch) { return length(touch.at - touch.start) <= slip; }

}  // namespace stage
