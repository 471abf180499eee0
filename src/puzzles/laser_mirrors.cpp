/*
 * Shows the mirrors, lets a tap turn one, and redraws the beams after each turn. The angles live
 * only in the save: turn() changes one there, mirrors() reads them all back, and shine() traces
 * the beams from that, shows the light of each that arrives and sets allArrive. The mirrors'
 * pictures follow the same save keys. Once all beams arrive, a tap brings only a remark.
 */
#include "puzzles/laser_mirrors.h"

#include <algorithm>
#include <string>

namespace game {

constexpr pendrel::SaveKeys mirrorKeys = "mirror";  // "45" rises to the right, "135" falls
namespace {
struct Spot {
    Cell at;
    bool large = false;
    const char* solution = nullptr;  // none where no beam needs it
};
}  // namespace
// A mirror's number is its place in this list plus one, and its save key is made from that number,
// so a new order would mix up saved angles.
constexpr Spot spots[] = {
    {{3, 1}, false, "45"},
    {{5, 1}, false, "135"},
    {{6, 1}},
    {{8, 1}, false, "45"},
    {{9, 1}, false, "135"},
    {{2, 2}, true, "45"},
    {{7, 2}, false, "135"},
    {{5, 3}, false, "45"},
    {{6, 3}, false, "45"},
    {{3, 4}, false, "45"},
    {{7, 4}, true, "135"},
    {{4, 5}},
    {{7, 6}, false, "135"},
    {{8, 6}},
    {{2, 7}, false, "135"},
    {{6, 7}, false, "45"},
    {{7, 7}, false, "135"},
    {{9, 7}, false, "45"},
};
constexpr int mirrorCount = std::size(spots);
constexpr stage::Colour colours[] = {{1, .12, .08, 1}, {.2, 1, .3, 1}, {.25, .5, 1, 1}};  // of the lasers

LaserMirrors::LaserMirrors(Screen& screen) : CloseUp(screen), grid(s.placeOf("grid")) {
    s.background();
    for (const auto& laser : lasers) s.picture(std::string("light_") + laser.colour);
    for (int mirror = 1; mirror <= mirrorCount; ++mirror) add(mirror);
    beams = &s.group.add<stage::Group>();
    // Needs the light pictures and the group for the beams, so it comes last.
    shine();
}

Point LaserMirrors::middleOf(Cell cell) const {
    // Beams begin and end at the field's edge, where lamps, eyes and black bars are.
    const double column = std::clamp(cell.column - 1., -.5, 8.5), row = std::clamp(cell.row - 1., -.5, 6.5);
    // The grid reaches from middle to middle, so nine columns make eight steps. An eye in column 0
    // gives -1, clamped to -.5: half a cell left of the first middle.
    return {grid.left + grid.width * column / 8, grid.top + grid.height * row / 6};
}

// Both sizes were painted at the cell in the middle of the field; a large one covers three more, right of and
// below it.
void LaserMirrors::add(int mirror) {
    const auto& [at, large, solution] = spots[mirror - 1];
    const double cell = grid.width / 8, size = large ? 2 * cell : cell;
    const Point corner = middleOf(at) - Point{cell / 2, cell / 2};
    // How far the painted place has to shift: for a mirror at {7, 4}, two cells to the right.
    const Point moved = middleOf(at) - middleOf({5, 4});
    for (const char* angle : {"45", "135"}) {
        const auto name = std::string("scene210_mirror") + (large ? "2_" : "1_") + angle;
        Box place = s.placeOf(name);
        place.left += moved.x, place.top += moved.y;
        s.group.add<SeenPicture>(s, s.file(name), place).when(mirrorKeys[mirror], angle);
    }
    auto& area = s.group.add<stage::Rectangle>(Box{corner.x, corner.y, size, size});
    area.name = "mirror" + std::to_string(mirror);
    tapped(area, [this, mirror] { tap(mirror); });
}

void LaserMirrors::tap(int mirror) {
    if (allArrive) return s.remark("The mirrors are already aligned");
    turn(mirror);
    rest(200ms);
}

void LaserMirrors::turn(int mirror) {
    const SaveKey key = mirrorKeys[mirror];
    // Saved before shine(), which takes the angles from there.
    s.save(key, s.is(key, "45") ? "135" : "45");
    s.play("puzzle_slide_01");
    shine();
    if (allArrive) s.save("laserpuzzle", "solved");
}

std::vector<Mirror> LaserMirrors::mirrors() const {
    std::vector<Mirror> all;
    for (int i = 0; i < mirrorCount; ++i)
        all.push_back({spots[i].at, spots[i].large, s.is(mirrorKeys[i + 1], "45")});
    return all;
}

void LaserMirrors::shine() {
    beams->clear();
    allArrive = true;
    for (int i = 0; i < int(lasers.size()); ++i) {
        const auto beam = traceBeam(mirrors(), lasers[i].lamp);
        // The last corner is the cell where the beam leaves the field, so reaching the eye of
        // another colour does not count.
        const bool arrives = beam.back() == lasers[i].eye;
        s[std::string("light_") + lasers[i].colour].alpha = arrives;
        allArrive &= arrives;
        draw(beam, colours[i]);
    }
}

// A soft glow round a bright thread.
void LaserMirrors::draw(const std::vector<Cell>& beam, stage::Colour colour) {
    std::vector<Point> points;
    for (const Cell corner : beam) points.push_back(middleOf(corner));
    const stage::Colour core{colour.red * .4 + .6, colour.green * .4 + .6, colour.blue * .4 + .6, 1};
    for (const auto& [thick, alpha, tone] :
         {std::tuple{.016, .16, colour}, {.008, .45, colour}, {.0025, .9, core}})
        beams->add<stage::Line>(points, thick * s.inner.width, tone).alpha = alpha;
}

void LaserMirrors::solve() {
    // Calls turn() itself, past the remark and the pause of tap(). Mirrors without a solution are
    // skipped, and when all the others stand right nothing happens.
    for (int mirror = 1; mirror <= mirrorCount; ++mirror)
        if (const char* angle = spots[mirror - 1].solution; angle && !s.is(mirrorKeys[mirror], angle))
            return turn(mirror);
}

}  // namespace game
