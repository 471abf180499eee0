/*
 * Describes each place of the save store as a name and three functions, to read, write and put
 * aside, so that its user need not know about paths.
 */
#include "memory/copies.h"

namespace pendrel {

namespace fs = std::filesystem;

std::optional<std::string> putAside(const fs::path& file) {
    std::error_code error;
    fs::path kept;
    int number = 1;
    // Tries kept-1, kept-2 and so on. The status of the link itself is asked, so a link that leads
    // nowhere also counts as a name in use.
    do kept = file.parent_path() / ("kept-" + std::to_string(number++) + "-" + file.filename().string());
    while (fs::exists(fs::symlink_status(kept, error)));
    fs::rename(file, kept, error);
    if (error) return "cannot keep the old " + file.string() + ": " + error.message();
    return {};
}

// The functions hold their own copy of the path, as they outlive this call.
static Copy copyIn(const fs::path& file) {
    const auto read = [file]() -> std::optional<std::string> {
        std::error_code error;
        if (!fs::exists(fs::symlink_status(file, error))) return {};
        return stage::Device::read(file).value_or("");  // there, but unreadable: as if it were damaged
    };
    const auto write = [file](const std::string& text) { return stage::Device::write(file, text); };
    return {file.string(), read, write, [file] { return putAside(file); }};
}

std::vector<Copy> savedCopies(const stage::Device& device) {
    return {copyIn(device.preferenceFile("app", "encodedData")), copyIn(device.documents() / "pendrel.io")};
}

}  // namespace pendrel
