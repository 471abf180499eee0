#include "puzzles/gear_cranks.h"

#include "game_screen/game.h"

namespace game {

constexpr pendrel::SaveKeys rotation{"gear", "_rot"};
constexpr double closeEnough = 7;  // degrees: arrows that far apart still seem to meet

void GearTrain::crank(int wheel, double degrees) {
    angles[wheel] += degrees;
    angles[2] += wheel == 0 ? -degrees / 3 : degrees / 4;
}

bool GearTrain::isFree() const {
    for (int i = 0; i < 3; ++i)
        if (std::abs(std::remainder(angles[i] - gaps[i], 360)) > closeEnough) return false;
    return true;
}

void GearTrain::latch() {
    for (int i = 0; i < 3; ++i) angles[i] -= std::remainder(angles[i] - gaps[i], 360);
}

static void gearAxle(Screen& s) {
    if (s.is("gear", "no")) {
        s.remove("itemgear_img");
        s.take("gear", "item_gear", "PickUpFromMetal", "Picked up a gear", 3800ms);
    } else if (s.uses("item_gear")) {
        s.remark("Best if I hold onto the gear for now");
    }
}

GearCranks::GearCranks(Screen& screen) : CloseUp(screen) {
    if (s.is("gearpuzzle", "solved")) {
        for (int i = 0; i < 3; ++i) train.angles[i] = s.savedNumber(rotation[i + 1], -mostTurned, mostTurned);
        if (!train.isFree()) train.angles = GearTrain::gaps;
    }

    s.background("scene46_background");
    if (s.is("gear", "no")) s.picture("itemgear_img", "scene46_itemgear");
    // With a drop target here, the open bag would stay over the wheels.
    s.hotspot("gear4_button", gearAxle).when("gearpuzzle", "solved");
    for (int i : {2, 1, 0}) {
        const std::string name = "gear" + std::to_string(i + 1);
        wheels[i] = &addTurning(name + "_img", "scene46_" + name);
    }
    addCrank(0);
    addCrank(1);
    s.picture("base");
    s.coverMargins();  // the upper wheel reaches out of the picture
    show();
}

stage::Object& GearCranks::addTurning(const std::string& id, const std::string& file) {
    auto& part = s.picture(id, file);
    turnsOnItsMiddle(part);
    return part;
}

void GearCranks::addCrank(int wheel) {
    const std::string number = std::to_string(wheel + 1);
    auto& handle = addTurning("handle" + number, "scene46_handle" + number);
    // From a little behind the axle to the end of the arm.
    auto& grip = s.group.add<stage::Rectangle>(Box{0, 0, handle.height * .2, handle.height * .5});
    grip.name = "gear" + number;
    grip.anchorX = .5, grip.anchorY = .9;
    grip.x = handle.x, grip.y = handle.y;
    worked(grip, [this, wheel](const stage::Touch& now) { touch(wheel, now); });
    cranks[wheel] = {&handle, &grip};
}

void GearCranks::show() {
    for (int i = 0; i < 3; ++i) wheels[i]->rotation = train.angles[i];
    for (int i = 0; i < 2; ++i) {
        constexpr double ahead[] = {40, 85};  // of its wheel
        cranks[i].handle->rotation = cranks[i].grip->rotation = train.angles[i] + ahead[i];
    }
}

void GearCranks::touch(int wheel, const stage::Touch& touch) {
    const Point finger = touch.at - Point{wheels[wheel]->x, wheels[wheel]->y};
    if (touch.phase == stage::Touch::began) {
        turning.begin(finger);
        travel.reset();
    } else if (touch.last()) {
        if (!s.is("gear", "no")) return;  // it can't be locked in again
        if (train.isFree()) {
            if (!s.is("gearpuzzle", "solved")) s.play("MetalLatchStart");
            train.latch();  // or the next touch might turn them too far
            show();
        }
        s.save("gearpuzzle", train.isFree() ? "solved" : "unsolved");
        saveState();
    } else if (const double degrees = turning.moveTo(finger)) {
        train.crank(wheel, degrees);
        show();
        tick(degrees);
    }
}

// Every 42 degrees, but never as the crank begins to move and never in a rattle.
void GearCranks::tick(double degrees) {
    const bool first = !travel;
    travel = travel.value_or(0) + std::abs(degrees);
    if (!first) {
        if (*travel < 42 || s.clock.now() < quietUntil) return;
        constexpr SoundName ticks[] = {"metal_tick_01", "metal_tick_02", "metal_tick_03"};
        s.play(ticks[s.game.stage.randomInt(0, 2)]);
        travel = 0;
    }
    quietUntil = s.clock.now() + 80ms;
}

void GearCranks::saveState() {
    for (int i = 0; i < 3; ++i) s.game.save.set(rotation[i + 1], train.angles[i]);
}

void GearCranks::solve() {
    train.angles = GearTrain::gaps;
    show();
    s.save("gearpuzzle", "solved");
}

}  // namespace game
