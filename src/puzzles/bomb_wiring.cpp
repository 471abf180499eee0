/*
 * Shows a board of turnable wire pieces and two sliders, and lights lamps by where the current
 * gets. The layout is read from the save store both for the view from afar, which is only drawn,
 * and for the close-up, which can be worked. There, touches and solve() both end in turn() or
 * settle(), which save the new state at once, animate the part and call trace() when it arrives.
 * trace() sets the lamps and records the solved puzzle once.
 */
#include "puzzles/bomb_wiring.h"

#include <cmath>

#include "game_screen/game.h"
#include "puzzles/turning.h"
#include "stage/device.h"

namespace game {

constexpr pendrel::SaveKeys angleKeys = "act2_5_wire_";               // those of the rails' cells are free
constexpr SaveKey stopKeys[] = {"act2_5_wire_35", "act2_5_wire_36"};  // from 1

static Wiring savedWiring(const Screen& s) {
    Wiring wiring;
    // The division brings a saved angle down to a whole quarter: 135 becomes 90. Cells without a
    // piece are skipped, as their keys aren't used.
    for (int cell = 0; cell < Wiring::cells; ++cell)
        if (Wiring::kindOf(cell)) wiring.angles[cell] = s.savedNumber(angleKeys[cell], 0, 270) / 90 * 90;
    // Stops are saved from 1 but counted from 0 here.
    for (int rail : {0, 1})
        wiring.stops[rail] = s.savedNumber(stopKeys[rail], 1, Wiring::rails[rail].count) - 1;
    return wiring;
}

static const char* pictureOf(int cell) {
    static constexpr const char* pictures[] = {"", "scene316_corner", "scene316_straight", "scene316_branch"};
    return pictures[Wiring::kindOf(cell)];
}

// From the middle of the board's first cell to that of its last
static Point middleOf(int cell, const Box& board) {
    // The last column and row come out as exactly 1, the far edge of the box. Dividing the cell by
    // the columns is meant to drop the remainder, which gives the row; only then does it become a
    // double.
    return board.at(Point{double(cell % Wiring::columns) / (Wiring::columns - 1),
                          double(cell / Wiring::columns) / (Wiring::cells / Wiring::columns - 1)});
}

// --- From afar

void showWiring(Screen& s) {
    const Layout closeUp(s.game.stage.device->assets(), "scene316");
    const Box whole = s.placeOf("wires");
    const auto add = [&](const std::string& name, const Box& place) -> SeenPicture& {
        return s.group.add<SeenPicture>(s, "scenes/scene316_assets/" + name, place)
            .when("act2_5_hatchbomb", "off");
    };
    const auto addPiece = [&](const std::string& name, int cell, int angle) {
        // The size comes from the close-up's layout, scaled into the small view; the position
        // there is replaced, since a piece belongs on the middle of its own cell.
        Box place = whole.at(closeUp[name].box);
        const Point middle = middleOf(cell, whole.at(closeUp["board"].box));
        place.left = middle.x - place.width / 2, place.top = middle.y - place.height / 2;
        auto& piece = add(name, place);
        turnsOnItsMiddle(piece);
        piece.rotation = angle;
    };
    const Wiring wiring = savedWiring(s);
    add("scene316", whole);
    for (int cell = 0; cell < Wiring::cells; ++cell)
        if (Wiring::kindOf(cell)) addPiece(pictureOf(cell), cell, wiring.angles[cell]);
    // savedWiring() has filled both stops, so they can be read without asking.
    for (int rail : {0, 1})
        addPiece("scene316_slider", Wiring::rails[rail].stops[*wiring.stops[rail]],
                 Wiring::rails[rail].angle);
    const auto [upper, lower] = wiring.lit();
    for (const auto& [name, lit] :
         {std::pair{"scene316_light1", true}, {"scene316_light2", upper}, {"scene316_light3", lower}})
        if (lit) add(name, whole.at(closeUp[name].box));
}

// --- Close up

BombWiring::BombWiring(Screen& screen) : CloseUp(screen), wiring(savedWiring(screen)) {
    s.background();
    for (int cell = 0; cell < Wiring::cells; ++cell)
        if (Wiring::kindOf(cell)) addPiece(cell);
    for (int rail : {0, 1}) addSlider(rail);
    for (auto lamp : {"light1", "light2", "light3"}) s.picture(lamp);
    // Has to come last, as it looks up the lamps by name.
    trace();
}

Point BombWiring::middleOf(int cell) const { return game::middleOf(cell, s.placeOf("board")); }

static stage::Picture& addPart(Screen& s, const std::string& picture, Point middle, double angle) {
    auto& part = s.group.add<stage::Picture>(s.file(picture), s.placeOf(picture));
    turnsOnItsMiddle(part);
    // Once the part turns on its middle, x and y stand for that middle. The sliders' code counts
    // on this when it reads them as a point on the rail.
    part.x = middle.x, part.y = middle.y, part.rotation = angle;
    return part;
}

void BombWiring::addPiece(int cell) {
    auto& piece = addPart(s, pictureOf(cell), middleOf(cell), wiring.angles[cell]);
    piece.name = "piece_" + std::to_string(cell);
    constexpr stage::Colour tones[] = {
        {1, 1, 1}, {.86, .84, .80}, {.95, .90, .84}, {.88, .91, .93}, {.93, .95, .90}};
    piece.tint = tones[cell * 7 / 3 % 5];  // no two beside each other have aged alike
    pieces[cell] = &piece;
    // The lambda is mutable because `hand` keeps its state from one touch to the next.
    worked(piece, [this, cell, hand = QuarterTurning(piece)](const stage::Touch& touch) mutable {
        const int quarters = hand.follow(touch);
        if (!quarters) return;
        static constexpr SoundName clicks[] = {"TurnPuzzleElement2Instant", "TurnPuzzleElement3Instant"};
        s.play(clicks[s.random(0ms, 2ms) < 1ms]);
        // The added 360 keeps a turn backwards from going negative: 0 - 90 + 360 gives 270.
        turn(cell, (wiring.angles[cell] + 90 * quarters + 360) % 360, 300ms);
    });
}

// Nothing goes through a piece while it turns.
void BombWiring::turn(int cell, int angle, Time length) {
    auto& piece = *pieces[cell];
    wiring.angles[cell] = angle;
    wiring.loose[cell] = true;
    s.save(angleKeys[cell], angle);
    // Traced right away, so the lamps follow the piece coming loose, and again when the turn is
    // over.
    trace();
    turnShortWay(piece, angle, length, [this, cell, &piece] {
        // Compares with the newest angle, not the one this turn was started for. If that is 180 by
        // now and the piece stands at 90, it stays loose until a later turn gets there. The
        // remainder makes 270 and -90 count as the same.
        const double left = std::remainder(wiring.angles[cell] - piece.rotation, 360);
        wiring.loose[cell] = std::abs(left) > 1;  // a quick finger has turned it on
        trace();
    });
}

// --- The two on rails

void BombWiring::addSlider(int rail) {
    const auto& [stops, count, angle] = Wiring::rails[rail];
    auto& slider = addPart(s, "scene316_slider", middleOf(stops[*wiring.stops[rail]]), angle);
    slider.name = "slider_" + std::to_string(rail + 1);
    sliders[rail] = &slider;
    const Point first = middleOf(stops[0]), last = middleOf(stops[count - 1]);
    pushed(slider, slider, {first.x, first.y, last.x - first.x, last.y - first.y},
           [this, rail](const stage::Touch& touch) {
               // Goes to the nearest stop, and from halfway to the lower one: 1.5 gives 1, while
               // 1.6 gives 2.
               if (touch.last())
                   settle(rail, int(std::ceil(wayAlong(rail) - .5)), 150ms);
               else
                   follow(rail);
           });
}

double BombWiring::wayAlong(int rail) const {
    const auto& stops = Wiring::rails[rail].stops;
    const Point first = middleOf(stops[0]), second = middleOf(stops[1]);
    const Point at{sliders[rail]->x, sliders[rail]->y};
    // Measured in gaps between the first two stops, so 2 means the third stop. This holds only
    // while the stops of a rail are evenly spaced.
    return stage::length(at - first) / stage::length(second - first);
}

void BombWiring::follow(int rail) {
    constexpr double near = .035;
    const double way = wayAlong(rail), stop = std::round(way);
    // Between stops the slider has none and connects nowhere. At 1.98 it counts as on stop 2, at
    // 1.9 as on no stop.
    wiring.stops[rail].reset();
    if (std::abs(way - stop) < near) wiring.stops[rail] = int(stop);
    trace();
}

// Saved at once, wherever it still slides.
void BombWiring::settle(int rail, int stop, Time length) {
    const Point to = middleOf(Wiring::rails[rail].stops[stop]);
    auto& slider = *sliders[rail];
    // Stays empty during the slide; the callback below sets the stop when the slider arrives.
    wiring.stops[rail].reset();
    s.save(stopKeys[rail], stop + 1);
    constexpr double heard = .014;
    // No sound for a slider that is let go almost on its stop, within 1.4% of the screen's width.
    if (stage::length(to - Point{slider.x, slider.y}) > heard * s.inner.width) s.play("puzzle_slide_01");
    rest(length);
    slider.moveTo(to.x, to.y, length, Ease::outQuad, [this, rail, stop] {
        wiring.stops[rail] = stop;
        trace();
    });
}

// --- Where the current goes

void BombWiring::trace() {
    const auto [upper, lower] = wiring.lit();
    s["light2"].alpha = upper;
    s["light3"].alpha = lower;
    // Lit lamps alone don't solve it: both sliders must be on a stop as well. `solved` keeps the
    // result from being saved again on later traces, though the lamps go on changing.
    const bool held = !wiring.stops[0] || !wiring.stops[1];
    if (!upper || !lower || held || solved) return;
    solved = true;
    s.save("act2_5_bomb", "on");
}

void BombWiring::solve() {
    // Makes one move per call, and none while an earlier one is still under way.
    if (rests()) return;
    const auto move = wiring.hint();
    if (!move) return;
    constexpr Time length = 420ms;
    rest(length);
    // For a slider `to` is a stop counted from 0; for a piece, whose rail is negative, it is an
    // angle in degrees.
    if (move->rail >= 0)
        settle(move->rail, move->to, length);
    else
        turn(move->cell, move->to, length);
}

}  // namespace game
