// The tool drawer's lock: eight wheels of marks that want what four playing cards show.
#pragma once

#include "puzzles/wheel_lock.h"

namespace game {

class ToolDrawerLock : public WheelLock {
  public:
    explicit ToolDrawerLock(Screen& screen);
};

}  // namespace game
