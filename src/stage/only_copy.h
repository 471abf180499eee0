// Two running copies of a game would write over each other's saves: the first keeps its folder to itself.
#pragma once

#include <filesystem>

namespace stage {

class OnlyCopy {
  public:
    // Claims the folder until the end of this process, however it ends. When another has it, that one is
    // called.
    explicit OnlyCopy(const std::filesystem::path& folder);
    ~OnlyCopy();
    OnlyCopy(const OnlyCopy&) = delete;
    bool isFirst() const { return first; }
    bool isCalled();  // whether another copy was started since the last call

  private:
    bool claim(const std::filesystem::path& path);
    int file = -1;
    bool first = true;
};

}  // namespace stage
