#include "stage/only_copy.h"

#include <fcntl.h>
#include <sys/file.h>
#include <unistd.h>

#include <cerrno>
#include <cstdio>

namespace stage {

// The first copy locks a file, and each further one adds a byte to it.
OnlyCopy::OnlyCopy(const std::filesystem::path& folder) {
    std::error_code ignored;
    std::filesystem::create_directories(folder, ignored);
    file = ::open((folder / ".running").c_str(), O_RDWR | O_CREAT | O_APPEND | O_CLOEXEC, 0600);
    first = flock(file, LOCK_EX | LOCK_NB) == 0 || errno != EWOULDBLOCK;  // without a file, nothing is shared
    if (first)
        ::lseek(file, 0, SEEK_END);
    else
        ::dprintf(file, "!");
}

OnlyCopy::~OnlyCopy() { ::close(file); }

bool OnlyCopy::isCalled() {
    char calls[64];
    return ::read(file, calls, sizeof calls) > 0;
}

}  // namespace stage
