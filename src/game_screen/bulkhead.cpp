/*
 * Runs the bulkhead's opening from one moment, `bulkheadStarted`. Alarm, movement and height are
 * worked out from the clock when a screen asks, so a screen entered midway shows the right state.
 * The save tells how the door stands when nothing moves.
 */
#include "game_screen/bulkhead.h"

namespace game {

void openBulkhead(Game& game) {
    game.save.set("bulkheaddoor", "open");
    game.bulkheadStarted = game.clock.now();
    game.keepFromHomeFor(bulkheadWaits + bulkheadRises);
    game.after(bulkheadWaits, [&game] { game.sound.playSound("bulkheaddoor_open_02"); });
}

void hearBulkheadAlarm(Screen& s) {
    if (!s.game.bulkheadStarted) return;
    for (const Time alarm : {1000ms, 3500ms, 6000ms}) {
        // Whoever arrives 4 s after the start gets waits of -3000, -500 and 2000 ms, so just the
        // last alarm sounds.
        const Time wait = *s.game.bulkheadStarted + alarm - s.clock.now();
        if (wait > 0ms) s.play("bulkhead_alarm_01", wait);
    }
}

bool bulkheadMoves(const Game& game) {
    return game.bulkheadStarted && game.clock.now() < *game.bulkheadStarted + bulkheadWaits + bulkheadRises;
}

double bulkheadRisen(const Game& game) {
    if (!bulkheadMoves(game)) return game.save.is("bulkheaddoor", "open");
    // Negative during the first 7 s, hence the max; after 11.9 s it is 4.9 / 9.8 = .5.
    return std::max(0., (game.clock.now() - *game.bulkheadStarted - bulkheadWaits) / bulkheadRises);
}

void takeBulkheadKey(Screen& s, int number) {
    // It is the second key if the other one's number was saved as the first.
    const bool second = s.is("bulkheadkeyfirst", number == 1 ? "2" : "1");
    if (!second) s.save("bulkheadkeyfirst", number);
    s.take(number == 1 ? SaveKey("bulkheadkey1") : SaveKey("bulkheadkey2"),
           number == 1 ? Item("item_keybulkhead1") : Item("item_keybulkhead2"), "PickUpKeys2",
           second ? "Finally, now I have both of those keys" : "Found a key. One down, one to go", 3900ms);
}

}  // namespace game
