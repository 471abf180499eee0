// The hall behind the sliding door, where the second part of the act begins. At its end the security door.
#include "game_screen/acts.h"
#include "screens/places.h"

namespace game {

// Leads the player down the hall to the security door, whose saved value "securitydoor" all three
// screens share. Screens 48 and 49 read it to draw the door shut or open, and 49 also to choose
// where the door leads. The change itself happens on 101, where the keycard saves "open".
static void loadScene48(Screen& s) {
    beginAct(s, "1_2");
    s.background();
    s.words("text", "scene48_door_").when("securitydoor", "closed");
    s.picture("open", "scene48_dooropen").when("securitydoor", "open");
    s.exit("scene48to49");
    s.hotspot("scene48Passage", [](Screen& s) { s.go(49); });
    s.hotspot("scene48Luggage",
              says("Nothing but winter clothes in these cases, packed for a long stay", 3600ms));
    s.hotspot("scene48Coats", says("Nothing in the pockets but a dried chestnut"));
    s.lamps({.42, .4});
}

// --- Screen 49: the hall's end

static void loadScene49(Screen& s) {
    s.background();
    s.words("text", "scene49_door_").when("securitydoor", "closed");
    s.picture("door", "scene49_dooropen").when("securitydoor", "open");
    s.picture("clocks").when("extensioncord", "placed");
    s.lamps({.42, .34, .3});
    // Both exits lie on the area scene49Door and their conditions exclude each other: a closed
    // door leads to the close view on 101, an open one straight on to 76.
    s.exit("scene49to101", "scene49Door").when("securitydoor", "closed");
    s.exit("scene49to51");
    s.exit("scene49to76", "scene49Door").when("securitydoor", "open");
    s.hotspot("scene49Papers", says("Loose pages. None of them says what happened here", 3600ms));
    s.hotspot("scene49Present", says("Presents for the guards. Nobody ever opened them"));
}

// --- Screen 101: the security door

static void scene101Door(Screen& s) {
    if (s.is("securitydoor", "open")) {
        s.play("DoorOpen3");
        return s.go(76);
    }
    s.lockFor(300ms);
    s.play("DoorLocked");
    s.remark("It's locked, I probably need to use that scanner to open it");
}

static void scene101KeycardScanner(Screen& s) {
    if (!s.uses("item_keycard"))
        return s.needs("There must be something around here that I can use on this scanner");
    s.save("securitydoor", "open");
    s.play("Beep");
    // The beep comes at once and the door 300 ms later; the remark at 1500 ms thus follows the
    // door sound by 1200 ms.
    s.play("DoorOpen3", 300ms);
    s.keep();
    s.after(1500ms, [&s] { s.remark("That seemed to do the trick", 3800ms); });
}

static void loadScene101(Screen& s) {
    s.background();
    s.words("text", "scene101_door_").when("securitydoor", "closed");
    s.picture("greenlight").when("securitydoor", "open");
    s.picture("dooropen").when("securitydoor", "open");
    s.words("opened", "scene101_opened_").when("securitydoor", "open");
    s.hotspot("scene101Door", scene101Door).unlessBusy();
    s.hotspot("scene101Bell", says("A bell for visitors. I doubt that anyone would come", 3600ms));
    s.hotspot("scene101Book", says("The visitors' book. I'd rather not sign it"));
    // Saving "open" withdraws this target, so the card can't be used on the scanner twice. The
    // door above has no such condition, because its handler answers both states.
    s.dropTarget("scene101KeycardScanner", scene101KeycardScanner).when("securitydoor", "closed");
}

Place corridor() {
    static constexpr Entry screens[] = {{48, loadScene48}, {49, loadScene49}, {101, loadScene101}};
    return {screens, SoundName("RoomAmbience")};
}

}  // namespace game
