// The observation room: behind a padded door, chairs before a window, so that nobody who was watched knew.
#include "game_screen/bulkhead.h"
#include "puzzles/observation_lock.h"
#include "screens/places.h"

namespace game {

// --- Screens 244 and 273: the padded door and its lock

static void loadScene244(Screen& s) {
    s.background();
    showObservationLock(s);
    s.lamps({.3});
    s.hotspot("scene244Door",
              says("It's locked, I'll need to take a closer look at that strange looking panel"));
    s.hotspot("scene244Tag", says("The tag asks for silence. There's plenty of that in here", 3600ms));
    s.hotspot("scene244Slippers",
              says("Felt slippers, so nobody hears a step. One pair never came back", 3900ms));
    s.exit("scene244to273");
}

// --- Screen 256: chairs before the window to the surgery, as clean as it was made from there

static void showWindow(Screen& s) {
    s.background();
    s.picture("window_sprayed").when("act2_2_window", "sprayed");
    s.picture("window_clean").when("act2_2_window", "clean");
}

static void loadScene256(Screen& s) {
    showWindow(s);
    s.words("text", "scene256_text_");
    s.picture("key").when("bulkheadkey1", "no");
    s.picture("battery").when("batteries", "no");
    s.lamps({.35, .35, .35});
    s.hotspot("scene256Chairs", says("Front row seats. Somebody even brought opera glasses", 3600ms));
    s.hotspot("scene256Slippers", says("The missing pair. Whoever wore them left without a sound", 3600ms));
    s.exit("scene256to257");
    s.exit("scene256to258");
}

// --- Screens 257 and 321: the desk with a protocol, a whiteboard, and one of the two bulkhead keys

static void scene257Key(Screen& s) { takeBulkheadKey(s, 1); }

static void loadScene257(Screen& s) {
    showWindow(s);
    s.words("text", "scene257_text_");
    s.picture("key").when("bulkheadkey1", "no");
    s.hotspot("scene257Desk",
              says("An observation room. The papers describe the medical procedures carried out here"));
    s.hotspot("scene257WhiteBoard", [](Screen&) {});  // speaks for itself
    s.hotspot("scene257Key", scene257Key).when("bulkheadkey1", "no");
    s.exit("scene257to321");
}

static void loadScene321(Screen& s) {
    s.background();
    s.words("text", "scene321_text_");
}

// --- Screen 258: tapes, a recorder and its batteries

static void loadScene258(Screen& s) {
    s.background();
    s.hotspot("scene258Boxes", says("Empty. Whatever was inside is long gone"));
    s.hotspot("scene258MoreBoxes", says("Only the hub is left. The tape is long gone"));
    s.hotspot("scene258Recorder", says("A tape recorder. Its rewind button is worn smooth", 3600ms));
    s.thing("scene258Battery", "batteries", "item_batteries", "PickUpVerySmall",
            "Picked up a couple of batteries", 3400ms, "scene258_battery");
}

Place observation() {
    static constexpr Entry screens[] = {{244, loadScene244},
                                        {256, loadScene256},
                                        {257, loadScene257},
                                        {258, loadScene258},
                                        {273, closeUp<ObservationLock>},
                                        {321, loadScene321}};
    return {screens, SoundName("RoomAmbience")};
}

}  // namespace game
