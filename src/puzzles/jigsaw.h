// The jigsaw on the search table. Pieces that lie right beside each other join for good; once all do, the
// gaps of the picture show which painted shapes the lost pieces left free.
#pragma once

#include <array>
#include <vector>

#include "game_screen/close_up.h"

namespace game {

// Where the pieces lie and which ones hold together, without a screen. Places are fractions of the close-up.
class JigsawPieces {
  public:
    static constexpr int columns = 6, rows = 5, cells = columns * rows;
    static constexpr bool exists(int piece) {
        const int lost[] = {3, 7, 11, 18, 26, 28};
        return piece >= 1 && piece <= cells && std::ranges::count(lost, piece) == 0;
    }
    static constexpr int count = cells - 6;
    static constexpr double snaps = .025;  // how near is near enough for a finger, in screen widths

    explicit JigsawPieces(const Box& whole)  // where the finished picture lies
        : cell{whole.left, whole.top, whole.width / columns, whole.height / rows} {}
    Point at(int piece) const { return middles.at(piece); }
    void put(int piece, Point middle) { middles.at(piece) = middle; }
    // Those that move with a piece, itself included.
    std::vector<int> heldTogether(int piece) const;
    // Moves a piece and all that it holds, as far as the table goes.
    void drag(int piece, Point by);
    // After a piece was let go: joins what it holds to each neighbour that lies at most `reach` from its
    // place, measured in widths of the close-up. Gives back how often. What comes near its place in the frame
    // slips in.
    int settle(int piece, double reach);
    bool isWhole() const;
    void finish();  // lays the whole picture where it belongs

    // Joined pieces. An island that went into another one leaves its place in the list empty.
    std::vector<std::vector<int>> islands;
    int islandOf(int piece) const;  // its place in the list, or -1

  private:
    void join(int moved, int still);
    Point homeOf(int piece) const;  // in the frame
    Box cell;                       // of the first piece
    std::array<Point, cells + 1> middles{};
};

class Jigsaw : public CloseUp {
  public:
    explicit Jigsaw(Screen& screen);
    void saveState() override { save(); }
    void solve() override;

  private:
    struct Part {
        stage::Group *shadow, *piece;
    };
    void add(int piece);
    void touch(int piece, const stage::Touch& touch);
    void lift(const std::vector<int>& held);
    void layDown();
    void show();  // each piece where it lies now
    void restore();
    void save();

    JigsawPieces pieces;
    stage::Group* table;
    std::array<Part, JigsawPieces::cells + 1> parts{};
    std::vector<int> lying;  // from below
};

}  // namespace game
