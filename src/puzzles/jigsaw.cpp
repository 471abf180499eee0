/*
 * Lets loose pieces be dragged over a table and joins neighbours that are let go close enough to
 * each other. JigsawPieces holds the middles of the pieces, in fractions of the close-up, and the
 * islands of joined ones; Jigsaw draws them and passes touches on. A touch lifts an island, drags
 * it as one, then settles it, and the order of the pictures is set anew before all is saved.
 * Joined pieces are never parted again.
 */
#include "puzzles/jigsaw.h"

#include <algorithm>
#include <functional>
#include <iomanip>
#include <sstream>

#include "game_screen/game.h"

namespace game {

// --- The pieces

constexpr double heightOfWidth = 1 / 1.6;             // of the close-up
constexpr Box forOne{.12, .12, .769, .768};           // where middles may lie: clear of the game's buttons
constexpr Box forJoined{.0643, .0761, .8749, .8463};  // what is joined needs more room

namespace {
// The four neighbours as steps of columns and rows; also the order in which they are tried.
struct Step {
    int right, down;
};
}  // namespace
constexpr Step steps[] = {{0, -1}, {1, 0}, {0, 1}, {-1, 0}};

// Pieces are numbered from 1, row by row. With 6 columns, say, piece 7 would have column 0 of row
// 1, and a step to the left gives 0 instead of wrapping round to piece 6. Callers pass that 0 to
// exists, which has to refuse it.
static int neighbour(int piece, Step step) {
    const int column = (piece - 1) % JigsawPieces::columns + step.right;
    const int row = (piece - 1) / JigsawPieces::columns + step.down;
    if (column < 0 || column >= JigsawPieces::columns || row < 0 || row >= JigsawPieces::rows) return 0;
    return row * JigsawPieces::columns + column + 1;
}

// Gives an index into islands, or -1 for a loose piece. Emptied islands may remain in the list and
// match nothing.
int JigsawPieces::islandOf(int piece) const {
    const auto found = std::ranges::find_if(
        islands, [piece](const auto& island) { return std::ranges::count(island, piece) > 0; });
    return found == islands.end() ? -1 : int(found - islands.begin());
}

// Returns a copy, which settle needs: it joins islands while it runs through the pieces held at
// the release.
std::vector<int> JigsawPieces::heldTogether(int piece) const {
    const int island = islandOf(piece);
    return island < 0 ? std::vector{piece} : islands[island];
}

// How far a stretch may move without leaving its bounds.
static double within(double by, double first, double last, double low, double high) {
    // A middle at .3 dragged by .7 within .12 to .889 moves by .589 and stops at the edge. A
    // stretch that already lies outside is brought back in, even by a way of zero.
    return std::max(low - first, std::min(high - last, by));
}

void JigsawPieces::drag(int piece, Point by) {
    const auto held = heldTogether(piece);
    const Box& bounds = held.size() > 1 ? forJoined : forOne;
    const auto x = [this](int i) { return middles[i].x; };
    const auto y = [this](int i) { return middles[i].y; };
    // These are the numbers of the outermost pieces, not their places. One step is limited by them
    // and applied to all, so joined pieces keep their distances.
    const auto [left, right] = std::ranges::minmax(held, {}, x);
    const auto [top, bottom] = std::ranges::minmax(held, {}, y);
    const Point step{within(by.x, x(left), x(right), bounds.left, bounds.right()),
                     within(by.y, y(top), y(bottom), bounds.top, bounds.bottom())};
    for (int i : held) middles[i] = middles[i] + step;
}

int JigsawPieces::settle(int released, double reach) {
    int joins = 0;
    const auto offset = [this](Step step) { return Point{step.right * cell.width, step.down * cell.height}; };
    for (int piece : heldTogether(released)) {
        // Kept from before the four steps, so that a join on one side doesn't change what is
        // within reach on the others.
        const Point from = at(piece);
        for (const Step step : steps) {
            const int other = neighbour(piece, step);
            // A neighbour in the same island is passed over, or it would be joined and counted
            // twice.
            if (!exists(other) || std::ranges::count(heldTogether(piece), other)) continue;
            const Point off = at(other) - from - offset(step);
            // The height is brought to widths first, so that reach is a circle on the screen:
            // {.03, .064} counts as {.03, .04}, a distance of .05.
            if (stage::length({off.x, off.y * heightOfWidth}) > reach) continue;
            // Measured anew, as an earlier join may have moved the piece since. The whole island
            // moves to fit the neighbour, which stays.
            const Point by = at(other) - offset(step) - at(piece);
            for (int i : heldTogether(piece)) middles[i] = middles[i] + by;
            join(piece, other);
            ++joins;
        }
    }
    // Close to its home, the released piece goes there and takes its island along. This adds
    // nothing to the joins, so it makes no sound.
    const Point off = homeOf(released) - at(released);
    if (stage::length({off.x, off.y * heightOfWidth}) <= reach)
        for (int i : heldTogether(released)) middles[i] = middles[i] + off;
    return joins;
}

// Needs two pieces that aren't yet in the same island. When two islands meet, a third is added
// with all their pieces, and the old ones stay behind empty, so the indices of the others don't
// shift.
void JigsawPieces::join(int moved, int still) {
    const int from = islandOf(moved), to = islandOf(still);
    if (from < 0 && to < 0) return islands.push_back({moved, still});
    if (from < 0) return islands[to].push_back(moved);
    if (to < 0) return islands[from].push_back(still);
    std::vector<int> both = std::exchange(islands[from], {});
    both.insert(both.end(), islands[to].begin(), islands[to].end());
    islands[to].clear();
    islands.push_back(std::move(both));
}

bool JigsawPieces::isWhole() const {
    return std::ranges::any_of(islands, [](const auto& island) { return int(island.size()) == count; });
}

// cell is the place of piece 1, and the others follow from it by whole columns and rows.
Point JigsawPieces::homeOf(int piece) const {
    const int column = (piece - 1) % columns, row = (piece - 1) / columns;
    return cell.middle() + Point{column * cell.width, row * cell.height};
}

void JigsawPieces::finish() {
    std::vector<int> all;
    for (int piece = 1; piece <= cells; ++piece) {
        if (!exists(piece)) continue;
        all.push_back(piece);
        put(piece, homeOf(piece));
    }
    // An island that is already whole is kept. Otherwise all are emptied before the new one is
    // added, so no piece is in two.
    if (isWhole()) return;
    for (auto& island : islands) island.clear();
    islands.push_back(std::move(all));
}

// --- The close-up

constexpr double pieceSize = .15925;        // of its square picture, in widths of the close-up
// Smaller than the picture, whose side is .15925 widths, so that the grips of neighbours overlap
// less than their pictures do.
constexpr Box gripSize{0, 0, .111, .1645};  // of the close-up

Jigsaw::Jigsaw(Screen& screen) : CloseUp(screen), pieces(s.layout["scene50_cells"].box) {
    // Comes before layDown, which sorts by the islands read here.
    restore();
    s.background();
    table = &s.group.add<stage::Group>();
    for (int piece = 1; piece <= JigsawPieces::cells; ++piece)
        if (JigsawPieces::exists(piece)) add(piece), lying.push_back(piece);
    layDown();
    show();
}

static Box centred(double width, double height, Point at = {}) {
    return {at.x - width / 2, at.y - height / 2, width, height};
}

void Jigsaw::add(int piece) {
    const std::string name = "piece" + std::to_string(piece);
    const std::string file = s.file("scene50_" + name);
    const double size = pieceSize * s.inner.width;
    // Shadow and piece are separate groups, so that a shadow can lie beneath other pieces than its
    // own.
    parts[piece] = {&table->add<stage::Group>(), &table->add<stage::Group>()};
    const auto& [shadow, body] = parts[piece];
    shadow->add<stage::Picture>(file + "_shadow", centred(size, size, {.02 * size, .03 * size}));
    shadow->alpha = .65;
    body->add<stage::Picture>(file, centred(size, size));
    auto& grip = body->add<stage::Rectangle>(
        centred(gripSize.width * s.inner.width, gripSize.height * s.inner.height));
    grip.name = name;
    worked(grip, [this, piece](const stage::Touch& finger) { touch(piece, finger); });
}

// What is held lies above all else, and throws its shadow there.
void Jigsaw::lift(const std::vector<int>& held) {
    // lying runs from the lowest to the highest. The held pieces go to its end, and both parts
    // keep their order.
    std::ranges::stable_partition(lying, [&](int piece) { return std::ranges::count(held, piece) == 0; });
    // All the shadows come first, then all the pieces, or a held piece would be darkened by the
    // shadow of the next.
    for (int piece : held) parts[piece].shadow->toFront();
    for (int piece : held) parts[piece].piece->toFront();
}

// The more are joined, the lower they lie: a loose piece would be lost beneath them.
void Jigsaw::layDown() {
    const auto joined = [this](int piece) { return pieces.heldTogether(piece).size(); };
    // Islands of 1, 4 and 2 pieces are laid as 4, 2, 1. The sort is stable, so among equals the
    // one lifted last stays on top.
    std::ranges::stable_sort(lying, std::greater(), joined);
    for (int piece : lying) {
        // The shadow of a joined piece goes beneath everything, so it doesn't fall on its
        // neighbours. That of a loose one lies just under it and falls on what is below.
        joined(piece) > 1 ? parts[piece].shadow->toBack() : parts[piece].shadow->toFront();
        parts[piece].piece->toFront();
    }
}

void Jigsaw::touch(int piece, const stage::Touch& touch) {
    if (touch.phase == stage::Touch::began) {
        lift(pieces.heldTogether(piece));
    } else if (!touch.last()) {
        pieces.drag(piece, {touch.by.x / s.inner.width, touch.by.y / s.inner.height});
        show();
    } else {
        // snaps is a share of the stage's width, while settle measures in widths of the close-up.
        // With a stage of 1000 and a close-up of 800 it grows by 1.25.
        const int joins = pieces.settle(piece, JigsawPieces::snaps * s.game.stage.width() / s.inner.width);
        for (int i = 0; i < joins; ++i) s.play("PuzzleButton3_1");
        layDown();
        show();
        save();
    }
}

void Jigsaw::show() {
    for (int piece = 1; piece <= JigsawPieces::cells; ++piece) {
        if (!JigsawPieces::exists(piece)) continue;
        const Point at = s.inner.at(pieces.at(piece));
        for (stage::Group* part : {parts[piece].shadow, parts[piece].piece}) part->x = at.x, part->y = at.y;
    }
}

void Jigsaw::solve() {
    pieces.finish();
    layDown();
    show();
    save();
}

// --- What is remembered: where each piece lies, and the joined ones, as numbers with commas

constexpr pendrel::SaveKeys placeOfPiece = "jigsaw", joinedPieces = "jigsaw_island";

void Jigsaw::restore() {
    for (int piece = 1; piece <= JigsawPieces::cells; ++piece)
        if (JigsawPieces::exists(piece))
            pieces.put(piece, s.savedPoint(placeOfPiece[piece]).value_or(Point{.5, .5}));
    const int count = s.savedNumber("jigsaw_num_islands", 0, JigsawPieces::cells);
    for (int i = 1; i <= count; ++i) {
        // Each number is followed by one ignored sign, the comma. A text such as "nil" gives no
        // number and so an empty island, which is dropped again below.
        std::istringstream text(s.saved(joinedPieces[i]));
        auto& island = pieces.islands.emplace_back();
        for (int piece; text >> piece; text.ignore())
            if (JigsawPieces::exists(piece) && pieces.islandOf(piece) < 0) island.push_back(piece);
        if (island.size() < 2) pieces.islands.pop_back();
    }
}

void Jigsaw::save() {
    for (int piece = 1; piece <= JigsawPieces::cells; ++piece) {
        if (!JigsawPieces::exists(piece)) continue;
        std::ostringstream text;
        // The usual six digits would round the places and shift joined pieces slightly against
        // each other.
        text << std::setprecision(14) << pieces.at(piece).x << ',' << pieces.at(piece).y;
        s.save(placeOfPiece[piece], text.str());
    }
    int count = 0;
    for (const auto& island : pieces.islands) {
        std::string text;
        for (int piece : island) text += (text.empty() ? "" : ",") + std::to_string(piece);
        s.save(joinedPieces[++count], text.empty() ? "nil" : text);
    }
    // Only this many islands are read back, so texts left under higher numbers do no harm.
    s.save("jigsaw_num_islands", count);
    if (pieces.isWhole()) s.save("jigsawpieces", "solved");
}

}  // namespace game
