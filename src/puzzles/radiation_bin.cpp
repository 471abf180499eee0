/*
 * Steps four buttons through five colours and opens the lock once all four stand as wanted. The
 * strengths live in the save alone: a press reads one, stores the next and redraws its button from
 * the save, and then the whole row is compared. Drawing needs no close-up, so another screen can
 * show the same buttons as they were left.
 */
#include "puzzles/radiation_bin.h"

namespace game {

constexpr int buttons = 4, strengths = 5, wanted[buttons] = {2, 5, 4, 3};
constexpr pendrel::SaveKeys strengthOf = "radiobin_";
// Green, yellow, orange, red and violet, as on the dial of the Geiger counter.
constexpr stage::Colour colours[strengths] = {
    {.16, .66, .21}, {1, .87, .10}, {1, .46, .03}, {.84, .08, .09}, {.56, .19, .78}};

static int savedStrength(const Screen& s, int button) {
    return s.savedNumber(strengthOf[button], 1, strengths);
}

// One to five dots tell the colours apart for those who can't see them.
static void showDots(Screen& s, int button, int count) {
    const std::string number = std::to_string(button);
    // The button is redrawn at each step, so the old dots go first or they would pile up.
    if (auto* before = s.group.find("dots" + number)) before->remove();
    auto& dots = s.group.add<stage::Group>();
    dots.name = "dots" + number;
    const Box place = s.placeOf("dots_" + number);
    const auto dot = [&](double x, double y) {
        dots.add<stage::Circle>(place.at(Point{.5 + x, .5 + y}), place.width * .13, stage::black);
    };
    // Odd counts have the middle dot, two and more have one diagonal, four and more the other as
    // well: 3 is the middle and a diagonal, 4 is both diagonals.
    if (count % 2) dot(0, 0);
    if (count > 1) dot(-.35, .35), dot(.35, -.35);
    if (count > 3) dot(-.35, -.35), dot(.35, .35);
}

static void showButton(Screen& s, int button) {
    const int shown = savedStrength(s, button);
    s["button" + std::to_string(button)].tint = colours[shown - 1];
    if (s.is("cb", "on")) showDots(s, button, shown);
}

void showRadiationButtons(Screen& s) {
    for (int button = 1; button <= buttons; ++button) {
        s.picture("button" + std::to_string(button));
        showButton(s, button);
    }
}

RadiationBin::RadiationBin(Screen& screen) : CloseUp(screen) {
    s.background();
    s.heardOnWayBack("act2_3_radiobin", "open", "hood_open_01");
    showRadiationButtons(s);
    for (int button = 1; button <= buttons; ++button)
        worked(*s.hotspot("button_" + std::to_string(button), [](Screen&) {}).area,
               [this, button](const stage::Touch& touch) { press(button, touch); });
}

// A button gives way under the finger and steps when it comes up again, wherever the finger is by then.
void RadiationBin::press(int button, const stage::Touch& touch) {
    auto& pressed = s["button" + std::to_string(button)];
    if (touch.phase == stage::Touch::began) {
        // Darkens the present tint only; the full colour comes back when the release redraws the
        // button through set().
        for (double* light : {&pressed.tint.red, &pressed.tint.green, &pressed.tint.blue}) *light *= .7;
        s.play("button_01_press");
    }
    // Only the end of the touch steps the button: 2 % 5 + 1 gives 3, and 5 % 5 + 1 goes round to
    // 1.
    if (!touch.last()) return;
    set(button, savedStrength(s, button) % strengths + 1);
    s.play("button_01_release");
    check();
}

void RadiationBin::set(int button, int strength) {
    s.save(strengthOf[button], strength);
    showButton(s, button);
}

void RadiationBin::check() {
    for (int button = 1; button <= buttons; ++button)
        if (savedStrength(s, button) != wanted[button - 1]) return;
    // This entry is also what isOutOfReach() reads.
    s.save("act2_3_radiobin", "open");
    returnAfter(2700ms);
}

void RadiationBin::solve() {
    if (rests()) return;
    for (int button = 1; button <= buttons; ++button) set(button, wanted[button - 1]);
    check();
}

}  // namespace game
