// Tiles with pieces of track, one gap to slide them through, and a dial that travels where their tracks meet.
#pragma once

#include <array>
#include <vector>

#include "stage/geometry.h"

namespace game {

// Measured in cells: the board reaches from 0,0 to 4,3. Its places are the cells 1 to 12, row by row, and
// above the first and the last column the two stubs of track where the dial begins and where it has to go.
class TrackBoard {
  public:
    static constexpr int columns = 4, rows = 3, cells = columns * rows, startStub = 13, exitStub = 14;
    static constexpr int loose = 9, upperRed = 10, lowerRed = 11, start = 12, exit = 13;  // tiles, from 1

    TrackBoard();  // the loose tiles are still to be put on it
    void put(int tile, int cell) { tileAt[cell] = tile; }
    bool isTaken(int cell) const { return tileAt[cell]; }
    void putDial(stage::Point at, int tile);

    int placeOf(int tile) const;
    static stage::Point middleOf(int place);

    // Moves the tile of a cell into the gap beside it, and the dial along if it lies there. Gives back the
    // tile, or 0 when there is no gap, when the tile is a red one, or when the dial lies between it and the
    // next; also when a hand pulls it, by so many cells, but not towards the gap. A tap has no direction.
    int slide(int cell, stage::Point pull = {});
    // Moves the dial along the tracks, as close to a point as they lead.
    void moveDial(stage::Point to);
    // The dial slips back onto a tile that it has hardly left, and home from anywhere on the last stub.
    void letGo();

    stage::Point dial() const { return dialAt; }
    int dialTile() const { return under; }
    bool isDialBetween() const { return next != 0; }
    bool isDialStuck() const { return links().empty(); }  // no other tile's track meets its own
    bool isSolved() const;

  private:
    using Track = std::vector<stage::Point>;
    struct Link {
        int tile;
        Track bridge;
    };
    void stepDial(stage::Point to);  // to the next tile at most
    Track trackOf(int tile) const;
    std::vector<Link> links() const;  // from the dial's tile to those that its track leads to

    std::array<int, exitStub + 1> tileAt{};  // by place; 0 in the gap
    stage::Point dialAt;
    int under = start, next = 0;  // the dial's tile; the other one while it lies between two
};

}  // namespace game
