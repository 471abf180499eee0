/*
 * Takes digits, compares them with a code worked out from the present weights, and opens the door
 * on a match. Every change of the entry goes through write, which saves it and redraws the digits,
 * so the display and the saved value stay in step. A wrong entry is kept and only blinks.
 */
#include "puzzles/sliding_door_keypad.h"

#include "puzzles/scale.h"

namespace game {

constexpr double lit = .55;

SlidingDoorKeypad::SlidingDoorKeypad(Screen& screen) : CloseUp(screen), entry(s.saved("slidingdoor_code")) {
    fit(1.55);
    s.background({}, "base");
    s.picture("weight", "scene30_weight_symbol").alpha = lit;
    s.picture("dot");
    for (auto digit : {"dig1", "dig2", "dig3", "dig4"})
        s.sprite(digit, "scene30_" + std::string(digit) + "_sheet", {Sequence::range(1, 10, 1s)});

    const auto key = [this](std::string name, auto press) {
        s.button("button" + name, "scene30_button" + name + "_over_2", [this, press](Screen&) {
            s.play("button_quiet_01");
            press();
        });
    };
    for (char digit = '0'; digit <= '9'; ++digit) key({digit}, [this, digit] { type(digit); });
    key("x", [this] { clear(); });
    key("check", [this] { enter(); });
    show(entry);
}

bool SlidingDoorKeypad::isOutOfReach() const { return !s.is("slidingdoor", "closed"); }

// Worked out at each call, so a change of the weights changes the code, even for digits already
// typed.
std::string SlidingDoorKeypad::code() const { return std::to_string(emptyPlatform + weightOfAll()); }

// Once the entry is as long as the code, further digits are dropped, but write still runs and
// beeps.
void SlidingDoorKeypad::type(char digit) { write(entry.size() < code().size() ? entry + digit : entry); }
void SlidingDoorKeypad::clear() { write(""); }

void SlidingDoorKeypad::write(std::string digits) {
    s.after(10ms, [this] { s.play("button_beep_01"); });
    entry = std::move(digits);
    s.save("slidingdoor_code", entry);
    show(entry);
}

void SlidingDoorKeypad::enter() {
    if (entry == code()) {
        s.play("beep_success_01");
        s.save("slidingdoor", "open");
        s.save("slidingdooropenfirst", "yes");  // the player shall see it rise
        returnAfter(2500ms);
    } else {
        s.play("beep_error_01");
        if (!entry.empty())
            s.remark("That's not the code. The red X clears it");  // till then it stays to be read
        s.run(blink());
    }
}

Script SlidingDoorKeypad::blink() {
    rest(1s);
    for (int i = 0; i < 2; ++i) {
        // Only the display goes blank; entry is untouched and comes back with the next show.
        show("");
        co_await 250ms;
        show(entry);
        co_await 250ms;
    }
}

// The last digit stands on the right, whatever their number.
void SlidingDoorKeypad::show(std::string_view digits) {
    s["dot"].alpha = digits.size() > 2 ? lit : 0;
    // For "123", places 4, 3 and 2 get 3, 2 and 1, and place 1 is hidden. Frames count from 1, so
    // digit 0 is frame 1 and 9 is frame 10.
    for (int place = 4; place >= 1; --place) {
        auto& shown = s.sprite("dig" + std::to_string(place));
        shown.alpha = digits.empty() ? 0 : lit;
        if (digits.empty()) continue;
        shown.showFrame(digits.back() - '0' + 1);
        digits.remove_suffix(1);
    }
}

}  // namespace game
