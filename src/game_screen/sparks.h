// Loose wires: a flash that lights up, fades and comes again.
#pragma once

#include <algorithm>
#include <cmath>

#include "game_screen/lights.h"

namespace game {

struct Sparks {
    Time first{1400};             // after the player arrives
    double bright = 1, dark = 0;  // how strong the flash is, and what is left of it
    Time holds{200}, fades{500};
    Time pauseFrom{1500}, pauseTo{2400};  // from flash to flash
};

// s.run(sparkle(s, s.picture("spark"), {})): it ends with the screen, and when its picture is removed.
inline Script sparkle(Screen& s, stage::Object& picture, Sparks how, std::function<void()> onFlash = {}) {
    const stage::Ref<stage::Object> flash = picture;
    for (co_await how.first; flash;) {
        if (onFlash) onFlash();
        const Time pause = s.random(how.pauseFrom, how.pauseTo);
        for (Time lit{0}; lit < pause && flash; lit += beat) {
            const double faded = std::clamp((lit - how.holds) / how.fades, 0., 1.);
            flash->alpha = std::lerp(how.bright, how.dark, faded);
            co_await beat;
        }
    }
}

}  // namespace game
