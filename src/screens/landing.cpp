// The second level: a chasm across its corridor, and a hall that leads past the storage room to a junction.
#include "game_screen/acts.h"
#include "game_screen/inventory.h"
#include "game_screen/lights.h"
#include "screens/chasm.h"
#include "screens/places.h"

namespace game {

// --- Screen 108: where one comes up from the stairs

static void loadScene108(Screen& s) {
    // This runs at every arrival on the screen, not just the first, so beginAct has to bear being
    // called again for the same act.
    beginAct(s, "1_3");
    s.background();
    // What comes later is painted over what came before: first the far side, then the planks that
    // lie across to it.
    showFarSide(s);
    showPlank(s, 1);
    showPlank(s, 2);
    s.picture("lightblink");
    s.run(blink(s, {"lightblink"}, {400ms, 1000ms, 50ms}));
    s.lamps({.52, .46});
    s.hotspot("scene108Board", everydayNotes);
    s.exit("scene108to109");
    s.exit("scene108to130");
    s.hotspot("scene108Trolley", says("A cart full of suitcases. Nobody came back for them", 3600ms));
    for (const auto luggage : {"scene108Suitcases", "scene108Case"})
        s.hotspot(luggage,
                  says("Packed, and never collected. They're as heavy as they were that evening", 3800ms));
}

// --- Screen 109: the door of the storage room

static void loadScene109(Screen& s) {
    s.background("scene109_doorclosed");
    // The background always has the door closed, and the open door is laid over it. Picture and
    // door below share act1_3_storagedoor, so what is seen and what can be entered change
    // together.
    s.picture("dooropen").when("act1_3_storagedoor", "open");
    s.lamps({.42, .45, .48});
    s.hotspot("scene109Board",
              says("A puppet show and an accordion. Nobody had to be bored down here", 3600ms));
    s.hotspot("scene109Coats", says("Two coats are left. Everybody else took theirs with them", 3600ms));
    s.hotspot("scene109Slipper", says("A slipper, lost around midnight, I suppose"));
    s.exit("scene109to110");
    s.door("scene109to98", "act1_3_storagedoor", "open_closet_door");
    s.hotspot("scene109Table", says("Only lists and notes. There's no code among them"));
}

// --- Screen 110: the junction, and the map that hangs there (248)

static void scene110to126(Screen& s) {
    // Any value but yes ends here with the remark, and the screen isn't left.
    if (!s.is("glowstick", "yes"))
        return s.remark("Hmm... The lights aren't working down that hallway for some reason...", 3600ms);
    // Remove also tells whether the item was still carried. On the first passage it was, so it is
    // used up and the remark is heard; later passages are silent. The glowstick key stays at yes,
    // so the hallway remains open without the item.
    if (s.game.inventory->remove("item_glowstick"))
        s.remark("The glowstick is faint, but it'll last for this hallway");
    s.go(126);
}

static void loadScene110(Screen& s) {
    s.background();
    s.words("sign", "scene110_sign_");
    // The coin is seen from here but picked up on screen 248. Both go by dollar2, so it vanishes
    // from this view too once it is taken.
    s.picture("coin").when("dollar2", "no");
    s.lamps({.5, .45});
    s.hotspot("scene110Slippers", says("Slippers, large and small. They all changed into boots", 3600ms));
    s.exit("scene110to125");
    // A drop target instead of a plain exit, because the handler decides whether one may pass.
    s.dropTarget("scene110to126", scene110to126);
    s.exit("scene110to248");
}

static void loadScene248(Screen& s) {
    s.background();
    s.words("map", "scene248_map_");
    s.hotspot("scene248Map", says("Another floor map, this time of the second level", 4100ms));
    s.hotspot("scene248Posters", everydayNotes);
    s.hotspot("scene248Drawings", says("A balloon and an umbrella. Somebody missed the weather", 3600ms));
    // Taking it moves dollar2 away from no, and that is the value screen 110 asks for before it
    // paints its small coin.
    s.thing("scene248Coin", "dollar2", "item_dollarcoin2", "CoinPickUp", "Picked up a dollar coin", 3400ms,
            "scene248_coin");
}

// --- Screen 125: before the mess hall

static void loadScene125(Screen& s) {
    s.background();
    // As with the storage room, the open door is a picture over a background that never changes.
    s.picture("dooropen").when("act1_3_kitchendoor1", "open");
    s.words("sign", "scene125_sign_");
    s.lamps({.5, .45});
    s.hotspot("scene125Bell", says("A dinner bell. I'd rather not find out who comes"));
    s.exit("scene125to111");
}

Place landing() {
    // Each loader is tied to its number here, and the table must live on after the return, hence
    // static.
    static constexpr Entry screens[] = {{108, loadScene108},
                                        {109, loadScene109},
                                        {110, loadScene110},
                                        {125, loadScene125},
                                        {248, loadScene248}};
    return {screens, SoundName("RoomAmbience")};
}

}  // namespace game
