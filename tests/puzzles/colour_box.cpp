/*
 * Tries the box by brute force, by swapping dials and by following its own hints. Dials sit in
 * slots and discs have quarter turns from 0 to 3; isSolved() judges both together.
 */
#include "puzzles/colour_box.h"

#include <gtest/gtest.h>

#include <algorithm>

namespace game {

static ColourBox newcomers() {
    ColourBox box;
    box.turns = {2, 0, 3, 1, 0, 1, 2, 1};
    box.slotOf = {0, 1, {}};
    return box;
}

// The solution can be read off the panes: no other arrangement lights all of them.
TEST(ColourBox, OnlyOneArrangementLightsAllPanes) {
    ColourBox box;
    int solutions = 0;
    std::array<int, 3> slots{0, 1, 2};
    do {
        for (int dial = 0; dial < ColourBox::dials; ++dial) box.slotOf[dial] = slots[dial];
        // Two bits hold the turn of one disc, so counting up goes through all combinations. With
        // turns = 9, disc 0 gets 1 and disc 1 gets 2.
        for (int turns = 0; turns < 1 << 2 * ColourBox::discs; ++turns) {
            for (int disc = 0; disc < ColourBox::discs; ++disc) box.turns[disc] = turns >> 2 * disc & 3;
            solutions += box.isSolved();
        }
    } while (std::ranges::next_permutation(slots).found);
    EXPECT_EQ(solutions, 1);
}

TEST(ColourBox, ADialTakesThePlaceOfAnother) {
    ColourBox box = newcomers();
    EXPECT_EQ(box.put(0, 1), 1);
    EXPECT_EQ(box.slotOf, (std::array<std::optional<int>, 3>{1, 0, {}}));
    // Dial 0 is in slot 1 already, so nobody is driven out.
    EXPECT_FALSE(box.put(0, 1));
    EXPECT_FALSE(box.put(0, 2));
    EXPECT_FALSE(box.dialIn(1));
}

TEST(ColourBox, StepByStepHelpOpensIt) {
    ColourBox box = newcomers();
    box.put(2, 2);
    int steps = 0;
    for (; !box.isSolved() && steps < 20; ++steps) {
        const auto [dial, disc] = box.next();
        if (dial) box.put(*dial, ColourBox::home[*dial]);
        if (disc) box.turns[*disc] = 0;
    }
    // Two dials are put home, and six of the eight turns set above are not 0.
    EXPECT_EQ(steps, 2 + 6);
    EXPECT_FALSE(box.next().dial || box.next().disc);
}

}  // namespace game
