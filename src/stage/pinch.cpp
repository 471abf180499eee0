/*
 * Keeps where each finger is and turns moves of two into steps with the distance now and before.
 */
#include "stage/pinch.h"

#include <utility>

namespace stage {

std::optional<Pinch::Step> Pinch::touch(const Touch& touch) {
    if (touch.last()) {
        touches.erase(touch.finger);
        lastDistance.reset();
        return {};
    }
    // A finger that did not begin here is ignored.
    if (touch.phase == Touch::began || touches.contains(touch.finger)) touches[touch.finger] = touch.at;
    if (touch.phase == Touch::began || touches.size() < 2) return {};

    // The two lowest numbers count, and the pretended finger, -1, comes first.
    const Point first = touches.begin()->second, second = std::next(touches.begin())->second;
    const double distance = length(second - first);
    const auto before = std::exchange(lastDistance, distance);
    if (!before) return {};
    const Step step{distance, *before, first, second};
    if (const auto& act = distance < *before ? onZoomOut : onZoomIn) act(step);
    return step;
}

void Pinch::watch(Object& object) {
    // The object keeps a pointer to this pinch, which must outlive its touches.
    object.onTouch = [this](const Touch& t) { return touch(t) || t.phase == Touch::began; };
}

std::vector<Point> Pinch::fingers() const {
    std::vector<Point> all;
    for (const auto& [finger, at] : touches) all.push_back(at);
    return all;
}

}  // namespace stage
