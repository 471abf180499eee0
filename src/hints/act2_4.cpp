// The rings, and what the calamity leaves of them.
#include "hints/table.h"

namespace hints {

Rules act2_4() {
    return {
        {is("act2_5_pastbridge", "yes"),
         Rules{{is("act2_5_hatchbomb", "on"),
                say("The thing has no power. There must be wires behind its hatch")},
               {is("act2_5_bomb", "off"), say("The wires behind the hatch don't meet yet")},
               {otherwise, say("It has power again. There's only one thing left to do")}}},
        {is("act2_4_calamityhappened", "yes"),
         Rules{
             {is("act2_4_firebox", "closed"),
              say("There's a fire extinguisher behind the plates near the flames")},
             {is("act2_4_fe", "no"), say("The box is open. I should take the fire extinguisher")},
             {is("act2_4_isfireon", "yes"), say("I have to put out the fire")},
             {is("act2_4_hazmatpuzzle", "unsolved"),
              Rules{
                  {is("act2_4_hazmatlabel1seen", "no") || is("act2_4_hazmatlabel2seen", "no"),
                   say("The suit's lock has symbols on it. There must be two labels like that around here")},
                  {otherwise, say("The two labels together show how to open the locker with the suit")}}},
             {is("act2_4_hazmat", "no"), say("I should put on the suit")},
             {otherwise, say("With the suit on, I can go through the door to the bridge")}}},
        {is("act2_4_largelabseen", "no"), lookAround(4400ms)},
        {is("act2_4_consolehasinputcode", "yes"),
         Rules{{at("325") && is("act2_4_consolesolved", "no"),
                say("Short presses keep the marker in the green until the bar is full")},
               {otherwise, say("The great console could shut all of this down")}}},
        {is("act2_4_blueprintbin", "closed"),
         say("There's a locked bin in the large laboratory. Its knob has to find the way out")},
        {is("act2_4_ladle", "no") || (is("cellophane", "no") && is("act2_4_hatchopen", "no")),
         say("I left something in the large laboratory")},
        {is("act2_4_steamseen", "no") && is("act2_4_hatchopen", "no"), lookAround(4400ms)},
        {is("act2_4_hatchopen", "no"),
         Rules{{!is("cellophane", "placed"), sheetsOnMap}, {otherwise, cards("scene326_hint", 1)}}},
        {is("act2_4_hammer", "no"), say("There's something below the hatch I opened")},
        {is("act2_4_thermos", "no"),
         Rules{{is("act2_4_glasscabinet", "0"),
                say("A hammer would break the glass cabinet in the large laboratory")},
               {is("act2_4_glasscabinet", "1"), say("One more blow, and the glass cabinet is open")},
               {otherwise, say("I left something in the glass cabinet that I broke")}}},
        {!is("act2_4_ladle", "filled") && !is("act2_4_thermos", "combine"),
         say("The ladle would reach into the vat below the hatch")},
        {!is("act2_4_thermos", "combine"),
         say("What's in the ladle won't stay there for long. The thermos would keep it")},
        {is("act2_4_pipecontrolcabinet", "locked"), say("Ice-cold metal breaks easily, even a padlock")},
        {is("act2_4_pipecontrolcabinet", "frosted"),
         say("The padlock is frozen through. A hammer should break it now")},
        {is("act2_4_pipecontrolcabinet", "unlocked"),
         say("The padlock is off. I should see what's in the cabinet")},
        {is("act2_4_key", "no"),
         Rules{{!is("act2_4_pipeshutoff", "1"), cards("scene327_hint_chloro", 1)},
               {otherwise, say("The gas is gone from the hallway on the right. Something lies beyond it")}}},
        {is("remote", "no"),
         Rules{{!is("act2_4_pipeshutoff", "2"), cards("scene327_hint_propane", 1)},
               {otherwise, say("The steam is gone from the other hallway. Something lies beyond it")}}},
        {is("act2_4_lab1door", "locked"), say("The key I found should open the locked laboratory")},
        {is("act2_4_lab1door", "unlocked"), say("I should see what's behind the door I unlocked")},
        {is("remote", "placed"),
         say("The monitor can look around now. The console's code might be there somewhere")},
        {otherwise,
         say("With the remote control, the laboratory's monitor might show me the console's code")},
    };
}

}  // namespace hints
