// Pictures that show a solution page by page, above the dimmed game.
#pragma once

#include <functional>
#include <string>

#include "stage/things.h"

namespace game {

class Game;

class HintCards {
  public:
    explicit HintCards(Game& game);
    // Card N is the picture SET + N. With `solve`, the last card offers to do it. Does nothing while cards
    // are open already.
    void open(std::string set, int count, std::function<void()> solve = {});
    bool putBack();  // false when none are open

  private:
    enum { hidden, opening, shown, closing } state = hidden;
    void turnTo(int page);
    void press();  // the button below the card
    void close();
    Game& game;
    std::string set;
    int count = 0, page = 0;
    std::function<void()> solve;
};

}  // namespace game
