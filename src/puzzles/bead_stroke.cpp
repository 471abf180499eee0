#include "puzzles/bead_stroke.h"

#include <algorithm>
#include <cmath>
#include <vector>

namespace game {

using stage::Point;

// Fingers are thick, shake and cut corners. No way between two neighbours comes so near to a third bead.
constexpr double beadReach = .3;

Point BeadStroke::middleOf(int bead) {
    if (bead == beads) return {0, 0};
    const double turn = (bead - 1) * M_PI / 3;
    return {std::sin(turn), -std::cos(turn)};
}

BeadStroke::Rods BeadStroke::figureOf(int bag) {
    static const std::vector<int> figures[] = {
        {}, {2, 3, 5, 6, 7, 8, 11, 12}, {1, 2, 4, 5, 8, 9, 10, 11, 12}, {1, 2, 3, 4, 5, 6, 7, 9, 10, 11}};
    Rods rods;
    for (const int rod : figures[bag]) rods.set(rod);
    return rods;
}

static int beadAt(Point finger) {
    for (int bead = 1; bead <= BeadStroke::beads; ++bead)
        if (length(finger - BeadStroke::middleOf(bead)) < beadReach) return bead;
    return 0;
}

static int rodBetween(int bead, int other) {
    for (int rod = 1; rod <= BeadStroke::rods; ++rod) {
        const auto [a, b] = BeadStroke::endsOf[rod];
        if ((a == bead && b == other) || (a == other && b == bead)) return rod;
    }
    return 0;
}

bool BeadStroke::moveTo(Point finger) {
    along = 0;
    const int bead = beadAt(finger);
    const bool strayed = touched != last;  // to where no free rod led: it has to come back first
    if (bead) touched = bead;
    if (strayed) return false;
    if (!bead) {
        growTo(finger);
        return false;
    }
    const int rod = rodBetween(last, bead);
    if (last && (!rod || done[rod])) return false;
    if (rod) done.set(rod);
    last = bead;
    return true;
}

// Of the rods at a bead, the one nearest to the finger is the one that goes furthest its way.
void BeadStroke::growTo(Point finger) {
    part = 0;
    for (int rod = 1; last && rod <= rods; ++rod) {
        const auto [a, b] = endsOf[rod];
        if (a != last && b != last) continue;
        const Point start = middleOf(last), way = middleOf(last == a ? b : a) - start, to = finger - start;
        const double now = std::min(dot(to, way), 1.);
        if (now > part) along = rod, part = now;
    }
    if (done[along]) along = 0;
}

}  // namespace game
