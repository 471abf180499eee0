#include "game_screen/apparition.h"

#include "game_screen/game.h"

namespace game {

static void appear(Screen& s, const Echo& echo, Time ends) {
    auto& people = s.sprite(echo.sheet, echo.sheet, {Sequence::range(1, echo.frames, echo.length)});
    people.alpha = 0;
    // Their first frames brighten in steps that would show, and their last ones grow pale so.
    const Time steps = 4 * echo.length / echo.frames;
    people.after(echo.begins, [&people, to = echo.brightest, length = echo.brightens + steps] {
        people.play();
        people.fadeTo(to, length);
    });
    people.after(echo.begins + .75 * echo.length,
                 [&people, length = .17 * echo.length] { people.fadeTo(0, length); });
    people.after(ends, [&people] { people.remove(); });
}

// They are light: meanwhile the room is darker, so that they show before pale walls too.
static void darken(Screen& s, Time ends) {
    auto& dusk = s.group.add<stage::Rectangle>(s.inner, stage::black);
    dusk.alpha = 0;
    dusk.after(500ms, [&dusk] { dusk.fadeTo(.45, 700ms); });
    dusk.after(ends - 500ms, [&dusk] { dusk.fadeTo(0, 900ms); });
}

void appear(Screen& s, const Apparition& apparition) {
    if (!s.is(apparition.seen, "no")) return;
    s.save(apparition.seen, "yes");
    s.lockFor(apparition.ends);
    s.play(apparition.sound, apparition.heard);
    darken(s, apparition.ends);
    for (const auto& echo : apparition.echoes) appear(s, echo, apparition.ends);
}

}  // namespace game
