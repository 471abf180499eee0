/*
 * Reads the table that leads from a sound's name to its file, and lets the program compile only
 * while the list of names is sorted.
 */
#include "audio/sound_files.h"

#include <fstream>

#include "audio/sounds.h"
#include "memory/sorted.h"

namespace audio {

static_assert(pendrel::isSorted<pendrel::misplaced(soundNames)>());

std::map<std::string, std::string, std::less<>> readSoundFiles(const std::filesystem::path& assets) {
    std::map<std::string, std::string, std::less<>> files;
    std::ifstream table(assets / "sounds/table.txt");
    std::string name, file, milliseconds;
    // Takes three words at a time; the third is read just to get past it. "trunk_open.ogg" becomes
    // "sounds/trunk_open", a repeated name keeps its last file, and without a table the map stays
    // empty.
    while (table >> name >> file >> milliseconds)
        files[name] = ("sounds" / std::filesystem::path(file)).replace_extension().generic_string();
    return files;
}

}  // namespace audio
