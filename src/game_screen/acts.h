// The story's acts. It goes from one to the next, never back, and skips none.
#pragma once

#include <algorithm>
#include <string_view>

#include "game_screen/screen.h"

namespace game {

inline constexpr std::string_view acts[] = {"1_1", "1_2", "1_3", "2_0", "2_1", "2_2", "2_3", "2_4"};

class Act {
  public:
    consteval Act(const char* name)
        : place(std::ranges::find(acts, name) - acts) {  // NOLINT: meant to be implicit
        if (place < 1 || place == std::size(acts)) throw "no act that can be reached";
    }
    const std::size_t place;
};

// Begins an act if the story stands in the one before; tells whether it did.
bool beginAct(Screen& s, Act act);

// What act 1 was about stays behind with its end.
void leaveThingsOfAct1(Screen& s);

}  // namespace game
