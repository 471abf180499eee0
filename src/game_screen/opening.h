// How a new game begins: a title, a film that may be skipped, and then the game.
#pragma once

namespace game {

class Game;

void playOpening(Game& game);

}  // namespace game
