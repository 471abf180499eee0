/*
 * Works out which lamps have current and which move comes next towards the solution. Both read the
 * angles, loose pieces and rail stops that the owner sets, and change nothing. lit() spreads from
 * the source through the open sides that sidesOf() reports and never looks at the solution, while
 * hint() compares with the solution and never asks whether a lamp is lit.
 */
#include "puzzles/wiring.h"

#include <vector>

namespace game {

namespace {
// The bits run clockwise, so that moving them up by one turns a piece by a quarter.
enum Side { north = 1, east = 2, south = 4, west = 8 };
}  // namespace
// Cells are numbered row by row, seven to a row: 14 is the left end of the third row, 13 and 27
// the right ends of the second and fourth.
constexpr int source = 14, upperLamp = 13, lowerLamp = 27;  // the cells beside them

// c corner, s straight, T branch; the digits are the angles that the solution wants, in quarters.
constexpr char board[] =
    "ccscscc"
    "sTcc.Ts"
    "c..c.cs"
    "ccss.Tc"
    "ccccssc";
// A dash means that the piece may stand at any angle.
constexpr char solution[] =
    "---203-"
    "--20-10"
    "3--2-0-"
    "1311--2"
    "-101000";

Wiring::Kind Wiring::kindOf(int cell) {
    switch (board[cell]) {
        case 'c': return corner;
        case 's': return straight;
        case 'T': return branch;
        default: return none;
    }
}

static int turned(int sides, int angle) {
    // The bit pushed out at the top comes back at the bottom: a corner open to west and north (9)
    // becomes 18 | 1, cut to 3, which is north and east.
    for (; angle > 0; angle -= 90) sides = (sides << 1 | sides >> 3) & 15;
    return sides;
}

int Wiring::sidesOf(int cell) const {
    constexpr int open[] = {0, west | north, west | east, west | north | east};
    if (loose[cell]) return 0;
    if (const Kind kind = kindOf(cell)) return turned(open[kind], angles[cell]);
    for (int i = 0; i < 2; ++i)
        if (stops[i] && rails[i].stops[*stops[i]] == cell) return turned(open[straight], rails[i].angle);
    return 0;
}

Wiring::Lamps Wiring::lit() const {
    std::array<bool, cells> live{};
    std::vector<int> ends;
    const auto enter = [&](int cell, Side from) {
        // Two neighbours connect only if both are open to their common side: the loop checks the
        // one being left, this the one entered. The check of `live` ends circles.
        if (live[cell] || !(sidesOf(cell) & from)) return;
        live[cell] = true;
        ends.push_back(cell);
    };
    enter(source, west);
    while (!ends.empty()) {
        const int cell = ends.back(), sides = sidesOf(cell), column = cell % columns;
        ends.pop_back();
        if (sides & north && cell >= columns) enter(cell - columns, south);
        if (sides & south && cell + columns < cells) enter(cell + columns, north);
        if (sides & west && column > 0) enter(cell - 1, east);
        // Without the column check, current would run from the end of one row into the start of
        // the next, as from 13 to 14.
        if (sides & east && column < columns - 1) enter(cell + 1, west);
    }
    const auto feeds = [&](int cell) { return live[cell] && sidesOf(cell) & east; };
    return {feeds(upperLamp), feeds(lowerLamp)};
}

std::optional<Wiring::Move> Wiring::hint() const {
    constexpr int wantedStop = 1;
    for (int rail = 0; rail < 2; ++rail)
        if (stops[rail] != wantedStop) return Move{rail, -1, wantedStop};
    for (int cell = 0; cell < cells; ++cell) {
        if (solution[cell] == '-') continue;
        // A straight piece looks the same after half a turn, so 270 will do where 90 is wanted.
        const int wanted = 90 * (solution[cell] - '0'), round = kindOf(cell) == straight ? 180 : 360;
        if (angles[cell] % round != wanted % round) return Move{-1, cell, wanted};
    }
    return {};
}

}  // namespace game
