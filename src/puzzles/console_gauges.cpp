/*
 * Shows one energy model as bars, a curve, two numbers, lamps and a warning. The constructor lays
 * out what stands still, makes the moving parts, measures once and then starts two timers.
 * measure() moves the energy on and redraws curve and lamps, and at one call in five the numbers;
 * moveBars() just reads the level, so its slower rhythm doesn't touch the model. The object keeps
 * references and pointers to what it has added to the screen's group, and changes those in place.
 */
#include "puzzles/console_gauges.h"

#include <cmath>

#include "puzzles/console_glass.h"

namespace game {

constexpr Colour calmBar = rgb(33, 246, 18, .4), wildBar = rgb(252, 24, 24, .6),
                 calmCurve = rgb(71, 252, 43, .6), wildCurve = rgb(255, 50, 40, .8);
constexpr int barCount = 4, lampCount = 26;

static Box partOf(const Screen& s, const std::string& glass, const Box& part) {
    return s.placeOf(glass).at(part);
}

static stage::Text& readout(const Screen& s, double top) {
    return write(s, s.group, "", partOf(s, "glass4", {.1, top, .85, .24}), 44, Align::left);
}

// Where the warning sleeps, and a scale for the bars.
static void drawRuling(const Screen& s) {
    const Colour faint = rgb(60, 170, 195, .25);
    panel(s, s.group, partOf(s, "glass2", {.06, .05, .88, .36}), stage::clear, faint);
    const auto line = [&](std::vector<Point> points) {
        // The points come as parts of the glass and are turned into screen places here, so the
        // shapes below keep their proportions at any size.
        for (Point& point : points) point = s.placeOf("glass2").at(point);
        s.group.add<stage::Line>(std::move(points), s.inner.width / 800, faint);
    };
    // The first point comes again at the end to close the triangle; the two short strokes after it
    // are its exclamation mark.
    line({{.5, .12}, {.68, .34}, {.32, .34}, {.5, .12}});
    line({{.5, .2}, {.5, .27}});
    line({{.5, .295}, {.5, .31}});
    // Six lines, from .46 to .96, which are the top and the foot of the bars. The limit lies a
    // little above .96 so that rounding can't lose the last one.
    for (double y = .46; y < .97; y += .1) line({{.06, y}, {.94, y}});
}

static stage::Group& warningPanel(const Screen& s) {
    drawRuling(s);
    auto& warning = s.group.add<stage::Group>();
    // Hidden until measure() starts the fading; zero also tells measure() that it hasn't started
    // yet.
    warning.alpha = 0;
    panel(s, warning, partOf(s, "glass2", {.06, .05, .88, .36}), rgb(90, 10, 6), alarmRed);
    write(s, warning, s.game.texts("Warning"), partOf(s, "glass2", {.1, .07, .8, .13}), 56);
    write(s, warning, s.game.texts("Power surge detected"), partOf(s, "glass2", {.1, .21, .8, .18}), 74);
    return warning;
}

// The members start in the order of the header: energy comes before s, so its function takes the
// stage from the parameter. The ruling is drawn with the warning, before curve, titles and bars.
ConsoleGauges::ConsoleGauges(Screen& screen)
    : energy([&stage = screen.game.stage](double from, double to) { return stage.random(from, to); }),
      s(screen),
      warning(warningPanel(s)),
      curve(s.group.add<stage::Line>(std::vector<Point>{}, s.inner.width * .0022, calmCurve)),
      power(readout(s, .2)),
      temperature(readout(s, .68)) {
    const auto title = [this](const char* english, const std::string& glass, double top, double part) {
        write(s, s.group, s.game.texts(english), partOf(s, glass, {.1, top, .85, .17}), part, Align::left)
            .alpha = .8;
    };
    title(N_("Energy Level"), "glass3", .05, 70);
    title(N_("Power"), "glass4", .05, 66);
    title(N_("Temperature"), "glass4", .52, 66);
    for (int i = 0; i < barCount; ++i) {
        auto& bar = s.group.add<stage::Rectangle>(partOf(s, "glass2", {.1 + .21 * i, .46, .17, .5}), calmBar);
        // The anchor goes to the bar's foot, and y with it, so that scaleY lets the bar grow
        // upwards from there.
        bar.y += bar.height, bar.anchorY = 1;
        bar.scaleY = .1;
        bars.push_back(&bar);
    }
    for (int i = 0; i < lampCount; ++i) {
        // The last lamp has to end at the right edge: 25 steps of .039 put its left side at .975,
        // and .025 of width fill the rest.
        constexpr double width = .025, step = (1 - width) / (lampCount - 1);
        lamps.push_back(
            &s.group.add<stage::Rectangle>(partOf(s, "lamps", {i * step, 0, width, 1}), paleCyan));
        lamps.back()->alpha = .1;
    }
    measure();
    moveBars();
    s.every(120ms, [this] { measure(); });
    s.every(300ms, [this] { moveBars(); });
}

void ConsoleGauges::measure() {
    energy.tick();
    // The tiny alpha makes this test fail from now on, so warn() is started once, however often
    // the level passes 15 again.
    if (energy.level() > 15 && warning.alpha == 0) {
        warning.alpha = .01;
        s.run(warn());
    }
    // True for counts 0, 5, 10 and so on, thus at the first call and then about every 600 ms. The
    // count has already grown when showReadings() looks at it: it sees 1, 6, 11, whose fifths 0,
    // 1, 2 make the colour alternate.
    if (measurements++ % 5 == 0) showReadings();
    drawCurve();
    flickerLamps();
}

void ConsoleGauges::drawCurve() {
    const Box window = partOf(s, "glass3", {.08, .24, .84, .68});
    const auto heights = curveOf(energy.history());
    curve.points.clear();
    for (std::size_t i = 0; i < heights.size(); ++i)
        curve.points.push_back(window.at(Point{double(i) / (heights.size() - 1), heights[i]}));
    // The highest value in the history decides, not the present level, so the curve stays red
    // while a peak can still be seen in it. The history must not be empty here.
    curve.colour = std::ranges::max(energy.history()) > 8 ? wildCurve : calmCurve;
}

// In alarm every other reading is red.
void ConsoleGauges::showReadings() {
    const double level = energy.level();
    const bool red = isAlarming(level) && measurements / 5 % 2 == 0;
    power.style.colour = temperature.style.colour = red ? alarmRed : paleCyan;
    const auto& texts = s.game.texts;
    power.set(texts("# MW", texts.number(reading(level))));
    temperature.set(texts.number(reading(temperatureAt(level) + s.game.stage.random(-2, 2))) + " °C");
}

void ConsoleGauges::moveBars() {
    const double level = energy.level(), highest = energy.isLoose() ? .8 : .4;
    // Up to level 8 the base is .1. Above that it grows slowly: level 10 gives about .42, level 20
    // about .53, and from about 29 on it stays at .6.
    const double base = .1 + (level > 8 ? std::clamp(std::pow(level, .12) - 1, 0., .5) : 0);
    for (auto* bar : bars) {
        const double by = s.game.stage.random(0, .15);
        if (level > 10) bar->fill = wildBar;
        // What would pass the limit is taken off instead of added, so bars near it still differ.
        // At level 10, while not loose, .42 is above .4 and the bars play below their base.
        const double height = base + by > highest ? base - by : base + by;
        bar->animate(&stage::Object::scaleY, std::clamp(height, .02, .9), 300ms);
    }
}

void ConsoleGauges::flickerLamps() {
    const bool wild = energy.level() > 8;
    for (auto* lamp : lamps) {
        // A lamp that is passed over keeps colour and brightness, so some red ones linger for a
        // while after the level has fallen.
        if (s.game.stage.random(0, 1) > (wild ? .5 : .12)) continue;
        lamp->fill = wild ? alarmRed : paleCyan;
        lamp->alpha = s.game.stage.random(0, 1) > .5 ? .85 : .1;
    }
}

// Runs without end, between .88 and 1, since 1.88 less the one gives the other. The alpha
// therefore doesn't come back to the zero that measure() tests.
Script ConsoleGauges::warn() {
    for (double bright = .88;; bright = 1.88 - bright) co_await warning.fadeTo(bright, 500ms);
}

}  // namespace game
