// The keypad that opens the sliding door. Its four digits look like a weight, and stay when the player
// leaves.
#pragma once

#include <string>

#include "game_screen/close_up.h"

namespace game {

class SlidingDoorKeypad : public CloseUp {
  public:
    explicit SlidingDoorKeypad(Screen& screen);

  private:
    void type(char digit);
    void clear();
    void enter();
    void write(std::string digits);
    void show(std::string_view digits);
    Script blink();
    bool rests() const;  // while it blinks, and for good once the door is open

    std::string entry;
    bool blinking = false;
};

}  // namespace game
