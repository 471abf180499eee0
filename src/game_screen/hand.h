// Hands miss a little and click twice.
#pragma once

#include <cmath>
#include <utility>
#include <vector>

#include "stage/geometry.h"
#include "stage/time.h"

namespace game {

constexpr double fingertip = 14;  // hides so much to each side of what it aims at, in content units

// What may be meant by a hand that lets go of something here, nearest first.
inline std::vector<stage::Point> aims(stage::Point at) {
    std::vector<stage::Point> points{at};
    for (const double away : {fingertip / 2, fingertip})
        for (int side = 0; side < 360; side += 45)
            points.push_back(at + stage::Affine::turn(side)({away, 0}));
    return points;
}

// On what each click turns about: the second of a double click would only take back the first.
class Clicks {
  public:
    bool isDouble(stage::Time now) { return now - std::exchange(last, now) < stage::Time{300}; }

  private:
    stage::Time last{-1000};
};

}  // namespace game
