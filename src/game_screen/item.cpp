/*
 * Checks names met at run time against the sorted table of items and fetches labels from it,
 * through one shared binary search.
 */
#include "game_screen/item.h"

#include "game_screen/items.h"
#include "memory/sorted.h"

namespace game {

static_assert(pendrel::isSorted<pendrel::misplaced(itemNames, &ItemName::item)>());

static const ItemName* find(std::string_view item) {
    const auto* found = std::ranges::lower_bound(itemNames, item, {}, &ItemName::item);
    return found != std::end(itemNames) && found->item == item ? found : nullptr;
}

std::optional<Item> Item::known(std::string_view name) {
    const ItemName* found = find(name);
    return found ? std::optional(Item(found->item)) : std::nullopt;
}

// Dereferences without a check, so text must have its row in itemNames.
std::string_view Item::label() const { return find(text)->label; }

}  // namespace game
