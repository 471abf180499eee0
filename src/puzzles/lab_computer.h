// The laboratories' computer: nobody ever switched it off. It locks and unlocks their doors, once the network
// works.
#pragma once

#include "puzzles/computer.h"

namespace game {

class LabComputer : public Computer {
  public:
    explicit LabComputer(Screen& screen);

  private:
    Window& emails();
    Window& diagnostics(bool online);
    Window& networkAlert();
    Window& remoteAccess();
};

}  // namespace game
