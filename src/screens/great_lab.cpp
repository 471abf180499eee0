// The great laboratory: a window to the Artifact, a map with two sheets, the chemists' poster, and things to
// carry cold in.
#include "puzzles/gate_track.h"
#include "puzzles/map_sheets.h"
#include "screens/anomaly.h"
#include "screens/places.h"

namespace game {

static void showPoster(Screen& s) {
    s.picture("poster_cb").when("cb", "on");
    // The name of the words follows from the screen's number, such as scene362_chemposter_ on
    // screen 362. A further screen that calls this needs words under its own number.
    s.words("chemposter", "scene" + std::to_string(s.number) + "_chemposter_");
}

static void showBin(Screen& s) {
    s.picture("bin_open").when("act2_4_blueprintbin", "open");
    // The paper needs an open bin as well as its own "no": it must not show through the lid before
    // the lock is solved, nor after it was taken.
    s.picture("paper").when("act2_4_blueprintbin", "open").when("cellophane", "no");
}

// Where each sheet lies on the map
static void showSheets(Screen& s) {
    // Builds the picture's name from the state of each sheet. Until the cellophane is placed there
    // is one sheet, giving map_home or map_astray; afterwards two, so a first sheet in place and a
    // second out of place give map_home_astray. A screen that calls this needs a picture for each
    // name but map_astray, which is skipped below.
    std::string map = "map";
    for (int sheet = 0; sheet < (s.is("cellophane", "placed") ? 2 : 1); ++sheet)
        map += savedPlace(s, sheet).isHome(sheet) ? "_home" : "_astray";
    if (map != "map_astray") s.picture(map);  // that is how the screen was painted
}

static const Screen::Handler leaveFlasks = says("I'd rather not mix what I can't name");

// --- Screens 354 and 362: the hall; 363, the way back from its end, is never seen

static void loadScene354(Screen& s) {
    s.seen("act2_4_largelabseen");
    s.background();
    s.picture("poster_cb").when("cb", "on");  // its words can't be read from here
    showBin(s);
    showSheets(s);
    s.picture("glass1").when("act2_4_glasscabinet", "1");
    // Once the glass is gone, the empty cabinet is laid down first and the thermos over it, so
    // taking the thermos uncovers the empty shelf without a third picture.
    s.picture("glass2_nothermos").when("act2_4_glasscabinet", "2");
    s.picture("glass2_thermos").when("act2_4_glasscabinet", "2").when("act2_4_thermos", "no");
    s.picture("ladle").when("act2_4_ladle", "no");
    s.lamps({.42, .42});
    s.hotspot("scene354Flasks2", leaveFlasks);
    s.exit("scene354to362");
    // A second area for the same way: both lead to screen 362.
    s.exit("scene354to362", "scene354to362b");
    s.exit("scene354to378");
    s.hotspot("scene354Flasks1", leaveFlasks);  // they stand before the cabinet
    s.hotspot("scene354Microscope", says("What they studied here was bigger than a cell", 3900ms));
}

static void loadScene362(Screen& s) {
    s.background();
    showPoster(s);
    showBin(s);
    showSheets(s);
    s.picture("ladle").when("act2_4_ladle", "no");
    s.lamps({.42, .42});
    s.hotspot("scene362Gramophone", says("The record has run out, and still it turns"));
    s.exit("scene362to366");
    s.exit("scene362to385");
}

static void loadScene363(Screen& s) { s.background(); }

// --- Screens 385 and 365: before the window, and what Mara wrote there

static void loadScene385(Screen& s) {
    s.background();
    anomaly(s);
    s.words("text", "scene385_text_");
    s.hotspot("scene385Artifact", says("What is that thing?"));
    s.exit("scene385to365");
}

static void loadScene365(Screen& s) {
    // Both sheets are laid out from the start, the second over the first but invisible. Turning a
    // page is then a matter of showing or hiding paper2, with nothing to load.
    s.background("scene365_paper1", "paper1");
    s.words("paper1_text", "scene365_paper1_text_");
    s.background("scene365_paper2", "paper2").alpha = 0;
    s.words("paper2_text", "scene365_paper2_text_").alpha = 0;
    // Makes the handler for either direction: true brings the second sheet over the first, false
    // takes it away again. The inner lambda copies its two values, because it is called long after
    // turn has returned.
    const auto turn = [](bool over, SoundName sound) {
        return [=](Screen& s) { s.turnPage("paper2", over, sound, 400ms); };
    };
    s.hotspot("scene365Paper1", turn(true, "pageTurn")).unlessBusy();
    s.hotspot("scene365Paper2", turn(false, "PaperPickup")).unlessBusy();
}

// --- Screens 366, 369 and 370: the corner with the map, the poster and the rest of a feast

static void loadScene366(Screen& s) {
    s.background();
    showPoster(s);
    showBin(s);
    showSheets(s);
    s.picture("ladle").when("act2_4_ladle", "no");
    s.hotspot("scene366Blueprint", says("A blueprint of... who knows what"));
    s.exit("scene366to369");
    s.exit("scene366to371");
}

static void loadScene369(Screen& s) {
    s.background();
    showPoster(s);
    showSheets(s);
    s.hotspot("scene369Cake", says("The candles are still burning. Nobody has blown them out", 3600ms));
    s.thing("scene369Ladle", "act2_4_ladle", "item_ladle", "PickUpGeneral", "Picked up a ladle", 3500ms,
            "scene369_ladle");
    s.exit("scene369to330");
    s.exit("scene369to370");
}

static void loadScene370(Screen& s) {
    s.background();
    s.words("chemposter", "scene370_chemposter_");
}

// --- Screens 371 and 315: the bin of blueprints and its lock

static void loadScene371(Screen& s) {
    // A closed bin offers nothing but the way to its lock on screen 315. The early return keeps
    // the cellophane from being taken before that is solved.
    if (!s.is("act2_4_blueprintbin", "open")) {
        s.background("scene371_closed");
        s.exit("scene371to315");
        return;
    }
    s.background("scene371_open");
    s.thing("scene371Paper", "cellophane", "item_cellophane", "PaperPickup2",
            "Picked up a sheet of cellophane paper", 3500ms, "scene371_paper");
}

// --- Screen 378: the glass cabinet, which takes two blows

static void strike(Screen& s) {
    // The cabinet goes from "0" over "1" to "2", one blow at a time. The else branch stands for
    // "1" alone, as the drop target on screen 378 no longer calls this at "2".
    if (s.is("act2_4_glasscabinet", "0")) {
        s.save("act2_4_glasscabinet", "1");
        s.play("glass_shatter_01");
    } else {
        s.save("act2_4_glasscabinet", "2");
        s.play("WindowShatter");
        s.keep();
    }
}

static void scene378GlassCabinet(Screen& s) {
    // The hammer is tested first, since it works at both stages. Without it the hint depends on
    // the damage: a cracked pane asks for another hit, an untouched one gets two remarks that
    // point to the glass instead of the lock.
    if (s.uses("item_hammer")) return strike(s);
    if (!s.is("act2_4_glasscabinet", "0")) return s.needs("Another solid hit should do the trick", 3900ms);
    s.needs("Looks like there's something useful in the cabinet", 3900ms);
    s.followUp("The lock looks sturdy. The glass doesn't");
}

static void scene378Thermos(Screen& s) {
    // The drop target stays after the thermos is taken, so this check keeps a second tap from
    // taking it again.
    if (s.is("act2_4_thermos", "no"))
        s.take("act2_4_thermos", "item_thermos", "PickUpBook", "A thermos", 3500ms);
}

static void scene378Microscope(Screen& s) {
    s.needs("A display piece. It has never looked at anything but this cabinet", 3800ms);
}

static void loadScene378(Screen& s) {
    s.background();
    s.picture("glass1").when("act2_4_glasscabinet", "1");
    // A full background that covers the intact cabinet; the thermos has to be added after it, or
    // it would be hidden.
    s.background("scene378_glass2_empty").when("act2_4_glasscabinet", "2");
    s.picture("glass2_thermos").when("act2_4_glasscabinet", "2").when("act2_4_thermos", "no");
    // One place with two meanings, chosen at the moment of the tap: glass to break until "2", from
    // then on the thermos behind it. So the thermos can be taken right after the second blow,
    // without entering the screen anew.
    s.dropTarget("scene378GlassCabinet", [](Screen& s) {
        s.is("act2_4_glasscabinet", "2") ? scene378Thermos(s) : scene378GlassCabinet(s);
    });
    // Bottles and microscope stand behind the glass and answer only when it is broken.
    s.hotspot("scene378Bottles", leaveFlasks).when("act2_4_glasscabinet", "2");
    s.dropTarget("scene378Microscope", scene378Microscope).when("act2_4_glasscabinet", "2");
}

Place greatLab() {
    static constexpr Entry screens[] = {
        {315, closeUp<BlueprintBin>}, {330, closeUp<MapSheets>}, {354, loadScene354}, {362, loadScene362},
        {363, loadScene363},          {365, loadScene365},       {366, loadScene366}, {369, loadScene369},
        {370, loadScene370},          {371, loadScene371},       {378, loadScene378}, {385, loadScene385},
    };
    return {screens, SoundName("RoomAmbience")};
}

}  // namespace game
