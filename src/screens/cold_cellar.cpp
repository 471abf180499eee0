// The cold cellar below the floor hatch: a hammer, a snowman, and a vat of liquid nitrogen.
#include "game_screen/game.h"
#include "game_screen/inventory.h"
#include "screens/places.h"

namespace game {

// Loads the two screens of a cold cellar: the view from the ladder, and a vat from which liquid
// nitrogen is ladled. The hammer lies on both screens under one save key, so taking it on either
// removes it from the other. At the vat the first press opens the lid, and a later one with the
// empty ladle runs scoop, which swaps that ladle for a full one when its animation is over.
static void addHammer(Screen& s) {
    const std::string screen = "scene" + std::to_string(s.number);
    s.thing(screen + "Hammer", "act2_4_hammer", "item_hammer", "PickUpBolts", "A hammer", 3500ms,
            screen + "_hammer");
}

static const Screen::Handler seeSled = says("A sled. All it needs now is a hill");

// --- Screen 355: from the foot of the ladder

static void loadScene355(Screen& s) {
    s.background();
    s.picture("lid_open").when("act2_4_lnbarrel", "open");
    s.hotspot("scene355Remark", says("Pipes and storage tanks, all covered in frost", 3900ms));
    s.hotspot("scene355Snowman", says("The children built a snowman down here. It never melted", 3900ms));
    s.hotspot("scene355Sledge", seeSled);
    s.hotspot("scene355Valve",
              says("A valve in a block of ice. There's nothing left for it to open", 3600ms));
    s.exit("scene355to357");
    addHammer(s);
    s.lamps({.35});
}

// --- Screen 357: the vat

static Script openLid(Screen& s) {
    s.play("hood_open_03");
    co_await s.sprite("lid_anim").play();
}

// The empty ladle stays in the bag until it is a full one, so that nothing can be lost on the way.
static Script scoop(Screen& s) {
    auto& ladle = s.sprite("ladle_anim");
    // Not awaited: the ladle starts to dip after 200ms, while it is still fading in.
    ladle.fadeTo(1, 400ms);
    co_await 200ms;
    ladle.play();
    co_await 600ms;
    s.play("scoop_01");
    co_await 350ms;
    co_await ladle.fadeTo(0, 300ms);
    ladle.pause();
    // Reached after about 1450ms: 200, 600 and 350 of waiting, then 300 for the fade. The saved
    // values and the bag change together here, so they can't tell different stories.
    s.save("act2_4_hasscoopedln", "yes");
    s.save("act2_4_ladle", "filled");
    s.game.inventory->swap("item_ladle", "item_ladleln");
}

static void scene357LN(Screen& s) {
    if (s.is("act2_4_lnbarrel", "closed")) {
        // Saved before the animation, so the vat counts as open even if the player leaves at once.
        // Whatever is in the hand, a closed lid comes first.
        s.save("act2_4_lnbarrel", "open");
        s.perform(openLid(s));
    } else if (s.uses("item_ladle")) {
        s.keep();
        s.perform(scoop(s));
    } else if (s.uses("item_thermos") && s.is("act2_4_ladle", "filled")) {
        s.remark("The ladle is full already. I can pour it into the thermos", 3900ms);
    } else if (s.uses("item_thermos")) {
        s.remark("The thermos would hold it. But I need something with a long handle to get it out", 4400ms);
    } else if (!s.usesItem() && s.is("act2_4_hasscoopedln", "no")) {
        // The hint ends once nitrogen has been scooped for the first time. After that an empty
        // hand gets no answer, and neither does the full ladle.
        s.remark("I'll need a safe way to retrieve the liquid nitrogen", 3900ms);
    } else if (s.usesItem() && !s.uses("item_ladleln")) {
        s.wontWork();
    }
}

static void loadScene357(Screen& s) {
    s.background();
    addHammer(s);
    s.sprite("lid_anim", "scene357_lid_anim_sheet", {Sequence::range(1, 9, 700ms)})
        .showFrame(s.is("act2_4_lnbarrel", "closed") ? 1 : 9);
    s.sprite("ladle_anim", "scene357_ladle_anim_sheet", {Sequence::range(1, 14, 1500ms, 0)}).alpha = 0;
    // The empty ladle is still in the bag while scoop runs, so a second press must not start it
    // again.
    s.dropTarget("scene357LN", scene357LN).unlessBusy();
    s.hotspot("scene357LNBarrel", says("According to the label, this vat holds liquid nitrogen", 3900ms));
    s.hotspot("scene357Snowman",
              says("Nuts for eyes, and a bolt for a nose. An engineer's children, I suppose", 3900ms));
    s.hotspot("scene357Sledge", seeSled);
}

Place coldCellar() {
    static constexpr Entry screens[] = {{355, loadScene355}, {357, loadScene357}};
    return {screens, SoundName("VentAmbience")};
}

}  // namespace game
