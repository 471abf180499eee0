#include "puzzles/fire_box.h"

#include <algorithm>
#include <cmath>

#include "game_screen/lights.h"
#include "puzzles/turning.h"

namespace game {

constexpr pendrel::SaveKeys placeOfPiece = "firebox_";

// Each kind of piece was painted once, at this place of the lattice, and is moved from there.
constexpr int paintedAt = 1;
static int paintedPlace(int number) { return number == BarLattice::bolt ? BarLattice::unbolted : paintedAt; }
static std::string pictureOf(int number) {
    const auto& bar = BarLattice::bar(number);
    if (number == BarLattice::bolt) return "scene295_bolt";
    return (bar.level ? "scene295_level" : "scene295_upright") + std::to_string(bar.length);
}

// Bars of one shape have not aged alike. The fire lights upright ones from one side, so these are not
// mirrored.
static bool isMirrored(int number) {
    return number != BarLattice::bolt && BarLattice::bar(number).level && number % 2;
}
static stage::Colour toneOf(int number) {
    constexpr stage::Colour tones[] = {{1, 1, 1}, {.84, .82, .80}, {.97, .90, .82}, {.86, .90, .94}};
    return number == BarLattice::bolt ? stage::white : tones[number % 4];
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

static SeenPicture& addBar(Screen& s, Box cells, stage::Colour paint) {
    const auto at = [&](double x, double y) {
        const Point part{(cells.left + x * cells.width) / BarLattice::columns,
                         (cells.top + y * cells.height) / BarLattice::rows};
        return s.inner.at(s.layout["lattice"].at(part));
    };
    const bool level = cells.width >= cells.height;
    const Point middle = at(.5, .5), across = at(1, .5) - at(0, .5), down = at(.5, 1) - at(.5, 0);
    const double wide = stage::length(across), high = stage::length(down);
    auto& bar = s.group.add<SeenPicture>(
        s, std::string("scenes/scene295_assets/scene295_") + (level ? "level3" : "upright3"),
        Box{middle.x - wide / 2, middle.y - high / 2, wide, high});
    turnsOnItsMiddle(bar);
    bar.rotation = level ? directionOf(across) : directionOf(down) - 90;
    bar.tint = paint;
    return bar.when("act2_4_firebox", "closed");
}

void showFireBox(Screen& s) {
    // the fire is far off, and the paint of those that lie is bluish
    constexpr stage::Colour lying{.78, .68, .58, 1}, standing{.90, .75, .60, 1}, orange{1, .48, .08, 1};
    const BarLattice lattice = savedLattice(s);
    for (int i = 1; i <= BarLattice::bars; ++i) {
        const auto& [level, length, line, start, solved] = BarLattice::bar(i);
        const double place = lattice.placeOf(i), along = length, across = line;
        if (i == BarLattice::bolt) {
            if (place > 1) addBar(s, {0, across, place - 1, 1}, orange);
            addBar(s, {0, across + 1, place, 1}, orange);
        } else {
            addBar(s, level ? Box{place, across, along, 1} : Box{across, place, 1, along},
                   level ? lying : standing);
        }
    }
}

// --- Close up

FireBox::FireBox(Screen& screen) : CloseUp(screen), board(s.placeOf("board")), lattice(savedLattice(screen)) {
    s.background("scene295_base");
    s.heardOnWayBack("act2_4_firebox", "open", "metal_box_open_01");
    for (int i = 1; i <= BarLattice::bars; ++i) addPiece(i);
    s.background("scene295", "front");
    firelight(s, .3, 90ms);
    auto& glow = s.sprite("fire_anim", "scene295_fireanim__sheet", {Sequence::range(1, 20, 1800ms, 0)});
    glow.alpha = .4;  // the fire is far down the tunnel
    glow.play();
    s.coverMargins();

    s.group.after(60s, [this] {
        if (!s.is("act2_4_fireboxlabel", "no")) return;
        s.save("act2_4_fireboxlabel", "yes");
        s.remark("This must be the worst designed fire extinguisher cabinet I've ever seen...", 3800ms);
    });
}

void FireBox::addPiece(int number) {
    const auto& bar = BarLattice::bar(number);
    auto& piece = s.group.add<stage::Group>();
    pieces[number] = &piece;
    const std::string picture = pictureOf(number);
    auto& seen = piece.add<stage::Picture>(s.file(picture), s.placeOf(picture));

    const double wide = board.width / BarLattice::columns, high = board.height / BarLattice::rows;
    if (isMirrored(number)) {
        const double middle = board.left + (paintedAt + bar.length / 2.) * wide;
        seen.x = 2 * middle - seen.x, seen.scaleX = -1;
    }
    const auto addGrip = [&](int column, int row, int columns, int rows) {
        auto& cells = piece.add<stage::Rectangle>(
            Box{board.left + column * wide, board.top + row * high, columns * wide, rows * high});
        cells.name = "piece_" + std::to_string(number);
        worked(cells, [this, number](const stage::Touch& now) { touch(number, now); });
    };
    if (number == BarLattice::bolt) {
        addGrip(0, bar.line, BarLattice::unbolted - 1, 1);
        addGrip(0, bar.line + 1, BarLattice::unbolted, 1);
    } else if (bar.level) {
        piece.y = (bar.line - paintedAt) * high;
        addGrip(paintedAt, paintedAt, bar.length, 1);
    } else {
        piece.x = (bar.line - paintedAt) * wide;
        addGrip(paintedAt, paintedAt, 1, bar.length);
    }
    show(number, lattice.placeOf(number));
}

double FireBox::pitch(int number) const {
    return BarLattice::bar(number).level ? board.width / BarLattice::columns
                                         : board.height / BarLattice::rows;
}

double FireBox::seenPlace(int number) const {
    const auto& piece = *pieces[number];
    return paintedPlace(number) + (BarLattice::bar(number).level ? piece.x : piece.y) / pitch(number);
}

void FireBox::show(int number, double place) {
    const auto& bar = BarLattice::bar(number);
    auto& piece = *pieces[number];
    (bar.level ? piece.x : piece.y) = (place - paintedPlace(number)) * pitch(number);
    const double column = bar.level ? place : bar.line;
    const double shade = .94 - .24 * column / (BarLattice::columns - 1);
    const stage::Colour tone = toneOf(number);
    piece.children.front()->tint = {shade * tone.red, shade * tone.green, shade * tone.blue, 1};
}

void FireBox::touch(int number, const stage::Touch& touch) {
    const double finger = (BarLattice::bar(number).level ? touch.at.x : touch.at.y) / pitch(number);
    if (touch.phase == stage::Touch::began) {
        held = number;
        grip = finger - lattice.placeOf(number);
    } else if (!touch.last()) {
        const auto [from, to] = lattice.reach(number);
        show(number, std::clamp(finger - grip, double(from), double(to)));
    } else {
        land(number);
    }
}

void FireBox::land(int number) {
    saveState();
    held = 0;
    const bool level = BarLattice::bar(number).level;
    const double way = (lattice.placeOf(number) - paintedPlace(number)) * pitch(number);
    auto& piece = *pieces[number];
    piece.moveTo(level ? way : piece.x, level ? piece.y : way, 200ms);
    rest(200ms);
    if (lattice.isSolved()) open();
}

void FireBox::saveState() {
    if (!held) return;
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
    if (rests()) return;
    lattice.solve();
    for (int i = 1; i <= BarLattice::bars; ++i) show(i, lattice.placeOf(i));
    save();
    open();
}

}  // namespace game
