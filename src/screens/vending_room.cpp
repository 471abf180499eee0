// The vending machines beside the kitchen: three dollars buy a glowstick.
#include "puzzles/vending_machine.h"
#include "screens/places.h"

namespace game {

// Builds the screens around the vending machines from two saved values, "glowstick" and "quarter",
// which carry what was bought and what was given back from one screen to the next. The wide views,
// 116 and 124, share showRoom, so the same things lie in view in both. When 124 loads with a
// glowstick saved as "dropped_first", it turns that into "dropped" and performs the fall. From
// then on, 119 offers the glowstick and 118 the quarter, as long as each is still saved as
// "dropped".
static void showRoom(Screen& s) {
    s.picture("dooropen").when("act1_3_kitchendoor1", "open");
    // The credit is part of the picture's name: a credit of 2 asks for "screen2", so each credit
    // that can occur needs a picture.
    s.picture("screen" + std::to_string(creditInMachine(s)));
    s.picture("glowstick").when("glowstick", "no");
    s.picture("glowstickdropped").when("glowstick", "dropped");
    s.picture("coin").when("quarter", "dropped");
}

// --- Screen 116: as one enters

static void loadScene116(Screen& s) {
    s.background();
    showRoom(s);
    s.words("text", "scene116_sign_");
    s.lamps({.42, .3});
    s.door("scene116to120", "act1_3_kitchendoor1", "Metal_Door_Open_3");
    s.exit("scene116to124");
}

// --- Screen 124: before the machines

// What was bought falls behind the glass and into the tray, and then the change comes.
static Script deliver(Screen& s) {
    // Both sprites must already be on the screen, so loadScene124 adds them before it performs
    // this script.
    auto &falling = s.sprite("falling"), &landing = s.sprite("landing");
    co_await 1s;
    s.play("vending_machine_01");
    s.play("impact_soft_01", 1300ms);
    s.play("coin_vending_machine_01", 1700ms);
    co_await falling.play();
    falling.alpha = 0;
    co_await 400ms;
    // The fade is not awaited: it takes 200ms, and the landing starts 100ms into it.
    s["coin"].fadeTo(1, 200ms);
    co_await 100ms;
    co_await landing.play();
}

static void scene124Door(Screen& s) {
    constexpr SaveKey door = "act1_3_kitchendoor1";
    s.is(door, "open") ? s.go(120) : s.goThrough(door, "Metal_Door_Open_3", 120);
}

static void loadScene124(Screen& s) {
    s.background();
    showRoom(s);
    s.words("text", "scene124_text_");
    s.lamps({.38});
    if (s.is("glowstick", "dropped_first")) {
        // Saved before the script starts, so leaving in mid-fall does not make it play again on
        // the next visit.
        s.save("glowstick", "dropped");
        // "dropped" would show both pictures at once. They start invisible: deliver fades in the
        // coin, while the landing sprite stands for the glowstick on this visit.
        s["coin"].alpha = s["glowstickdropped"].alpha = 0;
        s.sprite("falling", "scene124_fall_sheet", {Sequence::range(1, 20, 1500ms)});
        s.sprite("landing", "scene124_land_sheet", {Sequence::range(1, 10, 850ms)});
        s.perform(deliver(s));
    }
    for (const auto machine : {"scene124Food", "scene124Drinks"})
        s.hotspot(
            "scene124Food",
            says("Looking at all this is making me hungry. Can't even remember the last time I ate", 3900ms),
            machine);
    s.hotspot("scene124Table", says("Just a bag of chips, and most of it is air", 3500ms));
    s.hotspot("scene124Door", scene124Door).unlessBusy();
    s.exit("scene124to117");
    s.exit("scene124to118");
    s.exit("scene124to119");
    // Slot B4 is worth a closer look only while the glowstick still hangs in it.
    s.exit("scene124to123").when("glowstick", "no");
}

// --- Screen 117: its keys and coin slot

// --- Screens 118 and 119: what it gives back, and what it gives

static void scene118Label(Screen& s) { readsAloud(s, "\"Coin Return\""); }

static void loadScene118(Screen& s) {
    s.background();
    s.words("text", "scene118_sign_");
    s.hotspot("scene118Label", scene118Label);
    s.picture("coin").when("quarter", "dropped");
    s.hotspot("scene118Coin", [](Screen& s) {
         s.take("quarter", "item_quartercoin", "CoinPickUp",
                "Picked up a quarter. I'll be sure to invest this when I get back", 3500ms);
     }).when("quarter", "dropped");
}

static void loadScene119(Screen& s) {
    s.background();
    s.picture("glowstick").when("glowstick", "dropped");
    // With "no" the background answers, with "dropped" the glowstick can be taken, and with
    // another value neither reacts.
    s.hotspot("scene119Background", says("Guess I'll need to buy something first")).when("glowstick", "no");
    s.hotspot("scene119Glowstick", [](Screen& s) {
         s.take("glowstick", "item_glowstick", "PickUpCard",
                "A glowstick, should provide me with a small amount of light", 3500ms);
     }).when("glowstick", "dropped");
}

// --- Screen 123: slot B4

static void loadScene123(Screen& s) {
    s.background();
    s.picture("glowstick").when("glowstick", "no");
    s.hotspot("scene123Glowstick", says("It looks like... a glowstick? What's that doing in there?"));
}

Place vendingRoom() {
    static constexpr Entry screens[] = {
        {116, loadScene116}, {117, closeUp<VendingMachine>},
        {118, loadScene118}, {119, loadScene119},
        {123, loadScene123}, {124, loadScene124},
    };
    return {screens, SoundName("RoomAmbience")};
}

}  // namespace game
