/*
 * Moves the saved story on by one act, and takes out of the inventory what stays behind in act 1.
 */
#include "game_screen/acts.h"

#include "game_screen/game.h"
#include "game_screen/inventory.h"
#include "game_screen/items.h"

namespace game {

bool beginAct(Screen& s, Act act) {
    // To begin "2_0", at place 3, "1_3" must be saved; a second call returns false.
    if (!s.is("act", acts[act.place - 1])) return false;
    s.save("act", acts[act.place]);
    return true;
}

void leaveThingsOfAct1(Screen& s) {
    bool left = false;
    // `|=` calls remove() for each such thing, where `||` would stop at the first success.
    for (const auto& thing : itemNames)
        if (thing.staysInAct1) left |= s.game.inventory->remove(*Item::known(thing.item));
    if (left)
        s.remark("There's some items I won't be needing going forward, I'll leave them here for now", 3900ms);
}

}  // namespace game
