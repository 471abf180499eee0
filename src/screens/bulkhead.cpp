// The end of the road through the cavern: the bulkhead, the door of section 3 and the telephonists' cabin.
#include "game_screen/bulkhead.h"

#include "game_screen/inventory.h"
#include "screens/places.h"

namespace game {

static void showSection3(Screen& s) {
    s.picture("door_open").when("section3door", "open");
    s.words("text", "scene" + std::to_string(s.number) + "_text_");
}

// --- Screen 152: from the road

static void loadScene152(Screen& s) {
    s.background();
    s.picture("bulkhead_open").when("bulkheaddoor", "open");
    showSection3(s);
    s.picture("area1").when("area1broom", "dirty");
    s.picture("area2").when("area2broom", "dirty");
    s.lamps({.36, .36, .3});
    s.exit("scene152to153");
    s.exit("scene152to165");
}

// --- The bulkhead on screens 165 and 167. It rises behind its doorway, as far as the time since its start
// says. Four pictures show how the light wanders over it.

constexpr std::string_view doorFrames[] = {"door1", "door2", "door3", "door4"};

static void pose(Screen& s, double risen) {
    constexpr double highest = 9 / 11.5;  // part of the door's height
    const Box shut = s.placeOf("scene" + std::to_string(s.number) + "_door1");
    for (int i = 0; i < 4; ++i) {
        auto& frame = s[doorFrames[i]];
        frame.y = shut.top - highest * risen * shut.height;
        frame.alpha = i ? std::clamp(3 * risen - (i - 1), 0., 1.) : 1;
    }
}

static Script follow(Screen& s) {
    for (;;) {
        pose(s, bulkheadRisen(s.game));
        if (!bulkheadMoves(s.game)) co_return;
        co_await 30ms;
    }
}

static void showBulkhead(Screen& s) {
    s.picture("bulkhead_open").when("bulkheaddoor", "open");
    for (auto frame : doorFrames) s.picture(frame);
    s.run(follow(s));
    s.background();  // its doorway is transparent, so it frames the door
    s.coverMargins();
}

static void loadScene165(Screen& s) {
    s.onWayBack = [](Screen& s) { return !bulkheadMoves(s.game); };  // a sight that is not to be missed
    showBulkhead(s);
    showSection3(s);
    s.lamps({.4, .36, .3});
    s.exit("scene165to166");
    s.exit("scene165to168");
    s.hotspot("scene165Door", [](Screen& s) { s.go(167); });
}

static void scene167BulkheadDoor(Screen& s) {
    if (bulkheadMoves(s.game)) return;
    if (s.is("bulkheaddoor", "open")) return s.go(331);
    if (s.uses("item_acid")) return s.remark("It would take a lake of acid to get through this door", 3600ms);
    if (s.uses("item_keybulkhead1") || s.uses("item_keybulkhead2"))
        return s.remark("There's no keyhole in this door. It must open from somewhere else", 3600ms);
    s.remark("A massive bulkhead door. What could be behind it?");
}

static bool scene167SmallDoor(Screen& s) {
    if (s.usesItem()) return false;  // that is for the whole gate
    s.remark("Welded shut, then boarded up. Somebody wanted to be very sure", 3600ms);
    return true;
}

static void loadScene167(Screen& s) {
    showBulkhead(s);
    s.lamps({.55});
    s.dropTarget("scene167BulkheadDoor", scene167BulkheadDoor);
    s.hotspot("scene167SmallDoor", scene167SmallDoor).when("bulkheaddoor", "closed");
    s.hotspot("scene167WorkLamp",
              andThen(says("A work lamp, still burning. Nobody came back to switch it off", 3600ms),
                      "They even welded the lamp down, or I'd take it into the dark"));
    s.hotspot("scene167Gas", says("Both gas cylinders are empty. Whoever welded here was thorough"));
}

// --- Screen 166: the door of section 3, and the dark behind it

static void scene166Door(Screen& s) {
    if (s.is("section3door", "closed")) {
        s.save("section3door", "open");
        s.play("Metal_Door_Open_3");
    } else if (s.is("flashlight", "combine")) {
        s.go(272);
        if (s.game.inventory->remove("item_flashlighton"))
            s.remark("From here on the light stays in my hand", 3000ms);
    } else if (s.uses("item_lighter")) {
        s.remark("The draft in there blows out any flame. I need a real light", 3600ms);
    } else if (s.is("flashlight", "no")) {
        s.remark("It's pitch black in there. Too bad the glowstick gave out, it could've been useful here");
    } else {
        s.remark("It's pitch black in there. Too bad the flashlight I found doesn't have any batteries...");
    }
}

static void loadScene166(Screen& s) {
    s.seen("act2_0_section3doorseen");
    s.background();
    showSection3(s);
    s.dropTarget("scene166Door", scene166Door).unlessBusy();
}

// --- Screen 168: the cabin

static void scene168Door(Screen& s) {
    s.play("open_door_metal");
    s.go(163);
}

static void loadScene168(Screen& s) {
    s.background();
    s.picture("broom").when("broom", "no");  // seen through the window
    s.lamps({.45});
    s.hotspot("scene168Door", scene168Door).unlessBusy();
    s.hotspot("scene168Chairs", says("Seats for those who waited to hear a voice"));
    s.hotspot("scene168Telephone", says("The receiver hangs down. There's nobody on the line", 3600ms));
    s.hotspot("scene168Cable", says("Spare telephone cable. Only voices ever went through it"));
    s.hotspot("scene168Notices",
              says("Plans of two trains. A call home is good, a train home is better", 3600ms));
}

Place bulkhead() {
    static constexpr Entry screens[] = {
        {152, loadScene152}, {165, loadScene165}, {166, loadScene166},
        {167, loadScene167}, {168, loadScene168},
    };
    return {screens, SoundName("CavernAmbience")};
}

}  // namespace game
