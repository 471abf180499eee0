/*
 * Sets up a WheelLock with eight wheels of eight marks, each tied to its save key and the mark it
 * must show, and adds a remark on the symbols.
 */
#include "puzzles/tool_drawer_lock.h"

namespace game {

// 1 spade, 2 heart, 3 diamond, 4 club, 5 crown, 6 sword, 7 cup, 8 coin: two for each card.
constexpr int wanted[] = {5, 1, 7, 5, 8, 6, 4, 5};
constexpr pendrel::SaveKeys marks = "tooldrawer_";

ToolDrawerLock::ToolDrawerLock(Screen& screen)
    : WheelLock(screen, {.first = 1, .last = 8, .frames = 2, .roll = 180ms}, "act2_3_tooldrawer", "open",
                2700ms) {
    s.background();
    s.heardOnWayBack("act2_3_tooldrawer", "open", "drawer_open_01");
    // Wheels count from 0 in wanted, but from 1 in saves and scene names.
    for (int wheel = 0; wheel < 8; ++wheel) {
        const std::string place = "dial_" + std::to_string(wheel + 1);
        add(marks[wheel + 1], wanted[wheel], "anim" + std::to_string(wheel + 1), "scene280_wheel_sheet",
            place);
    }
    s.hotspot("scene280Symbols", says("Where have I seen those symbols before?", 3100ms));
}

}  // namespace game
