// The broken stairs: a hallway that ends in the air, the padlock beside it, and the way up to the second
// level.
#include "game_screen/lights.h"
#include "puzzles/stairwell_padlock.h"
#include "screens/places.h"

namespace game {

// --- Screen 67: the hallway that ends in the air

static void scene67to68(Screen& s) { s.go(s.is("stairwellpadlock", "complete") ? 104 : 68); }

static void loadScene67(Screen& s) {
    s.seen("act1_2_collapseseen");
    s.background();
    // Shown under the same condition that makes scene67to68 lead to 104, so the door looks open
    // just when the way is.
    s.picture("dooropen").when("stairwellpadlock", "complete");
    // The picture has to be made before blink, which is given only its name.
    s.picture("lightblink");
    constexpr SoundName flickers = "light_flicker_3";
    // The flicker sound is passed twice, for the last two values. Screen 104 gives only the three
    // times and names no sound.
    s.run(blink(s, {"lightblink"}, {400ms, 1500ms, 50ms, 1, flickers, flickers}));
    s.lamps({.76, .65});
    s.hotspot("scene67Collapse", says("The entire hallway section up ahead has collapsed. I shudder to think "
                                      "of how deep that drop is...",
                                      4200ms));
    // A hotspot with a handler, not a plain exit, because the target depends on the padlock: 68
    // until it is "complete", and from then on straight to 104, past the locked door.
    s.hotspot("scene67to68", scene67to68);
    s.hotspot("scene67Board",
              says("A lost mitten, a concert, a cat in a boot. It was a friendly hallway", 3800ms));
}

// --- Screens 68 and 35: the stairwell's door and its padlock

static void scene68Door(Screen& s) {
    // No state is tested here. That holds because the way from 67 leads to this screen only while
    // the padlock isn't complete.
    s.play("DoorLocked");
    s.remark("It's locked. Seems to be a common theme in this place", 3900ms);
}

static void loadScene68(Screen& s) {
    s.background();
    // The pictures cover the values "2" and "3". With another value neither is drawn and the
    // background stands alone.
    s.picture("lock2").when("stairwellpadlock", "2");
    s.picture("lock3").when("stairwellpadlock", "3");
    s.hotspot("scene68Door", scene68Door);
    s.hotspot("scene68Sign", says("Presumably, this door leads to a stairwell"));
    s.exit("scene68to35");
    // Named ahead for the close-up of the padlock, screen 35, which the exit above leads to.
    s.expect("scene35_assets/scene35_anim_sheet");
}

// --- Screens 104, 106 and 107: up the stairs

static void loadScene104(Screen& s) {
    s.background();
    s.picture("lightblink");
    s.run(blink(s, {"lightblink"}, {300ms, 700ms, 50ms}));
    s.lamps({.38, .36});
    s.hotspot("scene104Chasm",
              says("The staircase leading down collapsed entirely, going down won't be an option"));
    s.hotspot("scene104Basket", says("A basket on a rope. Nobody down there went hungry"));
    s.exit("scene104to106");
}

static void loadScene106(Screen& s) {
    // The background has the door closed, and the open door is laid over it as a picture. Screen
    // 107 does the same with the same key, so both views agree.
    s.background("scene106_doorclosed");
    s.picture("dooropen").when("act1_3_stairsdoor", "open");
    s.lamps({.4, .36, .36});
    s.exit("scene106to104");
    s.exit("scene106to107");
    // A second spot for the exit above: both lead to 107.
    s.exit("scene106to107", "scene106to107_2");
    s.hotspot("scene106Level", says("Level two. At least the numbers go up", 3000ms));
}

static void loadScene107(Screen& s) {
    s.background("scene107_doorclosed");
    s.picture("dooropen").when("act1_3_stairsdoor", "open");
    s.lamps({.38});
    // The door gets the very key that the "dooropen" pictures of 106 and 107 test. A change of its
    // name has to be made in all three places.
    s.door("scene107to108", "act1_3_stairsdoor", "Wood_Door_Open_3");
    s.hotspot("scene107Board", says("Good soup, and music afterwards. I came too late"));
    s.hotspot("scene107Sign", says("I guess I'm on the second level now"));
}

Place stairs() {
    static constexpr Entry screens[] = {{35, closeUp<StairwellPadlock>},
                                        {67, loadScene67},
                                        {68, loadScene68},
                                        {104, loadScene104},
                                        {106, loadScene106},
                                        {107, loadScene107}};
    return {screens, SoundName("RoomAmbience")};
}

}  // namespace game
