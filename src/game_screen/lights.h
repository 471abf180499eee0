// Things that never rest: firelight, blinking lamps, a trembling needle. They end with whoever runs them.
#pragma once

#include <cmath>
#include <optional>
#include <vector>

#include "game_screen/game.h"

namespace game {

// Lamps flicker in this beat. What else changes slowly keeps to it: each change paints the screen anew.
constexpr Time beat = 70ms;

inline Script flicker(Screen& s, stage::Object& shadow, double deepest, Time step) {
    for (;;) {
        shadow.alpha = s.game.stage.random(0, deepest);
        co_await step;
    }
}

// A shadow over all that stands there so far, never the same for long.
inline stage::Object& firelight(Screen& s, double deepest, Time step = 60ms) {
    auto& shadow = s.group.add<stage::Rectangle>(s.inner, stage::black);
    shadow.name = "firelight";
    shadow.alpha = 0;
    shadow.run(flicker(s, shadow, deepest, step));
    return shadow;
}

struct Blinking {
    Time from, to, fades;  // from one switch to the next
    double bright = 1;
    std::optional<SoundName> on = {}, off = {};
};

// Lamps that switch together: s.run(blink(s, {"lamp"}, {200ms, 500ms, 50ms}))
inline Script blink(Screen& s, std::vector<std::string> lamps, Blinking how) {
    for (;;) {
        const bool shone = s[lamps.front()].alpha >= .1;
        if (const auto sound = shone ? how.off : how.on) s.play(*sound);
        for (const auto& id : lamps) s[id].fadeTo(shone ? 0 : how.bright, how.fades);
        co_await s.random(how.from, how.to);
    }
}

// A light that runs along a row: each rises while the one before it falls, and then the row rests.
inline Script chase(Screen& s, std::vector<std::string> row, Time step, Time rest, double dim,
                    double bright) {
    const double parts = std::round(step / beat);
    for (const auto& id : row) s[id].alpha = dim;
    for (;;) {
        for (std::size_t lit = 0; lit <= row.size(); ++lit)
            for (int part = 1; part <= parts; ++part) {
                if (lit < row.size()) s[row[lit]].alpha = std::lerp(dim, bright, part / parts);
                if (lit > 0) s[row[lit - 1]].alpha = std::lerp(bright, dim, part / parts);
                co_await beat;
            }
        co_await (rest - step);  // the last light has gone out meanwhile
    }
}

// Two pictures of one needle that show by turns, never for the same time.
inline Script twitch(Screen& s, std::string one, std::string other, Time from, Time to) {
    for (bool first = false;; first = !first) {
        s[one].alpha = first, s[other].alpha = !first;
        co_await s.random(from, to);
    }
}

// As turnTo, for what turns so slowly that nobody sees the steps.
inline Script turnInSteps(stage::Object& thing, double to, Time length, Ease ease, Time step) {
    const double from = thing.rotation, steps = std::round(length / step);
    for (int i = 1; i <= steps; ++i) {
        co_await step;
        thing.rotation = std::lerp(from, to, eased(ease, i / steps));
    }
}

// needle.run(swing(needle, 358.6, 359.9))
inline Script swing(stage::Object& needle, double from, double to) {
    for (;;) {
        co_await turnInSteps(needle, from, 600ms, Ease::inOutQuad, 60ms);
        co_await turnInSteps(needle, to, 600ms, Ease::inOutQuad, 60ms);
    }
}

}  // namespace game
