/*
 * Keeps the places of sliding bars and works out how far each can go. A bar's place along its line
 * is turned into a set of bits, one per cell, so that a collision is a single bitwise and; the 56
 * cells fit into the 64 bits. reach() tests a piece against all the others this way, and restore()
 * uses the same sets to check a saved layout before it takes it over.
 */
#include "puzzles/bar_lattice.h"

#include <utility>

namespace game {

constexpr bool level = true, upright = false;
constexpr BarLattice::Bar table[] = {
    {level, 0, 2, 1, 6},  // the bolt
    {level, 2, 0, 2, 4},   {level, 2, 0, 4, 6},   {upright, 2, 6, 0, 4}, {upright, 2, 1, 1, 0},
    {level, 3, 1, 3, 5},   {level, 3, 2, 5, 5},   {level, 2, 3, 1, 6},   {upright, 2, 3, 2, 0},
    {upright, 2, 1, 4, 4}, {level, 2, 4, 2, 2},   {upright, 3, 4, 3, 4}, {upright, 3, 7, 3, 4},
    {level, 2, 5, 5, 2},   {upright, 2, 2, 5, 0}, {level, 3, 6, 3, 0},   {level, 2, 6, 6, 5},
};

const BarLattice::Bar& BarLattice::bar(int number) { return table[number - 1]; }

BarLattice::BarLattice() {
    for (int i = 1; i <= bars; ++i) places[i] = bar(i).start;
}

void BarLattice::solve() {
    for (int i = 1; i <= bars; ++i) places[i] = bar(i).solved;
}

BarLattice::Cells BarLattice::cellsOf(int number, int place) {
    const auto cell = [](int row, int column) { return Cells{1} << (row * columns + column); };
    const auto& [isLevel, length, line, start, solved] = bar(number);
    Cells cells = 0;
    if (number == bolt) {  // it comes in from the left; its lower half is one cell ahead
        // At place 3 the lower row has columns 0 to 2 filled and the upper row 0 and 1. At place 1
        // only one lower cell is filled.
        for (int i = 0; i < place; ++i) cells |= cell(line + 1, i) | (i ? cell(line, i - 1) : 0);
        return cells;
    }
    for (int i = place; i < place + length; ++i) cells |= isLevel ? cell(line, i) : cell(i, line);
    return cells;
}

bool BarLattice::fits(int number, int place) {
    if (number == bolt) return place >= 1 && place <= unbolted;
    return place >= 0 && place + bar(number).length <= (bar(number).level ? columns : rows);
}

BarLattice::Cells BarLattice::taken(int except) const {
    Cells cells = 0;
    for (int i = 1; i <= bars; ++i)
        if (i != except) cells |= cellsOf(i, places[i]);
    return cells;
}

BarLattice::Reach BarLattice::reach(int number) const {
    const Cells others = taken(number);
    // fits() has to come first: for a place off the lattice, cellsOf() would shift by a wrong
    // amount and could give cells of the next row.
    const auto isFree = [&](int place) { return fits(number, place) && !(cellsOf(number, place) & others); };
    Reach reach{places[number], places[number]};
    while (isFree(reach.from - 1)) --reach.from;
    while (isFree(reach.to + 1)) ++reach.to;
    return reach;
}

int BarLattice::toSave(int number) const {
    const Bar& it = bar(number);
    if (number == bolt) return places[number];
    // The upright bar 4, in column 6, starts at 0 * 8 + 6 = 6 and is solved at 4 * 8 + 6 = 38.
    return it.level ? it.line * columns + places[number] : places[number] * columns + it.line;
}

bool BarLattice::restore(const std::array<int, bars + 1>& saved) {
    BarLattice read;
    Cells cells = 0;
    for (int i = 1; i <= bars; ++i) {
        const Bar& it = bar(i);
        read.places[i] = i == bolt ? saved[i] : it.level ? saved[i] % columns : saved[i] / columns;
        // Converting back catches a cell that is off the bar's line: 39 for bar 4 also gives place
        // 4, but that saves as 38.
        if (!fits(i, read.places[i]) || read.toSave(i) != saved[i]) return false;
        const Cells here = cellsOf(i, read.places[i]);
        // exchange() gives back the cells taken before this piece, so the piece isn't compared
        // with itself.
        if (std::exchange(cells, cells | here) & here) return false;
    }
    *this = read;
    return true;
}

}  // namespace game
