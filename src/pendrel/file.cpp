/*
 * Moves a file out of the way by renaming it within its own folder.
 */
#include "pendrel/file.h"

namespace pendrel {

namespace fs = std::filesystem;

std::optional<std::string> putAside(const fs::path& file) {
    std::error_code error;
    fs::path kept;
    int number = 1;
    // Counts up past names in use, as rename could replace an existing file: with
    // "kept-1-pendrel.io" there, the next is "kept-2-pendrel.io".
    do kept = file.parent_path() / ("kept-" + std::to_string(number++) + "-" + file.filename().string());
    while (fs::exists(fs::symlink_status(kept, error)));
    fs::rename(file, kept, error);
    if (error) return "cannot keep the old " + file.string() + ": " + error.message();
    return {};
}

}  // namespace pendrel
