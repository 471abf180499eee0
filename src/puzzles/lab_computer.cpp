/*
 * Builds the windows behind three icons: letters, server figures, and either a door control or an
 * alert. Whether the network card is placed is asked once, on construction, and decides which
 * third window there is. In the door control a typed number leads to a door's save key, and the
 * lock and unlock buttons write the door's state under it. Nothing but the number in the field
 * remembers which door is meant.
 */
#include "puzzles/lab_computer.h"

#include <array>
#include <optional>

#include "names/numbers.h"

namespace game {

LabComputer::LabComputer(Screen& screen) : Computer(screen, blueTube) {
    const bool online = s.is("networkcard", "placed");
    // A window is built before its icon, as an argument of this call. The icon's handler keeps a
    // reference to it, so the window has to live as long as the icon.
    const auto program = [this](std::string id, std::string_view picture, double y, std::string label,
                                Window& window) {
        icon(std::move(id), picture, {10, y}, std::move(label), [this, &window] { open(window); });
    };
    program("email_icon", "letters", 20, texts("Emails"), emails());
    program("diagnostics_icon", "pulse", 132, texts("diagnostics"), diagnostics(online));
    // Only the window that fits is built, so a card placed later counts when the computer is
    // constructed anew.
    program("doorcontroller_icon", "key", 244, texts("remote_lock.exe"),
            online ? remoteAccess() : networkAlert());
}

// --- What there is to read

Computer::Window& LabComputer::emails() {
    // Two conversations, the second with an answer. The order of the fields matters: two names,
    // which change places in the answer, then date, subject and paragraphs.
    return mail({{{N_("Yusra Pell"),
                   N_("Anselm Tarn"),
                   N_("9 October"),
                   N_("Laboratory 2"),
                   {N_("I scratched the number off the door. One photograph still has it, and all of us, "
                       "laughing. I could not burn it.")}}},
                 {{N_("Amaru Lind"),
                   N_("Yusra Pell"),
                   N_("10 October"),
                   N_("A visitor"),
                   {N_("At night somebody stands in my ward who is neither ill nor here.")}},
                  {N_("Yusra Pell"),
                   N_("Amaru Lind"),
                   N_("10 October"),
                   N_("A visitor"),
                   {N_("Do not speak to him. It is you, on Sunday.")}}}});
}

Computer::Window& LabComputer::diagnostics(bool online) {
    const std::string network = texts(online ? "online" : "offline");
    const std::array<std::string, 2> lines[] = {
        {texts("Network status:"), network},
        {texts("Network bandwidth:"), texts("# Mbit/s", online ? "10" : "0")},
        {texts("Server health:"), "61 %"},
        {texts("Last server outage:"), texts("never")},
        {texts("Disk I/O errors:"), "12"},
        {texts("Address:"), "corvale-2"},
        {texts("Remote door access:"), network},
        {texts("Power status:"), texts("unknown source")},
        {texts("Communications:"), texts("offline")},
    };
    // The lines start at 36 and stand 20 apart, so the ninth is at 36 + 8 * 20 = 196 in a window
    // 226 high.
    constexpr double lineStep = 20, width = 376;
    auto& window = this->window("diagnostics_window_01", texts("Server diagnostics"), {width, 226});
    double y = 36;
    for (const auto& [what, value] : lines) {
        window.print({16, y, width - 32, 0}, what);
        window.print({16, y, width - 32, 0}, value, Align::right);
        y += lineStep;
    }
    return window;
}

// --- The laboratories' doors

Computer::Window& LabComputer::networkAlert() {
    auto& alert = window("networkerror_window_01", texts("Alert"), {330, 138});
    alert.print({15, 40, 300, 0},
                texts("Unable to connect to the remote locking network! Check router for problems"),
                Align::centre);
    alert.closeButton("network_error_button", {121, 98, 88, 28});
    return alert;
}

// The numbers stay as they are, so a door that was locked here can always be opened again.
static std::optional<SaveKey> doorOf(std::string_view number) {
    if (number == numbers::laboratory1) return SaveKey("lab1door");
    if (number == numbers::store) return SaveKey("chemstoragedoor");
    if (number == numbers::laboratory2) return SaveKey("lab2door");
    return {};
}

Computer::Window& LabComputer::remoteAccess() {
    auto& access = window("door_window_01", texts("Remote access"), {304, 252});
    auto& error = window("doorerror_window_01", texts("Error"), {300, 116});
    auto& action = window("doorerror_window_01", texts("Action"), {336, 154});
    error.y = action.y = access.y + 96;  // below the number that was typed

    auto& noDoor = error.print({12, 36, 276, 0}, "", Align::centre);
    error.closeButton("doorerror_window_01_okbutton", {106, 76, 88, 28});

    auto& padlock = action.picture("locked", {144, 28, 48, 48});
    // Everything but "open" counts as locked, also a door with no saved state.
    const auto showPadlock = [this, &padlock](SaveKey door) {
        padlock.show(s.is(door, "open") ? "computer/unlocked" : "computer/locked");
    };

    access.print({8, 32, 288, 0}, texts("Enter Door ID:"), Align::centre);
    // The windows outlive this method and are captured by reference; showPadlock is a local and
    // goes in by copy. An empty field is ignored. A known number first brings the padlock up to
    // date, since one window serves all doors.
    auto& number = access.keypad("door_button_", {74, 54}, [=, this, &noDoor, &error, &action](auto& field) {
        if (field.text().empty()) return;
        if (const auto door = doorOf(field.text())) return showPadlock(*door), open(action);
        noDoor.set(texts("No door exists with ID #!", field.text()));
        open(error);
    });

    const auto turn = [=, this, &number](std::string_view state) {
        constexpr Time working = 1200ms;
        // Taken without a check: the action window opens only after doorOf() knew the number, so
        // the field must still hold it here.
        const SaveKey door = *doorOf(number.text());
        // Saved first, since showPadlock() reads the state back.
        s.save(door, state);
        showPadlock(door);
        s.play(state == "open" ? SoundName("DoorUnlock") : SoundName("DoorLocked"), 500ms);  // far away
        rest(working);
        s.after(working, [this, &number] {
            close();
            number.set("");
        });
    };
    action.print({10, 78, 316, 0}, texts("What action would you like to do?"), Align::centre);
    action.button("doorerror_window_01_lock", {14, 114, 150, 28}, texts("Lock"), [=] { turn("closed"); });
    action.button("doorerror_window_01_unlock", {172, 114, 150, 28}, texts("Unlock"), [=] { turn("open"); });
    return access;
}

}  // namespace game
