// The grid of water pipes. They are pushed about until no water can leak; one is missing, and it is red.
#pragma once

#include <array>

#include "game_screen/close_up.h"
#include "puzzles/pipe_grid.h"

namespace game {

// The loose pipes as they lie on the grid, close up or from afar.
class LoosePipes {
  public:
    LoosePipes(Screen& screen, Box area);
    void add(int pipe);
    // Both give back how long that takes.
    Time move(int pipe, int cell);
    Time settle();  // every pipe goes to its cell
    void save();

    void drag(int pipe, Point to);  // as far as the grid reaches
    Point placeOf(int pipe) const { return {pictures[pipe]->x, pictures[pipe]->y}; }
    int cellAt(Point at) const;  // the nearest

    PipeGrid grid;

  private:
    Point middleOf(int cell) const;
    Screen& s;
    const Box area;
    stage::Group &shadows, &pipes;
    std::array<stage::Object*, PipeGrid::pipes> pictures{}, cast{};
};

class WaterPipes : public CloseUp {
  public:
    explicit WaterPipes(Screen& screen);
    void solve() override;  // moves the next pipe to where it belongs

  private:
    bool useItem();
    bool missPipe();  // while the red one lies elsewhere, an empty cell shows it
    void missRedPipe();
    void touch(const stage::Touch& touch);
    void praise();
    void drop(int pipe);
    void changed(Time settles);
    bool isSolved() const { return s.is("pipepuzzle", "solved"); }

    LoosePipes pipes;
    int held = PipeGrid::nowhere;
    Point grip;           // from the finger to the pipe
    int triedInVain = 0;  // pipes put down while the red one is missing
};

}  // namespace game
