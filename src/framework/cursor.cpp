/*
 * Shows the pointer's look through the window when the stage has setCursor, and otherwise as a
 * picture on the stage's root, which the moving methods leave alone while there is none.
 */
#include "framework/cursor.h"

#include "framework/core.h"

namespace pendrel {

Cursor::Cursor(Core& pendrel) : System("cursor"), stage(pendrel.stage) {}

const Cursor::Look* Cursor::get(const std::string& name) const {
    const auto found = looks.find(name);
    return found == looks.end() ? nullptr : &found->second;
}

void Cursor::set(const std::string& name) {
    if (name == current) return;
    current = name;
    if (picture) picture->remove();
    const Look* look = get(name);
    if (stage.setCursor)
        return stage.setCursor(look ? look->picture : "", look ? look->hotSpot : stage::Point());
    // Without a window's cursor an unknown name ends here, with the former picture already taken
    // off the stage.
    if (!look) return;
    picture = stage.root->add<stage::Picture>(look->picture);
    if (look->size) picture->width = look->size->x, picture->height = look->size->y;
}

std::optional<stage::Point> Cursor::getPosition() const {
    if (!picture) return {};
    return stage::Point{picture->x, picture->y};
}

void Cursor::setPosition(stage::Point at) {
    if (!picture) return;
    picture->x = at.x, picture->y = at.y;
    picture->toFront();
}

void Cursor::translate(stage::Point by) {
    // With the picture at (100, 50) and a sensitivity of 2, a step of (10, 0) leads to (120, 50).
    if (picture) setPosition(*getPosition() + by * sensitivity);
}

std::optional<stage::Point> Cursor::getOffset() const {
    if (picture) return stage::Point{picture->width / 2, picture->height / 2};
    const Look* look = get(current);
    return look ? std::optional(look->hotSpot) : std::nullopt;
}

}  // namespace pendrel
