// Pipes on a grid of cells, two of them two cells long. Whoever is in the way makes room in the cell that was
// left.
#pragma once

#include <array>
#include <optional>

namespace game {

// Its cells are counted row by row from the upper left, 0 to 19. A long pipe also covers the cell on the
// right of its own.
class PipeGrid {
  public:
    static constexpr int columns = 5, rows = 4, cells = columns * rows;
    static constexpr int pipes = 8, red = 7;  // the red one comes last, from the player's bag
    static constexpr int nowhere = -1;

    PipeGrid() = default;  // as one finds it, without the red pipe
    static PipeGrid solved();

    static constexpr bool isLong(int pipe) { return pipe == 4 || pipe == red; }
    int cellOf(int pipe) const { return at[pipe]; }
    int pipeOn(int cell, int but = nowhere) const;  // another one than `but`; nowhere if there is none

    // Lays the pipes where they were; false when that can't be.
    bool restore(const std::array<int, pipes>& cells);
    // Lets go of a pipe over a cell; false when it has to go back.
    bool drop(int pipe, int cell);
    // Lays the red pipe as near to a cell as there is room. When there is none, all pipes go back to where
    // they were at first.
    void addRed(int cell);

    bool isSolved() const;
    struct Move {
        int pipe, cell;
    };
    std::optional<Move> hint() const;

  private:
    bool isFree(int pipe, int cell) const;
    bool put(int pipe, int cell);
    bool putNear(int pipe, int cell);  // in the same row
    bool putAnywhere(int pipe);
    bool makeRoomForRed();

    std::array<int, pipes> at{6, 7, 13, 14, 11, 10, 8, nowhere};
};

}  // namespace game
