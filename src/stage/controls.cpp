/*
 * Turns touches and mouse input into the state of four controls, and that state into the place and
 * look of their child objects. The constructors place the box and hook the input handlers, which
 * measure drags in the control's own coordinates through fromStage. Slider, Wheel and Switch call
 * their listeners from user input only; setValue, select and set change the state silently.
 */
#include "stage/controls.h"

#include <algorithm>
#include <cmath>

#include "stage/hand.h"
#include "stage/stage.h"

namespace stage {

// --- Slider

Slider::Slider(Group& parent, const Box& box, const std::string& track, const std::string& handlePicture)
    : Group(parent),
      handle((add<Picture>(track, Box{0, 0, box.width, box.height}),
              add<Picture>(handlePicture, Box{0, 0, box.height, box.height}))) {
    place(box);
    handle.anchorX = handle.anchorY = .5;
    handle.y = height / 2;
    setValue(0);
    onTouch = [this](const Touch& touch) { follow(touch); };
}

void Slider::setValue(double to) {
    percent = std::clamp(to, 0., 100.);
    // The handle's middle keeps half its width from both ends. In a width of 200 with a handle 20
    // wide, 25 percent gives 10 + 180 * 25 / 100 = 55.
    handle.x = handle.width / 2 + (width - handle.width) * percent / 100;
}

void Slider::follow(const Touch& touch) {
    const double finger = fromStage(touch.at).x;
    if (touch.phase == Touch::began) {
        const double beside = handle.x - finger;
        held = std::abs(beside) <= handle.width / 2 ? beside : 0;  // else the handle comes to the finger
    }
    if (touch.phase != Touch::cancelled) {
        // The sum of setValue turned round: 55 gives (55 - 10) / 180 * 100 = 25. A finger beyond
        // the track is clamped before onMove hears of it.
        setValue((finger + held - handle.width / 2) / (width - handle.width) * 100);
        if (onMove) onMove(percent);
    }
    if (touch.last() && onRelease) onRelease(percent);
}

// --- Wheel

Wheel::Wheel(Group& parent, const Box& box, std::vector<std::string> rows, TextStyle style, int selected)
    : Group(parent), rowHeight(style.size * 1.7) {
    place(box);
    clips = true;
    for (auto& words : rows) {
        texts.push_back(&add<Text>(std::move(words), style));
        texts.back()->x = width / 2;
    }
    select(selected);
    onTouch = [this](const Touch& touch) { follow(touch); };
    onMouse = [this, notches = 0.](const Mouse& mouse) mutable {
        if (mouse.kind != Mouse::wheel) return false;
        // Parts add up to whole rows: three turns of 0.4 make -1.2, which goes one row back and
        // keeps -0.2.
        notches -= mouse.turn;  // a touch pad tells parts of one
        turnTo(row + int(notches));
        notches -= int(notches);
        return true;
    };
}

void Wheel::select(int to) {
    row = std::clamp(to, 0, std::max(0, int(texts.size()) - 1));
    hold(turned);
    turned = row;
}

void Wheel::turnTo(int to) {
    const int before = row;
    row = std::clamp(to, 0, std::max(0, int(texts.size()) - 1));
    // The row changes at once and the drum follows, so onChange and selected() tell the new row
    // while it still turns.
    Owner::animate(turned, row, 200ms, Ease::outQuad);
    if (row != before && onChange) onChange(row);
}

void Wheel::follow(const Touch& touch) {
    if (touch.phase == Touch::began) {
        hold(turned);
        atStart = turned;
    }
    const double moved = (fromStage(touch.start).y - fromStage(touch.at).y) / rowHeight;
    // Less than half a row past either end, so that rounding finds a real row: five rows allow -.4
    // to 4.4.
    turned = std::clamp(atStart + moved, -.4, texts.size() - .6);
    if (!touch.last()) return;
    const bool tapped = touch.phase == Touch::ended && isTap(touch);
    // With rows 34 high and the middle at 85, a tap at 120 goes one row further. A drag adds
    // nothing and stops at the nearest row.
    const double fromMiddle = tapped ? fromStage(touch.start).y - height / 2 : 0;
    turnTo(int(std::lround(turned) + std::lround(fromMiddle / rowHeight)));  // to the row that was tapped
}

void Wheel::draw(Painter& painter, const Affine& toStage, double alpha) {
    // The rows stand on a drum: those far from the middle turn away from the eye.
    const double radius = height / 2;
    for (std::size_t i = 0; i < texts.size(); ++i) {
        // Arc length over radius. With a radius of 85 and rows 34 high, the row after the middle
        // one stands at 0.4, so y is about 118.
        const double angle = (double(i) - turned) * rowHeight / radius;
        Text& text = *texts[i];
        const bool seen = std::abs(angle) < M_PI / 2;
        text.y = radius * (1 + std::sin(angle));
        text.scaleY = seen ? std::cos(angle) : 1;
        // Behind the drum the squared cosine would grow again, so those rows are hidden outright.
        text.alpha = seen ? std::pow(std::cos(angle), 2) : 0;
    }
    Group::draw(painter, toStage, alpha);
}

// --- Switch

Switch::Switch(Group& parent, const Box& box, const std::string& off, const std::string& on, bool isOn)
    : Group(parent),
      offPicture(add<Picture>(off, Box{0, 0, box.width, box.height})),
      onPicture(add<Picture>(on, Box{0, 0, box.width, box.height})) {
    place(box);
    set(isOn);
    onTap = [this] {
        set(!state);
        if (onChange) onChange(state);
    };
}

void Switch::set(bool on) {
    state = on;
    offPicture.alpha = !on;
    onPicture.alpha = on;
}

// --- Scroll view

ScrollView::ScrollView(Group& parent, const Box& box) : Group(parent), inner(add<Group>()) {
    place(box);
    clips = true;
    // Content 500 high in a window of 300 may stand from -200 to 0; shorter content stays at 0.
    // contentHeight is read at each call, so it can be set later.
    clamp = [this](double y) { return std::clamp(y, std::min(0., height - contentHeight), 0.); };
    onTouch = [this](const Touch& touch) { follow(touch); };
    onMouse = [this](const Mouse& mouse) {
        if (mouse.kind == Mouse::wheel) scrollTo(inner.y + mouse.turn * 30);
        return mouse.kind == Mouse::wheel;
    };
}

void ScrollView::scrollTo(double y) { inner.y = clamp(y); }

void ScrollView::follow(const Touch& touch) {
    if (touch.phase == Touch::began) atStart = inner.y;
    // Measured from the start of the touch, so after a drag past the end the content meets the
    // finger again where it was taken.
    const double moved = fromStage(touch.at).y - fromStage(touch.start).y;
    if (std::abs(moved) > slip) stage.noTap(touch.finger);  // a row that was dragged is not meant
    if (touch.phase == Touch::moved) scrollTo(atStart + moved);
}

}  // namespace stage
