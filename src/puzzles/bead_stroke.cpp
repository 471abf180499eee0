#include "puzzles/bead_stroke.h"

#include <cmath>
#include <vector>

namespace game {

using stage::Point;

constexpr double beadReach = .14, middleReach = .19;  // fingers are thick
constexpr double rodReach = .108;                     // to either side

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

static bool isOnBead(Point finger, int bead) {
    return length(finger - BeadStroke::middleOf(bead)) <
           (bead == BeadStroke::beads ? middleReach : beadReach);
}

// How far along a rod the finger is, from the bead that the stroke comes from; below 0 when it is not on it.
static double partOf(Point finger, int rod, int from) {
    const auto [a, b] = BeadStroke::endsOf[rod];
    const Point start = BeadStroke::middleOf(from), way = BeadStroke::middleOf(from == a ? b : a) - start;
    const Point to = finger - start;
    const double part = to.x * way.x + to.y * way.y, aside = std::abs(to.x * way.y - to.y * way.x);
    return part < 1 && aside < rodReach ? part : -1;
}

bool BeadStroke::moveTo(Point finger) {
    for (int bead = 1; bead <= beads; ++bead) {
        if (!isOnBead(finger, bead)) continue;
        const auto [a, b] = endsOf[along];
        if (last && bead != a && bead != b) return false;  // no rod leads there
        if (along && bead != last) done.set(along);        // else it went back, and the rod goes dark
        last = bead;
        along = 0;
        return true;
    }
    if (along) {
        if (const double now = partOf(finger, along, last); now > 0) part = now;
        return false;
    }
    for (int rod = 1; last && rod <= rods; ++rod) {
        const auto [a, b] = endsOf[rod];
        if (done[rod] || (a != last && b != last) || partOf(finger, rod, last) <= 0) continue;
        along = rod;
        part = partOf(finger, rod, last);
        break;
    }
    return false;
}

}  // namespace game
