/*
 * Brings the save into order before the menu shows. A first start gets fresh settings and a fresh
 * game; later visits count and reset a finished game, settle the state of the finale and mend the
 * planks. The result tells the caller whether the end of a game is to be marked.
 */
#include "menu/visit.h"

#include <algorithm>

#include "game_screen/inventory_list.h"
#include "memory/new_game.h"

namespace menu {

// Both planks over the first chasm leave none for the second: one comes back.
static void returnPlank(pendrel::Data& save) {
    if (!save.is("woodenplank1", "placed_1") || !save.is("woodenplank2", "placed_1")) return;
    constexpr game::Item planks[] = {"item_woodenplank1", "item_woodenplank2"};
    game::InventoryList list(save);
    auto items = list.items();
    // One plank in the list is enough, so repeated visits do not add more.
    if (std::ranges::find_first_of(items, planks) != items.end()) return;
    items.push_back(planks[0]);
    list.write(items, list.page());
}

bool beginVisit(pendrel::Core& pendrel) {
    pendrel::Data& save = pendrel.data;
    const stage::Device& device = *pendrel.stage.device;
    save.enableAutosave();
    if (save.is("startup", "yes")) {
        resetData(save, device);
        // resetData has just chosen the language; this makes the texts follow it.
        pendrel.setLanguage(save.get("language"));
        resetGame(save, device);
        return false;
    }
    // All three are read before resetGame, which puts the game's keys back to their first values.
    const bool finished = save.is("shouldreset", "yes"), ended = save.is("finale", "ended");
    const bool owesFilm = save.is("finale", "begun");
    if (finished) {
        save.set("playthroughs", std::to_string(int(save.number("playthroughs", 0, 1e6)) + 1));
        resetGame(save, device);
    }
    // Written after the reset, which would otherwise lose "begun". "ended" turns into "no", so it
    // is reported only once.
    save.set("finale", owesFilm ? "begun" : "no");
    returnPlank(save);
    // A film still owed holds the report back until a visit that finds "ended".
    return (finished && !owesFilm) || ended;
}

}  // namespace menu
