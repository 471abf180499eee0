/*
 * Offers `place` a random offset at a steady beat, then a zero offset once the shaking is over.
 * `start` replaces whatever shake is under way; `stop` ends the beat and leaves the return to a
 * short timer.
 */
#include "framework/toolbox/shaker.h"

#include <algorithm>

namespace pendrel {

using namespace std::chrono_literals;

Shaker::Shaker(stage::Stage& stage)
    : Owner(stage.clock),
      place([&stage](stage::Point offset) { stage.root->x = offset.x, stage.root->y = offset.y; }),
      stage(stage) {}

void Shaker::start(stage::Time duration, std::function<void()> done) {
    // An old `ending` would cut the new shake short, and an old `resting` would reset the offset
    // in the middle of it.
    for (stage::Timer* old : {&shaking, &ending, &resting}) old->cancel();
    const auto shake = [this] {
        const auto upTo = [this](double most) { return stage.randomInt(-int(most), int(most)); };
        place({double(upTo(power.x)), double(upTo(power.y))});
    };
    shake();
    shaking = every(stage::Time(1000. / 60) * std::max(period, 1), shake);
    // `done` belongs to this timer, so a call of `stop` before its time drops it.
    if (duration > 0ms)
        ending = after(duration, [this, done = std::move(done)] {
            stop();
            if (done) done();
        });
}

void Shaker::stop() {
    if (!shaking) return;
    shaking.cancel(), ending.cancel();
    resting = after(50ms, [this] { place({}); });
}

}  // namespace pendrel
