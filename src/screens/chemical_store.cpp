// The chemical store: a desk among jars, barrels behind a curtain, and a closet for what is worse.
#include "game_screen/game.h"
#include "game_screen/inventory.h"
#include "puzzles/calculator.h"
#include "puzzles/disc_lock.h"
#include "screens/molecules.h"
#include "screens/places.h"

namespace game {

// --- Screen 209: as one enters

static void loadScene209(Screen& s) {
    s.seen("act2_1_chemicalstorageseen");
    s.background();
    // The slide itself is picked up on screen 211 and the sugar on 213. They share their save keys
    // with these pictures, which therefore vanish here too.
    s.picture("slide").when("slide1", "no");
    s.picture("sugar").when("sugar", "no");
    s.lamps({.26});
    s.hotspot("scene209Shelf1",
              says("There's a large variety of chemicals on this side, but none that can help me"));
    s.exit("scene209to211");
    s.exit("scene209to213");
    s.hotspot("scene209Flask", andThen(says("Somebody dropped it. The floor is still waiting"),
                                       "Fireflies light their own way, not mine"));
}

// --- Screens 211, 212, 195 and 320: the desk and what lies on it

static void loadScene211(Screen& s) {
    // Takes the same molecule as the remark on screen 212; the two calls have to agree on it.
    seeMolecule(s, amongChemicals);
    s.background();
    s.hotspot("scene211Jar", says("Somebody kept a summer evening in there. It's getting away", 3900ms));
    s.exit("scene211to212");
    s.exit("scene211to195");
    s.exit("scene211to320");
    s.thing("scene211Slide", "slide1", "item_slide1", "PickUpVerySmall",
            "Picked up a microscope slide labelled \"Specimen I\"", 3400ms, "scene211_slide");
    // There is no picture for page 1: while the report lies open there, the background alone has
    // to show it.
    for (const std::string page : {"2", "3"}) s.picture("page" + page).when("labreportpage", page);
    s.lamps({.35});
}

static void loadScene212(Screen& s) {
    s.background();
    s.hotspot("scene212Molecule", remarkOnMolecule(amongChemicals));
}

constexpr int pages = 3;

// Goes one page forward or back, with by as 1 or -1, and saves the new page, from which screens
// 211 and 320 are drawn when they load.
static void turnPage(Screen& s, int by, SoundName sound) {
    const int page = s.savedNumber("labreportpage", 1, pages), next = page + by;
    // The report has two ends: forward from page 3 would be 4 and back from page 1 would be 0, and
    // both leave everything as it is.
    if (next < 1 || next > pages) return;
    s.save("labreportpage", next);
    // The sheet that moves is the higher of the two pages. From 2 to 3 it is page 3 that comes in,
    // and from 3 back to 2 it is page 3 again that leaves.
    s.turnPage("page" + std::to_string(std::max(page, next)), by > 0, sound);
    // The lower page stays where it is and just its text changes: it fades out when the higher
    // page covers it, and comes back when that one is turned away.
    const std::string lower = "page" + std::to_string(std::min(page, next));
    s[lower + "_text"].fadeTo(by < 0, 300ms);
}

static void loadScene320(Screen& s) {
    const int open = s.savedNumber("labreportpage", 1, pages);
    for (int number = 1; number <= pages; ++number) {
        const std::string page = "page" + std::to_string(number), file = "scene320_" + page;
        // Pages up to the open one are opaque, but just the open one has its text. With page 2
        // open, pages 1 and 2 are seen, page 3 is not, and the words are those of page 2. turnPage
        // relies on these names, "page2" and "page2_text".
        s.background(file, page).alpha = number <= open;
        s.words(page + "_text", file + "_").alpha = number == open;
    }
    s.hotspot("scene320PageBackward", [](Screen& report) {
         turnPage(report, -1, "PaperPickup");
     }).unlessBusy();
    s.hotspot("scene320PageForward", [](Screen& report) { turnPage(report, 1, "pageTurn"); }).unlessBusy();
}

// --- Screen 213: more jars, and the curtain

static void loadScene213(Screen& s) {
    s.background();
    s.hotspot("scene213Shelves", says("Even more chemicals on these shelves"));
    s.thing("scene213Sugar", "sugar", "item_sugar", "PickUpBox",
            "Picked up a jar of sugar, or glucose as it's otherwise known", 3900ms);
    s.door("scene213to214", "OpenTentFlap");
}

// --- Screen 214: the barrels, and the door with the disc lock

static void showLockDoor(Screen& s) {
    // A closed door with its lid still on gets no picture of its own, so the background has to
    // show that state.
    s.picture("dudoor_closed_off").when("du_lid", "off").when("du_door", "closed");
    s.picture("dudoor_open").when("du_door", "open");
}

static const Screen::Handler seeBoard =
    says("A wedding, and a hand that became a hen. Not a word about the lock");

static void loadScene214(Screen& s) {
    s.seen("act2_1_chemicaldepotseen");
    s.background();
    showLockDoor(s);
    s.picture("suctioncups").when("suctioncups", "placed").when("chemstore_barrel", "closed");
    s.picture("lid_off").when("chemstore_barrel", "open");
    s.lamps({.24});
    s.hotspot("scene214Chemicals",
              says("There are large canisters and barrels here, holding all sorts of things"));
    s.hotspot("scene214Chemicals2",
              says("It looks like a warehouse. This must be where they kept the larger containers"));
    s.hotspot("scene214Board", seeBoard);
    s.hotspot("scene214Hoist", says("The hoist has jammed. Its chain doesn't move at all"));
    s.exit("scene214to216");
    s.exit("scene214to218");
}

// --- Screens 216 and 217: a lid that is stuck in its barrel

static void liftLid(Screen& s) {
    // Saved before the lid moves. The way into the barrel is thus open even if the player leaves
    // at once, and screen 217 is reached by the next press.
    s.save("chemstore_barrel", "open");
    // As long as the movement lasts: the fade begins after 400ms and takes 220ms, which makes
    // 620ms.
    s.lockFor(620ms);
    auto& lid = s["lid_cups"];
    // Up by 16 hundredths of the screen's inner height, so 160 where that is 1000.
    lid.moveTo(lid.x, lid.y - s.inner.height * .16, 600ms, Ease::inOutQuad);
    lid.after(400ms, [&lid] { lid.fadeTo(0, 220ms); });
}

static void scene216to217(Screen& s) {
    // The barrel takes three presses in turn: one with the suction cups places them, the next
    // lifts the lid, and the one after that looks inside. The later states are asked first, so an
    // item in the hand no longer matters once the cups are placed.
    if (s.is("chemstore_barrel", "open")) return s.go(217);
    if (s.is("suctioncups", "placed")) return liftLid(s);
    if (s.uses("item_suctioncups")) {
        s.save("suctioncups", "placed");
        s.play("PlaceWood");
        s.consume();
    } else if (s.uses("item_crowbar")) {
        s.remark("There isn't enough space for the crowbar to fit in between the lid and barrel", 3900ms);
    } else {
        s.needs("Just my luck, the handle of the lid came off and the lid's stuck inside the barrel...",
                4000ms);
    }
}

static void loadScene216(Screen& s) {
    s.background();
    s.picture("dudoor_open").when("du_door", "open");
    s.picture("granules").when("chemstore_barrel", "open").when("potassiumdichromate", "no");
    // The bare lid and the lid with cups exclude each other through "suctioncups", so placing the
    // cups swaps one picture for the other.
    s.picture("lid_on").whenNot("suctioncups", "placed").when("chemstore_barrel", "closed");
    // Once lifted it stays out of sight, but is still seen on its way.
    s.picture("lid_cups").when("suctioncups", "placed").alpha = s.is("chemstore_barrel", "closed");
    s.hotspot("scene216Barrel1", says("This barrel is empty. With some luck the second one isn't"));
    s.hotspot("scene216Glove", says("A single glove. I'd rather not know where the other one is", 3600ms));
    s.hotspot("scene216Label",
              says("The label says \"Potassium dichromate\", with lots of danger signs and warnings"));
    s.dropTarget("scene216to217", scene216to217).unlessBusy();
}

static void loadScene217(Screen& s) {
    s.background();
    s.thing("scene217PotassiumDichromate", "potassiumdichromate", "item_potassiumdichromate",
            "PickUpFromDirt", "Some granules of potassium dichromate. I'd best be careful handling it",
            4200ms);
}

// --- Screens 218 and 205: the door and its disc lock

static void scene218to219(Screen& s) {
    if (s.is("du_door", "open")) return s.go(219);
    s.remark("It won't open");
}

static void loadScene218(Screen& s) {
    s.background();
    showLockDoor(s);
    // The jar can be seen through the open door, but is picked up on screen 219 under the same
    // save key.
    s.picture("vanadium").when("du_door", "open").when("vanadium", "no");
    s.hotspot("scene218Board", seeBoard);
    s.hotspot("scene218to219", scene218to219);
    // Once the door is open, its lock can't be looked at any more.
    s.exit("scene218to205").when("du_door", "closed");
}

// Indexed by the number of the screw, 1 or 2, and not from 0.
constexpr pendrel::SaveKeys screws = "du_screw";

static void takeLidOff(Screen& s, DiscLock& lock) {
    // Both screws must be out before the lid moves; one that is still "on" is enough for the
    // remark.
    if (s.is(screws[1], "on") || s.is(screws[2], "on"))
        return s.remark("I suspect whatever may be behind this hatch would allow me to open this door");
    s.play("open_hatch_02");
    // The pictures and hotspots of this screen ask for this value, so saving it takes the lid and
    // its button away, while uncover() tells the lock itself.
    s.save("du_lid", "off");
    lock.uncover();
    s.game.inventory->close();  // it would hide a part of the disc
}

static void turnScrew(Screen& s, int screw) {
    if (s.uses("item_screwdriver"))
        return s.remark("The screws have hex sockets, this screwdriver won't cut it");
    if (!s.uses("item_hexkey"))
        return s.remark("There has to be something nearby that I can use to unscrew this");
    s.save(screws[screw], "off");
    // 3 - screw is the other screw: 2 for 1, and 1 for 2. The hex key is used up with the second
    // screw, whichever that is; used up earlier, it would leave the lid stuck.
    if (s.is(screws[3 - screw], "off")) s.consume();
    s.game.sound.playSoundSequence(
        {screw == 1 ? SoundName("unscrew_02") : SoundName("unscrew_05"), "unscrew_03", "unscrew_04"}, 10ms,
        true);
}

static void loadScene205(Screen& s) {
    // Opened in either state of the lid. The lid's button keeps a reference to it, so that
    // takeLidOff can uncover the very lock on this screen.
    auto& disc = s.open<DiscLock>();
    if (s.is("du_lid", "off")) return;  // nothing left that takes items
    s.picture("lid").when("du_lid", "on");
    s.hotspot(
         "scene205LidButton", [&disc](Screen& lock) { takeLidOff(lock, disc); }, "scene205_lid")
        .when("du_lid", "on");
    for (int screw : {1, 2}) {
        // The number goes into the picture, the drop target and its area alike, and all of them
        // vanish when that screw is saved as "off".
        const std::string number = std::to_string(screw);
        s.picture("screw" + number).when(screws[screw], "on");
        s.dropTarget(
             "scene205Screw" + number + "Button", [screw](Screen& lock) { turnScrew(lock, screw); },
             "scene205_screw" + number)
            .when(screws[screw], "on");
    }
}

// --- Screen 219: behind the door

static void loadScene219(Screen& s) {
    s.background();
    // One handler for two areas, so both shelves answer alike.
    const auto shelves =
        says("Hazardous chemicals are lying about on these shelves. I'd best not stay longer than I need to",
             4400ms);
    s.hotspot("scene219Shelf1", shelves);
    s.hotspot("scene219Shelf2", shelves);
    s.hotspot("scene219Barrel",
              says("There's no label on this canister, but it must be something very dangerous"));
    s.thing("scene219Vanadium", "vanadium", "item_vanadium", "pick_up_glass_01",
            "It's a jar labelled \"Vanadium (V) Oxide\"", 3900ms);
}

Place chemicalStore() {
    // The numbers are those that go() and the names of the exits use, as in "scene218to205". A
    // screen has to be listed here to belong to this place.
    static constexpr Entry screens[] = {
        {195, closeUp<Calculator>}, {205, loadScene205}, {209, loadScene209}, {211, loadScene211},
        {212, loadScene212},        {213, loadScene213}, {214, loadScene214}, {216, loadScene216},
        {217, loadScene217},        {218, loadScene218}, {219, loadScene219}, {320, loadScene320},
    };
    return {screens, SoundName("PowerRoomAmbience")};
}

}  // namespace game
