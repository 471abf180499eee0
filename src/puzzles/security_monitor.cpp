/*
 * Shows a camera's picture behind a glass that is smaller than it, and lets four buttons move it.
 * A press or release sets held at once, but turning follows it a moment later; a steady timer
 * moves the view by turning and clamps it at the edges. The view is saved when the movement stops,
 * and showCamera() reads it from there, so a glass of another size shows the same part of the
 * picture.
 */
#include "puzzles/security_monitor.h"

#include <algorithm>
#include <utility>

#include "game_screen/game.h"
#include "game_screen/inventory.h"
#include "stage/device.h"

namespace game {

constexpr double glassWidth = .635;  // of the screen
constexpr double enlarged = 1.65;    // the picture, which is as wide as the screen

// Left gives {-1, 0}, down gives {0, 1}, and still gives {0, 0}, which moves nothing.
static Point towards(CameraView::Way way) {
    using enum CameraView::Way;
    return {double(way == right) - (way == left), double(way == down) - (way == up)};
}

void CameraView::turn(Way way) {
    constexpr double step = .006;
    constexpr Point from{-.49, -.2}, to{.49, .246};
    // A step to the right takes x from -.3 to -.306. At one step each 30 ms that is a fifth of the
    // screen's width in a second, until the clamp holds it at -.49.
    const Point next = at - towards(way) * step;  // the picture goes the other way
    at = {std::clamp(next.x, from.x, to.x), std::clamp(next.y, from.y, to.y)};
}

static Point lastView(const Screen& s) {
    return s.savedPoint("security_tv_loc", {-.5, -.5, 1, 1}).value_or(CameraView{}.at);
}

static void show(stage::Group& view, const Box& glass, Point at) {
    // How long one width of the screen is on this glass. Since at is counted in such widths, the
    // same point fits a glass near or far.
    const double unit = glass.width / glassWidth;
    view.x = glass.width / 2 + at.x * unit;
    view.y = glass.height / 2 + at.y * unit;
}

stage::Group& showCamera(Screen& s, const Box& glass) {
    auto& tube = s.group.add<stage::Group>();
    tube.place(glass);
    // The picture is 1.65 widths of the screen and the glass only .635, so without clipping it
    // would stand out on all sides.
    tube.clips = true;
    const double width = glass.width / glassWidth * enlarged;
    // Centred on the group's own origin, so that show() only has to move the group.
    const Box whole{-width / 2, -width / 3.2, width, width / 1.6};
    const std::string folder = "scenes/scene328_assets/", back = "scene328_back",
                      menu = back + "_console_" + s.game.texts.language();
    auto& view = tube.add<stage::Group>();
    view.add<stage::Picture>(folder + back, whole);
    view.add<stage::Picture>(folder + menu, whole.at(Layout(s.game.stage.device->assets(), back)[menu].box));
    show(view, glass, lastView(s));
    return view;
}

// The camera's picture is added while the members are set up, before the background, and so lies
// beneath it. It needs glass, which is declared ahead of seen for that reason.
SecurityMonitor::SecurityMonitor(Screen& screen)
    : CloseUp(screen), view{lastView(s)}, glass(s.placeOf("glass")), seen(showCamera(s, glass)) {
    s.background();
    s.dropTarget("scene328Monitor", [this](Screen&) { placeRemote(); }).whenNot("remote", "placed");
    addRemote();
    seen.every(30ms, [this] { turn(); });
}

void SecurityMonitor::placeRemote() {
    if (!s.uses("item_remotecontrol")) return look();
    s.play("PickUpVerySmall");
    s.consume();
    s.save("remote", "placed");
    s.game.inventory->close();
}

// First the monitor itself is noticed, then what it shows.
void SecurityMonitor::look() {
    if (std::exchange(isKnown, true))
        s.remark("It shows this very hall. But in there, the chair isn't empty", 3800ms);
    else
        s.remark("This seems to be the only working security monitor in here", 3500ms);
}

void SecurityMonitor::addRemote() {
    s.picture("remote").when("remote", "placed");
    s.picture("remote_light").when([this] { return held != CameraView::still; });
    for (const auto way : {CameraView::up, CameraView::right, CameraView::down, CameraView::left}) {
        const auto number = std::to_string(way);
        s.picture("button" + number + "_pressed").when([this, way] { return held == way; });
        addArrow(way);
        const Point middle = s.placeOf("button" + number).middle();
        auto& button = s.group.add<stage::Circle>(middle, .045 * s.inner.width);
        button.name = "button" + number;
        // Until the remote control is placed the buttons must not catch touches meant for the
        // monitor beneath.
        button.stepsAside = [this] { return !s.is("remote", "placed"); };
        worked(button, [this, way](const stage::Touch& touch) {
            if (touch.phase == stage::Touch::began) hold(way);
            if (touch.last()) hold(CameraView::still);
        });
    }
}

// At the edge of the glass: the way that the camera turns.
void SecurityMonitor::addArrow(CameraView::Way way) {
    const Point out = towards(way), aside{out.y, out.x};
    const double size = .03 * s.inner.width;
    const Point tip = glass.middle() + Point{out.x * .41 * glass.width, out.y * .36 * glass.height};
    // For right, out is {1, 0} and aside {0, 1}: the other two corners lie one size back from the
    // tip, one above and one below.
    const std::vector corners{tip, tip - (out + aside) * size, tip - (out - aside) * size};
    auto& arrow = s.group.add<Seen<stage::Polygon>>(s, corners, stage::Colour{.5, .95, 1, 1});
    arrow.when([this, way] { return turning == way; }).alpha = .65;
}

void SecurityMonitor::hold(CameraView::Way way) {
    if (way == CameraView::still) {
        // A release while nothing turns yet was too short. One that did turn something sets the
        // count back, and the remark comes at exactly two, so it isn't repeated at the third.
        tooShort = turning == CameraView::still ? tooShort + 1 : 0;
        if (tooShort == 2) s.remark("The camera only turns while I hold the button down", 3900ms);
    }
    held = way;
    s.play(way == CameraView::still ? SoundName("button_01_release") : SoundName("button_01_press"));
    // Only the latest press or release may answer. A button let go within 200 ms has set held back
    // to still before turning could take it up.
    answers.cancel();
    answers = s.after(200ms, [this] {
        turning = held;
        if (turning == CameraView::still) saveState();
    });
}

void SecurityMonitor::turn() {
    // Runs while the camera is still as well; the step is then zero and the picture stays.
    view.turn(turning);
    show(seen, glass, view.at);
}

void SecurityMonitor::saveState() { s.save("security_tv_loc", view.at); }

}  // namespace game
