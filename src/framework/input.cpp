/*
 * Turns what the stage reports of keys, sticks and the pointer into button states and values that
 * a game can ask for. The stage's handlers just note whether a button is down or was tapped;
 * update() then advances the states and sends the changes as events. Axis values skip that step
 * and can be read as soon as they are set. Both systems put their handlers on the stage when made
 * and take them off when they end.
 */
#include "framework/input.h"

#include "framework/core.h"
#include "framework/cursor.h"

namespace pendrel {

using namespace std::chrono_literals;
using enum ButtonState;

// A key pressed and let go between two frames still counts: tapped gives justPressed now,
// justReleased in the next frame and released in the one after. A state of none with nothing held
// turns into justReleased.
bool Button::advance() {
    const ButtonState before = state;
    if (std::exchange(tapped, false) || down)
        state = before == none || before == released ? justPressed : pressed;
    else
        state = before == justReleased || before == released ? released : justReleased;
    return state != before;
}

// What a table has under a name, or what was never touched.
template <class Key, class Value>
static const Value& in(const std::map<Key, Value>& table, const Key& name) {
    // Static, so that the reference outlives the call and a nested call can search an empty table.
    // Asking thus adds no button that update() would then advance.
    static const Value untouched{};
    const auto found = table.find(name);
    return found == table.end() ? untouched : found->second;
}

// --- Keys and controllers

// "Gamepad 2" is the second one.
static int indexOf(const std::string& device) {
    // A device of neither kind stays 1, as does one without a number after the word, for which
    // atoi gives 0.
    int index = 1;
    for (const std::string name : {"Gamepad ", "Joystick "})
        if (const auto at = device.find(name); at != device.npos)
            index = std::max(1, std::atoi(device.c_str() + at + name.size()));
    return index;
}

Input::Input(Core& pendrel) : System("input"), pendrel(pendrel) {
    pendrel.stage.onKey = [this](const stage::Key& key) {
        setKeyPhase(key.name, key.down, indexOf(key.device));
    };
    pendrel.stage.onAxis = [this](const stage::Axis& axis) {
        setAxisValue(axis.number, axis.value, indexOf(axis.device));
    };
    pendrel.stage.onStroke = [this](stage::Point by) { stroke(by); };
}
// The handlers hold this object, so they must not outlast it on the stage.
Input::~Input() { pendrel.stage.onKey = {}, pendrel.stage.onAxis = {}, pendrel.stage.onStroke = {}; }

void Input::update(double) {
    // Phases still arrive while disabled, so a released button tapped in the meantime becomes
    // justPressed at the first update after enable().
    if (!isEnabled) return;
    std::vector<InputEvent> changes;  // told when all is up to date
    for (auto& [index, all] : buttons)
        for (auto& [name, button] : all)
            if (button.advance()) changes.push_back({name, button.state, index});
    // Sent outside the loops, so that a listener may call clearStates() or touch a new button
    // without upsetting them.
    for (const auto& change : changes) pendrel.events.send(change);
}

void Input::setKeyPhase(const std::string& key, bool down, int index) {
    // With "space" added for "jump", only the button "jump" changes; asking for "space" finds an
    // untouched one.
    for (const auto& action : actions.of(key)) buttons[index][action].setPhase(down);
}

ButtonState Input::getButtonState(const std::string& action, int index) const {
    return in(in(buttons, index), action).state;
}

bool Input::getKeyPhase(const std::string& action, int index) const {
    return in(in(buttons, index), action).down;
}

void Input::setButtonState(const std::string& action, ButtonState state, int index) {
    // The phase stays as it is, so the next update goes on from there: pressed, with nothing held,
    // becomes justReleased. The event goes out even if the state was the same.
    buttons[index][action].state = state;
    pendrel.events.send(InputEvent{action, state, index});
}

void Input::setAxisValue(int axis, double value, int index) {
    constexpr double deadZone = .15;
    // Values beyond the dead zone are kept unscaled: .1 becomes 0, but .2 stays .2.
    values[index][axis] = std::abs(value) > deadZone ? value : 0;
}

double Input::getAxisValue(int axis, int index) const { return in(in(values, index), axis); }
double Input::getAxisValue(const std::string& axis, int index) const {
    return getAxisValue(in(axes, axis), index);  // there is no axis 0
}

double Input::getAxisDistance(const std::string& axis1, const std::string& axis2, int index) const {
    // Axes at .6 and .8 give 1; a stick that reaches 1 on both gives about 1.41.
    return std::hypot(getAxisValue(axis1, index), getAxisValue(axis2, index));
}

std::optional<double> Input::getAxisAngle(const std::string& horizontal, const std::string& vertical,
                                          int index) {
    auto& last = lastValues[index];
    stage::Point way{getAxisValue(horizontal, index), getAxisValue(vertical, index)};
    // After a call at (.6, -.3), a reading of (.8, 0) counts as (.8, -.3). Values are remembered
    // by this method alone, and only once neither is 0, so the first answer needs both axes out of
    // the dead zone in one call.
    if (way.x == 0) way.x = last[horizontal];
    if (way.y == 0) way.y = last[vertical];
    if (way.x == 0 || way.y == 0) return {};
    last[horizontal] = way.x, last[vertical] = way.y;
    return Maths::angleBetweenVectors({0, 0}, way);
}

void Input::stroke(stage::Point by) {
    constexpr double far = 100;
    // Sideways is tested first, so (150, 300) is "right"; a stroke of at most 100 either way, such
    // as (40, -20), is "buttonA".
    const std::string key = by.x < -far   ? "left"
                            : by.x > far  ? "right"
                            : by.y < -far ? "up"
                            : by.y > far  ? "down"
                                          : "buttonA";
    setKeyPhase(key, true);
    // A stroke brings no release of its own, so the key is let go after a while.
    pendrel.timer.startTimer(pendrel, 50ms, [this, key] { setKeyPhase(key, false); });
}

// --- The mouse

Mouse::Mouse(Core& pendrel) : System("mouse"), pendrel(pendrel) {
    // Left at none, idle buttons would become justReleased in the first update and send events
    // without any press.
    for (const char* button : {"primary", "secondary", "middle"}) buttons[button].state = released;
    pendrel.stage.onPointer = [this](const stage::Pointer& pointer) {
        setPosition(pointer.at);
        setButtonPhase("primary", pointer.primary);
        setButtonPhase("secondary", pointer.secondary);
        setButtonPhase("middle", pointer.middle);
    };
}
Mouse::~Mouse() { pendrel.stage.onPointer = {}; }

void Mouse::update(double) {
    std::vector<MouseEvent> changes;
    for (auto& [name, button] : buttons)
        if (button.advance()) changes.push_back({name, button.state, position});
    for (const auto& change : changes) pendrel.events.send(change);
}

void Mouse::setButtonPhase(const std::string& button, bool down) {
    // The handler reports three buttons each time, mostly unchanged. Without this check, one that
    // is up would create its actions' buttons in state none, and the next update would tell of
    // their release.
    if (buttons[button].down == down) return;
    buttons[button].setPhase(down);
    // Unlike a key, a mouse button changes under its own name as well as under those of its
    // actions.
    for (const auto& action : actions.of(button)) buttons[action].setPhase(down);
}

ButtonState Mouse::getButtonState(const std::string& button) const { return in(buttons, button).state; }
bool Mouse::getButtonPhase(const std::string& button) const { return in(buttons, button).down; }

void Mouse::setButtonState(const std::string& button, ButtonState state) {
    if (getButtonState(button) == state) return;
    buttons[button].state = state;
    pendrel.events.send(MouseEvent{button, state, position});
}

void Mouse::setPosition(stage::Point at) {
    position = at;
    if (auto* cursor = pendrel.find<Cursor>()) cursor->setPosition(at);
}

void Mouse::show(bool seen) {
    if (pendrel.stage.showCursor) pendrel.stage.showCursor(seen);
}

}  // namespace pendrel
