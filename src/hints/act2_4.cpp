// The rings, and what the calamity leaves of them.
#include "hints/table.h"

namespace hints {

// True while the gas is shut off on the side of the remote control and the remote still lies
// there. act2_4() and closeUps() use it negated in their entries for the key, which would
// otherwise come first and ask the player to switch the pipes. With both items "no" and
// act2_4_pipeshutoff at "2", the key is passed over and the remote on the round table is named.
// Once it is taken, this turns false and the key is next.
Condition remoteInReach() { return is("remote", "no") && is("act2_4_pipeshutoff", "2"); }

// Runs from the latest stage back to the earliest: past the bridge, after the calamity, then the
// laboratories before it. The lists for the two late stages end in a catch-all, so once either has
// begun, the unfinished errands below stay out of reach. The console's code works in the same way
// and cuts off the search for tools and keys. A new entry for a late stage therefore belongs
// inside its list, not at the end. The bin, the sheet and the steam count only until the hatch is
// open; the ladle carries no such guard, because the vat lies below that hatch.
Rules act2_4() {
    // Some values are steps of a longer job. The glass cabinet goes from "0" to "1" before the
    // thermos can be had. The nitrogen needs a ladle that is "filled" and a thermos that becomes
    // "combine": with the ladle empty the hint is the vat, or the advice to pour right there if it
    // has evaporated once; with the ladle filled it is the thermos. Then the padlock goes from
    // "locked" through "frosted" to "unlocked". After the calamity, the five places near the fire
    // get their own sentence before the suit is mentioned, so the player looks behind the flames
    // first.
    return {
        {is("act2_5_pastbridge", "yes"),
         Rules{{is("act2_5_hatchbomb", "on"),
                say("The thing has no power. There must be wires behind its hatch")},
               {is("act2_5_bomb", "off"), say("The wires behind the hatch don't meet yet")},
               {otherwise, say("It has power again. There's only one thing left to do")}}},
        {is("act2_4_calamityhappened", "yes"),
         Rules{
             {is("act2_4_firebox", "closed"),
              say("There's a fire extinguisher behind the pipes near the flames")},
             {is("act2_4_fe", "no"), say("The box is open. I should take the fire extinguisher")},
             {is("act2_4_isfireon", "yes"), say("I have to put out the fire")},
             {at("386", "387", "388", "389", "390"),
              say("The fire is out. I should see what lies behind it")},
             {is("act2_4_hazmatpuzzle", "unsolved"),
              Rules{
                  {is("act2_4_echomilitaryseen", "no"), lookAround(4400ms)},  // the suit was not seen yet
                  {is("act2_4_hazmatlabel1seen", "no") || is("act2_4_hazmatlabel2seen", "no"),
                   say("The suit's lock has symbols on it. There must be two labels like that around here")},
                  {otherwise, say("The two labels together show how to open the locker with the suit")}}},
             {is("act2_4_hazmat", "no"), say("I should put on the suit")},
             {otherwise, say("With the suit on, I can go through the door to the bridge")}}},
        {is("act2_4_largelabseen", "no"), lookAround(4400ms)},
        {is("act2_4_consolehasinputcode", "yes"),
         Rules{{at("325") && is("act2_4_consolesolved", "no"),
                say("The marker keeps its speed. I should press once against the drift, then wait")},
               left(say("The great console in the laboratory I unlocked could shut all of this down"),
                    at("325", "328", "379", "380", "381", "383"),
                    {{otherwise, say("The great console could shut all of this down")}})}},
        {is("act2_4_blueprintbin", "closed") && is("act2_4_hatchopen", "no"),
         say("There's a locked bin in the large laboratory. Its knob has to find the way out")},
        {is("cellophane", "no") && is("act2_4_hatchopen", "no"),
         say("There's a transparent sheet in the bin I opened")},
        left(say("Somewhere in the large laboratory lies a ladle. I'll want its long handle"),
             at("354", "362", "365", "366", "369", "370", "371", "378", "385"),
             {{is("act2_4_ladle", "no"), say("There's a ladle in the bowl beside the birthday cake")}}),
        {is("act2_4_steamseen", "no") && is("act2_4_hatchopen", "no"), lookAround(4400ms)},
        {is("act2_4_hatchopen", "no"),
         Rules{{!is("cellophane", "placed"), sheetsOnMap}, {otherwise, cards("scene326_hint", 1)}}},
        {is("act2_4_hammer", "no"), say("There's something below the hatch I opened")},
        {is("act2_4_thermos", "no"),
         Rules{{is("act2_4_glasscabinet", "0"),
                say("A hammer would break the glass cabinet in the large laboratory")},
               {is("act2_4_glasscabinet", "1"), say("One more blow, and the glass cabinet is open")},
               left(say("There's something left in the glass cabinet that I broke"), at("378"),
                    {{otherwise, say("There's a thermos among the bottles")}})}},
        {!is("act2_4_ladle", "filled") && !is("act2_4_thermos", "combine"),
         Rules{{is("act2_4_hasevaporated", "yes"),
                say("I should pour the nitrogen into the thermos right at the vat")},
               {otherwise, say("The ladle would reach into the vat below the hatch")}}},
        {!is("act2_4_thermos", "combine"),
         say("What's in the ladle won't stay there for long. The thermos would keep it")},
        {is("act2_4_pipecontrolcabinet", "locked"), say("Ice-cold metal breaks easily, even a padlock")},
        {is("act2_4_pipecontrolcabinet", "frosted"),
         say("The padlock is frozen through. A hammer should break it now")},
        {is("act2_4_pipecontrolcabinet", "unlocked"),
         say("The padlock is off. I should see what's in the cabinet")},
        {is("act2_4_key", "no") && !remoteInReach(),
         Rules{{!is("act2_4_pipeshutoff", "1"), cards("scene327_hint_chloro", 1)},
               left(say("The gas is gone from the hallway on the right. There's something beyond it"),
                    at("343", "344", "345"), {{otherwise, say("There's a key among the books")}})}},
        {is("remote", "no"),
         Rules{{!is("act2_4_pipeshutoff", "2"), cards("scene327_hint_propane", 1)},
               left(say("The gas is gone from the hallway on the left. There's something beyond it"),
                    at("351", "352", "353"),
                    {{otherwise, say("There's a remote control on the round table")}})}},
        {is("act2_4_lab1door", "locked"), say("The key I found should open the locked laboratory")},
        {is("act2_4_lab1door", "unlocked"), say("I should see what's behind the door I unlocked")},
        {is("remote", "placed"),
         say("The monitor can look around now. The console's code might be there somewhere")},
        {otherwise,
         say("With the remote control, the laboratory's monitor might show me the console's code")},
    };
}

}  // namespace hints
