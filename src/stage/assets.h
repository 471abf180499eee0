// Assets are asked for by name; which ending the file has is the artists' business.
#pragma once

#include <filesystem>
#include <optional>
#include <string>

namespace stage {

// The file of that name in a folder: "sounds/trunk_open" finds sounds/trunk_open.ogg, and so does its full
// name.
inline std::optional<std::filesystem::path> findAsset(const std::filesystem::path& folder,
                                                      const std::string& name) {
    const auto wanted = folder / name;
    std::error_code error;
    for (const auto& entry : std::filesystem::directory_iterator(wanted.parent_path(), error))
        if (entry.path().stem() == wanted.filename() || entry.path().filename() == wanted.filename())
            return entry.path();
    return {};
}

}  // namespace stage
