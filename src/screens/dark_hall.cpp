// The dark hallway: its ceiling has fallen, and at its end a dead fuse box holds one good fuse.
#include "screens/places.h"

namespace game {

// --- Screen 126: the slab that hangs on a jack

static void loadScene126(Screen& s) {
    s.seen("act1_3_darkhallwayseen");
    s.background();
    s.picture("fuseboxopen").when("act1_3_darkfusebox", "open");
    s.hotspot("scene126Rubble", says("This whole place is falling apart..."));
    s.hotspot("scene126Jack", says("A table, some books and a car jack hold up the ceiling", 3600ms));
    s.hotspot("scene126Props", says("More props for the ceiling, but they're all too short"));
    s.exit("scene126to127");
    s.hotspot("scene126Suitcase", says("Whoever crawled through here left the suitcase behind"));
}

// --- Screen 127: the end

static void loadScene127(Screen& s) {
    s.background();
    s.picture("fuseboxopen").when("act1_3_darkfusebox", "open");
    s.picture("fuse").when("act1_3_darkfusebox", "open").when("fuse", "no");
    s.hotspot("scene127Door",
              says("I don't fancy my chances opening that door with all the rubble blocking it"));
    s.hotspot("scene127Rubble",
              says("No wonder the lights don't work in this section, the entire ceiling has "
                   "collapsed"));
    s.hotspot("scene127Coil", says("Old cable, too brittle to be of any use"));
    s.lid("scene127to143", "act1_3_darkfusebox", "open_hatch_03");
}

// --- Screen 143: the fuse box

static void loadScene143(Screen& s) {
    s.background();
    s.hotspot("scene143FuseArray", says("I doubt this fuse box will ever function again"));
    s.thing("scene143Fuse", "fuse", "item_fuse", "PickUpVerySmall",
            "Picked up a fuse. Wasn't very useful there anyway", 3500ms);
}

Place darkHall() {
    static constexpr Entry screens[] = {{126, loadScene126}, {127, loadScene127}, {143, loadScene143}};
    return {screens, SoundName("RoomAmbience")};
}

}  // namespace game
