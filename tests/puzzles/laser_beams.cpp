/*
 * Sends light from column 10 towards column 0 and compares its path: the start, the cells where it
 * turns and the one where it leaves.
 */
#include "puzzles/laser_beams.h"

#include <gtest/gtest.h>

namespace game {
namespace {

// The first flag makes a mirror large, the second makes it rising. Light from the right goes to
// row 8 at a rising one and to row 0 at a falling one.
const Mirror rising{{4, 3}}, falling{{4, 3}, false, false};
const Mirror largeRising{{4, 3}, true}, largeFalling{{4, 3}, true, false};

struct Case {
    std::vector<Mirror> mirrors;
    int row;
    std::vector<Cell> beam;
};

TEST(LaserBeams, TurnAtMirrorsUntilTheyLeave) {
    const Case cases[] = {
        {{}, 3, {{10, 3}, {0, 3}}},
        {{rising}, 3, {{10, 3}, {4, 3}, {4, 8}}},
        {{falling}, 3, {{10, 3}, {4, 3}, {4, 0}}},
        // Light meets a large mirror where it stands, and passes its other two cells.
        {{largeRising}, 3, {{10, 3}, {5, 3}, {5, 8}}},
        {{largeRising}, 4, {{10, 4}, {4, 4}, {4, 8}}},
        {{largeFalling}, 3, {{10, 3}, {4, 3}, {4, 0}}},
        {{largeFalling}, 4, {{10, 4}, {5, 4}, {5, 0}}},
    };
    for (const auto& [mirrors, row, beam] : cases) EXPECT_EQ(traceBeam(mirrors, {10, row}), beam);
}

}  // namespace
}  // namespace game
