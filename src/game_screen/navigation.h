// Moving between the screens.
#pragma once

namespace game {

class Game;

// Where the back arrow leads from the shown screen, as things stand; 0: nowhere.
int wayBack(const Game& game);
// Goes there, if the screen lets the player go. Nothing happens while the game is busy.
void leaveByBackArrow(Game& game);

}  // namespace game
