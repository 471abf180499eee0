// The panel beside the dumbwaiter's hatch, alike on both floors. Its lid swings over either the dials or the
// call buttons.
#pragma once

#include "game_screen/screen.h"

namespace game {

// The lid, its moving pictures and the finer one where it rests open.
inline SeenSprite& addPanelLid(Screen& s, SaveKey lid, std::string_view sheet) {
    auto& moving =
        s.sprite("lid", sheet,
                 {{"open", {1, 2, 3, 4, 5, 6, 7, 8}, 500ms}, {"closed", {8, 7, 6, 5, 4, 3, 2, 1}, 500ms}});
    moving.showFrame(s.is(lid, "open") ? 8 : 1);
    s.picture("open").when([&moving] { return moving.frame() == 8; });
    return moving;
}

inline void swingPanelLid(Screen& s, SaveKey lid, std::string_view to, SoundName sound, Time delay) {
    s.lockFor(s.sprite("lid").play(to));
    s.play(sound, delay);
    s.save(lid, to);
}

}  // namespace game
