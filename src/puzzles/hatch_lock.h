// The lock of the floor hatch: fifteen rings that light up or go dark, each by itself. Twenty lines join
// them, and a line shines between two lit rings.
#pragma once

#include <array>

#include "game_screen/close_up.h"
#include "stage/hand.h"

namespace game {

// The lit rings as any screen shows them that knows where "ring1" to "ring15" are, while the lid is up.
void showHatchRings(Screen& s);

class HatchLock : public CloseUp {
  public:
    explicit HatchLock(Screen& screen);
    bool isOutOfReach() const override { return s.is("act2_4_hatchopen", "yes"); }

    static constexpr int size = 15, joints = 20;

  private:
    void press(int ring);
    void showLines(Time fades);

    std::array<stage::Object*, size + 1> rings{};  // from 1
    std::array<stage::Clicks, size + 1> clicks;
    std::array<stage::Object*, joints> lines{};
};

}  // namespace game
