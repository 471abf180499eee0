// The radiation wing.
#include "hints/table.h"

namespace hints {

// Shared by drawer() and the close-up of the locked bin in closeUps(), so both agree on when the
// colors can be compared.
Condition everythingIsMeasured() {
    // A single thing left unmeasured makes this false. drawer() asks before that whether all four
    // are "no", so with only the barrel measured the player hears that some are missing instead of
    // the full list.
    return is("act2_3_barrel_scanned", "yes") && is("act2_3_pipe_scanned", "yes") &&
           is("act2_3_crate_scanned", "yes") && is("act2_3_mask_scanned", "yes");
}

// A key may sit in either lock, and the two values tell which. Testing for both lets act2_3()
// accept the keys in either arrangement.
static Condition keyIsIn(SaveKey key) { return is(key, "placed_1") || is(key, "placed_2"); }

// How the tool drawer gives up its board: a bin with a jack, bars, and what lies behind them.
static Rules drawer() {
    // The bin must open before the jack is mentioned, the jack before the bars, and the bars
    // before the playing card. The final cards are reached only when the playing card is neither
    // "no" nor "yes".
    return {
        {is("act2_3_radiobin", "closed"),
         Rules{
             {is("act2_3_radioclueseen", "no"), lookAround(4400ms)},
             {is("geigercounter", "no"), say("Something hangs from the rail at the torn end of the walkway")},
             {is("act2_3_barrel_scanned", "no") && is("act2_3_pipe_scanned", "no") &&
                  is("act2_3_crate_scanned", "no") && is("act2_3_mask_scanned", "no"),
              say("The Geiger counter could measure the things in the photos: a crate, a barrel, some "
                  "pipes and a mask")},
             {!everythingIsMeasured(), say("I haven't measured all four things in the photos yet")},
             {otherwise, say("The colors on the Geiger counter match the ones on the locked bin")}}},
        {is("jack", "no"), say("There's something heavy in the bin I opened")},
        {!is("jack", "placed"), say("The jack could lift the bars that block the hallway")},
        left(say("I should search the room behind the bars"), at("289", "291", "292"),
             {{is("playingcard", "no"), say("Something lies on one of the beds in here")}}),
        {is("playingcard", "yes"), say("There's a row of cards on a table, and one is missing")},
        {otherwise, cards("scene280_hint", 4)},
    };
}

// The bulkhead stands on top, so a player with both keys in place hears about nothing else. Below
// it come the drawer, the battery, the generator and the safe it powers, which holds the second
// key.
Rules act2_3() {
    // Turned keys are checked before inserted ones, or the advice on turning could hide the
    // button. For the generator, the entry with both parts missing must precede the single ones:
    // with the battery "yes" and the circuit board "placed" it fails, and only the battery is
    // named.
    return {
        {is("bulkheadkeysturned", "yes") && is("bulkheaddoor", "closed"),
         say("The keys are turned. Now for the button beside them")},
        {keyIsIn("bulkheadkey1") && keyIsIn("bulkheadkey2") && is("bulkheaddoor", "closed"),
         say("Both keys are in. The second has to turn before the first springs back")},
        {is("act2_3_tooldrawer", "closed"), drawer()},
        {is("circuitboard", "no"), say("There's something in the drawer I opened")},
        {is("carbattery", "no"),
         Rules{{is("shuttlehatch", "open"), say("There's a battery in the shuttle that I opened")},
               {is("screwdriver", "no"),
                say("There's a screwdriver left in the tool cabinet, on the way to the laboratories")},
               {otherwise,
                say("The shuttle in the great cavern has a battery, behind a hatch that's screwed shut")}}},
        {!is("carbattery", "placed") && !is("circuitboard", "placed"),
         say("The generator in the guards' room is missing a battery and a circuit board")},
        {!is("carbattery", "placed"), say("The generator in the guards' room is still missing a battery")},
        {!is("circuitboard", "placed"),
         say("The generator in the guards' room is still missing a circuit board")},
        {!is("act2_3_circuitpuzzle", "solved"),
         say("The chips on the circuit board are in the wrong places")},
        {is("bulkheadkey2", "no"),
         Rules{{is("act2_3_safe", "closed"), say("The safe in the guards' room has power now")},
               {otherwise, say("There's something left in the safe that I opened")}}},
        observationRoom(),
        {is("bulkheaddoor", "closed"),
         say("Two keys for the great bulkhead, and two locks in the cabin with the telephones")},
        {otherwise, say("The great bulkhead's open. What were they so afraid of?")},
    };
}

}  // namespace hints
