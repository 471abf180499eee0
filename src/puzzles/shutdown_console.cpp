/*
 * Runs a computer screen as a set of pages, each built by a method into a fresh group and faded in
 * beneath the gloss. Buttons name the next page, and change() fades the old one out before show()
 * builds the new one. The way to the shutdown leads through a code, a calibration and a question,
 * with progress kept in the save so that a step once done is not asked again. The last page has no
 * buttons: a script fills a bar part of the way, shakes the screen and ends in a film.
 */
#include "puzzles/shutdown_console.h"

#include "game_screen/camera_overlay.h"
#include "game_screen/films.h"

namespace game {

constexpr Time fade = 300ms;
constexpr Colour edge = rgb(60, 170, 195, .75), redEdge = rgb(220, 90, 75, .8), face = rgb(18, 74, 88, .55),
                 redFace = rgb(96, 26, 20, .55);

// Called while glass is being set up, so that the background and the unlit alarm are laid before
// the gloss and the pages.
static Box greatGlass(Screen& s) {
    s.background();
    s.picture("alarm").alpha = 0;
    return s.placeOf("glass1");
}

ShutdownConsole::ShutdownConsole(Screen& screen)
    : CloseUp(screen),
      glass(greatGlass(s)),
      gauges(s),
      gloss(s.group.add<stage::Picture>("computer/coldgloss", glass)) {
    s.hotspot("scene325Photos",
              says("The mountains, and a child's red house. Good reasons to hold out", 3800ms));
    // A shutdown that was begun and then left starts again at its own page; the menu can't be
    // reached any more.
    show(s.is("act2_4_poweringoff", "yes") ? &ShutdownConsole::shutdown : &ShutdownConsole::menu, 50ms);
}

// --- From page to page

void ShutdownConsole::show(Page next, Time appears) {
    // The page must be set before the method in next runs, since button(), print() and scroll()
    // all add to it.
    page = &s.group.add<stage::Group>();
    page->alpha = 0;
    page->fadeTo(1, appears);
    rest(appears);
    (this->*next)();
    // The new page was added last and would otherwise lie over the gloss.
    gloss.toFront();
}

void ShutdownConsole::turnTo(Page next) {
    s.play("computer_ui_button_01");
    change(next);
}

void ShutdownConsole::change(Page next) {
    run.reset();  // who turns away has not failed
    // Covers the whole change: 300 ms to fade out, 10 ms between, 300 ms to fade in.
    rest(2 * fade + 10ms);
    // Keeps its own pointer to the old page, because page will soon mean the new one.
    page->fadeTo(0, fade, Ease::linear, [old = page] { old->remove(); });
    s.after(fade + 10ms, [this, next] { show(next, fade); });
}

// --- What pages are made of

namespace {
// Stands between brackets, and glows while it is pressed.
class GlassButton : public stage::Group {
  public:
    // Its parts are laid out from the button's own corner, and place() then moves the whole. The
    // red face and edge follow from the colour of the letters, so a caller passes only that.
    GlassButton(stage::Group& parent, const Screen& s, std::string label, const Box& box, double size,
                Colour letters)
        : Group(parent), body(add<stage::Rectangle>(Box{0, 0, box.width, box.height}, face)) {
        const bool red = letters == paleRed;
        if (red) body.fill = redFace;
        for (const double x : {0., box.width}) {
            // How far the bracket reaches inwards: .3 of the shorter side. On a box 100 wide and
            // 50 high the left one runs from 15 to 0 and the right one from 85 to 100.
            const double in = x + (x ? -.3 : .3) * std::min(box.width, box.height);
            add<stage::Line>(std::vector<Point>{{in, 0}, {x, 0}, {x, box.height}, {in, box.height}},
                             s.inner.width / 500, red ? redEdge : edge);
        }
        place(box);
        const double side = .04 * box.width;
        write(s, *this, std::move(label), {side, 0, box.width - 2 * side, box.height}, size, Align::centre,
              letters);
    }
    void draw(stage::Painter& painter, const stage::Affine& toStage, double alpha) override {
        // Asked anew whenever the button is drawn, so no touch handler has to put the glow out
        // again.
        body.fill.alpha = stage.isPressed(*this) ? 1 : .3;
        Group::draw(painter, toStage, alpha);
    }

  private:
    stage::Rectangle& body;
};
}  // namespace

// The box is given in parts of the glass, which at() turns into a place on the screen. The button
// goes on the present page and is removed with it.
stage::Object& ShutdownConsole::button(std::string id, std::string label, const Box& part, double size,
                                       std::function<void()> act, Colour letters) {
    auto& button = page->add<GlassButton>(s, std::move(label), at(part), size, letters);
    button.name = std::move(id);
    tapped(button, std::move(act));
    return button;
}

void ShutdownConsole::backButton(std::string id) {
    button(std::move(id), s.game.texts("Back"), {.04, .865, .24, .095}, 44,
           [this] { turnTo(&ShutdownConsole::menu); });
}

stage::Text& ShutdownConsole::print(const char* english, const Box& part, double size, Align align) {
    return write(s, *page, s.game.texts(english), at(part), size, align);
}

// The panel goes down first, and the view is set in by .015 on each side so that what scrolls
// keeps clear of the frame.
stage::ScrollView& ShutdownConsole::scroll(std::string id, const Box& part) {
    panel(s, *page, at(part), rgb(6, 30, 38, .5), edge);
    const double rim = .015;
    auto& view = page->add<stage::ScrollView>(
        at({part.left + rim, part.top + rim, part.width - 2 * rim, part.height - 2 * rim}));
    view.name = std::move(id);
    return view;
}

void ShutdownConsole::article(std::string id, const char* title, std::string words, double size) {
    print(title, {.05, .03, .9, .09}, 32, Align::left);
    auto& view = scroll(id + "_scrollview", {.04, .14, .92, .69});
    auto style = glassLetters(s, size, Align::left);
    // Wrapping has to be set before the text is made, as its height then gives both the text's
    // place and how far the view scrolls.
    style.wrap = view.width;
    auto& text = view.content().add<stage::Text>(std::move(words), style);
    text.place({0, 0, text.width, text.height});
    view.contentHeight = text.height;
    backButton(id + "_back");
}

// Values stand on the right; one that finds no room beside its label goes below it.
void ShutdownConsole::list(std::string id, const char* title, const Box& part, const Rows& rows) {
    print(title, {part.left, .03, part.width, .09}, 42);
    auto& view = scroll(std::move(id), part);
    const auto style = glassLetters(s, 54, Align::left);
    const double line = 1.2 * style.size;
    double y = 0;
    for (const auto& [label, value] : rows) {
        auto& left = view.content().add<stage::Text>(label, style);
        auto& right = view.content().add<stage::Text>(value, style);
        left.place({0, y, left.width, left.height});
        // Half a letter size is kept free between label and value. In a view 400 wide with letters
        // of 20, a label of 250 and a value of 145 come to 405, so the value moves down a line.
        if (left.width + right.width + style.size / 2 > view.width) y += line;
        right.place({view.width - right.width, y, right.width, right.height});
        // Counts from the line the value ended on, so a row of two lines pushes the next one down
        // by itself.
        y += 1.5 * line;
    }
    // Known only now, since it depends on how many values had to go below their labels.
    view.contentHeight = y;
}

// --- What there is to read

void ShutdownConsole::menu() {
    // The last entry's page is chosen while the menu is built. That is soon enough, because the
    // menu is built anew on each visit and the steps are taken on other pages.
    const struct {
        const char* english;
        Page leadsTo;
        Colour letters = paleCyan;
    } entries[] = {
        {N_("System Status"), &ShutdownConsole::systemStatus},
        {N_("Event Timeline"), &ShutdownConsole::timeline},
        {N_("Energy Levels"), &ShutdownConsole::energyGraph},
        {N_("Latest Log File"), &ShutdownConsole::logFile},
        {N_("Initiate Shutdown"), nextStep(), paleRed},
    };
    int number = 0;
    for (const auto& entry : entries) {
        // The number goes up after it has placed the box and before it names the button: the first
        // stands at .07 and is main_button1, the fifth at .77.
        const Box place{.2, .07 + .175 * number++, .6, .13};
        button(
            "main_button" + std::to_string(number), s.game.texts(entry.english), place, 42,
            [this, to = entry.leadsTo] { turnTo(to); }, entry.letters);
    }
}

void ShutdownConsole::systemStatus() {
    const auto& texts = s.game.texts;
    list("systemstatus_scrollview1", N_("Facility Status"), {.02, .14, .5, .69},
         {{texts("Power output:"), "38 %"},
          {texts("Communications:"), texts("lost")},
          {texts("Network:"), texts("local")},
          {texts("Emergency:"), texts("yes")},
          {texts("Structure:"), texts("failing")},
          {texts("Status:"), texts("evacuated")},
          {texts("Transport:"), texts("train delayed")},
          {texts("Life support:"), texts("on")}});
    list("systemstatus_scrollview2", N_("Anomaly Status"), {.54, .14, .44, .69},
         {{texts("Energy:"), texts("rising")},
          {texts("Time left:"), texts("52 s (stopped)")},
          {texts("Shutdown attempts:"), "3"},
          {texts("Successful:"), "0"},
          {texts("Field:"), "12 %"},
          {texts("Stability:"), texts("none")}});
    backButton("systemstatus_back");
}

void ShutdownConsole::timeline() {
    constexpr const char* events[] = {
        N_("14 March 1979: the cave is found"),  N_("2 April 1979: a lamp burns without oil"),
        N_("1 June 1981: the first ring"),       N_("3 September 1984: families move in"),
        N_("20 January 1986: the first echo"),   N_("7 July 1988: the medical wing opens"),
        N_("11 November 1990: a hall breaks"),   N_("30 August 1993: a patient falls behind"),
        N_("16 May 1996: the army arrives"),     N_("2 August 1997: shutdown fails"),
        N_("19 September 1997: shutdown fails"), N_("8 October 1997: the children leave"),
        N_("12 October 1997: shutdown fails"),   N_("12 October 1997: alarm"),
    };
    std::string all;
    // The list holds the English words, and they are translated only here as they are joined. An
    // empty line goes before each event but the first.
    for (const char* event : events) all += (all.empty() ? "- " : "\n\n- ") + s.game.texts(event);
    article("timeline", N_("Event Timeline"), all, 48);
}

void ShutdownConsole::logFile() {
    const auto& texts = s.game.texts;
    article(
        "logreport", N_("Latest Log File"),
        texts("Date:") + ' ' + texts("12 October 1997") + "\n\n" +
            texts("All have gone to the platform. Somebody must hold the field for them. My number hangs on "
                  "the wall, for whoever relieves me. I hear the train. I hear it every evening."),
        46);
}

// What was measured climbs like stairs; what was predicted is a wall.
void ShutdownConsole::energyGraph() {
    const Box chart{.1, .19, .8, .5};
    const double thin = s.inner.width / 900;
    const auto draw = [&](std::vector<Point> points, double thickness, Colour colour) {
        // Points are given in parts of the chart, with 0 at the top, so the measured line climbs
        // as its y falls from .95 to .47.
        for (Point& point : points) point = at(chart).at(point);
        page->add<stage::Line>(std::move(points), thickness * thin, colour);
    };
    print(N_("Energy Levels of the Anomaly"), {.05, .04, .9, .1}, 45);
    for (int i = 0; i <= 10; ++i) {
        // The left and the bottom line of the grid are nearly opaque and serve as axes; the rest
        // are faint.
        draw({{i / 10., 0}, {i / 10., 1}}, 1, rgb(60, 170, 195, i ? .2 : .9));
        draw({{0, i / 10.}, {1, i / 10.}}, 1, rgb(60, 170, 195, i < 10 ? .2 : .9));
    }
    std::vector<Point> stairs{{0, .95}};
    for (const Point& step : {Point{.16, .88}, {.3, .8}, {.42, .74}, {.55, .62}, {.64, .55}, {.74, .47}}) {
        // A measurement adds two points, first across at the old height and then up: from {0, .95}
        // the step {.16, .88} adds {.16, .95} and {.16, .88}.
        stairs.push_back({step.x, stairs.back().y});
        stairs.push_back(step);
    }
    // Carries the last height on to .8, where the wall stands.
    stairs.push_back({.8, stairs.back().y});
    draw(stairs, 4, paleCyan);
    // Dashes of .035 with gaps of .025, from where the stairs end up to the top: eight of them,
    // starting at .47, .41 and so on to .05.
    for (double y = stairs.back().y; y > .02; y -= .06) draw({{.8, y}, {.8, y - .035}}, 5, alarmRed);
    // A height of 1.12 lies below the chart: .19 + 1.12 * .5 = .75 of the glass, the middle of the
    // two labels that explain the lines.
    draw({{.1, 1.12}, {.16, 1.12}}, 4, paleCyan);
    draw({{.56, 1.12}, {.62, 1.12}}, 5, alarmRed);
    print(N_("Measured"), {.245, .71, .26, .08}, 54, Align::left);
    print(N_("Predicted"), {.615, .71, .3, .08}, 54, Align::left);
    backButton("graph_back");
}

// --- The way to the shutdown: a code, a calibration, a question

ShutdownConsole::Page ShutdownConsole::nextStep() const {
    if (!s.is("act2_4_consolehasinputcode", "yes")) return &ShutdownConsole::keypad;
    if (!s.is("act2_4_consolesolved", "yes")) return &ShutdownConsole::calibration;
    return &ShutdownConsole::prompt;
}

void ShutdownConsole::keypad() {
    // The page is built empty on each visit, so what was typed on an earlier one must go as well.
    entry.clear();
    print(N_("Please enter ID code:"), {.1, .03, .8, .09}, 34);
    const Box field{.3, .14, .4, .13};
    panel(s, *page, at(field), rgb(6, 30, 38, .6), edge);
    verdict = &page->add<stage::Rectangle>(at(field));
    // Being visible is also the sign that a code has been judged, which typed() goes by.
    verdict->alpha = 0;
    codeField = &print("", field, 27);
    int count = 0;
    for (const std::string key : {"7", "8", "9", "4", "5", "6", "1", "2", "3", "c", "0", "arrow"}) {
        // Three keys to a row: "5" has count 4, so column 1 and row 1, and stands at {.44, .447}.
        // Both divisions are between whole numbers and must come before the factor.
        const Box place{.3 + count % 3 * .14, .31 + count / 3 * .137, .12, .117};
        ++count;
        button("keypad_button_" + key,
               key == "c"       ? "C"
               : key == "arrow" ? ">"
                                : key,
               place, 34, [this, key] { typed(key); });
    }
    backButton("keypad_buttonback");
}

void ShutdownConsole::typed(const std::string& key) {
    // While the verdict shows, keys do nothing, so a code can't be entered twice or changed under
    // it. A digit too many is passed over as well, but "c" and the arrow still work on a full
    // field.
    const bool judged = verdict->alpha > 0;
    if (judged || (std::isdigit(key[0]) && entry.size() == numbers::console.size())) return;
    s.play("computer_ui_button_01");
    if (key == "arrow") return enterCode();
    entry = key == "c" ? "" : entry + key;
    codeField->set(entry);
    rest(100ms);
}

void ShutdownConsole::enterCode() {
    const bool right = entry == numbers::console;
    verdict->fill = right ? rgb(33, 232, 47) : rgb(232, 50, 33);
    verdict->alpha = right ? .5 : .75;
    if (right) {
        s.save("act2_4_consolehasinputcode", "yes");
        // Holds until the green has shown for 2 s and the page has had time to fade.
        rest(2000ms + fade);
        page->after(2000ms, [this] { change(&ShutdownConsole::calibration); });
    } else {
        s.play("computer_ui_error_01");
        s.remark("That's not it. Whoever sat here must have written the code down", 3800ms);
        // The timer hangs on the page, as verdict and codeField point into it. Clearing the
        // verdict lets typed() take keys again, and the field starts empty.
        page->after(1200ms, [this] {
            verdict->alpha = 0;
            entry.clear();
            codeField->set("");
        });
    }
}

// One page with two faces. At first it explains and offers a button, which sets calibrationBegun
// and turns to this same page; built again, it runs the calibration instead. Later visits skip the
// explanation while the flag stands.
void ShutdownConsole::calibration() {
    print(N_("Shutdown protocol"), {.05, .04, .9, .1}, 28);
    backButton("puzzlebase_back");
    auto& onward = button(
        "puzzlebase_continuebutton", s.game.texts("Continue"), {.68, .865, .28, .095}, 44,
        [this] {
            // Asked at the moment of the tap, so the button can stand there dimmed from the start
            // and does nothing until the calibration is passed.
            if (s.is("act2_4_consolesolved", "yes")) turnTo(&ShutdownConsole::prompt);
        },
        paleGreen);
    onward.alpha = .15;
    if (calibrationBegun) {
        page->run(calibrate(onward));
        return;
    }
    print(
        N_("Last activity was detected 7794 days ago. Manual calibration is required before initiating a new "
           "shutdown sequence"),
        {.12, .2, .76, .34}, 39);
    button("puzzle1_calibrationbutton", s.game.texts("Calibrate"), {.3, .6, .4, .13}, 36, [this] {
        calibrationBegun = true;
        turnTo(&ShutdownConsole::calibration);
    });
}

void ShutdownConsole::keyPressed(const std::string& key) {
    // There is a run only while the marker moves; before, between and after attempts the keys have
    // nothing to push.
    if (run && (key == "left" || key == "right")) run->push(key == "left" ? -1 : 1);
}

// Repeats attempts until one is passed. A run is moved on tick by tick while the arrows push it
// from outside; its end is either a failure, which is counted and may make the next attempt
// easier, or the pass that lights the way onward.
Script ShutdownConsole::calibrate(stage::Object& onward) {
    // Counted in the game and not on the page, so turning away doesn't lose the easing already
    // earned.
    int& failures = *s.game.calibrationFailures;
    const bool hard = s.is("difficulty", "hard");
    // The bar's width is given in parts of the screen, while the page is laid out in parts of the
    // glass; left then centres it.
    const double wide = CalibrationRun::bar * s.inner.width / glass.width, left = (1 - wide) / 2;
    print(N_("Calibration Progress"), {left, .14, wide, .07}, 42, Align::left);
    panel(s, *page, at({left, .215, wide, .05}), rgb(6, 30, 38, .6), edge);
    panel(s, *page, at({left, .31, wide, .19}), rgb(6, 30, 38, .6), edge);
    auto& bar =
        page->add<CalibrationBar>(at({left, .31, wide, .19}), at({left, .215, wide, .05}), s.inner.width);
    const auto arrow = [&](const char* id, const char* label, double x, int direction) {
        workedByFingers(button(id, label, {x, .65, .3, .17}, 21, [] {}),
                        [this, direction](const stage::Touch& touch) {  // a tap counts only when it ends
                            if (run && touch.phase == stage::Touch::began) run->push(direction);
                        });
    };
    arrow("puzzle2_buttonleftarrow", "<", left, -1);
    arrow("puzzle2_buttonrightarrow", ">", left + wide - .3, 1);
    print(s.game.stage.fingers
              ? N_("Short presses keep the marker in the green until the bar is full")
              : N_("Short presses of the arrow keys keep the marker in the green until the bar is full"),
          {left, .51, wide, .13}, 46);

    // The marker waits 3 s before the first attempt. After a failure 1.2 s of red and this 3.5 s
    // come together: the bar needs 1.6 s of it to go back, which leaves 1.9 s to get ready.
    for (co_await 3000ms;; co_await 3500ms) {
        run = std::make_unique<CalibrationRun>(lastZoneAfter(failures, hard));
        auto state = run->tick();
        for (; state == CalibrationRun::running; state = run->tick()) {
            // Each state is shown over the length of one tick, so the movement has no jumps
            // between them.
            bar.show(*run, CalibrationRun::tickLength);
            co_await CalibrationRun::tickLength;
            // change() drops the run when the player turns away during the wait. Without this test
            // the next tick would go through an empty pointer.
            if (!run) co_return;
        }
        // Dropped as soon as the result is known, so that presses during the verdict push nothing.
        run.reset();
        if (state == CalibrationRun::passed) break;
        ++failures;
        // The remark comes only when this very failure has moved the limit, not after those that
        // change nothing.
        if (lastZoneAfter(failures, hard) > lastZoneAfter(failures - 1, hard))
            s.remark("The console's going easy on me. The green stays wider now");
        s.play("computer_ui_error_01");
        bar.colour(CalibrationBar::failed);
        constexpr Time shown = 1200ms, returns = 1600ms;
        rest(shown + returns);
        co_await shown;
        // A new run that has not ticked yet gives the starting position, to which the bar glides
        // while it is still red.
        bar.show(CalibrationRun(CalibrationRun::firstZone), returns);
        bar.after(returns, [&bar] { bar.colour(CalibrationBar::working); });
    }
    // Saved before the button lights up, since its action looks at this entry.
    s.save("act2_4_consolesolved", "yes");
    s.play("computer_ui_success_01");
    bar.colour(CalibrationBar::passed);
    onward.alpha = 1;
}

void ShutdownConsole::prompt() {
    print(N_("Are you sure that you want to initiate a new shut-down sequence?"), {.1, .14, .8, .34}, 38);
    button(
        "prompt_buttonno", s.game.texts("No"), {.1, .58, .36, .2}, 26,
        [this] { turnTo(&ShutdownConsole::menu); }, paleRed);
    button(
        "prompt_buttonyes", s.game.texts("Yes"), {.54, .58, .36, .2}, 26,
        [this] {
            // Saved before the page turns, because the constructor goes by it when the console is
            // opened again.
            s.save("act2_4_poweringoff", "yes");
            s.lockFor(2 * fade);  // from now on there is no way out
            turnTo(&ShutdownConsole::shutdown);
        },
        paleGreen);
}

// --- The shutdown

void ShutdownConsole::shutdown() {
    print(N_("Shutting down anomaly"), {.1, .2, .8, .2}, 30);
    const Box place = at({.1, .46, .8, .13});
    panel(s, *page, place, rgb(6, 30, 38, .6), edge);
    auto& bar = page->add<stage::Rectangle>(place, rgb(33, 246, 18, .6));
    // Starts as a sliver at the left end; shutDown() stretches it step by step.
    bar.scaleX = .01;
    s.perform(shutDown(bar));
    s.play("anomaly_shut_down_01", 1000ms);
    s.after(2500ms, [this] { s.game.music.fadeOutMusic(); });
}

// Each step names the part of the bar to reach and the time it takes. Where the part stays the
// same, as at .02 and .086, the bar stands still for that time. It ends at .615 and is never
// filled: the calamity comes first.
Script ShutdownConsole::shutDown(stage::Rectangle& bar) {
    constexpr struct {
        double done;
        int ms;
    } steps[] = {{.01, 1220}, {.02, 1400}, {.02, 400},  {.045, 890}, {.065, 440},  {.07, 321},
                 {.078, 482}, {.086, 457}, {.086, 300}, {.1, 515},   {.108, 1346}, {.12, 682},
                 {.2, 1396},  {.25, 700},  {.26, 1200}, {.3, 700},   {.32, 800},   {.42, 1000},
                 {.425, 500}, {.43, 3200}, {.485, 900}, {.52, 1200}, {.55, 850},   {.552, 1200},
                 {.58, 600},  {.582, 800}, {.61, 3200}, {.615, 5500}};
    constexpr int lastCalm = 24;
    co_await 3000ms;
    int count = 0;
    for (const auto& step : steps) {
        // The gauges are told the number of the step as it begins, counted from 1.
        gauges.energy.shutdownReached(++count);
        // Step 25 is the first wild one. From there the remaining steps last 600 + 800 + 3200 +
        // 5500 ms, so the trembling goes on for about ten seconds.
        if (count == lastCalm + 1) breakLoose();
        co_await bar.animate(&stage::Object::scaleX, step.done, Time(step.ms));
    }
    // Kept before the film starts, so the calamity stands in the save however the film ends.
    s.save("act2_4_calamityhappened", "yes");
    s.game.camera->wreck();
    s.group.fadeTo(0, 450ms);
    play(s.game, calamity);
}

// Never ends by itself; it is run on the light it changes.
static Script pulse(stage::Object& light) {
    for (;;) {
        co_await light.fadeTo(1, 300ms, Ease::outQuad);
        co_await light.fadeTo(.15, 500ms, Ease::inQuad);
    }
}

// Red light, a stripe that jumps over the glass, and a trembling that grows with the energy.
void ShutdownConsole::breakLoose() {
    gauges.energy.breakLoose();
    s.play("alarm_01", 5600ms);
    s["alarm"].run(pulse(s["alarm"]));
    auto& stripe = page->add<stage::Rectangle>(at({0, 0, 1, .02}), alarmRed);
    s.every(40ms, [this, &stripe] {
        // Grows with the energy and is full from a level of 80: at 40, wild is .5 and the screen
        // moves by up to .0015 of its width each way.
        const double wild = std::min(gauges.energy.level() / 80, 1.), strength = .003 * s.inner.width * wild;
        // At its wildest the stripe is 7 times .02, or .14 of the glass high, and a start at .86
        // at the lowest keeps it on the glass.
        stripe.y = at(Point{0, s.game.stage.random(0, .86)}).y;
        stripe.scaleY = s.game.stage.random(.2, 1 + 6 * wild);
        stripe.alpha = s.game.stage.random(0, .5) * wild;
        // Set afresh around zero and not added to the last value, so the screen trembles without
        // drifting off.
        s.group.x = s.game.stage.random(-strength, strength);
        s.group.y = s.game.stage.random(-strength, strength);
    });
}

}  // namespace game
