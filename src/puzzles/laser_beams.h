// Where light goes between mirrors. The field has nine columns and seven rows, counted from its top left
// corner; what lies around it is column 0 or 10, row 0 or 8.
#pragma once

#include <array>
#include <vector>

namespace game {

struct Cell {
    int column, row;
    bool operator==(const Cell&) const = default;
};

struct Mirror {
    Cell at;
    bool large = false;  // covers the cells on the right and below too; `at` is their top left one
    bool rising = true;  // from the bottom left to the top right; or else falling

    bool reflectsAt(Cell cell) const;
};

// The corners of a beam that comes in from the right: first its lamp, last where it leaves the field. A
// mirror that turns light also turns it back, so no beam from outside is ever caught in a ring.
std::vector<Cell> traceBeam(const std::vector<Mirror>& mirrors, Cell lamp);

struct Laser {
    const char* colour;
    Cell lamp, eye;
};
inline constexpr std::array<Laser, 3> lasers{{
    {"red", {10, 3}, {0, 2}},
    {"green", {10, 4}, {0, 4}},
    {"blue", {10, 5}, {0, 6}},
}};

}  // namespace game
