// The medical wing: a reception, a hall and the ward, where Pavo was kept ill so that he would not die.
#include "puzzles/document.h"
#include "puzzles/light_box.h"
#include "screens/places.h"

namespace game {

// --- The x-ray films, which hang on the light box (275) where they were left

static void showFilms(Screen& s) {
    // These are the films' centres, as parts of the box's width. Half a film's width is taken off
    // to get the left edge: film 1 starts at .155 - .111 = .044, and film 4 ends at .85 + .111 =
    // .961, so all four stay inside the box.
    constexpr double painted[] = {.155, .62, .39, .85};       // in the right order
    constexpr double width = .222, top = .125, height = .61;  // of a film, in parts of the box
    const Box box = s.placeOf("lightbox");
    for (int film = 1; film <= 4; ++film) {
        // Its picture also holds its glow and what mirrors it: only the film itself may be moved.
        const Box paintedAt = box.at({painted[film - 1] - width / 2, top, width, height});
        // Each film gets a clipping window of its own. The window goes where the film hangs now,
        // while the picture inside is shifted back by where the film was painted, so that the
        // film's corner meets the window's corner. If film 1 hangs at .62, its window starts at
        // .62 - .111 = .509 of the box, and the film painted at .044 shows there.
        auto& window = s.group.add<stage::Group>();
        window.place(box.at({filmPlace(s, film) - width / 2, top, width, height}));
        window.clips = true;
        // On screen 243, film 2 is "scene243_film2". A screen that calls showFilms therefore needs
        // a picture and a place for each of the four films, besides a place called "lightbox".
        const std::string name = "scene" + std::to_string(s.number) + "_film" + std::to_string(film);
        auto& shown = window.add<SeenPicture>(s, s.file(name), s.placeOf(name));
        shown.x -= paintedAt.left, shown.y -= paintedAt.top;
        // Films 1 and 2 hang here from the start; 3 and 4 show only once the images from the
        // filing cabinet are placed.
        if (film > 2) shown.when("xrayimages", "placed");
    }
}

// --- Screen 239: the reception, and a view through the whole wing

// The observation room's window, once its door is open. Of its pictures only what lies within the doorway
// belongs here.
static void showFarWindow(Screen& s, const std::string& door) {
    // Asked once, while the screen is built: with the door shut, neither the group nor its
    // pictures are added.
    if (!s.is("act2_2_obsdoor", "open")) return;
    const Box box = s.placeOf(door);
    auto& doorway = s.group.add<stage::Group>();
    doorway.place(box);
    doorway.clips = true;
    for (const std::string state : {"sprayed", "clean"}) {
        const std::string name = "scene" + std::to_string(s.number) + "_window_" + state;
        auto& shown = doorway.add<SeenPicture>(s, s.file(name), s.placeOf(name));
        // Places are measured on the screen, but a child of the group counts from the group's
        // corner. With a doorway at x 700, a picture placed at 650 ends up at -50, and its first
        // 50 units are cut off.
        shown.x -= box.left, shown.y -= box.top;
        // At most one of the two pictures shows. While the window is neither "sprayed" nor
        // "clean", both stay hidden and the open door's own picture is what one sees.
        shown.when("act2_2_window", state);
    }
}

static void loadScene239(Screen& s) {
    s.seen("act2_2_medinsideseen");
    s.background();
    s.words("sign", "scene239_sign_");
    s.picture("filingcabinetopen").when("act2_2_filingcabinet", "open");
    s.picture("door_open").when("act2_2_obsdoor", "open");
    // Comes after door_open, so that the view lies over the picture of the open door.
    showFarWindow(s, "doorway");
    s.picture("flashlight").when("flashlight", "no");
    showFilms(s);
    s.lamps({.35, .3});
    s.exit("scene239to240");
    s.exit("scene239to242");
    s.hotspot("scene239Board", says("How to tie a sling, how to sew a mitten. Nothing I need right now"));
}

// --- Screen 240: the front desk and the filing cabinet

static void scene240to268(Screen& s) { s.go(s.is("act2_2_filingcabinet", "open") ? 241 : 268); }

static void loadScene240(Screen& s) {
    s.background();
    s.picture("filingcabinet_open").when("act2_2_filingcabinet", "open");
    s.picture("films").when("act2_2_filingcabinet", "open").when("xrayimages", "no");
    s.hotspot("scene240to268", scene240to268);
    // The pulled-out drawer is a second place to tap for the same handler. It reacts only while
    // the cabinet is open, so from here the handler always picks 241, never 268.
    s.hotspot("scene240to268", scene240to268, "scene240Drawer").when("act2_2_filingcabinet", "open");
    for (const auto files : {"scene240Files", "scene240Drawers"})
        s.hotspot(files, says("Patient files and medical reports. Nothing that reveals what happened here"));
    s.hotspot("scene240DeskDrawer", says("It won't open"));
    s.hotspot("scene240Form", says("A form, half filled in. The rest no longer mattered"));
    s.hotspot("scene240Flowers", says("Flowers for a patient. They never got past this desk"));
    s.hotspot("scene240Stethoscope", says("In this silence I hear my heart without a stethoscope", 3400ms));
    // says would only speak; this handler exists so that the bell's click comes along with the
    // remark.
    s.hotspot("scene240Bell", [](Screen& s) {
        s.play("metal_tick_01");
        s.remark("One dull click. The clapper's been taken out of this bell", 3600ms);
    });
    s.thing("scene240Flashlight", "flashlight", "item_flashlightoff", "PickUpNotepad",
            "Found a flashlight, however it doesn't have any batteries", 4200ms);
    s.lamps({.35});
}

// --- Screen 241: the drawer, with two films and a note that can be held near

static void loadScene241(Screen& s) {
    s.background();
    s.thing("scene241XrayImages", "xrayimages", "item_xrayimages", "PaperPickup2",
            "Picked up a couple of x-ray images");
    s.paper("scene241Sticky", "note", "paper_leaflet_01",
            "I have no idea what these terms mean. Luckily, somebody drew them", 3400ms,
            "act2_2_medicalreportseen");
}

// --- Screen 242: the hall

static void scene242to244(Screen& s) { s.go(s.is("act2_2_obsdoor", "open") ? 256 : 244); }

static void loadScene242(Screen& s) {
    s.background();
    s.words("sign", "scene242_sign_");
    s.picture("pipes", "scene242_pipes_colored");
    s.picture("door_open").when("act2_2_obsdoor", "open");
    // No separate place marks the doorway on this screen: the area one taps to go through also
    // serves as the frame that clips the view.
    showFarWindow(s, "scene242to244");
    s.picture("medcabinet_open").when("act2_2_medcabinet", "open");
    showFilms(s);
    s.lamps({.4, .3});
    s.exit("scene242to243");
    // A hotspot with a handler, not a plain exit, because the target depends on the door: 256 once
    // the observation room is open, 244 before.
    s.hotspot("scene242to244", scene242to244);
    s.exit("scene242to245");
    s.hotspot("scene242Wheelchair", says("An empty wheelchair. Whoever sat in it left on foot"));
}

// --- Screen 245: pipes that go down to the cellar

static void loadScene245(Screen& s) {
    s.background();
    s.hotspot("scene245Pipes",
              says("Some piping. Below the grating in the floor, another room is faintly visible", 4100ms));
    s.hotspot("scene245Papers",
              says("A fever curve, and a mouse with its cheese. Nothing about the pipes", 3600ms));
    s.hotspot("scene245Pills", says("Pills all round a grating. Somebody never swallowed theirs", 3600ms));
    s.hotspot("scene245Dish", says("Still half full. There wasn't time for the rest"));
}

// --- Screen 243: the ward

static void addCupboard(Screen& s) {
    // The place's name follows the screen's number, such as "scene243Cupboard", so a screen that
    // calls this needs a place named that way.
    s.hotspot("scene" + std::to_string(s.number) + "Cupboard",
              says("Clean sheets, neatly folded. There's nobody left to sleep in them", 3600ms));
}

static void loadScene243(Screen& s) {
    s.background();
    s.picture("cabinet_open").when("act2_2_medcabinet", "open");
    showFilms(s);
    s.lamps({.3, .4});
    s.hotspot("scene243Collapse", says("More destruction, as if this facility was built to fall apart"));
    s.exit("scene243to246");
    s.door("scene243to251", "Metal_Door_Open_4");
    s.hotspot("scene243Stretcher", says("Leather straps. Whoever lay here wanted to get up"));
    s.exit("scene243to249");
    addCupboard(s);
}

// --- Screen 246: the light box and the medicine cabinet

static void loadScene246(Screen& s) {
    // The closed picture is always there and the open one covers it, so only the upper one needs a
    // condition.
    s.background("scene246_closed");
    s.background("scene246_open").when("act2_2_medcabinet", "open");
    // Both conditions must hold: the cabinet is open and the bottle has not been taken. The slide
    // below follows the same rule with its own key.
    s.picture("spraybottle").when("act2_2_medcabinet", "open").when("spraybottle", "no");
    s.picture("projslide").when("act2_2_medcabinet", "open").when("projslide2", "no");
    showFilms(s);
    s.hotspot("scene246Fever",
              says("The same fever, week after week. The last sheet has had enough", 3800ms));
    s.exit("scene246to247");
    s.exit("scene246to275");
    addCupboard(s);
}

// --- Screen 247: the medicine cabinet

static void loadScene247(Screen& s) {
    // Nothing on this screen changes the cabinet's state, so it is enough to choose once, on
    // loading. The things inside are added only in the open branch, and the way to 270 only in the
    // closed one, so neither needs a condition on the cabinet.
    if (s.is("act2_2_medcabinet", "open")) {
        s.background("scene247_open");
        s.hotspot("scene247Cabinet", says("Standard-issue medical supplies"));
        s.thing("scene247SprayBottle", "spraybottle", "item_spraybottle", "PickupSmall",
                "Picked up a spray bottle of industrial strength cleaning solution", 3900ms);
        // After the bottle, whose shadow is painted where the slide stands
        s.thing("scene247Slide", "projslide2", "item_projslide2", "PickUpCard", "Picked up a projector slide",
                3400ms, "scene247_projslide");
    } else {
        s.background("scene247_closed");
        s.hotspot("scene247Cabinet",
                  says("A medical cabinet, securely locked and strengthened with wired glass"));
        s.exit("scene247to270");
    }
}

// --- Screen 249: Pavo's bed

static void loadScene249(Screen& s) {
    s.background();
    // Only seen from here; the slide itself is taken on screen 271, which saves the same key, and
    // then it is gone from this view too.
    s.picture("projslide").when("projslide1", "no");
    s.lamps({.32});
    s.hotspot("scene249Bed", says("Whatever happened here can't have been good"));
    s.hotspot("scene249Cup", says("It's still falling"));
    // The name holds no target as "scene249to250" does, so the handler names screen 271 itself.
    s.hotspot("scene249Clipboard", [](Screen& s) { s.go(271); });
    s.hotspot("scene249Drawings",
              says("A bear with a fever, and a hen made of a hand. Get well soon", 3600ms));
    s.hotspot("scene249Drawer", says("It won't open"));
    s.exit("scene249to250");
    s.hotspot("scene249Photo", says("She's smiling. Nobody had told her how long it would take", 3600ms));
    s.hotspot("scene249Thermometer", says("The thermometer still shows a fever. Nobody shook it down"));
}

// --- Screens 250 and 271: his letter, and the surgeon's report

static void loadScene250(Screen& s) { s.open<Document>(1678. / 1542); }

static void loadScene271(Screen& s) {
    s.background();
    s.words("report", "scene271_");
    s.hotspot("scene271Paper",
              says("A doctor's report, describing the grisly details of a medical procedure"));
    s.hotspot("scene271Stethoscope", says("In this silence I hear my heart without a stethoscope", 3400ms));
    s.hotspot("scene271Syringe", says("Still half full. There wasn't time for the rest"));
    s.hotspot("scene271Pen", says("The ink on its nib is still wet"));
    // The save key is projslide1 but the picture ends in projslide, so the picture's name is
    // passed as well. Screen 247 does the same for projslide2.
    s.thing("scene271ProjSlide", "projslide1", "item_projslide1", "PickUpCard", "Picked up a projector slide",
            3500ms, "scene271_projslide");
}

Place ward() {
    // The number ties a loader to the exits and go calls that name it, so a new screen needs a
    // line here besides its loader.
    static constexpr Entry screens[] = {
        {239, loadScene239}, {240, loadScene240}, {241, loadScene241}, {242, loadScene242},
        {243, loadScene243}, {245, loadScene245}, {246, loadScene246}, {247, loadScene247},
        {249, loadScene249}, {250, loadScene250}, {271, loadScene271},
    };
    return {screens, SoundName("RoomAmbience")};
}

}  // namespace game
