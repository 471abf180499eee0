/*
 * Shows three hand wheels and turns them an hour at a time until they stand at the wanted hours.
 * The handler that grip() gives each wheel breaks a touch into single steps for turn(), which
 * saves the new hour, moves the wheel and compares all three. Once the puzzle is solved, the
 * wanted hours replace the saved ones wherever a wheel is read, and turn() only praises.
 */
#include "puzzles/water_valves.h"

#include <algorithm>

#include "puzzles/turning.h"

namespace game {

// Valves count from 1, so entry 0 of both tables is a filler that areSetTo() skips.
constexpr pendrel::SaveKeys hours = "timezonevalve";
// London, Moscow, Tokyo, when it is six in New York
constexpr int wanted[] = {0, 11, 1, 7}, inWinter[] = {0, 11, 2, 8};

constexpr double hourAngle = 30;

static bool isSolved(const Screen& s) { return !s.is("valvepuzzle", "unsolved"); }
static int hourOf(const Screen& s, int valve) {
    return isSolved(s) ? wanted[valve] : s.savedNumber(hours[valve], 1, 12);
}
static bool areSetTo(const Screen& s, const int (&times)[4]) {
    return std::ranges::all_of(std::array{1, 2, 3},
                               [&](int valve) { return hourOf(s, valve) == times[valve]; });
}
static std::string wheelAt(int hour) { return "scenes/scene92_assets/scene92_valve" + std::to_string(hour); }

stage::Picture& showValve(Screen& s, int valve) {
    auto& wheel =
        s.group.add<stage::Picture>(wheelAt(hourOf(s, valve)), s.placeOf("valve" + std::to_string(valve)));
    turnsOnItsMiddle(wheel);
    return wheel;
}

WaterValves::WaterValves(Screen& screen) : CloseUp(screen) {
    s.background();
    for (int valve : {1, 2, 3}) {
        wheels[valve] = &showValve(s, valve);
        wheels[valve]->name = "valve" + std::to_string(valve);
        grip(valve);
    }
    s.exit("scene92to93");
    s.hotspot("scene92Mitten", says("So here's the lost mitten. It's dry by now"));
}

// A tap turns it one hour on, a pull the way it is pulled. Near the middle a mere slip is a large angle, so
// within the iron ring a pull counts no more than its way would on the ring.
void WaterValves::grip(int valve) {
    auto& wheel = *wheels[valve];
    worked(wheel, [this, valve, middle = Point{wheel.x, wheel.y}, ring = .28 * wheel.width,
                   turning = Turning(), pulled = 0., turned = false](const stage::Touch& touch) mutable {
        const Point finger = touch.at - middle;
        if (touch.phase == stage::Touch::began) {
            turning.begin(finger);
            pulled = 0, turned = false;
        }
        pulled += turning.moveTo(finger) * std::min(length(finger) / ring, 1.);
        const bool isTap = touch.phase == stage::Touch::ended && !turned;
        if (!isTap && std::abs(pulled) < hourAngle) return;
        // A release after less than a full step still turns the wheel: 20 degrees backwards give
        // -1, but 8 backwards are within the 10 allowed for a slip and count as a tap, so 1.
        turn(valve, pulled < -hourAngle / 3 ? -1 : 1);
        // What exceeds the step is kept for the next one: after 34 degrees, 4 remain.
        pulled -= std::copysign(hourAngle, pulled);
        turned = true;
    });
}

void WaterValves::praise() {
    if (s.is("pipepuzzle", "solved"))
        s.remark("Looks good to me", 3800ms);
    else
        s.remark("Looks good to me, another step closer to turning the water back on", 3800ms);
}

void WaterValves::doubt() {
    if (s.is("extensioncord", "placed"))  // the clocks run
        s.remark("Right in winter. The clocks in the security room say otherwise", 3800ms);
    else
        s.remark("That's right in winter, I think. I'd need a clock to be sure", 3800ms);
}

void WaterValves::turn(int valve, int by) {
    if (isSolved(s)) return praise();
    // Adding 11 keeps the sum from going negative and shifts 1..12 to 0..11 for the remainder: 12
    // and one on gives 24 % 12 + 1 = 1, 1 and one back gives 11 + 1 = 12.
    const int hour = (hourOf(s, valve) + 11 + by) % 12 + 1;
    s.save(hours[valve], hour);
    s.play("ValveTurn");
    rest(100ms);
    wheels[valve]->show(wheelAt(hour));
    // The new picture already shows the new hour, so it starts turned back by one step and eases
    // to 0.
    wheels[valve]->rotation = -by * hourAngle;
    wheels[valve]->turnTo(0, 100ms);

    if (areSetTo(s, inWinter)) doubt();
    if (!areSetTo(s, wanted)) return;
    s.save("valvepuzzle", "solved");
    praise();
    // Heard here only if the pipes were solved before the valves.
    if (s.is("pipepuzzle", "solved")) s.play("water_online_01");
}

}  // namespace game
