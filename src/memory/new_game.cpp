#include "memory/new_game.h"

#include <algorithm>
#include <iostream>

#include "memory/catalogue.h"
#include "memory/copies.h"
#include "memory/texts.h"

namespace pendrel {

namespace fs = std::filesystem;

static bool isDigit(char c) { return c >= '0' && c <= '9'; }

// screenshot12.jpg and scribbled3.png, and nothing that only looks like them.
static bool isPhoto(std::string_view name) {
    if (name.starts_with("scribbled")) return name.ends_with(".png");
    const std::string_view before = "screenshot", after = ".jpg";
    if (!name.starts_with(before) || !name.ends_with(after)) return false;
    if (name.size() <= before.size() + after.size()) return false;
    name.remove_prefix(before.size());
    name.remove_suffix(after.size());
    return std::ranges::all_of(name, isDigit);
}

static void removePhotos(const Data& data, const stage::Device& device) {
    for (const std::string& name : device.listDocuments()) {
        if (!isPhoto(name)) continue;
        const fs::path photo = device.documents() / name;
        // The photos of a game that could not be read are kept beside it.
        if (data.wasUnreadable()) {
            if (const auto why = putAside(photo)) std::cerr << name << ": " << *why << '\n';
            continue;
        }
        std::error_code error;
        fs::remove(photo, error);
        if (error) std::cerr << "Error removing file: " << name << ":" << error.message() << '\n';
    }
}

void resetGame(Data& data, const stage::Device& device) {
    data.reset(newGame);
    // The photos go only when no saved game needs them any more.
    if (data.save()) removePhotos(data, device);
    data.enableAutosave();
}

void resetData(Data& data, const stage::Device& device) {
    data.reset(settings);
    data.set("language", languageOf(device.language()));
    data.set("startup", "no");
}

}  // namespace pendrel
