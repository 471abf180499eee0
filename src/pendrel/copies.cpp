/*
 * Describes each place of the save store as a Copy: its path and the functions that read it, write
 * it and put it aside. Each function holds its own copy of the path, so a Copy can be used long
 * after copyIn has returned.
 */
#include "pendrel/copies.h"

#include "pendrel/file.h"

namespace pendrel {

namespace fs = std::filesystem;

static Copy copyIn(const fs::path& file) {
    const auto read = [file]() -> std::optional<std::string> {
        std::error_code error;
        // Looks at the link itself, so even a link that leads nowhere counts as present.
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
