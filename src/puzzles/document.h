// A document as wide as the screen and taller than it, which the player pulls up and down to read.
#pragma once

#include "game_screen/close_up.h"

namespace game {

class Document : public CloseUp {
  public:
    // `shape` is the height of its pictures to their width; there is one for each language.
    Document(Screen& screen, double shape);

  private:
    void pull(const stage::Touch& touch);
    stage::Object& page;
    double finger = 0;  // its height when it last moved
};

}  // namespace game
