// Small helpers for files, texts, lists and things on the stage.
#pragma once

#include <algorithm>
#include <cstdint>
#include <filesystem>
#include <functional>
#include <nlohmann/json_fwd.hpp>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "framework/system.h"
#include "memory/encodings.h"
#include "stage/stage.h"

namespace pendrel {

class Utils : public System {
  public:
    using json = nlohmann::json;
    explicit Utils(stage::Stage& stage);

    // --- Files, in the folder of the assets or in the game's own. JSON that cannot be read is null.
    const std::filesystem::path resources, documents;
    using Folder = std::filesystem::path;
    std::optional<std::string> readInFile(const std::string& file) const {
        return readInFile(file, resources);
    }
    std::optional<std::string> readInFile(const std::string& file, const Folder& folder) const;
    bool writeOutFile(const std::string& text, const std::string& file) const;
    bool deleteFile(const std::string& file) const;
    bool fileExists(const std::string& file) const { return fileExists(file, documents); }
    bool fileExists(const std::string& file, const Folder& folder) const;  // and is no folder
    // Whether programs that copy the user's files elsewhere may take one of the game's own. They may, unless
    // it is said here; false when the file can't carry that.
    bool setFileSync(const std::string& file, bool isCopied) const;
    bool getFileSync(const std::string& file) const;
    json decodeFile(const std::string& file) const;
    json decodeFile(const std::string& file, const Folder& folder) const;
    bool encodeFile(const json& value, const std::string& file) const;

    // --- Names of files
    static std::string getFilenameFromPath(std::string_view path);       // music/song.mp3: song.mp3
    static std::string removeFilenameFromPath(std::string_view path);    // music
    static std::string getExtensionFromFilename(std::string_view file);  // song.mp3: mp3
    static std::string getFileFromFilename(std::string_view file);       // song

    // --- Encodings
    static std::string b64Encode(std::string_view bytes) { return toBase64(bytes); }
    static std::string b64Decode(std::string_view text) { return fromBase64(text); }
    static std::string jsonEncode(const json& value) { return toJson(value); }
    static json jsonDecode(std::string_view text);
    static std::string generateUUID();
    static stage::Colour hexToRGB(std::string_view digits);  // "#ff8000", with or without the #
    static std::int64_t windowsToUnixTime(std::int64_t ticks) { return ticks / 10'000'000 - 11'644'473'600; }

    // --- Texts
    static std::vector<std::string> splitString(std::string_view text, std::string_view separators = ":");
    static int countWords(std::string_view text) { return int(splitString(text, " \t\n\v\f\r").size()); }
    static std::string seperateThousands(std::string number);  // 1234567 gives 1,234,567

    struct Played {
        int hours = 0, minutes = 0, seconds = 0, frames = 0;
        std::string asText() const;  // "01:01:01:30"
    };
    static Played framesToTime(double frames);

    // --- Lists
    static int countArray(const auto& list) { return int(std::size(list)); }
    static bool tableContains(const auto& list, const auto& value) {
        return std::ranges::find(list, value) != std::end(list);
    }
    // The first of each; with a field, the first of each value of it.
    template <class List, class Field = std::identity>
    static List removeDuplicates(const List& list, Field field = {}) {
        List once;
        for (const auto& item : list)
            if (std::ranges::find(once, std::invoke(field, item), field) == once.end()) once.push_back(item);
        return once;
    }
    static auto& reverseTable(auto& list) { return std::ranges::reverse(list), list; }
    auto& shuffleTable(auto& list) const { return std::ranges::shuffle(list, stage.chance), list; }
    static void printTable(const json& table, const std::string& indent = "### ");

    // --- The stage
    // Moves a thing with the finger: thing.onTouch = [&](const Touch& t) { return Utils::dragObject(thing,
    // t); }
    static bool dragObject(stage::Object& object, const stage::Touch& touch);
    // What to scale it by; along a side that is not given, nothing.
    static stage::Point calculateScaleToFit(const stage::Object& object, std::optional<double> width,
                                            std::optional<double> height);

  private:
    stage::Stage& stage;
};

}  // namespace pendrel
