// The game's own files.
#pragma once

#include <filesystem>
#include <optional>
#include <string>

#include "pendrel/utils.h"

namespace pendrel {

class File : public System {
  public:
    explicit File(const Utils& utils) : System("file"), utils(utils) {}
    bool exists(const std::string& name) const { return utils.fileExists(name); }

  private:
    const Utils& utils;
};

// Keeps a file under a name that nothing uses: "kept-1-pendrel.io". Gives back why not, or nothing.
std::optional<std::string> putAside(const std::filesystem::path& file);

}  // namespace pendrel
