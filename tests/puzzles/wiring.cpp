#include "puzzles/wiring.h"

#include <gtest/gtest.h>

namespace game {

static Wiring asOneFindsIt() {
    Wiring wiring;
    wiring.angles = {0,   90,  180, 270, 90, 90,  0,    //
                     0,   0,   270, 0,   0,  180, 90,   //
                     0,   0,   0,   270, 0,  0,   0,    //
                     180, 0,   180, 90,  0,  180, 0,    //
                     0,   180, 0,   270, 0,  270, 90};  //
    wiring.stops = {0, 1};
    return wiring;
}

static std::string lamps(const Wiring& wiring) {
    const auto [upper, lower] = wiring.lit();
    return std::string(upper ? "upper " : "") + (lower ? "lower" : "");
}

TEST(Wiring, HintsLightBothLampsInSeventeenMoves) {
    auto wiring = asOneFindsIt();
    int moves = 0;
    while (const auto move = wiring.hint()) {
        EXPECT_NE(lamps(wiring), "upper lower") << moves;
        if (move->rail >= 0)
            wiring.stops[move->rail] = move->to;
        else
            wiring.angles[move->cell] = move->to;
        ASSERT_LE(++moves, 17);
    }
    EXPECT_EQ(moves, 17);
    EXPECT_EQ(lamps(wiring), "upper lower");

    // What each moving piece is worth.
    const auto with = [&](std::optional<int> first, std::optional<int> second) {
        auto other = wiring;
        other.stops = {first, second};
        return lamps(other);
    };
    EXPECT_EQ(with(0, 1), "");
    EXPECT_EQ(with(1, 0), "upper ");
    EXPECT_EQ(with(1, 2), "upper ");
    EXPECT_EQ(with(1, {}), "upper ");
    wiring.loose[22] = true;
    EXPECT_EQ(lamps(wiring), "");
}

}  // namespace game
