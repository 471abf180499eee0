// The last corridor: lead on the walls, a tube that stutters, and a locker in which somebody seems to stand.
#include "game_screen/apparition.h"
#include "game_screen/films.h"
#include "game_screen/hud.h"
#include "game_screen/inventory.h"
#include "game_screen/lights.h"
#include "puzzles/suit_lock.h"
#include "screens/places.h"

namespace game {

static void stutter(Screen& s, Blinking how) {
    // The times are copied into the callback, since the caller's value is gone when the 300ms are
    // over. The screen must have added a picture named light_on by then.
    s.after(300ms, [&s, how] { s.run(blink(s, {"light_on"}, how)); });
}

// --- Screens 358 to 361: the corridor, and a bay with the first label

static void loadScene358(Screen& s) {
    s.background();
    // Here the tube is dark until the stutter begins after 300ms. Screens 360 and 361 leave the
    // picture at its own alpha and so begin lit.
    s.picture("light_on").alpha = 0;
    stutter(s, {200ms, 500ms, 50ms});
    s.hotspot("scene358Window", says("The light is still on, but nobody waters the plant", 3600ms));
    s.hotspot("scene358Barrels", says("Radioactive waste, left in a corridor. It can wait", 3900ms));
    s.exit("scene358to359");
    s.exit("scene358to360");
}

static void loadScene359(Screen& s) {
    s.background();
    s.exit("scene359to364");
    s.hotspot("scene359Counter", says("Red means no, in every language"));
    s.hotspot("scene359Notice", says("After work, a bath. I could use one"));
}

static const Screen::Handler masks = says("A mask alone won't do. I need the whole suit");

static void loadScene360(Screen& s) {
    s.background();
    // The image has its own name, but the picture must be called light_on, because stutter looks
    // for that.
    s.picture("light_on", "scene360_lighton");
    stutter(s, {200ms, 500ms, 50ms});
    s.hotspot("scene360Gloves", says("Lead gloves. Whoever took them off was in a hurry", 3900ms));
    s.hotspot("scene360Coats", says("Lead aprons. One of them has gone with somebody", 3900ms));
    // The remark asks for a suit, so it goes once the suit is worn. Screen 361 does the same with
    // the same handler.
    s.hotspot("scene360Masks", masks).when("act2_4_hazmat", "no");
    s.exit("scene360to361");
}

static void loadScene361(Screen& s) {
    s.seen("act2_4_hazmatlabel1seen");
    // The dark view is the background and the lit one lies over it, so blinking light_on switches
    // the whole bay on and off.
    s.background("scene361_off");
    s.picture("light_on", "scene361_on");
    s.hotspot("scene361Mask", masks).when("act2_4_hazmat", "no");
    stutter(s, {200ms, 500ms, 50ms, 1, SoundName("light_flicker_05"), SoundName("light_flicker_06")});
}

// --- Screen 364: the suit room

static void showLocker(Screen& s, std::string_view suit, std::string_view empty) {
    // The lock is drawn first and the open locker over it.
    showSuitLock(s);
    // Two conditions in a row must both hold. Unsolved, neither picture shows; solved with the
    // suit at no, the suit hangs there; solved with any other value, the locker is empty. The two
    // pictures are therefore never seen together.
    s.picture(suit).when("act2_4_hazmatpuzzle", "solved").when("act2_4_hazmat", "no");
    s.picture(empty).when("act2_4_hazmatpuzzle", "solved").whenNot("act2_4_hazmat", "no");
}

// The sign over the bulkhead is lit as long as nobody wears the suit.
static void showSign(Screen& s) {
    // One image per language serves screens 364, 373 and 374, so its path is built here without a
    // screen number. Only the position is the screen's own, under the name sign.
    s.group.add<SeenPicture>(s, "scenes/suit_sign_" + s.game.texts.language(), s.placeOf("sign"))
        .when("act2_4_hazmat", "no");
}

static void loadScene364(Screen& s) {
    s.background();
    showLocker(s, "hazmatopen_suit", "hazmatopen_empty");
    showSign(s);
    s.hotspot("scene364Coat", says("A coat and a pair of shoes. Nobody came back for them", 3900ms));
    s.exit("scene364to367");
    s.exit("scene364to373");
    s.exit("scene364to372");
}

// --- Screens 367, 368 and 329: the locker, the suit and the lock

// Nobody goes on without the suit.
static void openBridgeDoor(Screen& s) {
    // Screens 367 and 373 share this handler, so the rule is the same at both doors.
    if (s.is("act2_4_hazmat", "no"))
        return s.remark("I'll need protective equipment before proceeding", 3900ms);
    // The inventory is closed and the passage saved before the film starts, so neither depends on
    // the film reaching its end.
    s.game.inventory->close();
    s.save("act2_5_pastbridge", "yes");
    play(s.game, bridgeFall);
}

static void loadScene367(Screen& s) {
    s.background();
    showLocker(s, "hazmatopen_suit", "hazmatopen");
    appear(s, {"act2_4_echomilitaryseen",
               "echo_03",
               1000ms,
               3900ms,
               {{"scene367_echo1_sheet", 20, 2900ms, 900ms, .7},
                {"scene367_echo2_sheet", 20, 3000ms, 1000ms, .7}}});
    s.hotspot("scene367Door", openBridgeDoor).unlessBusy();
    s.exit("scene367to368");
}

static Script putOnSuit(Screen& s) {
    // The fade is not awaited: it runs for 1500ms while the script waits 1600ms, which leaves
    // 100ms of full darkness before the first sound.
    s.game.blackness.fadeTo(1, 1500ms);
    co_await 1600ms;
    s.play("pick_up_clothing");
    co_await 400ms;
    s.play("CombineClothWrap");
    // Saved 2000ms in, while the screen is black, so the suit leaves the locker unseen. The save
    // stands before hud->follow, which then finds the new value.
    s.save("act2_4_hazmat", "yes");
    s.game.hud->follow();  // the mask
    co_await 1500ms;
    // This fade is awaited, so the script ends only when the picture is back, about 5 seconds
    // after the click.
    co_await s.game.blackness.fadeTo(0, 1500ms);
}

// Started with perform, which keeps the screen busy until the script ends; with unlessBusy on the
// hotspot, the suit can't be put on twice.
static void scene368Hazmat(Screen& s) { s.perform(putOnSuit(s)); }

static void loadScene368(Screen& s) {
    s.background("scene368_closed");
    showLocker(s, "hazmatsuit", "empty");
    // Decided once, as the screen loads: a solved lock offers the suit, an unsolved one the way to
    // the lock on 329. Never both.
    if (s.is("act2_4_hazmatpuzzle", "solved")) {
        s.hotspot("scene368Hazmat", scene368Hazmat).when("act2_4_hazmat", "no").unlessBusy();
    } else {
        s.exit("scene368to329");
    }
}

// --- Screens 372 to 374: the second label, the bulkhead before the bridge and its sign

static void loadScene372(Screen& s) {
    s.seen("act2_4_hazmatlabel2seen");
    s.background();
}

static void loadScene373(Screen& s) {
    s.background();
    showSign(s);
    // The second way to the same door as on screen 367, with the same test for the suit.
    s.hotspot("scene373Door", openBridgeDoor).unlessBusy();
    s.exit("scene373to374");
}

static void scene374Hazmat(Screen& s) { s.remark("\"Hazmat suit required past this point\"", 3900ms); }

static void loadScene374(Screen& s) {
    s.background();
    showSign(s);
    s.hotspot("scene374Hazmat", scene374Hazmat).when("act2_4_hazmat", "no");
}

Place lastCorridor() {
    // Screen 329 has no loader of its own, as closeUp makes one from the puzzle's type.
    static constexpr Entry screens[] = {{329, closeUp<SuitLock>}, {358, loadScene358}, {359, loadScene359},
                                        {360, loadScene360},      {361, loadScene361}, {364, loadScene364},
                                        {367, loadScene367},      {368, loadScene368}, {372, loadScene372},
                                        {373, loadScene373},      {374, loadScene374}};
    return {screens, SoundName("RumbleAmbience")};
}

}  // namespace game
