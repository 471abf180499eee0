// The great microscope takes one slide at a time, wherever it is laid: beside the lens or at the eyepieces.
#pragma once

#include "game_screen/screen.h"

namespace game {

inline constexpr int specimens = 4;

bool microscopeShines(const Screen& s);  // once the lasers reach it
int slideOnStage(const Screen& s);       // 1 to 4, or 0
bool usesSlide(const Screen& s);
void laySlide(Screen& s);   // the one in use; the one before comes back
void takeSlide(Screen& s);  // back into the bag

}  // namespace game
