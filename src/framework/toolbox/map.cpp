/*
 * Makes a cave out of random walls, smooths it in steps, and then answers where there is room.
 * Places are counted from 1, and everything outside the map counts as wall.
 */
#include "framework/toolbox/map.h"

#include <algorithm>

namespace pendrel {

Map::Map(Random& random, const Cave& cave)
    : random(random), cells(std::max(cave.width, 0), std::vector<Cell>(std::max(cave.height, 0))) {
    forEachCell(
        [&](int, int, Cell& cell) { cell.dead = random.inRange(100) / 100. < cave.chanceToStartAlive; });
    for (int step = 0; step < cave.numberOfSteps; ++step)
        forEachCell([&](int x, int y, Cell& cell) {
            const int walls = wallsAround(x, y);
            // With limits of 4 for death and 3 for birth, 5 walls around make a wall, 3 or 4 leave
            // the cell as it was, and 2 open it. Cells change in place, so later ones already see
            // the new state.
            cell.dead = walls > cave.deathLimit || (walls >= cave.birthLimit && cell.dead);
        });
    if (cave.edged)
        forEachCell([&](int x, int y, Cell& cell) {
            if (x == 1 || x == getWidth() || y == 1 || y == getHeight()) cell = {true, true};
        });
}

template <class Act>
void Map::forEachCell(Act act) {
    for (int x = 1; x <= getWidth(); ++x)
        for (int y = 1; y <= getHeight(); ++y) act(x, y, cells[x - 1][y - 1]);
}

const Map::Cell* Map::getCell(int x, int y) const {
    return x < 1 || x > getWidth() || y < 1 || y > getHeight() ? nullptr : &cells[x - 1][y - 1];
}
bool Map::isWall(int x, int y) const { return !getCell(x, y) || getCell(x, y)->dead; }
bool Map::isEdge(int x, int y) const { return getCell(x, y) && getCell(x, y)->edge; }

int Map::wallsAround(int x, int y) const {
    // The loops count the cell itself too, and this takes it off again.
    int walls = -isWall(x, y);
    for (const int right : {-1, 0, 1})
        for (const int down : {-1, 0, 1}) walls += isWall(x + right, y + down);
    return walls;
}

bool Map::isFree(int x, int y, int width, int height) const {
    // Halves are rounded down: a width of 3 checks three columns, a width of 4 checks five.
    for (int right = -width / 2; right <= width / 2; ++right)
        for (int down = -height / 2; down <= height / 2; ++down)
            if (isWall(x + right, y + down)) return false;
    return true;
}

std::optional<Map::Place> Map::getFreePosition(int width, int height) const {
    std::vector<Place> places;
    for (int x = 1; x <= getWidth(); ++x)
        for (int y = 1; y <= getHeight(); ++y)
            if (isFree(x, y, width, height)) places.push_back({x, y});
    return places.empty() ? std::nullopt : std::optional(*random.fromList(places));
}

}  // namespace pendrel
