// The lock of the utility truck: two columns of four dials, which two painted runes tell how to set.
#pragma once

#include "puzzles/wheel_lock.h"

namespace game {

class TruckDials : public WheelLock {
  public:
    explicit TruckDials(Screen& screen);

  private:
    void addArrow(int dial, int by);
};

}  // namespace game
