// Which screen lies behind which.
#pragma once

#include <optional>
#include <string_view>

namespace game {

class Game;

// "scene4to5" leads to 5; nothing for a name of another form.
constexpr std::optional<int> exitTarget(std::string_view name) {
    const auto to = name.find("to");
    if (!name.starts_with("scene") || to == std::string_view::npos) return {};
    int target = 0;
    for (char digit : name.substr(to + 2)) {
        if (digit < '0' || digit > '9') return {};
        target = target * 10 + (digit - '0');
    }
    return target > 0 ? std::optional(target) : std::nullopt;
}

// The way back from the shown screen: its sounds, its conditions and the screen change.
void leaveByBackArrow(Game& game);

}  // namespace game
