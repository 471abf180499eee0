// The game's own files.
#pragma once

#include <filesystem>
#include <optional>
#include <string>

#include "pendrel/system.h"

namespace pendrel {

class File : public System {
  public:
    explicit File(std::filesystem::path documents) : System("file"), documents(std::move(documents)) {}
    // A file, not a folder, of the game's private folder.
    bool exists(const std::string& name) const {
        std::error_code error;
        return std::filesystem::is_regular_file(documents / name, error);
    }

  private:
    std::filesystem::path documents;
};

// Keeps a file under a name that nothing uses: "kept-1-pendrel.io". Gives back why not, or nothing.
std::optional<std::string> putAside(const std::filesystem::path& file);

}  // namespace pendrel
