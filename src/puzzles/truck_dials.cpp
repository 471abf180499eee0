#include "puzzles/truck_dials.h"

namespace game {

// The left column from top to bottom, then the right one: the runes in the wardrobe and in the drawer.
constexpr int wanted[] = {3, 3, 2, 3, 2, 4, 4, 2};
constexpr pendrel::SaveKeys dials = "truckdial";

TruckDials::TruckDials(Screen& screen)
    : WheelLock(screen, {.first = 1, .last = 4, .frames = 10, .roll = 260ms}, "truckdoor", "open", 2700ms) {
    s.background();
    s.heardOnWayBack("truckdoor", "open", "open_closet_door");
    s.hotspot("scene45Handle", says("It won't move. The symbols can't be right yet"))
        .when("truckdoor", "closed");
    s.hotspot("scene45Photo", says("A dog in a mine cart. The symbols mean nothing to it either", 3600ms));
    for (int i = 0; i < 8; ++i) {
        const std::string dial = "dial" + std::to_string(i + 1);
        add(dials[i + 1], wanted[i], dial + "_anim", "scene45_" + dial + "_sheet");
    }
    for (int i = 0; i < 8; ++i) {
        addArrow(i, 1);   // on its left
        addArrow(i, -1);  // on its right
    }
}

void TruckDials::addArrow(int dial, int by) {
    const std::string number = std::to_string(2 * dial + (by > 0 ? 1 : 2));
    s.button("button_" + number, "scene45_button" + number, [this, dial, by](Screen&) { roll(dial, by); });
}

}  // namespace game
