// The hall behind section 1: a chained gate before the medical wing, the auditorium's door, and a tool
// cabinet beside the way to the laboratories.
#include "game_screen/acts.h"
#include "puzzles/tool_cabinet_lock.h"
#include "screens/places.h"

namespace game {

// --- Screens 169 and 170: the hall, and three ways on

static void loadScene169(Screen& s) {
    beginAct(s, "2_1");
    s.background();
    s.picture("opendoor").when("medgate", "open");
    s.words("text", "scene169_sign_");
    // The words on the gate belong to the closed gate and go with it; the sign above is readable
    // in both states.
    s.words("gate", "scene169_gate_").when("medgate", "closed");
    s.lamps({.35, .35});
    s.exit("scene169to170");
    s.hotspot("scene169Board", says("Recipes, a cat, an island. Not a word of what happened here", 3600ms));
    s.hotspot("scene169Wheelchair", says("Whoever sat here walked on without it"));
    s.hotspot("scene169Stretcher", says("It has straps. I'd rather not know who needed them"));
}

// An open gate needs no closer look: this way then skips screens 171 and 172 and leads straight to
// 260, where passGate leads too.
static void scene170to171(Screen& s) { s.go(s.is("medgate", "open") ? 260 : 171); }

static void loadScene170(Screen& s) {
    s.background();
    s.picture("gate_open").when("medgate", "open");
    s.words("text", "scene170_sign_");
    s.words("gate", "scene170_gate_").when("medgate", "closed");
    s.lamps({.14, .3});
    s.hotspot("scene170to171", scene170to171);
    s.exit("scene170to173");
    s.exit("scene170to174");
}

// --- Screens 171 and 172: the gate, and its padlock

static void loadScene171(Screen& s) {
    s.background();
    s.words("text", "scene171_sign_").when("medgate", "closed");
    s.picture("open").when("medgate", "open");
    s.lamps({.4});
    s.hotspot("scene171Chairs",
              says("Two chairs, and one scarf. It was knitted from both sides of the bars", 3900ms));
    // With the gate open, both this remark and the way to the padlock go, so nobody is told of a
    // chain that has fallen.
    s.hotspot("scene171Door", says("It's closed up by that chain and padlock")).when("medgate", "closed");
    s.exit("scene171to172").when("medgate", "closed");
}

// Plays the whole end of the padlock, about 6.1 seconds: 1200 + 1700 + 1800 + 400 + 400 + 600 ms,
// then the remark. It finds its pictures by name, so it may run just on a screen that was loaded
// with the gate closed, as loadScene172 adds them in that case alone.
static Script eatPadlock(Screen& s) {
    auto& acid = s.sprite("acid_anim");
    auto& eaten = s["padlock_eaten"];
    acid.play();
    // Not awaited: the acid fades in during the first 800 ms of the 1200 ms wait below, while its
    // animation runs.
    acid.fadeTo(1, 800ms);
    s.play("acid_chemical_02", 500ms);
    co_await 1200ms;
    // The eaten padlock appears in full before the intact one fades. Fading both at once would let
    // the background show through halfway.
    co_await eaten.fadeTo(1, 1700ms);
    co_await s["padlock_intact"].fadeTo(0, 1800ms);
    co_await acid.fadeTo(0, 400ms);
    s.play("metal_drop_02", 220ms);
    // Moving down by the full inner height takes the padlock out of view from wherever it hangs,
    // and inQuad speeds it up like a fall.
    co_await eaten.moveTo(eaten.x, eaten.y + s.inner.height, 400ms, Ease::inQuad);
    co_await s["chains_locked"].fadeTo(0, 600ms);
    s.remark("The padlock's eaten through. The gate is free");
}

// The chain falls, and the gate swings open; that is heard on the other side, too.
static void hearGate(Screen& s) {
    if (!s.is("medgate", "open")) return;
    s.play("PickUpChain");
    // The delay is set on the game, and the callback holds the game, not the screen. passGate
    // leaves the screen at once, so 400 ms later the reference s might no longer be valid, and the
    // gate should still be heard on the other side.
    s.game.after(400ms, [&game = s.game] { game.sound.playSound("OpenGate"); });
}

static void passGate(Screen& s) {
    hearGate(s);
    s.go(260);
}

static void scene172Padlock(Screen& s) {
    // Comes first, so that after the acid has done its work the same spot is the way through,
    // whatever is in hand.
    if (s.is("medgate", "open")) return passGate(s);
    if (s.uses("item_acid")) {
        s.consume();
        // Saved before the animation starts. The acid is already used up, so leaving halfway must
        // not bring back a closed gate with nothing left to open it.
        s.save("medgate", "open");
        return s.perform(eatPadlock(s));
    }
    if (s.uses("item_flaskliquid") || s.uses("item_flaskredliquid"))
        return s.remark("The chemical concoction isn't quite ready yet");
    if (s.uses("item_crowbar")) {
        s.remark("The padlock is still too strong to use the crowbar on");
        return s.followUp("Once it's weak enough, it'll give way without a crowbar");
    }
    s.needs(
        "It's chained shut, however the padlock doesn't look too strong. Perhaps I can find a way to "
        "weaken it further",
        4400ms);
}

static void loadScene172(Screen& s) {
    // Leaving by the way back sounds the gate as well; hearGate stays silent while it is still
    // closed.
    s.onWayBack = hearGate;
    s.background();  // the chain hangs loose
    // Decided once, on loading. The pieces for eatPadlock exist on a visit that began with the
    // gate closed; on later visits the background with its loose chain is enough.
    if (s.is("medgate", "closed")) {
        s.picture("chains_locked");
        s.picture("padlock_intact");
        s.picture("padlock_eaten").alpha = 0;
        s.sprite("acid_anim", "scene172_acidanim__sheet", {Sequence::range(1, 16, 800ms, 0)}).alpha = 0;
    }
    s.dropTarget("scene172Padlock", scene172Padlock).unlessBusy();
    s.hotspot("scene172Letter", says("A letter, tied to the bars. It isn't meant for me")).unlessBusy();
}

// --- Screen 173: the auditorium's door

static void scene173Door(Screen& s) {
    // The sheet is given 280 ms for its seven frames, and the screen changes after 260, just
    // before the door would come to rest. The lock lasts as long as the timer, so nothing else can
    // be started in between.
    constexpr Time opens = 260ms;
    s.sprite("door_anim").play();
    s.lockFor(opens);
    s.after(opens, [&s] {
        s.play("Wood_Door_Open_3");
        s.go(186);
    });
}

static void loadScene173(Screen& s) {
    s.background();
    s.picture("gate_open").when("medgate", "open");
    s.words("text", "scene173_sign_");
    s.sprite("door_anim", "scene173_door_sheet", {Sequence::range(1, 7, 280ms)});
    s.hotspot("scene173Door", scene173Door).unlessBusy();
    s.hotspot("scene173Register",
              says("Everybody had to sign before going in. The last page is full", 3900ms));
}

// --- Screens 174, 175 and 215: the tool cabinet, beside the way to the laboratories

// Its wheels as they were left.
static void showLock(Screen& s, const std::string& sheet) {
    constexpr pendrel::SaveKeys digits = "tooldial_";
    for (int wheel = 1; wheel <= 4; ++wheel) {
        const std::string id = "digit" + std::to_string(wheel);
        // Frames count from 1 and digits from 0, hence the added 1: a wheel left at 0 shows frame
        // 1, one left at 7 shows frame 8, and 9 the tenth and last. The bounds 0 and 9 keep the
        // frame within the sheet. The id names both the sprite and its place.
        s.sprite(id, sheet, {Sequence::range(1, 10, 1s)}, id)
            .when("toolcabinet", "closed")
            .showFrame(s.savedNumber(digits[wheel], 0, 9) + 1);
    }
}

static const Screen::Handler lookAtCable = says("Solid cable. Nothing but current ever flowed through it");

static void loadScene174(Screen& s) {
    s.background();
    s.words("text", "scene174_sign_");
    showLock(s, "scene174_digit_sheet");
    s.picture("cabinet_open").when("toolcabinet", "open");
    s.picture("crowbar").when("toolcabinet", "open").when("crowbar", "no");
    s.picture("screwdriver").when("toolcabinet", "open").when("screwdriver", "no");
    s.lamps({.35});
    s.hotspot("scene174Cable", lookAtCable);
    s.exit("scene174to175");
    s.exit("scene174to177");
}

static void loadScene175(Screen& s) {
    s.background();
    showLock(s, "scene175_digit_sheet");
    s.picture("open").when("toolcabinet", "open");
    // While the cabinet is closed, its remark takes the whole place of scene175Background; once it
    // is open, the hotspot of that name below takes over. Their conditions exclude each other, so
    // one place never gives two answers.
    s.hotspot("scene175Cabinet", says("It's locked. Looks like I'll need a code to unlock it"),
              "scene175Background")
        .when("toolcabinet", "closed");
    s.hotspot("scene175Cable", lookAtCable);
    s.hotspot("scene175Bottles", says("Whatever is in these bottles, I don't need it"));
    s.hotspot("scene175Background", says("Just boxes of rusty nails and old, dried-up paint cans"))
        .when("toolcabinet", "open");
    // Screwdriver and crowbar have their own saved keys and can be taken in either order, but not
    // before the cabinet is open.
    s.thing("scene175Screwdriver", "screwdriver", "item_screwdriver", "PickUpBolts",
            "Picked up a screwdriver", 3500ms)
        .when("toolcabinet", "open");
    s.thing("scene175Crowbar", "crowbar", "item_crowbar", "PickUpMetal2", "An old but sturdy crowbar", 3500ms)
        .when("toolcabinet", "open");
    s.hotspot("scene175Sign",
              says("I'd guess this is being used as an old tool cabinet, I wonder if I could get it open"))
        .when("toolcabinet", "closed");
    s.hotspot("scene175List", says("A list of borrowed tools. The code isn't on it"))
        .when("toolcabinet", "closed");
    // The way to the lock's close-up closes for good with the puzzle: an open cabinet has no
    // wheels left to turn.
    s.exit("scene175to215").when("toolcabinet", "closed");
}

Place gateHall() {
    static constexpr Entry screens[] = {
        {169, loadScene169}, {170, loadScene170}, {171, loadScene171}, {172, loadScene172},
        {173, loadScene173}, {174, loadScene174}, {175, loadScene175}, {215, closeUp<ToolCabinetLock>},
    };
    return {screens, SoundName("RoomAmbience")};
}

}  // namespace game
