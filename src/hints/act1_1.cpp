// From the car to the sliding door.
#include "hints/table.h"

namespace hints {

// Turns the saved state of the first act into its next hint, through an ordered table of
// conditions and replies ending in a catch-all, so a rule may rely on those above having dealt
// with earlier steps. Small nested tables choose a reply within one step. redPipeFound() feeds
// this table and the next act's, and is true once all three pieces have been picked up. It tests
// what a piece is not, so it stays true when pieces are later placed somewhere. The second piece
// has an extra stage: "unscrewed" means loosened but not yet taken, so it still counts as missing.
Condition redPipeFound() {
    return !is("pipe1", "no") && !is("pipe2", "no") && !is("pipe2", "unscrewed") && !is("pipe3", "no");
}

// Whoever opens the large door by guessing is sent on as soon as the red pipe is found, which is needed
// behind it.
Rules act1_1() {
    // Marks the rules that serve only to open the large door: ladder, vent, fan and lug wrench
    // drop out once it is open. Boots, propane tank, nozzle and cabin carry no such mark, because
    // pipe2 lies in the flooded room and pipe3 behind the ice. With the door open, pipe1 taken and
    // pipe3 still "no", the open-door rule fails and the table goes on down to the frozen cabinet;
    // when pipe3 is taken, that rule answers before the green box. Rules below the cabinet
    // therefore need no mark, as long as the open-door rule stays above them.
    const Condition shut = is("slidingdoor", "closed");
    return {
        {is("jumpercable", "no"), say("There might be something useful in the back of my car", 3500ms)},
        {is("jumpercable", "yes"),
         say("These jumper cables could bridge the torn wires just inside the entrance", 3500ms)},
        {is("pipewrench", "no"),
         say("I think I saw something lying beside the electrical box by the entrance", 3500ms)},
        {is("act1_1_trainroomseen", "no"), lookAround()},
        {is("act1_sidedoor", "closed"),
         Rules{{is("act1_1_boxesseen", "no"),
                say("There's a strange door in the train station. The answer must be around here", 4000ms)},
               {otherwise, cards("scene47_hint", 10)}}},
        {is("act1_1_sideroomseen", "no"), lookAround()},
        left(say("There's something to find in the rooms behind the station's door", 3500ms),
             at("32", "33", "34"),
             {{is("pipe1", "no"), say("There's a piece of red pipe on the crate, beside the shelves")}}),
        {is("slidingdoor", "open") && redPipeFound(),
         say("The large door's open. Time to see what's behind it")},
        {is("greenkeybox", "locked"), say("I should try to open that green box I found", 4000ms)},
        {is("cabinkey", "no"), say("I should take what's in the green box", 4000ms)},
        {is("cabindoor", "locked"), say("This new key might fit the locked door in the tunnels", 4000ms)},
        {is("act1_1_cabinseen", "no"),
         say("I should see what's behind the door I unlocked in the tunnels", 4000ms)},
        left(say("I think there's something left in the cabin off the tunnels", 4000ms),
             at("37", "38", "39", "41", "42", "43", "317"),
             {{is("trianglekey", "no"), say("There's a triangular key below the red triangle")},
              {is("nozzle", "no"), say("There's a brass nozzle in the drawer")}}),
        {is("truckdoor", "closed"),
         Rules{
             {is("cabinsymbol1seen", "no") || is("cabinsymbol2seen", "no"),
              say("There must be a clue left in the cabin, maybe behind or below something", 4000ms)},
             {otherwise, say("The two symbols in the cabin look like those on the back door of the truck")}}},
        left(say("There's still something of use in the back of the truck"), at("36"),
             {{is("ladder", "no") && shut, say("There's a ladder leaning at the back")},
              {is("boots", "no"), say("There's a pair of rubber boots on the crate")}}),
        {shut && !is("ladder", "placed"), say("With a ladder I could reach the vent in the train station")},
        {shut && is("fan", "no"), say("I should climb the ladder and see what's in the vent")},
        {is("act1_1_floodedroomseen", "no"),
         say("I haven't seen all of the hallway behind the station's door yet")},
        {shut && is("lugwrench", "no"), say("With rubber boots, I can enter the flooded room safely")},
        {is("pipe2", "no"), say("My pipe wrench should loosen the pipe in the flooded room")},
        {is("pipe2", "unscrewed"), say("I should take the pipe I loosened in the flooded room")},
        left(say("I think I saw something useful by the shelves with the boxes"), at("15", "16"),
             {{is("propanetank", "no"), say("There's a propane tank on the crate, beside the sack")}}),
        {is("tunnelcabinetlid", "iced"),
         say("The propane tank and the nozzle could melt the ice on the cabinet near the entrance", 4700ms)},
        {is("tunnelcabinetlid", "closed"),
         say("The ice on the cabinet near the entrance is gone. It should open now")},
        left(say("There's something left in the cabinet that was frozen shut", 4700ms), at("6"),
             {{is("pipe3", "no"), say("There's a piece of red pipe in here")},
              {is("grease", "no"), say("There's a tub of grease in here")}}),
        {is("act1_1_trainlowerseen", "no"), say("There's a part of the train station I haven't seen yet")},
        {is("trainhatch", "closed"), say("That rusted hatch on the tracks might open with some grease")},
        {is("trainhatch", "greased"),
         say("The hatch on the tracks is greased. Now it only needs a good pull")},
        {is("gear", "no"), say("There's something below the gears in the hatch")},
        {is("rim", "no"), say("The lug wrench should fit the wheel of the truck")},
        {is("rim", "unscrew"), say("The rim of the truck's wheel is loose. I should take it")},
        {is("act1_1_weightseen", "no"),
         Rules{{!is("rim", "placed") || !is("pipe1", "placed") || !is("pipe2", "placed") ||
                    !is("pipe3", "placed") || !is("lugwrench", "placed") || !is("fan", "placed") ||
                    !is("gear", "placed"),
                say("The scale in the tunnels has hollows for certain things. They all belong there")},
               {otherwise, say("Everything's on the scale. What does it show?")}}},
        {is("slidingdoorlid", "closed"),
         say("The triangular key should open the panel beside the large door")},
        {otherwise, say("The large door wants a number: what the scale shows with everything on it")},
    };
}

}  // namespace hints
