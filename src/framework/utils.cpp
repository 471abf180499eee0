/*
 * Wraps files, JSON, texts and stage objects in small calls that mostly report failure by what
 * they return: false, nothing, null or an empty text. Reading starts from the assets unless a
 * folder is given, while writing, deleting and the copy mark work in the documents folder. JSON
 * files pass through the same two text functions as other files. The helpers for file names are
 * built on `splitString`, which never yields an empty piece.
 */
#include "framework/utils.h"

#include <sys/xattr.h>

#include <iostream>
#include <nlohmann/json.hpp>
#include <random>

#include "memory/encodings.h"
#include "stage/device.h"

namespace pendrel {

using nlohmann::json;

Utils::Utils(stage::Stage& stage)
    : System("utils"),
      resources(stage.device->assets()),
      documents(stage.device->documents()),
      stage(stage) {}

// --- Files

std::optional<std::string> Utils::readInFile(const std::string& file, const Folder& folder) const {
    return stage::Device::read(folder / file);
}

bool Utils::writeOutFile(const std::string& text, const std::string& file) const {
    // `Device::write` gives back something that tests true on failure, hence the negation.
    return !stage::Device::write(documents / file, text);
}

bool Utils::deleteFile(const std::string& file) const {
    std::error_code error;
    // `remove` would also delete an empty folder; the check before it limits this to regular
    // files. With `error` passed, a failure gives false and doesn't throw.
    return fileExists(file) && std::filesystem::remove(documents / file, error);
}

bool Utils::fileExists(const std::string& file, const Folder& folder) const {
    std::error_code error;
    return std::filesystem::is_regular_file(folder / file, error);
}

constexpr auto backup = "user.xdg.robots.backup";

bool Utils::setFileSync(const std::string& file, bool isCopied) const {
    const std::string_view word = isCopied ? "true" : "false";
    // The word is stored without a closing zero, and the flags of 0 let it be created or replaced.
    return setxattr((documents / file).c_str(), backup, word.data(), word.size(), 0) == 0;
}

bool Utils::getFileSync(const std::string& file) const {
    // Just long enough for "false". A longer value makes the call fail, and so does a missing
    // mark; both count as allowed. The length is tested first because -1 can't be the size of a
    // view.
    char word[5];
    const auto length = getxattr((documents / file).c_str(), backup, word, sizeof word);
    return length < 0 || std::string_view(word, length) != "false";
}

json Utils::decodeFile(const std::string& file) const { return decodeFile(file, resources); }
json Utils::decodeFile(const std::string& file, const Folder& folder) const {
    // A file that can't be read is decoded as an empty text.
    return jsonDecode(readInFile(file, folder).value_or(""));
}

bool Utils::encodeFile(const json& value, const std::string& file) const {
    return writeOutFile(jsonEncode(value), file);
}

// --- Names of files

static std::string piece(std::string_view text, std::string_view separator, std::size_t number) {
    const auto pieces = Utils::splitString(text, separator);
    // Pieces count from 0, and one that isn't there is empty: "README" has no piece 1 and so no
    // extension.
    return number < pieces.size() ? pieces[number] : "";
}

std::string Utils::getFilenameFromPath(std::string_view path) {
    const auto pieces = splitString(path, "/");
    // A slash at the end adds no piece, so "music/" gives "music".
    return pieces.empty() ? "" : pieces.back();
}
std::string Utils::removeFilenameFromPath(std::string_view path) { return piece(path, "/", 0); }
std::string Utils::getExtensionFromFilename(std::string_view file) { return piece(file, ".", 1); }
std::string Utils::getFileFromFilename(std::string_view file) { return piece(file, ".", 0); }

// --- Encodings

json Utils::jsonDecode(std::string_view text) {
    constexpr int deepest = 100;
    constexpr bool isTolerant = true;
    return fromJson(text, deepest, isTolerant).value_or(json());
}

std::string Utils::generateUUID() {
    std::random_device chance;
    std::string id = "xxxxxxxx-xxxx-4xxx-Nxxx-xxxxxxxxxxxx";
    for (char& digit : id) {
        // Drawn for every character, though dashes and the 4 stay as they are. The 4 marks a
        // random UUID, and N becomes 8, 9, A or B, as the standard's variant requires. No digit
        // put in can be mistaken for an x or N.
        const unsigned number = chance() % 16;
        if (digit == 'x') digit = "0123456789ABCDEF"[number];
        if (digit == 'N') digit = "89AB"[number % 4];
    }
    return id;
}

stage::Colour Utils::hexToRGB(std::string_view text) {
    std::string digits(text);
    std::erase(digits, '#');
    const auto part = [&](std::size_t at) {
        // Two digits make one part: "ff8000" gives 255, 128 and 0, each divided by 255. Parts
        // beyond the end of the text are 0, and so are those that don't start with a hexadecimal
        // digit.
        return at < digits.size() ? std::strtol(digits.substr(at, 2).c_str(), nullptr, 16) / 255. : 0;
    };
    return {part(0), part(2), part(4)};
}

// --- Texts

std::vector<std::string> Utils::splitString(std::string_view text, std::string_view separators) {
    std::vector<std::string> pieces;
    // Each character of `separators` separates by itself, and a run of them counts as one: ":a::b"
    // gives "a" and "b". At the last piece `end` becomes the size of the text, so the next search
    // finds nothing and the loop ends.
    for (std::size_t end = 0, start; (start = text.find_first_not_of(separators, end)) != text.npos;) {
        end = std::min(text.find_first_of(separators, start), text.size());
        pieces.emplace_back(text.substr(start, end - start));
    }
    return pieces;
}

std::string Utils::seperateThousands(std::string number) {
    const std::size_t first = number.starts_with('-');
    // Only the digits before a point or other sign are grouped, from the right, so that the places
    // still to come don't shift. In "-1234567.5" `end` goes from 8 to 5 to 2, which gives
    // "-1,234,567.5"; "-123" is too short for a comma.
    std::size_t end = std::min(number.find_first_not_of("0123456789", first), number.size());
    while (end > first + 3) number.insert(end -= 3, 1, ',');
    return number;
}

Utils::Played Utils::framesToTime(double frames) {
    constexpr int rate = 60;
    const auto all = std::int64_t(frames);
    // Parts of a frame are already dropped. 219690 frames are 3661 seconds and 30 frames, hence 1
    // hour, 1 minute and 1 second. Hours have no upper limit.
    return {int(all / rate / 3600), int(all / rate / 60 % 60), int(all / rate % 60), int(all % rate)};
}

std::string Utils::Played::asText() const {
    char text[64];
    // The width is a minimum, so 100 hours are written in full.
    std::snprintf(text, sizeof text, "%02d:%02d:%02d:%02d", hours, minutes, seconds, frames);
    return text;
}

void Utils::printTable(const json& table, const std::string& indent) {
    // A bare value has no key to print under, so nothing is written. For arrays, `items` gives the
    // index as the key.
    if (!table.is_structured()) return;
    for (const auto& [key, value] : table.items())
        if (value.is_structured()) {
            std::cout << indent << key << '\n' << indent << "{\n";
            printTable(value, indent + "   ");
            std::cout << indent << "}\n";
        } else {
            std::cout << indent << key << ": " << value << '\n';
        }
}

// --- The stage

bool Utils::dragObject(stage::Object& object, const stage::Touch& touch) {
    if (touch.phase != stage::Touch::moved || !object.parent) return true;
    // The finger moves in stage coordinates, but the object's place is counted in its parent's.
    // Converting both ends and subtracting cancels the parent's own position and keeps its scale
    // and rotation: in a parent drawn at double size, 10 on the stage are 5 here.
    const stage::Point by =
        object.parent->fromStage(touch.at) - object.parent->fromStage(touch.at - touch.by);
    object.x += by.x, object.y += by.y;
    return true;
}

stage::Point Utils::calculateScaleToFit(const stage::Object& object, std::optional<double> width,
                                        std::optional<double> height) {
    // The sides are worked out separately, so giving both may change the proportions. A width of
    // 200 for an object 100 wide gives 2; a side that is asked for must not measure 0.
    return {width ? *width / object.width : 1, height ? *height / object.height : 1};
}

}  // namespace pendrel
