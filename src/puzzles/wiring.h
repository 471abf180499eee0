// A board of wires: pieces that turn by a quarter, and two that slide on rails. Current comes in on the left
// and is wanted by two lamps on the right.
#pragma once

#include <array>
#include <optional>

namespace game {

class Wiring {
  public:
    static constexpr int columns = 7, cells = 5 * columns;
    enum Kind { none, corner, straight, branch };
    static Kind kindOf(int cell);  // none on the rails

    // The cells at which a rail's piece can rest; `angle` is that of its piece.
    struct Rail {
        std::array<int, 3> stops;
        int count, angle;
    };
    static constexpr Rail rails[] = {{{15, 16}, 2, 90}, {{11, 18, 25}, 3, 0}};

    std::array<int, cells> angles{};  // clockwise: 0, 90, 180 or 270
    std::array<bool, cells> loose{};  // still turning, so nothing goes through
    std::array<std::optional<int>, 2> stops{
        0, 0};  // where the sliding pieces rest; between stops they conduct nothing

    struct Lamps {
        bool upper = false, lower = false;
    };
    Lamps lit() const;

    // What the next move towards the solution changes: a rail's stop or a piece's angle.
    struct Move {
        int rail, cell, to;  // rail -1: a piece
    };
    std::optional<Move> hint() const;

  private:
    int sidesOf(int cell) const;
};

}  // namespace game
