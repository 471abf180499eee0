// The children's lockers, and the hall beside them that somebody walled up.
#include "puzzles/locker_row.h"
#include "puzzles/wall_safe.h"
#include "screens/places.h"

namespace game {

// --- Screens 61 and 94: the lockers

static void loadScene61(Screen& s) {
    // Indexing with a number gives the key of that locker, counted from 1 to 8.
    static constexpr pendrel::SaveKeys lockers = "locker";
    s.background();
    s.words("text", "scene61_sign_");
    s.picture("wallbroken").when("officewall", "smashed");
    s.picture("wallsafe").when("wallsafe", "open");
    for (int i = 1; i <= 8; ++i) s.picture("locker" + std::to_string(i) + "_open").when(lockers[i], "open");
    // The bag is in locker 8, so it shows only when that one is open and the bag is still there.
    // It's added after the doors, to lie over the open one.
    s.picture("bag").when(lockers[8], "open").when("bag1", "no");
    s.lamps({.33, .6});
    s.exit("scene61to62");
    s.exit("scene61to94");
}

// --- Screen 62: the walled hall

static void scene62to82(Screen& s) {
    // The broken wall is asked about first, so the hammer is needed once and afterwards a click
    // simply leads through.
    if (s.is("officewall", "smashed")) {
        s.go(82);
    } else if (s.uses("item_sledgehammer")) {
        // The blow uses up the hammer and saves the hole but doesn't go through it; that takes
        // another click.
        s.consume();
        s.play("smash_wall_01");
        s.save("officewall", "smashed");
    } else {
        s.remark(
            "That wall section looks fairly damaged. I can faintly make something out on the other side "
            "of the bricks",
            4200ms);
    }
}

static void loadScene62(Screen& s) {
    s.seen("act1_2_blockedhallwayseen");
    s.background();
    s.picture("wall_smashed").when("officewall", "smashed");
    s.picture("wallsafe_open").when("wallsafe", "open");
    s.lamps({.72});
    s.hotspot("scene62Blockade",
              says("Someone intentionally tried blocking this hallway. They did a pretty good job too"));
    s.hotspot("scene62Coat", says("Nothing in its pockets, nothing behind it. It's only a coat", 3600ms));
    s.hotspot("scene62Supper", says("The bricklayer's supper. There's nothing left for me"));
    s.dropTarget("scene62to82", scene62to82);
    // Two ways to the same screen: the open safe adds its own area to the one that is always
    // there.
    s.exit("scene62to63", "scene62_wallsafe_open").when("wallsafe", "open");
    s.exit("scene62to63");
}

// --- Screens 63 and 95: the safe

static void loadScene63(Screen& s) {
    s.background("scene63_closed");
    // The safe is drawn over the closed view. Once it is open, the second background covers both,
    // so the order matters.
    WallSafe::show(s);
    s.background("scene63_open").when("wallsafe", "open");
    s.exit("scene63to95").when("wallsafe", "closed");
    // Heard only when the safe is open and the card is gone. As long as the card is at no, the
    // click belongs to the card below.
    s.hotspot("scene63Background", says("Not much more of interest here"))
        .when("wallsafe", "open")
        .whenNot("keycard", "no");
    s.thing("scene63Keycard", "keycard", "item_keycard", "pick_up_card",
            "An access card, should definitely be useful", 3800ms)
        .when("wallsafe", "open");
}

Place lockers() {
    // The two puzzles, 94 and 95, need no loader here and are entered as close-ups.
    static constexpr Entry screens[] = {
        {61, loadScene61},        {62, loadScene62},       {63, loadScene63},
        {94, closeUp<LockerRow>}, {95, closeUp<WallSafe>},
    };
    return {screens, SoundName("RoomAmbience")};
}

}  // namespace game
