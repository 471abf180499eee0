// The three pieces of the red pipe lie in three places; the first one found tells that there are more.
#pragma once

#include "game_screen/screen.h"

namespace game {

inline void takePipe(Screen& s, SaveKey key, Item item, SoundName sound) {
    bool isFirst = true;
    for (SaveKey other : {SaveKey("pipe1"), SaveKey("pipe2"), SaveKey("pipe3")})
        if (!(other == key) && !s.is(other, "no")) isFirst = false;
    if (isFirst)
        s.take(key, item, sound, "It's a piece of a pipe, the other parts must be around here somewhere",
               3900ms);
    else
        s.take(key, item, sound, "Picked up a pipe piece", 3500ms);
}

}  // namespace game
