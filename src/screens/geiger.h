// The Geiger counter and the four things that it is held to; its dial is drawn by art/kit/geiger.inc.
#pragma once

#include "game_screen/lights.h"

namespace game {

// The way to the counter's close-up: whoever has once held the counter to the thing may look again without.
//     s.dropTarget("scene284to286", [](Screen& s) { scan(s, 286, "act2_3_barrel_scanned", "..."); });
inline void scan(Screen& s, int closeUp, SaveKey scanned, std::string_view english,
                 Time length = usualRemark) {
    if (!s.is(scanned, "yes") && !s.uses("item_geigercounter")) return s.remark(english, length);
    s.save(scanned, "yes");
    s.keep();
    s.go(closeUp);
}

// Something that hardly radiates: it answers only to the counter.
inline bool faintTick(Screen& s) {
    if (!s.uses("item_geigercounter")) return false;
    s.keep();
    s.play("geiger_02");
    s.remark("Only a faint tick. A full barrel would be louder");
    return true;
}

// The same, with a remark for those who don't measure.
inline Screen::Handler emptyBarrel(std::string_view english, Time length = usualRemark) {
    return [text = std::string(english), length](Screen& s) {
        if (!faintTick(s)) s.needs(text, length);
    };
}

// The whole close-up: the counter ticks, as fast as the place deserves, before its trembling needle is seen.
inline void showGeigerCounter(Screen& s, SoundName ticking, double deepestShadow = .035) {
    s.ambience("RoomAmbience");
    s.loop(ticking);
    s.background();
    s.picture("dial1");
    s.picture("dial2");
    s.run(twitch(s, "dial1", "dial2", 50ms, 200ms));
    firelight(s, deepestShadow);
}

}  // namespace game
