/*
 * Turns three rings round one middle and opens the cabinet when all are upright. Dragging changes
 * a ring's rotation directly; lifting the finger saves the angles and then has openWhenWhole test
 * them. Solving turns one ring by itself and ends in the same two steps.
 */
#include "puzzles/medicine_rings.h"

#include <cmath>

#include "game_screen/game.h"
#include "puzzles/turning.h"

namespace game {

constexpr pendrel::SaveKeys angles = "medcabinet_";

// Ten degrees either way are allowed, and whole turns drop out: 355 counts as -5 and is home.
bool ringIsHome(double angle) { return std::abs(std::remainder(angle, 360)) <= 10; }

MedicineRings::MedicineRings(Screen& screen) : CloseUp(screen), middle(s.placeOf("middle").middle()) {
    s.background();
    s.heardOnWayBack("act2_2_medcabinet", "open", "open_closet_door");
    for (int ring : {3, 2, 1}) {  // a touch belongs to the smallest ring round it
        const std::string name = "ring" + std::to_string(ring);
        const Box place = s.placeOf(name);
        rings[ring] = &s.group.add<stage::Picture>(s.file("scene270_" + name), place);
        turnsOnItsMiddle(*rings[ring]);
        rings[ring]->rotation = s.savedNumber(angles[ring], -mostTurned, mostTurned);
        auto& grip = s.group.add<stage::Circle>(middle, place.width / 2);
        grip.name = name;
        worked(grip, [this, ring](const stage::Touch& now) { touch(ring, now); });
    }
    const Box still = s.placeOf("middle");
    s.group.add<stage::Picture>(s.file("scene270_middle"), still);
    // Added last, so it lies over the rings' circles and keeps a touch on the still middle from
    // turning the smallest ring.
    s.group.add<stage::Circle>(middle, still.width / 2).blockInput();
}

bool MedicineRings::isOutOfReach() const { return s.is("act2_2_medcabinet", "open"); }

void MedicineRings::touch(int ring, const stage::Touch& touch) {
    const double direction = directionOf(touch.at - middle);
    double& angle = rings[ring]->rotation;
    // Keeps the ring from jumping to the finger. A ring at 30 held at direction 100 gives 70; when
    // the finger reaches 120, the ring stands at 50.
    if (touch.phase == stage::Touch::began) grabbed = direction - angle;
    if (!touch.last()) {
        angle = direction - grabbed;
        return;
    }
    saveState();
    openWhenWhole();
}

bool MedicineRings::isHome(int ring) const { return ringIsHome(rings[ring]->rotation); }

void MedicineRings::saveState() {
    // Once it is open, zeros are stored already, while the pictures may still be turning towards
    // them.
    if (s.is("act2_2_medcabinet", "open")) return;
    for (int ring : {1, 2, 3}) s.game.save.set(angles[ring], rings[ring]->rotation);
}

void MedicineRings::openWhenWhole() {
    for (int ring : {1, 2, 3})
        if (!isHome(ring)) return;
    s.save("act2_2_medcabinet", "open");
    for (int ring : {1, 2, 3}) {
        turnShortWay(*rings[ring], 0, 200ms);
        s.save(angles[ring], 0);
    }
    returnAfter(2500ms);
}

void MedicineRings::solve() {
    if (rests()) return;
    for (int ring : {1, 2, 3}) {
        if (isHome(ring)) continue;
        const auto done = [this] {
            saveState();
            openWhenWhole();
        };
        rest(rings[ring]->turnTo(0, 1000ms, Ease::linear, done));
        return;
    }
}

}  // namespace game
