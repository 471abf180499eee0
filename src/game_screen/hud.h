// The icons that lie over every screen: home, hint, camera, back, inventory, combine.
#pragma once

#include "stage/things.h"

namespace game {

class Game;

class Hud {
  public:
    explicit Hud(Game& game);
    // Brings the icons in step with the game: the bar open or closed, a way back or none, the mask worn.
    void follow();
};

}  // namespace game
