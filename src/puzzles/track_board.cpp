#include "puzzles/track_board.h"

#include <algorithm>
#include <limits>
#include <string_view>

namespace game {

using stage::Point;

// Where the track of each tile leads.
constexpr std::string_view openings[] = {"",  "es", "ns", "nw", "w",  "es", "w",
                                         "e", "",   "n",  "es", "ew", "s",  "s"};

constexpr struct Side {
    char name, facing;
    Point way;
} sides[] = {{'n', 's', {0, -1}}, {'e', 'w', {1, 0}}, {'s', 'n', {0, 1}}, {'w', 'e', {-1, 0}}};

constexpr double trackEnd = .372;  // from the middle of a tile
constexpr double deadEnd = .055;   // a track that leads to one side only begins here
constexpr double stubBegins = .276, stubEnds = .41;
constexpr Point rest{0, .291};  // on a stub: where the dial waits, and where it has to get
constexpr double closeEnough = .04;
constexpr double leansOn = .08;  // no farther off its tile the dial seems to lie on it

static bool leads(int tile, char side) { return openings[tile].find(side) != std::string_view::npos; }
static bool isStub(int tile) { return tile == TrackBoard::start || tile == TrackBoard::exit; }

TrackBoard::TrackBoard() : dialAt(middleOf(startStub) + rest) {
    tileAt[3] = upperRed;
    tileAt[10] = lowerRed;
    tileAt[startStub] = start;
    tileAt[exitStub] = exit;
}

void TrackBoard::putDial(Point at, int tile) {
    dialAt = at;
    under = tile;
    moveDial(at);  // finds out whether it lies between two tiles
}

int TrackBoard::placeOf(int tile) const { return int(std::ranges::find(tileAt, tile) - tileAt.begin()); }

Point TrackBoard::middleOf(int place) {
    if (place == startStub) return {.5, -.5};
    if (place == exitStub) return {columns - .5, -.5};
    return {(place - 1) % columns + .5, (place - 1) / columns + .5};
}

int TrackBoard::slide(int cell, Point pull) {
    const int tile = tileAt[cell];
    const bool isLoose = tile >= 1 && tile <= loose;
    if (!isLoose || (next && (tile == under || tile == next))) return 0;
    for (int gap = 1; gap <= cells; ++gap) {
        const Point way = middleOf(gap) - middleOf(cell);
        if (tileAt[gap] || length(way) != 1) continue;
        if (dot(way, pull) < .7 * length(pull)) return 0;
        std::swap(tileAt[gap], tileAt[cell]);
        if (tile == under) dialAt = dialAt + way;
        return tile;
    }
    return 0;
}

// --- Tracks

static Point endOf(Point middle, int tile, Point way) {
    return middle + way * (isStub(tile) ? stubEnds : trackEnd);
}

TrackBoard::Track TrackBoard::trackOf(int tile) const {
    const Point middle = middleOf(placeOf(tile));
    Track track;
    for (const Side& side : sides)
        if (leads(tile, side.name)) track.push_back(endOf(middle, tile, side.way));
    if (track.size() == 2) track.insert(track.begin() + 1, middle);
    if (track.size() == 1) {
        const Point way = track[0] - middle;
        track.insert(track.begin(), middle + way * ((isStub(tile) ? stubBegins : deadEnd) / length(way)));
    }
    return track;
}

std::vector<TrackBoard::Link> TrackBoard::links() const {
    std::vector<Link> found;
    const Point middle = middleOf(placeOf(under));
    for (const Side& side : sides) {
        if (!leads(under, side.name)) continue;
        for (int place = 1; place <= exitStub; ++place) {
            const int tile = tileAt[place];
            const Point other = middleOf(place);
            if (other == middle + side.way && leads(tile, side.facing))
                found.push_back({tile, {endOf(middle, under, side.way), endOf(other, tile, side.way * -1)}});
        }
    }
    return found;
}

void TrackBoard::moveDial(Point to) {
    int from;
    do {  // a quick finger may be several tiles ahead
        from = under;
        stepDial(to);
    } while (under != from);
}

void TrackBoard::stepDial(Point to) {
    // The nearest point of all track that the dial can reach. Ends belong to the tiles, not to what lies
    // between.
    double least = std::numeric_limits<double>::max();
    const auto consider = [&](const Track& track, int tile, int across) {
        for (size_t i = 1; i < track.size(); ++i) {
            const Point at = nearestOnWay(track[i - 1], track[i], to);
            if (length(to - at) >= least - 1e-9) continue;
            least = length(to - at);
            dialAt = at;
            under = tile;
            next = across;
        }
    };
    const int here = under;
    const auto reached = links();
    consider(trackOf(here), here, 0);
    for (const Link& link : reached) consider(trackOf(link.tile), link.tile, 0);
    for (const Link& link : reached) consider(link.bridge, here, link.tile);
}

void TrackBoard::letGo() {
    for (const Link& link : links())
        for (const Point end : link.bridge)
            if (link.tile == next && length(dialAt - end) < leansOn) moveDial(end);
    // A finger stops there early: the dial hides the hole that it has to reach.
    if (under == exit && !next) dialAt = middleOf(exitStub) + rest;
}

bool TrackBoard::isSolved() const { return length(dialAt - middleOf(exitStub) - rest) < closeEnough; }

}  // namespace game
