/*
 * Chooses where the back arrow leads: a way in otherWaysBack that starts here and whose saved
 * value matches comes before parentOf, and onWayBack can still refuse it.
 */
#include "game_screen/navigation.h"

#include "game_screen/game.h"
#include "game_screen/map.h"

namespace game {

int wayBack(const Game& game) {
    const int here = game.screen()->number;
    for (const auto& way : otherWaysBack)
        if (way.from == here && game.save.is(way.key, way.value)) return way.to;
    return parentOf(here);
}

void leaveByBackArrow(Game& game) {
    Screen* here = game.screen();
    if (game.busy() || !here) return;
    const int target = wayBack(game);
    if (target && (!here->onWayBack || here->onWayBack(*here))) game.change(target);
}

}  // namespace game
