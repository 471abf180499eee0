// The cellar below the ward: coloured pipes, two fans out of step, and a slide that somebody dropped into the
// vent.
#include "screens/places.h"

namespace game {

// --- Screens 264 and 267: the coloured pipes, which lie like the projector's wires should

static void loadScene264(Screen& s) {
    s.seen("act2_2_pipesseen");
    s.background();
    s.picture("pipes", "scene264_pipes_colored");
    s.lamps({.45});
    s.exit("scene264to265");
    s.exit("scene264to267");
}

static void loadScene267(Screen& s) {
    s.background();
    s.hotspot("scene267Pipes", says("These pipes look like the ones I saw upstairs"));
}

// --- Screen 265: the fans

static void loadScene265(Screen& s) {
    // The place's own PipesAmbience is only set for a screen that has none after its builder ran,
    // so this choice stands. Screen 266 does the same.
    s.ambience("VentAmbience");
    s.background();
    // Turns of 600 and 670 ms make the fans drift apart. Started together, they are back in step
    // only after 40.2 s, which is 67 turns of the first and 60 of the second.
    s.sprite("fan1", "scene265_fan1_sheet", {Sequence::range(1, 12, 600ms, 0)}).play();
    s.sprite("fan2", "scene265_fan2_sheet", {Sequence::range(1, 12, 670ms, 0)}).play();
    // The slide is stuck inside at "no" and hangs outside at "unstuck"; once it is taken, neither
    // picture applies.
    s.picture("slide_inside").when("projslide3", "no");
    s.picture("slide_outside").when("projslide3", "unstuck");
    s.lamps({.35, .35});
    s.hotspot("scene265VentRoom",
              says("A ventilation room. This far underground, air doesn't stay fresh for long", 3900ms));
    s.hotspot("scene265VentUnit", says("The ventilation unit lets musty air into the room", 3900ms));
    s.hotspot("scene265Can", says("An old fuel can, bone dry", 3000ms));
    s.hotspot("scene265Stool", says("Somebody sat here for hours, fishing", 3000ms));
    s.exit("scene265to266");
}

// --- Screen 266: the vent

static Script freeSlide(Screen& s) {
    // Only the second fade is awaited. The first runs beside it for the same 400 ms, so the slide
    // seems to move from inside to outside.
    s["slide_outside"].fadeTo(1, 400ms);
    co_await s["slide_inside"].fadeTo(0, 400ms);
}

static void scene266VentSlot(Screen& s) {
    if (s.is("projslide3", "unstuck")) {
        // This alpha was set by hand in loadScene266, so saving the key does not hide the picture;
        // it has to be cleared here.
        s["slide_outside"].alpha = 0;
        s.take("projslide3", "item_projslide3", "PickUpCard", "Picked up a projector slide");
    } else if (s.is("projslide3", "no")) {
        if (!s.uses("item_pincers"))
            return s.needs(
                "There's something stuck in the vent. By the looks of it, someone unsuccessfully tried "
                "retrieving it");
        s.consume();
        // The key changes before the fade, so the next press already finds the slide loose and
        // takes it.
        s.save("projslide3", "unstuck");
        s.play("DrawerSlide");
        s.perform(freeSlide(s));
    } else {
        s.needs("There's nothing else in there", 3000ms);
    }
}

static void loadScene266(Screen& s) {
    s.ambience("VentAmbience");
    s.loop("Fan");
    s.background();
    // A true test gives alpha 1, a false one 0. Both pictures thus exist in every state, which
    // freeSlide needs in order to fade one in and the other out.
    s.picture("slide_outside").alpha = s.is("projslide3", "unstuck");
    s.picture("slide_inside").alpha = s.is("projslide3", "no");
    s.dropTarget("scene266VentSlot", scene266VentSlot).unlessBusy();
}

Place pipeCellar() {
    static constexpr Entry screens[] = {
        {264, loadScene264}, {265, loadScene265}, {266, loadScene266}, {267, loadScene267}};
    return {screens, SoundName("PipesAmbience")};
}

}  // namespace game
