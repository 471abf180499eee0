// The ring hall: behind the great door a white corridor bends away to a round room, from which three ways
// lead on.
#include "game_screen/acts.h"
#include "game_screen/apparition.h"
#include "screens/nitrogen.h"
#include "screens/places.h"

namespace game {

// --- Screen 331: out of the hall behind the great door. On the first visit a child waves, and its mother
// holds it.

static void loadScene331(Screen& s) {
    beginAct(s, "2_4");
    s.background();
    appear(s, {"act2_4_echohallwayseen",
               "echo_03",
               1000ms,
               3700ms,
               {{"scene331_echoanim__sheet", 24, 3000ms, 900ms, .8},
                {"scene331_echoanim2__sheet", 24, 2700ms, 1200ms, .82, 500ms}}});
    s.lamps({.5, .3});
    s.hotspot("scene331Lamp", says("It burns without a drop of oil. I'd rather not touch it"));
    s.hotspot("scene331Drawing", says("A child drew somebody with big round eyes and a lamp", 3900ms));
    s.hotspot("scene331Bicycle", says("The tires are still hard. On any other day, I'd do a lap", 3600ms));
    s.exit("scene331to332");
    letLadleEvaporate(s);
}

// --- Screens 332 and 334: the bend, and a board with fifteen rings

static void loadScene332(Screen& s) {
    s.background();
    s.picture("labopen").when("act2_4_lab1door", "open");  // far behind the round room
    s.lamps({.5, .3});
    s.hotspot("scene332Polisher",
              says("Still plugged in. Somebody only wanted to have a quick look", 3600ms));
    s.exit("scene332to333");
    s.exit("scene332to334");
    s.exit("scene332to334", "scene332to334b");
}

static void scene334Clue(Screen& s) {
    if (s.is("act2_4_hatchlidopen", "no"))
        return s.remark("Fifteen lamps, and the sign of a hatch. I should look under the hatch's lid",
                        4200ms);
    s.remark("Fifteen lamps, like the ones under the hatch's lid", 3500ms);
}

static void loadScene334(Screen& s) {
    s.background();
    s.hotspot("scene334Papers", says("Only lists and notes. There's no code among them"));
    s.hotspot("scene334Ball", says("In a round corridor, every ball comes back", 3000ms));
    s.hotspot("scene334Step", says("Somebody small wanted to see better"));
    s.hotspot("scene334Box",
              says("An electrical box. Must be what supplies power to the lights in here", 4200ms));
    s.hotspot("scene334Clue", scene334Clue);
    s.hotspot("scene334Horse", says("A horse, drawn from memory. There are none down here", 3600ms));
}

// --- Screen 333: the round room

static void loadScene333(Screen& s) {
    s.background();
    s.picture("labopen").when("act2_4_lab1door", "open");
    s.lamps({.4, .35, .35});
    s.sprite("smoke1_anim", "scene333_smoke1anim__sheet", {Sequence::range(1, 20, 4000ms, 0)})
        .whenNot("act2_4_pipeshutoff", "2")
        .play();
    s.exit("scene333to335");
    s.exit("scene333to340");
    s.exit("scene333to346");
    s.hotspot("scene333Bench", says("Three ways, and a bench for those who can't decide", 3600ms));
    s.hotspot("scene333Papers", says("These were dropped years ago. They're still falling"));
}

// --- Screens 335 and 356: the second bulkhead, and the sign before it

static void loadScene335(Screen& s) {
    s.background();
    s.words("sign", "scene335_sign_");
    s.lamps({.25});
    s.hotspot("scene335BulkheadDoor",
              says("This door's not opening any time soon. What could be on the other side of it?", 3900ms));
    s.hotspot("scene335Shoes", says("Somebody took that sign seriously"));
    s.exit("scene335to356");
}

static void loadScene356(Screen& s) {
    s.background();
    s.words("text", "scene356_text_");
    s.hotspot("scene356Sign", says("So this is only an emergency. How much worse can it get?", 3900ms));
}

// --- Screens 336 and 339: no way leads here

static void loadView(Screen& s) { s.background(); }

Place ringHall() {
    static constexpr Entry screens[] = {{331, loadScene331}, {332, loadScene332}, {333, loadScene333},
                                        {334, loadScene334}, {335, loadScene335}, {336, loadView},
                                        {339, loadView},     {356, loadScene356}};
    return {screens, SoundName("VentAmbience")};
}

}  // namespace game
