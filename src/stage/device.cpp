/*
 * Settles once, in the constructor, which platform, language and folders the game sees: a setting
 * wins, and an empty one is filled in from the machine. The other methods answer from those fields
 * or ask the system anew. Reading and writing are static and work on any path; preferenceFile only
 * names a file, which read and write can then take. Failures come back as values: an empty string,
 * nothing, false or a reason.
 */
#include "stage/device.h"

#include <SDL.h>
#include <fcntl.h>
#include <sys/utsname.h>
#include <unistd.h>

#include <algorithm>
#include <cerrno>
#include <cstring>
#include <fstream>
#include <iterator>
#include <map>
#include <memory>

#include "stage/stage.h"

namespace stage {

namespace fs = std::filesystem;

static fs::path privateFolder(const std::string& game) {
    // Empty counts as unset. SDL would take it for the root of the disk.
    const char* data = std::getenv("XDG_DATA_HOME");
    const bool isEmpty = data && !*data;
    // SDL makes the folder as well as naming it, and its string must go back through SDL_free.
    // Null, whether SDL failed or was not asked, leads to the paths built by hand below.
    const std::unique_ptr<char, decltype(&SDL_free)> path(
        isEmpty ? nullptr : SDL_GetPrefPath("", game.c_str()), SDL_free);
    if (path) return path.get();
    // It can't be made now, on a full disk for instance. Each write tries again, at the same place.
    if (data && !isEmpty) return fs::path(data) / game;
    const char* home = std::getenv("HOME");
    return fs::path(home ? home : "/") / ".local/share" / game;
}

static std::string thisPlatform() {
    const std::map<std::string, std::string> names{{"Linux", "linux"},    {"Windows", "win32"},
                                                   {"Mac OS X", "macos"}, {"iOS", "ios"},
                                                   {"tvOS", "tvos"},      {"Android", "android"}};
    const auto found = names.find(SDL_GetPlatform());
    // A system that is not in the table, such as FreeBSD, counts as linux.
    return found == names.end() ? "linux" : found->second;
}

static std::string thisLanguage() {
    // The list is one block in order of preference, freed by a single call. Its first entry is
    // used; without a country it gives "fr" rather than "fr_FR".
    const std::unique_ptr<SDL_Locale, decltype(&SDL_free)> locales(SDL_GetPreferredLocales(), SDL_free);
    if (!locales || !locales->language) return "en_US";
    return locales->country ? std::string(locales->language) + "_" + locales->country : locales->language;
}

// simulated reads platformName, so it must stay declared after it: members are initialised in the
// order of their declaration.
Device::Device(const Settings& settings)
    : assetFolder(settings.assets),
      documentFolder(settings.documents),
      platformName(settings.platform.empty() ? thisPlatform() : settings.platform),
      platformVersion(settings.version),
      deviceLanguage(settings.language.empty() ? thisLanguage() : settings.language),
      simulated(platformName != thisPlatform()) {
    if (settings.documents.empty()) {
        const fs::path folder = privateFolder(settings.game);
        documentFolder = folder / "documents";
        preferenceFolder = folder / "preferences";
    } else {
        preferenceFolder = documentFolder;
        // Appends to the name without a separator: "save" gets "save.preferences" beside it, so
        // listDocuments doesn't meet the preferences.
        preferenceFolder += ".preferences";
    }
}

bool Device::hasFingers() const {
    return platformName == "ios" || platformName == "android" || platformName == "tvos";
}

std::string Device::language() const { return deviceLanguage; }

std::string Device::architecture() const {
    utsname machine{};
    uname(&machine);
    return machine.machine;
}

std::string Device::model() const {
    std::string name;
    std::getline(std::ifstream("/sys/devices/virtual/dmi/id/product_name"), name);
    return name;
}

std::vector<std::string> Device::listDocuments() const {
    std::vector<std::string> names;
    std::error_code error;
    // With the error code, a folder that doesn't exist yet gives an empty list instead of an
    // exception.
    for (const auto& entry : fs::directory_iterator(documentFolder, error)) {
        const std::string name = entry.path().filename();
        if (entry.is_regular_file(error) && name[0] != '.') names.push_back(name);  // a dot: half written
    }
    std::ranges::sort(names);
    return names;
}

std::optional<std::string> Device::read(const fs::path& file) {
    std::ifstream in(file, std::ios::binary);
    // On Linux a folder can be opened like a file, so it is ruled out by itself. An empty file
    // gives an empty text, not nothing.
    if (!in || fs::is_directory(file)) return {};
    std::string text(std::istreambuf_iterator<char>(in), {});
    if (in.bad()) return {};
    return text;
}

// --- Writing

namespace {

struct Descriptor {
    int number;
    ~Descriptor() {
        if (number >= 0) ::close(number);
    }
    // Closing by hand lets write see the error. The number is forgotten first, so the destructor
    // can't close it again after it has been given to another file.
    int close() { return ::close(std::exchange(number, -1)); }
};

bool writeAll(int file, std::string_view text) {
    while (!text.empty()) {
        // The system may take only part of the text: after 2 of 5 bytes the loop goes on with the
        // other 3. An interrupted call is simply repeated.
        const auto written = ::write(file, text.data(), text.size());
        if (written < 0 && errno != EINTR) return false;
        if (written > 0) text.remove_prefix(written);
    }
    return true;
}

// So that a new name outlives a power cut. Some file systems can't do it, and the file is whole without it.
void flushFolder(const fs::path& folder) {
    const Descriptor directory{::open(folder.c_str(), O_RDONLY | O_DIRECTORY | O_CLOEXEC)};
    if (directory.number >= 0) fsync(directory.number);
}

}  // namespace

std::optional<std::string> Device::write(const fs::path& file, const std::string& text) {
    const auto failure = [&] { return "cannot write " + file.string() + ": " + std::strerror(errno); };
    const fs::path folder = file.has_parent_path() ? file.parent_path() : ".";
    std::error_code error;
    // The result is false for a folder that already exists, so only the error tells a failure.
    if (fs::create_directories(folder, error); error)
        return "cannot make " + folder.string() + ": " + error.message();

    // Always the same name, so that what a crash left behind is written over the next time.
    const fs::path fresh = folder / ("." + file.filename().string() + ".new");
    Descriptor out{::open(fresh.c_str(), O_WRONLY | O_CREAT | O_TRUNC | O_CLOEXEC, 0600)};
    if (out.number < 0) return failure();
    // The order matters, and the first failure stops the chain. The text must be on the disk
    // before the rename, or a power cut could leave the final name on an incomplete file. The
    // rename replaces the old file in one step because both lie in the same folder.
    const bool whole = writeAll(out.number, text) && fsync(out.number) == 0 && out.close() == 0 &&
                       ::rename(fresh.c_str(), file.c_str()) == 0;
    if (!whole) {
        // Taken before unlink, which may change errno.
        const auto why = failure();
        ::unlink(fresh.c_str());
        return why;
    }
    flushFolder(folder);
    return {};
}

// --- Preferences: a file for each, named after category and key

static std::string fileName(const std::string& text) {
    std::string name;
    // Unsigned, because isalnum is undefined for negative values.
    for (const unsigned char c : text) {
        // Dots, slashes and the percent sign itself are coded, so "a b" becomes "a%20b" and
        // different texts keep different names. The dot that preferenceFile puts between its parts
        // is thus the only one: "a.b" with "c" gives "a%2eb.c", but "a" with "b.c" gives
        // "a.b%2ec".
        if (std::isalnum(c) || c == '-' || c == '_') {
            name += static_cast<char>(c);
        } else {
            char code[4];
            std::snprintf(code, sizeof code, "%%%02x", c);
            name += code;
        }
    }
    return name;
}

fs::path Device::preferenceFile(const std::string& category, const std::string& key) const {
    return preferenceFolder / (fileName(category) + "." + fileName(key));
}

bool Device::openUrl(const std::string& url) {
    const auto startsWith = [&](const char* scheme) {
        return SDL_strncasecmp(url.c_str(), scheme, std::strlen(scheme)) == 0;
    };
    if (!startsWith("https://") && !startsWith("http://") && !startsWith("mailto:")) return false;
    return SDL_OpenURL(url.c_str()) == 0;  // starts the browser without a shell
}

}  // namespace stage
