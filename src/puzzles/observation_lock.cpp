/*
 * Shows twenty squares, each with its own save key, and opens the door when they match the wanted
 * pattern. A tap goes through press to light, which fades the square, saves it and compares the
 * whole pattern. Solving calls light directly, without sounds.
 */
#include "puzzles/observation_lock.h"

#include <string>

namespace game {

constexpr pendrel::SaveKeys squareKeys = "obsdoor_";  // "1" while it is lit
constexpr double bright = .85;

// What the three slides of the projector show together.
constexpr std::string_view wanted =
    "11111"
    "01110"
    "01001"
    "11011";
static_assert(wanted.size() == ObservationLock::size);

static SeenPicture& addSquare(Screen& s, int number) {
    return s.group.add<SeenPicture>(s, "scenes/door_square", s.placeOf("square" + std::to_string(number)));
}

void showObservationLock(Screen& s) {
    for (int number = 1; number <= ObservationLock::size; ++number)
        addSquare(s, number).when(squareKeys[number], "1");
}

ObservationLock::ObservationLock(Screen& screen) : CloseUp(screen) {
    s.background();
    s.heardOnWayBack("act2_2_obsdoor", "open", "Metal_Door_Open_4");
    for (int i = 0; i < size; ++i) {
        auto& square = addSquare(s, i + 1);
        square.name = "button_" + std::to_string(i + 1);
        square.alpha = s.is(squareKeys[i + 1], "1") * bright;
        tapped(square, [this, i] { press(i); });
        squares[i] = &square;
    }
}

void ObservationLock::press(int square) {
    // A square ignores taps until its fade of 250 ms is over; the others still answer.
    if (s.clock.now() < fadesUntil[square]) return;
    const bool lit = s.is(squareKeys[square + 1], "0");
    s.play(lit ? SoundName("button_light_01") : SoundName("BreakerSwitchButton"));
    light(square, lit);
}

void ObservationLock::light(int square, bool lit) {
    constexpr Time fades = 250ms;
    fadesUntil[square] = s.clock.now() + fades;
    squares[square]->fadeTo(lit * bright, fades);
    s.save(squareKeys[square + 1], lit);
    // Squares count from 0 here but from 1 in the save: the 1 at index 11 of the pattern means
    // that square 12 must be lit.
    for (int i = 0; i < size; ++i)
        if (s.is(squareKeys[i + 1], "1") != (wanted[i] == '1')) return;
    s.save("act2_2_obsdoor", "open");
    returnAfter(2500ms);
}

void ObservationLock::solve() {
    // Squares that are right already may complete the pattern early; the loop goes no further once
    // the screen rests.
    for (int i = 0; i < size && !rests(); ++i) light(i, wanted[i] == '1');
}

}  // namespace game
