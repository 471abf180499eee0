// The light bulb: it helps with the next step.
#pragma once

#include "game_screen/hint_cards.h"
#include "hints/rule.h"

namespace game {

class Hints {
  public:
    explicit Hints(Game& game) : game(game), cards(game) {}
    void ask();
    bool putCardsBack() { return cards.putBack(); }

  private:
    void offerToSkip();
    Game& game;
    HintCards cards;
    hints::Time readyAgain{0};
};

}  // namespace game
