// The watch room: a safe that wants the current of a generator, a tool cabinet that wants to be read from
// playing cards, and a crate that nobody should keep indoors.
#include "game_screen/bulkhead.h"
#include "puzzles/circuit_board.h"
#include "puzzles/playing_cards.h"
#include "puzzles/tool_drawer_lock.h"
#include "screens/geiger.h"
#include "screens/places.h"

namespace game {

// Builds a front room and a back room whose puzzles feed one another through saved values. The
// tool drawer on 310 yields the circuit board, which goes into the generator on 306, as does the
// car battery, in either order. With both placed and the circuit solved, hasCurrent becomes true:
// the safe's lamp shows on 304, 305 and 307, and the safe on 307 opens and gives up a bulkhead
// key. The wide views repeat the state of the close ones, so a changed key or value has to be
// changed in each of them.
static void torchlight(Screen& s, double deepestShadow = .035) { firelight(s, deepestShadow); }

// --- The safe's lock has current once the battery and the board's chips are where they belong. Its lamp
// tells.

static bool hasCurrent(const Screen& s) {
    // All three must hold: a solved board without the battery still gives no current.
    return s.is("carbattery", "placed") && s.is("circuitboard", "placed") &&
           s.is("act2_3_circuitpuzzle", "solved");
}

static void showSafeLamp(Screen& s, std::string_view lit) {
    // Current depends on three keys together, so the condition is a function, not a key and a
    // value. It holds the screen by reference and may only be asked while the screen lives.
    s.picture(lit).when([&s] { return hasCurrent(s); });
}

// The lamps of the generator's board are dark without the battery, amber while a chip sits wrong, and green.
static void showBoard(Screen& s) {
    // The three pictures exclude one another, and none shows before the board is placed. Without
    // the battery it is this one, whatever the chips say.
    s.picture("circuitboard_nopower").when("circuitboard", "placed").whenNot("carbattery", "placed");
    // One pass for each outcome. Once the puzzle is solved, the first pass asks whether true
    // equals false and stays hidden, and the second shows circuitboard_complete. The loop's value
    // is captured by copy, since the condition is asked after the loop has ended.
    for (const bool solved : {false, true})
        s.picture(solved ? "circuitboard_complete" : "circuitboard_incomplete")
            .when("circuitboard", "placed")
            .when("carbattery", "placed")
            .when([&s, solved] { return s.is("act2_3_circuitpuzzle", "solved") == solved; });
}

// --- Screen 304: as one enters. Left the generator and the safe, ahead the back room

static void loadScene304(Screen& s) {
    s.background();
    showSafeLamp(s, "safe_live");
    s.picture("safe_open").when("act2_3_safe", "open");
    s.picture("key").when("act2_3_safe", "open").when("bulkheadkey2", "no");
    s.picture("uncovered").whenNot("act2_3_radiocrate", "covered");  // in the back room
    s.picture("battery").when("carbattery", "placed");
    showBoard(s);
    s.words("sign", "scene304_sign_");
    s.exit("scene304to305");
    s.exit("scene304to308");
    s.hotspot("scene304Cycle", says("There was light for as long as somebody pedalled"));
    s.hotspot("scene304Coats", says("Only threads where the buttons were. Somebody lost at cards", 3600ms));
    torchlight(s);
}

// --- Screens 305 and 306: the generator, its board and its battery

static void loadScene305(Screen& s) {
    s.background();
    showSafeLamp(s, "safe_live");
    s.picture("safe_open").when("act2_3_safe", "open");
    s.picture("key").when("act2_3_safe", "open").when("bulkheadkey2", "no");
    s.picture("battery").when("carbattery", "placed");
    showBoard(s);
    s.exit("scene305to306");
    s.exit("scene305to307");
    torchlight(s, .03);
}

static void scene306to290(Screen& s) {
    // The cases are asked in this order: a placed board opens up close, a hand without the board
    // gets a hint, and only then is the board used up and placed. So the tap that places it does
    // not open it; that takes another.
    if (s.is("circuitboard", "placed")) return s.go(290);
    if (!s.uses("item_circuitboard")) return s.needs("I'll need to find something to place here", 3500ms);
    s.consume();
    s.save("circuitboard", "placed");
    s.play("PlaceSmall");
}

static void scene306BatterySlot(Screen& s) {
    if (s.is("carbattery", "placed"))
        return s.remark("Hopefully there's still some charge left in the car battery", 3900ms);
    if (!s.uses("item_carbattery")) return s.needs("Looks like a battery mount of sorts", 3900ms);
    s.consume();
    s.save("carbattery", "placed");
    // Screen 290 can be entered without the battery, so the chips may have been set before it
    // came. The circuit is therefore judged here too, after the battery is saved as placed.
    judgeCircuit(s);
    s.play("PlaceMedium");
}

static void loadScene306(Screen& s) {
    s.background();
    showBoard(s);
    s.picture("battery").when("carbattery", "placed");
    s.dropTarget("scene306to290", scene306to290);
    s.dropTarget("scene306BatterySlot", scene306BatterySlot);
    torchlight(s);
}

// --- Screen 307: the safe

static Script openSafe(Screen& s) {
    s.play("metal_box_open_01", 460ms);
    co_await 500ms;
    // Saved only after 500ms, when the handle has finished its turn of 350ms. The save is what
    // brings up the open safe and its contents and switches off the hotspot on the door.
    s.save("act2_3_safe", "open");
}

static Script rattle(Screen& s) {
    auto& handle = s.sprite("handle_anim");
    // The handle needs 350ms to turn, so it is held for another 250ms before it goes back.
    co_await 600ms;
    handle.play("reverse");
    co_await 350ms;
    // The remark comes only at the first failed try, 950ms after the tap; later the handle just
    // turns and returns.
    if (s.is("act2_3_safetried", "yes")) co_return;
    s.remark("Not opening, it must be electronically locked", 3900ms);
    s.save("act2_3_safetried", "yes");
}

static void scene307Safe(Screen& s) {
    auto& handle = s.sprite("handle_anim");
    // Frame 1 is the handle at rest. After a failed try the reverse sequence brings it back there,
    // so that the safe can be tried again.
    if (handle.frame() != 1) return;  // it turns already
    handle.play("normal");
    // The current is asked for at the tap itself. Either way the handle has begun to turn, so both
    // scripts count their waits from the same start.
    hasCurrent(s) ? s.perform(openSafe(s)) : s.run(rattle(s));
}

static void scene307Key(Screen& s) { takeBulkheadKey(s, 2); }

static void loadScene307(Screen& s) {
    s.background("scene307_closed");
    showSafeLamp(s, "live");
    // One sheet serves both ways: the second sequence runs from frame 8 back to 1 and is called by
    // its name, "reverse".
    s.sprite("handle_anim", "scene307_handle_sheet",
             {Sequence::range(1, 8, 350ms), Sequence::range(8, 1, 350ms, 1, "reverse")})
        .showFrame(1);
    // Lies over the closed picture, the lamp and the handle, so none of them has to be removed
    // when the safe opens.
    s.background("scene307_open").when("act2_3_safe", "open");
    s.picture("key").when("act2_3_safe", "open").when("bulkheadkey2", "no");
    s.hotspot("scene307Safe", scene307Safe).when("act2_3_safe", "closed").unlessBusy();
    s.hotspot("scene307Drawing", says("A drawing of the boiler. They must have been proud of it", 3600ms))
        .when("act2_3_safe", "open");
    s.hotspot("scene307Orders", says("Orders for the night watch. There's no code among them", 3600ms));
    s.hotspot("scene307Keepsakes", says("Old keepsakes. The safe can keep them")).when("act2_3_safe", "open");
    s.hotspot("scene307Key", scene307Key).when("act2_3_safe", "open").when("bulkheadkey2", "no");
    torchlight(s);
}

// --- Screen 308: the back room. Left the tool cabinet, right the card table

static void loadScene308(Screen& s) {
    s.background("scene308_closed");
    s.picture("open").whenNot("act2_3_tooldrawer", "closed");
    s.picture("card").when("playingcard", "placed");
    s.hotspot("scene308Cable", says("Old cable, too brittle to be of any use"));
    s.hotspot("scene308Beds", says("Not a crease in these beds. Nobody here dared to fall asleep", 3900ms));
    s.hotspot("scene308Owl", says("An owl with a cup of coffee. It never sleeps either", 3600ms));
    s.exit("scene308to310");
    s.exit("scene308to311");
    s.hotspot("scene308Radio", says("Still tuned to a station back home", 3000ms));
    s.hotspot("scene308Cups", says("One cup for every night they stayed awake", 3200ms));
    s.hotspot("scene308Spoons",
              says("A pot full of spoons on a string. Whoever nodded off woke everybody", 3900ms));
    torchlight(s);
}

// --- Screens 310 and 280: the tool drawer and its lock

static void loadScene310(Screen& s) {
    s.background("scene310_closed");
    s.background("scene310_open").when("act2_3_tooldrawer", "open");
    // Once the drawer is open there is no more need for its lock, and this way to it closes.
    s.exit("scene310to280").whenNot("act2_3_tooldrawer", "open");
    s.hotspot("scene310Note", says("Somebody tried to work out this lock. It took a lot of coffee", 3900ms));
    // Speaks only when the board has been taken. A board that is already placed in the generator
    // counts as well, since the value only has to differ from "no".
    s.hotspot("scene310Background", says("Nothing else in here looks particularly useful", 3900ms))
        .whenNot("circuitboard", "no");
    // The further condition keeps the board out of reach until the drawer is open.
    s.thing("scene310CircuitBoard", "circuitboard", "item_circuitboard", "PickUpSmall_disk",
            "A circuit board, looks to be the only useful thing in here", 3900ms)
        .when("act2_3_tooldrawer", "open");
    torchlight(s);
}

// --- Screens 311, 312 and 309: the card table

static void loadScene311(Screen& s) {
    s.background("scene311_covered");
    s.picture("uncovered").whenNot("act2_3_radiocrate", "covered");
    s.picture("card").when("playingcard", "placed");
    s.hotspot("scene311Doorway", says("That's just the way back to the front room"));
    s.exit("scene311to312");
    s.exit("scene311to313");
    torchlight(s);
}

static void loadScene312(Screen& s) {
    s.background();
    s.picture("uncovered").whenNot("act2_3_radiocrate", "covered");
    s.picture("card").when("playingcard", "placed");
    s.exit("scene312to309");
    torchlight(s);
}

// --- Screens 313 and 314: the crate below its cover, and the Geiger counter before it

static void scene313to314(Screen& s) {
    // The first tap takes off the cover, and the next one scans the crate.
    if (!s.is("act2_3_radiocrate", "covered"))
        return scan(s, 314, "act2_3_crate_scanned",
                    "There must be a better place to store this radioactive crate than in here...", 3500ms);
    s.save("act2_3_radiocrate", "uncovered");
    s.play("CombineClothWrap");
    // The lock is given what fadeTo returns, so it follows the length of the fade. As the crate is
    // already saved as uncovered, a tap in mid-fade would otherwise start the scan.
    s.lockFor(s["uncovered"].fadeTo(1, 500ms));
}

static void loadScene313(Screen& s) {
    s.background("scene313_covered");
    // Sets alpha instead of using when, because a condition would switch the picture as soon as
    // the state is saved, and scene313to314 wants to fade it in. Covered gives 0, anything else 1.
    s.picture("uncovered").alpha = !s.is("act2_3_radiocrate", "covered");
    s.hotspot("scene313Candles", says("Candles on the floor. That's either a birthday or a warning", 3800ms));
    s.hotspot("scene313Cover", says("A cover and a rope won't hold back radiation"))
        .whenNot("act2_3_radiocrate", "covered");
    s.dropTarget("scene313to314", scene313to314).unlessBusy();
    torchlight(s);
}

static void loadScene314(Screen& s) { showGeigerCounter(s, "geiger_01"); }

Place watchRoom() {
    // The puzzles 290, 280 and 309 have no loader above; closeUp makes one from the puzzle's type.
    // The entries follow the way through the rooms, not their numbers.
    static constexpr Entry screens[] = {
        {304, loadScene304},          {305, loadScene305},
        {306, loadScene306},          {290, closeUp<CircuitBoard>},
        {307, loadScene307},          {308, loadScene308},
        {310, loadScene310},          {280, closeUp<ToolDrawerLock>},
        {311, loadScene311},          {312, loadScene312},
        {309, closeUp<PlayingCards>}, {313, loadScene313},
        {314, loadScene314},
    };
    return {screens, SoundName("RoomAmbience")};
}

}  // namespace game
