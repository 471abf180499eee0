// The train room: an air duct out of reach, a side door with a strange lock, and a hatch below.
#include "puzzles/gear_cranks.h"
#include "puzzles/rusted_hatch.h"
#include "puzzles/side_door_lock.h"
#include "screens/places.h"

namespace game {

// The duct behind its grate, as it looks from everywhere.
static void showDuct(Screen& s, std::string_view grate) {
    // A closed lid hides the fan, so the grate is tested first. With the lid open, the fan shows
    // until it is taken, and after that nothing is drawn. The state is read once, on loading,
    // which is enough for screens 22 and 23 because the lid and the fan change only on screen 25.
    if (s.is("fanlid", "closed"))
        s.picture(grate);
    else if (s.is("fan", "no"))
        s.picture("fan");
}

// --- Screen 22: the room

static const Screen::Handler gramophone = says("The needle was lifted in the middle of a dance");

static void loadScene22(Screen& s) {
    s.seen("act1_1_trainroomseen");
    s.background();
    showDuct(s, "grate");
    s.picture("open", "scene22_dooropen").when("act1_sidedoor", "open");
    s.picture("ladder").when("ladder", "placed");
    s.hotspot("scene22Gramophone", gramophone);
    s.hotspot("scene22Scarf",
              says("Somebody was going to knit until the train came. It's a long scarf", 3600ms));
    // The placed ladder becomes one more spot leading to screen 23, beside the two that are always
    // there.
    s.exit("scene22to23", "scene22_ladder").when("ladder", "placed");
    s.exit("scene22to23");
    s.exit("scene22to23", "scene22to23_2");
    s.door("scene22to24", "MetalLadder");
}

// --- Screen 23: the duct and the side door

static void placeLadder(Screen& s) {
    // Callers must have checked that the ladder is the item in use, because it is consumed here
    // without another test.
    s.consume();
    s.play("PlaceLadder");
    s.save("ladder", "placed");
}

static void scene23LadderSpot(Screen& s) {
    // Shares its first two branches with scene23FanSpot, but stays silent when there is neither a
    // placed ladder nor one in hand.
    if (s.is("ladder", "placed"))
        s.go(25);
    else if (s.uses("item_ladder"))
        placeLadder(s);
}

static void scene23FanSpot(Screen& s) {
    // Tested first, so the spot changes its meaning: dropping the ladder places it, and the next
    // click climbs to screen 25.
    if (s.is("ladder", "placed"))
        s.go(25);
    else if (s.uses("item_ladder"))
        placeLadder(s);
    else
        s.needs("The air duct is too high to reach", 3800ms);
}

static void scene23to27(Screen& s) {
    // Screen 27 is not in the table of this place, so the door leads out of the train room.
    if (s.is("act1_sidedoor", "open"))
        s.go(27);
    else
        s.remark("The door's not opening");
}

static void loadScene23(Screen& s) {
    s.background();
    showDuct(s, "grate");
    // Three separate flags, so any combination of racks can be showing.
    s.picture("rack1").when("sidedoor_area1", "yes");
    s.picture("rack2").when("sidedoor_area2", "yes");
    s.picture("rack3").when("sidedoor_area3", "yes");
    s.picture("open", "scene23_dooropen").when("act1_sidedoor", "open");
    s.picture("ladder").when("ladder", "placed");
    s.hotspot("scene23Gramophone", gramophone);
    // The remark makes sense only while the duct is out of reach, so it leaves once the ladder
    // stands.
    s.hotspot("scene23Chair", says("Standing on that chair, I could at best wave at the air duct", 3600ms))
        .whenNot("ladder", "placed");
    s.hotspot("scene23Music", says("A song for children's voices. They had time to rehearse it", 3600ms));
    s.dropTarget("scene23LadderSpot", scene23LadderSpot);
    s.dropTarget("scene23FanSpot", scene23FanSpot);
    s.hotspot("scene23to27", scene23to27);
    s.exit("scene23to47").when("act1_sidedoor", "closed");  // the lock, beside the door
    // Takes over the area of the exit to 47, named as the last argument. The two conditions
    // exclude each other: a closed door leads to the lock, an open one only gets this remark.
    s.hotspot("scene23Lock", says("The lock has done its job. The door's open"), "scene23to47")
        .when("act1_sidedoor", "open");
}

// --- Screen 24: below, with the hatch

static void loadScene24(Screen& s) {
    s.seen("act1_1_trainlowerseen");
    s.background();
    s.picture("ladder").when("ladder", "placed");
    // Before the cranks are solved, neither this picture nor the next is shown. Afterwards the
    // gear lies free while its flag is "no"; any other value, whatever becomes of the gear later,
    // shows the empty place.
    s.picture("free").when("gearpuzzle", "solved").when("gear", "no");
    s.picture("empty").whenNot("gear", "no");
    s.picture("closed", "scene24_hatch").when("trainhatch", "closed");
    s.picture("grease").when("trainhatch", "greased");
    s.hotspot(
        "scene24TrainStopper",
        says("This must be where the train would have taken me if it hadn't crashed into the mines", 4200ms));
    s.hotspot("scene24Ladder", says("Clamped to the wall. This ladder isn't coming along"));
    s.hotspot("scene24Ball", says("A ball on the track. Somebody was told to leave it there", 3600ms));
    s.exit("scene24to26");
    // Names the hatch animation of screen 26 one screen ahead. Once the hatch is open there is no
    // need for it.
    if (!s.is("trainhatch", "open")) s.expect("scene26_assets/scene26_hatch_sheet");
}

// --- Screen 25: in the duct

static void scene25Fan(Screen& s) {
    // Each click goes one step further: the first opens the lid, the second takes the fan blade.
    // After that the spot reacts only to the blade itself, which is refused and kept.
    if (s.is("fanlid", "closed")) {
        s.play("PressButton");
        s.save("fanlid", "open");
    } else if (s.is("fan", "no")) {
        s.take("fan", "item_fan", "PickUpMetal2", "Picked up a fan blade, wasn't of much use there anyway",
               3500ms);
    } else if (s.uses("item_fan")) {
        s.remark("Best if I hold onto the fan blade for now");
    }
}

static void loadScene25(Screen& s) {
    s.background();
    // Follows the same rule as showDuct, but through conditions, because scene25Fan changes both
    // flags while this screen is on view.
    s.picture("fan").when("fanlid", "open").when("fan", "no");
    s.picture("grate").when("fanlid", "closed");
    s.dropTarget("scene25Fan", scene25Fan);
}

// --- Screens 26, 46 and 47: the hatch, what lies under it, and the lock of the side door

Place trainRoom() {
    // Screens 26, 46 and 47 are puzzles, which closeUp turns into loaders for the table.
    static constexpr Entry screens[] = {
        {22, loadScene22},          {23, loadScene23},         {24, loadScene24},          {25, loadScene25},
        {26, closeUp<RustedHatch>}, {46, closeUp<GearCranks>}, {47, closeUp<SideDoorLock>}};
    return {screens, SoundName("RoomAmbience")};
}

}  // namespace game
