// The great cavern below the lift: a road past the doors of the sections, and the shuttle that stopped beside
// it.
#include "game_screen/lights.h"
#include "puzzles/dial_panel.h"
#include "screens/places.h"

namespace game {

// Any state but "locked" lights the lamp, so an open door shows both pictures, and an unlocked one
// only the first.
static void showSection1(Screen& s) {
    s.picture("unlocked").whenNot("section1door", "locked");  // a green lamp, which stays
    s.picture("door_open").when("section1door", "open");
}

static void showBulkhead(Screen& s) { s.picture("bulkhead_open").when("bulkheaddoor", "open"); }

// This door is opened on screen 166, in bulkhead.cpp. The key is shared, so the views from the
// road follow it.
static void showSection3(Screen& s) { s.picture("section3_open").when("section3door", "open"); }

// The battery's key is "no" while it still lies in the shuttle. An open hatch therefore shows
// "battery" until it is taken and "open" afterwards, never both, and a closed hatch shows neither.
static void showShuttle(Screen& s) {
    s.picture("open").when("shuttlehatch", "open").whenNot("carbattery", "no");
    s.picture("battery").when("shuttlehatch", "open").when("carbattery", "no");
}

// --- Screens 145 and 146: out of the lift, and down to the road

static void loadScene145(Screen& s) {
    s.background();
    showSection1(s);
    showBulkhead(s);
    showSection3(s);
    s.words("section1", "scene145_section1_");
    s.lamps({.3, .3});
    s.hotspot("scene145Viewer", says("The coin slot is jammed. At least the view is free"));
    s.exit("scene145to146");
}

static void loadScene146(Screen& s) {
    // The whole round of 25 pictures takes this long, so each one stands for 120 ms.
    constexpr Time fall = 3s;
    s.background();
    showSection1(s);
    showBulkhead(s);
    showSection3(s);
    s.words("section1", "scene146_section1_");
    s.lamps({.3, .3});
    s.sprite("drip_anim", "scene146_dripanim__sheet", {Sequence::range(1, 25, fall, 0)}).play();
    s.exit("scene146to147");
    s.hotspot("scene146Pram", says("A baby carriage. Whoever lay in it was carried up the stairs"));
    s.hotspot("scene146Bucket", says("Full to the brim. Nobody has emptied it in years"));
}

// --- Screen 147: two sections, one of them buried

static void loadScene147(Screen& s) {
    s.background();
    showSection1(s);
    showBulkhead(s);
    // From here the hatch looks the same with or without the battery, so showShuttle isn't used.
    s.picture("open").when("shuttlehatch", "open");
    s.words("section1", "scene147_section1_");
    s.words("section2", "scene147_section2_");
    // Only the sign of section 2 flickers. It is named as in the words added above, so both names
    // have to change together.
    s.run(blink(s, {"section2"}, {100ms, 500ms, 60ms}));
    s.lamps({.38, .38});
    s.hotspot("scene147Cart", says("A whole household on two wheels. Even the chair came along", 3600ms));
    s.exit("scene147to149");
    s.exit("scene147to148");
    s.hotspot(
        "scene147Collapse",
        says("Hopefully nothing too useful is in that section, getting past that debris would be impossible",
             4400ms));
}

// --- Screens 148 and 162: the door of section 1, and its panel

static void scene148Door(Screen& s) {
    // Opening and walking through take separate clicks. A locked door only gives the hint. Once
    // unlocked, the first click plays the sound and saves "open", and the next one goes to screen
    // 169.
    if (s.is("section1door", "open")) return s.go(169);
    if (s.is("section1door", "locked"))
        return s.remark("It won't budge, I probably should check out that panel next to the door");
    s.play("Metal_Door_Open_3");
    s.save("section1door", "open");
}

static void loadScene148(Screen& s) {
    s.seen("act2_0_section1doorseen");
    s.background();
    showSection1(s);
    // The gate lies behind the door, so its picture needs both to be open. An open gate alone must
    // not show through a closed door.
    s.picture("gate_open").when("section1door", "open").when("medgate", "open");
    s.words("text1", "scene148_text_");
    s.hotspot("scene148Door", scene148Door);
    s.exit("scene148to162");
    s.hotspot("scene148Keepsakes",
              says("Candles, a photo, a child's drawing. Somebody waited here for good news", 3800ms));
}

// --- Screens 149 to 151: the shuttle, and the battery behind its hatch

static void loadScene149(Screen& s) {
    s.background();
    showShuttle(s);
    showBulkhead(s);
    s.words("section3", "scene149_section3_");
    // The same state as in showSection3, but this screen's picture goes by another name.
    s.picture("door_open").when("section3door", "open");
    s.lamps({.275, .3});
    s.exit("scene149to152");
    s.exit("scene149to150");
}

static void loadScene150(Screen& s) {
    s.background();
    showShuttle(s);
    showBulkhead(s);
    s.lamps({.3});
    // The hotspot's name doesn't hold a destination as the exits' names do, so the number is given
    // here.
    s.hotspot("scene150Road", [](Screen& s) { s.go(152); });
    s.hotspot("scene150Shuttle", says("A shuttle car, it must have carried supplies around the facility"));
    s.hotspot("scene150Boxes",
              says("Some of these crates look military. What would the army want with this place?"));
    s.exit("scene150to151");
}

// Without the screwdriver nothing is saved and the hatch stays shut. With it, the hatch opens for
// good, and the laser box decides what becomes of the tool: if its lid is still "closed" the
// screwdriver is kept, otherwise it is used up. Opening the two in either order thus leaves the
// tool for the second.
static void scene151Hatch(Screen& s) {
    if (!s.uses("item_screwdriver")) return s.needs("It's screwed shut");
    s.play("open_hatch_02");
    s.save("shuttlehatch", "open");
    // The lid of the laser box has screws too.
    if (s.is("laserboxlid", "closed"))
        s.keep();
    else
        s.consume();
}

static void loadScene151(Screen& s) {
    s.background();
    // This picture is the open hatch alone. The battery has its own on top, so taking it needs no
    // second view of the hatch.
    s.picture("open").when("shuttlehatch", "open");
    // The hatch and the battery wait on opposite states of one key: saving "open" retires this
    // target and makes the battery available.
    s.dropTarget("scene151Hatch", scene151Hatch).when("shuttlehatch", "closed");
    s.thing("scene151Battery", "carbattery", "item_carbattery", "PickUpBook",
            "A car battery, hopefully with some energy still left", 3500ms, "scene151_battery")
        .when("shuttlehatch", "open");
}

Place cavern() {
    static constexpr Entry screens[] = {
        {145, loadScene145}, {146, loadScene146}, {147, loadScene147}, {148, loadScene148},
        {149, loadScene149}, {150, loadScene150}, {151, loadScene151}, {162, closeUp<SectionPanel>},
    };
    return {screens, SoundName("CavernAmbience")};
}

}  // namespace game
