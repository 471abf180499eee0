/*
 * Turns the stops of four sliders into a curve made of two sine waves, and draws it in the
 * close-up or on the picture of another screen. Saved stops give the first positions. While a
 * finger drags, a position may lie between two stops, and show() redraws trace, lights, caps and
 * grips from it. On release the nearest stop is saved first and then glided to, so the check for
 * the solution reads the saved stops and doesn't wait for the movement.
 */
#include "puzzles/oscilloscope.h"

#include <algorithm>
#include <cmath>
#include <string>
#include <utility>
#include <vector>

namespace game {

constexpr pendrel::SaveKeys sliderKeys = "oscilloscope_dial";
// In the order of the sliders: amplitude, phase and the two frequencies.
constexpr int wanted[Oscilloscope::sliders] = {6, 4, 5, 2};
constexpr double length = 10;  // of the time that is shown
constexpr stage::Colour traceColour{.25, 1, 1, .55};

double Oscilloscope::wave(const Positions& at, double time) {
    // What each slider sets at its first stop, and how much each further stop adds. At the wanted stops the
    // wave is the one on the blueprint in the server room.
    constexpr struct {
        double first, step;
    } ranges[] = {{-2, (2.07906307 + 2) / 5},   // amplitude
                  {-5, (.0779554451 + 5) / 3},  // phase
                  {0, -1.26185715 / 4},         // two frequencies
                  {.45, .846745375 - .45}};
    std::array<double, sliders> value;
    // Stops count from 1, so stop 1 adds nothing. The amplitude at stop 6 is -2 + 5 * .8158 =
    // 2.0791; up to stop 3 it is negative, which turns the wave upside down.
    for (int i = 0; i < sliders; ++i) value[i] = ranges[i].first + (at[i] - 1) * ranges[i].step;
    const auto [amplitude, phase, one, other] = value;
    return amplitude * (std::sin(one * time + phase) + std::sin(other * time - phase)) - .03994753;
}

// --- What is seen near and far

static int savedStop(const Screen& s, int slider) {
    // The saved keys count from 1, the sliders in the code from 0.
    return s.savedNumber(sliderKeys[slider + 1], 1, Oscilloscope::stops);
}

static Oscilloscope::Positions savedPositions(const Screen& s) {
    Oscilloscope::Positions positions{};
    for (int i = 0; i < Oscilloscope::sliders; ++i) positions[i] = savedStop(s, i);
    return positions;
}

static Point onScreen(const Screen& s, const Oscilloscope::Positions& positions, double part) {
    // Heights from -4 to 4 become parts of the screen from 0 to 1: a height of 0 lies at .5, one
    // of 2 at .75.
    const double height = (Oscilloscope::wave(positions, part * length) + 4) / 8;
    return s.inner.at(s.layout["screen"].at({part, height}));
}

static std::vector<Point> traceOf(const Screen& s, const Oscilloscope::Positions& positions) {
    constexpr int samples = 240;
    std::vector<Point> points;
    // Both ends are included, which makes 241 points.
    for (int i = 0; i <= samples; ++i) points.push_back(onScreen(s, positions, double(i) / samples));
    return points;
}

static Box trackOf(const Screen& s, int slider) { return s.placeOf("track" + std::to_string(slider + 1)); }

static double alongTrack(const Box& track, double position) {
    // Stop 1 is at the track's left end and stop 6 at its right; 3.5 gives 2.5 / 5, half the
    // width.
    return (position - 1) / (Oscilloscope::stops - 1) * track.width;
}

// It was painted at the first stop of the first track.
static stage::Picture& addCap(Screen& s, const std::string& name, int slider) {
    auto& cap = s.group.add<stage::Picture>(s.file(name), s.placeOf(name));
    // Only the height is set for the slider's own track. Moving the cap along it is left to the
    // caller.
    cap.y += trackOf(s, slider).top - trackOf(s, 0).top;
    return cap;
}

void showTrace(Screen& s, double thickness) {
    auto points = traceOf(s, savedPositions(s));
    // The picture may end before the oscilloscope does.
    std::erase_if(points, [&s](Point p) { return p.x > s.inner.right(); });
    s.group.add<stage::Line>(std::move(points), thickness * s.inner.width, traceColour);
}

void showOscilloscope(Screen& s) {
    showTrace(s, .002);
    const auto positions = savedPositions(s);
    for (int i = 0; i < Oscilloscope::sliders; ++i)
        addCap(s, "scene" + std::to_string(s.number) + "_slider", i).x +=
            alongTrack(trackOf(s, i), positions[i]);
}

// --- The close-up

Oscilloscope::Oscilloscope(Screen& screen) : CloseUp(screen), positions(savedPositions(screen)) {
    s.seen("act2_1_oscilloscopeseen");
    s.background();
    const double width = s.inner.width;
    trace = &s.group.add<stage::Line>(std::vector<Point>{}, .004 * width, traceColour);
    for (auto& light : lights)
        light = &s.group.add<stage::Circle>(Point{}, .0085 * width, stage::Colour{.75, 1, 1, 1});
    for (int slider = 0; slider < sliders; ++slider) add(slider);
    // Comes last, because it writes through the pointers to the trace, the lights and the parts of
    // each slider.
    show();
}

void Oscilloscope::add(int slider) {
    const Box track = trackOf(s, slider);
    // The grip is a square half as high again as the track, centred on the track's middle line.
    // Its x is set by show().
    const double finger = track.height * 1.5;
    auto& grip = s.group.add<stage::Rectangle>(Box{0, 0, finger, finger});
    grip.name = "slider" + std::to_string(slider + 1);
    grip.anchorX = grip.anchorY = .5;
    grip.y = track.top + track.height / 2;
    parts[slider] = {&addCap(s, "scene200_dial", slider), &grip, track};
    worked(grip, [this, slider](const stage::Touch& now) { touch(slider, now); });
}

void Oscilloscope::touch(int slider, const stage::Touch& touch) {
    if (s.is("oscilloscope", "solved")) {
        if (touch.phase == stage::Touch::began) s.remark("The dials are set correctly", 3500ms);
        return;
    }
    if (touch.phase == stage::Touch::began) grabbed = positions[slider];
    // Counted from where the touch began: half a track's width is 2.5 stops, so a slider taken at
    // 2 goes to 4.5. A finger that has run past the end must come back before the slider follows
    // again.
    const double moved = (touch.at.x - touch.start.x) / parts[slider].track.width * (stops - 1);
    positions[slider] = std::clamp(grabbed + moved, 1., double(stops));
    show();
    if (touch.last()) letGo(slider);
}

void Oscilloscope::letGo(int slider) {
    // 3.5 gives 3 and 3.6 gives 4. The clamped ends, 1 and 6, stay as they are.
    const int stop = int(std::ceil(positions[slider] - .5));  // half-way, the lower one
    s.save(sliderKeys[slider + 1], stop);
    // Slightly longer than the glide, which takes 14 * 20 = 280 ms.
    rest(300ms);
    s.run(settle(slider, stop));
    for (int i = 0; i < sliders; ++i)
        if (savedStop(s, i) != wanted[i]) return;
    s.save("oscilloscope", "solved");
}

// It glides to its stop, and the wave follows.
Script Oscilloscope::settle(int slider, int stop) {
    constexpr int steps = 14;
    // Kept apart, since positions[slider] changes on the way. The last step, 14 / 14, lands on the
    // stop itself.
    const double from = positions[slider];
    for (int step = 1; step <= steps; ++step) {
        co_await 20ms;
        positions[slider] = from + (stop - from) * step / steps;
        show();
    }
}

void Oscilloscope::show() {
    trace->points = traceOf(s, positions);
    for (int i = 0; i < dots; ++i) {
        constexpr double first = .06282, last = .94118;
        // The lights sit on the same curve as the trace, at even distances in time: the first at
        // .06282 of the width, the eighth at .94118.
        const Point dot = onScreen(s, positions, first + (last - first) * i / (dots - 1));
        lights[i]->x = dot.x, lights[i]->y = dot.y;
    }
    for (int i = 0; i < sliders; ++i) {
        const Box& track = parts[i].track;
        // The cap's picture and the grip start from different lefts but move by the same distance.
        const double along = alongTrack(track, positions[i]);
        parts[i].cap->x = s.placeOf("scene200_dial").left + along;
        parts[i].grip->x = track.left + along;
    }
}

}  // namespace game
