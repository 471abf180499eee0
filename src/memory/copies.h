// Where the save store is kept on the player's machine.
#pragma once

#include <filesystem>
#include <optional>
#include <string>
#include <vector>

#include "memory/data.h"
#include "stage/device.h"

namespace pendrel {

// The preference "encodedData" and the file pendrel.io.
std::vector<Copy> savedCopies(const stage::Device& device);

// Keeps a file under a name that nothing uses: "kept-1-pendrel.io". Gives back why not, or nothing.
std::optional<std::string> putAside(const std::filesystem::path& file);

}  // namespace pendrel
