// The director's computer: beaten, but it still knows what the cook wrote, and it programs access cards.
#pragma once

#include "puzzles/computer.h"

namespace game {

class OfficeComputer : public Computer {
  public:
    explicit OfficeComputer(Screen& screen);

  private:
    void askForKeyboard();
    void askForPassword();
    void unlock(Window& login);

    Window& emails();
    Window& food();
    Window& population();
    Window& boardGame();
    Window& cardProgrammer();
    int level = 0;  // chosen for the card
};

}  // namespace game
