// The lock of the teacher's desk: two rows of four little lockers, whose rollers have to show what the
// children's lockers show once they stand as on the poster.
#pragma once

#include "puzzles/wheel_lock.h"

namespace game {

class DeskDials : public WheelLock {
  public:
    explicit DeskDials(Screen& screen);
    // The same rollers as they are seen from before the desk.
    static void show(Screen& screen);
};

}  // namespace game
