// The medical wing.
#include "hints/table.h"

namespace hints {

// The slides in the auditorium show how it opens.
static Rules observationDoor() {
    // The filing cabinet only tells how the basement opens.
    const auto cabinetShut = is("act2_2_filingcabinet", "closed") && is("act2_2_basementdoor", "closed");
    // cabinetShut needs both the filing cabinet and the basement door "closed". The spray bottle,
    // the sponge and the window only help with the cabinet, so they are dropped as soon as either
    // is open. If the basement is opened first, the report and the X-ray images are passed over as
    // well, and the next hint is the basement itself. The tweezers carry no such guard, because
    // they are needed for the slide in the vent. The window goes from "dirty" to "sprayed", and
    // only when it is neither does the whiteboard come up.
    return {
        {is("act2_2_medcabinet", "closed"),
         say("The medicine cabinet beside the light box is locked by three rings")},
        left(say("There's something left in the medicine cabinet"), at("247"),
             {{is("projslide2", "no"), say("There's a projector slide on the middle shelf")},
              {is("spraybottle", "no") && cabinetShut, say("There's a spray bottle on the middle shelf")}}),
        {is("projslide1", "no"), say("There's something on the clipboard on the bed")},
        {is("act2_2_surgroomseen", "no"), lookAround()},
        left(say("There's something left in the surgery"), at("251", "252", "253", "254", "255"),
             {{is("sponge", "no") && cabinetShut, say("There's a sponge on the shelf above the basin")},
              {is("pincers", "no"), say("There are tweezers among the instruments on the tray")}}),
        {is("act2_2_window", "dirty") && cabinetShut,
         say("The surgery's window is filthy. It needs something sprayed on, then a good wipe")},
        {is("act2_2_window", "sprayed") && cabinetShut,
         say("The dirt on the surgery's window is loose. Now for a good wipe")},
        {cabinetShut,
         say("The whiteboard behind the surgery's window has the same crosses as the filing cabinet")},
        {(is("act2_2_medicalreportseen", "no") || is("xrayimages", "no")) &&
             is("act2_2_basementdoor", "closed"),
         say("There's still something in the filing cabinet")},
        {!is("xrayimages", "placed") && is("act2_2_basementdoor", "closed"), imagesOnLightBox},
        {is("act2_2_basementdoor", "closed"),
         Rules{{is("act2_2_basementseen", "no"), lookAround()},
               {is("act2_2_xrayimagessolved", "no"),
                say("The note from the filing cabinet says what order the X-ray images go in")},
               {otherwise, say("There are numbers on the X-ray images. They might open the basement")}}},
        {is("act2_2_pipesseen", "no"), say("The basement's open. I should see what's down there")},
        {is("projslide3", "no"),
         say("There's something stuck in the basement's vent. The tweezers could reach it")},
        {is("projslide3", "unstuck"), say("I should take what I pulled out of the basement's vent")},
        {is("act2_2_projslideseen", "no") && (is("projectorpuzzle", "unsolved") || is("projector", "off")),
         Rules{{is("projector_lid", "on"), say("The projector in the auditorium needs to run again")},
               {is("projectorpuzzle", "unsolved"),
                say("The wires in the projector are the same colors as the pipes in the basement")},
               {otherwise, say("The projector's wires are in order. It only needs to be switched on")}}},
        {is("act2_2_projslideseen", "no") &&
             (is("projslide1", "placed") || is("projslide2", "placed") || is("projslide3", "placed")),
         Rules{
             {is("projector_tray", "up"),
              say("There's a slide in the projector, but its holder has to go down")},
             {otherwise, say("There's a slide in the projector. I should see what it throws on the stage")}}},
        {is("act2_2_projslideseen", "no"), say("The slides I found belong in the projector")},
        {otherwise, cards("scene273_hint", 3)},
    };
}

// Used by act2_2() and act2_3(), since a player may walk on without the key or the batteries. In
// act2_3() it stands before the sentence about two keys for the great bulkhead, which would make
// little sense while the first key still lies here.
Rule observationRoom() {
    // The key is named before the batteries, and the exact sentences are meant for the four places
    // inside the room. Once neither item is "no", no inner entry applies and the caller's next
    // entry has its turn.
    return left(say("There's something left in the observation room"), at("256", "257", "258", "321"),
                {{is("bulkheadkey1", "no"), say("There's a key beside the whiteboard")},
                 {is("batteries", "no"), say("There are batteries in front of the tape recorder")}});
}

// While the observation door is "closed", observationDoor() has the word: its list ends in a
// catch-all, so the entries below are not reached. Only with the door open do the room, the
// batteries and the dark door follow.
Rules act2_2() {
    return {
        {is("act2_2_medinsideseen", "no"), lookAround()},
        {is("flashlight", "no"), say("There's a flashlight on the front desk")},
        {is("act2_2_obsdoor", "closed"), observationDoor()},
        observationRoom(),
        {!is("flashlight", "combine"), say("The flashlight needs batteries, and I have some")},
        {is("act2_0_section3doorseen", "no"), say("There's another door at the end of the great cavern")},
        {otherwise, say("With the flashlight I could go through the dark door at the end of the cavern")},
    };
}

}  // namespace hints
