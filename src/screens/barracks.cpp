// The barracks: a passage that came down, and the room where the soldiers slept, with their last game of
// chess.
#include "game_screen/apparition.h"
#include "game_screen/lights.h"
#include "screens/places.h"

namespace game {

// --- Screens 287 and 288: the passage

static void loadScene287(Screen& s) {
    s.background();
    firelight(s, .04);
    s.hotspot("scene287Rifles", says("Rifles. They can stay where they are"));
    s.hotspot("scene287Notice", says("How to put an arm in a sling. Above the rifles, just in case", 3600ms));
    s.exit("scene287to288");
}

static void loadScene288(Screen& s) {
    s.background();
    firelight(s, .04);
    s.hotspot("scene288Lockers", says("Rusted shut. The picture must be from home"));
    s.exit("scene288to289");
    s.hotspot("scene288Destruction", says("What makes this place so unstable?", 3900ms));
    // The mail and the letters are two spots with one and the same answer.
    for (const auto mail : {"scene288Mail", "scene288Letters"})
        s.hotspot(mail, says("Letters home. Nobody came to collect them", 3300ms));
    s.hotspot("scene288Bed", says("Somebody had begun to pack. The ceiling was quicker", 3600ms));
    s.hotspot("scene288Helmet", says("One helmet, against a whole ceiling", 3000ms));
}

// --- Screen 289: the room, and for a moment the two who played there

static void loadScene289(Screen& s) {
    s.background();
    s.picture("card").when("playingcard", "no");  // first, so that it darkens with the room
    appear(s,
           {"act2_3_echochessseen", "echo_01", 1200ms, 3400ms, {{"scene289_echoanim__sheet", 24, 2400ms}}});
    s.hotspot("scene289Door", says("The room behind this door has completely caved in, getting through won't "
                                   "be an option",
                                   3900ms));
    s.hotspot("scene289Guitar", says("Out of tune, like everything down here", 3000ms));
    s.hotspot("scene289Letters", says("News from home, hung beside the pillow"));
    s.exit("scene289to292");
    // The sheet is used by screen 292 for picking up the card, so it is announced only while the
    // card still lies there.
    if (s.is("playingcard", "no")) s.expect("scene292_cardanim__sheet");
    s.exit("scene289to291");
    firelight(s, .03);
}

// --- Screen 291: the game

static void loadScene291(Screen& s) {
    s.background();
    firelight(s, .035);
    s.hotspot("scene291ChessBoard",
              says("A chess game, left in the middle. Hard to tell who's winning", 3900ms));
}

// --- Screen 292: the card on the bed

static Script takeCard(Screen& s) {
    // Finds the sprite that loadScene292() added under this name, so the script can run only on
    // that screen.
    auto& card = s.sprite("card_anim");
    card.play();
    s.play("pick_up_card");
    // The animation lasts 600 ms: after 400 the card begins to fade for 200, and both end
    // together.
    co_await 400ms;
    co_await card.fadeTo(0, 200ms);
    // Taken only after the fade, because the sprite is shown while the key is "no" and would lose
    // that condition in the middle of its movement. If the script is dropped before this point,
    // the card still lies on the bed.
    s.take("playingcard", "item_playingcard");
    s.remark("Picked up a playing card", 3500ms);
}

static void loadScene292(Screen& s) {
    s.background();
    // Twelve frames in 600 ms. A change of this length has to be matched by the wait and the fade
    // in takeCard().
    s.sprite("card_anim", "scene292_cardanim__sheet", {Sequence::range(1, 12, 600ms)})
        .when("playingcard", "no");
    s.hotspot("scene292Bear", says("A teddy bear, in a barracks. I won't tell anybody"));
    // The key stays "no" until takeCard() is nearly done, so that condition alone would not keep a
    // second tap from starting the script again; unlessBusy() is there for that.
    s.hotspot("scene292PlayingCard", [](Screen& s) { s.perform(takeCard(s)); })
        .when("playingcard", "no")
        .unlessBusy();
    firelight(s, .035);
}

Place barracks() {
    // Static, so the table outlives the call. A new screen of the barracks needs its number and
    // its loader here, besides an exit that leads to it.
    static constexpr Entry screens[] = {
        {287, loadScene287}, {288, loadScene288}, {289, loadScene289},
        {291, loadScene291}, {292, loadScene292},
    };
    return {screens, SoundName("RoomAmbience")};
}

}  // namespace game
