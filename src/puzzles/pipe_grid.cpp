/*
 * Keeps eight pipes on a grid of twenty cells as one cell number for each pipe. fits() looks at
 * the grid's edge and the fixed pipes, isFree() also at the other pipes, and put() records a cell
 * after both tests. The larger moves are built from these, and restore() and drop() work on
 * another grid first, so that a failure changes nothing.
 */
#include "puzzles/pipe_grid.h"

#include <algorithm>

namespace game {

constexpr int fixedPipes[] = {1, 3, 5, 9, 19};
constexpr std::array<int, PipeGrid::pipes> joined{2, 14, 17, 7, 12, 8, 10, 15};
constexpr int alike[PipeGrid::pipes] = {1, 0, 2, 6, 4, 5, 3, 7};  // may take each other's place

static bool isFixed(int cell) { return std::ranges::find(fixedPipes, cell) != std::end(fixedPipes); }
static int columnOf(int cell) { return cell % PipeGrid::columns; }
static int rowOf(int cell) { return cell / PipeGrid::columns; }
static bool covers(int pipe, int at, int cell) {
    // Without the test for nowhere, a long pipe at -1 would cover cell 0.
    return at != PipeGrid::nowhere && (cell == at || (PipeGrid::isLong(pipe) && cell == at + 1));
}

PipeGrid PipeGrid::solved() {
    PipeGrid grid;
    grid.at = joined;
    return grid;
}

bool PipeGrid::restore(const std::array<int, pipes>& cells) {
    PipeGrid before;
    // Starts empty, so that the pipes as they lie now don't block the saved ones.
    before.at.fill(nowhere);
    for (int pipe = 0; pipe < pipes; ++pipe)
        if (cells[pipe] != nowhere && !before.put(pipe, cells[pipe])) return false;
    *this = before;
    return true;
}

int PipeGrid::pipeOn(int cell, int but) const {
    for (int pipe = 0; pipe < pipes; ++pipe)
        if (pipe != but && covers(pipe, at[pipe], cell)) return pipe;
    return nowhere;
}

static bool fits(int pipe, int cell) {
    if (cell < 0 || cell >= PipeGrid::cells || isFixed(cell)) return false;
    // A long pipe can't begin in the last column: from cell 14 it would run on into the next row.
    return !PipeGrid::isLong(pipe) || (columnOf(cell) < PipeGrid::columns - 1 && !isFixed(cell + 1));
}

bool PipeGrid::isFree(int pipe, int cell) const {
    return fits(pipe, cell) && pipeOn(cell, pipe) == nowhere &&
           (!isLong(pipe) || pipeOn(cell + 1, pipe) == nowhere);
}

bool PipeGrid::put(int pipe, int cell) {
    if (!isFree(pipe, cell)) return false;
    at[pipe] = cell;
    return true;
}

bool PipeGrid::putNear(int pipe, int cell) {
    // Nearest cells first, the right before the left. Division rounds towards 0, so -1 counts as
    // row 0 as well; there it's fits() that refuses.
    for (int by : {0, 1, -1, 2, -2, 3, -3})
        if (rowOf(cell + by) == rowOf(cell) && put(pipe, cell + by)) return true;
    return false;
}

bool PipeGrid::putAnywhere(int pipe) {
    for (int cell = 0; cell < cells; ++cell)
        if (put(pipe, cell)) return true;
    return false;
}

bool PipeGrid::drop(int pipe, int cell) {
    if (!fits(pipe, cell)) return false;
    PipeGrid after = *this;
    // The pipe moves before the others do, which frees its old cell and keeps them off the new
    // one. Pipe 0 dropped from 6 on 7 sends pipe 1 from 7 to 6.
    after.at[pipe] = cell;
    for (int covered = cell; covered <= cell + isLong(pipe); ++covered) {
        const int other = after.pipeOn(covered, pipe);
        if (other != nowhere && !after.putNear(other, at[pipe])) return false;
    }
    *this = after;
    return true;
}

void PipeGrid::addRed(int cell) {
    if (putNear(red, cell) || putAnywhere(red) || makeRoomForRed()) return;
    *this = PipeGrid();
    // Cells 15 and 16 are empty in the first layout, so there is room.
    put(red, joined[red]);
}

// One short pipe steps aside from a free cell on its right.
bool PipeGrid::makeRoomForRed() {
    for (int pipe = 0; pipe < red; ++pipe) {
        const int from = at[pipe];
        if (isLong(pipe) || columnOf(from) == columns - 1 || !isFree(pipe, from + 1)) continue;
        for (int cell = 0; cell < cells; ++cell) {
            if (!put(pipe, cell)) continue;
            if (putAnywhere(red)) return true;
            // Back again, so that the next try starts from the same layout.
            at[pipe] = from;
        }
    }
    return false;
}

bool PipeGrid::isSolved() const {
    for (int pipe = 0; pipe < pipes; ++pipe)
        if (at[pipe] != joined[pipe] && at[pipe] != joined[alike[pipe]]) return false;
    return true;
}

std::optional<PipeGrid::Move> PipeGrid::hint() const {
    // Tried on a copy, as drop() moves pipes when it succeeds.
    for (int pipe = 0; pipe < pipes; ++pipe)
        if (at[pipe] != nowhere && at[pipe] != joined[pipe] && PipeGrid(*this).drop(pipe, joined[pipe]))
            return {{pipe, joined[pipe]}};
    return {};
}

}  // namespace game
