// A folder of a test's own, gone with it.
#pragma once

#include <cstdlib>
#include <filesystem>
#include <string>

struct Folder : std::filesystem::path {
    explicit Folder(const path& parent = std::filesystem::temp_directory_path())
        : path(make(parent / "corvale-XXXXXX")) {}
    Folder(const Folder&) = delete;
    ~Folder() { std::filesystem::remove_all(*this); }

    const path documents = *this / "documents";  // the game keeps its preferences beside them

  private:
    static std::string make(std::string pattern) { return mkdtemp(pattern.data()); }
};
