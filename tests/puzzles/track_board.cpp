/*
 * Slides numbered tiles about a board and drags a dial along the tracks drawn on them. Cells count
 * from 1 in rows of four and are one unit wide, so cell 5 lies one unit below cell 1. The dial
 * tests put their tiles first, then move the dial by pull or moveDial. Where a tile slides after a
 * drag, letGo ends the drag before the test asks whether the dial lies between two tiles.
 */
#include "puzzles/track_board.h"

#include <gtest/gtest.h>

namespace game {

// Tile 2 (north and south) in cell 1 under the dial, tile 9 (north) below it, the gap beside them.
static TrackBoard smallWay() {
    TrackBoard board;
    board.put(2, 1);
    board.put(9, 5);
    for (auto [tile, cell] : {std::pair{1, 4}, {3, 7}, {4, 8}, {5, 9}, {6, 11}, {7, 12}, {8, 2}})
        board.put(tile, cell);
    return board;  // cell 6 is the gap
}

// Each step starts from where the dial has got to, so ground lost at a closed track is not made up
// later.
static void pull(TrackBoard& board, stage::Point way, int steps = 10) {
    for (int i = 0; i < steps; ++i) board.moveDial(board.dial() + way * (1. / steps));
}

TEST(TrackBoard, SlidesOnlyLooseTilesBesideTheGap) {
    TrackBoard board;
    for (auto [tile, cell] :
         {std::pair{1, 1}, {2, 2}, {3, 8}, {4, 5}, {5, 6}, {6, 7}, {7, 9}, {8, 11}, {9, 12}})
        board.put(tile, cell);
    // Cells 3 and 10 are empty too, yet the tiles beside them stay. Tile 3 alone moves, from cell
    // 8 up to the empty cell 4.
    for (int place : {1, 2, 3, 4, 5, 6, 7, 9, 10, 11, 12, 13, 14}) EXPECT_EQ(board.slide(place), 0) << place;
    EXPECT_EQ(board.slide(8), 3);
    EXPECT_EQ(board.placeOf(3), 4);
}

TEST(TrackBoard, TheDialLeavesItsStubOnlyWhereTracksMeet) {
    TrackBoard closed;
    closed.put(1, 1);  // leads east and south
    pull(closed, {0, 1});
    EXPECT_EQ(closed.dialTile(), TrackBoard::start);

    TrackBoard open = smallWay();
    pull(open, {0, .9});
    EXPECT_EQ(open.dialTile(), 2);
}

TEST(TrackBoard, ATileCarriesTheDialButNeverTearsItFromABridge) {
    TrackBoard board = smallWay();
    pull(board, {0, 1.21});  // between tiles 2 and 9
    board.letGo();
    ASSERT_TRUE(board.isDialBetween());
    EXPECT_EQ(board.slide(5), 0);
    pull(board, {0, -.08});
    board.letGo();
    EXPECT_FALSE(board.isDialBetween()) << "it seems to lie on tile 2";

    pull(board, {0, .35});
    ASSERT_EQ(board.dialTile(), 9);
    const auto before = board.dial();
    EXPECT_EQ(board.slide(5), 9);
    // Cell 6 is one unit east of cell 5, so tile 9 takes the dial along by (1, 0).
    EXPECT_EQ(board.dial(), before + stage::Point(1, 0));
}

TEST(TrackBoard, TheDialFollowsAFingerRoundCornersAndFromTileToTile) {
    TrackBoard board;
    board.put(1, 1);  // leads east and south
    board.put(2, 5);  // north and south, below it
    struct {
        const char* comment;
        stage::Point finger, dial;
    } const moves[] = {
        {"beside the track", {.8, .4}, {.8, .5}},
        {"cuts the corner", {.6, .8}, {.5, .8}},
        {"and back", {.7, .6}, {.7, .5}},
        {"far ahead at once", {.5, 1.7}, {.5, 1.7}},
        {"where no track leads", {1.5, 1.6}, {.5, 1.6}},
    };
    board.putDial({.8, .5}, 1);
    // The rows build on each other, since a move starts where the last one left the dial. A finger
    // at (.6, .8) is .1 from the upright track and .3 from the level one, so the dial goes to (.5,
    // .8).
    for (const auto& [comment, finger, dial] : moves) {
        board.moveDial(finger);
        EXPECT_NEAR(length(board.dial() - dial), 0, 1e-9) << comment;
    }
}

}  // namespace game
