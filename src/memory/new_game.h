// How a game begins.
#pragma once

#include "memory/data.h"
#include "stage/device.h"

namespace pendrel {

// Back to the start: every key of the game at its first value, in one saved change, and its photos gone.
// The player's settings stay.
void resetGame(Data& data, const stage::Device& device);
// The settings of the very first start, in the device's language.
void resetData(Data& data, const stage::Device& device);

}  // namespace pendrel
