// Echoes: people of lamplight who once were here do for a moment what they did then. Seen once, on the first
// visit. Until it is over, no exit, arrow or home button leads away.
//
//     s.background();
//     appear(s, {"act2_3_echosmashseen", "echo_01", 1300ms, 3400ms,
//                {{"scene302_echoanim__sheet", 24, 2500ms}}});
//
// The pictures are made with art/kit/echo.inc, which tells how.
#pragma once

#include <vector>

#include "game_screen/screen.h"

namespace game {

struct Echo {
    std::string_view sheet;
    int frames;
    Time length;  // of all frames; the last one stays
    Time begins = 900ms;
    double brightest = 1;
    Time brightens = 200ms;
};

struct Apparition {
    SaveKey seen;
    SoundName sound;
    Time heard, ends;  // all times count from the arrival
    std::vector<Echo> echoes;
};

void appear(Screen& s, const Apparition& apparition);

}  // namespace game
