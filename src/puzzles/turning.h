// What turns round its middle, and the finger that turns it.
#pragma once

#include <cmath>

#include "stage/object.h"

namespace game {

// Keeps the thing where it is.
inline void turnsOnItsMiddle(stage::Object& thing) {
    const stage::Point middle = thing.box().middle();
    thing.anchorX = thing.anchorY = .5;
    thing.x = middle.x, thing.y = middle.y;
}

// From wherever it has got to, the short way round.
inline stage::Time turnShortWay(stage::Object& thing, double degrees, stage::Time length,
                                stage::Clock::Action done = {}) {
    const double way = std::remainder(degrees - thing.rotation, 360);
    return thing.turnTo(thing.rotation + way, length, stage::Ease::linear, std::move(done));
}

// What is turned by hand may have gone round many times; an angle further than this is damage.
constexpr double mostTurned = 1e6;

// Of a point as seen from the middle: degrees, clockwise from the right.
inline double directionOf(stage::Point p) { return std::atan2(p.y, p.x) * 180 / M_PI; }

class Turning {
  public:
    // Both take where the finger is, as seen from the middle.
    void begin(stage::Point finger) { last = directionOf(finger); }
    // Gives back by how many degrees it has gone on, clockwise. A jump counts for nothing.
    double moveTo(stage::Point finger) {
        const double now = directionOf(finger), step = std::remainder(now - last, 360);
        if (std::abs(step) > 45) return 0;
        last = now;
        return step;
    }

  private:
    double last = 0;
};

// Turns a thing by quarters: clockwise with a tap, or else the way it pulls.
class QuarterTurning {
  public:
    explicit QuarterTurning(const stage::Object& thing) : thing(thing) {}
    int follow(const stage::Touch& touch) {  // gives back 1 or -1 as it lets go, till then 0
        const stage::Point finger = touch.at - stage::Point{thing.x, thing.y};
        if (touch.phase == stage::Touch::began) hand.begin(finger), pulled = 0;
        pulled += hand.moveTo(finger);
        if (touch.phase != stage::Touch::ended) return 0;
        const bool slipped = length(touch.at - touch.start) < .25 * thing.width;
        return slipped || pulled > 0 ? 1 : -1;
    }

  private:
    const stage::Object& thing;
    Turning hand;
    double pulled = 0;
};

}  // namespace game
