#include "pendrel/copies.h"

#include "pendrel/file.h"

namespace pendrel {

namespace fs = std::filesystem;

static Copy preferenceCopy(stage::System& device) {
    const std::string category = "app", key = "encodedData";
    const auto read = [&device, category, key] { return device.preference(category, key); };
    const auto write = [&device, category, key](const std::string& text) {
        return device.setPreference(category, key, text);
    };
    const auto putAside = [&device, category, key, read]() -> Copy::Failure {
        int number = 1;
        std::string kept;
        do kept = key + "-kept-" + std::to_string(number++);
        while (device.preference(category, kept));
        return device.setPreference(category, kept, read().value_or(""));
    };
    return {"the preferences", read, write, putAside};
}

static Copy fileCopy(const fs::path& file) {
    const auto read = [file]() -> std::optional<std::string> {
        std::error_code error;
        if (!fs::exists(fs::symlink_status(file, error))) return {};
        return stage::System::read(file).value_or("");  // there, but unreadable: as if it were damaged
    };
    const auto write = [file](const std::string& text) { return stage::System::write(file, text); };
    return {file.string(), read, write, [file] { return pendrel::putAside(file); }};
}

std::vector<Copy> savedCopies(stage::System& device) {
    return {preferenceCopy(device), fileCopy(device.documents() / "pendrel.io")};
}

}  // namespace pendrel
