// The corridor of the works, and the supply room beside it.
#include "puzzles/door_keypad.h"
#include "screens/keys.h"
#include "screens/places.h"

namespace game {

// --- Screens 56, 57 and 81: the supply room

static void loadScene56(Screen& s) {
    s.background();
    // The words list both shut states, "closed" and "unlocked", and the open picture takes over
    // for "open", so a new state of this door would show neither here. Screen 57 uses whenNot
    // instead and would still show its words.
    s.words("text", "scene56_door_").when("supplyroomdoor", "closed", "unlocked");
    s.picture("dooropen").when("supplyroomdoor", "open");
    // Screens 56, 58 and 97 all draw the state of "maintenancedoor", so a change to its values
    // touches all three.
    s.picture("worksopen").when("maintenancedoor", "open");
    s.hotspot("scene56Bicycle", says("A bicycle, loaded with cement. I'm quicker on foot"));
    // An open door skips its close view: the way leads to 81 at once, and otherwise to 57, where
    // scene57Door deals with the lock.
    s.hotspot("scene56to57", [](Screen& s) { s.go(s.is("supplyroomdoor", "open") ? 81 : 57); });
    s.hotspot("scene56DoorLeaf", [](Screen& s) { s.go(81); }).when("supplyroomdoor", "open");
    s.exit("scene56to97");
    s.hotspot("scene56Board", says("A steam engine and two boats. All I get is a bicycle"));
    s.lamps({.45, .48, .36});
}

// The state of the door is asked before the item, so a key only counts while the door is neither
// open nor unlocked. Turning the key and walking through are separate branches: the key calls
// unlock and stays on this screen, and a later click that finds "unlocked" goes through to 81.
static void scene57Door(Screen& s) {
    if (s.is("supplyroomdoor", "open")) {  // the game was left while it opened
        s.go(81);
    } else if (s.is("supplyroomdoor", "unlocked")) {
        s.goThrough("supplyroomdoor", "DoorOpen3", 81);
    } else if (s.uses("item_keysupplycloset")) {
        unlock(s, "supplyroomdoor", "PadlockUnlock");
    } else if (s.uses("item_lockerkey")) {
        s.remark("The key doesn't fit this door");
    } else {
        // The rattle and the short lock belong to a try with bare hands. With some other item in
        // use, only the remark below is left.
        if (!s.usesItem()) {
            s.lockFor(300ms);
            s.play("Locked_Door2");
        }
        s.needs("It's locked, I'll need a key to open it");
    }
}

static void loadScene57(Screen& s) {
    s.background();
    s.words("text", "scene57_door_").whenNot("supplyroomdoor", "open");
    s.picture("open").when("supplyroomdoor", "open");
    // A drop target rather than a hotspot, as scene57Door asks which item is being used on it.
    s.dropTarget("scene57Door", scene57Door).unlessBusy();
    s.hotspot("scene57Stencil",
              says("A stencil for umbrellas. It never rains down here, so it can stay", 3600ms));
    s.hotspot("scene57LetterBox", says("Even the supply room gets mail. None of it is for me"));
    s.lamps({.32});
}

static void loadScene81(Screen& s) {
    s.background();
    s.hotspot("scene81Shelf1", says("Really don't feel like lugging around a bunch of cement bags..."));
    s.hotspot("scene81Shelf2", says("Apart from some tools I can't really use, that shelf is mostly barren"));
    s.thing("scene81Sledgehammer", "sledgehammer", "item_sledgehammer", "PickUpBook",
            "Picked up a sledgehammer", 3500ms);
    s.lamps({.42});
}

// --- Screens 97 and 164: the map under glass

static void loadScene97(Screen& s) {
    s.background();
    s.picture("open").when("maintenancedoor", "open");
    s.words("text", "scene97_door_").whenNot("maintenancedoor", "open");
    // Two spots share the one exit: the doorway itself and the spot that bears the name of the
    // exit.
    for (const auto way : {"scene97Doorway", "scene97to58"}) s.exit("scene97to58", way);
    s.hotspot("scene97Cart", says("Cement, and plenty of it. They were in a hurry to build walls", 3600ms));
    s.hotspot("scene97Map", [](Screen& s) { s.go(164); });
    s.lamps({.42, .36});
}

static void loadScene164(Screen& s) {
    s.background();
    s.words("map", "scene164_map_");
    s.hotspot("scene164Map",
              says("A floor map of this level. I wonder how big this place really is?", 4400ms));
}

// --- Screens 58, 59 and 103: the door of maintenance

static const Screen::Handler apron =
    says("A leather apron, against the embers. The boiler can't be far", 3600ms);

static void loadScene58(Screen& s) {
    s.background();
    s.words("text", "scene58_door_").whenNot("maintenancedoor", "open");
    s.picture("open").when("maintenancedoor", "open");
    static constexpr pendrel::SaveKeys lockers = "locker";
    // The number picks both the picture and the saved state: for 4, the picture "locker4" is tied
    // to lockers[4].
    for (int i : {4, 8}) s.picture("locker" + std::to_string(i)).when(lockers[i], "open");
    s.hotspot("scene58Castle", says("A castle made of cement. It will outlast everything here", 3600ms));
    s.hotspot("scene58Window", says("A window, a lamp, and solid rock behind them. It almost works", 3600ms));
    s.hotspot("scene58Apron", apron);
    // The door and its keypad act alike. While the door is shut both lead to the close view 59;
    // once it is open they pass that by and go to 79.
    for (const char* spot : {"scene58to59", "scene58Keypad"})
        s.hotspot(spot, [](Screen& s) { s.go(s.is("maintenancedoor", "open") ? 79 : 59); });
    s.exit("scene58to61");
    s.exit("scene58to69");
    s.lamps({.6, .45});
}

static void loadScene59(Screen& s) {
    // Coming here is enough to record that the door was seen; nothing need be clicked.
    s.seen("act1_2_maintenancedoorseen");
    s.background();
    // No condition is needed as on 58 and 97, because screen 58 only leads here while the door is
    // not open.
    s.words("text", "scene59_door_");
    s.hotspot("scene59Door", says("It's locked. Looks like I'll need a code to unlock it", 3800ms));
    s.hotspot("scene59Apron", apron);
    s.hotspot("scene59Valve", says("That's for the heating. I'd better leave it alone"));
    s.exit("scene59to103");
}

// Ties each screen number to its loader. The numbers that the handlers above go to need an entry
// here or in another place, as 79 does. The table is static, so it outlives this call even if the
// Place only points to it.
Place worksCorridor() {
    static constexpr Entry screens[] = {
        {56, loadScene56},
        {57, loadScene57},
        {58, loadScene58},
        {59, loadScene59},
        {81, loadScene81},
        {97, loadScene97},
        {103, closeUp<MaintenanceKeypad>},
        {164, loadScene164},
    };
    return {screens, SoundName("RoomAmbience")};
}

}  // namespace game
