// The waiting room: tiny chairs, a jigsaw puzzle, and the hall that leads to the stairs.
#include "game_screen/lights.h"
#include "screens/places.h"

namespace game {

// The light of a dying tube lies over all that it falls on.
static void dyingTube(Screen& s) {
    s.picture("tube");
    s.run(blink(s, {"tube"}, {400ms, 1500ms, 50ms}));
}

// --- Screen 64: in the door

static void loadScene64(Screen& s) {
    s.background();
    s.picture("dooropen").when("stairwellpadlock", "complete");
    s.picture("jigsawlidoff").when("jigsawboxlid", "off");
    s.picture("jigsawpieces").when("jigsawboxlid", "off").when("jigsawpieces", "no");
    s.words("text", "scene64_sign_");
    dyingTube(s);
    s.lamps({.6, .7});
    s.exit("scene64to65");
    s.hotspot("scene64Engine", says("A cardboard engine. Its driver left the cap behind"));
    s.hotspot("scene64Toys", says("A chest full of toys. All of it stayed here"));
}

// --- Screen 65: before the jigsaw box

static void loadScene65(Screen& s) {
    s.seen("act1_2_jigsawboxseen");
    s.background();
    s.words("title", "scene65_title_").when("jigsawboxlid", "on");
    s.picture("dooropen").when("stairwellpadlock", "complete");
    s.picture("jigsawlidoff").when("jigsawboxlid", "off");
    s.picture("jigsawpieces").when("jigsawboxlid", "off").when("jigsawpieces", "no");
    dyingTube(s);
    s.lamps({.6, .7});
    s.hotspot("scene65Shelf", says("Nope, nothing too practical on that shelf"));
    s.exit("scene65to66", "scene65_jigsawlidoff").when("jigsawboxlid", "off");
    s.exit("scene65to66");
    s.exit("scene65to67");
}

// --- Screen 66: the jigsaw box, and the back of its lid

// Screen changes wait as long as a double tap may last, and so does the next tap on the box.
constexpr Time doubleTap = 200ms;

static void scene66BoxLid(Screen& s) {
    s.lockFor(doubleTap);
    if (s.is("jigsawboxlid", "on")) {
        s.play("PickUpBox");
        s.save("jigsawboxlid", "off");
    } else if (s.is("jigsawpieces", "no")) {
        s.take("jigsawpieces", "item_jigsawpieces", "PickUpBolts", "A number of jigsaw puzzle pieces",
               4200ms);
    }
}

static void scene66BoxLidBack(Screen& s) {
    s.lockFor(doubleTap);
    s.background("scene66_closeup", "closeup");
    s.words("closeup_text", "scene66_closeup_");
}

static void scene66Background(Screen& s) {
    s.remove("closeup");
    s.remove("closeup_text");
}

static void loadScene66(Screen& s) {
    s.background("scene66_closed").when("jigsawboxlid", "on");
    s.words("closed_text", "scene66_closed_").when("jigsawboxlid", "on");
    s.background("scene66_open").when("jigsawboxlid", "off");
    s.words("open_text", "scene66_open_").when("jigsawboxlid", "off");
    s.picture("jigsawpieces").when("jigsawboxlid", "off").when("jigsawpieces", "no");

    const auto isNear = [&s] { return s.has("closeup"); };
    const auto isFar = [&s] { return !s.has("closeup"); };
    s.hotspot("scene66Background", scene66Background).when(isNear);
    s.hotspot("scene66Foreground", says("Why would someone write on the box of this jigsaw puzzle?"))
        .when(isNear);
    s.hotspot("scene66BoxLidBack", scene66BoxLidBack).when("jigsawboxlid", "off").when(isFar).unlessBusy();
    s.hotspot("scene66BoxLid", scene66BoxLid).when(isFar).unlessBusy();
}

Place waitingRoom() {
    static constexpr Entry screens[] = {{64, loadScene64}, {65, loadScene65}, {66, loadScene66}};
    return {screens, SoundName("RoomAmbience")};
}

}  // namespace game
