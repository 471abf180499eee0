#include "game_screen/line_ends.h"

#include <algorithm>
#include <cmath>
#include <string_view>

namespace game {

// How far from its best place a reader would rather let a line end than there: nobody minds it after a pause,
// but nobody wants it within a word. Chinese and Japanese have no blanks; there, words end with the small
// signs of grammar.
static double reluctance(std::string_view before, std::string_view after, double pause) {
    for (const std::string_view mark : {". ", ", ", "? ", "! ", "。", "，", "、", "？", "！"})
        if (before.ends_with(mark)) return -pause;
    if (before.ends_with(' ')) return 0;
    constexpr std::string_view grammar = "はがをにでともへのてたなるらばくや的了着", katakana = "゠",
                               ideographs = "一", rest = "\uE000";
    const auto last = before.substr(before.size() - std::min<std::size_t>(before.size(), 3));
    if (after < katakana || after >= rest) return 1;
    if (grammar.find(last) != grammar.npos) return 0;
    return after >= ideographs && last >= ideographs && last < rest ? .2 : 1;
}

std::string inLines(const std::string& text, int lines, double pause) {
    std::string broken = text;
    std::size_t end = text.size();
    for (int line = lines - 1; line > 0; --line) {
        std::size_t best = 0;
        double least = 1;
        for (std::size_t at = 1; at < end; ++at) {
            const auto [before, after] =
                std::pair(std::string_view(text).substr(0, at), std::string_view(text).substr(at));
            const double cost = std::abs(double(at) / double(text.size()) - double(line) / lines) +
                                reluctance(before, after, pause);
            if (cost < least) least = cost, best = at;
        }
        if (!best) return text;
        if (text[best - 1] == ' ')
            broken[best - 1] = '\n';
        else
            broken.insert(best, 1, '\n');
        end = best;
    }
    return broken;
}

}  // namespace game
