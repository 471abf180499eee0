// Outside: dusk, snow, the car, and the way into the mountain.
#include "screens/places.h"

namespace game {

// What else lies before the mouth, as far as one looks.
static void waysideRemarks(Screen& s, std::string_view signal, std::string_view cart) {
    s.hotspot(signal, says("A red signal. It's still keeping the trains waiting"));
    s.hotspot(cart, says("Frozen to the ground. It won't carry anything any more"));
}

// --- Screen 1: by the car

static void scene1TapTrunk(Screen& s) {
    if (s.is("cartrunk", "open")) return s.go(2);
    s.save("cartrunk", "open");
    s.play("trunk_open");
    s.lockFor(s.sprite("trunksheet").play());
}

static void loadScene1(Screen& s) {
    s.background();
    s.picture("lightson").when("jumpercable", "placed");
    auto& trunk = s.sprite("trunksheet", "scene1_trunk_sheet", {Sequence::range(1, 16, 600ms)});
    if (s.is("cartrunk", "open")) trunk.showFrame(16);
    // Round the car its frames show snow in the dusk. Who has light has opened the trunk before.
    trunk.whenNot("jumpercable", "placed");
    s.picture("trunklit").when("jumpercable", "placed").when("cartrunk", "open");
    s.hotspot("scene1Remark1", says("How does a place this big remain so concealed for so long?", 3800ms));
    waysideRemarks(s, "scene1Signal", "scene1Cart");
    s.hotspot("scene1Car", says("Stuck for good. Whatever I need, I'll have to carry", 3400ms));
    // Its open lid hides the rest of it.
    s.hotspot("scene1TapTrunk", scene1TapTrunk, "scene1Car").when("cartrunk", "open").unlessBusy();
    s.hotspot("scene1TapTrunk", scene1TapTrunk).unlessBusy();
    s.exit("scene1to3");
}

// --- Screen 2: the open trunk

static void scene2Trunk(Screen& s) {
    if (!s.is("jumpercable", "no")) s.remark("Nothing much more of use in here");
}

static void loadScene2(Screen& s) {
    s.background();
    s.hotspot("scene2Trunk", scene2Trunk);
    // Once the cables are taken, the trunk itself says that this was all.
    s.hotspot("scene2Case", says("Packed for one night. That may have been optimistic"))
        .when("jumpercable", "no");
    s.hotspot("scene2Drawing", says("That drawing comes along wherever I go. For luck"))
        .when("jumpercable", "no");
    s.hotspot("scene2Thermos", says("The tea went cold an hour ago. So did I")).when("jumpercable", "no");
    s.hotspot("scene2Gloves", says("My good gloves. Far too good for what's ahead"))
        .when("jumpercable", "no");
    s.thing("scene2Cables", "jumpercable", "item_jumpercable", "PickUpBolts", "Some jumper cables", 3500ms);
}

// --- Screen 3: the way in, where every game begins

static void loadScene3(Screen& s) {
    s.background();
    s.picture("lightson").when("jumpercable", "placed");
    s.picture("trunkopen").when("cartrunk", "open");
    s.hotspot(
        "scene3Remark1",
        says("Well, there's no turning back now, let's find out where this journey has taken me", 4200ms));
    waysideRemarks(s, "scene3Signal", "scene3Cart");
    for (const auto part : {"scene3CarTop", "scene3to1"}) s.exit("scene3to1", part);  // the car
    s.exit("scene3to4");
    s.expect("scene1_trunk_sheet");
}

Place outside() {
    static constexpr Entry screens[] = {{1, loadScene1}, {2, loadScene2}, {3, loadScene3}};
    return {screens, SoundName("OutdoorAmbience")};
}

}  // namespace game
