/*
 * Hands eight rollers to the wheel lock, with the number wanted from each, and draws the same
 * rollers for the view from outside. Both use the same saved keys, so show() repeats what the lock
 * has saved.
 */
#include "puzzles/desk_dials.h"

namespace game {

// 1 sun, 2 moon, 3 star, 4 wave, 5 leaf; the upper row, then the lower one
constexpr int wanted[] = {5, 4, 2, 1, 4, 5, 2, 1};
constexpr pendrel::SaveKeys dials = "desk1_dial";
constexpr Wheels rollers{.first = 1, .last = 5, .frames = 6, .roll = 300ms, .pull = -.75};

DeskDials::DeskDials(Screen& screen) : WheelLock(screen, rollers, "officedeskpuzzle", "solved", 2700ms) {
    s.background();
    s.heardOnWayBack("officedeskpuzzle", "solved", "open_closet_door");
    // The wanted numbers count from 0, keys and names from 1: the first roller is dial1 and wants
    // 5.
    for (int i = 0; i < 8; ++i) {
        const std::string dial = "dial" + std::to_string(i + 1);
        add(dials[i + 1], wanted[i], dial + "_anim", "scene60_dial_sheet", dial);
    }
}

void DeskDials::show(Screen& s) {
    for (int i = 1; i <= 8; ++i) {
        const std::string dial = "dial" + std::to_string(i);
        s.sprite(dial + "_anim", "scene60_assets/scene60_dial_sheet", rollers.sequences(), dial)
            .showFrame(s.savedNumber(dials[i], rollers.first, rollers.last));
    }
}

}  // namespace game
