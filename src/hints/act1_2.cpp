// Arrivals, works and the stairwell.
#include "hints/table.h"

namespace hints {

// Jigsaw, safe, card. Whoever got past the stairwell's padlock without the card is sent back for it.
Rules accessCard() {
    // The open safe comes first, so a player who has opened it is not sent to the jigsaw. The
    // jigsaw rules must keep their order: "not solved" is also true of "no" and "yes", so it may
    // only follow the rules that catch those two. It is left with values in between, when the
    // pieces are no longer in hand but the picture isn't finished. After that, a player who hasn't
    // seen the blocked hallway is told to look around during act "1_2", but in another act is told
    // roughly where to go. The cards come last.
    return {
        {is("wallsafe", "open"),
         say("I should take what's in the wall safe, in the hallway with the bricks")},
        {is("jigsawpieces", "no"), say("There's a box with a jigsaw puzzle in the waiting room")},
        {is("jigsawpieces", "yes"),
         say("The table by the bag scanner would be a good place to lay out the jigsaw")},
        {!is("jigsawpieces", "solved"), say("I should put the jigsaw together on that table")},
        {is("act1_2_blockedhallwayseen", "no"),
         Rules{{is("act", "1_2"), lookAround()},
               {otherwise, say("An access card might turn up near the boiler room, past the lockers")}}},
        {otherwise, cards("scene95_hint", 7)},
    };
}

// One piece on the scale is enough for this rule, since the boiler room needs all three. It
// compares with "placed" exactly, so a piece with the value "placed_puzzle" does not count as
// being on the scale. In act1_2() it stands after the test for missing pieces: with pipe1 "yes",
// pipe2 "placed" and pipe3 "no", the player is first led to pipe3, and hears of the scale only
// when that has been taken.
Rule redPipeOnScale() {
    return {is("pipe1", "placed") || is("pipe2", "placed") || is("pipe3", "placed"),
            say("There's still red pipe for the boiler room on the scale in the tunnels")};
}

// Rules run in the order in which finds are needed, and several lean on the ones above. The
// padlock rule follows the card rule, so an open stairwell sends the player on only when the card
// is no longer "no". The scraper is mentioned only while the maintenance door is closed, because
// its use ends there. For the pipe puzzle, missing pieces hand over to the whole act1_1() table,
// then come pieces on the scale, then those in hand: pipe2 "unscrewed" goes to act1_1(), all three
// "yes" to the panel. The valve rules likewise take the cord's "no", then "yes", and leave the
// clocks for any later value.
Rules act1_2() {
    return {
        {is("act1_2_jigsawboxseen", "no") && is("wallsafe", "closed"), lookAround()},
        {is("keycard", "no"), accessCard()},
        {is("stairwellpadlock", "complete"), say("The stairwell's open. I should see what's beyond it")},
        {is("securitydoor", "closed"),
         say("The card from the safe might work on the scanner beside the security room")},
        {is("act1_2_securityseen", "no"),
         say("The security room's open. I should have a look around in there")},
        left(say("There's something left in the security room"), at("40", "76", "77", "78"),
             {{is("scraper", "no") && is("maintenancedoor", "closed"),
               say("There's a scraper on the counter, beside the cups")},
              {is("coloredpuzzledial", "no"),
               say("There's something colorful in front of the scanner's screen")},
              {is("bag2", "no"), say("There's a bag on the coat stand")}}),
        {is("act1_2_kitchenetteseen", "no"),
         say("There's a kitchenette off the hallway that I haven't seen yet")},
        {is("maintenancedoor", "closed"),
         Rules{{is("kitchenettewall", "unscraped"), scrapePlaster},
               {is("act1_2_maintenancedoorseen", "no"),
                say("There's a door in the hallway that I haven't tried yet")},
               {otherwise, say("The number on the kitchenette's wall might open the maintenance room")}}},
        {is("pipepuzzle", "unsolved"),
         Rules{{is("pipe1", "placed_puzzle"),
                say("The pipes in the boiler room still need to be put in order")},
               {!redPipeFound(), act1_1()},
               redPipeOnScale(),
               {otherwise, say("The panel in the boiler room is missing a red pipe, and I have one")}}},
        {is("extensioncord", "no") && is("valvepuzzle", "unsolved"),
         say("There's a cable in the boiler room I could use")},
        {is("extensioncord", "yes") && is("valvepuzzle", "unsolved"),
         say("The clocks in the security room need a longer cable")},
        {is("valvepuzzle", "unsolved"),
         say("The valves in the boiler room look like clocks that show different cities")},
        {!is("coloredpuzzledial", "placed"), say("The colored dial belongs somewhere in the kitchenette")},
        {is("coloredpuzzlebox", "closed"), say("I should open the box on the side table in the kitchenette")},
        left(say("There's something left in the kitchenette"), at("70", "71", "72", "73", "74", "75"),
             {{is("faucethandle", "no"), say("There's a faucet handle in the box that I opened")}}),
        {is("faucethandle", "yes"), say("The faucet in the kitchenette is missing its handle")},
        {is("waterstatus", "off"),
         say("Something's stuck in the kitchenette's drain. Running water might move it")},
        {is("kitchenettedrawer", "closed") && is("supplyclosetkey", "no"),
         say("I should look below the sink in the kitchenette")},
        {is("kitchenettepipe", "on"), say("My pipe wrench should take off the pipe below the sink")},
        {is("supplyclosetkey", "no"), say("Something came out of the drain in the kitchenette")},
        {is("supplyroomdoor", "closed"), say("The key from the drain might fit the supply room")},
        {is("sledgehammer", "no"), say("There's something heavy left in the supply room")},
        {is("officewall", "intact"), say("One of the walls near the lockers was bricked up in a hurry. It "
                                         "won't stand up to a sledgehammer")},
        {is("officedeskpuzzle", "unsolved"),
         Rules{{is("act1_2_posterseen", "no"),
                say("There's a poster in the office that deserves a closer look")},
               {lockersStand(), say("The symbols in the open and closed lockers must have something to do "
                                    "with the office desk")},
               {otherwise, cards("scene94_hint", 4)}}},
        left(say("There's something left in one of the lockers"), at("94"),
             {{is("bag1", "no"), say("There's a bag in the last locker, at the bottom right")}}),
        {is("bag3", "no"), say("There's something left in the office desk")},
        {is("act1_2_bag1seen", "no") || is("act1_2_bag2seen", "no") || is("act1_2_bag3seen", "no"),
         say("The bags could go through the scanner, and the security room shows what's in them")},
        {otherwise, cards("scene35_hint", 3)},
    };
}

}  // namespace hints
