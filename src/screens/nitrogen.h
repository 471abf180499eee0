// Liquid nitrogen does not keep in an open ladle: it is gone on the ways out of the cold.
#pragma once

#include "game_screen/game.h"
#include "game_screen/inventory.h"

namespace game {

inline void letLadleEvaporate(Screen& s) {
    if (!s.game.inventory->swap("item_ladleln", "item_ladle")) return;
    s.save("act2_4_ladle", "yes");
    s.save("act2_4_hasevaporated", "yes");
    s.remark("The ladle is empty. The liquid nitrogen has evaporated", 3600ms);
}

}  // namespace game
