// Four clocks, each with the time of the city where one of the guards was at home.
#pragma once

#include <string>

#include "game_screen/screen.h"

namespace game {

// "0907" for seven minutes past nine, on a clock without morning and afternoon.
std::string clockTime(int hour, int minute);

// They shine while they have current.
void showWorldClocks(Screen& s);

}  // namespace game
