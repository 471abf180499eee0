/*
 * Checks what becomes of a file when its writing process is killed or runs out of room, and how
 * preferences, web addresses and a second running copy are handled. Here fsync and rename are
 * replaced by versions that pass through step(), which can end the process at a chosen call, so a
 * death can be placed between two disk operations. Such deaths happen in a forked child, while the
 * parent waits and then reads what is left on disk. The switches are plain globals, so whoever
 * sets one in the parent has to set it back.
 */
#include "stage/device.h"

#include <fcntl.h>
#include <gtest/gtest.h>
#include <signal.h>
#include <sys/resource.h>
#include <sys/stat.h>
#include <sys/syscall.h>
#include <sys/wait.h>
#include <unistd.h>

#include <fstream>

#include "../folder.h"
#include "stage/only_copy.h"
#include "stage/stage.h"

namespace fs = std::filesystem;
using stage::Device;

// The program dies at the n-th step of a write that has to do with the disk.
static int stepsToLive = 0;
// Zero leaves the counting off. With 2, the first call passes and the second ends the process
// before its own disk operation is made, as both callers come here first.
static void step() {
    if (stepsToLive && --stepsToLive == 0) _exit(1);
}
static bool foldersCanBeFlushed = true;
// Defined in the test program, this is what calls to fsync find instead of the C library's own, so
// it must make the system call itself.
extern "C" int fsync(int file) {
    step();
    struct stat status;
    // Ordinary files are still flushed while folders are refused, as on file systems that can't
    // flush a folder.
    if (!foldersCanBeFlushed && fstat(file, &status) == 0 && S_ISDIR(status.st_mode))
        return errno = EINVAL, -1;
    return syscall(SYS_fsync, file);
}
extern "C" int rename(const char* from, const char* to) noexcept {
    step();
    return syscall(SYS_renameat2, AT_FDCWD, from, AT_FDCWD, to, 0);
}

// Runs something in a process of its own, which may die of it.
template <class Action>
static void inChild(Action action) {
    // The child works on a copy of the memory, so stepsToLive, limits and signal settings changed
    // there never reach the parent.
    const auto child = fork();
    if (child == 0) {
        action();
        // Leaves without the exit handlers and static destructors inherited from the parent, which
        // would otherwise run twice.
        _exit(0);
    }
    waitpid(child, nullptr, 0);
}

TEST(Device, AKilledWriteLeavesAWholeFile) {
    const Folder folder;
    const auto file = folder / "save";
    const std::string old(5000, 'o'), fresh(9000, 'f');
    const auto dieWhileWriting = [&] {
        // 4000 bytes lie below the 9000 of the new text, so death comes in the middle of writing
        // it.
        const rlimit full{4000, 4000};
        setrlimit(RLIMIT_FSIZE, &full);  // more than this and the system kills the process
        Device::write(file, fresh);
    };
    ASSERT_EQ(Device::write(file, old), std::nullopt);
    inChild(dieWhileWriting);
    EXPECT_EQ(Device::read(file), old);
    // Death before the first or second disk step leaves the old text. By the third the rename is
    // through, so the new text is found, whole.
    for (const auto& [steps, found] : {std::pair(1, old), {2, old}, {3, fresh}}) {
        ASSERT_EQ(Device::write(file, old), std::nullopt);
        inChild([&] {
            stepsToLive = steps;
            Device::write(file, fresh);
        });
        EXPECT_EQ(Device::read(file), found) << "killed at step " << steps;
    }
}

TEST(Device, AFailedWriteIsReportedAndKeepsTheOldFile) {
    const Folder folder;
    const auto file = folder / "save";
    ASSERT_EQ(Device::write(file, "old"), std::nullopt);
    inChild([&] {
        // With the signal ignored, a write beyond the limit fails with an error instead of
        // killing, and write() lives to report it.
        signal(SIGXFSZ, SIG_IGN);
        const rlimit full{4000, 4000};
        setrlimit(RLIMIT_FSIZE, &full);
        const auto error = Device::write(file, std::string(9000, 'f'));
        // The answer travels by file because the child's variables are its own. The temporary
        // stream closes at the end of the statement, which matters as _exit flushes nothing.
        std::ofstream(folder / "answer") << error.value_or("written");
    });
    EXPECT_NE(Device::read(folder / "answer")->find("File too large"), std::string::npos);
    EXPECT_EQ(Device::read(file), "old");
    EXPECT_NE(Device::write(file / "below a file", "x"), std::nullopt);
}

TEST(Device, AFolderThatCannotBeFlushedTakesFilesAllTheSame) {
    const Folder folder;
    foldersCanBeFlushed = false;
    EXPECT_EQ(Device::write(folder / "save", "text"), std::nullopt);
    foldersCanBeFlushed = true;
}

TEST(Device, PreferencesStayApartAndOutliveTheDocuments) {
    const Folder folder;
    Device device({.documents = folder.documents});
    const std::string text(40000, 'x');
    EXPECT_EQ(Device::write(device.preferenceFile("../up", "a/b"), text), std::nullopt);
    // Both names must exist side by side. Were the slash taken for a folder, "a" would have to be
    // a file and a folder at once.
    EXPECT_EQ(Device::write(device.preferenceFile("../up", "a"), "other"), std::nullopt);
    fs::remove_all(device.documents());
    EXPECT_EQ(Device::read(device.preferenceFile("../up", "a/b")), text);
    EXPECT_EQ(Device::read(device.preferenceFile("../up", "b")), std::nullopt);
    EXPECT_TRUE(device.listDocuments().empty());
}

TEST(Device, AnEmptyDataFolderCountsAsNone) {
    const Folder home;
    // Copied into a string, since setenv may invalidate what getenv returned.
    const std::string before = std::getenv("HOME") ? std::getenv("HOME") : "/";
    ::setenv("HOME", home.c_str(), 1);
    ::setenv("XDG_DATA_HOME", "", 1);
    const Device device(stage::Settings{.game = "corvale"});
    EXPECT_EQ(device.documents(), home / ".local/share/corvale/documents");
    ::setenv("HOME", before.c_str(), 1);
}

TEST(Device, OnlyAddressesOfTheWebAndOfMailAreOpened) {
    Device device({.documents = "unused"});
    for (const auto* url : {"file:///etc/passwd", "/bin/sh", "javascript:x", "httpsx://a", ""})
        EXPECT_FALSE(device.openUrl(url)) << url;
}

TEST(OnlyCopy, TheFirstKeepsTheFolderAndHearsOfTheOthers) {
    const Folder folder;
    ASSERT_EQ(Device::write(folder / "file", ""), std::nullopt);
    setenv("TMPDIR", folder.c_str(), 1);
    // The second place lies below an ordinary file, so no folder can be made there, yet the same
    // answers are expected.
    for (const auto& place : {folder / "new", folder / "file/cannot be made"}) {
        auto first = std::make_unique<stage::OnlyCopy>(place);
        EXPECT_TRUE(first->isFirst());
        EXPECT_FALSE(first->isCalled());
        for (int start = 0; start < 2; ++start) {
            // The later copy lives for this one expression. Its start is heard once: the first
            // isCalled() gives true and uses the call up, the second gives false.
            EXPECT_FALSE(stage::OnlyCopy(place).isFirst()) << place;
            EXPECT_TRUE(first->isCalled());
            EXPECT_FALSE(first->isCalled());
        }
        // The first has to be gone before the next is made, or the next would not be the first.
        first.reset();
        stage::OnlyCopy next(place);
        EXPECT_TRUE(next.isFirst());
        EXPECT_FALSE(next.isCalled());
    }
    unsetenv("TMPDIR");
}
