/*
 * Checks when a map sheet counts as lying in its place, and how fingers on it become a shift and a
 * turn in degrees.
 */
#include "puzzles/map_sheets.h"

#include <gtest/gtest.h>

namespace game {

TEST(MapSheets, AreHomeWhateverWholeTurnsTheyHave) {
    struct {
        int sheet;
        // Some slack is allowed in place and turn, and whole turns are dropped: -20.5 is 339.5
        // less 360, and 31 + 720 is 31 again.
        SheetPlace place;
        bool home;
    } const cases[] = {
        {0, {{.627, .246}, 339.5}, true},  {0, {{.627, .246}, -20.5}, true},
        {0, {{.627, .246}, 342}, true},    {1, {{.425, .59}, 28.5}, true},
        {0, {{.627, .246}, 335}, false},   {0, {{.600, .246}, 339.5}, false},
        {1, {{.425, .59}, 31}, true},      {1, {{.425, .59}, 31 + 720}, true},
        {1, {{.627, .246}, 339.5}, false}, {1, {{.425, .62}, 31}, false},
    };
    for (const auto& [sheet, place, home] : cases)
        EXPECT_EQ(place.isHome(sheet), home)
            << sheet << ": " << place.at.x << ' ' << place.at.y << ' ' << place.turn;
}

TEST(Fingers, OnePushesAndTwoTurn) {
    Fingers hand;
    hand.put(1, {100, 100});
    Fingers::Move move = hand.move(1, {110, 105});
    EXPECT_EQ(move.by, (Point{10, 5}));
    EXPECT_EQ(move.turn, 0);

    hand.put(2, {210, 105});  // to the right of the first; it goes a quarter round
    // The turn is given for one move at a time, so the ninety steps of one degree have to be added
    // up.
    double turned = 0;
    for (int i = 1; i <= 90; ++i)
        turned +=
            hand.move(2, Point{110, 105} + Point{std::cos(i * M_PI / 180), std::sin(i * M_PI / 180)} * 100)
                .turn;
    EXPECT_NEAR(turned, 90, 1e-6);

    hand.lift(1);
    // With one finger left there is no line between two to turn, however far it goes.
    EXPECT_EQ(hand.move(2, {0, 0}).turn, 0);
}

}  // namespace game
