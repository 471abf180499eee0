// The machine that weighs seven things, and the door of the cabin beside it.
#include "puzzles/scale.h"

#include "screens/keys.h"
#include "screens/places.h"

namespace game {

// From afar: what lies on the platform, and what the dials say.
static void showScale(Screen& s) {
    for (SaveKey thing : {SaveKey("lugwrench"), SaveKey("rim"), SaveKey("fan"), SaveKey("gear")})
        s.picture(thing.name()).when(thing, "placed");
    for (const auto& piece : pipePieces)
        if (piece.isIn(pipeOnScale(s))) s.picture(piece.id);
    showWeight(s);
}

// --- Screen 9: the machine and the cabin's door

static void scene9CabinDoor(Screen& s) {
    if (!s.is("cabindoor", "locked")) {
        s.play("DoorOpen3");
        s.go(37);
    } else if (s.uses("item_cabinkey")) {
        unlock(s, "cabindoor", "DoorUnlock");
    } else if (s.uses("item_trianglekey")) {
        s.remark("This key doesn't fit this door");
    } else {
        s.needs("The door's locked");
    }
}

static const Screen::Handler weighersBook = says("Weights, page after page. The last entry is the cat");
static const Screen::Handler fallenGallery = says("That gallery fell in long ago", 3000ms);
static const Screen::Handler lantern = says("A lantern. It's been burning here all this time");

static void loadScene9(Screen& s) {
    s.background();
    showScale(s);
    s.hotspot("scene9Gallery", fallenGallery);
    s.hotspot("scene9Lantern", lantern);
    s.exit("scene9to10");
    s.hotspot("scene9Axe",
              says("Rusted fast in the block. The rest of the wood could wait till morning", 3600ms));
    s.hotspot("scene9Saw", says("Its teeth are blunt with rust", 3000ms));
    s.hotspot("scene9Book", weighersBook);
    s.dropTarget("scene9CabinDoor", scene9CabinDoor).unlessBusy();
    s.hotspot("scene9Boots",
              says("Leather boots, cracked at the folds. They wouldn't keep out a puddle", 3600ms));
    s.lamps({.598, .414, .414, .3956});
}

// --- Screens 10 to 12: the scale, its platform and its dials

static void loadScene10(Screen& s) {
    s.background();
    showScale(s);
    s.hotspot("scene10Gallery", fallenGallery);
    s.hotspot("scene10Lantern", lantern);
    s.dropTarget("scene10to11",
                 [](Screen& screen) { screen.go(11); });  // an item dropped here leads there as well
    s.exit("scene10to12");
    s.hotspot("scene10Book", weighersBook);
}

Place scale() {
    static constexpr Entry screens[] = {
        {9, loadScene9}, {10, loadScene10}, {11, closeUp<ScalePlatform>}, {12, closeUp<WeightDials>}};
    return {screens};
}

}  // namespace game
