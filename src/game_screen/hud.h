// The icons that lie over every screen: home, hint, camera, back, inventory, combine.
#pragma once

#include "stage/things.h"

namespace game {

class Game;

class Hud {
  public:
    explicit Hud(Game& game);
    void showBackArrow();
    void hideBackArrow();
    void follow();  // brings the inventory and combine buttons in step with the bar
};

}  // namespace game
