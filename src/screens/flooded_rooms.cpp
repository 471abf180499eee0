// Behind the side door: a flooded room under a live fuse box, and a side room with a green key box.
#include "game_screen/inventory.h"
#include "game_screen/sparks.h"
#include "puzzles/green_key_box.h"
#include "screens/pipes.h"
#include "screens/places.h"

namespace game {

// --- Screen 27: between the rooms

static void loadScene27(Screen& s) {
    s.background();
    s.picture("open", "scene27_dooropen").when("act1_sidedoor2", "open");
    s.picture("lugwrench").when("lugwrench", "no");
    // Two values after one key are alternatives: the pipe is seen while it is screwed on ("no")
    // and while it hangs loose ("unscrewed"). Any later value of pipe2 hides it.
    s.picture("pipe").when("pipe2", "no", "unscrewed");
    s.exit("scene27to28");
    s.hotspot("scene27SwitchBox",
              says("I've pressed every button. The light stays on, and the water stays in", 3900ms));
    s.hotspot("scene27List", says("Who pumped, and when. Nobody signed for today", 3600ms));
    s.hotspot("scene27Valves", says("Both valves are shut. The water comes from somewhere else", 3600ms));
    s.door("scene27to32", "act1_sidedoor2", "Metal_Door_Open_4", 360ms);
    s.hotspot("scene27Pump", says("The pump has given up. The water hasn't"));
    s.hotspot("scene27Raincoats",
              says("Two raincoats, hung up to dry. Down here that takes decades", 3600ms));
    s.hotspot("scene27Coil", says("Old cable, too brittle to be of any use"));
    s.lamps({.44, .3, .3});
}

// --- Screen 28: the flooded room

static void scene28Shelf(Screen& s) {
    // Speaks up just until the boots are found; with any other value of "boots" a tap on the shelf
    // does nothing.
    if (s.is("boots", "no"))
        s.remark("I'll need to find a way to traverse the water safely before exploring this room", 4000ms);
}

// Through the water, in the boots; they stay on from the first crossing.
static void wade(Screen& s, int screen) {
    if (s.is("boots", "no"))
        return s.remark("I'll need to find a way to traverse the water safely before exploring this room",
                        4200ms);
    // The first crossing takes the boots out of the inventory and notes them as "removed". On
    // later crossings the first test fails, so no removal is tried and the way stays free without
    // the item. "removed" is saved only if the inventory really gave the boots up, so the note and
    // the inventory agree.
    if (!s.is("boots", "removed") && s.game.inventory->remove("item_boots")) s.save("boots", "removed");
    s.game.sound.playSoundSequence({"splash_short_01", "splash_short_02", "splash_short_03"}, 10ms, true);
    s.go(screen);
}

// Boots used on the water itself lead to screen 29 through the same wade as the way scene28to29,
// so item, sound and saved state are handled in one place. Anything else gets the remark.
static void scene28Water(Screen& s) {
    if (s.uses("item_boots"))
        wade(s, 29);
    else
        s.remark("This room's been flooded. The water's not too deep though", 4000ms);
}

static const Screen::Handler liveWater =
    says("The water's being electrified by that fuse box. I need to be careful", 4200ms);

static void loadScene28(Screen& s) {
    s.seen("act1_1_floodedroomseen");
    s.background();

    // Both flashes start at alpha 0 and are lit by their sparkle scripts. The pauses differ, 700
    // to 1000 ms for the glow and 1000 to 1400 ms for the arc, so the two don't fall into one
    // common beat.
    auto& arc = s.picture("spark2", "scene28_electricflash2");
    arc.alpha = 0;
    auto& glow = s.picture("spark", "scene28_electricflash");
    glow.alpha = 0;
    auto& jump = s.sprite("spark_anim", "scene28_sparkanim__sheet", {Sequence::range(1, 22, 900ms)});
    s.run(sparkle(s, glow,
                  {.first = 210ms, .bright = .85, .dark = .68, .pauseFrom = 700ms, .pauseTo = 1000ms}));
    // The arc also gets a callback that plays the jumping spark. It holds the sprite by reference,
    // so the sprite must stay on the screen for as long as this script runs.
    s.run(sparkle(s, arc,
                  {.first = 210ms, .bright = .75, .holds = 100ms, .pauseFrom = 1000ms, .pauseTo = 1400ms},
                  [&jump] { jump.play(); }));

    s.picture("lugwrench").when("lugwrench", "no");
    // The pipe's three stages from here: "no" shows the screws, "unscrewed" the loose pipe, and
    // any other value neither, since the pipe has then been taken.
    s.picture("screws", "scene28_pipescrews").when("pipe2", "no");
    s.picture("pipe").when("pipe2", "unscrewed");
    s.dropTarget("scene28Water", scene28Water).unlessBusy();
    s.hotspot("scene28Shelf", scene28Shelf);
    s.hotspot("scene28Valve", says("Closing a valve won't help. The water's already in"));
    // Cables and fuse box answer alike: both places are registered under the one name
    // scene28FuseBox with the same remark.
    for (const auto live : {"scene28Cables", "scene28FuseBox"}) s.hotspot("scene28FuseBox", liveWater, live);
    s.dropTarget("scene28to29", [](Screen& screen) { wade(screen, 29); }).unlessBusy();
    s.dropTarget("scene28to31", [](Screen& screen) { wade(screen, 31); }).unlessBusy();
    s.lamps({.45, .34, .34, .32});
}

// --- Screen 29: its far side

static void loadScene29(Screen& s) {
    s.background();
    s.hotspot("scene29Shelf", says("Some old supplies, nothing useful"));
    s.hotspot("scene29Valve", says("Closing a valve won't help. The water's already in"));
    s.thing("scene29LugWrench", "lugwrench", "item_lugwrench", "PickUpFromMetal", "Picked up a lug wrench",
            3500ms)
        .unlessBusy();
}

// --- Screen 31: the pipe beneath the sparks

static void scene31Pipe(Screen& s) {
    // Getting the pipe takes two taps. With pipe2 at "no" the pipe wrench turns it to "unscrewed";
    // the next tap lands in this first branch and takes the pipe, whatever is in hand. This test
    // must stay before those for tools, or a loose pipe would ask for a wrench again.
    if (s.is("pipe2", "unscrewed")) {
        takePipe(s, "pipe2", "item_pipe2", "PickupSmall");
    } else if (!s.is("pipe2", "no")) {
        // Neither loose nor screwed on: the pipe is gone, and the empty place stays silent.
        return;
    } else if (s.uses("item_pipewrench")) {
        // The wrench has one more use, in the kitchenette.
        s.is("kitchenettepipe", "off") ? s.consume() : s.keep();
        // Whichever of the two wrench jobs comes second uses the wrench up. If this pipe comes
        // first, kitchenettepipe is still "on", so the wrench is kept here; scene74Pipe then finds
        // pipe2 no longer at "no" and consumes it. In the other order it is consumed here.
        s.play("PickUpMetal3");
        s.save("pipe2", "unscrewed");
    } else if (s.uses("item_lugwrench")) {
        s.remark("The lug wrench doesn't fit here", 3900ms);
    } else {
        s.needs("It's screwed in place tightly, I'll need something to get it off", 4000ms);
    }
}

static void loadScene31(Screen& s) {
    s.play("spark_03");
    s.background();
    auto& flash = s.picture("spark", "scene31_electricflash");
    flash.alpha = 0;
    s.run(sparkle(s, flash, {.first = 210ms, .bright = .5, .pauseFrom = 1000ms, .pauseTo = 1400ms}));
    // Drawn before the screws, which hold it while pipe2 is "no".
    s.picture("pipe").when("pipe2", "no", "unscrewed");
    s.picture("screws", "scene31_pipescrews").when("pipe2", "no");
    s.hotspot("scene31Cable", liveWater);
    s.hotspot("scene31Tag", says("A tag for the plumber. There's no code on it"));
    s.dropTarget("scene31Pipe", scene31Pipe).unlessBusy();
}

// --- Screens 32 to 34 and 55: the side room and the green key box

static void scene32Pipe(Screen& s) { takePipe(s, "pipe1", "item_pipe1", "PickUpBag"); }

static void loadScene32(Screen& s) {
    s.seen("act1_1_sideroomseen");
    s.background();
    // Laid over the plain background, which shows the open box; once greenkeybox is no longer
    // "locked", this layer goes and the open box remains.
    s.background("scene32_closed").when("greenkeybox", "locked");
    s.picture("pipe").when("pipe1", "no");
    // Conditions in a chain must all hold: the key shows in an unlocked box until it is taken.
    // Compare the pipe on screen 27, where one condition lists two values and either will do.
    s.picture("key").when("greenkeybox", "unlocked").when("cabinkey", "no");
    for (const auto boots : {"scene32Boots", "scene32RedBoots"})
        s.hotspot(boots, says("Their soles cracked beside the heater. The water would come right in"));
    s.hotspot("scene32Heater", says("It would thaw anything, as far as its cable reaches"));
    s.exit("scene32to33");
    s.hotspot("scene32Line", says("Drawings and notes, hung up to dry. There's no code among them", 3600ms));
    s.hotspot("scene32Pipe", scene32Pipe).when("pipe1", "no").unlessBusy();
    s.lamps({.4, .45, .45});
}

static void loadScene33(Screen& s) {
    s.background();
    s.background("scene33_closed").when("greenkeybox", "locked");
    s.picture("key").when("greenkeybox", "unlocked").when("cabinkey", "no");
    if (s.is("greenkeybox", "locked")) KeyBoxLid(s).show(.62);
    s.hotspot("scene33Shelf", says("Some old supplies, nothing useful"));
    s.hotspot("scene33Barrels", says("These barrels have long since been emptied", 3800ms));
    s.exit("scene33to34");
    s.lamps({.5, .55, .5});
}

static void loadScene34(Screen& s) {
    // The box is either a puzzle or a container, never both at once: while locked it has its lid
    // and the way to the close-up on screen 55, afterwards just the key to take. The choice is
    // made on loading.
    if (s.is("greenkeybox", "locked")) {
        s.background("scene34_closed");
        KeyBoxLid(s).show(.85);
        s.exit("scene34to55");
    } else {
        s.background("scene34_open");
        s.thing("scene34Key", "cabinkey", "item_cabinkey", "PickUpKeys2", "Picked up a key", 3900ms,
                "scene34_key");
    }
}

// The table is static, so it outlives this call however Place refers to it. Each entry pairs a
// screen's number with its loader; a number that another screen leads to has to stand in some
// place's table.
Place floodedRooms() {
    static constexpr Entry screens[] = {
        {27, loadScene27}, {28, loadScene28}, {29, loadScene29}, {31, loadScene31},
        {32, loadScene32}, {33, loadScene33}, {34, loadScene34}, {55, closeUp<GreenKeyBox>},
    };
    return {screens, SoundName("RoomAmbience")};
}

}  // namespace game
