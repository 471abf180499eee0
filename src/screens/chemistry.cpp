// The chemistry laboratory: a fume hood, a balance, a burner, and a recipe that wants all of them.
#include "game_screen/game.h"
#include "puzzles/balance.h"
#include "puzzles/fire_cabinet.h"
#include "puzzles/flask_contents.h"
#include "puzzles/flask_stand.h"
#include "screens/molecules.h"
#include "screens/places.h"

namespace game {

// The flask as it stands there now: scene197_flask1_red. Nothing changes it while one looks from afar.
static void showFlask(Screen& s, std::string_view place, const std::string& picture = "flask") {
    // Asked once, while the screen loads. The flask has one saved value, so of several calls with
    // different places at most one adds a picture.
    if (s.is("flask", place)) s.picture(picture + "_" + std::string(flaskContents(s).word));
}

static auto burns(Screen& s) {
    // Returns a question and not an answer: the burner's state is read each time the condition is
    // asked, not when the picture is made.
    return [&s] { return s.is("bunsenburner", "on"); };
}

// From the door, lumps on the balance are only a spot of colour.
static auto any(Screen& s, bool (*lies)(const Screen&, int lump)) {
    // Takes the test as a function, so that tray and scale share one loop. Lumps count from 1 up
    // to and including lumps, and the first one found settles it.
    return [&s, lies] {
        for (int lump = 1; lump <= lumps; ++lump)
            if (lies(s, lump)) return true;
        return false;
    };
}

// --- Screen 197: as one enters

static void loadScene197(Screen& s) {
    s.seen("act2_1_chemicallabseen");
    s.background();
    s.picture("fumehood_open").when("fumehood", "open");
    showFlask(s, "placed_fumehood", "flask1");
    showFlask(s, "placed_burner", "flask2");
    s.picture("flask").when("flask", "no");
    s.picture("hose").when("hose", "placed");
    s.picture("flame").when(burns(s));
    s.picture("tray").when(any(s, lumpOnTray));
    s.picture("scale").when(any(s, lumpOnScale));
    s.words("text", "scene197_sign_");
    s.picture("firecabinet_open").when("firecabinet", "open");
    showFireLamps(s);
    s.lamps({.18, .12});
    s.exit("scene197to198");
    s.exit("scene197to201");
    s.hotspot("scene197Cabinet", [](Screen& room) { room.go(198); });
    // The flask can't be taken from here. The press leads to the balance on 208, where it can, and
    // this area is gone once it has been.
    s.hotspot("scene197Flask", [](Screen& room) { room.go(208); }).when("flask", "no");
    s.hotspot("scene197Scale", [](Screen& room) { room.go(208); });
    s.hotspot("scene197Still", says("I'd rather not mix what I can't name"));
    s.hotspot("scene197Knitting", says("Half a scarf. Some experiments took their time"));
}

// --- Screen 198: the hood, the fire cabinet and the shelves

static void scene198to199(Screen& s) {
    // The first press opens the hood and stays on this screen; the next one goes to it.
    if (s.is("fumehood", "open")) return s.go(199);
    s.save("fumehood", "open");
    s.play("hood_open_02");
    // Presses are held off for as long as the animation says it lasts. The sprite exists here,
    // since the loader adds it whenever the hood is closed.
    s.lockFor(s.sprite("fumehood_anim").play());
}

static void loadScene198(Screen& s) {
    s.background();
    // Either the still picture or the animation is added, never both. Hence "fumehood_anim" must
    // not be asked for on a screen that was loaded with the hood open.
    if (s.is("fumehood", "open"))
        s.picture("fumehood_open");
    else
        s.sprite("fumehood_anim", "scene198_fumehood_sheet", {Sequence::range(1, 12, 900ms)});
    showFlask(s, "placed_fumehood");
    s.picture("shelf").when("flask", "no");
    s.words("text", "scene198_sign_");
    s.picture("firecabinet_open").when("firecabinet", "open");
    // Seen when the cabinet is open and the bottle not yet taken; either change on screen 207 or
    // at the lock shows here.
    s.picture("ethanol").when("firecabinet", "open").when("ethanol", "no");
    showFireLamps(s);
    s.lamps({.18});
    s.hotspot("scene198to199", scene198to199).unlessBusy();
    s.exit("scene198to208");
    s.exit("scene198to207");
}

// --- Screen 201: the bench

static const Screen::Handler searchCupboards = says("Nothing much of use in these cabinets");

static void loadScene201(Screen& s) {
    s.background();
    s.picture("hose").when("hose", "placed");
    s.picture("slide").when("slide2", "no");
    s.picture("blue_light").when(burns(s));
    showFlask(s, "placed_burner");
    // Set playing while the screen loads, whether or not the burner is lit; the condition decides
    // if it is seen. The boiling below works the same way.
    s.sprite("flame_anim", "scene201_flameanim__sheet", {Sequence::range(1, 16, 1s, 0)})
        .when(burns(s))
        .play();
    s.sprite("boil_anim", "scene201_boilanim__sheet", {Sequence::range(1, 16, 2500ms, 0)})
        .when([&s] { return flaskBoils(s); })
        .play();
    s.lamps({.35});
    s.hotspot("scene201Cupboards", searchCupboards);
    s.exit("scene201to202");
    s.exit("scene201to204");
    s.exit("scene201to206");
}

// --- Screen 202: the recipe, which can be held near

static void loadScene202(Screen& s) {
    // The same molecule as in the remark on screen 203; the two calls have to agree on it.
    seeMolecule(s, inLaboratory);
    s.seen("act2_1_acidinstrseen");
    s.background();
    s.words("notepadbase", "scene202_base_");
    s.thing("scene202Slide", "slide2", "item_slide2", "PickUpVerySmall",
            "Picked up a microscope slide labelled \"Specimen II\"", 3400ms, "scene202_slide_far");
    s.paper("scene202Notepad", "notepad", "PaperPickup",
            "Instruction to make a corrosive agent, guess I'll try my hand at some chemistry");
    s.exit("scene202to203");  // also while the recipe is held
}

// --- Screen 203: a model of balls

static void loadScene203(Screen& s) {
    s.background();
    s.words("text", "scene203_text_");
    s.hotspot("scene203Molecule", remarkOnMolecule(inLaboratory));
}

// --- Screen 206: four photographs, each of which can be held near

static void loadScene206(Screen& s) {
    s.seen("act2_1_corkboardseen");
    s.background();
    for (const std::string number : {"1", "2", "3", "4"}) {
        // Drawn once for each photograph when the screen loads, with even chances, so a photograph
        // keeps its sound until the next visit.
        const bool rustles = s.game.stage.random(0, 1) < .5;
        s.paper("scene206TapImage" + number, "image" + number,
                rustles ? SoundName("pick_up_paper") : SoundName("PaperPickup"), "A picture of some cells");
    }
}

// --- Screen 207: the fire cabinet

static const Screen::Handler leaveChemicals = says("Various nondescript chemicals, best left where they are");

static void scene207Base(Screen& s) {
    // Serves both states of the cabinet. Closed, it says what this is; open, it speaks up once the
    // ethanol is gone. While the bottle still stands there, a press beside it is passed over in
    // silence.
    if (!s.is("firecabinet", "open"))
        s.remark("A fire cabinet, for storing flammable chemicals");
    else if (!s.is("ethanol", "no"))
        leaveChemicals(s);
}

static void loadScene207(Screen& s) {
    // Chosen while loading, so the closed and the open cabinet are in effect two screens. The way
    // to its lock on 225 exists just in the closed one, and the bottle just in the open one.
    if (s.is("firecabinet", "open")) {
        s.background("scene207_open");
        s.hotspot("scene207Base", scene207Base);
        s.hotspot("scene207Bottles", leaveChemicals);  // on the other shelves
        s.thing("scene207Ethanol", "ethanol", "item_ethanol", "PickUpBox", "Picked up a bottle of ethanol",
                3800ms);
    } else {
        s.background("scene207_closed");
        s.words("text", "scene207_sign_");
        showFireLamps(s);
        s.hotspot("scene207Base", scene207Base);
        s.exit("scene207to225");
        s.hotspot("scene207List", says("Only lists and notes. There's no code among them"));
        s.hotspot("scene207Sand", says("Sand against fire. Not a grain is missing"));
    }
    // Belongs to both states, and so stands after the branch.
    s.picture("fumehood_open").when("fumehood", "open");
}

// --- Screen 208: the balance, under shelves of brown glass

static void loadScene208(Screen& s) {
    s.background();
    for (int lump = 1; lump <= lumps; ++lump) {
        const auto number = std::to_string(lump);
        // The lump is captured by value, because the loop has moved on by the time the condition
        // is asked. Each lump has a picture for the scale and one for the tray, and its place
        // decides which is seen.
        s.picture("scalepiece" + number).when([&s, lump] { return lumpOnScale(s, lump); });
        s.picture("traypiece" + number).when([&s, lump] { return lumpOnTray(s, lump); });
    }
    // This object is gone when the loader returns, so nothing may hold on to it.
    const Readout weight(s);
    const auto shelves = says("This must be where the chemistry experiments took place");
    s.hotspot("scene208Shelf1", shelves);
    s.hotspot("scene208Shelf2", shelves);
    s.hotspot("scene208Cupboards", searchCupboards);
    s.thing("scene208Flask", "flask", "item_flask", "pick_up_glass_01", "Picked up a large flask");
    s.lamps({.26});
    s.exit("scene208to190");
}

// --- Screens 190 and 225: the balance and the cabinet's lock

// --- Screens 199 and 204: where acid is made

Place chemistry() {
    // Four of these numbers, 190, 199, 204 and 225, open a puzzle through closeUp and have no
    // loader function above.
    static constexpr Entry screens[] = {
        {190, closeUp<Balance>}, {197, loadScene197}, {198, loadScene198}, {199, closeUp<FumeHood>},
        {201, loadScene201},     {202, loadScene202}, {203, loadScene203}, {204, closeUp<Burner>},
        {206, loadScene206},     {207, loadScene207}, {208, loadScene208}, {225, closeUp<FireCabinet>},
    };
    return {screens, SoundName("PowerRoomAmbience")};
}

}  // namespace game
