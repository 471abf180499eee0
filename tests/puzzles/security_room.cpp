/*
 * Checks the belt that carries bags between two rows of spots, the speed that a leaning stick
 * gives it, and the digits on the world clocks.
 */
#include <gtest/gtest.h>

#include "puzzles/bag_belt.h"
#include "puzzles/world_clocks.h"

namespace game {

TEST(BagBelt, EndsOnTheSpotsWhereBagsAreLaidDownAndHandedBack) {
    struct {
        std::vector<BagBelt::Bag> laid;
        // The direction: 1 ends on spots 4 to 6 at 103, 134 and 165, and -1 on spots 1 to 3 at
        // -25, 6 and 37.
        int by;
        std::vector<BagBelt::Bag> end;
        std::vector<int> spots;
    } const cases[] = {
        {{{1, 37}, {2, 6}, {3, -25}}, 1, {{3, 103}, {2, 134}, {1, 165}}, {4, 5, 6}},
        {{{1, 103}, {2, 165}, {3, 134}}, -1, {{1, -25}, {3, 6}, {2, 37}}, {1, 2, 3}},
        {{{2, 5}, {3, 6}}, 1, {{2, 134}, {3, 165}}, {5, 6}},
        {{{1, 12}}, 1, {{1, 165}}, {6}},
        {{}, 1, {}, {}},
    };
    for (const auto& [laid, by, end, spots] : cases) {
        BagBelt belt(laid);
        // It runs until move() reports that nothing is left to do. Bags are sorted by place and at
        // least 31 apart from the first step on, even those laid down at 5 and 6.
        while (belt.move(by)) {
            for (std::size_t i = 1; i < laid.size(); ++i)
                ASSERT_GE(belt.bags()[i].at - belt.bags()[i - 1].at, 31);
        }
        EXPECT_EQ(belt.bags(), end);
        for (std::size_t i = 0; i < spots.size(); ++i)
            EXPECT_EQ(BagBelt::spotOf(belt.bags()[i].at), spots[i]);
    }
}

TEST(BagBelt, RunsFasterTheFurtherTheStickLeans) {
    const std::pair<double, int> cases[] = {{-26, -4}, {-18, -3}, {-12, -2}, {-7, -1}, {-4.5, -1}, {-4, 0},
                                            {0, 0},    {5, 0},    {6, 1},    {10, 2},  {18, 3},    {26, 4}};
    // The belt still stands at -4 and at 5, and it has its slowest speed at -4.5 and at 6.
    for (const auto& [lean, speed] : cases) EXPECT_EQ(beltSpeed(lean), speed) << lean;
}

TEST(WorldClocks, KnowNoMorningAndNoAfternoon) {
    struct {
        int hour, minute;
        std::string shown;
    } const cases[] = {
        {0, 5, "1205"}, {9, 7, "0907"}, {12, 0, "1200"}, {13, 0, "0100"}, {23 + 7, 59, "0659"}};
    // Hours may go beyond a day: 23 + 7 is 30, which is 6 in the morning. Midnight is shown as 12,
    // not as 00.
    for (const auto& [hour, minute, shown] : cases) EXPECT_EQ(clockTime(hour, minute), shown);
}

}  // namespace game
