/*
 * Turns the movements of two fingers into zoom steps. touch keeps the last point of each finger
 * and compares the distance between the first two with the one before.
 */
#include "pendrel/pinch.h"

#include <utility>

namespace pendrel {

std::optional<Pinch::Step> Pinch::touch(const stage::Touch& touch) {
    if (touch.last()) {
        touches.erase(touch.finger);
        // The next pair must start afresh, or the step would jump from the old distance.
        lastDistance.reset();
        return {};
    }
    if (touch.phase == stage::Touch::began || touches.contains(touch.finger))
        touches[touch.finger] = touch.at;
    if (touch.phase == stage::Touch::began || touches.size() < 2) return {};

    const stage::Point first = touches.begin()->second, second = std::next(touches.begin())->second;
    const double distance = length(second - first);
    const auto before = std::exchange(lastDistance, distance);
    // The first move only sets the measure. With 100 before and 120 now, onZoomIn gets the step;
    // an unchanged distance counts as zooming in as well.
    if (!before) return {};
    const Step step{distance, *before, first, second};
    if (const auto& act = distance < *before ? onZoomOut : onZoomIn) act(step);
    return step;
}

void Pinch::watch(stage::Object& object) {
    // touch has to stand first: with the phase tested before it, a finger's beginning would never
    // be recorded.
    object.onTouch = [this](const stage::Touch& t) { return touch(t) || t.phase == stage::Touch::began; };
}

std::vector<stage::Point> Pinch::fingers() const {
    std::vector<stage::Point> all;
    for (const auto& [finger, at] : touches) all.push_back(at);
    return all;
}

}  // namespace pendrel
