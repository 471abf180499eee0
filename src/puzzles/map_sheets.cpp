/*
 * Lets fingers push and turn two sheets over a map, and records whether both lie right. Each sheet
 * joins its stage objects with a Fingers, which turns raw touches into a shift and a turn; touch
 * applies these and saves whenever a finger lifts. Places are saved as fractions of the map, so
 * they hold for any window size. The second sheet joins only after its item has been dropped here,
 * and until then the puzzle can't count as solved.
 */
#include "puzzles/map_sheets.h"

#include <cmath>
#include <sstream>

#include "game_screen/game.h"
#include "game_screen/inventory.h"
#include "puzzles/turning.h"

namespace game {

constexpr SaveKey keys[] = {"act2_4_paper1data", "act2_4_paper2data"};
constexpr SheetPlace homes[] = {{{.627, .246}, 339.5}, {{.425, .59}, 31}};
constexpr double closeTurn = 3;  // every knot still lies in its ring

// Within these a sheet's middle is home.
constexpr Box windows[] = {{.61, .22, .03, .05}, {.405, .572, .045, .038}};

constexpr double frame = .5815;  // of the sheets' pictures, in widths of the map: a line's end meets its ring
constexpr Point size{.3925, .4871};

// The remainder brings the difference to within half a turn either way. Sheet 0 at -20 degrees
// differs from 339.5 by -359.5, which becomes .5, so it is home.
bool SheetPlace::isHome(int sheet) const {
    return windows[sheet].contains(at) &&
           std::abs(std::remainder(turn - homes[sheet].turn, 360)) <= closeTurn;
}

// --- Fingers

Point Fingers::middle() const {
    Point sum{};
    for (const auto& [finger, at] : fingers) sum = sum + at;
    return sum * (1. / double(fingers.size()));
}

// The shift is that of the fingers' middle, the turn the mean change of their directions from it.
// With one finger still at (0, 0) and the other going from (2, 0) to (2, 2), the middle moves by
// (0, 1) and both directions change by 45 degrees, so the sheet turns by 45. A finger must have
// been put down first.
Fingers::Move Fingers::move(int finger, Point to) {
    const auto before = fingers;
    const Point from = middle();
    fingers[finger] = to;
    Move move{middle() - from};
    if (fingers.size() > 1)
        for (const auto& [one, was] : before)
            move.turn += std::remainder(directionOf(fingers[one] - middle()) - directionOf(was - from), 360) /
                         double(fingers.size());
    return move;
}

// --- What is remembered: "x_y_turn"

SheetPlace savedPlace(const Screen& s, int sheet) {
    // Yields nothing if a number is missing, the middle is too far off the map or the turn exceeds
    // mostTurned.
    const auto read = [](const std::string& saved) -> std::optional<SheetPlace> {
        constexpr Box near{-.1, -.1, 1.2, 1.2};  // it may lie on the very edge
        std::istringstream text(saved);
        SheetPlace place;
        char between;
        text >> place.at.x >> between >> place.at.y >> between >> place.turn;
        return text && near.contains(place.at) && std::abs(place.turn) <= mostTurned ? std::optional(place)
                                                                                     : std::nullopt;
    };
    SheetPlace place = *s.game.save.get(keys[sheet], read);
    if (!s.game.stage.fingers) place.turn = homes[sheet].turn;  // a mouse can't turn it
    return place;
}

SheetPlace MapSheets::placeOf(const Sheet& sheet) const {
    const Point at = sheet.piece.at();
    return {{at.x / map.width, at.y / map.height}, sheet.piece.whole.rotation};
}

// Writes "no" as well as "yes": pushing a sheet away again undoes the solution.
void MapSheets::saveState() {
    bool home = true;
    for (int i = 0; i < int(sheets.size()); ++i) {
        if (!sheets[i]) {
            home = false;
            continue;
        }
        const SheetPlace place = placeOf(*sheets[i]);
        std::ostringstream text;
        text << place.at.x << '_' << place.at.y << '_' << place.turn;
        s.save(keys[i], text.str());
        home = home && place.isHome(i);
    }
    s.save("act2_4_cellophanesolved", home ? "yes" : "no");
}

// --- The close-up

MapSheets::MapSheets(Screen& screen) : CloseUp(screen), map{0, 0, s.inner.width, s.inner.width / 1.6} {
    s.background();
    s.dropTarget("scene330Map", [this](Screen&) { return placeSecond(); });
    // A long window narrows the map. The sheets narrow with it, or their lines would miss its rings.
    table = &s.group.add<stage::Group>();
    table->x = s.inner.left, table->y = s.inner.top;
    // Only the height is scaled. If the inner area is 1000 by 500, the map is 625 high and the
    // scale is .8.
    table->scaleY = s.inner.height / map.height;
    lay(0);
    if (s.is("cellophane", "placed")) lay(1);
    s.coverMargins();
}

bool MapSheets::placeSecond() {
    if (!s.uses("item_cellophane")) return false;
    s.consume();
    s.save("cellophane", "placed");
    s.play("paper_01");
    lay(1);
    s.game.inventory->close();
    return true;
}

void MapSheets::lay(int sheet) {
    const SheetPlace place = savedPlace(s, sheet);
    const std::string number = std::to_string(sheet + 1);
    LoosePiece piece(s, *table, "paper" + number, "scene330_paper" + number, "scene330_shadow", frame, size);
    piece.shadow.y += .004 * s.inner.width;
    piece.shadow.alpha = .2;  // it is clear
    piece.whole.alpha = .85;
    piece.whole.rotation = place.turn;
    piece.lie(map.at(place.at));
    // The piece holds references, so this copy still moves the same stage objects.
    sheets[sheet].emplace(piece);
    workedByFingers(piece.grip, [this, sheet](const stage::Touch& now) { touch(sheet, now); });
}

void MapSheets::touch(int sheet, const stage::Touch& touch) {
    auto& [piece, fingers] = *sheets[sheet];
    if (touch.phase == stage::Touch::began) {
        piece.whole.toFront();
        fingers.put(touch.finger, table->fromStage(touch.at));
    } else if (touch.last()) {
        fingers.lift(touch.finger);
        saveState();
        tellOfTurning(sheet);
    } else {
        // Follows the finger even while the screen rests; otherwise the sheet would jump by the
        // whole missed way at the next move.
        const Fingers::Move move = fingers.move(touch.finger, table->fromStage(touch.at));
        if (rests()) return;  // it finds its way home by itself
        piece.whole.x = std::clamp(piece.whole.x + move.by.x, 0., map.width);
        piece.whole.y = std::clamp(piece.whole.y + move.by.y, 0., map.height);
        piece.whole.rotation += move.turn;
        knowsTurning = knowsTurning || move.turn != 0;
    }
}

// Nothing shows that a second finger turns a sheet. Whoever has it near its place, or keeps pushing, is told.
void MapSheets::tellOfTurning(int sheet) {
    if (!s.game.stage.fingers || knowsTurning || rests()) return;
    const SheetPlace place = placeOf(*sheets[sheet]);
    const bool askew = length(place.at - homes[sheet].at) < .08 && !place.isHome(sheet);
    // The count stands first so that it also grows when the sheet is askew. Without that, every
    // third push brings the remark.
    if (++pushes % 3 == 0 || askew) s.remark("With two fingers, I could turn the sheet");
}

void MapSheets::solve() {
    if (rests()) return;
    for (int i = 0; i < int(sheets.size()); ++i) {
        if (!sheets[i] || placeOf(*sheets[i]).isHome(i)) continue;
        auto& whole = sheets[i]->piece.whole;
        const Point home = map.at(homes[i].at);
        whole.moveTo(home.x, home.y, 500ms);
        // Saving waits for the end of the turn because placeOf reads where the sheet is now, not
        // where it is going.
        turnShortWay(whole, homes[i].turn, 500ms, [this] { saveState(); });
        return rest(500ms);
    }
}

}  // namespace game
