// The board behind the bomb's hatch: its wires must lead to both lamps.
#pragma once

#include "game_screen/close_up.h"
#include "puzzles/wiring.h"

namespace game {

// The board as it is seen from afar, in the place "wires", while its hatch is open.
void showWiring(Screen& s);

class BombWiring : public CloseUp {
  public:
    explicit BombWiring(Screen& screen);
    void solve() override;  // one piece at a time
    bool isOutOfReach() const override { return solved; }

  private:
    void addPiece(int cell);
    void addSlider(int rail);
    void turn(int cell, int angle, Time length);
    void follow(int rail);
    void settle(int rail, int stop, Time length);
    void trace();
    Point middleOf(int cell) const;
    double wayAlong(int rail) const;  // 0 at its first stop, 1 at the second

    Wiring wiring;
    std::array<stage::Object*, Wiring::cells> pieces{};
    std::array<stage::Object*, 2> sliders{};
    bool solved = false;
};

}  // namespace game
