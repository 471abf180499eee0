/*
 * Moves bags along a belt in whole steps and draws those that pass the scanner. BagBelt holds the
 * places, sorted and at least 31 apart; ScannerScreen turns them into picture positions. In
 * BeltControls the stick's touches only set a speed, and the runBelt script reads it, moves the
 * belt, redraws and saves once the bags have come to rest.
 */
#include "puzzles/bag_belt.h"

#include <algorithm>

namespace game {

constexpr pendrel::SaveKeys bagKey = "bag", bagSpot{"bag", "_pos"}, bagPlace{"bag", "_index"},
                            bagSeen{"act1_2_bag", "seen"};
constexpr int firstPlace = -25, lastPlace = 165, apart = 31, visible = 100;

// --- The belt

BagBelt::BagBelt(std::vector<Bag> bags) : row(std::move(bags)) {
    std::ranges::stable_sort(row, {}, &Bag::at);
    spread();
}

BagBelt BagBelt::saved(const Screen& s) {
    std::vector<Bag> bags;
    for (int bag : {1, 2, 3})
        if (s.is(bagKey[bag], "placed"))
            bags.push_back({bag, s.savedNumber(bagPlace[bag], firstPlace, lastPlace)});
    return BagBelt(std::move(bags));
}

void BagBelt::spread() {
    // Pushes to the right only and works from the hindmost on, so each bag is measured against a
    // neighbour already in its final place. Relies on the row being sorted.
    for (std::size_t i = 1; i < row.size(); ++i) row[i].at = std::max(row[i].at, row[i - 1].at + apart);
}

bool BagBelt::move(int by) {
    const auto before = row;
    // With three bags this is 165 - 2 * 31 = 103: the foremost stops there until those behind push
    // it on, and at the far end they stand at 103, 134 and 165.
    const int end = lastPlace - (int(row.size()) - 1) * apart;  // so that all find room behind the scanner
    for (Bag& bag : row) bag.at = std::clamp(bag.at + by, firstPlace, end);
    spread();
    // At either end the clamp and spread() bring back the same places, which is how a stuck belt
    // is noticed.
    return row != before;
}

bool BagBelt::isSeen() const {
    return std::ranges::any_of(row, [](const Bag& bag) { return bag.at >= 1 && bag.at <= visible; });
}

int BagBelt::spotOf(int at) {
    constexpr int begins[] = {6, 19, 103, 124, 145};  // spots 2 to 6
    // Counts the beginnings that are not beyond the place: 103 has passed three of them, so it is
    // spot 4, and 5 has passed none, so it is spot 1.
    return int(std::ranges::upper_bound(begins, at) - begins) + 1;
}

int beltSpeed(double lean) {
    constexpr double back[] = {-4, -7, -12, -18}, ahead[] = {5, 6, 10, 18};
    // Marks are passed outwards from the middle, so a lean from -4 to 5 gives 0. A lean of 12
    // passes 5, 6 and 10 and gives 3.
    const auto passed = [lean](double mark) { return mark < 0 ? lean < mark : lean > mark; };
    return int(std::ranges::count_if(ahead, passed) - std::ranges::count_if(back, passed));
}

// --- Its screen

ScannerScreen::ScannerScreen(Screen& s, const BagBelt& belt) : glass(s.group.add<stage::Group>()) {
    glass.place(s.placeOf("belt"));
    glass.clips = true;
    for (const auto& bag : belt.bags()) {
        const double size = .46 * glass.width, standsAt = .925 * glass.height;
        const std::string xray = "scenes/scene40_assets/scene40_bag" + std::to_string(bag.number);
        pictures.push_back(&glass.add<stage::Picture>(xray, Box{0, standsAt - .975 * size, size, size}));
    }
    show(belt);
}

// A bag comes in from the left at its first visible place and has left on the right after the last one.
void ScannerScreen::show(const BagBelt& belt) {
    for (std::size_t i = 0; i < pictures.size(); ++i) {
        const double size = pictures[i]->width;
        // Place 0 puts the picture at -size, just outside on the left, and place 101 at the full
        // width of the glass, just outside on the right. That agrees with isSeen(), which counts 1
        // to 100.
        pictures[i]->x = belt.bags()[i].at * (glass.width + size) / (visible + 1) - size;
    }
}

// --- Its stick

BeltControls::BeltControls(Screen& screen)
    : CloseUp(screen),
      belt(BagBelt::saved(screen)),
      scanner((s.background(), s), belt),
      stick(s.sprite("joystick", "scene40_joystick_sheet", {Sequence::range(1, 9, 4000ms)})) {
    // The comma in the scanner's initializer has already set up the background, so the glass lies
    // above it.
    for (const auto& bag : belt.bags()) s.seen(bagSeen[bag.number]);
    stick.showFrame(5);
    worked(stick, [this](const stage::Touch& touch) { lean(touch); });
    s.thing("coloreddial", "coloredpuzzledial", "item_puzzledial", "PickUpVerySmall",
            "Picked up a colorful item, almost resembles a dial of some sort", 3900ms, "scene40_coloreddial");
    s.run(runBelt());
}

void BeltControls::lean(const stage::Touch& touch) {
    const double reach = .0735 * s.inner.width;  // to either side
    const double part = touch.last() ? 0 : std::clamp((touch.at.x - touch.start.x) / reach, -1., 1.);
    speed = beltSpeed(26 * part);
    // Frame 5 is the upright stick; speeds from -4 to 4 give frames 1 to 9.
    stick.showFrame(5 + speed);
    if (touch.phase == stage::Touch::began) grabbed = s.clock.now();
    if (touch.last() && s.clock.now() - grabbed < 300ms)
        s.remark("It springs back. The belt only runs while I hold it");
}

Script BeltControls::runBelt() {
    for (bool moved = false;;) {
        // One step takes 100 ms at speed 1 and 40 ms at speed 4. At rest the script looks again
        // every 80 ms.
        co_await Time(speed ? 120 - 20 * std::abs(speed) : 80);
        const bool saw = belt.isSeen();
        const bool moves = speed && belt.move(speed < 0 ? -1 : 1);
        if (moves)
            scanner.show(belt);
        else if (moved)
            saveState();  // where they came to rest
        if (saw && !belt.isSeen())
            s.remark("Nothing's left in the scanner. The belt runs the other way, too", 3600ms);
        moved = moves;
    }
}

void BeltControls::saveState() {
    for (const auto& [bag, at] : belt.bags()) {
        s.save(bagPlace[bag], at);
        s.save(bagSpot[bag], BagBelt::spotOf(at));
    }
}

}  // namespace game
