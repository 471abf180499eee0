// Letters as monitors show them, in all languages.
#pragma once

#include "memory/texts.h"
#include "stage/text.h"

namespace game {

inline stage::TextStyle monitorLetters(const pendrel::Texts& texts, double size, stage::Align align,
                                       double glow) {
    const bool japanese = texts.language() == "japanese", square = japanese || texts.language() == "chinese";
    return {.font = japanese ? "computer_japanese" : "computer",
            .size = size,
            .align = align,
            .lineSpacing = square ? 1.25 : 1,  // signs that fill their square need air between lines
            .glow = glow};
}

}  // namespace game
