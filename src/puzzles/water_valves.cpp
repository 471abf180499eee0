#include "puzzles/water_valves.h"

#include <algorithm>

#include "game_screen/game.h"

namespace game {

constexpr pendrel::SaveKeys hours = "timezonevalve";
// London, Moscow, Tokyo, when it is six in New York
constexpr int wanted[] = {0, 11, 1, 7}, inWinter[] = {0, 11, 2, 8};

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
    const Box place = s.placeOf("valve" + std::to_string(valve));
    auto& wheel = s.group.add<stage::Picture>(wheelAt(hourOf(s, valve)), place);
    wheel.anchorX = wheel.anchorY = .5;
    wheel.x = place.middle().x, wheel.y = place.middle().y;
    return wheel;
}

WaterValves::WaterValves(Screen& screen) : CloseUp(screen) {
    s.background();
    for (int valve : {1, 2, 3}) {
        wheels[valve] = &showValve(s, valve);
        s.hotspot("valve" + std::to_string(valve), [this, valve](Screen&) { turn(valve); });
    }
    s.exit("scene92to93");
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

void WaterValves::turn(int valve) {
    if (isSolved(s)) return praise();
    const int hour = hourOf(s, valve) % 12 + 1;
    s.save(hours[valve], hour);
    s.play("ValveTurn");
    rest(100ms);
    wheels[valve]->show(wheelAt(hour));
    wheels[valve]->rotation = -30;
    wheels[valve]->turnTo(0, 100ms);

    if (areSetTo(s, inWinter)) doubt();
    if (!areSetTo(s, wanted)) return;
    s.save("valvepuzzle", "solved");
    praise();
    if (s.is("pipepuzzle", "solved")) s.play("water_online_01");
}

}  // namespace game
