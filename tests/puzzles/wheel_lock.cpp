/*
 * Rolls a wheel of symbols through its numbered frames and checks that its ends join in both
 * directions.
 */
#include "puzzles/wheel_lock.h"

#include <gtest/gtest.h>

namespace game {

TEST(Wheels, RollRoundFromTheLastPositionToTheFirst) {
    const Wheels symbols{.first = 1, .last = 3, .frames = 4, .roll = 180ms};
    struct {
        const char* roll;
        std::vector<int> frames;
    } const rolls[] = {
        {"rest", {1, 5, 9}},         {"1", {1, 2, 3, 4, 5}},
        {"3", {9, 10, 11, 12, 1}},   {"1_back", {1, 12, 11, 10, 9}},
        {"2_back", {5, 4, 3, 2, 1}},
    };
    const auto all = symbols.sequences();
    // A roll is named after the position it leaves. Position p rests on frame (p - 1) * 4 + 1, so
    // 3 rests on 9 and rolls on through 12 to 1.
    for (const auto& [roll, frames] : rolls) {
        const auto found = std::ranges::find(all, roll, &Sequence::name);
        ASSERT_NE(found, all.end()) << roll;
        EXPECT_EQ(found->frames, frames) << roll;
    }
    EXPECT_EQ(symbols.next(3, 1), 1);
    EXPECT_EQ(symbols.next(1, -1), 3);
}

}  // namespace game
