// The card table: three cards lie there, and a fourth is missing. Nothing has to be solved; read in the order
// of their pips, they tell the marks of the tool drawer.
#pragma once

#include "game_screen/close_up.h"

namespace game {

class PlayingCards : public CloseUp {
  public:
    explicit PlayingCards(Screen& screen);

  private:
    void lay(int card);
    bool layFourth();
    stage::Group* cards;
};

}  // namespace game
