// The boiler room: warmth for the whole facility, and the two panels that rule its water.
#include "puzzles/water_pipes.h"
#include "puzzles/water_valves.h"
#include "screens/places.h"

namespace game {

// --- Screen 79: the boiler

static void loadScene79(Screen& s) {
    s.background();
    s.words("sign", "scene79_sign_");
    s.hotspot("scene79Barrels", andThen(says("An industrial looking boiler", 1800ms),
                                        "An organ, too. They did nothing by halves down here"));
    s.hotspot("scene79Pipes", says("Some large pipes, this must be where they controlled water usage around "
                                   "the facility"));
    s.thing("scene79ExtensionCable", "extensioncord", "item_extensioncable", "pick_up_light",
            "An extension cable, these always come in use", 3500ms, "scene79_extensioncable");
    s.lamps({.65, .4, .35});
    s.exit("scene79to80");
}

// --- Screen 80: the panels

static void loadScene80(Screen& s) {
    s.background();
    // Each panel has its own saved state, so the two pictures appear independently. With the
    // valves solved and the pipes not, only dials_solved shows.
    s.picture("dials_solved").when("valvepuzzle", "solved");
    s.picture("pipes_solved").when("pipepuzzle", "solved");
    // The valves are numbered from 1, not 0, and each is shown by its own call.
    for (int valve : {1, 2, 3}) showValve(s, valve);
    // The pipes are laid into the box named "grid" in this screen's layout, so moving that box
    // moves them too.
    LoosePipes(s, s.placeOf("grid"));
    s.lamps({.5, .5, .45});
    s.exit("scene80to92");
    s.exit("scene80to91");
}

static void loadScene93(Screen& s) {
    s.background();
    s.hotspot("scene93Label", says("I wonder what the use of this is?"));
}

// Screens 91 and 92 are the close-ups that screen 80's exits lead to. The table is static, so it
// outlives the call that hands it over.
Place boilerRoom() {
    static constexpr Entry screens[] = {
        {79, loadScene79},          {80, loadScene80}, {91, closeUp<WaterPipes>},
        {92, closeUp<WaterValves>}, {93, loadScene93},
    };
    return {screens, SoundName("RoomAmbience")};
}

}  // namespace game
