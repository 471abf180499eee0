// What everything on the shutdown console's black glass is drawn with.
#pragma once

#include "game_screen/game.h"
#include "puzzles/monitor_letters.h"

namespace game {

using stage::Align;
using stage::Colour;

constexpr Colour rgb(int red, int green, int blue, double alpha = 1) {
    return {red / 255., green / 255., blue / 255., alpha};
}
inline constexpr Colour paleCyan = rgb(173, 240, 253), paleRed = rgb(245, 205, 201),
                        paleGreen = rgb(188, 250, 209), alarmRed = rgb(255, 50, 50);

// Letters whose height is a part of the console's width.
inline stage::TextStyle glassLetters(const Screen& s, double part, Align align, Colour colour = paleCyan) {
    auto style = monitorLetters(s.game.texts, s.inner.width / part, align, s.inner.width / 900);
    style.colour = colour;
    return style;
}

// Fills the box as well as it can, at the height of its middle. What is too long breaks, and then shrinks.
inline stage::Text& write(const Screen& s, stage::Group& on, std::string words, const Box& box, double part,
                          Align align = Align::centre, Colour colour = paleCyan) {
    auto style = glassLetters(s, part, align, colour);
    style.wrap = box.width;
    auto& text = on.add<stage::Text>(std::move(words), style);
    text.fitInto(box.width, box.height);
    text.anchorX = 0;
    text.x = box.left, text.y = box.middle().y;
    return text;
}

inline stage::Rectangle& panel(const Screen& s, stage::Group& on, const Box& box, Colour fill, Colour edge) {
    auto& panel = on.add<stage::Rectangle>(box, fill);
    panel.line = s.inner.width / 800, panel.stroke = edge;
    return panel;
}

}  // namespace game
