// The security room: clocks that lack current, and the console that drives the bags through the scanner.
#include "puzzles/bag_belt.h"
#include "puzzles/world_clocks.h"
#include "screens/places.h"

namespace game {

// What is seen of the far wall from anywhere in the room.
static void showFarWall(Screen& s) {
    // The background is set in here, so the loaders of 76, 77 and 78, which call this first, have
    // no background call of their own.
    s.background();
    s.picture("extensioncable").when("extensioncord", "placed");
    showWorldClocks(s);
}

static void showConsole(Screen& s) {
    s.picture("puzzledial").when("coloredpuzzledial", "no");
    // The console is drawn from the state that BagBelt::saved reads for this screen, and the
    // result isn't kept.
    ScannerScreen(s, BagBelt::saved(s));
}

static const Screen::Handler cupboards = says("Nothing useful in those cabinets");

// It lies below the clocks.
static void layScraper(Screen& s, std::string_view name) {
    // Screens 77 and 78 each pass their own spot but share the key "scraper", so both show one and
    // the same thing.
    s.thing(name, "scraper", "item_scraper", "PickUpNotepad",
            "A scraper, what's this doing in a security room?", 3500ms);
}

// --- Screen 76: as one enters

static void loadScene76(Screen& s) {
    s.seen("act1_2_securityseen");
    showFarWall(s);
    showConsole(s);
    // Only a picture here. The spot for taking it is laid in 77 and 78, and this picture goes by
    // the same key.
    s.picture("scraper").when("scraper", "no");
    s.exit("scene76to77");
    s.hotspot(
        "scene76Notes",
        says("General notes about security and protocols to be authorized should a crisis happen", 4100ms));
    s.thing("scene76Bag", "bag2", "item_bag2", "PickUpBag", "Picked up a bag", 3500ms, "scene76_bag");
    s.lamps({.35, .38, .38});
}

// --- Screen 77: before the far wall

static void loadScene77(Screen& s) {
    showFarWall(s);
    showConsole(s);
    s.exit("scene77to78");
    s.exit("scene77to40");
    for (const char* spot : {"scene77Cupboards", "scene77ConsoleDoors"}) s.hotspot(spot, cupboards);
    s.hotspot("scene77Blinds", says("Don't think going through the window is an option"));
    s.hotspot("scene77Phone", says("Not even a dial tone"));
    layScraper(s, "scene77Scraper");
    s.lamps({.35});
}

// --- Screen 78: the clocks

static void useCable(Screen& s) {
    if (!s.uses("item_extensioncable")) return s.needs("The plug doesn't reach the socket", 3000ms);
    s.consume();
    // The key says cord while the item and the picture say cable. showFarWall and useClock test
    // this key for "placed".
    s.save("extensioncord", "placed");
    s.play("PlaceSmall");
}

// The order of the tests matters: once the cable is placed, the clocks only get their remark, and
// without the cable in use the player merely wonders. Otherwise useCable takes over. It tests the
// item again because socket and plug call it directly.
static void useClock(Screen& s) {
    if (s.is("extensioncord", "placed"))
        return s.remark("Different times from places around the world", 3800ms);
    if (!s.uses("item_extensioncable")) return s.remark("I'm not sure what this could be", 3800ms);
    useCable(s);
}

static void loadScene78(Screen& s) {
    showFarWall(s);
    for (const char* clock : {"scene78Clock1", "scene78Clock2", "scene78Clock3", "scene78Clock4"})
        s.dropTarget(clock, useClock);
    s.hotspot("scene78Cupboards", cupboards);
    // Both ends drop out once the cable is placed, while the clocks above stay targets and change
    // their answer.
    for (const char* end : {"scene78Socket", "scene78Plug"})
        s.dropTarget(end, useCable).whenNot("extensioncord", "placed");
    layScraper(s, "scene78Scraper");
}

// --- Screen 40: the belt's console

Place securityRoom() {
    // The table is static, so it stays valid after this function returns, however Place holds on
    // to it.
    static constexpr Entry screens[] = {
        {40, closeUp<BeltControls>}, {76, loadScene76}, {77, loadScene77}, {78, loadScene78}};
    return {screens, SoundName("PowerRoomAmbience")};
}

}  // namespace game
