// Something that can be carried.
#pragma once

#include <algorithm>
#include <optional>
#include <string>
#include <string_view>

#include NAMES  // those that this source file names, out of items.h; see tools/names

namespace game {

// Written as text where it is used: s.uses("item_cabinkey"). A mistyped one does not compile.
class Item {
  public:
    consteval Item(const char* name) : text(name) {  // NOLINT: meant to be implicit
        if (std::ranges::count(names::items, text) == 0) throw "no such item";
    }
    // One that is only named while the game runs, as in the save store. Nothing when there is no such item.
    static std::optional<Item> known(std::string_view name);
    constexpr std::string_view name() const { return text; }
    std::string_view label() const;  // in English
    std::string picture() const { return "items/" + std::string(text); }
    friend constexpr bool operator==(Item a, Item b) { return a.text == b.text; }

  private:
    constexpr explicit Item(std::string_view known) : text(known) {}
    std::string_view text;
};

}  // namespace game
