// Behind the bridge: the Artifact, and before it a bomb whose last seconds are still to come.
#include "game_screen/apparition.h"
#include "game_screen/films.h"
#include "game_screen/sparks.h"
#include "puzzles/bomb_wiring.h"
#include "screens/anomaly.h"
#include "screens/places.h"

namespace game {

// Sets up the four screens around the bomb and answers the player's clicks there. Two saved values
// carry the state: act2_5_bomb is "on" once there is power, and act2_5_hatchbomb is "off" once the
// hatch has been taken away. The loaders turn them into pictures, while the handlers of 392 ask
// again at the moment of the click. core() ties each screen number to its loader.
static bool hasPower(const Screen& s) { return s.is("act2_5_bomb", "on"); }

static void loadCore(Screen& s) { s.ambience("AnomalyEffect_b", nearAmbience); }

// What its current wakes: the clock, and a wire that was torn.
static void showPower(Screen& s, const Sparks& sparks, std::function<void()> onFlash = {}) {
    s.picture("time").when("act2_5_bomb", "on");
    // Power is asked for once, while the screen loads: without it no spark is created and no
    // script runs, and just the clock's own condition remains.
    if (!hasPower(s)) return;
    auto& spark = s.picture("spark");
    spark.alpha = 0;
    s.run(sparkle(s, spark, sparks, std::move(onFlash)));
}

// The name is built from the screen's number, so 391 gets "scene391Lantern" and 393 gets
// "scene393Lantern"; a screen that calls this needs an area of that name.
static void addLantern(Screen& s) {
    s.hotspot("scene" + std::to_string(s.number) + "Lantern",
              says("A lantern. It's been burning here all this time"));
}

// --- Screen 391: at the end of the bridge

static void loadScene391(Screen& s) {
    loadCore(s);
    s.background();
    anomaly(s);
    s.picture("nohatch").when("act2_5_hatchbomb", "off");
    showPower(s, {.first = 400ms,
                  .bright = .82,
                  .holds = 60ms,
                  .fades = 240ms,
                  .pauseFrom = 300ms,
                  .pauseTo = 1800ms});
    s.hotspot("scene391Anomaly", [](Screen& s) {
        if (!hasPower(s)) s.remark("How do I put an end to this?", 3900ms);
    });
    addLantern(s);
    s.exit("scene391to393");
}

// --- Screen 393: before the bomb

static void loadScene393(Screen& s) {
    loadCore(s);
    s.background();
    s.words("text", "scene393_text_");
    showPower(
        s,
        {.first = 0ms, .bright = .65, .holds = 80ms, .fades = 300ms, .pauseFrom = 1400ms, .pauseTo = 2500ms});
    if (s.is("act2_4_echomilitary2seen", "no"))
        appear(s, {"act2_4_echomilitary2seen",
                   "echo_02",
                   1800ms,
                   3900ms,
                   {{"scene393_echo1_sheet", 24, 2500ms, 1300ms},
                    {"scene393_echo2_sheet", 24, 2500ms, 1400ms}}});
    s.picture("nohatch").when("act2_5_hatchbomb", "off");
    showWiring(s);
    addLantern(s);
    s.exit("scene393to392");
}

// --- Screen 392: its front

static void scene392to316(Screen& s) {
    // One area serves two clicks: the first takes the hatch off and stays here, the next finds
    // "off" and goes on to the wiring on 316.
    if (s.is("act2_5_hatchbomb", "off")) return s.go(316);
    s.play("metal_box_open_01");
    s.save("act2_5_hatchbomb", "off");
}

static void tellNoPower(Screen& s) {
    s.remark("It's not working, I don't think it has any electricity to power it", 3900ms);
}

// The finished game begins anew in the menu. Who was kept from seeing the end sees it first.
static void scene392Activate(Screen& s) {
    if (!hasPower(s)) return tellNoPower(s);
    s.save("finale", "begun");
    s.save("shouldreset", "yes");
    play(s.game, finale);
}

static void scene392Console(Screen& s) {
    if (!hasPower(s)) return tellNoPower(s);
    s.remark("The buttons don't work, they must've shorted out when I restored power back to it...", 3900ms);
}

static void scene392Time(Screen& s) {
    if (!hasPower(s)) return tellNoPower(s);
    s.remark("52 seconds on the clock...", 3900ms);
}

static void loadScene392(Screen& s) {
    loadCore(s);
    s.background();
    s.words("text", "scene392_text_");
    // Both conditions must hold, so with the hatch still in place neither picture shows; once it
    // is off, the state of the bomb picks one of the two.
    s.picture("puzzle_unsolved").when("act2_5_hatchbomb", "off").when("act2_5_bomb", "off");
    s.picture("puzzle_solved").when("act2_5_hatchbomb", "off").when("act2_5_bomb", "on");
    showWiring(s);
    // The callback holds the screen by reference, so it may be called just as long as this screen
    // exists.
    showPower(
        s,
        {.first = 0ms, .bright = .85, .holds = 80ms, .fades = 400ms, .pauseFrom = 2000ms, .pauseTo = 2900ms},
        [&s] { s.play("spark_04"); });
    s.hotspot("scene392to316", scene392to316);
    s.lever("scene392Activate", scene392Activate);
    s.hotspot("scene392Console", scene392Console);
    s.hotspot("scene392Time", scene392Time);
}

static void loadScene316(Screen& s) {
    loadCore(s);
    s.open<BombWiring>();
}

Place core() {
    static constexpr Entry screens[] = {
        {391, loadScene391}, {393, loadScene393}, {392, loadScene392}, {316, loadScene316}};
    return {screens, SoundName("RumbleAmbience")};
}

}  // namespace game
