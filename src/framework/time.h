// How fast the frames come.
#pragma once

#include <cmath>

#include "framework/system.h"
#include "stage/time.h"

namespace pendrel {

class Time : public System {
  public:
    Time() : System("time") {}
    // Called at the end of every turn; false when no time has passed, as after a touch.
    bool tick(stage::Time now) {
        if (now == previous) return false;
        frames = (now - previous) / frame;
        previous = now;
        ++count;
        return true;
    }
    double delta() const { return frames; }  // since the frame before, in frames of 1/60 s
    double fps() const {                     // on average since the start; 0 in the first second
        const double seconds = std::floor(previous / stage::Time(1000));
        return seconds > 0 ? count / seconds : 0;
    }

  private:
    static constexpr stage::Time frame{1000. / 60};
    stage::Time previous{0};
    double frames = 0, count = 0;
};

}  // namespace pendrel
