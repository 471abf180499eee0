/*
 * Checks puzzles worked by strokes and cranks: a rack of buttons, a pair of gears, the angle a
 * finger turns through, and a close-up that solves itself. The rack has eight buttons in two
 * columns; at finds the button under a point, and enter presses it if the stroke may go there.
 * What one call leaves behind, such as the button last entered, decides what the next one does.
 */
#include <gtest/gtest.h>

#include "../game_screen/small_game.h"
#include "puzzles/gear_cranks.h"
#include "puzzles/side_door_lock.h"

namespace game {

TEST(ButtonRack, AStrokeGoesFromButtonToNeighbour) {
    struct {
        const char* comment;
        std::vector<int> way;
        const char* left;
    } const strokes[] = {
        {"a button that is entered twice comes up again", {3, 1, 3, 5, 6, 8, 6}, "x...x..x"},
        {"also across a corner", {1, 4, 5, 7, 8}, "x..xx.xx"},
        {"not beyond its neighbours, but on from where it was", {1, 5, 2}, "xx......"},
        {"staying changes nothing", {7, 7, 7}, "......x."},
    };
    for (const auto& [comment, way, left] : strokes) {
        ButtonRack rack;
        for (int button : way) rack.enter(button - 1);
        EXPECT_EQ(rack.buttons, left) << comment;
    }
}

TEST(ButtonRack, ItsEdgesBelongToIt) {
    const ButtonRack rack;
    EXPECT_EQ(rack.at({0, 0}), 0);
    EXPECT_EQ(rack.at({1, 1}), 7);
    // Two columns make 1.02 of .51 and four rows make 1.96 of .49: column 1 in row 1, which is
    // button 1 * 2 + 1 = 3.
    EXPECT_EQ(rack.at({.51, .49}), 3);
    EXPECT_EQ(rack.at({1.01, .5}), std::nullopt);

    ButtonRack held;
    held.enter(0);
    EXPECT_EQ(held.at({.51, .1}), 0) << "under a hand that trembles";
    EXPECT_EQ(held.at({.54, .1}), 1);
    EXPECT_EQ(held.at({.55, .22}), 0) << "on its way across a corner";
    held.away = true;
    EXPECT_FALSE(held.enter(0)) << "under a hand that trembles at the rack's edge";
    held.away = true;
    // The third stroke above is refused this same step from the first button to the fifth; away
    // lifts that rule.
    EXPECT_TRUE(held.enter(4)) << "round outside";
}

TEST(GearTrain, FreesTheGearWhereAnArrowSeemsToMeetTheOther) {
    GearTrain train;
    train.crank(0, 387);
    train.crank(1, 632);
    EXPECT_TRUE(train.isFree());
    train.crank(1, 7);
    EXPECT_TRUE(train.isFree());
    train.crank(1, .1);
    EXPECT_FALSE(train.isFree());
}

TEST(Turning, FollowsAFingerAcrossTheLeftButNoJump) {
    Turning turning;
    turning.begin({-1, .1});
    EXPECT_NEAR(turning.moveTo({-1, -.1}), 11.42, .01);
    EXPECT_EQ(turning.moveTo({1, -.1}), 0);
    // The refused jump did not move the point to measure from. This turn runs from (-1, -.1), and
    // twice the arc tangent of .1 is 11.42 degrees.
    EXPECT_NEAR(turning.moveTo({-1, .1}), -11.42, .01);
}

TEST(CloseUp, SolvesItselfForAPlayerWhoAskedTheHints) {
    SmallGame small([](Screen& s) { s.open<SideDoorLock>(); });
    small.game->screen()->closeUp->solve();
    EXPECT_TRUE(small.save.is("act1_sidedoor", "open"));
}

}  // namespace game
