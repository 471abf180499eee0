#include "game_screen/bulkhead.h"

namespace game {

static void soundAlarm(Game& game) {
    constexpr int near[] = {144, 161, 163, 269};
    if (game.screen() && std::ranges::count(near, game.screen()->number))
        game.sound.playSound("bulkhead_alarm_01");
}

void openBulkhead(Game& game) {
    game.save.set("bulkheaddoor", "open");
    game.bulkheadStarted = game.clock.now();
    game.keepFromHomeFor(bulkheadWaits + bulkheadRises);
    for (const Time alarm : {1000ms, 3500ms, 6000ms}) game.after(alarm, [&game] { soundAlarm(game); });
    game.after(bulkheadWaits, [&game] { game.sound.playSound("bulkheaddoor_open_02"); });
}

bool bulkheadMoves(const Game& game) {
    return game.bulkheadStarted && game.clock.now() < *game.bulkheadStarted + bulkheadWaits + bulkheadRises;
}

double bulkheadRisen(const Game& game) {
    if (!bulkheadMoves(game)) return game.save.is("bulkheaddoor", "open");
    return std::max(0., (game.clock.now() - *game.bulkheadStarted - bulkheadWaits) / bulkheadRises);
}

void takeBulkheadKey(Screen& s, int number) {
    const bool second = s.is("bulkheadkeyfirst", number == 1 ? "2" : "1");
    if (!second) s.save("bulkheadkeyfirst", number);
    s.take(number == 1 ? SaveKey("bulkheadkey1") : SaveKey("bulkheadkey2"),
           number == 1 ? Item("item_keybulkhead1") : Item("item_keybulkhead2"), "PickUpKeys2",
           second ? "Finally, now I have both of those keys" : "Found a key. One down, one to go", 3900ms);
}

}  // namespace game
