// Where the save store is kept on the player's machine.
#pragma once

#include <vector>

#include "pendrel/data.h"
#include "stage/device.h"

namespace pendrel {

// The preference "encodedData" and the file pendrel.io.
std::vector<Copy> savedCopies(const stage::Device& device);

}  // namespace pendrel
