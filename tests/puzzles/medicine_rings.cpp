#include "puzzles/medicine_rings.h"

#include <gtest/gtest.h>

using game::ringIsHome;

TEST(MedicineRings, StandRightWhereTheyLookItHoweverOftenTheyWentRound) {
    const struct {
        double angle;
        bool byMouse, byFinger;
    } cases[] = {{356.5, true, true},
                 {723, true, true},
                 {-364.5, false, true},
                 {6, false, false},
                 {180, false, false}};
    for (const auto& c : cases) {
        EXPECT_EQ(ringIsHome(c.angle, false), c.byMouse) << c.angle;
        EXPECT_EQ(ringIsHome(c.angle, true), c.byFinger) << c.angle;
    }
}
