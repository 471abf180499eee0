// Liquid nitrogen does not keep in an open ladle: on the ways out of the cold it is gone without a word.
#pragma once

#include "game_screen/game.h"
#include "game_screen/inventory.h"

namespace game {

inline void letLadleEvaporate(Screen& s) {
    if (s.game.inventory->swap("item_ladleln", "item_ladle")) s.save("act2_4_hasevaporated", "yes");
}

}  // namespace game
