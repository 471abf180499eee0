// Help with the lock, panel or device that the player stands before.
#include "hints/table.h"
#include "names/numbers.h"

namespace hints {

// The arrangement of the eight lockers that counts as right. closeUps() asks for it twice: at
// scene "94" it ends the help with the lockers, and at scene "60" it is enough to send the player
// to them, even if the poster was never seen. Both have to go by the same arrangement, so it is
// written down only here.
Condition lockersStand() {
    // Lockers 1, 6, 7 and 8 must be "open" and 2 to 5 "closed". One locker out of place makes this
    // false: with locker 3 "open" and the rest right, a player at scene "94" who has the first bag
    // and has seen the poster gets the cards of scene94_hint. The check on locker 8 and the first
    // bag comes before this one there, so a bag still lying in the open locker is named first.
    return is("locker1", "open") && is("locker2", "closed") && is("locker3", "closed") &&
           is("locker4", "closed") && is("locker5", "closed") && is("locker6", "open") &&
           is("locker7", "open") && is("locker8", "open");
}

// The padlock asks for one figure after the other; each bag holds one.
static Rule padlock(std::string_view figure, SaveKey bag, SaveKey bagSeen, std::string_view cardSet,
                    int count) {
    // Applies only while the padlock waits for this very figure, so of the three rules built from
    // it no two can match together. Inside, the order follows what the player lacks: an open
    // security door and the bag, then the look through the scanner, then the cards. With the
    // padlock at "2", the security door open and bag2 "yes" but act1_2_bag2seen "no", the hint is
    // the scanner; once that is "yes", it is the one card of scene35_hint2_. The string views
    // don't own their text, so callers should pass literals, as closeUps() does.
    return {at("35") && is("stairwellpadlock", figure),
            Rules{
                {is("securitydoor", "closed") || is(bag, "no"), notYet()},
                {is(bagSeen, "no"), say("I should put the bags I found through the scanner", 4000ms)},
                {otherwise, solvingCards(cardSet, count)},
            }};
}

// Every entry begins with the scene it belongs to, and many add that the lock is still shut, so a
// solved one drops out. Unlike the lists for the acts, this one has no catch-all at its end: in
// other places nothing here matches. An answer depends on what the player has found. notYet()
// stands where a clue or a part is missing, cards where the clues are there, and noMoreUse where a
// device has served its purpose. When a clue is added to a puzzle, its test belongs before the
// cards, or they would give away what the player hasn't seen.
Rules closeUps() {
    // Where entries for one scene overlap, the narrower goes first. At "205" three tests share
    // du_lid "on": both screws out, then the hex key in hand, then neither; with the last one on
    // top, the others would never be reached. Scene "327" is split by what is still to fetch: the
    // key first, then the remote, and noMoreUse when both are taken. With the key and the remote
    // "no" and the pipes at "2", none of the three applies, and the sentence for the remote is
    // found in act2_4(). At "91" redPipeOnScale() supplies a whole entry, so it stands there
    // without braces.
    return {
        // --- The end
        {at("316") && is("act2_5_bomb", "off"), Help::step},

        // --- Act 2_4
        {at("326") && is("act2_4_hatchopen", "no"),
         Rules{{is("cellophane", "placed"), cards("scene326_hint", 1)},
               {is("cellophane", "yes"), sheetsOnMap},
               {otherwise, notYet()}}},
        {at("330") && is("act2_4_cellophanesolved", "no") && is("act2_4_hatchopen", "no"),
         Rules{{is("cellophane", "placed"), Help::step},
               {is("cellophane", "yes"), sheetsOnMap},
               {otherwise, followedBy("Something's still missing from the map", notYet())}}},
        {at("329"),
         Rules{{is("act2_4_hazmatlabel1seen", "yes") && is("act2_4_hazmatlabel2seen", "yes"),
                cards("scene329_hint", 2)},
               {otherwise, say("I don't think I can solve this yet, I should look around first", 3500ms)}}},
        {at("327") && is("act2_4_key", "no") && !is("act2_4_pipeshutoff", "1") && !remoteInReach(),
         cards("scene327_hint_chloro", 1)},
        {at("327") && is("remote", "no") && !is("act2_4_key", "no") && !is("act2_4_pipeshutoff", "2"),
         cards("scene327_hint_propane", 1)},
        {at("327") && !is("act2_4_key", "no") && !is("remote", "no"), noMoreUse},
        {at("325") && is("act2_4_consolehasinputcode", "no") && is("remote", "no"),
         say("The console wants an ID code. One of the monitors in here still works")},
        {at("315") && is("act2_4_blueprintbin", "closed"), Help::skip},
        {at("295") && is("act2_4_firebox", "closed"), Help::skip},

        // --- Act 2_3
        {at("290") && is("act2_3_circuitpuzzle", "unsolved"),
         Rules{{is("carbattery", "placed"), Help::step},
               {is("carbattery", "yes"), say("The generator needs the battery I found", 3500ms)},
               {otherwise, notYet()}}},
        {at("285") && is("act2_3_radiobin", "closed"),
         Rules{{everythingIsMeasured(), cards("scene285_hint", 4)},
               {is("geigercounter", "no") || is("act2_3_radioclueseen", "no"), notYet()},
               {otherwise, say("I should measure the radiation of the things in the photos", 3500ms)}}},
        {at("280") && is("act2_3_tooldrawer", "closed"),
         Rules{{is("playingcard", "no"), notYet()},
               {is("playingcard", "yes"), say("There's a row of cards on a table, and one is missing")},
               {otherwise, cards("scene280_hint", 4)}}},

        // --- Act 2_2
        {at("275") && is("act2_2_xrayimagessolved", "no") && is("act2_2_basementdoor", "closed"),
         Rules{{is("xrayimages", "yes"), imagesOnLightBox},
               {is("xrayimages", "no"), notYet()},
               {is("act2_2_medicalreportseen", "no"), notYet()},
               {otherwise, say("The note from the filing cabinet should tell me the order", 3500ms)}}},
        {at("274") && is("act2_2_basementdoor", "closed"),
         Rules{{is("act2_2_medicalreportseen", "yes") && is("xrayimages", "placed"),
                say("The X-ray images I hung up might have something to do with this code", 4000ms)},
               {is("xrayimages", "yes"), imagesOnLightBox},
               {otherwise, notYet()}}},
        {at("273"), Rules{{is("projectorpuzzle", "unsolved") || is("projslide1", "no") ||
                               is("projslide2", "no") || is("projslide3", "no"),
                           notYet()},
                          {is("act2_2_projslideseen", "no"),
                           say("I should take a look at the slides in the auditorium's projector", 3500ms)},
                          {otherwise, cards("scene273_hint", 3)}}},
        {at("270") && is("act2_2_medcabinet", "closed"), Help::step},
        {at("268"),
         Rules{{is("act2_2_whiteboardseen", "no"), notYet()},
               {otherwise, say("The whiteboard behind the dirty window had marks like these", 4000ms)}}},

        // --- Act 2_1
        {at("230") && is("projectorpuzzle", "unsolved"),
         Rules{{is("act2_2_pipesseen", "yes"), cards("scene230_hint", 2)}, {otherwise, notYet()}}},
        {at("229") && !is("networkcard", "placed"), say("One of the servers needs a new network card")},
        {at("225") && is("firecabinet", "closed"),
         Rules{{!is("oscilloscope", "unsolved"), cards("scene225_hint", 9)},
               {is("act2_1_blueprintseen", "no"), notYet()},
               {is("act2_1_oscilloscopeseen", "no"),
                say("These lamps could show a curve, like the one on the blueprint", 4000ms)},
               {otherwise,
                say("The oscilloscope seems linked to this lock. I should solve that first", 4200ms)}}},
        {at("220") && is("serverdoor", "closed"),
         Rules{{is("act2_1_moleculeseen", "no"), notYet()}, {otherwise, solvingCards("scene220_hint", 7)}}},
        {at("215") && is("toolcabinet", "closed"),
         Rules{{is("act2_1_calculatorseen", "no") || is("act2_1_serverclueseen", "no"), notYet()},
               {otherwise, cards("scene195_hint", 9)}}},
        {at("210") && is("laserpuzzle", "unsolved"), Help::step},
        {at("205") && is("du_door", "closed"),
         Rules{{is("du_lid", "on") && is("du_screw1", "off") && is("du_screw2", "off"),
                say("Both screws are out. The lid should come off now", 3500ms)},
               {is("du_lid", "on") && is("hexkey", "yes"),
                say("The hex key I found should fit these screws", 3500ms)},
               {is("du_lid", "on"), say("There must be a tool nearby to unscrew this lid", 3500ms)},
               {is("act2_1_corkboardseen", "no") || is("act2_1_slideseen", "no"), notYet()},
               {otherwise, cards("scene205_hint", 3)}}},
        {at("200") && is("oscilloscope", "unsolved"),
         Rules{{!is("firecabinet", "closed"), noMoreUse},
               {is("act2_1_blueprintseen", "no"), notYet()},
               {otherwise,
                say("I've seen a pattern like this one before, perhaps in the server room", 4200ms)}}},
        {at("195") && is("oscilloscope", "unsolved"),
         Rules{{is("act2_1_serverclueseen", "no"), say("I'm not sure yet what to use this for", 3500ms)},
               {!is("toolcabinet", "closed"), noMoreUse},
               {is("calcval", numbers::tools),
                say("Maybe I can use the number on the display as a code somewhere", 4200ms)},
               {otherwise, cards("scene195_hint", 9)}}},
        {at("190"),
         Rules{{is("potassiumdichromate", "placed"), Help::step},
               {is("potassiumdichromate", "yes_final") || is("potassiumdichromate", "mixed"), noMoreUse},
               {otherwise, say("I could weigh out chemicals on this scale", 4200ms)}}},

        // --- Act 2_0
        {at("162") && is("section1door", "locked"),
         Rules{{is("area1broom", "clean") || is("area2broom", "clean"), cards("scene162_hint", 5)},
               {is("broom", "yes"), sweepGround},
               {otherwise, notYet(4200ms)}}},

        // --- Act 1_3
        {at("105") && !is("fusebox", "complete"),
         Rules{{is("fuse", "yes"), say("The fuse I found belongs in here", 3500ms)},
               {is("act1_3_diceseen", "no") || is("fuse", "no"), notYet()},
               {otherwise, cards("scene105_hint", 3)}}},
        {at("100") && is("dw_puzzle", "unsolved"),
         Rules{dumbwaiterBelow(), {otherwise, solvingCards("scene100_hint", 4)}}},

        // --- Act 1_2
        {at("103") && is("maintenancedoor", "closed"),
         Rules{{is("kitchenettewall", "scraped"), cards("scene103_hint", 2)},
               {is("scraper", "yes"), scrapePlaster},
               {otherwise, notYet()}}},
        {at("95") && is("wallsafe", "closed"),
         Rules{{is("jigsawpieces", "solved"), cards("scene95_hint", 7)},
               {is("jigsawpieces", "no"), notYet()},
               {otherwise, say("The finished jigsaw might tell me what these shapes mean", 3500ms)}}},
        {at("94") && is("officedeskpuzzle", "unsolved"),
         Rules{{is("locker8", "open") && is("bag1", "no"),
                say("There's a bag in the last locker, at the bottom right")},
               {is("act1_2_posterseen", "no") && is("bag1", "no"),
                say("These lockers aren't locked. I should look inside", 3500ms)},
               {is("act1_2_posterseen", "no"), notYet()},
               {lockersStand(), say("The lockers are set right, there's nothing more to do here", 3500ms)},
               {otherwise, solvingCards("scene94_hint", 4)}}},
        {at("92") && is("valvepuzzle", "unsolved"),
         Rules{{is("extensioncord", "placed"), cards("scene92_hint", 3)},
               {is("extensioncord", "yes"), say("The clocks in the security room need a longer cable")},
               {otherwise, notYet(4500ms)}}},
        {at("91") && is("pipepuzzle", "unsolved"),
         Rules{{is("pipe1", "placed_puzzle"), Help::step},
               {!redPipeFound(), notYet()},
               redPipeOnScale(),
               {otherwise, say("The red pipe I found a while ago might fit in here", 3500ms)}}},
        {at("89") && is("coloredpuzzlebox", "closed"),
         Rules{{is("coloredpuzzledial", "placed"), Help::step},
               {is("coloredpuzzledial", "yes"), say("The dial I found might fit in here", 3500ms)},
               {otherwise, notYet()}}},
        {at("60") && is("officedeskpuzzle", "unsolved"),
         Rules{{lockersStand() || !is("act1_2_posterseen", "no"),
                say("I should take a closer look at the lockers", 3500ms)},
               {otherwise, notYet()}}},
        {at("50") && !is("jigsawpieces", "solved"), Help::skip},
        padlock("1", "bag1", "act1_2_bag1seen", "scene35_hint1_", 1),
        padlock("2", "bag2", "act1_2_bag2seen", "scene35_hint2_", 1),
        padlock("3", "bag3", "act1_2_bag3seen", "scene35_hint3_", 6),

        // --- Act 1_1
        {at("55") && is("greenkeybox", "locked"), Help::skip},
        {at("47") && !is("act1_sidedoor", "open"),
         Rules{{is("act1_1_boxesseen", "no"), notYet()}, {otherwise, solvingCards("scene47_hint", 10)}}},
        {at("46") && is("gearpuzzle", "unsolved"), Help::skip},
        {at("45") && is("truckdoor", "closed"),
         Rules{{is("cabinsymbol1seen", "no") || is("cabinsymbol2seen", "no"), notYet()},
               {otherwise, cards("scene45_hint", 3)}}},
        {at("30") && is("act1_sidedoor", "open"),
         Rules{{is("act1_1_weightseen", "no"), notYet()},
               {otherwise,
                say("The full weight on the scale might be the key to this control panel", 3500ms)}}},
    };
}

}  // namespace hints
