/*
 * Drops pipes on a grid of five columns and checks who makes room, what is refused and that hints
 * lead to the end. A long pipe is known by its left cell and covers the next one too. A refused
 * drop or restore leaves the grid as it was. The red pipe is not on the grid at first; addRed()
 * finds it a place, if need be by setting all back.
 */
#include "puzzles/pipe_grid.h"

#include <gtest/gtest.h>

#include <random>
#include <set>

namespace game {

using Cells = std::vector<int>;

static Cells cellsOf(const PipeGrid& grid) {
    Cells cells;
    for (int pipe = 0; pipe < PipeGrid::pipes; ++pipe) cells.push_back(grid.cellOf(pipe));
    return cells;
}

// No two pipes, and no pipe and a fixed one, in the same cell.
static void expectSound(const PipeGrid& grid) {
    // The cells of the fixed pipes. A multiset keeps doubles, so a cell used twice makes it larger
    // than the set built from it below.
    std::multiset<int> covered{1, 3, 5, 9, 19};
    for (int pipe = 0; pipe < PipeGrid::pipes; ++pipe) {
        const int cell = grid.cellOf(pipe);
        if (cell == PipeGrid::nowhere) continue;
        covered.insert(cell);
        if (!PipeGrid::isLong(pipe)) continue;
        covered.insert(cell + 1);
        // The right half would otherwise be in the first column of the next row.
        EXPECT_NE(cell % 5, 4);
    }
    EXPECT_EQ(std::set(covered.begin(), covered.end()).size(), covered.size());
}

TEST(PipeGrid, WhoIsInTheWayMakesRoom) {
    constexpr int no = PipeGrid::nowhere;
    struct {
        const char* what;
        // Pipe 4 dropped on 6 covers 6 and 7, so pipes 0 and 1 go to 11 and 12, which it has left.
        int pipe, cell;
        Cells after;  // empty: it goes back
    } cases[] = {
        {"to a free cell", 0, 18, {18, 7, 13, 14, 11, 10, 8, no}},
        {"two short ones swap", 0, 14, {14, 7, 13, 6, 11, 10, 8, no}},
        {"a fixed pipe stays", 0, 3, {}},
        {"a long one is pushed along its row", 5, 12, {6, 7, 13, 14, 10, 12, 8, no}},
        {"a long one does not fit into the last column", 4, 14, {}},
        {"a long one pushes two, the left one first", 4, 6, {11, 12, 13, 14, 6, 10, 8, no}},
        {"no room for a long one in the row that was left", 0, 11, {}},
    };
    for (const auto& c : cases) {
        PipeGrid grid;
        EXPECT_EQ(grid.drop(c.pipe, c.cell), !c.after.empty()) << c.what;
        EXPECT_EQ(cellsOf(grid), c.after.empty() ? cellsOf(PipeGrid()) : c.after) << c.what;
    }
}

TEST(PipeGrid, TheRedPipeLiesWhereThereIsRoom) {
    // The red pipe is long and 19 is fixed, so 17 is the last cell that it can begin in.
    for (auto [over, lies] : {std::pair{15, 15}, {16, 16}, {17, 17}, {18, 17}, {19, 17}, {0, 15}, {12, 15}}) {
        PipeGrid grid;
        grid.addRed(over);
        EXPECT_EQ(grid.cellOf(PipeGrid::red), lies) << over;
    }
}

TEST(PipeGrid, WithoutAnyRoomForTheRedPipeAllBeginAgain) {
    PipeGrid full;
    // Free are 0, 2, 4, 6, 10, 13 and 15, and no two of them are neighbours in one row.
    ASSERT_TRUE(full.restore({7, 8, 14, 16, 11, 17, 18, PipeGrid::nowhere}));
    full.addRed(12);
    EXPECT_EQ(cellsOf(full), Cells({6, 7, 13, 14, 11, 10, 8, 15}));
}

TEST(PipeGrid, RestoresNoTwoPipesInOneCell) {
    PipeGrid grid;
    // Pipe 4 is long and covers 11 and 12, where pipe 0 would be as well.
    EXPECT_FALSE(grid.restore({12, 7, 13, 14, 11, 10, 8, 15}));
    EXPECT_EQ(cellsOf(grid), cellsOf(PipeGrid()));
}

TEST(PipeGrid, HintsSolveItFromWherePlayersMayBe) {
    // A fixed seed, so that a failure comes back in the next run.
    std::mt19937 dice(5);
    const auto cell = [&] { return int(dice() % PipeGrid::cells); };
    for (int game = 0; game < 3000; ++game) {
        PipeGrid grid;
        // Only the pipes before the red one, which has no place yet.
        for (int i = 0; i < 40; ++i) grid.drop(int(dice() % PipeGrid::red), cell());
        grid.addRed(cell());
        expectSound(grid);
        for (int i = 0; i < 10; ++i) grid.drop(int(dice() % PipeGrid::pipes), cell());
        expectSound(grid);
        for (int i = 0; i < 20 && !grid.isSolved(); ++i) {
            const auto hint = grid.hint();
            ASSERT_TRUE(hint);
            // A hint must be a move that the player can really make.
            ASSERT_TRUE(grid.drop(hint->pipe, hint->cell));
        }
        EXPECT_TRUE(grid.isSolved());
    }
}

}  // namespace game
