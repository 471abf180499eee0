// The box of the fire extinguisher. It opens when its bolt has come through the lattice of bars.
#pragma once

#include <array>

#include "game_screen/close_up.h"
#include "puzzles/bar_lattice.h"

namespace game {

// The bars as any screen sees them that knows where the corners of "lattice" are, until the box is open; what
// light falls on them there.
void showFireBox(Screen& s, stage::Colour light);

class FireBox : public CloseUp {
  public:
    explicit FireBox(Screen& screen);
    void solve() override;
    bool isOutOfReach() const override { return held || !s.is("act2_4_firebox", "closed"); }

    void saveState() override;

  private:
    void addPiece(int number, stage::Group& below, stage::Group& above);
    double pitch(int number) const;       // from place to place, along its line
    double seenPlace(int number) const;   // while it is pushed, also between two
    void show(int number, double place);  // lights it, too: the farther right, the darker
    void touch(int number, const stage::Touch& touch);
    void land(int number);
    void save();
    void open();

    const Box board;
    BarLattice lattice;
    // Each is there twice: whole, with its shadow, and above all of these its cells alone. So no shadow
    // darkens another piece.
    std::array<std::array<stage::Group*, 2>, BarLattice::bars + 1> pieces{};
    int held = 0;
    double grip = 0;  // how far from the piece's own place the finger took hold
};

}  // namespace game
