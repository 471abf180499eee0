// The keypad that opens the sliding door. Its four digits look like a weight, and stay when the player
// leaves.
#pragma once

#include <string>

#include "game_screen/close_up.h"

namespace game {

class SlidingDoorKeypad : public CloseUp {
  public:
    explicit SlidingDoorKeypad(Screen& screen);

    bool isOutOfReach() const override;
    std::string code() const override;

  private:
    void type(char digit);
    void clear();
    void enter();
    void write(std::string digits);
    void show(std::string_view digits);
    Script blink();

    std::string entry;
};

}  // namespace game
