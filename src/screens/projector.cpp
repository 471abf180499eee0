// The projection room: the machine whose slides show the way into the observation room, and a bench with
// three photographs.
#include "puzzles/projector_tray.h"
#include "puzzles/projector_wires.h"
#include "screens/places.h"

namespace game {

// --- The machine, as it is seen from near and far

static void showTray(Screen& s) {
    s.picture("slide_open").when("projector_tray", "up").when([&s] { return !slideInTray(s); });
    for (int slide : {1, 2, 3})
        s.picture("slide_" + colourOfSlide(slide)).when("projector_tray", "up").when([&s, slide] {
            return slideInTray(s) == slide;
        });
}

// --- Screen 189: as one enters

static void loadScene189(Screen& s) {
    s.seen("act2_1_projroomseen");
    s.background();
    s.picture("projector_lid").when("projector_lid", "on");
    s.picture("projector_on").when("projector", "on");
    s.picture("suctioncups").when("suctioncups", "no");
    showTray(s);  // from here it stands before them
    s.picture("networkcard").when("networkcard", "no");
    showProjectorWires(s);
    s.lamps({.36});
    s.hotspot("scene189Shelves", says("An old projection room. Comfort was no priority here", 3900ms));
    s.exit("scene189to191");
    s.exit("scene189to192");
}

// --- Screen 191: three photographs, of which one at a time is held before the eye, and a network card

static void loadScene191(Screen& s) {
    s.background();
    s.thing("scene191NetworkCard", "networkcard", "item_networkcard", "PickUpSmall_disk",
            "Picked up a network card");
    s.lamps({.4});
    s.paper("scene191Image1", "image1", "PaperPickup2",
            "Hard to imagine that this desolate place once bustled with people", 3800ms);
    s.paper("scene191Image2", "image2", "PaperPickup2", "Is that a picture of my boat?", 3800ms);
    s.paper("scene191Image3", "image3", "PaperPickup2", "This looks familiar", 3800ms);
}

// --- Screen 192: behind the machine

static void scene192to196(Screen& s) {
    if (s.is("suctioncups", "no"))
        return s.take("suctioncups", "item_suctioncups", "PickUpGeneral", "A couple of suction cups", 3500ms);
    lookThroughWindow(s);
}

static void loadScene192(Screen& s) {
    s.background();
    s.picture("lid_off").when("projector_lid", "off");
    s.picture("projector_on").when("projector", "on");
    for (int slide : {1, 2, 3})
        s.picture("projection_" + colourOfSlide(slide)).when([&s, slide] {
            return projectedSlide(s) == slide;
        });
    showTray(s);
    s.picture("suctioncups").when("suctioncups", "no");
    showProjectorWires(s);
    s.exit("scene192to193");
    s.exit("scene192to194");
    s.hotspot("scene192to196", scene192to196);
}

// --- Screen 193: its switch, and the lid over its wires

static Script failToStart(Screen& s) {
    auto& thrown = s["switch2_off"];
    thrown.alpha = 1;
    co_await 650ms;
    thrown.alpha = 0;
    s.play("PuzzleButton4_2");
    co_await 500ms;
    s.remark("The projector isn't turning on, I must be missing something");
}

static void scene193Switch(Screen& s) {
    if (s.is("projector", "on")) return s.remark("It's running. I'll leave it on");
    if (s["switch2_off"].alpha > 0) return;
    s.play("PuzzleButton4_1");
    if (s.is("projectorpuzzle", "solved"))
        s.save("projector", "on");
    else
        s.run(failToStart(s));
}

static void scene193to230(Screen& s) {
    if (s.is("projector_lid", "off")) return s.go(230);
    s.play("PressButton");
    s.save("projector_lid", "off");
}

static void loadScene193(Screen& s) {
    s.background();
    s.picture("lid_off").when("projector_lid", "off");
    s.picture("switch2_off").alpha = 0;
    s.picture("switch2_on").when("projector", "on");
    showProjectorWires(s);
    s.lever("scene193Switch", scene193Switch);
    s.hotspot("scene193to230", scene193to230);
}

// --- Screens 194 and 230: the tray for the slides, and the wires

// --- Screen 196: what the machine throws on the stage

static void loadScene196(Screen& s) {
    const int slide = projectedSlide(s);
    if (slide) s.seen("act2_2_projslideseen");
    s.background(slide ? "scene196_slide" + std::to_string(slide) : "scene196_base");
    s.hotspot("scene196Clue", says(slide ? "This pattern must mean something, or it wouldn't be here"
                                         : "Nothing but light. I've seen worse movies"));
}

Place projector() {
    static constexpr Entry screens[] = {{189, loadScene189},           {191, loadScene191},
                                        {192, loadScene192},           {193, loadScene193},
                                        {194, closeUp<ProjectorTray>}, {196, loadScene196},
                                        {230, closeUp<ProjectorWires>}};
    return {screens, SoundName("RoomAmbience")};
}

}  // namespace game
