// Keys that each open one door and are used up.
#pragma once

#include "game_screen/screen.h"

namespace game {

// With the key in hand, which fits.
inline void unlock(Screen& s, SaveKey door, SoundName sound) {
    s.consume();
    s.play(sound);
    s.save(door, "unlocked");
    s.remark("The key fits", 2400ms);
    s.followUp("I should see what's behind the door I unlocked");
}

}  // namespace game
