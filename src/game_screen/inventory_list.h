// The items that the player holds, in the order in which he took them. They live in the save store alone:
// item1, item2, ... up to the first "empty".
#pragma once

#include <algorithm>
#include <vector>

#include "game_screen/item.h"
#include "memory/data.h"

namespace game {

class InventoryList {
  public:
    explicit InventoryList(pendrel::Data& save) : save(save) {}

    std::vector<Item> items() const;
    int page() const;  // from 1, always one that there is
    void write(const std::vector<Item>& items, int page);
    void turnTo(int page);

  private:
    pendrel::Data& save;
};

// Five items show at a time. A short last page is filled up with the end of the page before it.
constexpr int shownItems = 5;
constexpr int pagesOf(int count) { return std::max(1, (count + shownItems - 1) / shownItems); }
// The first item shown, from 0, when the bar would rather begin with `wanted`.
constexpr int firstShown(int wanted, int count) {
    return std::clamp(wanted, 0, std::max(0, count - shownItems));
}
constexpr int firstOfPage(int page, int count) { return firstShown((page - 1) * shownItems, count); }

}  // namespace game
