// The locked drawer of the medical wing's filing cabinet: eight knobs, each in a cross-shaped slot. Two rows
// of crosses on a whiteboard tell at which end each belongs.
#pragma once

#include <array>

#include "game_screen/close_up.h"

namespace game {

// Where a knob stands in its slot, measured from the slot's middle in lengths of an arm.
struct KnobInCross {
    int arm = 1;     // up, right, down, left
    double out = 1;  // from the middle to the arm's end
    Point at() const;
    // Goes where the slot lets it follow a finger: once off the end of an arm, into the one that is nearest.
    void follow(Point finger);
};

class FileDrawer : public CloseUp {
  public:
    explicit FileDrawer(Screen& screen);
    bool isOutOfReach() const override;

  private:
    struct Knob {
        Point middle;  // of its slot
        KnobInCross stands;
        stage::Group* body = nullptr;
    };
    void add(int number);
    void touch(int number, const stage::Touch& touch);
    void letGo(int number);
    Point placeOf(const Knob& knob) const { return knob.middle + knob.stands.at() * armLength; }

    double armLength;
    std::array<Knob, 9> knobs;  // from 1
    Point grip;                 // from the held knob to the finger
};

}  // namespace game
