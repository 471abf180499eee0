// The corridor that joins the laboratories. Beside every door is an eye: green when it lets people in, red
// when somebody locked it from afar.
#include "game_screen/lights.h"
#include "puzzles/dial_panel.h"
#include "screens/places.h"

namespace game {

// It is heard as one goes through it.
static void goIn(Screen& s, SoundName sound, int to) {
    // addDoor leaves the sprite at alpha 0, so a screen whose door ends up here must have called
    // addDoor while loading. The sprite is found by its fixed name, door_anim.
    s["door_anim"].alpha = 1;
    s.sprite("door_anim").play();
    // The lock and the delay below are the same 260ms. Change them together, or the screen could
    // take clicks again before it is left.
    s.lockFor(260ms);
    // The sound and the number are copied into the callback, because goIn has long returned when
    // it runs. Only the screen is held by reference.
    s.after(260ms, [&s, sound, to] {
        s.play(sound);
        s.go(to);
    });
}

// A door that the computer in the server room locks and unlocks.
static Screen::Handler remoteDoor(SaveKey door, int to) {
    // The door's state is asked at the click, not when the handler is built, so one handler serves
    // before and after the unlocking. Key and destination are copied in, which lets one function
    // make the handlers for three doors: 197, 231 and 209.
    return [door, to](Screen& s) {
        if (s.is(door, "open")) return goIn(s, "Wood_Door_Open_3", to);
        s.remark("The door's locked. By the looks of it, access must be controlled remotely");
    };
}

// It is painted in the light of an unlocked door, and so is seen only when it opens.
static void addDoor(Screen& s, const std::string& sheet) {
    // The name is the same on every screen with such a door, and goIn relies on it. A second sheet
    // on one screen would need another name.
    s.sprite("door_anim", sheet, {Sequence::range(1, 9, 280ms)}).alpha = 0;
}

static void addBlinkingLamp(Screen& s, double bright) {
    // The picture has to be there before blink is given its name.
    s.picture("light_blink");
    s.run(blink(s, {"light_blink"}, {200ms, 500ms, 50ms, bright}));
}

// These two handlers are made once and shared: the bottles by screens 177 and 185, the canisters
// by 179 and 185.
static const Screen::Handler seeBottles = says("Whatever is in these bottles, I don't need it");
static const Screen::Handler seeCanisters = says("Gas and oxygen canisters, all of them highly pressurised");

// --- Screens 177 and 178: as one enters; the first laboratory

static void loadScene177(Screen& s) {
    s.background();
    // Screen 178 tests lab1door in the same way, so the eye looks the same from here as from close
    // by. The next lamp belongs to another door and another key, serverdoor.
    s.picture("greenlight2").whenNot("lab1door", "closed");
    s.picture("greenlight1").when("serverdoor", "open");
    s.words("text", "scene177_sign_");
    addBlinkingLamp(s, 1);
    s.lamps({.34, .34});
    s.exit("scene177to179");
    s.exit("scene177to178");
    s.exit("scene177to184");
    s.hotspot("scene177Board",
              says("A fern, a deer, a boat. They hung up what was missing down here", 3600ms));
    s.hotspot("scene177Trolley", seeBottles);
    s.hotspot("scene177Mop", says("The floor is still wet", 2800ms));
    s.hotspot("scene177Bucket",
              says("Somebody dropped the mop and ran. The bucket stayed at its post", 3600ms));
}

static void loadScene178(Screen& s) {
    s.background();
    s.picture("greenlight1").whenNot("lab1door", "closed");
    s.words("text", "scene178_sign_");
    addDoor(s, "scene178_door_sheet");
    s.lamps({.3});
    // goIn locks the screen for 260ms, and unlessBusy keeps a second click in that time from
    // starting the door again.
    s.hotspot("scene178Door", remoteDoor("lab1door", 197)).unlessBusy();
}

// --- Screens 179, 180 and 220: the servers

static void loadScene179(Screen& s) {
    s.background();
    s.picture("greenlight").when("serverdoor", "open");
    s.words("text", "scene179_sign_");
    // Screens 179 and 180 both draw the panel as part of the view. It is worked only on 220, which
    // opens it as a whole.
    ServerPanel::show(s);
    addBlinkingLamp(s, 1);
    s.lamps({.42});
    s.exit("scene179to180");
    s.exit("scene179to181");
    s.hotspot("scene179Crates", seeCanisters);
}

// It has a handler of its own instead of remoteDoor, because it squeaks and because a refusal here
// should point to the panel. The early return keeps both remarks for the locked door.
static void scene180Door(Screen& s) {
    if (s.is("serverdoor", "open")) return goIn(s, "OpenSqueaky", 221);
    s.remark("It won't open");
    s.followUp("It's locked, I'll need to take a closer look at that strange looking panel");
}

static void loadScene180(Screen& s) {
    s.background();
    s.picture("greenlight").when("serverdoor", "open");
    s.words("text", "scene180_sign_");
    ServerPanel::show(s);
    addDoor(s, "scene180_door_sheet");
    s.lamp("light1", "scene180_light", .22);
    s.hotspot("scene180Door", scene180Door).unlessBusy();
    // The way to the panel exists only while the door is closed. Once serverdoor is open, this
    // screen no longer leads to 220.
    s.exit("scene180to220").when("serverdoor", "closed");
}

static void loadScene220(Screen& s) {
    // The visit is recorded before the panel takes over. That extra step is why 220 has a loader,
    // where other close-ups in these screens are entered in the table as closeUp.
    s.seen("act2_1_serverdoorseen");
    s.open<ServerPanel>();
}

// --- Screens 181 to 183: past the coats to the second laboratory

static const Screen::Handler seePictures =
    says("Vacation pictures. Somebody's best days, but nothing I need");

static void loadScene181(Screen& s) {
    s.background();
    addBlinkingLamp(s, .8);
    s.lamps({.36});
    s.hotspot("scene181Board",
              says("A cake, a lost cat, a bear with a fever. They didn't only work here", 3800ms));
    s.hotspot("scene181Coats", says("Lab coats. Their owners never came back for them"));
    // Both things get the same words, but each is a hotspot under its own name.
    for (auto left : {"scene181Bag", "scene181Boots"})
        s.hotspot(left, says("Left behind in a hurry, like the coats"));
    s.hotspot("scene181Lockers", says("The lockers are empty. Somebody had time to pack"));
    s.exit("scene181to182");
}

static void addBlinkingEye(Screen& s, Blinking how) {
    // Screens 182 and 183 share this function, so the picture's name is put together from the
    // screen's number. On 183 with lab2door open it gives scene183_green_light_on; with any other
    // value, scene183_red_light_on.
    const std::string colour = s.is("lab2door", "open") ? "green" : "red", page = std::to_string(s.number);
    // The unlit eye goes in first, so that it shows through whenever light_on is dimmed. It is
    // added for green only.
    s.picture("green_light_off").when("lab2door", "open");
    // The first argument is the name, the second the image. Either colour thus answers to
    // light_on, and the blinking needn't know which it is.
    s.picture("light_on", "scene" + page + "_" + colour + "_light_on");
    s.run(blink(s, {"light_on"}, how));
}

static void loadScene182(Screen& s) {
    s.seen("act2_1_collapseseen");
    s.background();
    addBlinkingEye(s, {200ms, 500ms, 50ms});
    s.words("text", "scene182_sign_");
    s.lamps({.45});
    s.hotspot("scene182Collapse",
              says("Another cave-in. What is it that makes this whole facility so unstable?"));
    s.hotspot("scene182Pictures", seePictures);
    s.exit("scene182to183");
}

static void loadScene183(Screen& s) {
    s.background();
    // The same eye at the door itself: its second time is 700ms instead of the 500ms on screen
    // 182, and it has two sounds.
    addBlinkingEye(s, {200ms, 700ms, 50ms, 1, SoundName("light_flicker_05"), SoundName("light_flicker_06")});
    s.words("text", "scene183_sign_");
    addDoor(s, "scene183_door_sheet");
    s.lamps({.45});
    // The handler asks for the value open, just as addBlinkingEye does for green, so the eye and
    // the door agree.
    s.hotspot("scene183Door", remoteDoor("lab2door", 231)).unlessBusy();
    s.hotspot("scene183Pictures", seePictures);
    s.hotspot("scene183Label",
              says("The label is too faded to read. Or perhaps somebody scratched it out", 4400ms));
}

// --- Screens 184 and 185: the chemicals

static void loadScene184(Screen& s) {
    s.background();
    s.picture("green_light").when("chemstoragedoor", "open");
    s.words("text", "scene184_sign_");
    s.lamps({.42, .35});
    for (auto mess : {"scene184Chemicals", "scene184Shelves"})
        s.hotspot(mess, says("Chemicals and lab supplies, scattered all along the hallway"));
    s.hotspot("scene184Board", says("Soup, a snowman, an island. Not a word about chemicals"));
    s.exit("scene184to185");
}

static void loadScene185(Screen& s) {
    s.background();
    s.picture("green_light").when("chemstoragedoor", "open");
    s.words("text", "scene185_sign_");
    addDoor(s, "scene185_door_sheet");
    s.lamps({.35});
    // Two wings, one door: both hotspots share the key, the destination and the single door_anim.
    for (auto wing : {"scene185Door1", "scene185Door2"})
        s.hotspot(wing, remoteDoor("chemstoragedoor", 209)).unlessBusy();
    s.hotspot("scene185Suits", says("Protective suits. They're so brittle that they'd tear at once"));
    s.hotspot("scene185Canisters", seeCanisters);
    s.hotspot("scene185Bottles", seeBottles);
}

Place labCorridor() {
    // A screen is known to the game by its pair of number and loader here, so a new loader needs
    // its line in this table too. The array is static and therefore outlasts the call.
    static constexpr Entry screens[] = {
        {177, loadScene177}, {178, loadScene178}, {179, loadScene179}, {180, loadScene180},
        {181, loadScene181}, {182, loadScene182}, {183, loadScene183}, {184, loadScene184},
        {185, loadScene185}, {220, loadScene220},
    };
    return {screens, SoundName("RoomAmbience")};
}

}  // namespace game
