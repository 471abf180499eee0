// Which file each sound is in.
#pragma once

#include <filesystem>
#include <map>
#include <string>

namespace audio {

// From the name of a sound to its file as the stage takes it, "sounds/trunk_open".
std::map<std::string, std::string, std::less<>> readSoundFiles(const std::filesystem::path& assets);

}  // namespace audio
