// The padlock of the stairwell: seven glass beads, to be joined in one stroke like the toys in three bags.
#pragma once

#include <array>

#include "game_screen/close_up.h"
#include "puzzles/bead_stroke.h"

namespace game {

class StairwellPadlock : public CloseUp {
  public:
    explicit StairwellPadlock(Screen& screen);
    void solve() override;  // the figure that is asked for now
    bool isOutOfReach() const override;

  private:
    bool waits() const { return rests() || s.clock.now() < turnsUntil; }
    int stage() const;  // whose bag's figure it asks for; 4 when it is open
    void touch(const stage::Touch& touch);
    void follow(Point finger);
    void show();
    void goDark();
    void finishStage();

    Time turnsUntil{0};  // the drum, or its light
    const Point middle;
    const double distance;  // between two beads
    BeadStroke stroke;
    bool toldOfPattern = false;
    Point finger;
    std::array<stage::Object*, BeadStroke::beads + 1> beads{};
    std::array<stage::Object*, BeadStroke::rods + 1> rods{};
};

}  // namespace game
