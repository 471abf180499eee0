// Things that never rest: firelight, blinking lamps, a trembling needle. They end with whoever runs them.
#pragma once

#include <optional>
#include <vector>

#include "game_screen/game.h"

namespace game {

inline Script flicker(Screen& s, stage::Object& shadow, double deepest) {
    for (;;) {
        shadow.alpha = s.game.stage.random(0, deepest);
        co_await 60ms;
    }
}

// A shadow over all that stands there so far, never the same for long.
inline stage::Object& firelight(Screen& s, double deepest) {
    auto& shadow = s.group.add<stage::Rectangle>(s.inner, stage::black);
    shadow.name = "firelight";
    shadow.alpha = 0;
    shadow.run(flicker(s, shadow, deepest));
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
    for (;;) {
        for (const auto& lit : row) {
            for (const auto& id : row) s[id].fadeTo(id == lit ? bright : dim, step);
            co_await step;
        }
        s[row.back()].fadeTo(dim, step);
        co_await rest;
    }
}

// Two pictures of one needle that show by turns, never for the same time.
inline Script twitch(Screen& s, std::string one, std::string other, Time from, Time to) {
    for (bool first = false;; first = !first) {
        s[one].alpha = first, s[other].alpha = !first;
        co_await s.random(from, to);
    }
}

// needle.run(swing(needle, 358.6, 359.9))
inline Script swing(stage::Object& needle, double from, double to, Time length = 600ms) {
    for (;;) {
        co_await needle.turnTo(from, length, Ease::inOutQuad);
        co_await needle.turnTo(to, length, Ease::inOutQuad);
    }
}

}  // namespace game
