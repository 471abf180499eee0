#include "game_screen/navigation.h"

#include "game_screen/bulkhead.h"
#include "game_screen/game.h"
#include "game_screen/map.h"

namespace game {

int wayBack(const Game& game) {
    const int here = game.screen()->number;
    for (const auto& way : otherWaysBack)
        if (way.from == here && game.save.is(way.key, way.value)) return way.to;
    for (const auto& way : waysBack)
        if (way.from == here) return way.to;
    return 0;
}

static void playWayBack(Game& game, int here) {
    for (const auto& opening : openingSounds)
        if (opening.from == here && game.save.is(opening.key, opening.value))
            game.after(opening.wait, [&game, &opening] { game.sound.playSound(opening.sound); });
}

void leaveByBackArrow(Game& game) {
    if (game.busy() || !game.screen()) return;
    const int target = wayBack(game);
    if (!target) return;
    if (game.screen()->number == 165 && bulkheadMoves(game)) return;  // a sight that is not to be missed
    playWayBack(game, game.screen()->number);
    game.change(target);
}

}  // namespace game
