#include "puzzles/oscilloscope.h"

#include <algorithm>
#include <cmath>
#include <string>

namespace game {

constexpr pendrel::SaveKeys sliderKeys = "oscilloscope_dial";
constexpr int wanted[Oscilloscope::sliders] = {6, 4, 5, 2};
constexpr double length = 10;  // of the time that is shown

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
    for (int i = 0; i < sliders; ++i) value[i] = ranges[i].first + (at[i] - 1) * ranges[i].step;
    const auto [amplitude, phase, one, other] = value;
    return amplitude * (std::sin(one * time + phase) + std::sin(other * time - phase)) - .03994753;
}

Oscilloscope::Oscilloscope(Screen& screen) : CloseUp(screen), screenBox(s.placeOf("screen")) {
    s.seen("act2_1_oscilloscopeseen");
    s.background();
    const double width = s.inner.width;
    trace = &s.group.add<stage::Line>(std::vector<Point>{}, .004 * width, stage::Colour{.25, 1, 1, .55});
    for (auto& light : lights)
        light = &s.group.add<stage::Circle>(Point{}, .0085 * width, stage::Colour{.75, 1, 1, 1});
    for (int slider = 0; slider < sliders; ++slider) add(slider);
    show();
}

void Oscilloscope::add(int slider) {
    const auto number = std::to_string(slider + 1);
    const Box track = s.placeOf("track" + number), cap = s.placeOf("scene200_dial");
    const double finger = track.height * 1.5;
    auto& grip = s.group.add<stage::Rectangle>(Box{0, 0, finger, finger});
    grip.name = "slider" + number;
    auto& picture = s.group.add<stage::Picture>(s.file("scene200_dial"), cap);
    // The cap was painted at the first stop of the first track.
    picture.y += track.top - s.placeOf("track1").top;
    grip.anchorX = grip.anchorY = .5;
    grip.y = track.top + track.height / 2;
    parts[slider] = {&picture, &grip, track};
    positions[slider] = s.savedNumber(sliderKeys[slider + 1]);
    worked(grip, [this, slider](const stage::Touch& now) { touch(slider, now); });
}

void Oscilloscope::touch(int slider, const stage::Touch& touch) {
    if (s.is("oscilloscope", "solved")) {
        if (touch.phase == stage::Touch::began) s.remark("The dials are set correctly", 3500ms);
        return;
    }
    if (touch.phase == stage::Touch::began) grabbed = positions[slider];
    const double moved = (touch.at.x - touch.start.x) / parts[slider].track.width * (stops - 1);
    positions[slider] = std::clamp(grabbed + moved, 1., double(stops));
    show();
    if (touch.last()) letGo(slider);
}

void Oscilloscope::letGo(int slider) {
    const int stop = int(std::ceil(positions[slider] - .5));  // half-way, the lower one
    s.save(sliderKeys[slider + 1], stop);
    rest(300ms);
    s.run(settle(slider, stop));
    for (int i = 0; i < sliders; ++i)
        if (s.savedNumber(sliderKeys[i + 1]) != wanted[i]) return;
    s.save("oscilloscope", "solved");
}

// It glides to its stop, and the wave follows.
Script Oscilloscope::settle(int slider, int stop) {
    constexpr int steps = 14;
    const double from = positions[slider];
    for (int step = 1; step <= steps; ++step) {
        co_await 20ms;
        positions[slider] = from + (stop - from) * step / steps;
        show();
    }
}

void Oscilloscope::show() {
    const auto at = [this](double part) {  // of the time that is shown
        return Point{screenBox.left + part * screenBox.width,
                     screenBox.top + (wave(positions, part * length) + 4) / 8 * screenBox.height};
    };
    constexpr int samples = 240;
    trace->points.clear();
    for (int i = 0; i <= samples; ++i) trace->points.push_back(at(double(i) / samples));
    for (int i = 0; i < dots; ++i) {
        constexpr double first = .06282, last = .94118;
        const Point dot = at(first + (last - first) * i / (dots - 1));
        lights[i]->x = dot.x, lights[i]->y = dot.y;
    }
    for (int i = 0; i < sliders; ++i) {
        const Box& track = parts[i].track;
        const double along = (positions[i] - 1) / (stops - 1) * track.width;
        parts[i].cap->x = s.placeOf("scene200_dial").left + along;
        parts[i].grip->x = track.left + along;
    }
}

}  // namespace game
