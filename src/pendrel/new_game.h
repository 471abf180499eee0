// How a game begins.
#pragma once

#include "pendrel/core.h"

namespace pendrel {

// Back to the start: every key of the game at its first value, in one saved change, and its photos gone.
// The player's settings stay.
void resetGame(Core& pendrel);
// The settings of the very first start, in the device's language.
void resetData(Core& pendrel);

}  // namespace pendrel
