// The end of the story: two words, the credits, and the way home.
#pragma once

#include "game_screen/game.h"

namespace game {

Script endStory(Game& game);

}  // namespace game
