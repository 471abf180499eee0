// The lift's fuse box: twelve slots, six fuses, and one of them has to be found first. The lamps on a fuse
// depend on the slot it stands in.
#pragma once

#include <array>

#include "game_screen/close_up.h"

namespace game {

// The fuses as they stand on the board, close up or from afar.
class Fuses {
  public:
    static constexpr int count = 6, found = 6;  // the last one comes from the player's bag
    Fuses(Screen& screen, Box board);

    void add(int fuse, int slot);
    void lift(int fuse);  // above all others, and without current
    void move(int fuse, Point by);
    void drop(int fuse);  // into the nearest free slot
    int nearestFree(Point at, int but = 0) const;
    void shine(int fuse, bool current);  // its lamps, as its slot has them
    bool isComplete() const;
    stage::Group& operator[](int fuse) const { return *fuses[fuse]; }

  private:
    void put(int fuse, int slot);
    bool isTaken(int slot, int but) const;
    Point middleOf(int slot) const;
    Screen& s;
    const Box board;
    stage::Group &below, &above;  // shadows lie beneath all fuses
    std::array<stage::Group*, count + 1> shadows{}, fuses{};
    std::array<int, count + 1> slots{};
};

class FuseBox : public CloseUp {
  public:
    explicit FuseBox(Screen& screen);

  private:
    void grip(int fuse);
    bool useItem();
    void touch(int fuse, const stage::Touch& touch);
    void check();
    Script comeAlive();
    Fuses fuses;
};

}  // namespace game
