// The stairs behind the gate: half way down lies the ward, at their end the basement behind its keypad.
#include "game_screen/acts.h"
#include "puzzles/door_keypad.h"
#include "screens/places.h"

namespace game {

// --- Screen 260: down from the gate

static void loadScene260(Screen& s) {
    // This belongs to the loader, so it is called whenever screen 260 is loaded, not just on the
    // first way down.
    beginAct(s, "2_2");
    s.background();
    // The door goes from "closed" to "unlocked" to "open". From this distance only the last step
    // can be seen; the lamp that tells the first two apart appears on screen 262.
    s.picture("door_open").when("act2_2_basementdoor", "open");
    s.words("text", "scene260_sign_");
    s.lamps({.35, .35});
    s.exit("scene260to263");
    s.exit("scene260to261");
    s.hotspot("scene260Board",
              says("Tickets for a train and a ship. Somebody was almost on their way", 3600ms));
    s.hotspot("scene260Wheelchair",
              says("It was pulled halfway up. Then somebody must have seen the chain", 3900ms));
}

// --- Screens 261 and 262: the basement's door

static void loadScene261(Screen& s) {
    s.background();
    s.picture("door_open").when("act2_2_basementdoor", "open");
    s.words("text", "scene261_sign_");
    s.lamps({.35});
    s.exit("scene261to262");
}

// An open door leads on at once. An unlocked one goes through goThrough, which is given the door's
// key, its sound and the same destination. What remains is "closed", and that gets the hint about
// the keypad.
static void scene262to264(Screen& s) {
    if (s.is("act2_2_basementdoor", "open")) return s.go(264);
    if (s.is("act2_2_basementdoor", "unlocked"))
        return s.goThrough("act2_2_basementdoor", "open_closet_door", 264, 300ms);
    s.remark("Locked, I'll need to use that keypad to input a code");
}

static void loadScene262(Screen& s) {
    s.seen("act2_2_basementseen");
    s.background();
    // Asked as "not closed" so that the lamp is green for "unlocked" and stays so for "open".
    s.picture("light_green").whenNot("act2_2_basementdoor", "closed");
    s.picture("door_open").when("act2_2_basementdoor", "open");
    s.lamps({.35});
    s.hotspot("scene262to264", scene262to264).unlessBusy();
    s.exit("scene262to274");
}

// --- Screen 263: the ward's door

static void loadScene263(Screen& s) {
    s.background();
    s.words("text", "scene263_sign_");
    s.lamps({.35});
    s.hotspot("scene263Gowns", says("A large bathrobe and a small one. They came here together", 3600ms));
    s.hotspot("scene263Slippers", says("Everybody left their slippers here. One pair is missing", 3900ms));
    // No saved state is passed for this door, so unlike the basement's it has no lock to check
    // here.
    s.door("scene263to239", "Metal_Door_Open_3");
}

// Screen 274 is the keypad beside the basement's door, reached from 262. Screens 239 and 264,
// behind the two doors, are not in this table.
Place cellarStairs() {
    static constexpr Entry screens[] = {{260, loadScene260},
                                        {261, loadScene261},
                                        {262, loadScene262},
                                        {263, loadScene263},
                                        {274, closeUp<BasementKeypad>}};
    return {screens, SoundName("RoomAmbience")};
}

}  // namespace game
