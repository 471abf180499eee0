/*
 * Switches rings on and off and opens the hatch when their pattern is the wanted one. The saved
 * word of each ring is the state that all else is drawn from: press changes it, then works out the
 * lines and the pattern. The close-up and showHatchRings share one list of joined rings.
 */
#include "puzzles/hatch_lock.h"

#include <cmath>
#include <string>

#include "puzzles/turning.h"

namespace game {

constexpr pendrel::SaveKeys ringKeys = "act2_4_hatch";  // "1" while it is lit
constexpr double bright = .96;

// From the ring at the top: what the map in the great laboratory shows once both of its sheets lie right.
constexpr std::string_view wanted = "110111101010111";
// press compares one sign for each ring, beginning with ring 1, so another length could never
// match. Rings 3, 8, 10 and 12 have to be dark.
static_assert(wanted.size() == HatchLock::size);

// Ten rings clockwise from the top, and five within.
constexpr struct {
    int from, to;
} joined[] = {{1, 2},  {2, 3},  {3, 4},  {4, 5},  {5, 6},  {6, 7},   {7, 8},   {8, 9},   {9, 10},  {10, 1},
              {1, 11}, {3, 12}, {13, 5}, {14, 7}, {15, 9}, {11, 12}, {12, 13}, {13, 14}, {15, 14}, {11, 15}};
// showLines runs through lines and pairs with the same index, so there must be as many of one as
// of the other.
static_assert(std::size(joined) == HatchLock::joints);

static SeenPicture& addRing(Screen& s, const std::string& place) {
    return s.group.add<SeenPicture>(s, "scenes/hatch_ring", s.placeOf(place));
}

// Its glow is as wide as the rings that it joins allow.
static SeenPicture& addLine(Screen& s, const std::string& ring, int first, int second) {
    const Box end = s.placeOf(ring + std::to_string(first));
    const Point from = end.middle(), to = s.placeOf(ring + std::to_string(second)).middle(), way = to - from;
    const double length = std::hypot(way.x, way.y), thick = end.height * .6;
    // Laid level around the point midway, then turned. From {100, 100} to {130, 140} the length is
    // 50, and the box runs from 90 to 140 around the middle at 115.
    const Box level{(from.x + to.x - length) / 2, (from.y + to.y - thick) / 2, length, thick};
    auto& line = s.group.add<SeenPicture>(s, "scenes/hatch_line", level);
    turnsOnItsMiddle(line);
    line.rotation = directionOf(way);
    return line;
}

void showHatchRings(Screen& s) {
    const SaveKey lid = "act2_4_hatchlidopen";
    // The lines are added first, so that the rings lie over their ends.
    for (const auto& [from, to] : joined)
        addLine(s, "ring", from, to).when(ringKeys[from], "1").when(ringKeys[to], "1").when(lid, "yes");
    for (int ring = 1; ring <= HatchLock::size; ++ring)
        addRing(s, "ring" + std::to_string(ring)).when(ringKeys[ring], "1").when(lid, "yes");
}

HatchLock::HatchLock(Screen& screen) : CloseUp(screen) {
    s.background();
    s.expect("scene337_lid_anim_sheet");
    s.heardOnWayBack("act2_4_hatchopen", "yes", "hatch_open_01");
    const auto nameOf = [](int ring) { return "node_" + std::to_string(ring); };
    for (int i = 0; i < joints; ++i) lines[i] = &addLine(s, "node_", joined[i].from, joined[i].to);
    for (int ring = 1; ring <= size; ++ring) {
        rings[ring] = &addRing(s, nameOf(ring));
        rings[ring]->name = nameOf(ring);
        rings[ring]->alpha = s.is(ringKeys[ring], "1") * bright;
        tapped(*rings[ring], [this, ring] { press(ring); });
    }
    // Brings the lines to the saved state at once, before any ring is pressed.
    showLines(0ms);
}

void HatchLock::press(int ring) {
    // The second tap of a double click would undo the first. Each ring has its own count, so two
    // different rings can be pressed in quick succession.
    if (clicks[ring].isDouble(s.clock.now())) return;
    constexpr Time fades = 300ms;
    const bool lit = s.is(ringKeys[ring], "0");
    s.play("button_light_01");
    // Has to be saved before showLines and the pattern below, which both read it back.
    s.save(ringKeys[ring], lit);
    rings[ring]->fadeTo(lit * bright, fades);
    showLines(fades);
    std::string now;
    for (int i = 1; i <= size; ++i) now += s.is(ringKeys[i], "1") ? '1' : '0';
    if (now == std::string(size, '1'))
        s.remark("All fifteen burn, and it stays shut. It must want a pattern", 3900ms);
    if (now != wanted) return;
    s.save("act2_4_hatchopen", "yes");
    returnAfter(2500ms);
}

void HatchLock::showLines(Time fades) {
    for (int i = 0; i < joints; ++i) {
        const bool lit = s.is(ringKeys[joined[i].from], "1") && s.is(ringKeys[joined[i].to], "1");
        lines[i]->fadeTo(lit * bright, fades);
    }
}

}  // namespace game
