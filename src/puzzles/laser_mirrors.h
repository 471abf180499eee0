// The laser box: eighteen mirrors lead a red, a green and a blue beam to the eyes of their colours.
#pragma once

#include "game_screen/close_up.h"
#include "puzzles/laser_beams.h"

namespace game {

class LaserMirrors : public CloseUp {
  public:
    explicit LaserMirrors(Screen& screen);
    void solve() override;  // one mirror at a time

  private:
    void add(int mirror);
    void tap(int mirror);
    void turn(int mirror);
    void shine();
    void draw(const std::vector<Cell>& beam, stage::Colour colour);
    std::vector<Mirror> mirrors() const;
    Point middleOf(Cell cell) const;

    Box grid;  // from the middle of its first cell to that of its last
    stage::Group* beams = nullptr;
    bool allArrive = false;
};

}  // namespace game
