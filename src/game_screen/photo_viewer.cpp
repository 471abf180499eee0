/*
 * Turns touches and the wheel into a PhotoView. Fingers may drag the picture off its place and
 * angle, and when the last one lifts, settle brings it to what settled() allows; the wheel goes
 * there at once. view() and show() convert between offsets from the area's middle and the
 * picture's own position.
 */
#include "game_screen/photo_viewer.h"

#include <algorithm>
#include <cmath>

namespace game {

using stage::length;
using stage::Point;
using stage::Time;
using stage::Touch;
using namespace std::chrono_literals;

static Point middleOf(const std::vector<Point>& points) {
    Point sum;
    for (Point p : points) sum = sum + p;
    return sum * (1. / points.size());
}

static double degrees(Point p) { return std::atan2(p.y, p.x) * 180 / M_PI; }

Gesture gesture(const std::vector<Point>& before, const std::vector<Point>& after) {
    const Point from = middleOf(before), to = middleOf(after);
    Gesture all{to - from};
    for (size_t i = 0; i < before.size(); ++i) {
        // Measured from the fingers' own middle, a move of the whole hand gives no turn.
        const Point was = before[i] - from, is = after[i] - to;
        // A finger on the middle says nothing about turning.
        if (length(was) > 0 && length(is) > 0)
            all.turn += std::remainder(degrees(is) - degrees(was), 360) / before.size();
    }
    return all;
}

PhotoView settled(PhotoView view, double width, double height) {
    // At scale 1.5 a picture 800 wide reaches 200 beyond either side, so x may go from -200 to
    // 200; at scale 1 only 0 is left.
    const double spareX = (view.scale - 1) * width / 2, spareY = (view.scale - 1) * height / 2;
    // The turn goes to the nearest half: 80 gives 0, 100 gives 180 and 350 gives 0. std::fmod
    // keeps the sign, so -100 gives -180.
    return {std::clamp(view.x, -spareX, spareX), std::clamp(view.y, -spareY, spareY), view.scale,
            std::fmod(180 * std::round(view.rotation / 180), 360)};
}

PhotoViewer::PhotoViewer(stage::Group& area, const std::string& file, const PhotoView& view, bool turns)
    : Picture(area, file, {0, 0, area.width, area.height}), turns(turns) {
    anchorX = anchorY = .5;
    show(settled(view, width, height));
    onTap = [] {};
    onTouch = [this](const Touch& t) { touch(t); };
    onMouse = [this](const stage::Mouse& mouse) {
        if (mouse.kind != stage::Mouse::wheel || this->turns) return false;
        PhotoView next = this->view();
        next.scale = std::clamp(next.scale + .25 * std::clamp(mouse.turn, -1., 1.), 1., largestScale);
        show(settled(next, width, height));
        return true;
    };
}

PhotoView PhotoViewer::view() const { return {x - width / 2, y - height / 2, scaleX, rotation}; }
PhotoView PhotoViewer::resting() const { return settled(view(), width, height); }

void PhotoViewer::show(const PhotoView& view) {
    for (const double* number : {&x, &y, &rotation}) hold(*number);
    x = width / 2 + view.x, y = height / 2 + view.y;
    scaleX = scaleY = view.scale;
    rotation = view.rotation;
    onChange();
}

void PhotoViewer::touch(const Touch& touch) {
    const auto before = pinch.fingers();
    const auto step = pinch.touch(touch);
    const auto after = pinch.fingers();
    if (after.empty()) {
        settle(resting(), 250ms);
        return;
    }
    // When a finger comes or goes, the middle jumps though nothing moved, so this step must not
    // count.
    if (after.size() != before.size()) return;

    const Gesture done = gesture(before, after);
    PhotoView next = view();
    next.x += done.move.x, next.y += done.move.y;
    if (turns) {
        next.rotation += done.turn;
        next.scale = std::clamp(next.scale * (step ? step->spread() : 1), 1., largestScale);
    }
    show(next);
}

Time PhotoViewer::settle(const PhotoView& rest, Time length) {
    // At 350 with rest at 0 the angle is rewritten as -10, which looks the same, so only 10
    // degrees are left to turn.
    rotation -=
        360 * std::floor((rotation - rest.rotation) / 360 + .5);  // the short way, half a turn clockwise
    moveTo(width / 2 + rest.x, height / 2 + rest.y, length);
    turnTo(rest.rotation, length);
    for (Time t{0}; t <= length; t += 50ms) after(t, [this] { onChange(); });
    return length;
}

Time PhotoViewer::turnHalf() {
    PhotoView rest = resting();
    // An upside-down rest may be 180 or -180, so the test is against 0.
    rest.rotation = rest.rotation == 0 ? 180 : 0;
    return settle(rest, 600ms);
}

}  // namespace game
