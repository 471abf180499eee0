// The storage room: one locker with a good padlock, and a toolbox that opens to a coin.
#include "screens/places.h"

namespace game {

// --- Screen 98: the room

static void loadScene98(Screen& s) {
    s.seen("act1_3_storageroomseen");
    s.background();
    // The locker goes from "closed" to "unlocked" to "open". While it is "unlocked" neither this
    // picture nor the next one shows: the padlock is off, but the door has not been opened yet.
    s.picture("padlock").when("act1_3_locker", "closed");
    s.picture("lockeropen").when("act1_3_locker", "open");
    // Both conditions must hold, so the pliers appear only behind an open door and vanish once
    // they have been taken.
    s.picture("lockingpliers").when("act1_3_locker", "open").when("lockingpliers", "no");
    s.picture("toolboxopen").when("act1_3_toolbox", "open");
    s.lamps({.45, .42});
    s.hotspot("scene98Boxes", says("Some storage boxes, this room must serve as a supply room"));
    s.hotspot("scene98Lockers", says("Nothing of value in those lockers"));
    for (const auto shut : {"scene98ShutLocker", "scene98ShutLockers"})
        s.hotspot(shut, says("Jammed shut. Only one of them was worth a padlock"));
    s.hotspot("scene98Coil", says("Old cable, too brittle to be of any use"));
    s.hotspot("scene98Tools", says("Every tool has its painted outline. Every last one is gone", 3700ms));
    s.exit("scene98to128");
    // The name of an exit carries its destination. The second argument puts the same way to 129 on
    // another spot, here the raised lid, which is there only while the toolbox is open.
    s.exit("scene98to129", "scene98ToolBoxLid").when("act1_3_toolbox", "open");
    s.exit("scene98to129");
    s.hotspot("scene98Unfinished", says("Another lock with beads. This one was never finished"));
}

// --- Screen 128: the locker

static void scene128Locker(Screen& s) {
    // Answers by state. After the key has done its work, the first click opens the door, the next
    // one hints at the pliers, and once those are taken the last remark is all that is left.
    if (s.is("act1_3_locker", "closed")) {
        s.remark("Knowing my luck, this will be the locker that holds something useful");
    } else if (s.is("act1_3_locker", "unlocked")) {
        s.play("OpenLockerDoor");
        s.save("act1_3_locker", "open");
    } else if (s.is("lockingpliers", "no")) {
        s.remark("Not much of use, besides those locking pliers");
    } else {
        s.remark("Nothing else in there that I could use");
    }
}

static void scene128Padlock(Screen& s) {
    // The crowbar gets its own answer before the key is tested. Both guards return before consume,
    // so a wrong item is never used up.
    if (s.uses("item_crowbar"))
        return s.remark("The padlock is too strong for the crowbar. It needs its key", 3800ms);
    if (!s.uses("item_lockerkey"))
        return s.needs("The padlock looks to be in good shape, I'll need a key to unlock it");
    s.consume();
    s.play("PlacePadlock");
    // Saves "unlocked" rather than "open", which leaves the opening to scene128Locker. It also
    // ends the condition of this drop target, so the key is asked for only once.
    s.save("act1_3_locker", "unlocked");
}

static void loadScene128(Screen& s) {
    s.background();
    s.picture("padlock").when("act1_3_locker", "closed");
    s.picture("lockeropen").when("act1_3_locker", "open");
    s.hotspot("scene128Locker", scene128Locker);
    s.dropTarget("scene128Padlock", scene128Padlock).when("act1_3_locker", "closed");
    s.thing("scene128LockingPliers", "lockingpliers", "item_lockingpliers", "PickUpFromMetal",
            "Picked up a pair of locking pliers", 3500ms)
        .when("act1_3_locker", "open");
}

// --- Screen 129: the toolbox

static void scene129ToolBox(Screen& s) {
    // An open toolbox matches neither branch, and a click on it then does nothing.
    if (s.is("act1_3_toolbox", "closed")) {
        s.remark("The toolbox won't open");
    } else if (s.is("act1_3_toolbox", "unlocked")) {
        s.play("OpenToolbox");
        s.save("act1_3_toolbox", "open");
    }
}

// The coin sticks in the slot, turns it, and falls in.
static Script turnDial(Screen& s) {
    auto& coin = s.sprite("anim");
    // scene129Screw has already saved "unlocked", which makes this picture due at once. It is held
    // back until the coin has turned, and shown before the coin fades so that the dial never looks
    // unturned in between.
    s["dialturned"].alpha = 0;
    s.play("unlock_mechanical_02", 600ms);
    co_await coin.fadeTo(1, 400ms);
    co_await coin.play();
    s["dialturned"].alpha = 1;
    co_await coin.fadeTo(0, 400ms);
}

static void scene129Screw(Screen& s) {
    if (s.uses("item_quartercoin")) {
        s.consume();
        // The new state is saved before the animation starts, so the progress does not hang on
        // turnDial running to its end.
        s.save("act1_3_toolbox", "unlocked");
        s.perform(turnDial(s));
    } else if (s.uses("item_dollarcoin1") || s.uses("item_dollarcoin2") || s.uses("item_dollarcoin3")) {
        s.remark("So close! The coin is slightly too large to fit the slot");
    } else if (s.uses("item_scissors1") || s.uses("item_scissors2") || s.uses("item_crowbar")) {
        s.remark("It slips out of the slot. Something flat and round might hold", 3800ms);
    } else {
        s.needs("There must be something around here that can fit in this slot");
    }
}

static void loadScene129(Screen& s) {
    s.background("scene129_toolboxclosed");
    s.picture("dialturned").when("act1_3_toolbox", "unlocked");
    // Starts invisible, because turnDial fades it in and looks it up by the name "anim".
    s.sprite("anim", "scene129_toolboxanim_sheet", {Sequence::range(1, 13, 700ms)}).alpha = 0;
    s.background("scene129_toolboxopen").when("act1_3_toolbox", "open");
    // The state reads "unlocked" from the start of turnDial. Without unlessBusy, a click could
    // open the box while the coin is still turning.
    s.hotspot("scene129ToolBox", scene129ToolBox).unlessBusy();
    s.dropTarget("scene129Screw", scene129Screw).when("act1_3_toolbox", "closed").unlessBusy();
    s.thing("scene129Scissors", "scissors2", "item_scissors1", "PickUpScissors",
            "Picked up a piece to a pair of scissors", 3500ms, "scene129_scissors")
        .when("act1_3_toolbox", "open");
}

Place storage() {
    // Pairs each screen number with its loader. Being static, the table outlives the call, so the
    // returned Place may refer to it.
    static constexpr Entry screens[] = {{98, loadScene98}, {128, loadScene128}, {129, loadScene129}};
    return {screens, SoundName("RoomAmbience")};
}

}  // namespace game
