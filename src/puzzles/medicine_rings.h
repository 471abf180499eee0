// The lock of the medicine cabinet: three rings cut an emblem of four different leaves. It opens once the
// emblem is whole and each leaf points at its own badge.
#pragma once

#include <array>

#include "game_screen/close_up.h"

namespace game {

// Whether a ring stands as right as a finger can turn it, also the innermost.
bool ringIsHome(double angle);

class MedicineRings : public CloseUp {
  public:
    explicit MedicineRings(Screen& screen);
    bool isOutOfReach() const override;
    void saveState() override;
    void solve() override;  // one ring

  private:
    void touch(int ring, const stage::Touch& touch);
    bool isHome(int ring) const;
    void openWhenWhole();

    const Point middle;
    std::array<stage::Picture*, 4> rings{};  // from 1
    double grabbed = 0;                      // by how much the finger's direction is ahead of its ring
};

}  // namespace game
