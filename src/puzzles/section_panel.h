// The panel beside the door of section 1: five dials that show as many stripes as the parking bays of their
// numbers.
#pragma once

#include <array>

#include "game_screen/close_up.h"

namespace game {

class SectionPanel : public CloseUp {
  public:
    explicit SectionPanel(Screen& screen);
    void solve() override;

  private:
    void touch(int dial, const stage::Touch& touch);
    void show(int dial);
    void unlockWhenSet();
    std::array<bool, 6> pressed{};  // dials 1 to 5
};

}  // namespace game
