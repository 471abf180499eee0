#include "stage/only_copy.h"

#include <fcntl.h>
#include <sys/file.h>
#include <unistd.h>

#include <cerrno>
#include <cstdio>
#include <functional>
#include <string>

namespace stage {

namespace fs = std::filesystem;

// For a folder that is write-protected, or that lies where nothing can be locked.
static fs::path standInFor(const fs::path& folder) {
    const auto name = std::hash<std::string>()(fs::absolute(folder).lexically_normal());
    std::error_code ignored;
    return fs::temp_directory_path(ignored) / (".running-" + std::to_string(name));
}

OnlyCopy::OnlyCopy(const fs::path& folder) {
    std::error_code ignored;
    fs::create_directories(folder, ignored);
    claim(folder / ".running") || claim(standInFor(folder));
}

OnlyCopy::~OnlyCopy() { ::close(file); }

// The first copy locks a file, and each further one adds a byte to it. False when it can't be locked at all.
bool OnlyCopy::claim(const fs::path& path) {
    ::close(file);
    file = ::open(path.c_str(), O_RDWR | O_CREAT | O_APPEND | O_CLOEXEC | O_NOFOLLOW, 0600);
    first = flock(file, LOCK_EX | LOCK_NB) == 0;
    if (first) return ::lseek(file, 0, SEEK_END) >= 0;
    first = errno != EWOULDBLOCK;
    return !first && ::dprintf(file, "!") > 0;
}

bool OnlyCopy::isCalled() {
    char calls[64];
    return ::read(file, calls, sizeof calls) > 0;
}

}  // namespace stage
