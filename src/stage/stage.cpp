/*
 * Leads touches, clicks and clock steps through the display tree and closes the turn after them.
 * Input looks up what lies under a point, topmost first, and tells the listeners there until one
 * returns true or a frozen object stops the search. A press leaves an entry in `touches`, without
 * which drag and release do nothing. New scenes wait for endTurn, so a listener can ask for one
 * while its own still stands.
 */
#include "stage/stage.h"

#include <algorithm>

#include "stage/alert.h"
#include "stage/device.h"
#include "stage/hand.h"
#include "stage/images.h"
#include "stage/sound.h"
#include "stage/text.h"

namespace stage {

// Nothing is laid out for a window that is higher than this.
constexpr double leastAspect = 4 / 3.;

Stage::Stage(Settings settings)
    : device(std::make_unique<Device>(settings)),
      images(std::make_unique<Images>(settings.assets)),
      fonts(std::make_unique<Fonts>(settings.assets + "/fonts")),
      sound(std::make_unique<Sound>(clock, settings)),
      root(std::make_unique<Group>(*this)),
      chance(settings.seed ? settings.seed : std::random_device{}()) {
    fingers = device->hasFingers();
    resize(settings.windowWidth, settings.windowHeight);
    alerts = std::make_unique<Alerts>(*this);
}

Stage::~Stage() {
    current.reset();
    alerts.reset();
    root->clear();
}

void Stage::resize(double width, double height) {
    window = {width, height};
    current ? refit() : takeShape();
    endTurn();
}

static double shapeOf(Point window) { return std::max(window.x / window.y, leastAspect); }

// Both sides meet at 1.6, where either gives 800 by 500. A window of 1200 by 600 gets 1000 by 500,
// one of 1200 by 900 gets 800 by 600, and so does any higher one, as shapeOf stops at 4 / 3.
void Stage::takeShape() {
    const double aspect = shapeOf(window);
    contentWidth = aspect >= 1.6 ? 500 * aspect : 800;
    contentHeight = aspect >= 1.6 ? 500 : 800 / aspect;
}

// Each change of size starts the half second again, and a return to the scene's own shape ends the
// wait. If the scene can't restart, another is due or a question is open, it waits once more.
void Stage::refit() {
    refitting.cancel();
    if (std::abs(shapeOf(window) - aspect()) < 1e-9) return;
    refitting = root->after(std::chrono::milliseconds(500), [this] {
        rebuilds = current->mayRestart() && nextScene.empty() && !alerts->isOpen();
        rebuilds ? goTo(currentName) : refit();
    });
}

// Content of 800 by 500 in a window of 1000 by 500 gets scale 1, the smaller of 1.25 and 1, and
// bars of 100 left and right.
Box Stage::placeInWindow() const {
    const double scale = std::min(window.x / contentWidth, window.y / contentHeight);
    const Point size = Point{contentWidth, contentHeight} * scale, corner = (window - size) * .5;
    return {corner.x, corner.y, size.x, size.y};
}

Point Stage::fromWindow(Point pixel) const {
    const Box place = placeInWindow();
    return (pixel - Point{place.left, place.top}) * (contentWidth / place.width);
}

void Stage::step(Time duration) {
    clock.step(duration);
    endTurn();
}

void Stage::endTurn() {
    // The name is taken out first, so a goTo from hide, the maker or show waits for the next turn.
    // The old scene is gone before the new one is made, and also when a name without a maker
    // throws.
    if (!nextScene.empty()) {
        const std::string name = std::exchange(nextScene, {});
        if (current) current->hide();
        current.reset();
        currentName = name;
        takeShape();
        current = makers.at(name)();
        if (!std::exchange(rebuilds, false)) current->show();
    }
    // By index, as an action may add others, which then run in this same turn; a deque leaves the
    // running one in its place when it grows at the end.
    for (std::size_t i = 0; i < turnEnds.size(); ++i) turnEnds[i]();
    while (!removed.empty()) std::exchange(removed, {});  // an end may remove others
}

void Stage::goTo(const std::string& name) { nextScene = name; }

double Stage::random(double from, double to) {
    return from == to ? from : std::uniform_real_distribution(from, to)(chance);
}
int Stage::randomInt(int from, int to) { return std::uniform_int_distribution(from, to)(chance); }

// --- Input

static void collect(const Group& group, Point at, std::vector<Ref<Object>>& found) {
    // What a group holds comes before the group itself. Alpha 0 hides all that it holds, yet the
    // group may still be found when it is hitTestable.
    for (auto child = group.children.rbegin(); child != group.children.rend(); ++child) {
        Object& object = **child;
        const Affine out = object.toParent();
        if (!out.invertible()) continue;
        const Point inside = out.inverse()(at);
        if (auto* inner = dynamic_cast<Group*>(&object)) {
            if (inner->alpha > 0 && (!inner->clips || inner->covers(inside))) collect(*inner, inside, found);
        }
        const bool listens = object.onTap || object.onTouch || object.onMouse;
        if (listens && (object.alpha > 0 || object.hitTestable) && object.covers(inside))
            found.push_back(object);
    }
}

std::vector<Ref<Object>> Stage::under(Point at) const {
    std::vector<Ref<Object>> found;
    const bool inBars = at.x < 0 || at.y < 0 || at.x > contentWidth || at.y > contentHeight;
    if (!inBars) collect(*root, at, found);
    return found;
}

static bool isFrozen(const Object& object) {
    for (const Group* group = object.parent; group; group = group->parent)
        if (group->frozen) return true;
    return false;
}

// A listener may set another in its own place, so it is held while it runs.
template <class Listener, class Event>
static bool tell(Listener listener, const Event& event) {
    return listener && listener(event);
}

// A frozen object isn't asked whether it steps aside: it counts as there and keeps taps from what
// lies below.
static bool isThere(const Object& object) {
    return isFrozen(object) || !object.stepsAside || !object.stepsAside();
}
static bool takesTaps(const Object& object) { return object.onTap && isThere(object); }
static bool takesTouches(const Object& object) { return object.onTouch && isThere(object); }

bool Stage::isPressed(const Object& object) const {
    return std::ranges::any_of(touches,
                               [&](const auto& touch) { return touch.second.pressed.get() == &object; });
}

// A finger hides what it aims at: where nothing answers, it means what lies beside.
static Point aimOf(const Stage& stage, Point at) {
    if (!stage.fingers) return at;
    const auto answers = [](const auto& thing) { return takesTouches(*thing) || takesTaps(*thing); };
    for (Point aim : aims(at))
        if (std::ranges::any_of(stage.under(aim), answers)) return aim;
    return at;
}

Object* Stage::tappable(Point at) const {
    for (const auto& object : under(at))
        if (takesTaps(*object)) return isFrozen(*object) ? nullptr : object.get();
    return nullptr;
}

void Stage::press(Point at, int finger) {
    if (!multitouch && !touches.empty()) return;
    Finger& touch = touches[finger] = Finger{at, false, {}, {}, at};
    const auto reached = under(aimOf(*this, at));
    for (const auto& object : reached)
        if (object && takesTaps(*object)) {
            touch.pressed = object;
            break;
        }
    // Sought apart from the tap, so one object can keep the touch while another gets the tap. A
    // listener may cancel all touches, so the finger is looked up again before its focus is set.
    for (const auto& object : reached) {
        if (!object || !takesTouches(*object)) continue;
        if (isFrozen(*object)) break;
        if (tell(object->onTouch, Touch{Touch::began, at, at, finger})) {
            if (touches.contains(finger)) touches[finger].focus = object;
            break;
        }
    }
    if (!fingers) sendMouse({Mouse::down, at});
    endTurn();
}

void Stage::drag(Point at, int finger) {
    const auto touch = touches.find(finger);
    if (touch == touches.end()) return;
    if (length(at - touch->second.start) > slip) touch->second.dragged = true;
    // A copy, as the listener may end this touch. `last` moves on only when the focus is told:
    // frozen from 10 to 40 and free again at 45, it hears of a step of 35.
    const auto focus = touch->second.focus;
    if (focus && !isFrozen(*focus))
        tell(focus->onTouch, Touch{Touch::moved, at, touch->second.start, finger,
                                   at - std::exchange(touch->second.last, at)});
    if (!fingers) sendMouse({Mouse::move, at});
    endTurn();
}

void Stage::release(Point at, int finger) {
    const auto found = touches.find(finger);
    if (found == touches.end()) return;
    Finger touch = found->second;
    touches.erase(found);  // first, so that the focus is free whatever the listeners do
    if (length(at - touch.start) > slip) touch.dragged = true;
    if (touch.focus) {
        const auto phase = isFrozen(*touch.focus) ? Touch::cancelled : Touch::ended;
        tell(touch.focus->onTouch, Touch{phase, at, touch.start, finger, at - touch.last});
    }
    sendTap(touch.dragged ? at : touch.start, touch);  // a slip doesn't change what is meant
    if (!fingers) sendMouse({Mouse::up, at});
    endTurn();
}

// Who double-clicks means what lay there at first, and not what the first click has brought up.
bool Stage::isRestOfDoubleClick(Point at) {
    // Either click may have slipped.
    const bool again = clock.now() - lastTap.when < doubleClick && length(at - lastTap.at) <= 2 * slip;
    // A swallowed click leaves `lastTap` alone, so a third is still measured from the first. Where
    // the same object still lies there, both clicks count.
    if (again && lastTap.hit && tappable(lastTap.at) != lastTap.on.get()) return true;
    Object* reached = tappable(at);
    lastTap = {at, clock.now(), reached != nullptr, reached ? Ref<Object>(*reached) : Ref<Object>()};
    return false;
}

void Stage::sendTap(Point at, const Finger& touch) {
    if (fingers && touch.dragged) return;
    at = aimOf(*this, at);
    if (isRestOfDoubleClick(at)) return;
    // A finger may tap the topmost at once. A mouse passes over what lies above the object it
    // pressed: with A, B and C under it and B pressed, A is skipped, and C is told only if B
    // returns false.
    bool meant = fingers;
    for (const auto& object : under(at)) {
        if (!object || !takesTaps(*object)) continue;
        // The mouse clicks only what it pressed.
        meant = meant || object.get() == touch.pressed.get();
        if (!meant || isFrozen(*object) || tell(object->onTap, Tap{at})) return;
    }
}

// The map is emptied before anyone is told, so a listener finds none of these touches still held.
// This ends no turn by itself.
void Stage::cancelTouches() {
    const auto cancelled = std::exchange(touches, {});
    for (const auto& [finger, touch] : cancelled)
        if (touch.focus)
            tell(touch.focus->onTouch, Touch{Touch::cancelled, touch.start, touch.start, finger});
}

// Both are needed: `dragged` stops the tap of a finger, and without `pressed` a mouse click
// reaches nothing.
void Stage::noTap(int finger) {
    if (const auto touch = touches.find(finger); touch != touches.end())
        touch->second.pressed = {}, touch->second.dragged = true;
}

void Stage::hover(Point at) {
    if (touches.contains(0)) release(at);  // the button was let go outside the window
    sendMouse({Mouse::move, at});
    endTurn();
}

void Stage::wheel(Point at, double turn) {
    sendMouse({Mouse::wheel, at, turn});
    endTurn();
}

void Stage::escape() {
    if (alerts->isOpen())
        alerts->decline();
    else if (current)
        current->stepBack();
    endTurn();
}

// A listener that returns true, or a frozen one, keeps the event from those below; `stepsAside`
// has no say here.
void Stage::sendMouse(const Mouse& mouse) {
    for (const auto& object : under(mouse.at))
        if (object && object->onMouse && (isFrozen(*object) || tell(object->onMouse, mouse))) return;
}

}  // namespace stage
