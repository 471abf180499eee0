/*
 * Lets eight knobs be pushed along the arms of their cross-shaped slots, and opens the drawer once
 * they stand as `wanted` says. A touch comes to touch(), which turns the finger's place into arm
 * lengths for KnobInCross::follow(), and ends in letGo(), which saves the arm and compares the
 * knobs. Arms and knobs count from 1, so index 0 of the tables is a filler.
 */
#include "puzzles/file_drawer.h"

#include <algorithm>

namespace game {

constexpr Point ways[] = {{}, {0, -1}, {1, 0}, {0, 1}, {-1, 0}};

Point KnobInCross::at() const { return ways[arm] * out; }

void KnobInCross::follow(Point finger) {
    const auto along = [finger](int arm) { return dot(finger, ways[arm]); };
    constexpr double offEnd = .7;
    // The knob keeps its arm while the finger is at least .7 along it, even if another arm is
    // nearer. An upward knob with the finger at (.9, -.75) stays up, .75 out; at (.9, -.6) it goes
    // right, .9 out.
    if (along(arm) < offEnd) arm = std::ranges::max({1, 2, 3, 4}, {}, along);
    out = std::clamp(along(arm), 0., 1.);
}

constexpr int up = 1, right = 2, down = 3, left = 4;
constexpr int wanted[] = {0, left, up, left, right, right, right, up, down};
constexpr pendrel::SaveKeys arms = "filecabinet_";

FileDrawer::FileDrawer(Screen& screen) : CloseUp(screen), armLength(s.placeOf("cross1").width / 2) {
    s.background();
    s.heardOnWayBack("act2_2_filingcabinet", "open", "open_hatch_03");
    for (int number = 1; number <= 8; ++number) add(number);
    s.hotspot("scene268Slip", says("A list of who may open this drawer. Pavo isn't on it"));
}

bool FileDrawer::isOutOfReach() const { return s.is("act2_2_filingcabinet", "open"); }

void FileDrawer::add(int number) {
    Knob& knob = knobs[number];
    knob.middle = s.placeOf("cross" + std::to_string(number)).middle();
    knob.stands.arm = s.savedNumber(arms[number], up, left);
    knob.body = &s.group.add<stage::Group>();
    const Point at = placeOf(knob);
    knob.body->x = at.x, knob.body->y = at.y;

    const double size = armLength * 1.9;
    knob.body->add<stage::Picture>(s.file("scene268_dial"), Box{-size / 2, -size / 2, size, size});
    auto& grip = knob.body->add<stage::Circle>(Point{}, armLength * .9);
    grip.name = "knob" + std::to_string(number);
    worked(grip, [this, number](const stage::Touch& now) { touch(number, now); });
}

void FileDrawer::touch(int number, const stage::Touch& touch) {
    Knob& knob = knobs[number];
    if (touch.phase == stage::Touch::began) {
        knob.body->hold(knob.body->x), knob.body->hold(knob.body->y);  // it may still slide
        // Measured from where the body is seen, also in the middle of a slide, so the knob doesn't
        // jump under the finger.
        grip = touch.at - Point{knob.body->x, knob.body->y};
    }
    if (touch.last()) return letGo(number);
    knob.stands.follow((touch.at - grip - knob.middle) * (1 / armLength));
    const Point at = placeOf(knob);
    knob.body->x = at.x, knob.body->y = at.y;
}

// It slides to the end of its arm.
void FileDrawer::letGo(int number) {
    Knob& knob = knobs[number];
    constexpr double heard = .24;
    if (1 - knob.stands.out >= heard) s.play("puzzle_slide_01");
    // Let go anywhere, even in the middle, it goes to the end of its last arm, so the arm is
    // enough to save.
    knob.stands.out = 1;
    const Point end = placeOf(knob);
    knob.body->moveTo(end.x, end.y, 300ms, Ease::inOutQuad);
    s.save(arms[number], knob.stands.arm);

    for (int i = 1; i <= 8; ++i)
        if (knobs[i].stands.arm != wanted[i]) return;
    s.save("act2_2_filingcabinet", "open");
    returnAfter(2500ms);
}

}  // namespace game
