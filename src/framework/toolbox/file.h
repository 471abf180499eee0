// The game's own files.
#pragma once

#include <string>

#include "framework/utils.h"

namespace pendrel {

// Passes questions about files on to Utils, which it holds by reference and which must therefore
// outlive it.
class File : public System {
  public:
    explicit File(const Utils& utils) : System("file"), utils(utils) {}
    bool exists(const std::string& name) const { return utils.fileExists(name); }

  private:
    const Utils& utils;
};

}  // namespace pendrel
