/*
 * Searches the track for its shortest solution by moving real copies of it from node to node, and
 * checks that one long push cannot skip a gate.
 */
#include "puzzles/gate_track.h"

#include <gtest/gtest.h>

#include <set>

namespace game {

static bool follow(GateTrack& track, int to) {
    // A push may end short of the node, so the rest is measured anew from the knob; after four
    // tries the way counts as closed.
    for (int i = 0; i < 4 && !track.isAt(to); ++i) {
        track.grab();
        track.push(GateTrack::node(to) - track.knob());
    }
    return track.isAt(to);
}

// From any state, whatever a finger does: the nodes that can be reached next.
static const std::vector<int> neighbours[] = {
    {}, {2}, {1, 9, 8, 3}, {2, 4}, {5, 3}, {9, 4, 10, 6}, {7, 5}, {6, 9, 8}, {7, 2}, {5, 7, 2}, {5}};

TEST(GateTrack, OnlyOneWayLeadsToItsEnd) {
    struct Way {
        GateTrack track;
        std::vector<int> nodes{1};
    };
    std::vector<Way> ways(1);
    std::set<std::tuple<int, int, int>> seen;
    std::vector<std::vector<int>> solved;
    // The oldest way goes first, so ways are tried by length and the first one solved is a
    // shortest.
    while (!ways.empty()) {
        const Way way = ways.front();
        ways.erase(ways.begin());
        const int here = way.nodes.back();
        for (int next : neighbours[here]) {
            Way on = way;
            if (!follow(on.track, next)) continue;
            on.nodes.push_back(next);
            if (next == 10)
                solved.push_back(on.nodes);
            else if (seen.emplace(next, here, on.track.quarters % 4).second)
                ways.push_back(on);
        }
    }
    ASSERT_FALSE(solved.empty());
    EXPECT_EQ(solved.front(), (std::vector{1, 2, 3, 4, 5, 6, 7, 8, 2, 9, 7, 6, 5, 10}));
}

TEST(GateTrack, AQuickFingerDoesNotJumpOverAGate) {
    GateTrack track;
    EXPECT_EQ(track.push({-.84, 0}), 1);  // straight for the end, over one switch
    EXPECT_GT(track.knob().x, GateTrack::node(9).x + .07);
}

}  // namespace game
