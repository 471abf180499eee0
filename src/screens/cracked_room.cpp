// The cracked room: through a crack that no plaster closes, the Artifact is seen for the first time.
#include "screens/anomaly.h"
#include "screens/nitrogen.h"
#include "screens/places.h"

namespace game {

// Builds three views of the cracked room, which lead from 351 through 353 to 352. The first two
// show the anomaly, and they share the key "remote": 353 offers the remote control for taking, and
// 351 draws it as long as the value is "no".
static void loadScene351(Screen& s) {
    s.background();
    anomaly(s);
    s.picture("remote").when("remote", "no");
    s.lamps({.3});
    // Two areas, one answer: each turn makes its own handler.
    for (const auto tool : {"scene351Bucket", "scene351Ladder"})
        s.hotspot(tool, says("It was going to be plastered over"));
    s.hotspot("scene351Collapse", says("How can that thing cause so much destruction?", 3900ms));
    s.exit("scene351to353");
    letLadleEvaporate(s);
}

static void loadScene353(Screen& s) {
    s.background();
    s.words("text", "scene353_text_");
    anomaly(s);
    s.hotspot("scene353Artifact", says("What is that thing?"), "anomaly");
    s.hotspot("scene353Plaster", says("The plaster is still wet"));
    s.exit("scene353to352");
    s.thing("scene353Remote", "remote", "item_remotecontrol", "PickUpVerySmall", "Picked up a remote control",
            3500ms);
}

static void loadScene352(Screen& s) {
    s.background();
    s.words("text", "scene352_text_");
}

Place crackedRoom() {
    static constexpr Entry screens[] = {{351, loadScene351}, {352, loadScene352}, {353, loadScene353}};
    return {screens, SoundName("RumbleAmbience")};
}

}  // namespace game
