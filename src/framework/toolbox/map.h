// A world of cells, grown into caves.
#pragma once

#include <optional>
#include <vector>

#include "framework/toolbox/random.h"
#include "stage/geometry.h"

namespace pendrel {

class Map {
  public:
    struct Cave {
        int width, height;
        double chanceToStartAlive;   // that a cell begins as a wall, 0 to 1
        int deathLimit, birthLimit;  // more walls around a cell wall it up, fewer than these open it
        int numberOfSteps = 1;       // how often each cell looks around
        bool edged = false;          // with a wall all around
    };
    Map(Random& random, const Cave& cave);

    struct Cell {
        bool dead = false, edge = false;  // dead: a wall
    };
    int getWidth() const { return int(cells.size()); }
    int getHeight() const { return cells.empty() ? 0 : int(cells[0].size()); }
    // Columns and rows count from 1. There is no cell outside, only wall.
    const Cell* getCell(int x, int y) const;
    bool isWall(int x, int y) const;
    bool isEdge(int x, int y) const;
    // The middle of a free box, drawn from all there are. Nothing when there is none. An even side counts as
    // one more.
    struct Place {
        int x, y;
    };
    std::optional<Place> getFreePosition(int width = 1, int height = 1) const;

  private:
    int wallsAround(int x, int y) const;
    bool isFree(int x, int y, int width, int height) const;
    template <class Act>
    void forEachCell(Act act);

    Random& random;
    std::vector<std::vector<Cell>> cells;  // by column
};

}  // namespace pendrel
