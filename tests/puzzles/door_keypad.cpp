#include "puzzles/door_keypad.h"

#include <gtest/gtest.h>

#include "../game_screen/small_game.h"
#include "stage/sound.h"

namespace game {

// Its lamps, and the door behind the player's back, are all that tells whether a number was right.
TEST(DoorKeypad, IsRedOrGreenAndOnlyAnOpenDoorIsHeard) {
    for (const bool right : {false, true}) {
        SmallGame small{[](Screen& s) {
            if (s.number == 103) s.open<MaintenanceKeypad>();
        }};
        small.game->change(103);
        small.stage.step(1s);
        Screen& s = *small.game->screen();
        const std::string code = s.closeUp->code();
        for (const char digit : right ? code : code.substr(1)) small.tap(std::string("button_") + digit);
        small.tap("button_arrow");
        EXPECT_EQ(s["greenlight"].alpha, right);
        EXPECT_EQ(s["redlight"].alpha, !right);

        small.stage.step(2400ms);  // until the signal has faded away
        ASSERT_FALSE(small.stage.sound->isPlaying(1));
        small.game->goBack();
        EXPECT_EQ(small.stage.sound->isPlaying(1), right);
    }
}

}  // namespace game
