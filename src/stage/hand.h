// Hands are not exact: they slip, miss a little and click twice.
#pragma once

#include <utility>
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

// The second half of a double click comes that soon, at most.
constexpr Time doubleClick{300};

// For what each click turns about: the second of a double click would only take back the first.
class Clicks {
  public:
    bool isDouble(Time now) { return now - std::exchange(last, now) < doubleClick; }

  private:
    Time last{-1000};
};

}  // namespace stage
