// The laboratories.
#include "hints/table.h"
#include "names/numbers.h"

namespace hints {

// Leads from the chemistry rooms through the server room, the auditorium and Laboratory 2 to the
// acid that opens the metal gate. The conditions named first are used by several entries, and they
// drop errands that no longer serve a purpose. Change one of them and each entry built on it
// changes too.
Rules act2_1() {
    // Guards the entries for the three slides, the laser box with its mirrors and the great
    // microscope. All of these only lead to the code for this door, so a player who got it open
    // without them is no longer sent to collect slides. It also feeds lab2Wanted below.
    const auto hatchShut = is("du_door", "closed");  // the slides tell how to open it
    // Shared by two entries for Laboratory 1: an early one for the flask and the second slide, and
    // a late one for the ethanol. Both have to switch from the general sentence to the exact one
    // in the same places, so a change to the list belongs here. Scenes "200" and "205" are not in
    // it; closeUps() has entries for those.
    const auto inChemistry = at("197", "198", "199", "201", "202", "203", "204", "206", "207", "208");
    // All three must be in the flask; one with another value makes this false. With ethanol and
    // sugar "mixed" and potassiumdichromate at "yes_final", the weighing entry no longer matches,
    // since it asks for "yes" or "placed", and the player is told what belongs in the flask.
    // Vanadium is left out because it goes in after the boiling and has an entry of its own.
    const auto mixed = is("ethanol", "mixed") && is("potassiumdichromate", "mixed") && is("sugar", "mixed");
    // Tells whether Laboratory 2 still holds something the player needs: the microscope for the
    // hatch, the hose for the burner, or the oscilloscope for the fire cabinet. With the hatch
    // open, the hose taken and the oscilloscope solved it is false even if the fire cabinet is
    // still "closed", and a locked Laboratory 2 then no longer matters.
    const auto lab2Wanted =
        hatchShut || is("hose", "no") || (is("firecabinet", "closed") && is("oscilloscope", "unsolved"));
    // The "yes" for act2_1_englabseen tells a door the player locked again from one that was never
    // opened. The second case has its own entry further down, after the projection room, where the
    // photo with the number is found.
    const auto lab2LockedAgain = is("lab2door", "closed") && is("act2_1_englabseen", "yes") && lab2Wanted;
    // Kept in one place because two entries give it: the one at scene "229" for a door locked
    // again, and the later one for the first visit.
    const auto numberOfLab2 =
        say("The computer wants a door's number. A photo in the projection room shows that door");
    // The two entries for locked laboratories stand on top because the later hints send the player
    // into those rooms. Scene "229" goes first, so that the player there hears about the number
    // instead of being sent to the computer. Laboratory 1 and the chemical store count only while
    // acid is "no"; after that a closed door there is ignored.
    return {
        {at("229") && lab2LockedAgain, numberOfLab2},
        {((is("lab1door", "closed") || is("chemstoragedoor", "closed")) && is("acid", "no")) ||
             lab2LockedAgain,
         say("I locked a laboratory from the server room. The computer there can open it again")},
        {is("act2_1_chemicallabseen", "no"), lookAround()},
        left(say("There's something left in Laboratory 1"), inChemistry,
             {{is("flask", "no"), say("There's a large flask on the shelf above the scale")},
              {is("slide2", "no") && hatchShut,
               say("There's a small microscope slide on the bench, beside the lamp")}}),
        {is("act2_1_chemicalstorageseen", "no"), lookAround()},
        left(
            say("There's something left in the chemical store"), at("209", "211", "212", "213", "320"),
            {{is("slide1", "no") && hatchShut, say("There's a small microscope slide beside the calculator")},
             {is("sugar", "no"), say("There's sugar among the jars on the shelf")}}),
        {is("serverdoor", "closed"),
         Rules{{is("act2_1_moleculeseen", "no"),
                say("I should take a closer look at the models of molecules in the chemistry rooms")},
               {is("act2_1_serverdoorseen", "no"),
                say("There's a strange looking panel beside the server room's door")},
               {otherwise, cards("scene220_hint", 7)}}},
        left(say("There's something left in the server room"),
             at("221", "222", "223", "224", "226", "227", "228"),
             {{is("lighterfluid", "no"), say("There's lighter fluid beside the lamp, below the blueprint")}}),
        {is("toolcabinet", "closed"),
         Rules{{is("act2_1_serverclueseen", "no"),
                say("The red lights in the server room blink in a certain order")},
               {is("calcval", numbers::tools),
                say("The number on the calculator might be a code for something")},
               {otherwise, cards("scene195_hint", 9)}}},
        {is("screwdriver", "no") || is("crowbar", "no"),
         say("There are still tools in the cabinet I opened")},
        {is("act2_1_audseen", "no"), say("I should see what's behind the auditorium's door")},
        {is("aud_projdoor", "locked"),
         say("A crowbar should take those boards off the door in the auditorium")},
        {is("act2_1_projroomseen", "no"), say("I should see what's behind the door I freed from its boards")},
        left(say("There's something left in the projection room"), at("189", "191", "192", "193", "196"),
             {{is("networkcard", "no"), say("There's a network card on the table, below the photographs")},
              {is("suctioncups", "no"), say("There are suction cups on the metal plate in the window")}}),
        {!is("networkcard", "placed"), say("One of the servers needs a new network card")},
        {is("act2_1_computerseen", "no"), say("There's a working computer in the server room")},
        {is("lab2door", "closed") && is("act2_1_englabseen", "no"), numberOfLab2},
        {is("act2_1_englabseen", "no"), say("Laboratory 2 is open now")},
        {is("laserboxlid", "closed") && hatchShut,
         say("A screwdriver should open the metal box beside the great microscope")},
        {is("laserpuzzle", "unsolved") && hatchShut,
         say("The mirrors in the metal box have to lead the light to the microscope")},
        {is("slide3", "no") && hatchShut, say("There's a small red box near the great microscope")},
        left(say("There's something left in Laboratory 2"),
             at("231", "232", "233", "235", "236", "237", "238", "259"),
             {{is("hexkey", "no"), say("There's a hex key beside the great microscope")},
              {is("hose", "no"), say("There's a rubber hose beside the oscilloscope")}}),
        {is("act2_1_oscilloscopeseen", "no") && is("firecabinet", "closed"),
         say("There's a device in Laboratory 2 I haven't looked at yet")},
        {is("act2_1_slideseen", "no") && hatchShut,
         say("The great microscope might show what's on the slides I found")},
        {is("act2_1_chemicaldepotseen", "no"),
         say("There's a room behind the chemical store I haven't seen yet")},
        {is("du_screw1", "on") || is("du_screw2", "on"),
         say("The hex key should fit the screws on the door with the yellow warning sign")},
        {is("du_lid", "on"),
         say("The lid on the door with the yellow warning sign is loose. I should take it off")},
        {hatchShut, Rules{{is("act2_1_corkboardseen", "no"),
                           say("There are pictures pinned to a board in Laboratory 1")},
                          {otherwise, cards("scene205_hint", 3)}}},
        {is("vanadium", "no"), say("There's a chemical left behind the door with the yellow warning sign")},
        {is("firecabinet", "closed"),
         Rules{{is("oscilloscope", "unsolved"),
                say("A blueprint in the server room shows a curve. The oscilloscope could draw it")},
               {otherwise, cards("scene225_hint", 9)}}},
        left(say("There's something left in Laboratory 1"), inChemistry,
             {{is("ethanol", "no"), say("There's ethanol in the orange cabinet")}}),
        {is("chemstore_barrel", "closed"),
         Rules{{is("suctioncups", "placed"),
                say("The suction cups stick to the lid of the blue barrel. It only needs a pull")},
               {otherwise, say("Suction cups could lift the lid of the blue barrel in the chemical store")}}},
        {is("potassiumdichromate", "no"), say("There's something odd in the blue barrel")},
        {is("act2_1_acidinstrseen", "no") && !mixed, say("There's a notepad on a desk in Laboratory 1")},
        {is("potassiumdichromate", "yes") || is("potassiumdichromate", "placed"),
         say("I should weigh out exactly 200 grams on the scale in Laboratory 1")},
        {!mixed, say("The ethanol, the sugar and what I weighed all belong in the flask")},
        {!is("hose", "placed"), say("The burner in Laboratory 1 is missing a hose")},
        {is("lighter", "no"), say("I saw a lighter in the auditorium")},
        {is("lighter", "yes"), say("The lighter's empty, but I have something to refill it")},
        {is("flaskboiled", "no"), say("The mixture has to boil over the burner")},
        {!is("vanadium", "mixed"),
         say("The last ingredient goes in under the fume hood, where the air is drawn off")},
        {is("acid", "no"), say("The acid's ready. I should take it from the fume hood")},
        {is("medgate", "closed"), say("Acid like this should eat through the padlock on the metal gate")},
        {otherwise, say("The metal gate's open. I should see what they locked away")},
    };
}

}  // namespace hints
