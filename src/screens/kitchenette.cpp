// The kitchenette: a box with a colourful lock, a wall that hides something, and a clogged sink.
#include "puzzles/colour_lid.h"
#include "screens/places.h"

namespace game {

// True once both things have happened, in either order: the water has run and the bend is off. One
// alone is not enough: with the bend on, the key stays in the pipe, and with no water it stays up
// in the drain.
static bool hasRunOut(const Screen& s) { return !s.is("kitchenettepipe", "on") && s.is("waterstatus", "on"); }

// The cupboard below the sink. What is caught in the drain's bend lies below it once the water has run and
// the bend is off.
static void showUnderSink(Screen& s) {
    // Screen 74 lies inside the cupboard, so everything is in view there whatever the saved state
    // of the door. Screens 70 and 73 look from outside and need it open.
    const auto isSeen = [&s] { return s.number == 74 || !s.is("kitchenettedrawer", "closed"); };
    const auto ranOut = [&s] { return hasRunOut(s); };
    s.picture("pipe").when("kitchenettepipe", "on").when(isSeen);
    s.picture("water").when(ranOut).when(isSeen);
    s.picture("key").when("supplyclosetkey", "no").when(ranOut).when(isSeen);
}

// --- Screen 69: the small hall before it

static void loadScene69(Screen& s) {
    s.background();
    s.picture("faucethandle").when("faucethandle", "placed");
    s.picture("draweropen").when("kitchenettedrawer", "open");
    s.words("text", "scene69_sign_");
    s.lamps({.6, .5, .5});
    s.hotspot("scene69Coats", says("Small coats and a school bag. Nothing in them but crumbs", 3600ms));
    s.hotspot("scene69Train", says("A toy train. Its owner left on the big one"));
    s.hotspot("scene69Boots", says("Children's boots. None of them would fit me"));
    s.hotspot("scene69Switch", says("It clicks, but the light stays on"));
    s.exit("scene69to64");
    s.exit("scene69to70");
}

// --- Screen 70: the kitchenette

static const Screen::Handler drawers = says("Tea towels, candle ends, and a lemon as hard as stone", 3600ms);

static void loadScene70(Screen& s) {
    s.seen("act1_2_kitchenetteseen");
    s.background();
    s.picture("draweropen").when("kitchenettedrawer", "open");
    showUnderSink(s);
    s.picture("faucethandle").when("faucethandle", "placed");
    if (s.is("coloredpuzzlebox", "open")) {
        s.picture("boxopen");
        s.picture("faucethandlebox").when("faucethandle", "no");
    } else {
        // The closed box shows the colours as they were last left, read from the saved state;
        // screen 71 draws its face from the same source.
        ColourFace(s, savedColourBox(s));
    }
    s.picture("scraped").when("kitchenettewall", "scraped");  // the box's lid shades the old plaster
    s.lamps({.5});
    s.hotspot("scene70Cabinet1", says("Mostly empty, with just a handful of rations left"));
    s.hotspot("scene70Cabinet2", says("Nothing useful in those cabinets"));
    s.hotspot("scene70Cabinet3", says("Not much I can use down there"));
    s.hotspot("scene70Drawers", drawers);
    s.hotspot("scene70Fridge",
              says("It's warm in there, and it doesn't smell good. That stays shut", 3800ms));
    s.exit("scene70to71");
    s.exit("scene70to72");
    s.exit("scene70to73");
}

// --- Screens 71 and 89: the colour box

static void loadScene71(Screen& s) {
    // Two different screens under one number: the open box gives up the handle, the closed one
    // leads to the lock on screen 89. Just one set of hotspots is made.
    if (s.is("coloredpuzzlebox", "open")) {
        s.background("scene71_open");
        s.hotspot("scene71Container", says("Just some rags and old kitchen supplies"));
        s.thing("scene71FaucetHandle", "faucethandle", "item_faucethandle", "PickUpVerySmall",
                "Picked up a handle", 3500ms);
    } else {
        s.background("scene71_closed");
        ColourFace(s, savedColourBox(s));
        s.hotspot("scene71Container",
                  says("It won't open, I'll need to take a closer look at those dials", 3900ms));
        s.exit("scene71to89");
    }
}

// --- Screen 72: the plastered wall

static void scene72Wall(Screen& s) {
    if (s.is("kitchenettewall", "scraped")) return s.remark("Must be a code for something...");
    // The scraper is asked for after the test for a scraped wall, so it can't be used up twice.
    if (!s.uses("item_scraper"))
        return s.remark("Has someone hidden a secret message behind the plaster?", 3600ms);
    s.consume();
    s.play("scrape_plaster_01");
    s.save("kitchenettewall", "scraped");
}

static void loadScene72(Screen& s) {
    // The two backgrounds have opposite conditions on one key, so exactly one is shown, and
    // scraping swaps them without loading the screen again.
    s.background("scene72_normal").whenNot("kitchenettewall", "scraped");
    s.background("scene72_scraped").when("kitchenettewall", "scraped");
    s.hotspot("scene72Pot", says("An empty coffee pot. Now I understand why they left"));
    s.hotspot("scene72Bowl", says("The porridge is harder than the plaster by now"));
    s.dropTarget("scene72Wall", scene72Wall);
}

// --- Screen 73: the sink, what stands beside it and what is below

static void scene73to74(Screen& s) {
    // The first tap opens the cupboard and stays here; the next one goes in. Once it is open, the
    // state is saved, so later visits need a single tap.
    if (!s.is("kitchenettedrawer", "closed")) return s.go(74);
    s.play("OpenTrumpetCase");
    s.save("kitchenettedrawer", "open");
}

static void loadScene73(Screen& s) {
    s.background("scene73_closed").when("kitchenettedrawer", "closed");
    s.background("scene73_open").whenNot("kitchenettedrawer", "closed");
    showUnderSink(s);
    s.picture("handle").when("faucethandle", "placed");
    s.hotspot("scene73Drawers", drawers);
    s.hotspot("scene73Supplies",
              says("Coffee, bottle of dressing and some kitchen supplies. Won't be useful", 4200ms));
    s.hotspot("scene73to74", scene73to74).unlessBusy();
    s.exit("scene73to75");
}

// --- Screen 74: under the sink

static void scene74Pipe(Screen& s) {
    // This branch is reached with the bend off but no water run yet, since the drop target gives
    // way as soon as both are done.
    if (!s.is("kitchenettepipe", "on")) return s.remark("Hmm... The drain's still clogged");
    if (!s.uses("item_pipewrench"))
        return s.needs("I think something's caught inside the drain, maybe I can remove this pipe somehow?");
    // The wrench has one more use, in the flooded room.
    s.is("pipe2", "no") ? s.keep() : s.consume();
    s.play("MetalDoorHandle2");
    s.save("kitchenettepipe", "off");
    // Which ending fits depends on the order. If the water ran first, the key lay in the bend and
    // now falls out, so its sound is heard. If the bend comes off first, the key is still up in
    // the drain, and the remark points back to the faucet.
    if (s.is("waterstatus", "on")) return s.play("PickUpKeys2");
    s.remark("The pipe's off, but whatever is stuck sits higher up in the drain", 3600ms);
}

static void scene74Key(Screen& s) {
    s.take("supplyclosetkey", "item_keysupplycloset", "Keys_Pickup",
           "Picked up the key that was stuck in the sink drain", 3900ms);
}

static void loadScene74(Screen& s) {
    s.background();
    showUnderSink(s);
    s.hotspot("scene74Background",
              says("Some pipes and generic boxes, what one could expect to find underneath a sink", 4000ms));
    // Pipe and key hotspots exclude each other through hasRunOut: until then the pipe answers,
    // afterwards the key, as long as it hasn't been taken.
    s.dropTarget("scene74Pipe", scene74Pipe).when([&s] { return !hasRunOut(s); });
    s.hotspot("scene74Key", scene74Key).when("supplyclosetkey", "no").when([&s] { return hasRunOut(s); });
}

// --- Screen 75: the sink and its faucet

static Script turnFaucet(Screen& s, bool waterRuns) {
    auto& handle = s.sprite("anim");
    // An empty rectangle without size, there just for its name: while it exists,
    // scene75FaucetHandle ignores further taps. As part of the screen it goes when the screen
    // goes, so an interrupted turn can't leave the faucet blocked, as a saved flag could.
    auto& turning = s.group.add<stage::Rectangle>(Box{});
    turning.name = "turning";
    s.play("turn_faucet_handle_01");
    co_await handle.play("normal");
    // Holds the handle open longer when water comes, 2.1 seconds against 1.2, before it is turned
    // back.
    co_await (waterRuns ? 2100ms : 1200ms);
    s.play("turn_faucet_handle_02");
    co_await handle.play("reverse");
    turning.remove();
    // With water running, runWater shows the result; the remarks below are for a dry faucet.
    if (waterRuns) co_return;
    co_await 300ms;
    s.remark("The faucet isn't working", 3200ms);
    s.followUp("The water must be shut off somewhere else");
}

// It washes what is stuck there down into the drain's bend.
static Script runWater(Screen& s) {
    // Takes 5.5 seconds: 300 ms to appear, 3700 at full flow, 500 in which the key fades, and 1000
    // to run dry. The key goes while the water still covers the drain, so it seems to be washed
    // down.
    auto& water = s.sprite("water");
    s.play("water_running_01", 100ms);
    water.play();
    co_await water.fadeTo(1, 300ms);
    co_await 3700ms;
    s["key"].fadeTo(0, 400ms);
    co_await 500ms;
    co_await water.fadeTo(0, 1000ms);
    // Fading only hides the sprite; without this it would go on running through its frames unseen.
    water.pause();
}

static void scene75FaucetHandle(Screen& s) {
    // Guards against a second turn during the first. This matters most for a dry faucet, where
    // turnFaucet runs on its own without a performed scene after it.
    if (s.has("turning")) return;
    // Placing the handle and turning it are separate taps: this branch returns as soon as the
    // handle is on.
    if (!s.is("faucethandle", "placed")) {
        if (!s.uses("item_faucethandle")) return s.remark("The faucet handle is missing");
        s.play("PlaceMetalShort");
        s.consume();
        return s.save("faucethandle", "placed");
    }
    if (s.is("waterstatus", "on"))
        return s.remark("I think that did it, let's check if the drain was unclogged");
    // Water needs both the valves and the pipes solved. If just one is done, the handle turns and
    // the faucet stays dry, with the same remark as if neither were.
    const bool waterRuns = s.is("valvepuzzle", "solved") && s.is("pipepuzzle", "solved");
    s.run(turnFaucet(s, waterRuns));
    if (!waterRuns) return;
    // Saved before the water is shown, so leaving early doesn't lose it. From here on hasRunOut
    // depends on the bend alone, and a further tap on the faucet gives just the remark above.
    s.save("waterstatus", "on");
    s.perform(runWater(s));
}

static void loadScene75(Screen& s) {
    s.background();
    // The water's state is checked once, on loading, and not as a condition of the picture.
    // Otherwise the key would vanish the moment scene75FaucetHandle saves "on", before runWater
    // can let it fade.
    if (s.is("waterstatus", "off")) s.picture("key").when("supplyclosetkey", "no");
    s.sprite("water", "scene75_water_sheet", {Sequence::range(1, 24, 1000ms, 0)}).alpha = 0;
    Sequence forward = Sequence::range(1, 15, 800ms, 2);
    // The way back is the same 15 frames read from the end, 15 down to 1, so the handle returns
    // along the path it came. turnFaucet plays the two as "normal" and "reverse".
    s.sprite("anim", "scene75_faucet_sheet",
             {forward, {"reverse", {forward.frames.rbegin(), forward.frames.rend()}, 800ms, 2}})
        .when("faucethandle", "placed");
    // Goes with the key: after the water has run there is nothing left to see in the drain.
    s.hotspot("scene75Drain", says("I can faintly see something caught deep down the drain", 3800ms))
        .when("waterstatus", "off");
    s.dropTarget("scene75FaucetHandle", scene75FaucetHandle).unlessBusy();
}

Place kitchenette() {
    static constexpr Entry screens[] = {
        {69, loadScene69}, {70, loadScene70}, {71, loadScene71}, {72, loadScene72},
        {73, loadScene73}, {74, loadScene74}, {75, loadScene75}, {89, closeUp<ColourLid>},
    };
    return {screens, SoundName("RoomAmbience")};
}

}  // namespace game
