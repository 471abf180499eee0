/*
 * Keeps an object's place in its visual when it has one, and in fields of its own when not.
 * Actions are remembered by the frame they were done on, and their age is counted from there. A
 * scan casts rays from that place and tests each against the boxes of the other objects' visuals.
 */
#include "framework/toolbox/game_object.h"

#include <algorithm>

#include "framework/core.h"
#include "stage/things.h"

namespace pendrel {

using stage::Point;

GameObject::GameObject(Core& pendrel, stage::Object* seen)
    : Owner(pendrel.clock), id(Utils::generateUUID()), pendrel(pendrel) {
    if (seen) visual = *seen;
}

GameObject::~GameObject() {
    // Drawn rays stay on the stage until the next scan, or until the object goes.
    for (const auto& line : lines)
        if (line) line->remove();
    if (visual) visual->remove();
}

void GameObject::setPosition(double x, double y) {
    (visual ? visual->x : own.x) = x;
    (visual ? visual->y : own.y) = y;
}

void GameObject::setRotation(double degrees) { (visual ? visual->rotation : ownRotation) = degrees; }

std::optional<int> GameObject::getFrameActionWasPerformedOn(const std::string& action) const {
    const auto found = performed.find(action);
    return found == performed.end() ? std::nullopt : std::optional(found->second);
}

std::optional<int> GameObject::getFramesSinceActionWasPerformed(const std::string& action) const {
    const auto then = getFrameActionWasPerformedOn(action);
    // Flagged on frame 25 and asked on frame 40, this gives 15. Nothing means it was never done,
    // while 0 means on this very frame.
    return then ? std::optional(frames - *then) : std::nullopt;
}

void GameObject::fireEvent(const std::string& name) { pendrel.events.send(GameEvent{name, *this}); }

// --- Looking around

// Whether a line on the stage meets an object's box.
static bool meets(const stage::Object& object, Point from, Point to) {
    // In the object's own coordinates its box runs from 0 to its width and height, even when it is
    // turned or scaled.
    const Point start = object.fromStage(from), way = object.fromStage(to) - start;
    double enter = 0, leave = 1;  // how far along the line it is inside
    const auto within = [&](double at, double by, double size) {
        // A line that runs along this axis never crosses its borders, and dividing by 0 would
        // spoil the sums below.
        if (by == 0) return at >= 0 && at <= size;
        // From -50, going 100, past a size of 20: inside from .5 to .7 of the way. The second axis
        // narrows the same span, and an empty span is a miss.
        const double a = -at / by, b = (size - at) / by;
        enter = std::max(enter, std::min(a, b)), leave = std::min(leave, std::max(a, b));
        return enter <= leave;
    };
    return within(start.x, way.x, object.width) && within(start.y, way.y, object.height);
}

std::vector<GameObject*> GameObject::scanForObjects(double distance, double arc, double step, bool draws) {
    for (const auto& line : std::exchange(lines, {}))
        if (line) line->remove();
    stage::Group& space = visual ? *visual->parent : *pendrel.stage.root;
    const Point at{getX(), getY()};
    std::vector<GameObject*> found;
    // An arc of 30 in steps of 10 casts rays at 1, 11 and 21 degrees. A step of 0 casts none.
    for (double turn = 1; turn <= std::abs(arc) && step > 0; turn += step) {
        const double angle = getRotation() + (arc > 0 ? turn : -turn);
        const Point end = at - Maths::vectorFromAngle(angle) * distance;
        if (draws) lines.emplace_back(space.add<stage::Line>(std::vector{at, end}, 1, stage::white));
        const stage::Affine out = space.toStage();
        // A ray does not stop at the first object, and one met by several rays is listed once for
        // each.
        for (GameObject* other : pendrel.getGameObjects())
            if (other != this && other->visual && meets(*other->visual, out(at), out(end)))
                found.push_back(other);
    }
    return found;
}

}  // namespace pendrel
