// The engineering laboratory: three lasers, the great microscope that they light, and an oscilloscope.
#include "game_screen/game.h"
#include "puzzles/laser_mirrors.h"
#include "puzzles/microscope.h"
#include "puzzles/oscilloscope.h"
#include "screens/places.h"
#include "stage/text.h"

namespace game {

// Lights the microscope and shows what lies under it, on the way from the laser box to the
// eyepieces. The value laserboxlid goes from "closed" through "unscrewed" to "open" on 235, which
// gives access to the mirrors on 210; with laserpuzzle "solved", screens 231 to 235 change their
// pictures. Slides can be laid on 233, 234 or 259, and these screens, like 231 and 232, show the
// one on the stage. Screens 236 and 237 supply two of the slides, and 238 and 200 belong to the
// oscilloscope.
static const Screen::Handler seeDrawings = says("The same ring on every sheet, each time a little nearer");

// --- Screen 231: as one enters

static void loadScene231(Screen& s) {
    s.seen("act2_1_englabseen");
    s.background();
    s.picture("laserboxlid_off").when("laserboxlid", "open");
    s.picture("microscopelight").when("laserpuzzle", "solved");
    s.picture("redbox_open").when("redslidebox", "open");
    s.picture("hexkey").when("hexkey", "no");
    s.picture("hose").when("hose", "no");
    // Zero means an empty stage and adds no picture; with slide 3 the name becomes "slide3". The
    // choice is made once, at load, which is enough as no slide can be moved on this screen.
    if (const int slide = slideOnStage(s)) s.picture("slide" + std::to_string(slide));
    showTrace(s, .0011);
    s.words("text", "scene231_text_");
    s.lamps({.32, .3});
    s.exit("scene231to232");
    s.exit("scene231to236");
    s.hotspot("scene231Whirl", says("For this one, no sheet was large enough"));
    s.hotspot("scene231Drawings", seeDrawings);
}

// --- Screen 232: the microscope's bench

static void showSlides(Screen& s) {
    // The suffix is settled at load, but the slide is asked for by each condition, so laying or
    // taking one changes the view without a reload. Slide 2 under a lit microscope is "slide2_on".
    const std::string light = microscopeShines(s) ? "_on" : "_off";
    for (int slide = 1; slide <= specimens; ++slide)
        s.picture("slide" + std::to_string(slide) + light).when([&s, slide] {
            return slideOnStage(s) == slide;
        });
}

static void loadScene232(Screen& s) {
    s.background();
    s.picture("laserboxlid_unscrewed").when("laserboxlid", "unscrewed");
    s.picture("laser_incomplete").when("laserboxlid", "open");
    s.picture("laser_complete").when("laserpuzzle", "solved");
    showSlides(s);
    s.words("text", "scene232_text_");
    s.hotspot("scene232Drawings", seeDrawings);
    s.exit("scene232to233");
    s.exit("scene232to235");
    s.hotspot("scene232OpticalBox", says("This box links the brown metal box with the microscope"));
    s.thing("scene232Hexkey", "hexkey", "item_hexkey", "PickUpVerySmall", "Picked up a hex key");
}

// --- Screens 233, 234 and 259: the microscope, its stage and its eyepieces

static void scene233to234(Screen& s) {
    if (usesSlide(s)) {
        // Whether a slide is already there has to be asked before laySlide() puts the new one
        // down; the extra sound is for the case that one is replaced.
        if (slideOnStage(s)) s.play("PickUpVerySmall");
        laySlide(s);
    } else if (!s.usesItem()) {
        s.go(234);
    }
}

static void loadScene233(Screen& s) {
    s.background();
    s.picture("microscope_on").when("laserpuzzle", "solved");
    showSlides(s);
    s.dropTarget("scene233to234", scene233to234);
    s.hotspot("scene233Binos", [](Screen& microscope) { microscope.go(259); });
}

static void scene234Holder(Screen& s) {
    s.lockFor(200ms);
    if (usesSlide(s)) return laySlide(s);
    if (!slideOnStage(s)) return s.remark("I'll need to place some microscope slides here", 3900ms);
    takeSlide(s);
    s.play("PickUpVerySmall");
}

static void loadScene234(Screen& s) {
    s.background();
    s.picture("on").when("laserpuzzle", "solved");
    showSlides(s);
    s.dropTarget("scene234Holder", scene234Holder).unlessBusy();
}

static void addCaption(Screen& s, int slide) {
    // Slides count from 1, so slide 3 reads numerals[2], "III". The array is sized by specimens:
    // if that grew past four, the added entries would be null pointers until numerals are written
    // for them.
    constexpr const char* numerals[specimens] = {"I", "II", "III", "IV"};
    auto& caption = s.group.add<Seen<stage::Text>>(s, s.game.texts(N_("Specimen #"), numerals[slide - 1]),
                                                   s.game.letters(.024, {.55, .6, .65, 1}));
    caption.place(s.placeOf("caption"));
    caption.whenNot("difficulty", "hard").when([&s, slide] { return slideOnStage(s) == slide; });
}

static void lookAtSpecimen(Screen& s) {
    if (microscopeShines(s) && slideOnStage(s)) s.seen("act2_1_slideseen");
}

static void scene259Lens(Screen& s) {
    if (!microscopeShines(s))
        return s.remark("I'll need to figure out how to turn the microscope on first before using it",
                        4000ms);
    if (usesSlide(s)) {
        // The slide must lie there first, because lookAtSpecimen() asks the stage. A slide that
        // was laid earlier is handled by the same call in the loader.
        laySlide(s);
        lookAtSpecimen(s);
    } else if (!slideOnStage(s)) {
        s.remark("The microscope works! Now I'll need to find some slides", 4000ms);
    }
}

static void loadScene259(Screen& s) {
    s.background();
    if (microscopeShines(s)) {
        s.picture("image_on");
        // A picture for every slide is made at once, since the player can lay one while looking;
        // the conditions let through the one on the stage.
        for (int slide = 1; slide <= specimens; ++slide) {
            s.picture("image_0" + std::to_string(slide)).when([&s, slide] {
                return slideOnStage(s) == slide;
            });
            addCaption(s, slide);
        }
    }
    lookAtSpecimen(s);
    s.dropTarget("scene259Lens", scene259Lens);
}

// --- Screens 235 and 210: the laser box

static void unscrewLid(Screen& s) {
    if (s.uses("item_hexkey")) return s.remark("The hex key doesn't fit here, that would be too easy");
    if (!s.uses("item_screwdriver")) return s.needs("The lid is screwed shut");
    if (s.is("shuttlehatch", "open"))
        s.consume();
    else
        s.keep();  // the shuttle's hatch needs it too
    s.game.sound.playSoundSequence({"unscrew_02", "unscrew_03", "unscrew_04", "unscrew_05"}, 10ms, true);
    s.save("laserboxlid", "unscrewed");
}

static void scene235to210(Screen& s) {
    // Three clicks with three results: the screwdriver turns "closed" into "unscrewed", the next
    // click opens the lid, and the one after goes to the mirrors on 210.
    if (s.is("laserboxlid", "closed")) return unscrewLid(s);
    if (s.is("laserboxlid", "open")) return s.go(210);
    s.play("metal_box_open_01");
    s.save("laserboxlid", "open");
}

static void loadScene235(Screen& s) {
    s.background();
    s.picture("unscrewed").when("laserboxlid", "unscrewed");
    s.picture("incomplete").when("laserboxlid", "open");
    s.picture("complete").when("laserpuzzle", "solved");
    s.words("text", "scene235_text_");
    s.dropTarget("scene235to210", scene235to210);
}

// --- Screens 236 and 237: the shelf, and what the red box holds

static void loadScene236(Screen& s) {
    s.background();
    s.picture("redbox_open").when("redslidebox", "open");
    s.picture("slides").when("redslidebox", "open").when("slide3", "no");
    s.picture("hose").when("hose", "no");
    showTrace(s, .0016);
    s.lamps({.5});
    s.hotspot("scene236Shelf", says("Plenty of engineering equipment, most of it defective or impractical"));
    s.exit("scene236to238");
    s.lid("scene236to237", "redslidebox", "glove_compartment_open");
}

static void scene237Slides(Screen& s) {
    // Slides III and IV are taken together, so slide3 alone stands for both in the conditions here
    // and on 236. The first take names no sound or message; the second brings them for the pair.
    s.take("slide3", "item_slide3");
    s.take("slide4", "item_slide4", "PickUpVerySmall", "Picked up microscope slides III and IV");
}

static void loadScene237(Screen& s) {
    s.background();
    s.picture("slides").when("slide3", "no");
    s.hotspot("scene237Slides", scene237Slides).when("slide3", "no");
}

// --- Screens 238 and 200: the oscilloscope

static void loadScene238(Screen& s) {
    s.background();
    showOscilloscope(s);
    s.exit("scene238to200");
    s.hotspot("scene238Drawing", says("A child drew this. Somehow I know that house", 3600ms));
    s.thing("scene238Hose", "hose", "item_hose", "PickupSmall", "Picked up a rubber hose");
    s.lamps({.35});
}

Place engineering() {
    // Screens 200 and 210 have no loader written here; closeUp supplies one from the puzzle's
    // type.
    static constexpr Entry screens[] = {
        {200, closeUp<Oscilloscope>}, {210, closeUp<LaserMirrors>}, {231, loadScene231}, {232, loadScene232},
        {233, loadScene233},          {234, loadScene234},          {235, loadScene235}, {236, loadScene236},
        {237, loadScene237},          {238, loadScene238},          {259, loadScene259},
    };
    return {screens, SoundName("PowerRoomAmbience")};
}

}  // namespace game
