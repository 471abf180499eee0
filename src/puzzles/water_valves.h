// Three valves, set like the hands of a clock: each to the hour of its city.
#pragma once

#include <array>

#include "game_screen/close_up.h"

namespace game {

// The hand wheel of valve 1, 2 or 3 as it stands, close up or from afar.
stage::Picture& showValve(Screen& s, int valve);

class WaterValves : public CloseUp {
  public:
    explicit WaterValves(Screen& screen);

  private:
    void praise();
    void doubt();  // about the hours that the cities have in winter
    void grip(int valve);
    void turn(int valve, int by);             // so many hours on
    std::array<stage::Picture*, 4> wheels{};  // from 1
};

}  // namespace game
