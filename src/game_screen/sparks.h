// Loose wires: a flash that lights up, fades and comes again.
#pragma once

#include "game_screen/screen.h"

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
        flash->alpha = how.bright;
        if (onFlash) onFlash();
        flash->after(how.holds, [flash, how] { flash->fadeTo(how.dark, how.fades); });
        co_await s.random(how.pauseFrom, how.pauseTo);
    }
}

}  // namespace game
