/*
 * Lets fuses be moved among twelve slots and brings the panel alive once the six slots in `wanted`
 * are filled, by whichever fuses. Fuses keeps the slots, saves them and moves the pictures.
 * FuseBox turns a touch into lift(), move() and drop(), and the missing fuse from the bag into
 * add(); after either, check() decides. That fuse, Fuses::found, has no picture until the key
 * "fuse" says "placed", so nothing may touch it before.
 */
#include "puzzles/fuse_box.h"

#include <algorithm>
#include <limits>

namespace game {

constexpr pendrel::SaveKeys slotOfFuse = "fuse_";  // 1 to 6 in the upper row, 7 to 12 in the lower one
constexpr int slotCount = 12, wanted[] = {4, 5, 6, 8, 9, 10};
// From the top one down, by slot.
constexpr std::string_view litLamps[slotCount] = {"x.x", "x..", "xx.", "xxx", ".x.", "xxx",
                                                  "xx.", ".xx", "xx.", "x.x", "x.x", "..x"};

// --- The fuses

Fuses::Fuses(Screen& screen, Box board)
    : s(screen), board(board), below(s.group.add<stage::Group>()), above(s.group.add<stage::Group>()) {
    for (int fuse = 1; fuse <= count; ++fuse) {
        if (fuse == found && !s.is("fuse", "placed")) continue;
        const int slot = s.savedNumber(slotOfFuse[fuse], 1, slotCount);
        // If two fuses were saved in the same slot, the one with the higher number moves to the
        // free slot nearest the origin.
        add(fuse, isTaken(slot, fuse) ? nearestFree({}) : slot);
    }
}

void Fuses::add(int fuse, int slot) {
    const auto show = [this](stage::Group & group, std::string_view file, Point at, double size) -> auto& {
        size *= board.width;
        return group.add<stage::Picture>(
            "scenes/scene105_assets/scene105_" + std::string(file),
            Box{at.x * board.width - size / 2, at.y * board.width - size / 2, size, size});
    };
    shadows[fuse] = &below.add<stage::Group>();
    show(*shadows[fuse], "fuse_shadow", {.012, .015}, .199).alpha = .65;
    fuses[fuse] = &above.add<stage::Group>();
    show(*fuses[fuse], fuse % 2 ? "fuse2_off" : "fuse1_off", {}, .199);
    // The lamps sit at -.0287, 0 and .0287 from the middle, so "lamp0" is the top one, as in
    // `litLamps`.
    for (int lamp = 0; lamp < 3; ++lamp)
        show(*fuses[fuse], "lighton_3", {0, .0287 * (lamp - 1)}, .062).name = "lamp" + std::to_string(lamp);
    // Comes last, because put() calls shine(), which finds the lamps by their names.
    put(fuse, slot);
}

Point Fuses::middleOf(int slot) const {
    // Slot 8 is the second of the lower row: .20 + .12 * (7 % 6) = .32 across and .560 down.
    return board.at(Point{.20 + .12 * ((slot - 1) % 6), slot <= 6 ? .215 : .560});
}

bool Fuses::isTaken(int slot, int but) const {
    for (int fuse = 1; fuse <= count; ++fuse)
        if (fuse != but && slots[fuse] == slot) return true;
    return false;
}

int Fuses::nearestFree(Point at, int but) const {
    // Stays 0 if no slot is free. put() can't take that, as shine() reads `litLamps` at the slot
    // less 1.
    int nearest = 0;
    double least = std::numeric_limits<double>::infinity();
    for (int slot = 1; slot <= slotCount; ++slot) {
        const double way = length(middleOf(slot) - at);
        if (isTaken(slot, but) || way >= least) continue;
        nearest = slot;
        least = way;
    }
    return nearest;
}

void Fuses::put(int fuse, int slot) {
    slots[fuse] = slot;
    const Point at = middleOf(slot);
    for (auto* part : {shadows[fuse], fuses[fuse]}) part->x = at.x, part->y = at.y;
    shine(fuse, true);
}

void Fuses::shine(int fuse, bool current) {
    // In slot 2, "x..", the top lamp alone is lit; without current, none is.
    for (int lamp = 0; lamp < 3; ++lamp)
        fuses[fuse]->find("lamp" + std::to_string(lamp))->alpha =
            current && litLamps[slots[fuse] - 1][lamp] == 'x';
}

void Fuses::lift(int fuse) {
    for (auto* part : {shadows[fuse], fuses[fuse]}) part->toFront();
    shine(fuse, false);
}

void Fuses::move(int fuse, Point by) {
    for (auto* part : {shadows[fuse], fuses[fuse]}) part->x += by.x, part->y += by.y;
}

void Fuses::drop(int fuse) {
    // The fuse's own slot counts as free, so one that was hardly moved falls back into it.
    put(fuse, nearestFree({fuses[fuse]->x, fuses[fuse]->y}, fuse));
    s.save(slotOfFuse[fuse], slots[fuse]);
}

bool Fuses::isComplete() const {
    return std::ranges::all_of(wanted, [this](int slot) { return isTaken(slot, 0); });
}

// --- The close-up

FuseBox::FuseBox(Screen& screen) : CloseUp(screen), fuses(s, s.inner) {
    // The fuses are drawn before this body runs. So the panel's area is sent behind them, and
    // after it the background, which ends up behind the area.
    s.dropTarget("scene105MainPanel", [this](Screen&) { return useItem(); }).area->toBack();
    s.background().toBack();
    s.picture("live").alpha = s.is("fusebox", "complete");
    for (int fuse = 1; fuse <= Fuses::count; ++fuse)
        if (fuse != Fuses::found || s.is("fuse", "placed")) grip(fuse);
}

void FuseBox::grip(int fuse) {
    // Slightly narrower than the .12 from slot to slot, so neighbours don't overlap. The area
    // belongs to the fuse's own group and moves with it.
    const double wide = .118 * s.inner.width, high = .190 * s.inner.width;
    auto& area = fuses[fuse].add<stage::Rectangle>(Box{-wide / 2, -high / 2, wide, high});
    area.name = "fuse" + std::to_string(fuse);
    worked(area, [this, fuse](const stage::Touch& now) { touch(fuse, now); });
    area.onTap = [this](const stage::Tap&) { return !s.usesItem(); };  // an item is for the board beneath
}

void FuseBox::touch(int fuse, const stage::Touch& touch) {
    if (s.is("fusebox", "complete")) {
        if (touch.phase == stage::Touch::began) s.remark("The fuses are arranged correctly");
        return;
    }
    if (touch.phase == stage::Touch::began) fuses.lift(fuse);
    fuses.move(fuse, touch.by);
    if (!touch.last()) return;
    fuses.drop(fuse);
    s.play("TurnPuzzleElement2Instant");
    check();
}

bool FuseBox::useItem() {
    if (s.is("fuse", "placed")) return false;
    if (!s.uses("item_fuse")) {
        s.needs("A fuse is missing here");
        return true;
    }
    const int slot = fuses.nearestFree(s.touched);
    s.consume();
    s.save(slotOfFuse[Fuses::found], slot);
    s.save("fuse", "placed");
    s.play("TurnPuzzleElement2Instant");
    // Goes before grip(), which puts its area into the group made here.
    fuses.add(Fuses::found, slot);
    grip(Fuses::found);
    check();
    return true;
}

void FuseBox::check() {
    if (!s.is("fuse", "placed") || !fuses.isComplete()) return;
    // Saved before the lamps play, so the box stays complete if the player leaves meanwhile. From
    // now on touch() moves no fuse.
    s.save("fusebox", "complete");
    s.run(comeAlive());
}

// The lift's motor takes its current: the lamps dip, and the needle rises.
Script FuseBox::comeAlive() {
    co_await 300ms;
    s["live"].fadeTo(1, 400ms);
    // The fade above isn't waited for, so the flicker runs along with it, for 4 * 110 = 440 ms.
    // The last `true` leaves the lamps lit.
    for (const bool current : {false, true, false, true}) {
        for (int fuse = 1; fuse <= Fuses::count; ++fuse) fuses.shine(fuse, current);
        co_await 110ms;
    }
}

}  // namespace game
