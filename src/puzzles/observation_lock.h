// The lock of the observation room: twenty squares that light up or go dark, each by itself.
#pragma once

#include <array>

#include "game_screen/close_up.h"

namespace game {

// The lit squares as any screen shows them that knows where "square1" to "square20" are.
void showObservationLock(Screen& s);

class ObservationLock : public CloseUp {
  public:
    explicit ObservationLock(Screen& screen);
    void solve() override;
    bool isOutOfReach() const override { return s.is("act2_2_obsdoor", "open"); }

    static constexpr int size = 20;

  private:
    void press(int square);
    void light(int square, bool lit);
    std::array<stage::Object*, size> squares;
    std::array<Time, size> fadesUntil{};
};

}  // namespace game
