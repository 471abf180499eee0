// The tool cabinet's lock: four wheels of digits that want the result of a sum.
#pragma once

#include "puzzles/wheel_lock.h"

namespace game {

class ToolCabinetLock : public WheelLock {
  public:
    explicit ToolCabinetLock(Screen& screen);
};

}  // namespace game
