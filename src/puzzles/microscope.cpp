/*
 * Tracks which of four slides lies in the microscope, using one save key for each. Laying one
 * first takes back the one before, so that at most one is placed.
 */
#include "puzzles/microscope.h"

namespace game {

constexpr pendrel::SaveKeys slideKeys = "slide";
constexpr Item slideItems[specimens] = {"item_slide1", "item_slide2", "item_slide3", "item_slide4"};

bool microscopeShines(const Screen& s) { return s.is("laserpuzzle", "solved"); }

int slideOnStage(const Screen& s) {
    for (int slide = 1; slide <= specimens; ++slide)
        if (s.is(slideKeys[slide], "placed")) return slide;
    return 0;
}

static int slideInUse(const Screen& s) {
    for (int slide = 1; slide <= specimens; ++slide)
        if (s.uses(slideItems[slide - 1])) return slide;
    return 0;
}

bool usesSlide(const Screen& s) { return slideInUse(s) > 0; }

void takeSlide(Screen& s) {
    if (const int slide = slideOnStage(s)) s.take(slideKeys[slide], slideItems[slide - 1]);
}

void laySlide(Screen& s) {
    const int slide = slideInUse(s);
    s.consume();
    // Must come before the new slide is saved as placed, or slideOnStage could find that one and
    // take it back.
    takeSlide(s);
    s.save(slideKeys[slide], "placed");
    s.play("place_glass");
}

}  // namespace game
