/*
 * Puts pieces down on a table, settles them and checks which ones join into islands. Pieces are
 * numbered from 1 in rows of six, and some numbers have no piece. put() places a piece without
 * joining it, settle() then looks for neighbours near enough, and drag() takes the whole island
 * along.
 */
#include "puzzles/jigsaw.h"

#include <gtest/gtest.h>

namespace game {

using Islands = std::vector<std::vector<int>>;
// The way from the middle of one piece to the next, in a row and in a column.
constexpr Point right{.1044225, 0}, down{0, .144585};

// Pieces far from their places, except those that a test puts down.
static JigsawPieces poured() {
    JigsawPieces pieces({.20404, .12578, 6 * right.x, 5 * down.y});
    // Half a screen apart sideways and in turn at 0 and 9 in height, so no two are near enough to
    // join by chance.
    for (int piece = 1; piece <= JigsawPieces::cells; ++piece)
        pieces.put(piece, {piece * .5, piece % 2 * 9.});
    return pieces;
}

TEST(Jigsaw, JoinsOnlyNeighboursThatAreNear) {
    struct {
        int still, moved;
        Point from;  // the first piece to the second
        int joins;
    } const cases[] = {
        {8, 9, right + Point{.0249, 0}, 1},
        {8, 9, right + Point{.0251, 0}, 0},
        {9, 15, down + Point{0, .0398}, 1},  // a screen is less high than wide
        {9, 15, down + Point{0, .0402}, 0},
        {12, 13, right, 0},  // the end of a row and the beginning of the next
        {2, 4, right, 0},    // a lost piece lies between them
        {8, 15, right, 0},
    };
    for (const auto& [still, moved, from, joins] : cases) {
        auto pieces = poured();
        pieces.put(still, {.4, .4});
        pieces.put(moved, Point{.4, .4} + from);
        EXPECT_EQ(pieces.settle(moved, JigsawPieces::snaps), joins) << still << ' ' << moved;
        // Pieces of one island must not be counted as a new join.
        EXPECT_EQ(pieces.settle(moved, JigsawPieces::snaps), 0) << "joined twice";
    }
}

TEST(Jigsaw, APieceBetweenTwoIslandsJoinsThem) {
    auto pieces = poured();
    pieces.islands = {{8, 2}, {10, 4}};
    pieces.put(8, {.4, .4});
    pieces.put(2, {.4, .4 - down.y});
    // Slightly out of place on purpose: joining has to take away these .004 as well as the .003 of
    // piece 9.
    pieces.put(10, Point{.4, .4} + right * 2 + Point{.004, 0});
    pieces.put(4, pieces.at(10) - down);
    pieces.put(9, Point{.4, .4} + right + Point{.003, .003});
    EXPECT_EQ(pieces.settle(9, JigsawPieces::snaps), 2);
    // The islands that were joined stay in the list as empty ones, and the union stands behind
    // them.
    EXPECT_EQ(pieces.islands, (Islands{{}, {}, {10, 4, 9, 8, 2}})) << "the moved side comes first";
    const Point whole = pieces.at(10) - pieces.at(8);
    EXPECT_NEAR(whole.x, 2 * right.x, 1e-9);
    EXPECT_NEAR(whole.y, 0, 1e-9);
    EXPECT_NEAR(pieces.at(4).x, pieces.at(10).x, 1e-9);
}

TEST(Jigsaw, NothingLeavesTheTable) {
    auto pieces = poured();
    pieces.put(8, {.5, .5});
    pieces.put(9, Point{.5, .5} + right);
    pieces.drag(8, {-3, 3});
    EXPECT_NEAR(pieces.at(8).x, .12, 1e-9);
    EXPECT_NEAR(pieces.at(8).y, .888, 1e-9);
    pieces.put(8, {.5, .5});
    // Set by hand, as put() alone would leave the two apart and only piece 8 would move.
    pieces.islands = {{8, 9}};
    pieces.drag(8, {3, 0});
    EXPECT_NEAR(pieces.at(9).x, .939, .001) << "its right end stops, not the piece in hand";
    EXPECT_NEAR(pieces.at(9).x - pieces.at(8).x, right.x, 1e-9);
}

TEST(Jigsaw, IsWholeWhenAllHoldTogether) {
    auto pieces = poured();
    pieces.islands = {{1, 2}, {}, {9, 15}};
    pieces.finish();
    // The three islands from before keep their places, even the empty one, and the whole picture
    // is the fourth.
    ASSERT_EQ(pieces.islands.size(), 4u);
    EXPECT_TRUE(pieces.isWhole());
    // The middle of the last cell: .20404 + 5.5 * .1044225 across and .12578 + 4.5 * .144585 down.
    EXPECT_NEAR(pieces.at(30).x, .77836, .001);
    EXPECT_NEAR(pieces.at(30).y, .77641, .001);
    pieces.finish();
    EXPECT_EQ(pieces.islands.size(), 4u) << "no place is used up again";
    pieces.drag(1, {.02, .01});
    pieces.settle(1, JigsawPieces::snaps);
    EXPECT_NEAR(pieces.at(30).x, .77836, .001) << "it slips into its frame";

    // By hand: in one row after another, each piece beside the one before.
    auto made = poured();
    const auto solved = pieces;
    for (int piece = 1; piece <= JigsawPieces::cells; ++piece) {
        if (!JigsawPieces::exists(piece)) continue;
        // Asked before each piece is put down, so the picture may become whole with the last one
        // only.
        EXPECT_FALSE(made.isWhole());
        made.put(piece, solved.at(piece));
        made.settle(piece, JigsawPieces::snaps);
    }
    EXPECT_TRUE(made.isWhole());
}

}  // namespace game
