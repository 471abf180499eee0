// The server room of the laboratories: the desk with the curve, the network's slot, eight lights, and the
// computer.
#include "game_screen/lights.h"
#include "puzzles/lab_computer.h"
#include "screens/places.h"

namespace game {

// --- The network's card, also as it is seen from afar

static void showNetwork(Screen& s) {
    // Green and red test the same value in opposite ways, so one of them shows at a time. The
    // broken card has a key of its own: red can mean a broken card in the slot or an empty slot.
    s.picture("greenlight").when("networkcard", "placed");
    s.picture("redlight").whenNot("networkcard", "placed");
    s.picture("networkcard_fixed").when("networkcard", "placed");
    s.picture("networkcard_broken").when("networkcardbroken", "in");
}

// --- Screen 221: as one enters

static void loadScene221(Screen& s) {
    s.background();
    showNetwork(s);
    s.picture("lighterfluid").when("lighterfluid", "no");
    s.words("text", "scene221_text_");
    s.lamps({.31, .3, .26});
    s.hotspot("scene221Reel", says("It got as far as its tape allowed. I know the feeling", 3600ms));
    s.exit("scene221to226");
    s.exit("scene221to222");
    s.hotspot("scene221Cup", says("The cup is still full. Somebody meant to come right back"));
    s.exit("scene221to223");
}

// --- Screen 222: the desk

static const Screen::Handler seeBurntPhoto =
    says("A group photo, burnt just where the door's number must have been");

static void loadScene222(Screen& s) {
    s.seen("act2_1_blueprintseen");
    s.background();
    s.hotspot("scene222Blueprint", says("A blueprint of... who knows what"));
    s.hotspot("scene222Photo", seeBurntPhoto);
    s.hotspot("scene222Books",
              says("Textbooks on computers and signal processing. Not exactly light reading"));
    s.thing("scene222LighterFluid", "lighterfluid", "item_lighterfluid", "PickUpNotepad",
            "A container of lighter fluid");
}

// --- Screens 223 and 224: the network

static void loadScene223(Screen& s) {
    s.background();
    showNetwork(s);
    s.words("text", "scene223_text_");
    s.lamps({.31, .9, .9, .9});
    const auto servers = says("These servers look ancient. I'm surprised they're still running");
    s.hotspot("scene223Servers", servers, "scene223Servers1");
    s.hotspot("scene223Servers", servers, "scene223Servers2");
    s.exit("scene223to224");
    // With the card placed, 224 opens with this sheet in view at its last frame. Without it, the
    // sprite there starts at alpha 0, so the sheet isn't seen at once.
    if (s.is("networkcard", "placed")) s.expect("scene224_card_sheet");
}

// The bool becomes an alpha of 0 or 1: works = true gives red 0 and green 1. Both pictures must
// exist before this is called, since they are looked up by name.
static void showLight(Screen& s, bool works) {
    s["redlight"].alpha = !works;
    s["greenlight"].alpha = works;
}

// Needs the sprite "anim" that loadScene224 makes. Fade and frames run side by side, as neither is
// awaited.
static Script insertCard(Screen& s) {
    auto& card = s.sprite("anim");
    card.fadeTo(1, 150ms);
    card.play();
    s.play("PickUpSmall_disk", 300ms);
    // The frames take 600 ms, so the light changes 100 ms after the card has come to rest.
    co_await 700ms;
    showLight(s, true);
}

// The broken card is tested first, so it has to come out before a new one can go in, even if the
// new one is already in hand. That takes two uses of the slot: the first saves "out", the second
// finds the item and places it. Another item used on the empty slot gets no remark here.
static void scene224CardSlot(Screen& s) {
    if (s.is("networkcardbroken", "in")) {
        s.save("networkcardbroken", "out");
        s.play("PickUpBolts");
        s.after(500ms, [&s] { s.remark("The network card's defective, I'll discard it", 3800ms); });
    } else if (s.is("networkcard", "placed")) {
        s.remark("The new network card fits in place, whether it will work is another story");
    } else if (s.uses("item_networkcard")) {
        s.consume();
        // Saved before the script starts, so the card counts as placed even while it is still
        // sliding in.
        s.save("networkcard", "placed");
        s.perform(insertCard(s));
    } else if (!s.usesItem()) {
        s.remark("I'll need a new network card");
    }
}

static void loadScene224(Screen& s) {
    const bool works = s.is("networkcard", "placed");
    s.background();
    auto& card = s.sprite("anim", "scene224_card_sheet", {Sequence::range(1, 12, 600ms)});
    // Alpha is 0 until insertCard fades the sprite in. A card that was placed earlier shows at
    // once, and frame 12 is the last of its sequence.
    card.alpha = works;
    if (works) card.showFrame(12);
    // Unlike in showNetwork, the two lights carry no condition on the save. It changes before the
    // card is seated, and the light should only follow when insertCard calls showLight.
    s.picture("redlight");
    s.picture("greenlight");
    showLight(s, works);
    s.picture("networkcard_broken").when("networkcardbroken", "in");
    s.dropTarget("scene224CardSlot", scene224CardSlot);
    s.words("text", "scene224_text_");
}

// --- Screens 226 and 227: eight lights, one after another, as keys that are pressed

static void showQuads(Screen& s, double bright) {
    constexpr double dim = .15;  // so that the order shows
    std::vector<std::string> row;
    // The names run from quad1 to quad8, and their order in the row is the order handed to chase.
    // Each picture is made before chase starts, because chase knows them only by name.
    for (int i = 1; i <= 8; ++i) {
        row.push_back("quad" + std::to_string(i));
        s.picture(row.back()).alpha = dim;
    }
    s.run(chase(s, row, 200ms, 1600ms, dim, bright));
}

static void addFan(Screen& s, const std::string& sheet) {
    s.sprite("fan_anim", sheet, {Sequence::range(1, 5, 150ms, 0)}).play();
}

static void loadScene226(Screen& s) {
    s.background();
    addFan(s, "scene226_fan_sheet");
    // The same eight lights as in 227, a little less bright here (.86 against .95). Both screens
    // share the dim value, so the order can be read in either.
    showQuads(s, .86);
    s.lamps({.36, .3, .75, .75, .75});
    s.exit("scene226to227");
    s.exit("scene226to228");
}

static void loadScene227(Screen& s) {
    s.seen("act2_1_serverclueseen");
    s.background();
    addFan(s, "scene227_fan_sheet");
    showQuads(s, .95);
    s.hotspot("scene227Quads", says("That's a strange pattern to have on a server rack"));
}

// --- Screens 228 and 229: the coolers and the computer

static void loadScene228(Screen& s) {
    s.background();
    // 23 frames in 1000 ms and 15 in 600 ms: the fans have different lengths and don't turn in
    // step.
    s.sprite("fan1_anim", "scene228_fan1_sheet", {Sequence::range(1, 23, 1000ms, 0)}).play();
    s.sprite("fan2_anim", "scene228_fan2_sheet", {Sequence::range(1, 15, 600ms, 0)}).play();
    s.lamps({.99, .99});
    s.hotspot("scene228Harbour",
              says("A harbor, all crosses and dots. Even the machine was homesick", 3800ms));
    s.exit("scene228to229");
}

static void loadScene229(Screen& s) {
    s.seen("act2_1_computerseen");
    // This screen has a loader instead of a bare closeUp entry because it also marks the computer
    // as seen and adds the photo, which gives the same answer as the one on the desk in 222.
    s.open<LabComputer>();
    s.hotspot("scene229Photo", seeBurntPhoto);
}

Place servers() {
    static constexpr Entry screens[] = {
        {221, loadScene221}, {222, loadScene222}, {223, loadScene223}, {224, loadScene224},
        {226, loadScene226}, {227, loadScene227}, {228, loadScene228}, {229, loadScene229},
    };
    return {screens, SoundName("ServerRoomAmbience")};
}

}  // namespace game
