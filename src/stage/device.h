// What the machine tells and keeps: its name and language, the game's own files and preferences.
#pragma once

#include <filesystem>
#include <optional>
#include <string>
#include <vector>

namespace stage {

struct Settings;

class Device {
  public:
    explicit Device(const Settings& settings);

    // "ios", "android", "macos", "win32", "tvos", "linux"
    const std::string& platform() const { return platformName; }
    const std::string& version() const { return platformVersion; }  // "12.4"; empty when it is not known
    bool isSimulated() const { return simulated; }                  // this machine only plays that platform
    bool hasFingers() const;       // touch platforms; the others have a mouse
    std::string language() const;  // "fr_FR"
    std::string architecture() const;
    std::string model() const;  // of the machine; empty when it does not tell

    const std::filesystem::path& assets() const { return assetFolder; }
    // A folder for this game alone; never the user's own documents.
    const std::filesystem::path& documents() const { return documentFolder; }
    std::vector<std::string> listDocuments() const;

    static std::optional<std::string> read(const std::filesystem::path& file);
    // Writes beside the file, flushes and renames: the file is always whole, the old one or the new one.
    // Gives back why it could not be written, or nothing.
    static std::optional<std::string> write(const std::filesystem::path& file, const std::string& text);

    // Where a small text is kept that outlives the documents folder.
    std::filesystem::path preferenceFile(const std::string& category, const std::string& key) const;

    virtual bool openUrl(const std::string& url);
    virtual ~Device() = default;

  private:
    std::filesystem::path assetFolder, documentFolder, preferenceFolder;
    std::string platformName, platformVersion, deviceLanguage;
    bool simulated;
};

}  // namespace stage
