// The telephonists' cabin: all the lines of the facility, the keys of the bulkhead, and a map that wears
// thin.
#include "game_screen/bulkhead.h"
#include "puzzles/bulkhead_keys.h"
#include "screens/places.h"

namespace game {

static void showMap(Screen& s) {
    // Shows "pages2" or "pages3" according to the sheet last turned to on screen 269. On sheet "1"
    // neither condition holds and the background alone is seen.
    for (const std::string page : {"2", "3"}) s.picture("pages" + page).when("cabinmappaper", page);
}

// --- Screen 163: from the door

static void loadScene163(Screen& s) {
    s.seen("act2_0_cabinseen");
    s.background();
    hearBulkheadAlarm(s);
    s.words("text2", "scene163_doorsign_");
    showMap(s);
    showBulkheadKeys(s);
    s.exit("scene163to144");
    s.hotspot(
        "scene163ControlConsole",
        says("Those buttons control the communication lines, which by the looks of it won't be online any "
             "time soon",
             4400ms));
    s.thing("scene163Broom", "broom", "item_broom", "PickUpGeneral",
            "A broom. Looking around, I doubt it's seen much use", 3900ms);
    s.lamps({.6});
}

// --- Screen 144: before the wall of telephones

static void loadScene144(Screen& s) {
    s.background();
    hearBulkheadAlarm(s);
    s.words("text2", "scene144_doorsign_");
    showMap(s);
    showBulkheadKeys(s);
    s.hotspot("scene144Telephone",
              says("Comm lines are down. A faint beeping is all that emanates from the telephones"));
    s.hotspot("scene144Console", says("Whatever the console may control, it isn't responsive"));
    s.exit("scene144to161");
    s.exit("scene144to269");
}

// --- Screen 269: the map, three sheets of ever thinner paper

static void turnTo(Screen& s, int page, SoundName sound) {
    // The lock lasts as long as the fade below. Together with unlessBusy on both hotspots, it
    // keeps a second click from turning a page halfway.
    s.lockFor(300ms);
    s.play(sound);
    s.save("cabinmappaper", page);
    // The comparison gives the target alpha as 0 or 1. Turning to 2 fades page2 in and page3 out;
    // turning to 1 fades both out. Sheet 1 needs no fade, as it lies at the bottom.
    for (int each : {2, 3}) s["page" + std::to_string(each)].fadeTo(each <= page, 300ms);
}

static void scene269PageForward(Screen& s) {
    // Returning matters: turnTo saves the new page at once, so falling through would let the next
    // test see "2" and turn two pages in one click.
    if (s.is("cabinmappaper", "1")) return turnTo(s, 2, "PaperPickup");
    if (s.is("cabinmappaper", "2")) return turnTo(s, 3, "PaperPickup2");
    s.remark("Judging by these pages, the source of the anomaly must be close");
}

static void scene269PageBack(Screen& s) {
    // There is no else, so the order counts. From "3" only the second test holds. With the two
    // lines swapped, "3" would become "2" and then "1" in a single click.
    if (s.is("cabinmappaper", "2")) turnTo(s, 1, "PaperPickup");
    if (s.is("cabinmappaper", "3")) turnTo(s, 2, "PaperPickup2");
}

// Each sheet lies over the one before.
static void loadScene269(Screen& s) {
    s.background();
    hearBulkheadAlarm(s);
    s.picture("page1");
    s.words("names", "scene269_names_");
    // Set through alpha rather than a condition, because turnTo fades these pictures itself. Page
    // 2 stays visible on sheet 3 too, covered by page 3.
    s.picture("page2").alpha = !s.is("cabinmappaper", "1");
    s.picture("page3").alpha = s.is("cabinmappaper", "3");
    showBulkheadKey(s, 0);
    s.hotspot("scene269PageForward", scene269PageForward).unlessBusy();
    s.hotspot("scene269PageBack", scene269PageBack).unlessBusy();
}

Place telephones() {
    // Screen 161 has no loader above; closeUp builds it from the BulkheadKeys puzzle.
    static constexpr Entry screens[] = {
        {144, loadScene144}, {161, closeUp<BulkheadKeys>}, {163, loadScene163}, {269, loadScene269}};
    return {screens, SoundName("RoomAmbience")};
}

}  // namespace game
