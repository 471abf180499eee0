/*
 * Sets up a WheelLock with four digit wheels, each tied to its save key, its wanted digit and the
 * place that works it.
 */
#include "puzzles/tool_cabinet_lock.h"

#include "names/numbers.h"

namespace game {

constexpr pendrel::SaveKeys digits = "tooldial_";

ToolCabinetLock::ToolCabinetLock(Screen& screen)
    : WheelLock(screen, {.first = 0, .last = 9, .frames = 3, .roll = 150ms}, "toolcabinet", "open", 2400ms) {
    s.background();
    s.heardOnWayBack("toolcabinet", "open", "open_closet_door");
    for (int wheel = 0; wheel < 4; ++wheel) {
        const std::string number = std::to_string(wheel + 1), place = "button_" + number;
        // The wanted digits are characters, so '7' - '0' gives 7.
        add(digits[wheel + 1], numbers::tools[wheel] - '0', "dial" + number, "scene215_dial_sheet", place);
    }
}

}  // namespace game
