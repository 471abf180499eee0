/*
 * Keeps the tree of displayed things: where each stands, how it leaves, and how a group draws its
 * children. Positions compose from the root downwards, each object's toParent being multiplied
 * onto its parent's toStage. The order of `children` is the order of drawing, so the last is on
 * top, and toFront and toBack move an object within it. A child belongs to that list until remove
 * ends it and hands it to the stage.
 */
#include "stage/object.h"

#include <algorithm>

#include "stage/painter.h"
#include "stage/stage.h"

namespace stage {

Object::Object(Group& parent) : Owner(parent.clock), stage(parent.stage), parent(&parent) {}
Object::Object(Stage& stage) : Owner(stage.clock), stage(stage), parent(nullptr) {}

void Object::place(const Box& box) {
    anchorX = anchorY = 0;
    x = box.left, y = box.top, width = box.width, height = box.height;
}

Box Object::box() const {
    const double w = width * scaleX, h = height * scaleY;
    return {x - anchorX * w, y - anchorY * h, w, h};
}

Affine Object::toParent() const {
    // Applied from right to left: the anchor goes to the origin first, so scaling and turning
    // happen about it.
    return Affine::move(x, y) * Affine::turn(rotation) * Affine::scale(scaleX, scaleY) *
           Affine::move(-anchorX * width, -anchorY * height);
}

Affine Object::toStage() const { return parent ? parent->toStage() * toParent() : toParent(); }

Point Object::fromStage(Point at) const {
    const Affine out = toStage();
    return out.invertible() ? out.inverse()(at) : Point{};
}

Time Object::fadeTo(double to, Time length, Ease ease, Clock::Action done) {
    return animate(&Object::alpha, to, length, ease, std::move(done));
}

Time Object::moveTo(double toX, double toY, Time length, Ease ease, Clock::Action done) {
    animate(&Object::x, toX, length, ease);
    // Only one of the two carries `done`, or it would run twice.
    return animate(&Object::y, toY, length, ease, std::move(done));
}

Time Object::turnTo(double degrees, Time length, Ease ease, Clock::Action done) {
    return animate(&Object::rotation, degrees, length, ease, std::move(done));
}

static auto placeOf(const Object& object) {
    auto& siblings = object.parent->children;
    return std::ranges::find_if(siblings, [&](const auto& o) { return o.get() == &object; });
}

void Object::toFront() {
    if (ended()) return;
    std::rotate(placeOf(*this), placeOf(*this) + 1, parent->children.end());
}

void Object::toBack() {
    if (ended()) return;
    const auto place = placeOf(*this);
    std::rotate(parent->children.begin(), place, place + 1);
}

void Object::remove() {
    if (ended() || !parent) return;
    endTree();
    const auto place = placeOf(*this);
    // Moved out before the slot is erased, which would otherwise destroy the object during its own
    // call.
    stage.bury(std::move(*place));
    parent->children.erase(place);
}

bool Object::covers(Point p) const { return p.x >= 0 && p.y >= 0 && p.x <= width && p.y <= height; }

Group::Group(Stage& stage) : Object(stage) {}

Object* Group::find(std::string_view wanted) const {
    const auto found =
        std::find_if(children.rbegin(), children.rend(), [&](const auto& c) { return c->name == wanted; });
    return found == children.rend() ? nullptr : found->get();
}

void Group::clear() {
    while (!children.empty()) children.back()->remove();
}

void Group::endTree() {
    for (auto& child : children) child->endTree();
    Object::endTree();
}

// A fading group draws its children at full alpha and has the result faded as a whole; the inner
// call gets alpha 1 and so passes the first test.
void Group::draw(Painter& painter, const Affine& toStage, double alpha) {
    // What lies covered would shine through if each thing faded by itself.
    if (alpha < 1 && children.size() > 1)
        return painter.fade(alpha, [&] { Group::draw(painter, toStage, 1); });
    if (clips) painter.pushClip(toStage, width, height);
    // A shade at alpha 1 has a `seen` of 0 and is skipped; prepared children are drawn even then,
    // unless the group is frozen.
    for (auto& child : children)
        if (const double seen = std::max(0., child->seen()); seen > 0 || (child->isPrepared && !frozen))
            child->draw(painter, toStage * child->toParent(), alpha * seen);
    if (clips) painter.pop();
}

}  // namespace stage
