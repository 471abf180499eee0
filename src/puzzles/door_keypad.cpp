/*
 * Gathers the typed keys in entry and compares them with the code when the enter key comes. Each
 * button calls pressed(), a virtual method, so a door can answer differently once it is open.
 * enter() empties the entry, lights one lamp and, for the right code, saves the door and then
 * calls opened(). The doors below supply their codes, names and sounds in a Kind, which is copied;
 * its texts are views and must last as long as the keypad.
 */
#include "puzzles/door_keypad.h"

#include "names/numbers.h"

namespace game {

DoorKeypad::DoorKeypad(Screen& screen, const Kind& kind) : CloseUp(screen), kind(kind) {
    s.background();
    s.picture(kind.red).alpha = 0;
    s.picture(kind.green).alpha = isOpen();
    // The parameter hides the member of the same name, hence this->kind. The button's function
    // outlives this call, so it holds its own copy of the key.
    const auto add = [this](std::string key) {
        const std::string file = std::string(this->kind.before) + key + std::string(this->kind.after);
        s.button("button_" + key, file, [this, key](Screen&) { pressed(key); });
    };
    for (char digit = '0'; digit <= '9'; ++digit) add({digit});
    add(std::string(kind.clear));
    add(std::string(kind.enter));
}

void DoorKeypad::pressed(std::string_view key) {
    s.play(kind.key);
    // Any key puts the lamps out, so a new try doesn't begin under the red light of the last one.
    light({});
    // Digits beyond the code's length are dropped: after four digits of a four-digit code, a fifth
    // changes nothing until the entry is cleared or entered.
    if (key == kind.enter)
        enter();
    else if (key == kind.clear)
        entry.clear();
    else if (entry.size() < kind.code.size())
        entry += key;
}

void DoorKeypad::enter() {
    const bool right = entry == kind.code;
    entry.clear();
    light(right ? kind.green : kind.red);
    if (const auto sound = right ? kind.right : kind.wrong) s.play(*sound);
    // Green stays lit, while red goes out after two seconds unless a key comes first.
    if (right) {
        s.save(kind.door, kind.opened);
        opened();
    } else {
        lightsOut = s.after(2s, [this] { light({}); });
    }
}

void DoorKeypad::light(std::string_view lamp) {
    // Without this, the timer of an earlier mistake could put out a lamp lit since then.
    lightsOut.cancel();
    for (auto id : {kind.red, kind.green}) s[id].alpha = id == lamp;
}

void DoorKeypad::solve() {
    if (isOpen()) return;
    // Goes past pressed(), so no key sounds, but lamp, save and opened() follow as for a typed
    // code.
    entry = kind.code;
    enter();
}

MaintenanceKeypad::MaintenanceKeypad(Screen& screen)
    : DoorKeypad(screen, {.code = numbers::maintenance,
                          .door = "maintenancedoor",
                          .opened = "open",
                          .clear = "c",
                          .enter = "arrow",
                          .red = "redlight",
                          .green = "greenlight",
                          .before = "scene103_button",
                          .after = "_under",
                          .key = "button_beep_01",
                          .right = SoundName("beep_success_01"),
                          .wrong = SoundName("beep_error_01")}) {
    s.heardOnWayBack("maintenancedoor", "open", "OpenDoor");
}

BasementKeypad::BasementKeypad(Screen& screen)
    : DoorKeypad(screen, {.code = numbers::basement,
                          .door = "act2_2_basementdoor",
                          .opened = "unlocked",
                          .clear = "star",
                          .enter = "pound",
                          .red = "red_light",
                          .green = "green_light",
                          .before = "scene274_pressed_",
                          .after = "",
                          .key = "button_02",
                          .right = SoundName("OpenMachineRoomDoor"),
                          .wrong = SoundName("beep_error_01")}) {}

void BasementKeypad::pressed(std::string_view key) {
    // Stops before the base method, which would put out the green lamp and start a new entry.
    if (isOpen()) return s.remark("The door's already unlocked", 4200ms);
    DoorKeypad::pressed(key);
}

}  // namespace game
