// The generator's board, worked by hand: chips are lifted from socket to socket, and light runs along the
// traces that have power. The lock of the safe waits for all three that lead to it.
#pragma once

#include <vector>

#include "game_screen/close_up.h"
#include "puzzles/circuit.h"
#include "puzzles/loose_piece.h"

namespace game {

// Chips may sit right before the battery is in: the board works as soon as it has power.
void judgeCircuit(Screen& s);

class CircuitBoard : public CloseUp {
  public:
    explicit CircuitBoard(Screen& screen);
    void solve() override;  // one chip at a time
    bool isOutOfReach() const override { return held; }

  private:
    void addTraces();
    void addChips();
    Point middleOf(int socket) const;
    int socketBelow(int chip) const;
    void drag(int chip, const stage::Touch& touch);
    void put(int chip, int socket);
    void lift(int chip);
    void press(int chip);  // into its socket
    Time slide(int chip);  // to above it
    void showPower();
    bool isSolved() const { return s.is("act2_3_circuitpuzzle", "solved"); }

    Circuit circuit;
    std::vector<stage::Picture*> lights;  // of the traces
    std::vector<LoosePiece> chips;        // both counted from 0
    int held = 0;                         // the chip under the finger
};

}  // namespace game
