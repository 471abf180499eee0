// Something that lies loose and is moved by hand: a card, a chip. Its picture and its shadow stand in frames
// of one size, wider than the thing; a finger takes hold of the thing alone.
#pragma once

#include "game_screen/screen.h"

namespace game {

struct LoosePiece {
    // The frame is square; both sizes are in widths of the close-up.
    LoosePiece(Screen& s, stage::Group& on, std::string_view name, std::string_view file,
               std::string_view shadowFile, double frame, Point size)
        : whole(on.add<stage::Group>()),
          shadow(whole.add<stage::Picture>(s.file(shadowFile), centred(s, {frame, frame}))),
          grip((whole.add<stage::Picture>(s.file(file), centred(s, {frame, frame})),
                whole.add<stage::Rectangle>(centred(s, size)))) {
        grip.name = name;
    }
    void lie(Point at) { whole.x = at.x, whole.y = at.y; }
    Point at() const { return {whole.x, whole.y}; }

    stage::Group& whole;  // its origin is the middle of the thing
    stage::Picture& shadow;
    stage::Rectangle& grip;

  private:
    static Box centred(const Screen& s, Point size) {
        const Point across = size * s.inner.width;
        return {-across.x / 2, -across.y / 2, across.x, across.y};
    }
};

}  // namespace game
