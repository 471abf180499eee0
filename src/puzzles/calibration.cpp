/*
 * Drives one calibration run and draws it. Each tick lets a fixed table of pushes change the
 * marker's speed, moves the marker and compares it with limits that close in; the player's pushes
 * change the same speed in between. The bar only reads the run and slides its parts to where the
 * run says they are.
 */
#include "puzzles/calibration.h"

#include <algorithm>
#include <array>

namespace game {

using stage::Colour;

namespace {
// What pushes the marker, and for how long until the next push. They add up.
struct Push {
    int ticks;  // of 50 ms
    // Added to the speed, in the unit in which a push by the player counts 25.
    double strength;
};
}  // namespace
constexpr std::array<Push, 28> pushes{{
    {2, -2},    {10, -5},    {8, -7},     {30, -10},   {20, 1.9},  {14, 10},   {10, 15},
    {20, 12.3}, {4, 5},      {10, 15},    {12, 15.5},  {30, 8},    {40, 20},   {12, 11.1},
    {20, 8},    {30, -9},    {16, -11.5}, {4, -5},     {6, -12.2}, {6, -12.5}, {10, -14.2},
    {4, -12.8}, {10, -11.4}, {20, 12},    {18, 16.89}, {4, 9.8},   {10, 18.2}, {40, 19.5},
}};
constexpr int ticksOf(std::size_t steps) {
    int sum = 0;
    for (std::size_t i = 0; i < steps; ++i) sum += pushes[i].ticks;
    return sum;
}
// That is 420 ticks of 50 ms: whoever changes the length of a push has to keep this sum.
static_assert(ticksOf(pushes.size()) * CalibrationRun::tickLength == stage::Time{21000});

double lastZoneAfter(int failures, bool hard) {
    // Help starts with the third failure, at .26 instead of .18, and stops growing with the sixth,
    // at .5, still narrower than the first zone.
    return .18 + (hard ? 0 : .08 * std::clamp(failures - 2, 0, 4));
}

// --- One run

CalibrationRun::State CalibrationRun::tick() {
    // step counts the pushes begun, so the current one is pushes[step - 1]. The run is passed on
    // the call after the last push has run out.
    if (step == 0 || ticks == stepBegan + pushes[step - 1].ticks) {
        if (step == int(pushes.size())) return passed;
        speed += pushes[step++].strength;
        stepBegan = ticks;
    }
    ++ticks;
    at = std::clamp(at + speed / 7000, -bar / 2, bar / 2);
    // Zones are parts of the whole bar, but the marker is measured from its middle: limits of .6
    // fail it at .6 * .25 = .15 to either side.
    return std::abs(at) >= limits() * bar / 2 ? failed : running;
}

void CalibrationRun::push(int direction) { speed += 25 * direction; }

double CalibrationRun::progress() const { return double(ticks) / ticksOf(pushes.size()); }

// The zone narrows with the ticks that the steps last, not with their number. limits() asks for
// steps below 0 at the start, which count as none.
double CalibrationRun::zoneAfter(int steps) const {
    return firstZone + (lastZone - firstZone) * ticksOf(std::max(steps, 0)) / ticksOf(pushes.size());
}

double CalibrationRun::withinStep() const {
    return step ? double(ticks - stepBegan) / pushes[step - 1].ticks : 0;
}

double CalibrationRun::zone() const { return std::lerp(zoneAfter(step - 1), zoneAfter(step), withinStep()); }
double CalibrationRun::limits() const {
    return std::lerp(zoneAfter(step - 2), zoneAfter(step - 1), withinStep());
}

// --- As it is seen

constexpr double rgb(int part) { return part / 255.; }
constexpr Colour blue{rgb(33), rgb(187), rgb(218)}, yellowZone{rgb(232), rgb(192), rgb(33)},
    greenZone{rgb(33), rgb(232), rgb(47)}, redZone{rgb(232), rgb(73), rgb(33)},
    teal{rgb(8), rgb(55), rgb(64)};

CalibrationBar::CalibrationBar(stage::Group& parent, const stage::Box& box, const stage::Box& progressBox,
                               double consoleWidth)
    : Group(parent),
      progress(add<stage::Rectangle>(progressBox, blue)),
      yellow(add<stage::Rectangle>(box, yellowZone)),
      green(add<stage::Rectangle>(box, greenZone)),
      red(add<stage::Rectangle>(box, redZone)),
      leftLimit(add<stage::Rectangle>(box, teal)),
      rightLimit(add<stage::Rectangle>(box, teal)),
      marker(add<stage::Rectangle>(box, blue)),
      consoleWidth(consoleWidth) {
    progress.alpha = .5, yellow.alpha = green.alpha = .3, red.alpha = .34;
    // Scaling keeps the anchor in place, so green shrinks towards its middle and red, below,
    // towards its right end.
    green.anchorX = marker.anchorX = .5;
    green.x = box.middle().x;
    red.anchorX = rightLimit.anchorX = 1;
    red.x = box.right();
    leftLimit.width = rightLimit.width = .025 * box.width;
    marker.width = .011 * box.width;
    show(CalibrationRun(CalibrationRun::firstZone), stage::Time{0});
}

void CalibrationBar::show(const CalibrationRun& run, stage::Time length) {
    const double side = (1 - run.zone()) / 2, limit = (1 - run.limits()) / 2 * yellow.width;
    progress.animate(&Object::scaleX, std::max(run.progress(), .01), length);
    yellow.animate(&Object::scaleX, side, length);
    red.animate(&Object::scaleX, side, length);
    green.animate(&Object::scaleX, run.zone(), length);
    leftLimit.animate(&Object::x, yellow.x + limit, length);
    rightLimit.animate(&Object::x, red.x - limit, length);
    // The marker comes in widths of the console, the limits in parts of the bar, so the two agree
    // only if the bar is half as wide as the console.
    marker.animate(&Object::x, green.x + run.marker() * consoleWidth, length);
}

void CalibrationBar::colour(Mood mood) {
    progress.fill = mood == working ? blue : mood == failed ? redZone : greenZone;
}

}  // namespace game
