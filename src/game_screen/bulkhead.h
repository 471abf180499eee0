// The bulkhead, a door as big as a house. Once its button is pressed it takes its time, wherever the player
// is.
#pragma once

#include "game_screen/game.h"

namespace game {

constexpr Time bulkheadWaits = 7000ms, bulkheadRises = 9800ms;

// Sets it going. Game::bulkheadStarted tells since when, so that whoever sees the door can show how far it
// is.
void openBulkhead(Game& game);
// For the screens near its button: what is still to come of the alarm.
void hearBulkheadAlarm(Screen& s);

bool bulkheadMoves(const Game& game);    // or is about to
double bulkheadRisen(const Game& game);  // from 0, shut, to 1, open

// Its two keys hang in different wings; the one that is found second makes the player glad.
void takeBulkheadKey(Screen& s, int number);

}  // namespace game
