#include "puzzles/bulkhead_keys.h"

#include <gtest/gtest.h>

#include "../game_screen/small_game.h"

namespace game {

struct TwoKeys : testing::Test {
    TwoKeys() {
        small.save.set("bulkheadkey1", "placed_1");
        small.save.set("bulkheadkey2", "placed_2");
        small.game->change(161);
        small.stage.step(1s);
    }
    bool areTurned() const { return small.save.is("bulkheadkeysturned", "yes"); }

    SmallGame small{[](Screen& s) {
        if (s.number == 161) s.open<BulkheadKeys>();
    }};
};

TEST_F(TwoKeys, AreTurnedByTwoFingersInAnyOrder) {
    small.stage.press(small.at("slot2"), 1);
    small.stage.step(3s);  // there is no hurry while the first is held
    EXPECT_FALSE(areTurned());
    small.stage.press(small.at("slot1"), 0);
    EXPECT_TRUE(areTurned());
}

TEST_F(TwoKeys, SpringBackFromOneFinger) {
    for (const auto slot : {"slot1", "slot2", "slot1"}) {
        small.stage.press(small.at(slot), 1);
        small.stage.release(small.at(slot), 1);
        small.stage.step(20ms);
    }
    EXPECT_FALSE(areTurned());
}

TEST_F(TwoKeys, AreTurnedByTheMouseOfATabletOneAfterTheOther) {
    small.tap("slot1");
    small.stage.step(1s);
    small.tap("slot2");
    EXPECT_TRUE(areTurned());
}

// Whatever a finger did before: a push of the button must not leave the pad deaf to the second one.
TEST_F(TwoKeys, AreHeldTogetherAfterThePushOfAButton) {
    small.stage.press(small.at("button"), 0);
    small.stage.press(small.at("slot1"), 1);
    small.stage.release(small.at("slot1"), 1);
    small.stage.release(small.at("button"), 0);
    small.stage.step(1s);
    small.stage.press(small.at("slot1"), 0);
    small.stage.press(small.at("slot2"), 1);
    EXPECT_TRUE(areTurned());
}

}  // namespace game
