// Two fingers that close or spread. Whoever is touched passes the touches on:
//     if (const auto step = pinch.touch(touch)) scale *= step->spread();
// or leaves that to the pinch: pinch.watch(thing).
#pragma once

#include <functional>
#include <map>
#include <optional>
#include <vector>

#include "stage/object.h"

namespace stage {

class Pinch {
  public:
    struct Step {
        double distance, lastDistance;
        Point finger1, finger2;
        double spread() const { return distance > 0 && lastDistance > 0 ? distance / lastDistance : 1; }
    };
    std::function<void(const Step&)> onZoomIn, onZoomOut;

    std::optional<Step> touch(const Touch& touch);
    void watch(Object& object);

    std::vector<Point> fingers() const;
    // A finger that stays there, so that a mouse can pinch against it.
    void pretend(Point finger) { touches[pretended] = finger; }
    void stopPretending() { touches.erase(pretended); }

  private:
    static constexpr int pretended = -1;
    std::map<int, Point> touches;
    std::optional<double> lastDistance;  // none before two fingers have moved
};

}  // namespace stage
