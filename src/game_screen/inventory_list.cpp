/*
 * Keeps the item list and its page in the save store, reading both afresh on each call instead of
 * caching them.
 */
#include "game_screen/inventory_list.h"

#include <string>

namespace game {

static constexpr pendrel::SaveKeys itemKeys = "item";
static constexpr int most = 99;  // that the save store has keys for

std::vector<Item> InventoryList::items() const {
    std::vector<Item> items;
    // An unknown name is skipped without ending the list.
    for (int i = 1; i <= most && !save.is(itemKeys[i], "empty"); ++i)
        if (const auto known = Item::known(save.get(itemKeys[i]))) items.push_back(*known);
    return items;
}

void InventoryList::write(const std::vector<Item>& items, int page) {
    const int count = static_cast<int>(items.size());
    // Every slot is written, so a shorter list leaves no old names behind it.
    for (int i = 1; i <= most; ++i) save.set(itemKeys[i], i <= count ? items[i - 1].name() : "empty");
    save.set("numberOfItems", std::to_string(count));
    // Comes last, since turnTo() counts the pages from the slots just written.
    turnTo(page);
}

int InventoryList::page() const {
    const double page = save.number("itemPosition");
    return static_cast<int>(std::clamp(page, 1., double(pagesOf(items().size()))));
}

void InventoryList::turnTo(int page) {
    save.set("itemPosition", std::to_string(std::clamp(page, 1, pagesOf(items().size()))));
}

}  // namespace game
