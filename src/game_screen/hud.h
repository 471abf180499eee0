// The icons that lie over every screen: home, hint, camera, back, inventory, combine.
#pragma once

#include <string>

#include "stage/things.h"

namespace game {

class Game;

class Hud {
  public:
    explicit Hud(Game& game);
    // Brings the icons in step with the game: the bar open or closed, a way back or none, the mask worn.
    void follow();

  private:
    stage::Picture& icon(const std::string& name, const std::string& picture, const stage::Box& box,
                         std::function<void()> act);
    Game& game;
    stage::Picture *back, *inventory, *combine;
};

}  // namespace game
