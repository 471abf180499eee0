// The kitchen: half a pair of scissors over the range, and the dumbwaiter, which has to be called up.
#include "puzzles/dumbwaiter_dials.h"
#include "screens/dumbwaiter.h"
#include "screens/places.h"

namespace game {

// The panel from afar. The upper lamp tells that the dumbwaiter is below, the lower one that it was called.
static void showPanel(Screen& s) {
    s.words("sign", "scene" + std::to_string(s.number) + "_sign_");
    // Both lamps hide behind an open lid, and with a closed one exactly one of them is lit. The
    // second is tied to "not locked", not to "unlocked", so that it also covers the short state
    // "unlocked_first" between the call and the arrival.
    s.picture("greenlight1").when("dw_lid", "closed").when("dw_status", "locked");
    s.picture("greenlight2").when("dw_lid", "closed").whenNot("dw_status", "locked");
    s.picture("lidopen").when("dw_lid", "open");
    DumbwaiterDials::show(s, [&s] { return s.is("dw_lid", "open"); });
}

// --- Screen 120: as one enters

static void loadScene120(Screen& s) {
    s.seen("act1_3_kitchenseen");
    s.background();
    s.picture("dwclosed").when("dw_status", "locked");
    s.picture("key").when("dw_status", "unlocked").when("lockerkey", "no");
    showPanel(s);
    s.hotspot(
        "scene120Back",
        says("This kitchen must've seen lots of use back in the day. Nobody's here, and yet a pot is boiling",
             4200ms));
    s.hotspot("scene120Drawers", says("Spoons, sieves and a drawer full of string. Nothing I need", 3700ms));
    s.hotspot("scene120Sink", says("From what I can see, nothing's stuck down the kitchen drain"));
    s.hotspot("scene120Cupboards", says("The cupboards are filled with food and kitchen supplies", 4200ms));
    s.exit("scene120to121");
    s.thing("scene120Scissors", "scissors1", "item_scissors2", "PickUpScissors",
            "Picked up a piece to a pair of scissors", 3500ms, "scene120_scissors");
    s.lamps({.42, .48, .48});
}

// --- Screens 121 and 122: the dumbwaiter

static Script arrive(Screen& s) {
    // The sound runs ahead by more than a second before the dumbwaiter is seen to come. The sprite
    // is removed at the end, which leaves the still picture of the open dumbwaiter in its place.
    s.play("dumbwaiter_01", 100ms);
    co_await 1200ms;
    co_await s.sprite("arriving").play();
    s.remove("arriving");
}

static void scene121to122(Screen& s) {
    // Tests for "unlocked" itself, so a dumbwaiter that was called but hasn't been seen to arrive
    // doesn't count yet.
    if (!s.is("dw_status", "unlocked"))
        return s.remark("I need to find a way to call up the dumbwaiter", 3600ms);
    s.go(122);
}

static void loadScene121(Screen& s) {
    s.background();
    s.picture("dwopen").when("dw_status", "unlocked");
    s.picture("key").when("dw_status", "unlocked").when("lockerkey", "no");
    showPanel(s);
    s.exit("scene121to99").unlessBusy();
    s.expect("scene99_anim_sheet");
    s.hotspot("scene121to122", scene121to122).unlessBusy();
    // The button on screen 99 saves "unlocked_first"; the next visit here turns it into "unlocked"
    // and plays the arrival. Saving before the script starts makes it play once, even if the
    // player leaves in the middle of it.
    if (s.is("dw_status", "unlocked_first")) {
        s.save("dw_status", "unlocked");
        s.sprite("arriving", "scene121_dw_anim_sheet", {Sequence::range(1, 45, 3s)});
        s.perform(arrive(s));
    }
}

static void loadScene122(Screen& s) {
    s.background();
    s.hotspot(
        "scene122Tray",
        says("I guess this was used when people were too busy to come up to get food from the mess hall"));
    s.thing("scene122Key", "lockerkey", "item_lockerkey", "PickUpKeys2", "A key, what's it doing in there?",
            3500ms, "scene122_key");
}

// --- Screens 99 and 100: its panel and the dials in it

static Script refuse(Screen& s) {
    // The green lamp goes out while the red one blinks twice. Steps 1 and 3 light it, steps 2 and
    // 4 put it out; step 5 is odd too, so the second test keeps it dark. Green returns after 5
    // times 300 ms, that is 1.5 seconds.
    s["greenlight1"].alpha = 0;
    for (int step = 1; step <= 5; ++step) {
        co_await 300ms;
        s["redlight2"].alpha = step % 2 && step < 5;
    }
    s["greenlight1"].alpha = 1;
}

static void scene99TapButton1(Screen& s) {
    s.remark("I need to find a way to call up the dumbwaiter", 3600ms);
}

static void scene99TapButton2(Screen& s) {
    s.play("PuzzleButton3_1");
    if (!s.is("dw_puzzle", "solved")) {
        s.remark("It doesn't answer. Let's see what's under the lid beside it", 3800ms);
        return s.perform(refuse(s));
    }
    // Only the call is noted here. The screen is left after a second, and the arrival itself is
    // played by loadScene121, which needs the sheet named below.
    s.save("dw_status", "unlocked_first");
    s.expect("scene121_dw_anim_sheet");
    s.returnAfter(1000ms);
}

static void scene99TapHandle(Screen& s) {
    // The lid opens only while the dumbwaiter is still to be called. Afterwards the dials have
    // done their work, and the handle just gives a remark.
    if (!s.is("dw_status", "locked")) return s.remark("Best to leave this closed for now");
    swingPanelLid(s, "dw_lid", "open", "open_locker_door_02", 180ms);
}

static void scene99TapLabel(Screen& s) {
    swingPanelLid(s, "dw_lid", "closed", "close_locker_door_01", 300ms);
}

static void loadScene99(Screen& s) {
    s.background();
    const auto& lid = addPanelLid(s, "dw_lid", "scene99_anim_sheet");
    // The lamps go by the lid's current frame and not by the saved "dw_lid", so they vanish as
    // soon as it starts to move and return when it has shut completely. The buttons below go by
    // the saved state.
    const auto isShut = [&lid] { return lid.frame() == 1; };
    // From the fifth frame on the lid leaves all dials free.
    DumbwaiterDials::show(s, [&lid] { return lid.frame() >= 5; });
    s.picture("greenlight1").when(isShut).when("dw_status", "locked");
    s.picture("greenlight2").when(isShut).whenNot("dw_status", "locked");
    // Stays dark until refuse lights it by setting its alpha.
    s.picture("redlight2").when(isShut).alpha = 0;

    // Both buttons work under the same conditions as the first green lamp: lid closed, dumbwaiter
    // not yet called. After a successful call neither can be pressed again.
    s.button("scene99TapButton1", "scene99_button1_under", scene99TapButton1)
        .when("dw_lid", "closed")
        .when("dw_status", "locked")
        .unlessBusy();
    s.button("scene99TapButton2", "scene99_button2_under", scene99TapButton2)
        .when("dw_lid", "closed")
        .when("dw_status", "locked")
        .unlessBusy();
    s.hotspot("scene99TapHandle", scene99TapHandle).when("dw_lid", "closed").unlessBusy();
    s.hotspot("scene99TapLabel", scene99TapLabel).when("dw_lid", "open").unlessBusy();
    // The close-up of the dials can be reached only through the open lid, and not while it is
    // swinging.
    s.exit("scene99to100").when("dw_lid", "open").unlessBusy();
}

Place kitchen() {
    static constexpr Entry screens[] = {
        {99, loadScene99},   {100, closeUp<DumbwaiterDials>}, {120, loadScene120}, {121, loadScene121},
        {122, loadScene122},
    };
    return {screens, SoundName("RoomAmbience")};
}

}  // namespace game
