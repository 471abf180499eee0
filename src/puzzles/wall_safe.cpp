/*
 * Six dials are turned through four shapes until they match a fixed row, which opens the safe. The
 * saved shapes are the only state: turn() reads one, set() writes it and shows its frame, and
 * openWhenSet() reads them all back. So set() has to come before that check.
 */
#include "puzzles/wall_safe.h"

#include "stage/hand.h"

namespace game {

// 1 circle, 2 triangle, 3 square, 4 cross
constexpr int shapes = 4, wanted[] = {2, 4, 4, 1, 3, 1};
constexpr pendrel::SaveKeys dials = "shapedial";

static int shapeOf(const Screen& s, int dial) { return s.savedNumber(dials[dial], 1, shapes); }
static std::string idOf(int dial) { return "dial" + std::to_string(dial); }

WallSafe::WallSafe(Screen& screen) : CloseUp(screen) {
    s.background();
    s.heardOnWayBack("wallsafe", "open", "open_hatch_01");
    for (int dial = 1; dial <= 6; ++dial) {
        // The sprite must exist before set() below, which looks it up by its id.
        grip(dial,
             s.sprite(idOf(dial), "scene95_" + idOf(dial) + "_sheet", {Sequence::range(1, shapes, 1s)}));
        set(dial, shapeOf(s, dial));
        s.hotspot("button_" + std::to_string(dial), [this, dial](Screen&) { turn(dial, 1); });
        // Buttons 1 to 6 turn the dials on, 7 to 12 turn the same dials back.
        s.hotspot("button_" + std::to_string(dial + 6), [this, dial](Screen&) { turn(dial, -1); });
    }
    s.hotspot("scene95Handle",
              [](Screen& s) { s.remark("The handle won't move until the shapes are right"); });
}

void WallSafe::grip(int dial, stage::Object& face) {
    worked(face, [this, dial](const stage::Touch& touch) {
        if (touch.phase != stage::Touch::ended) return;
        turn(dial, touch.at.y - touch.start.y > stage::slip ? -1 : 1);
    });
}

void WallSafe::show(Screen& s) {
    for (int dial = 1; dial <= 6; ++dial)
        s.sprite(idOf(dial), "scene95_assets/scene95_" + idOf(dial) + "_sheet",
                 {Sequence::range(1, shapes, 1s)}, idOf(dial))
            .when("wallsafe", "closed")
            .showFrame(shapeOf(s, dial));
}

void WallSafe::turn(int dial, int by) {
    s.play("BreakerSwitchButton");
    set(dial, (shapeOf(s, dial) - 1 + by + shapes) % shapes + 1);
    openWhenSet();
}

void WallSafe::set(int dial, int shape) {
    if (!s.is(dials[dial], std::to_string(shape))) s.save(dials[dial], shape);
    s.sprite(idOf(dial)).showFrame(shape);
}

void WallSafe::openWhenSet() {
    // Dials count from 1, wanted from 0.
    for (int dial = 1; dial <= 6; ++dial)
        if (shapeOf(s, dial) != wanted[dial - 1]) return;
    s.save("wallsafe", "open");
    returnAfter(2500ms);
}

void WallSafe::solve() {
    if (rests()) return;
    // All dials are set first, so the check runs once on the finished row.
    for (int dial = 1; dial <= 6; ++dial) set(dial, wanted[dial - 1]);
    openWhenSet();
}

}  // namespace game
