// The lock of the chemicals' closet: a disc with nineteen dials that turns below a mover with four windows.
// Only in one place, and with the disc turned right, do they show what the chemists' photographs tell.
#pragma once

#include <array>

#include "game_screen/close_up.h"
#include "puzzles/turning.h"

namespace game {

class DiscLock : public CloseUp {
  public:
    explicit DiscLock(Screen& screen);
    bool isOutOfReach() const override;
    void uncover();  // once its lid is off

  private:
    void turn(const stage::Touch& touch);
    void slide(const stage::Touch& touch);
    void showAt(double angle);
    Script settle(double angle);  // the disc, on the next of six places
    Script giveWay();             // so that a tap tells that it turns
    Script swing();               // the dials hang loosely
    void openWhenSet();

    const Point middle;
    const double size;  // the disc's width
    double angle;       // of the knob: 0 is below, 90 to the right
    double swung = 0;   // how far the dials lean
    Turning hand;
    Point hold{};  // from the finger to the mover's middle, in parts of the disc's width
    stage::Object *disc = nullptr, *knob = nullptr;
    stage::Group *parts = nullptr, *mover = nullptr;  // those that a hand moves: mover and knob
    std::array<stage::Object*, 19> dials{};
};

}  // namespace game
