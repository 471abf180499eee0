#include "game_screen/acts.h"

#include "game_screen/game.h"
#include "game_screen/inventory.h"

namespace game {

bool beginAct(Screen& s, Act act) {
    if (!s.is("act", acts[act.place - 1])) return false;
    s.save("act", acts[act.place]);
    return true;
}

void leaveThingsOfAct1(Screen& s) {
    // clang-format off
    constexpr Item things[] = {
        "item_bag1", "item_bag2", "item_bag3", "item_boots", "item_extensioncable", "item_fan",
        "item_faucethandle", "item_gear", "item_grease", "item_jigsawpieces", "item_keysupplycloset",
        "item_ladder", "item_lugwrench", "item_nozzle", "item_pipe1", "item_pipe2", "item_pipe3", "item_pipe4",
        "item_pipe5", "item_pipe6", "item_pipewrench", "item_propanetank", "item_propanetanknozzle",
        "item_puzzledial", "item_rim", "item_scraper", "item_sledgehammer",
    };
    // clang-format on
    bool left = false;
    for (Item thing : things) left |= s.game.inventory->remove(thing);
    if (left)
        s.remark("There's some items I won't be needing going forward, I'll leave them here for now", 3900ms);
}

}  // namespace game
