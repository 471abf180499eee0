#include "puzzles/green_key_box.h"

#include "game_screen/game.h"

namespace game {

constexpr pendrel::SaveKeys cellOfTile = "gkb_piece";
constexpr double tileSize = 1.11;  // of a picture, in cells: the tile's shadow lies in the gap around it
constexpr double dialSize = .44;

GreenKeyBox::GreenKeyBox(Screen& screen) : CloseUp(screen), area(s.placeOf("board")) {
    restore();
    s.background();
    for (int tile = 1; tile <= TrackBoard::loose; ++tile) addTile(tile);
    for (int cell = 1; cell <= TrackBoard::cells; ++cell) addCell(cell);
    addDial();
}

Box GreenKeyBox::square(Point middle, double size) const {
    const Point corner = seen(middle - Point{size, size} * .5), end = seen(middle + Point{size, size} * .5);
    return {corner.x, corner.y, end.x - corner.x, end.y - corner.y};
}

void GreenKeyBox::addTile(int tile) {
    const std::string name = "piece" + std::to_string(tile);
    auto& picture = s.group.add<stage::Picture>(s.file("scene55_" + name),
                                                square(board.middleOf(board.placeOf(tile)), tileSize));
    picture.name = name + "_img";
    tiles[tile] = &picture;
}

void GreenKeyBox::addCell(int cell) {
    auto& spot = s.group.add<stage::Rectangle>(square(board.middleOf(cell), .94));
    spot.name = "piece" + std::to_string(cell);
    tapped(spot, [this, cell] { slide(cell); });
}

void GreenKeyBox::addDial() {
    dial = &s.group.add<stage::Group>();
    const Point at = seen(board.dial());
    dial->x = at.x, dial->y = at.y;
    const double size = dialSize * area.width / TrackBoard::columns;
    dial->add<stage::Picture>(s.file("scene55_dial"), Box{-size / 2, -size / 2, size, size});
    auto& grip = dial->add<stage::Circle>(Point{}, .42 * size);
    grip.name = "dial_circ";
    worked(grip, [this](const stage::Touch& touch) { touchDial(touch); });
}

void GreenKeyBox::slide(int cell) {
    const int tile = board.slide(cell);
    if (!tile) return;
    s.play("PuzzlePlanetSlide");
    rest(320ms);
    const Box to = square(board.middleOf(board.placeOf(tile)), tileSize);
    tiles[tile]->moveTo(to.left, to.top, 300ms);
    const Point dialTo = seen(board.dial());
    dial->moveTo(dialTo.x, dialTo.y, 300ms);
    save();
}

void GreenKeyBox::touchDial(const stage::Touch& touch) {
    const Point at{dial->x, dial->y};
    if (touch.phase == stage::Touch::began) {
        grabbed = at;
        last = touch.at;
        dragged = false;
    } else if (!touch.last()) {
        if (length(touch.at - grabbed) >= .0065 * area.width) dragged = true;
        // While the dial is stuck, the way of the finger adds up and may yet free it.
        if (!board.moveDial(board.dial() + cellsOf(touch.at - last))) return;
        last = touch.at;
        const Point now = seen(board.dial());
        dial->x = now.x, dial->y = now.y;
    } else if (!dragged) {
        slide(board.placeOf(board.dialTile()));
    } else {
        save();
        if (board.isSolved()) open(2500ms);
    }
}

void GreenKeyBox::open(Time goesBackAfter) {
    s.save("greenkeybox", "unlocked");
    returnAfter(goesBackAfter);
}

void GreenKeyBox::solve() {
    if (s.is("greenkeybox", "locked")) open(500ms);
}

// --- What is remembered: the cell of each tile, and the dial's place as parts of the picture

void GreenKeyBox::restore() {
    for (int tile = 1; tile <= TrackBoard::loose; ++tile) {
        const int cell = int(s.savedNumber(cellOfTile[tile]));
        if (cell >= 1 && cell <= TrackBoard::cells) board.put(tile, cell);
    }
    const int tile = int(s.savedNumber("gkb_dial"));
    const auto at = s.savedPoint("gkb_dial_loc");
    if (at && tile >= 1 && tile <= TrackBoard::exit)
        board.putDial(cellsOf(s.inner.at(*at) - Point{area.left, area.top}), tile);
}

void GreenKeyBox::save() {
    for (int tile = 1; tile <= TrackBoard::loose; ++tile) s.save(cellOfTile[tile], board.placeOf(tile));
    const Point at = seen(board.dial()) - Point{s.inner.left, s.inner.top};
    s.save("gkb_dial_loc", Point{at.x / s.inner.width, at.y / s.inner.height});
    s.save("gkb_dial", board.dialTile());
    s.save("gkb_dial_on_bridge", board.isDialBetween() ? "yes" : "no");
}

}  // namespace game
