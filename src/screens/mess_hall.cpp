// The mess hall, left in the middle of supper, and the food store that somebody barred from inside.
#include "screens/places.h"

namespace game {

// What shines green in the snack machine, through the opening at the end of the hall.
static void showGlowstick(Screen& s) {
    // The key glowstick decides which one is seen: "no" shows it in its place, "dropped" shows it
    // fallen. With another value neither picture appears, which suits a glowstick that has been
    // taken.
    s.picture("glowstick").when("glowstick", "no");
    s.picture("glowstickdropped").when("glowstick", "dropped");
}

// --- Screen 111: as one enters

static void loadScene111(Screen& s) {
    s.seen("act1_3_messhallseen");
    s.background();
    s.words("text", "scene111_sign_");
    s.picture("dooropen").when("act1_3_kitchendoor1", "open");
    showGlowstick(s);
    s.picture("gratingopen").when("act1_3_kitchendoor2", "open");
    s.picture("walletopen").when("act1_3_wallet", "open");
    s.lamps({.42, .45, .48});
    // Two areas answer under the one name scene111Tables; the third argument names the area, so
    // both tables give the same remark.
    for (const auto table : {"scene111Tables1", "scene111Tables2"})
        s.hotspot(
            "scene111Tables",
            says("Half-eaten meals are strewn across the tables, almost as if everyone suddenly vanished"),
            table);
    s.hotspot("scene111Rabbit", says("This rabbit is too polite to begin without the others"));
    s.exit("scene111to112");
    s.exit("scene111to116");
}

// --- Screens 112 and 113: a wallet on the table

static void loadScene112(Screen& s) {
    s.background();
    showGlowstick(s);
    // The picture has the same name as on screen 111 but follows another key: there it is
    // act1_3_kitchendoor1, here the grating's act1_3_kitchendoor2.
    s.picture("dooropen").when("act1_3_kitchendoor2", "open");
    s.picture("walletopen").when("act1_3_wallet", "open");
    // Both conditions must hold. The coin stays hidden while the wallet is shut, and goes for good
    // once screen 113 has handed it out under dollar1.
    s.picture("coin").when("act1_3_wallet", "open").when("dollar1", "no");
    s.lamps({.42, .38});
    s.hotspot("scene112Mess", says("What a mess, there was definitely some sort of disruption here"));
    s.hotspot("scene112Machines", [](Screen& s) { s.go(116); });
    s.exit("scene112to114");
    s.lid("scene112to113", "act1_3_wallet", "pick_up_fabric");
}

static void loadScene113(Screen& s) {
    s.background();
    s.hotspot("scene113Wallet", [](Screen& s) {
        // The key is read when the wallet is pressed, not when the screen is built, so the remark
        // changes as soon as the coin below has been taken.
        s.remark(s.is("dollar1", "no") ? "Empty, save for that coin"
                                       : "No money left. I hope its owner won't mind");
    });
    s.hotspot("scene113Photo", says("Hand in hand by the sea. I'll leave them together"));
    s.hotspot("scene113Papers", says("Receipts and an old card, nothing more"));
    s.thing("scene113Coin", "dollar1", "item_dollarcoin1", "CoinPickUp", "Picked up a dollar coin", 3500ms,
            "scene113_coin");
}

// --- Screen 114: the store's door and its grating

static Script pullOffGrating(Screen& s) {
    // The tool is used up and the grating saved as open before the animation is awaited, so the
    // saved state does not depend on the animation reaching its end.
    s.consume();
    s.save("act1_3_kitchendoor2", "open");
    s.play("locking_pliers_action_01");
    co_await s.sprite("anim").play();
    // Removing the sprite leaves the screen as a later visit builds it, since loadScene114 creates
    // "anim" only while the grating is closed.
    s.remove("anim");
}

// The checks go from the finished state to the general hint: an open grating leads on to 115, the
// crowbar gets its own answer, and anything but the pliers gets the hint. Only what is left starts
// pullOffGrating, which needs the sprite "anim" that loadScene114 makes for the state "closed".
static void scene114to115(Screen& s) {
    if (s.is("act1_3_kitchendoor2", "open")) return s.go(115);
    if (s.uses("item_crowbar"))
        return s.remark("The crowbar slips off. I need something that grips these round bolts", 4200ms);
    if (!s.uses("item_lockingpliers"))
        return s.needs("Someone tried to take off this door grate, but was only partially successful",
                       4200ms);
    s.perform(pullOffGrating(s));
}

static void loadScene114(Screen& s) {
    s.background();
    // This is the beam taken as woodenplank1 on screen 115, so once it is picked up there it is
    // gone from this view too.
    s.picture("woodenbeam").when("woodenplank1", "no");
    if (s.is("act1_3_kitchendoor2", "closed"))
        // It holds until the last bolt is out.
        s.sprite("anim", "scene114_anim_sheet", {{.frames = {1, 1, 1, 1, 1, 1, 2, 3}, .length = 1200ms}});
    s.hotspot(
        "scene114Door",
        says("The door's been barricaded. How did they manage to escape from inside that room?", 4100ms));
    // During the animation the grating is already saved as open, so a second tap would go straight
    // to 115. Waiting while busy lets the animation finish first.
    s.dropTarget("scene114to115", scene114to115).unlessBusy();
}

// --- Screen 115: the food store

static void takeBeam(Screen& s, SaveKey beam, Item item, std::string_view number, SoundName sound) {
    // This has to come before the comparison below. With plank 2 taken first, "0" becomes "2",
    // which equals its number and gives the long remark; plank 1 then finds "2", leaves it alone,
    // and is "Another wooden beam".
    if (s.is("woodenplankfirst", "0")) s.save("woodenplankfirst", number);
    s.take(beam, item, sound,
           s.is("woodenplankfirst", number) ? "Picked up a long wooden beam" : "Another wooden beam", 3500ms);
}

static void scene115Plank1(Screen& s) {
    takeBeam(s, "woodenplank1", "item_woodenplank1", "1", "PickUpWood2");
}
static void scene115Plank2(Screen& s) {
    takeBeam(s, "woodenplank2", "item_woodenplank2", "2", "PickUpBolts");
}

static void loadScene115(Screen& s) {
    s.background();
    s.picture("plank1").when("woodenplank1", "no");
    s.picture("plank2").when("woodenplank2", "no");
    s.lamps({.42});
    s.hotspot("scene115Shelves",
              says("The shelves are filled with canned food and sacks of grain. Better not, I’m on a diet",
                   4200ms));
    s.hotspot("scene115Boxes",
              says("These crates contain what at one point might've been considered edible", 4000ms));
    s.hotspot("scene115Bed", says("Whoever barred the door slept here. The soup's still hot", 3700ms));
    s.hotspot("scene115Boards", says("Nailed fast, and too short to be of any use"));
    // The hotspots carry the same conditions as the pictures above, so a beam that is no longer
    // seen cannot be taken a second time.
    s.hotspot("scene115Plank1", scene115Plank1).when("woodenplank1", "no");
    s.hotspot("scene115Plank2", scene115Plank2).when("woodenplank2", "no");
}

Place messHall() {
    // Place holds only a span over this table, not a copy. It has to be static, or the span would
    // point at an array that is gone once the function returns.
    static constexpr Entry screens[] = {
        {111, loadScene111}, {112, loadScene112}, {113, loadScene113},
        {114, loadScene114}, {115, loadScene115},
    };
    return {screens, SoundName("RoomAmbience")};
}

}  // namespace game
