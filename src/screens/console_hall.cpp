// The console hall: here Yusra Pell held the anomaly while all others left. One security monitor still looks.
#include "puzzles/security_monitor.h"
#include "screens/anomaly.h"
#include "screens/keys.h"
#include "screens/nitrogen.h"
#include "screens/places.h"

namespace game {

// --- Screen 347: its door

static void scene347to379(Screen& s) {
    // The door goes through three states, one press each: the key makes it "unlocked", the next
    // press opens it and goes through, and from then on it is "open" and leads straight on.
    // Unlocking alone doesn't enter.
    if (s.is("act2_4_lab1door", "open")) return s.go(379);
    if (s.is("act2_4_lab1door", "unlocked"))
        return s.goThrough("act2_4_lab1door", "Metal_Door_Open_3", 379, 350ms);
    if (!s.uses("item_keyfinallab")) return s.needs("The door's locked, I'll need to find a key", 3500ms);
    unlock(s, "act2_4_lab1door", "DoorUnlock");
}

static void loadScene347(Screen& s) {
    // Before the door it sounds like the vents of the corridor, in place of the ambience that
    // consoleHall() names for the rest.
    s.ambience("VentAmbience");
    s.background();
    s.picture("open").when("act2_4_lab1door", "open");
    s.lamps({.35, .35});
    s.dropTarget("scene347to379", scene347to379);
    s.hotspot("scene347Supper", says("A supper, left at the door. It's still warm", 3500ms));
}

// --- Screens 379 to 381: the hall, her console, and the window

static void loadScene379(Screen& s) {
    // The camera's view goes in before the background, here as on screen 383. Keep that order when
    // something is added to either screen.
    showCamera(s, s.placeOf("screen"));
    s.background();
    s.picture("remote").when("remote", "placed");
    s.words("console", "scene379_console_");
    s.lamps({.35, .35});
    s.hotspot("scene379Charts", says("A chart for every day, and none of them looks good", 3600ms));
    s.exit("scene379to380");
    s.exit("scene379to383");
    anomaly(s);
    // Called each time this screen loads, so also on the way back from 380 or 383, and not just
    // when one comes in by the door.
    letLadleEvaporate(s);
}

static void loadScene380(Screen& s) {
    s.background();
    s.exit("scene380to325");
    s.exit("scene380to381");
    s.hotspot("scene380Telephone", says("Off the hook. Somebody didn't want to be called back", 3500ms));
    s.words("console", "scene380_console_");
    anomaly(s);
}

static void loadScene381(Screen& s) {
    s.background();
    // Screens 379, 380 and 381 each call this for themselves; a further screen with a view of the
    // anomaly needs its own call.
    anomaly(s);
}

// --- Screens 383 and 328: six monitors, of which one lives

static void loadScene383(Screen& s) {
    showCamera(s, s.placeOf("screen"));
    s.background();
    // Follows the same saved value as on screen 379, so the remote is seen from both or from
    // neither.
    s.picture("remote").when("remote", "placed");
    s.hotspot("scene383Monitor", says("This one's wrecked", 3900ms));
    s.exit("scene383to328");
}

// --- Screens 375 to 377, 382 and 384: no way leads here

static void loadView(Screen& s) { s.background(); }

Place consoleHall() {
    // Five numbers, 375 to 377, 382 and 384, share loadView and so have a background but nothing
    // to press. 328 opens the monitor through closeUp and needs no loader here.
    static constexpr Entry screens[] = {{328, closeUp<SecurityMonitor>},
                                        {347, loadScene347},
                                        {375, loadView},
                                        {376, loadView},
                                        {377, loadView},
                                        {379, loadScene379},
                                        {380, loadScene380},
                                        {381, loadScene381},
                                        {382, loadView},
                                        {383, loadScene383},
                                        {384, loadView}};
    return {screens, SoundName("ServerRoomAmbience")};
}

}  // namespace game
