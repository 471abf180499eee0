// Hands are not exact: they slip, miss a little and click twice.
#pragma once

#include <vector>

#include "stage/object.h"

namespace stage {

// How far a hand may slip while it taps, or miss what it means, in content units. A finger hides that much.
constexpr double slip = 14;

inline bool isTap(const Touch& touch) { return length(touch.at - touch.start) <= slip; }

// What may be meant here, nearest first.
inline std::vector<Point> aims(Point at) {
    std::vector<Point> points{at};
    for (const double away : {slip / 2, slip})
        for (int side = 0; side < 360; side += 45) points.push_back(at + Affine::turn(side)({away, 0}));
    return points;
}

// The second half of a double click comes that soon, at most; that of a hand that only trembled sooner.
constexpr Time doubleClick{300}, tremble{130};

// For what each click changes, and a second one would change too far or back: whether it follows too soon.
class Clicks {
  public:
    explicit Clicks(Time apart = doubleClick) : apart(apart) {}
    bool isDouble(Time now) {
        if (now - last < apart) return true;
        last = now;
        return false;
    }

  private:
    Time apart, last{-1000};
};

}  // namespace stage
