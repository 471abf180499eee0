// The names of everything that the game remembers. A mistyped key does not compile.
#pragma once

#include <algorithm>
#include <string>
#include <string_view>

#include NAMES  // those that this source file names, out of the catalogue; see tools/names

namespace pendrel {

// One key of the save store, written as text where it is used: save.get("pipe3").
class SaveKey {
  public:
    consteval SaveKey(const char* text) : text(text) {  // NOLINT: meant to be implicit
        if (!exists(text)) throw "no such save key";
    }
    // A key that is only named while the game runs, as in a play script. Throws when there is no such key.
    static SaveKey known(std::string_view text);
    std::string_view name() const { return text; }
    friend bool operator==(SaveKey a, SaveKey b) { return a.text == b.text; }

  private:
    friend class SaveKeys;
    static consteval bool exists(std::string_view text) { return std::ranges::count(names::keys, text) > 0; }
    constexpr explicit SaveKey(std::string_view known) : text(known) {}
    std::string_view text;
};

// A family of numbered keys: SaveKeys truckDial = "truckdial"; save.get(truckDial[3]). An ending may follow
// the number: SaveKeys{"bag", "_pos"}. The first of a family, 0 or 1, must exist; a number without a key is a
// mistake of the program and ends it.
class SaveKeys {
  public:
    consteval SaveKeys(const char* before, const char* after = "") : before(before), after(after) {  // NOLINT
        const std::string stem = before;
        if (!SaveKey::exists(stem + "0" + after) && !SaveKey::exists(stem + "1" + after))
            throw "no such family of save keys";
    }
    SaveKey operator[](int number) const;

  private:
    std::string_view before, after;
};

}  // namespace pendrel
