// All that the light bulb can answer. First come the close-ups, each while the player stands before it; then
// the act that the story is in. What only leads to a lock is not asked for once that lock is open: some
// players guess, or remember.
#pragma once

#include "hints/rule.h"

namespace hints {

const Rules& table();

// Its parts, one file each.
Rules closeUps();
Rules act1_1();
Rules act1_2();
Rules act1_3();
Rules act2_0();
Rules act2_1();
Rules act2_2();
Rules act2_3();
Rules act2_4();

// What is often answered.
inline Answer notYet(Time length = 3500ms) { return say("I don't think I can solve this yet", length); }
inline const Answer noMoreUse = say("I don't think I'll need to use this for anything else", 4200ms);
inline const Answer imagesOnLightBox = say("The X-ray images belong on the light box");
inline const Answer sweepGround =
    say("There's something painted on the ground beside the road. I should sweep it");
inline const Answer scrapePlaster =
    say("Something's written under the plaster in the kitchenette. I could scrape it off");
inline const Answer sheetsOnMap = say("The transparent sheets could lie on the map in the large laboratory");
inline Answer lookAround(Time length = 3200ms) { return say("I should look around some more", length); }

Condition lockersStand();          // as the poster shows them
Condition redPipeFound();          // all three pieces of it
Condition everythingIsMeasured();  // of what the photos show
Condition remoteInReach();         // only one gas can be shut off, and it's the one before the remote control
Rules accessCard();                // the way to it, which some go late
Rule redPipeOnScale();             // whole or in part
Rule dumbwaiterBelow();            // its panel, which shows how the one above was set
Rule observationRoom();            // what was left there

}  // namespace hints
