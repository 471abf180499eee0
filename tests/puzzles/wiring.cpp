/*
 * Follows the hints of a wiring puzzle until both lamps burn, and asks for help while a piece is
 * still turning. A Wiring holds the angles of 35 cells in rows of seven, the stops of two rails
 * and marks for loose pieces, and lit and hint work out their answers from these. The caller
 * carries out a hint itself, so the loop writes each move back before it asks for the next.
 */
#include "puzzles/wiring.h"

#include <gtest/gtest.h>

#include <cmath>

#include "../game_screen/small_game.h"
#include "puzzles/bomb_wiring.h"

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
        // Checked before the move is made, so the hints may not go on once both lamps burn.
        EXPECT_NE(lamps(wiring), "upper lower") << moves;
        if (move->rail >= 0)
            wiring.stops[move->rail] = move->to;
        else
            wiring.angles[move->cell] = move->to;
        // Ends the test if the hints should go round in circles.
        ASSERT_LE(++moves, 17);
    }
    EXPECT_EQ(moves, 17);
    EXPECT_EQ(lamps(wiring), "upper lower");

    // What each moving piece is worth.
    const auto with = [&](std::optional<int> first, std::optional<int> second) {
        // The copy keeps the solved angles for the next pair of stops.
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

TEST(BombWiring, APieceIsStraightThoughHelpCameWhileItTurned) {
    SmallGame small{[](Screen& s) {
        if (s.number == 316) s.open<BombWiring>();
    }};
    // The rails must be saved before the game goes to screen 316, since the close-up opens there.
    for (const SaveKey rail : {SaveKey("act2_5_wire_35"), SaveKey("act2_5_wire_36")})
        small.save.set(rail, "2");
    small.game->change(316);
    small.stage.step(1s);
    Wiring wiring = asOneFindsIt();
    // The copy has to match the room, because its hint names the piece to tap.
    wiring.stops = {1, 1};
    const std::string piece = "piece_" + std::to_string(wiring.hint()->cell);
    for (int i = 0; i < 4; ++i) {
        small.tap(piece);
        small.stage.step(100ms);
        small.game->screen()->closeUp->solve();
        small.stage.step(2s);
        // The remainder goes to the nearest multiple, so 269.9999999 gives almost 0, where a plain
        // modulo would give almost 90.
        EXPECT_NEAR(std::remainder(small.find(piece)->rotation, 90), 0, 1e-6);
    }
}

}  // namespace game
