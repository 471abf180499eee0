/*
 * Follows a beam cell by cell through the field, bends it at each mirror that reflects there and
 * notes the corners.
 */
#include "puzzles/laser_beams.h"

#include <algorithm>
#include <utility>

namespace game {

// A large mirror stands across two of its four cells; light passes through the others.
bool Mirror::reflectsAt(Cell cell) const {
    if (!large) return cell == at;
    const int right = cell.column - at.column, down = cell.row - at.row;
    // right == down holds on the falling diagonal. A rising mirror at {2, 2} thus reflects at {3,
    // 2} and {2, 3}.
    return right >= 0 && right <= 1 && down >= 0 && down <= 1 && (right == down) != rising;
}

std::vector<Cell> traceBeam(const std::vector<Mirror>& mirrors, Cell lamp) {
    std::vector<Cell> corners{lamp};
    int right = -1, down = 0;
    for (Cell at = lamp;;) {
        at = {at.column + right, at.row + down};
        if (at.column < 1 || at.column > 9 || at.row < 1 || at.row > 7) {
            corners.push_back(at);
            return corners;
        }
        const auto mirror =
            std::ranges::find_if(mirrors, [at](const Mirror& one) { return one.reflectsAt(at); });
        if (mirror == mirrors.end()) continue;
        corners.push_back(at);
        // Going left, {-1, 0} becomes {0, -1}, upwards, at a falling mirror; a rising one reverses
        // that to downwards.
        std::swap(right, down);
        if (mirror->rising) right = -right, down = -down;
    }
}

}  // namespace game
