#include "puzzles/medicine_rings.h"

#include <gtest/gtest.h>

using game::ringIsHome;

TEST(MedicineRings, OuterRingsMustBeMoreExactAndFingersMayBeLess) {
    const struct {
        int ring;
        double angle;
        bool byMouse, byFinger;
    } cases[] = {{1, 357, true, true},    {1, -3.5, false, true},    {1, 723, true, true},
                 {2, 2.5, false, true},   {2, -362.7, false, false}, {3, 1, true, true},
                 {3, 358.5, false, true}, {3, 2, false, false},      {1, 180, false, false}};
    for (const auto& c : cases) {
        EXPECT_EQ(ringIsHome(c.ring, c.angle, false), c.byMouse) << c.ring << " at " << c.angle;
        EXPECT_EQ(ringIsHome(c.ring, c.angle, true), c.byFinger) << c.ring << " at " << c.angle;
    }
}
