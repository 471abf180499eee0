/*
 * Pipes are dragged about a grid, and the red one is added from the inventory, until the grid
 * counts as solved. The PipeGrid decides where each pipe lies; LoosePipes keeps a picture and a
 * shadow for each and moves them to match. WaterPipes takes the touches and items, changes the
 * grid, lets settle() move the pictures and then calls changed(), which saves and tests. During a
 * drag only the pictures move, and the grid learns of it in drop().
 */
#include "puzzles/water_pipes.h"

#include <algorithm>
#include <utility>

#include "game_screen/game.h"
#include "game_screen/inventory.h"

namespace game {

constexpr pendrel::SaveKeys cellOfPipe = "waterpipe";  // numbered from 0

// --- The loose pipes

static PipeGrid saved(const Screen& s) {
    // A solved puzzle shows the solution, whatever cells are saved.
    if (s.is("pipepuzzle", "solved")) return PipeGrid::solved();
    const bool complete = s.is("pipe1", "placed_puzzle");
    std::array<int, PipeGrid::pipes> cells;
    for (int pipe = 0; pipe < PipeGrid::pipes; ++pipe)
        cells[pipe] = s.savedNumber(cellOfPipe[pipe], 0, PipeGrid::cells - 1);
    // Until the red pipe is placed, its saved number means nothing and would otherwise read as a
    // cell.
    if (!complete) cells[PipeGrid::red] = PipeGrid::nowhere;
    PipeGrid grid;
    // When the saved cells are refused, a red pipe that was placed is put in again. It has left
    // the inventory, so the player would have no other way to get it.
    if (!grid.restore(cells) && complete) grid.addRed(0);
    return grid;
}

LoosePipes::LoosePipes(Screen& screen, Box area)
    : grid(saved(screen)),
      s(screen),
      area(area),
      shadows(s.group.add<stage::Group>()),
      pipes(s.group.add<stage::Group>()) {
    // A pipe that isn't on the grid gets no picture, which is why the loops below test for one.
    for (int pipe = 0; pipe < PipeGrid::pipes; ++pipe)
        if (grid.cellOf(pipe) != PipeGrid::nowhere) add(pipe);
}

void LoosePipes::add(int pipe) {
    constexpr std::string_view files[] = {"piece1", "piece1", "piece2", "piece3",
                                          "piece4", "piece5", "piece3", "piece7"};
    const std::string file = "scenes/scene91_assets/scene91_" + std::string(files[pipe]);
    // A picture shows the pipe's cells and a margin around them. It stands where its first cell is.
    const double size = PipeGrid::isLong(pipe) ? 2.40 : 1.34;
    const auto show = [&](stage::Group& group, const std::string& shown) {
        auto& picture = group.add<stage::Picture>(shown, Box{});
        picture.name = "pipe" + std::to_string(pipe);
        picture.width = size * area.width / PipeGrid::columns;
        picture.height = size * area.height / PipeGrid::rows;
        // The anchor is the middle of the first cell. For a long pipe it is .5 - .5 / 2.40 = .29
        // of the width, or .7 cells: a margin of .2 and half a cell.
        picture.anchorX = PipeGrid::isLong(pipe) ? .5 - .5 / size : .5;
        picture.anchorY = .5;
        const Point at = middleOf(grid.cellOf(pipe));
        picture.x = at.x, picture.y = at.y;
        return &picture;
    };
    cast[pipe] = show(shadows, file + "_shadow");
    cast[pipe]->alpha = .6;
    pictures[pipe] = show(pipes, file);
}

Point LoosePipes::middleOf(int cell) const {
    return area.at(Point{(cell % PipeGrid::columns + .5) / PipeGrid::columns,
                         (int(cell / PipeGrid::columns) + .5) / PipeGrid::rows});
}

// The reverse of middleOf(). A point outside the area counts for the nearest cell at the edge.
int LoosePipes::cellAt(Point at) const {
    const int column = int((at.x - area.left) / area.width * PipeGrid::columns);
    const int row = int((at.y - area.top) / area.height * PipeGrid::rows);
    return std::clamp(row, 0, PipeGrid::rows - 1) * PipeGrid::columns +
           std::clamp(column, 0, PipeGrid::columns - 1);
}

Time LoosePipes::move(int pipe, int cell) {
    const Point to = middleOf(cell);
    // Measured in widths of the grid: half a width takes 100 + 250 = 350ms.
    const double way = length(to - placeOf(pipe)) / area.width;
    // After a mere slip it is back at once, so that a tap with the red pipe in hand isn't lost.
    const Time takes = way < .02 ? 0ms : 100ms + Time(int(500 * way));
    for (auto* part : {pictures[pipe], cast[pipe]}) part->moveTo(to.x, to.y, takes);
    return takes;
}

// Sends all pipes to their cells, not just the dropped one, as the grid may have moved others. The
// longest time tells the caller how long to wait.
Time LoosePipes::settle() {
    Time longest{0};
    for (int pipe = 0; pipe < PipeGrid::pipes; ++pipe)
        if (pictures[pipe]) longest = std::max(longest, move(pipe, grid.cellOf(pipe)));
    return longest;
}

void LoosePipes::drag(int pipe, Point to) {
    // A long pipe is placed by its first cell, so it has to stop one column earlier to keep its
    // second cell on the grid.
    const Point first = middleOf(0), last = middleOf(PipeGrid::cells - 1 - PipeGrid::isLong(pipe));
    for (auto* part : {pictures[pipe], cast[pipe]}) {
        part->x = std::clamp(to.x, first.x, last.x);
        part->y = std::clamp(to.y, first.y, last.y);
        part->toFront();
    }
}

void LoosePipes::save() {
    for (int pipe = 0; pipe < PipeGrid::pipes; ++pipe)
        if (pictures[pipe]) s.save(cellOfPipe[pipe], grid.cellOf(pipe));
}

// --- The close-up

WaterPipes::WaterPipes(Screen& screen) : CloseUp(screen), pipes(s, s.placeOf("grid")) {
    // The pipes were built before this body runs, so the background would otherwise cover them.
    s.background().toBack();
    auto& board = s.group.add<stage::Rectangle>(s.placeOf("grid"));
    board.name = "grid";
    // One board takes the touches for all pipes. The cell under the finger tells which is meant,
    // so the margins of the pictures don't matter.
    worked(board, [this](const stage::Touch& now) { touch(now); });
    s.dropTarget(
        "scene91PlacePipe", [this](Screen&) { return useItem() || missPipe(); }, "grid");
}

void WaterPipes::touch(const stage::Touch& touch) {
    if (touch.phase == stage::Touch::began) {
        held = pipes.grid.pipeOn(pipes.cellAt(touch.at));
        if (held == PipeGrid::nowhere) return;
        if (isSolved()) {
            praise();
            held = PipeGrid::nowhere;
            return;
        }
        // Keeps the pipe at the same distance from the finger, or it would jump to it when
        // gripped.
        grip = pipes.placeOf(held) - touch.at;
    }
    if (held == PipeGrid::nowhere) return;
    pipes.drag(held, touch.at + grip);
    // Nothing is held any more by the time drop() runs.
    if (touch.last()) drop(std::exchange(held, PipeGrid::nowhere));
}

void WaterPipes::praise() { s.remark("That'll do it, the pipes are all connected", 3800ms); }

void WaterPipes::drop(int pipe) {
    // The cell comes from where the pipe's first cell lies, not from the finger, which may hold a
    // long pipe by its other end.
    pipes.grid.drop(pipe, pipes.cellAt(pipes.placeOf(pipe)));
    changed(pipes.settle());
    // Counts only while the red pipe is missing. The hint comes at the fourth drop and not again,
    // since the count goes on rising.
    if (!s.is("pipe1", "placed_puzzle") && ++triedInVain == 4) missRedPipe();
}

void WaterPipes::changed(Time settles) {
    rest(settles);
    pipes.save();
    if (!pipes.grid.isSolved()) return;
    s.save("pipepuzzle", "solved");
    // The remark waits until the pipes have come to lie, but the save doesn't.
    s.after(settles, [this] { praise(); });
    if (s.is("valvepuzzle", "solved")) s.play("water_online_01");
}

bool WaterPipes::useItem() {
    for (const Item part : {Item("item_pipe1"), Item("item_pipe2"), Item("item_pipe3"), Item("item_pipe4"),
                            Item("item_pipe5")}) {
        if (!s.uses(part)) continue;
        s.remark("Hmm... The pipe almost fits, but I'll need to combine it with another piece first", 3900ms);
        return true;
    }
    if (!s.uses("item_pipe6")) return false;
    s.consume();
    s.save("pipe1", "placed_puzzle");
    s.play("PlaceMetalShort");
    // The grid must know the red pipe's cell before add() can place its picture there.
    pipes.grid.addRed(pipes.cellAt(s.touched));
    pipes.add(PipeGrid::red);
    // If no other pipe has to move, settle() gives 0, so the rest is at least 100ms.
    changed(std::max(pipes.settle(), Time(100ms)));
    s.game.inventory->close();
    return true;
}

void WaterPipes::missRedPipe() {
    s.needs("These won't reach every end. One pipe must be missing");
    if (s.is("pipe1", "placed")) s.followUp("I left pipes like that on the scale");
}

bool WaterPipes::missPipe() {
    // Speaks up only for an empty cell, and only while the red pipe isn't on the grid.
    const bool gap = pipes.grid.pipeOn(pipes.cellAt(s.touched)) == PipeGrid::nowhere;
    if (!gap || s.is("pipe1", "placed_puzzle")) return false;
    missRedPipe();
    return true;
}

void WaterPipes::solve() {
    if (rests() || held != PipeGrid::nowhere || isSolved() || !s.is("pipe1", "placed_puzzle")) return;
    const auto hint = pipes.grid.hint();
    if (!hint) return;
    // Moves one pipe for each call, and only its picture. drop() reads the cell from the picture,
    // so it must wait until that has landed.
    const Time lands = pipes.move(hint->pipe, hint->cell);
    rest(lands);
    s.after(lands, [this, pipe = hint->pipe] { drop(pipe); });
}

}  // namespace game
