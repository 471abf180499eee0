// Office 1 behind the broken wall: the teacher's desk with its lock, a poster, and the dumbwaiter.
#include "puzzles/desk_dials.h"
#include "screens/dumbwaiter.h"
#include "screens/places.h"

namespace game {

// Shared by screens 82, 84, 86 and 87. It covers dw_status alone; the lid of the panel has its own
// key, dw_lid_floor1, and each of those screens draws it for itself.
static void showDumbwaiter(Screen& s) {
    s.picture("dw").when("dw_status", "locked");  // its doors; later it hangs a floor higher
}

// --- Screen 82: through the wall

static void loadScene82(Screen& s) {
    s.background();
    s.picture("desk_open").when("officedeskpuzzle", "solved");
    // The bag needs an open desk and must not have been taken yet; bag3 leaves "no" when it is
    // picked up on screen 83.
    s.picture("bag").when("officedeskpuzzle", "solved").when("bag3", "no");
    showDumbwaiter(s);
    s.picture("dw_open").when("dw_lid_floor1", "open");
    // The dials are drawn only while the lock still counts. Their close-up is screen 60, reached
    // by way of screens 318 and 83.
    if (s.is("officedeskpuzzle", "unsolved")) DeskDials::show(s);
    s.lamps({.46, .5, .5});
    s.exit("scene82to84");
    s.exit("scene82to318");
    s.hotspot("scene82Index", says("Only lists and notes. There's no code among them"));
    s.hotspot("scene82Globe", says("A globe. This place isn't on it", 3000ms));
}

// --- Screens 318 and 319: the desk and the note on it

static void scene318Computer(Screen& s) {
    s.remark("I doubt I'll have any luck fixing the computer any time soon", 3900ms);
}

static void loadScene318(Screen& s) {
    s.background();
    s.words("text", "scene318_text_");
    // Here everything but "unsolved" counts as open, while screen 82 asks for "solved". With these
    // two values both tests agree; a third one would open the drawer here but not there.
    s.picture("drawer_open").whenNot("officedeskpuzzle", "unsolved");
    s.picture("bag").whenNot("officedeskpuzzle", "unsolved").when("bag3", "no");
    if (s.is("officedeskpuzzle", "unsolved")) DeskDials::show(s);
    s.lamps({.25});
    s.hotspot("scene318Computer", scene318Computer);
    s.exit("scene318to319");
    s.exit("scene318to83");
}

// The second page lies over the first, seen or not.
static void scene319Page1(Screen& s) { s.turnPage("page2", false, "PaperPickup"); }
static void scene319Page2(Screen& s) { s.turnPage("page2", true, "pageTurn"); }

static void loadScene319(Screen& s) {
    s.background("scene319_page1", "page1");
    s.words("page1_text", "scene319_page1_");
    // Both pages are loaded at once, and the second starts invisible, so one begins with page 1.
    // Its words are a separate picture and need their own alpha of 0, or they would show over the
    // first page.
    s.background("scene319_page2", "page2").alpha = 0;
    s.words("page2_text", "scene319_page2_").alpha = 0;
    // Neither page answers while a page is still turning, so two turns cannot overlap.
    s.hotspot("scene319Page1", scene319Page1).unlessBusy();
    s.hotspot("scene319Page2", scene319Page2).unlessBusy();
}

// --- Screens 83 and 60: the cupboard of the desk and its lock

static void loadScene83(Screen& s) {
    // The two branches share no hotspot. While the lock holds there is the dials' picture, the
    // door's remark and the way to screen 60; once it is solved only the bag remains, and the
    // close-up can no longer be entered from here.
    if (s.is("officedeskpuzzle", "solved")) {
        s.background("scene83_open");
        // The key bag3 is the one screens 82 and 318 test, so taking the bag here removes it from
        // both of those views.
        s.thing("scene83Bag", "bag3", "item_bag3", "PickUpBag2", "Picked up a bag", 3500ms, "scene83_bag");
    } else {
        s.background("scene83_closed");
        DeskDials::show(s);
        s.hotspot("scene83Door", says("It won't open"));
        s.exit("scene83to60");
    }
}

// --- Screens 84 and 85: the back of the office and its poster

static void scene84Door(Screen& s) { readsAloud(s, "The door's labelled \"Office 1\""); }

static void loadScene84(Screen& s) {
    s.background();
    showDumbwaiter(s);
    s.picture("dw_open").when("dw_lid_floor1", "open");
    s.words("door", "scene84_door_");
    s.words("text", "scene84_poster_");
    s.lamps({.65, .42, .7});
    s.hotspot("scene84Floor", says("This place once functioned as an office before being ransacked"));
    s.hotspot("scene84Door", scene84Door);
    s.exit("scene84to85");
    s.exit("scene84to86");
}

static void scene85Title(Screen& s) { readsAloud(s, "The poster reads \"Change Your Perspective\""); }

static void loadScene85(Screen& s) {
    // One look at the poster marks both keys, whichever of them is asked for later.
    s.seen("act1_3_posterseen");
    s.seen("act1_2_posterseen");
    s.background();
    s.words("door", "scene85_door_");
    s.words("poster", "scene85_poster_");
    s.hotspot("scene85Poster", says("Why does this poster look so familiar..."));
    s.hotspot("scene85Title", scene85Title);
}

// --- Screens 86 and 87: the dumbwaiter

static void loadScene86(Screen& s) {
    s.background("scene86_closed");
    s.picture("open").when("dw_lid_floor1", "open");
    showDumbwaiter(s);
    s.hotspot("scene86BrokenWire", says("The wire's damaged, almost as if it were cut deliberately"));
    s.exit("scene86to87");
    s.exit("scene86to88");
    // This sheet belongs to the lid on screen 88, one exit away, and is announced here ahead of
    // time. The name must stay the same as the one loadScene88 hands to addPanelLid.
    s.expect("scene88_imgsheet_sheet");
}

static void loadScene87(Screen& s) {
    s.background();
    s.picture("open").when("dw_lid_floor1", "open");
    showDumbwaiter(s);
    // The remark belongs to the shut doors, so it has the same condition as their picture in
    // showDumbwaiter and disappears with them.
    s.hotspot("scene87DW", says("Must be a dumbwaiter, however I can't seem to get it open"))
        .when("dw_status", "locked");
}

// --- Screen 88: its panel. The lid swings over the call buttons.

static void scene88Handle(Screen& s) {
    swingPanelLid(s, "dw_lid_floor1", "open", "open_locker_door_02", 120ms);
}
// In spite of its name this closes the lid. It is what one presses on a lid that stands open, the
// counterpart of scene88Handle.
static void scene88DoorOpen(Screen& s) {
    swingPanelLid(s, "dw_lid_floor1", "closed", "close_locker_door_01", 280ms);
}

static void loadScene88(Screen& s) {
    s.seen("act1_2_dumbwaiterseen");
    s.background();
    addPanelLid(s, "dw_lid_floor1", "scene88_imgsheet_sheet");

    // One answer serves both lights.
    const auto dead = says("The buttons won't work without power");
    // The lid's key splits the hotspots into two sets: closed, the two lights and the handle
    // answer; open, the lid itself and the panel beneath it. All five wait while the screen is
    // busy, so nothing can be pressed in the middle of a swing.
    s.hotspot("scene88GreenLight", dead).when("dw_lid_floor1", "closed").unlessBusy();
    s.hotspot("scene88RedLight", dead).when("dw_lid_floor1", "closed").unlessBusy();
    s.hotspot("scene88Handle", scene88Handle).when("dw_lid_floor1", "closed").unlessBusy();
    s.hotspot("scene88DoorOpen", scene88DoorOpen).when("dw_lid_floor1", "open").unlessBusy();
    s.hotspot("scene88Puzzle", says("Unfortunately, I won't be able to get this working without power"))
        .when("dw_lid_floor1", "open")
        .unlessBusy();
}

Place office() {
    // Screen 60 is the close-up of DeskDials, the same class whose show() draws the lock on
    // screens 82, 83 and 318.
    static constexpr Entry screens[] = {
        {60, closeUp<DeskDials>}, {82, loadScene82},   {83, loadScene83}, {84, loadScene84},
        {85, loadScene85},        {86, loadScene86},   {87, loadScene87}, {88, loadScene88},
        {318, loadScene318},      {319, loadScene319},
    };
    return {screens, SoundName("RoomAmbience")};
}

}  // namespace game
