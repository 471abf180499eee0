// The torn library: half a room before an abyss, and on a leaning shelf the key of the console hall.
#include "game_screen/lights.h"
#include "screens/nitrogen.h"
#include "screens/places.h"

namespace game {

static void loadScene343(Screen& s) {
    s.background();
    // Goes away when the key is taken from the shelf on screen 345, where the same flag is used.
    s.picture("key").when("act2_4_key", "no");
    s.words("text", "scene343_text_");
    s.lamps({.3});
    // Starts dark; blink finds the picture by this name half a second after the room has loaded.
    s.picture("light_on").alpha = 0;
    // The lambda holds the screen by reference, so the timer has to be the screen's own and must
    // not outlive it.
    s.after(500ms, [&s] { s.run(blink(s, {"light_on"}, {150ms, 450ms, 50ms})); });
    s.hotspot("scene343Globe",
              says("The seas are worn pale. That's a lot of travelling for one finger", 3900ms));
    s.hotspot("scene343Chasm",
              says("The entire corridor section ahead caved-in, there's no chance of getting past", 3900ms));
    s.hotspot("scene343Chair", says("Left open in the middle of a chapter"));
    // Two separate spots share one answer.
    for (const auto pages : {"scene343Pages1", "scene343Pages2"})
        s.hotspot(pages, says("Loose pages. None of them says what happened here", 3600ms));
    s.exit("scene343to345");
    s.exit("scene343to344");
    letLadleEvaporate(s);
}

static void loadScene344(Screen& s) {
    s.background();
    s.words("text", "scene344_text_");
    // readsAloud needs the screen at the moment of the click, so it is wrapped in a lambda, where
    // says would return a finished handler.
    s.hotspot("scene344Propane", [](Screen& s) { readsAloud(s, "The label reads \"Propane\"", 3900ms); });
}

static void loadScene345(Screen& s) {
    s.background();
    s.hotspot("scene345Books", says("There's nothing informative in these books and papers", 3900ms));
    s.thing("scene345Key", "act2_4_key", "item_keyfinallab", "PickUpKeys2", "Picked up a key", 3500ms,
            "scene345_key");
}

Place tornLibrary() {
    static constexpr Entry screens[] = {{343, loadScene343}, {344, loadScene344}, {345, loadScene345}};
    return {screens, SoundName("CavernAmbience")};
}

}  // namespace game
