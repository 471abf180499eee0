// The surgery: an empty table, somebody who still sits up on it, and a window that was never to be cleaned.
#include "game_screen/apparition.h"
#include "screens/places.h"

namespace game {

// --- Screen 251: as one enters

static void somebodySitsUp(Screen& s) {
    // Lets the scene happen only while the flag still reads "no". Nothing in this function changes
    // the flag itself; the key is handed to appear along with the sounds and times.
    if (!s.is("act2_2_echomedseen", "no")) return;
    appear(s, {"act2_2_echomedseen", "echo_02", 1500ms, 3300ms, {{"scene251_echoanim__sheet", 24, 2400ms}}});
    // It takes a moment to find a word, wherever the player is by then.
    s.game.after(4000ms, [&game = s.game] { game.remark("???", 4200ms); });
}

static void loadScene251(Screen& s) {
    s.background();
    somebodySitsUp(s);
    s.seen("act2_2_surgroomseen");
    s.words("sign", "scene251_sign_");
    // The window goes from "dirty" to "sprayed" to "clean". There is no picture for "dirty", so
    // the plain background has to stand for it.
    s.picture("window_sprayed").when("act2_2_window", "sprayed");
    s.picture("window_clean").when("act2_2_window", "clean");
    // The sponge and the pincers are picked up on screens 252 and 253. Their flags are tested here
    // too, so that they are gone from the wide view as well.
    s.picture("sponge").when("sponge", "no");
    s.picture("pincers").when("pincers", "no");
    s.lamps({.32, .4});
    s.exit("scene251to252");
    s.exit("scene251to254");
    s.hotspot("scene251Table", says("Nobody's lying here. And yet the cloth is still warm"));
    s.exit("scene251to253");
}

// --- Screen 252: the sink

static void scene252Sink(Screen& s) {
    // The sponge is not consumed here, since wipeWindow still needs it.
    if (s.uses("item_sponge")) return s.remark("Not a drop comes out. The sponge stays dry");
    s.needs("A sink, either hardly used or well cleaned", 3700ms);
}

static void loadScene252(Screen& s) {
    s.background();
    s.words("sign", "scene252_sign_");
    s.dropTarget("scene252Sink", scene252Sink);
    s.hotspot("scene252Gown", says("The gown is clean. The towel isn't"));
    s.hotspot("scene252Towel",
              says("Whoever dried their hands on this hadn't washed them long enough", 3800ms));
    s.thing("scene252Sponge", "sponge", "item_sponge", "pick_up_clothing",
            "A sponge. I shudder to think about what it's been used to clean", 3900ms);
}

// --- Screen 253: the tray

static void loadScene253(Screen& s) {
    s.background();
    s.hotspot("scene253Tray", says("Bloody latex gloves and bandages, never a good sign", 3700ms));
    s.hotspot("scene253Instruments", says("A saw beside the scalpels. I'll leave that where it is"));
    // No duration is given, so the remark stays for the default time.
    s.thing("scene253Pincers", "pincers", "item_pincers", "PickUpScissors", "A pair of medical pincers");
}

// --- Screen 254: the window

static void sprayWindow(Screen& s) {
    // First of two steps: only the spray bottle moves the window on, and it is used up. A sponge
    // brought too early gets a hint and is kept for the second step.
    if (s.uses("item_spraybottle")) {
        s.consume();
        s.play("FoamSprayBottle");
        s.save("act2_2_window", "sprayed");
    } else if (s.uses("item_sponge")) {
        s.remark("The sponge alone won't cut it, the window's too dirty");
    } else {
        s.needs("Never seen a window this dirty, the grime's stuck to the glass");
    }
}

static void wipeWindow(Screen& s) {
    // The guard returns before consume, so the sponge is spent only on a window that has been
    // sprayed.
    if (!s.uses("item_sponge"))
        return s.needs("There must be something around here I can use to wipe off the dirt...");
    s.consume();
    s.play("Rag_2");
    s.save("act2_2_window", "clean");
}

// The drop target below is gone once the window is "clean", so "not dirty" can only mean "sprayed"
// here. A sponge dropped on the dirty window ends in the hint of sprayWindow; dropped again after
// the spraying, it wipes the glass clean.
static void scene254Window(Screen& s) { s.is("act2_2_window", "dirty") ? sprayWindow(s) : wipeWindow(s); }

static void loadScene254(Screen& s) {
    // One background for each of the three states. Their conditions exclude one another, so a save
    // in sprayWindow or wipeWindow swaps the view.
    s.background("scene254_dirty").when("act2_2_window", "dirty");
    s.background("scene254_sprayed").when("act2_2_window", "sprayed");
    s.background("scene254_clean").when("act2_2_window", "clean");
    s.words("text", "scene254_text_").when("act2_2_window", "clean");
    s.exit("scene254to255");
    s.dropTarget("scene254Window", scene254Window).whenNot("act2_2_window", "clean");
}

// --- Screen 255: the whiteboard behind it

static void loadScene255(Screen& s) {
    s.seen("act2_2_whiteboardseen");
    s.background();
    // The picture and the hotspot below test the same flag, so the key and the remark about it
    // disappear together.
    s.picture("key").when("bulkheadkey1", "no");
    s.words("text", "scene255_text_");
    s.hotspot("scene255Key", says("A key, on the wrong side of the glass")).when("bulkheadkey1", "no");
}

Place surgery() {
    // The numbers must match those in the exit names: "scene254to255" relies on the entry for 255.
    static constexpr Entry screens[] = {
        {251, loadScene251}, {252, loadScene252}, {253, loadScene253},
        {254, loadScene254}, {255, loadScene255},
    };
    return {screens, SoundName("RoomAmbience")};
}

}  // namespace game
