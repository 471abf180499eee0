// The radiation wing.
#include "hints/table.h"

namespace hints {

Rules act2_3() {
    return {
        {is("act2_3_radiobin", "closed"),
         Rules{{is("act2_3_radioclueseen", "no"), lookAround},
               {is("geigercounter", "no"), say("I heard something ticking on the walkway", 4400ms)},
               {is("act2_3_barrel_scanned", "no") || is("act2_3_pipe_scanned", "no") ||
                    is("act2_3_crate_scanned", "no") || is("act2_3_mask_scanned", "no"),
                say("The geiger counter could measure the things in the photos: a crate, a barrel, some "
                    "pipes and a mask",
                    4400ms)},
               {otherwise, say("The colours on the geiger counter are those on the locked bin", 4400ms)}}},
        {is("jack", "no"), say("There's something heavy in the bin I opened", 4400ms)},
        {!is("jack", "placed"), say("The jack could lift the bars that block the hallway", 4400ms)},
        {is("playingcard", "no"), say("I should search the room behind the bars", 4400ms)},
        {is("act2_3_tooldrawer", "closed"),
         Rules{
             {is("playingcard", "yes"), say("There's a row of cards on a table, and one is missing", 4400ms)},
             {otherwise, cards("scene280_hint", 4)}}},
        {is("circuitboard", "no"), say("There's something in the drawer I opened", 4400ms)},
        {is("carbattery", "no"),
         say("The shuttle in the great cavern has a battery, behind a screwed hatch", 4400ms)},
        {!is("carbattery", "placed") || !is("circuitboard", "placed"),
         say("The generator in the guards' room lacks a battery and a circuit board", 4400ms)},
        {!is("act2_3_circuitpuzzle", "solved"),
         say("The chips on the circuit board are in the wrong places", 4400ms)},
        {is("bulkheadkey2", "no"), say("The safe in the guards' room has power now", 4400ms)},
        {is("bulkheaddoor", "closed"),
         say("Two keys for the great bulkhead, and two locks in the cabin with the telephones", 4400ms)},
        {otherwise, say("The great bulkhead's open. What were they so afraid of?", 4400ms)},
    };
}

}  // namespace hints
