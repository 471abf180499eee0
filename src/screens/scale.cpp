// The machine that weighs seven things, and the door of the cabin beside it.
#include "screens/places.h"

namespace game {

struct Weighed {
    SaveKey key;
    const char* id;
};
constexpr Weighed weighed[] = {
    {"lugwrench", "lugwrench"}, {"rim", "rim"}, {"pipe1", "pipe1"}, {"pipe2", "pipe2"},
    {"pipe3", "pipe3"},         {"fan", "fan"}, {"gear", "gear"},
};

static bool isAnythingWeighed(const Screen& s) {
    return std::ranges::any_of(weighed, [&](const Weighed& thing) { return s.is(thing.key, "placed"); });
}

// --- Screen 9: the machine and the cabin's door

static void scene9CabinDoor(Screen& s) {
    if (!s.is("cabindoor", "locked")) {
        s.play("DoorOpen3");
        s.go(37);
    } else if (s.uses("item_cabinkey")) {
        s.consume();
        s.play("DoorUnlock");
        s.save("cabindoor", "unlocked");
    } else if (s.uses("item_trianglekey")) {
        s.remark("This key doesn't fit this door", 3400ms);
    } else if (s.usesItem()) {
        s.wontWork();
    } else {
        s.remark("The door's locked", 3400ms);
    }
}

static void loadScene9(Screen& s) {
    s.background();
    for (const auto& thing : weighed)
        if (s.is(thing.key, "placed")) s.picture(thing.id);
    if (isAnythingWeighed(s)) s.picture("gauge", "scene9_gauge1");
    s.exit("scene9to10");
    s.dropTarget("scene9CabinDoor", scene9CabinDoor).unlessBusy();
    s.lamp("light1", "scene9_light1", .598);
    s.lamp("light2", "scene9_light2", .414);
    s.lamp("light3", "scene9_light3", .414);
    s.lamp("light4", "scene9_light4", .3956);
}

// --- Screen 10: the scale

// Neighbouring pieces of the pipe lie joined.
static void showPipes(Screen& s) {
    const bool first = s.is("pipe1", "placed"), second = s.is("pipe2", "placed"), third = s.is("pipe3", "placed");
    if (first && second && third) s.picture("pipe6");
    else if (second && third) s.picture("pipe5");
    else if (first && second) s.picture("pipe4");
    else {
        if (first) s.picture("pipe1");
        if (second) s.picture("pipe2");
        if (third) s.picture("pipe3");
    }
}

static void loadScene10(Screen& s) {
    s.background();
    if (s.is("lugwrench", "placed")) s.picture("lugwrench");
    if (s.is("rim", "placed")) s.picture("rim");
    showPipes(s);
    if (s.is("fan", "placed")) s.picture("fan");
    if (s.is("gear", "placed")) s.picture("gear");
    if (isAnythingWeighed(s)) s.picture("gauge");
    s.dropTarget("scene10to11", [](Screen& screen) { screen.go(11); });  // an item dropped here leads there as well
    s.exit("scene10to12");
}

std::span<const Place> scale() {
    static constexpr Place screens[] = {{9, loadScene9}, {10, loadScene10}};
    return screens;
}

}  // namespace game
