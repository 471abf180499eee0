/*
 * Draws the lattice of bars, small on other screens and large in the close-up, where they are
 * pushed until the bolt is through. Both views start from savedLattice() and shift pictures away
 * from their painted cells. In the close-up touch() shows a piece within the reach the lattice
 * allows it; the lattice learns the new place in saveState(), which land() calls. A place is a
 * column for a level bar and a row for an upright one, and the bolt counts as one of the bars.
 */
#include "puzzles/fire_box.h"

#include <algorithm>
#include <cmath>

#include "game_screen/lights.h"
#include "puzzles/turning.h"
#include "stage/device.h"

namespace game {

constexpr pendrel::SaveKeys placeOfPiece = "firebox_";

// Each bar was painted with its upper left cell at this column and row, away from the marks on the back, the
// bolt at a place of its own, and is moved from there.
constexpr int paintedColumn = 0, paintedRow = 4, boltPaintedAt = 4;
static int paintedPlace(int number) {
    if (number == BarLattice::bolt) return boltPaintedAt;
    return BarLattice::bar(number).level ? paintedColumn : paintedRow;
}
static std::string pictureOf(int number) {
    return number == BarLattice::bolt ? "scene295_bolt" : "scene295_bar" + std::to_string(number);
}

// The lamp shines from the upper left. Bars darken away from it, and leave the extinguisher the brightest.
static stage::Colour lightAt(double column, double row, stage::Colour colour = stage::white) {
    // At column 4, row 2, this leaves 1 - .05 - .072 = .878 of the colour.
    const double light = 1 - .025 * row - .018 * column;
    return {light * colour.red, light * colour.green, light * colour.blue, 1};
}

static BarLattice savedLattice(const Screen& s) {
    std::array<int, BarLattice::bars + 1> saved{};
    for (int i = 1; i <= BarLattice::bars; ++i)
        saved[i] = s.savedNumber(placeOfPiece[i], 0, BarLattice::columns * BarLattice::rows);
    BarLattice lattice;
    lattice.restore(saved);
    return lattice;
}

// --- From afar

// `part` is where its picture lies, in fractions of the lattice. Its shadow ends at the rim.
static void addBar(Screen& s, int number, const Box& part, bool level, stage::Colour light) {
    // A part that begins at .8 and is .4 wide keeps .2 of it. `bar.part` below then takes the left
    // half of the picture, so that it is cut and not squeezed.
    const Box seen{part.left, part.top, std::min(part.width, 1 - part.left),
                   std::min(part.height, 1 - part.top)};
    const auto at = [&](double x, double y) {
        return s.inner.at(s.layout["lattice"].at(seen.at(Point{x, y})));
    };
    // Size and turn are taken between the middles of opposite sides, as the lattice may be seen
    // aslant and its sides may differ.
    const Point middle = at(.5, .5), across = at(1, .5) - at(0, .5), down = at(.5, 1) - at(.5, 0);
    const double wide = stage::length(across), high = stage::length(down);
    auto& bar = s.group.add<SeenPicture>(s, "scenes/scene295_assets/" + pictureOf(number),
                                         Box{middle.x - wide / 2, middle.y - high / 2, wide, high});
    bar.part = seen.in(part);
    turnsOnItsMiddle(bar);
    // The picture of an upright bar runs downwards already, so 90 degrees come off and its slant
    // is left.
    bar.rotation = level ? directionOf(across) : directionOf(down) - 90;
    bar.tint = light;
    bar.when("act2_4_firebox", "closed");
}

void showFireBox(Screen& s, stage::Colour light) {
    constexpr double columns = BarLattice::columns, rows = BarLattice::rows;
    constexpr double housing = -2.76 / columns;  // where the bolt begins, left of the lattice
    // The painted places come from the close-up's own layout, whichever screen `s` is.
    const Layout closeUp(s.game.stage.device->assets(), "scene295");
    const Box board = closeUp["board"].box;
    const BarLattice lattice = savedLattice(s);
    for (int i = 1; i <= BarLattice::bars; ++i) {
        const auto& bar = BarLattice::bar(i);
        const int place = lattice.placeOf(i);
        const int column = bar.level ? place : bar.line, row = bar.level ? bar.line : place;
        Box part = closeUp[pictureOf(i)].box.in(board);
        if (i == BarLattice::bolt) {
            if (place == 1) continue;  // the box was painted with it
            // The bolt is stretched from its housing to its end, not shifted. At place 2 the end
            // lies (2 - 4) / columns from the painted one, two columns to the left.
            const double end = part.right() + (place - boltPaintedAt) / columns;
            part.left = housing, part.width = end - housing;
        } else {
            part.left += (column - paintedColumn) / columns;
            part.top += (row - paintedRow) / rows;
        }
        addBar(s, i, part, bar.level, lightAt(column, row, light));
    }
}

// --- Close up

FireBox::FireBox(Screen& screen) : CloseUp(screen), board(s.placeOf("board")), lattice(savedLattice(screen)) {
    s.background("scene295_base");
    s.heardOnWayBack("act2_4_firebox", "open", "metal_box_open_01");
    // Added in this order, the bare cells lie above the shadows of all pieces, and the front added
    // later covers both groups.
    auto& below = s.group.add<stage::Group>();
    auto& above = s.group.add<stage::Group>();
    for (int i = 1; i <= BarLattice::bars; ++i) addPiece(i, below, above);
    s.background("scene295", "front");
    firelight(s, .15, 90ms);
    auto& glow = s.sprite("fire_anim", "scene295_fireanim__sheet", {Sequence::range(1, 20, 1800ms, 0)});
    glow.alpha = .25;  // the fire is far down the tunnel
    glow.play();
    s.coverMargins();

    s.group.after(60s, [this] {
        if (!s.is("act2_4_fireboxlabel", "no")) return;
        // Saved along with the remark, so that it isn't made again on a later visit.
        s.save("act2_4_fireboxlabel", "yes");
        s.remark("This must be the worst designed fire extinguisher cabinet I've ever seen...", 3800ms);
    });
}

void FireBox::addPiece(int number, stage::Group& below, stage::Group& above) {
    const auto& bar = BarLattice::bar(number);
    const double wide = board.width / BarLattice::columns, high = board.height / BarLattice::rows;
    auto& whole = below.add<stage::Group>();
    auto& piece = above.add<stage::Group>();
    pieces[number] = {&whole, &piece};

    const std::string picture = s.file(pictureOf(number));
    const Box painted = s.placeOf(pictureOf(number));
    whole.add<stage::Picture>(picture, painted);
    const auto addCells = [&](int column, int row, int columns, int rows) {
        const Box box{board.left + column * wide, board.top + row * high, columns * wide, rows * high};
        auto& cells = piece.add<stage::Picture>(picture, box);
        // Cut from the same picture, the cells lie exactly over their likeness in `whole`, as long
        // as both groups are moved together. They alone take touches, so a shadow can't be
        // grasped.
        cells.part = box.in(painted);
        cells.name = "piece_" + std::to_string(number);
        worked(cells, [this, number](const stage::Touch& now) { touch(number, now); });
    };
    if (number == BarLattice::bolt) {
        // The bolt fills two rows: columns 0 to 2 in the upper one, 0 to 3 in the lower.
        addCells(0, bar.line, boltPaintedAt - 1, 1);
        addCells(0, bar.line + 1, boltPaintedAt, 1);
    } else if (bar.level) {
        whole.y = piece.y = (bar.line - paintedRow) * high;
        addCells(paintedColumn, paintedRow, bar.length, 1);
    } else {
        whole.x = piece.x = (bar.line - paintedColumn) * wide;
        addCells(paintedColumn, paintedRow, 1, bar.length);
    }
    show(number, lattice.placeOf(number));
}

double FireBox::pitch(int number) const {
    return BarLattice::bar(number).level ? board.width / BarLattice::columns
                                         : board.height / BarLattice::rows;
}

double FireBox::seenPlace(int number) const {
    const auto& piece = *pieces[number].front();
    // Undoes what show() does: the shift, counted in cells, plus the painted place.
    return paintedPlace(number) + (BarLattice::bar(number).level ? piece.x : piece.y) / pitch(number);
}

void FireBox::show(int number, double place) {
    const auto& bar = BarLattice::bar(number);
    const auto light = bar.level ? lightAt(place, bar.line) : lightAt(bar.line, place);
    for (auto* piece : pieces[number]) {
        (bar.level ? piece->x : piece->y) = (place - paintedPlace(number)) * pitch(number);
        for (auto& picture : piece->children) picture->tint = light;
    }
}

void FireBox::touch(int number, const stage::Touch& touch) {
    const double finger = (BarLattice::bar(number).level ? touch.at.x : touch.at.y) / pitch(number);
    if (touch.phase == stage::Touch::began) {
        held = number;
        grip = finger - lattice.placeOf(number);
    } else if (!touch.last()) {
        // Grasped at place 2 with the finger at 3.4, the grip is 1.4. A finger at 5.1 then asks
        // for 3.7, and a reach that ends at 3 stops the piece there.
        const auto [from, to] = lattice.reach(number);
        show(number, std::clamp(finger - grip, double(from), double(to)));
    } else {
        land(number);
    }
}

void FireBox::land(int number) {
    // This has to come first: it needs `held`, and reads the new place from where the piece is
    // still seen. The slide below then goes to the place it has put into the lattice.
    saveState();
    held = 0;
    const bool level = BarLattice::bar(number).level;
    const double way = (lattice.placeOf(number) - paintedPlace(number)) * pitch(number);
    for (auto* piece : pieces[number]) piece->moveTo(level ? way : piece->x, level ? piece->y : way, 200ms);
    rest(200ms);
    if (lattice.isSolved()) open();
}

void FireBox::saveState() {
    if (!held) return;
    // Goes to the nearest place, and from halfway to the lower one: 2.6 gives 3, 2.5 gives 2.
    lattice.put(held, int(std::ceil(seenPlace(held) - .5)));
    save();
}

void FireBox::save() {
    for (int i = 1; i <= BarLattice::bars; ++i) s.save(placeOfPiece[i], lattice.toSave(i));
}

void FireBox::open() {
    s.save("act2_4_firebox", "open");
    returnAfter(2500ms);
}

void FireBox::solve() {
    // Does nothing while the screen rests, as in the 200 ms in which a piece slides home.
    if (rests()) return;
    lattice.solve();
    for (int i = 1; i <= BarLattice::bars; ++i) show(i, lattice.placeOf(i));
    save();
    open();
}

}  // namespace game
