/*
 * Checks which traces of the circuit have power as chips are put right or lifted, that one order
 * alone makes it work, and that a bad saved order is refused.
 */
#include "puzzles/circuit.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <numeric>
#include <vector>

namespace game {

static std::vector<int> lit(const Circuit& circuit) {
    std::vector<int> traces;
    for (int trace = 1; trace <= Circuit::traces; ++trace)
        if (circuit.powered()[trace]) traces.push_back(trace);
    return traces;
}

TEST(Circuit, PowerRunsThroughTheChipsAndStopsWhereOneIsLifted) {
    Circuit circuit;
    EXPECT_EQ(lit(circuit), (std::vector{3, 8, 12, 13}));
    while (const auto chip = circuit.nextWrong()) circuit.put(*chip, *chip);
    EXPECT_EQ(lit(circuit), (std::vector{2, 3, 4, 5, 7, 10, 11, 12, 14, 15, 16, 17, 19}));
    circuit.lifted.set(3);
    EXPECT_EQ(lit(circuit), (std::vector{3, 4, 10, 11, 12, 14, 15, 16, 17, 19}));
    EXPECT_FALSE(circuit.works());
}

TEST(Circuit, WorksInOneOrderOnly) {
    // Entry 0 belongs to no chip. It is there so that chips count from 1, and the permutation
    // below leaves it alone.
    std::array<int, Circuit::count + 1> order;
    std::iota(order.begin(), order.end(), 0);
    const auto solved = order;
    do {
        Circuit circuit;
        ASSERT_TRUE(circuit.restore(order));
        ASSERT_EQ(circuit.works(), order == solved);
    } while (std::next_permutation(order.begin() + 1, order.end()));
}

TEST(Circuit, IsNotRestoredFromTwoChipsInOneSocket) {
    Circuit circuit;
    EXPECT_FALSE(circuit.restore({0, 1, 2, 3, 4, 5, 6, 7, 7}));
    // The refused order had chip 1 in socket 1, so finding it in 3 shows that nothing was taken
    // over.
    EXPECT_EQ(circuit.socketOf(1), 3);
}

}  // namespace game
