/*
 * Checks that whole turns do not matter to a ring: 723 is 3 and -367 is -7.
 */
#include "puzzles/medicine_rings.h"

#include <gtest/gtest.h>

using game::ringIsHome;

TEST(MedicineRings, StandRightWhereTheyLookItHoweverOftenTheyWentRound) {
    for (const double angle : {353., 723., -367.}) EXPECT_TRUE(ringIsHome(angle)) << angle;
    for (const double angle : {15., 90., -180.}) EXPECT_FALSE(ringIsHome(angle)) << angle;
}
