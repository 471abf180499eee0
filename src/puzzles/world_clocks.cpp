/*
 * Keeps four clocks running from the device's local time, each with its fixed lead over the first.
 * showWorldClocks() collects the sixteen digit sprites and hands them to a script that sets them
 * again every ten seconds, with current or without.
 */
#include "puzzles/world_clocks.h"

#include <array>
#include <ctime>

namespace game {

// New York keeps the device's time; Tokyo, London and Moscow follow.
constexpr std::array hoursAhead{0, 1, 5, 7};

std::string clockTime(int hour, int minute) {
    // The leading 1 keeps the zeros and is then cut off: 21:07 gives 10907, so "0907". Hours past
    // 23 wrap as well: 30 becomes 6, and 0 becomes 12.
    return std::to_string(10000 + ((hour + 11) % 12 + 1) * 100 + minute).substr(1);
}

// The array is taken by value because the script goes on after showWorldClocks() has returned and
// its own array is gone.
static Script runClocks(std::array<std::array<stage::Sprite*, 4>, 4> clocks) {
    for (;;) {
        const std::time_t now = std::time(nullptr);
        const std::tm time = *std::localtime(&now);
        for (std::size_t c = 0; c < clocks.size(); ++c) {
            const std::string digits = clockTime(time.tm_hour + hoursAhead[c], time.tm_min);
            for (std::size_t d = 0; d < digits.size(); ++d) clocks[c][d]->showFrame(digits[d] - '0' + 1);
            // A leading zero is made invisible, so 9:07 does not show as 09:07.
            clocks[c][0]->alpha = digits[0] != '0';
        }
        co_await 10s;
    }
}

void showWorldClocks(Screen& s) {
    std::array<std::array<stage::Sprite*, 4>, 4> clocks;
    for (int c = 0; c < 4; ++c)
        for (int d = 0; d < 4; ++d) {
            const std::string id = "time" + std::to_string(c + 1) + "_" + std::to_string(d + 1);
            auto& digit = s.digit(id);
            digit.when("extensioncord", "placed");
            clocks[c][d] = &digit;
        }
    s.run(runClocks(clocks));
}

}  // namespace game
