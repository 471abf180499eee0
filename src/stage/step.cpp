/*
 * Tests how an image step is placed, and compares two lists of steps to find the areas that
 * differ.
 */
#include "stage/step.h"

#include <algorithm>
#include <cmath>

namespace stage {

bool isFlat(const Affine& a) { return a.b == 0 && a.c == 0; }

// Neither turned, mirrored, cropped nor coloured; `where` may still stretch it.
bool isPlain(const Step& step) {
    return step.kind == Step::image && isFlat(step.where) && step.where.a > 0 && step.where.d > 0 &&
           step.size == sizeOf(step.pixels) && step.part == wholePicture && step.colour == white;
}

// The hypots give the scale along each side: a step 100 wide at scale .5 fits a picture 50 pixels
// wide.
bool isOnlyTurned(const Step& step) {
    if (step.kind != Step::image || isFlat(step.where) || !step.where.invertible()) return false;
    const Affine& at = step.where;
    const Point size = sizeOf(step.pixels);
    return step.part == wholePicture && step.colour == white && size.x > 1 && size.y > 1 &&
           std::abs(std::hypot(at.a, at.b) * step.size.x - size.x) <= 1 &&
           std::abs(std::hypot(at.c, at.d) * step.size.y - size.y) <= 1;
}

std::vector<Area> changes(const Steps& before, const Steps& steps) {
    std::vector<Area> found;
    const auto add = [&](Area area) {
        if (area.empty()) return;
        // Boxes that overlap become one, so that nothing is painted twice.
        for (auto other = found.begin(); other != found.end();) {
            if ((*other & area).empty()) {
                ++other;
            } else {
                area = area | *other;
                found.erase(other);
                // The grown box may now meet one that was passed before, so the search starts
                // over.
                other = found.begin();
            }
        }
        found.push_back(area);
    };
    // What came or went lies between an equal beginning and an equal end.
    const auto [was, is] = std::ranges::mismatch(before, steps);
    // With equal lengths, steps are compared place by place, so equal ones between two changes add
    // nothing.
    if (before.size() == steps.size()) {
        for (std::size_t i = is - steps.begin(); i < steps.size(); ++i)
            if (steps[i] != before[i]) add(before[i].area), add(steps[i].area);
        return found;
    }
    // From A B to A X B, only X is added. The walk back stops at the first difference, so no step
    // is matched twice.
    auto wasEnd = before.end(), isEnd = steps.end();
    while (wasEnd != was && isEnd != is && wasEnd[-1] == isEnd[-1]) --wasEnd, --isEnd;
    for (auto step = was; step != wasEnd; ++step) add(step->area);
    for (auto step = is; step != isEnd; ++step) add(step->area);
    return found;
}

}  // namespace stage
