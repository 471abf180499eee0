/*
 * Shows a board of sliding tiles with a dial on it, and turns touches into moves of that board.
 * KeyBoxLid reads, draws and saves the state and converts between cells and screen; GreenKeyBox
 * adds the touch fields. The board decides what may move, and the pictures are then sent to where
 * it says. The lid has to be shown before a touch field is added or a tile slides, since both use
 * the pictures that show creates.
 */
#include "puzzles/green_key_box.h"

#include "game_screen/game.h"
#include "stage/device.h"
#include "stage/hand.h"

namespace game {

constexpr pendrel::SaveKeys cellOfTile = "gkb_piece";
constexpr double tileSize = 1.11;  // of a picture, in cells: the tile's shadow lies in the gap around it
constexpr double dialSize = .44;

// --- The lid. Saved are the cell of each tile, and the dial's place in fractions of the close-up

KeyBoxLid::KeyBoxLid(Screen& screen)
    : area(screen.placeOf("board")),
      s(screen),
      closeUp(Layout(s.game.stage.device->assets(), "scene55")["board"].box) {
    for (int tile = 1; tile <= TrackBoard::loose; ++tile) {
        // If the saved cell is taken, the tile goes to the next free one, and after the last cell
        // comes 1. The search needs at least one free cell to end.
        int cell = s.savedNumber(cellOfTile[tile], 1, TrackBoard::cells);
        while (board.isTaken(cell)) cell = cell % TrackBoard::cells + 1;
        board.put(tile, cell);
    }
    const int tile = s.savedNumber("gkb_dial", 1, TrackBoard::exit);
    // Reverses what save does: a point halfway across the close-up's board becomes half of the
    // columns. Without a saved point the dial stays where a new board has it, and the tile number
    // goes unused.
    if (const auto at = s.savedPoint("gkb_dial_loc"))
        board.putDial({(at->x - closeUp.left) / closeUp.width * TrackBoard::columns,
                       (at->y - closeUp.top) / closeUp.height * TrackBoard::rows},
                      tile);
}

void KeyBoxLid::save() {
    for (int tile = 1; tile <= TrackBoard::loose; ++tile) s.save(cellOfTile[tile], board.placeOf(tile));
    const Point at = board.dial();
    // Measured on the close-up's box even if the lid is drawn elsewhere, because the constructor
    // reads it back by that box.
    s.save("gkb_dial_loc", closeUp.at(Point{at.x / TrackBoard::columns, at.y / TrackBoard::rows}));
    s.save("gkb_dial", board.dialTile());
    s.save("gkb_dial_on_bridge", board.isDialBetween() ? "yes" : "no");
}

// Both corners are converted, so the box stretches with the area. Around a middle at 1.5, a size
// of 1.11 reaches from .945 to 2.055.
Box KeyBoxLid::square(Point middle, double size) const {
    const Point corner = seen(middle - Point{size, size} * .5), end = seen(middle + Point{size, size} * .5);
    return {corner.x, corner.y, end.x - corner.x, end.y - corner.y};
}

Box KeyBoxLid::boxOf(int tile) const { return square(board.middleOf(board.placeOf(tile)), tileSize); }

void KeyBoxLid::show(double light) {
    const std::string pictures = "scenes/scene55_assets/scene55_";
    for (int tile = 1; tile <= TrackBoard::loose; ++tile) {
        const std::string name = "piece" + std::to_string(tile);
        tiles[tile] = &s.group.add<stage::Picture>(pictures + name, boxOf(tile));
        tiles[tile]->name = name + "_img";
        tiles[tile]->alpha = light;
    }
    // The group's origin is the dial's middle, so one point places it. Its size comes from the
    // width alone, which keeps it round on a stretched board.
    dial = &s.group.add<stage::Group>();
    const Point at = seen(board.dial());
    dial->x = at.x, dial->y = at.y;
    const double size = dialSize * area.width / TrackBoard::columns;
    dial->add<stage::Picture>(pictures + "dial", Box{-size / 2, -size / 2, size, size});
}

// --- The close-up

GreenKeyBox::GreenKeyBox(Screen& screen) : CloseUp(screen), lid(screen) {
    s.background();
    s.heardOnWayBack("greenkeybox", "unlocked", "OpenTrumpetCase");
    lid.show();
    for (int cell = 1; cell <= TrackBoard::cells; ++cell) addCell(cell);
    addGrip();
}

// The field belongs to the cell and stays put while tiles slide over it. Its name therefore
// carries a cell's number, while the tile pictures are named by tile.
void GreenKeyBox::addCell(int cell) {
    auto& spot = s.group.add<stage::Rectangle>(lid.square(lid.board.middleOf(cell), .94));
    spot.name = "piece" + std::to_string(cell);
    worked(spot, [this, cell](const stage::Touch& touch) {
        if (touch.phase == stage::Touch::ended)
            slide(cell, isTap(touch) ? Point{} : lid.cellsOf(touch.at - touch.start));
    });
}

void GreenKeyBox::addGrip() {
    // The fields of the cells were added after the dial and would otherwise lie over it and take
    // its touches.
    lid.dial->toFront();
    auto& circle =
        lid.dial->add<stage::Circle>(Point{}, .42 * dialSize * lid.area.width / TrackBoard::columns);
    circle.name = "dial_circ";
    worked(circle, [this](const stage::Touch& touch) { touchDial(touch); });
}

// The board moves first and answers 0 if nothing could slide. The dial is sent along too, since
// the tile may carry it. The rest lasts a little longer than both moves.
bool GreenKeyBox::slide(int cell, Point pull) {
    const int tile = lid.board.slide(cell, pull);
    if (!tile) return false;
    s.play("PuzzlePlanetSlide");
    rest(320ms);
    const Box to = lid.boxOf(tile);
    lid.tiles[tile]->moveTo(to.left, to.top, 300ms);
    const Point dialTo = lid.seen(lid.board.dial());
    lid.dial->moveTo(dialTo.x, dialTo.y, 300ms);
    lid.save();
    return true;
}

// It is loose, and wants to be dragged. Only then a remark may cover it.
Script GreenKeyBox::wobble() {
    rest(300ms);
    const Point at = lid.seen(lid.board.dial());
    co_await lid.dial->moveTo(at.x, at.y + .02 * lid.area.height, 100ms, Ease::outQuad);
    co_await lid.dial->moveTo(at.x, at.y, 200ms, Ease::inOutQuad);
    remarkAtStart();
}

void GreenKeyBox::remarkAtStart() {
    if (lid.board.dialTile() == TrackBoard::start && lid.board.isDialStuck())
        s.remark("The track ends here. A tile could carry the knob across", 3900ms);
}

void GreenKeyBox::touchDial(const stage::Touch& touch) {
    if (touch.phase == stage::Touch::began) {
        grip = touch.at - Point{lid.dial->x, lid.dial->y};
        dragged = false;
        // A copy of the whole board, to return to if the touch turns out to be a tap.
        found = lid.board;
    } else if (!touch.last()) {
        // Stays set for the rest of the touch, so a drag that ends near its start still counts as
        // one.
        if (!isTap(touch)) dragged = true;
        // cellsOf converts ways, not places, so the area's corner is taken off first. The dial is
        // then drawn where the board has it, not under the finger.
        lid.board.moveDial(lid.cellsOf(touch.at - grip - Point{lid.area.left, lid.area.top}));
        const Point now = lid.seen(lid.board.dial());
        lid.dial->x = now.x, lid.dial->y = now.y;
    } else {
        if (dragged) {
            lid.board.letGo();
            const Point now = lid.seen(lid.board.dial());
            lid.dial->moveTo(now.x, now.y, 100ms);
            lid.save();
            remarkAtStart();
        } else {
            lid.board = found;  // as if the finger hadn't slipped
            if (!slide(lid.board.placeOf(lid.board.dialTile()))) s.run(wobble());
        }
        if (lid.board.isSolved()) open(2500ms);
    }
}

void GreenKeyBox::open(Time goesBackAfter) {
    s.save("greenkeybox", "unlocked");
    returnAfter(goesBackAfter);
}

// Leaves tiles and dial as they lie, and does nothing once the box is no longer locked.
void GreenKeyBox::solve() {
    if (s.is("greenkeybox", "locked")) open(500ms);
}

}  // namespace game
