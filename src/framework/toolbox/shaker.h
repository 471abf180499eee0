// Shakes the stage, or whatever else can be moved a little.
#pragma once

#include <functional>

#include "stage/stage.h"

namespace pendrel {

class Shaker : public stage::Owner {
  public:
    explicit Shaker(stage::Stage& stage);
    ~Shaker() override {
        if (shaking || resting) place({});
    }
    std::function<void(stage::Point offset)> place;  // the whole stage, unless told otherwise
    stage::Point power{20, 20};                      // the farthest offset, in whole units
    int period = 2;                                  // frames from one offset to the next

    void start(stage::Time duration = {}, std::function<void()> done = {});  // no duration: until `stop`
    void stop();                                                             // at rest a moment later
    bool isShaking() const { return bool(shaking); }

  private:
    stage::Stage& stage;
    stage::Timer shaking, ending, resting;
};

}  // namespace pendrel
