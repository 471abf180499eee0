// The steam corridors: two burst pipes, of which only one can be shut off at a time, and the hatch of the
// cold cellar.
#include "puzzles/hatch_lock.h"
#include "screens/places.h"

namespace game {

// One key holds one value, so shutting off one pipe lets the other leak again. With a value other
// than these two, both leak.
constexpr SaveKey shutOff = "act2_4_pipeshutoff";  // "1" chlorine, "2" propane

// The argument unless is the value of shutOff at which this cloud is gone. In 340, for example,
// "2" hides smoke1 and leaves smoke2 running.
static void showSteam(Screen& s, std::string_view id, std::string_view sheet, Time length,
                      std::string_view unless, double alpha) {
    auto& steam = s.sprite(id, sheet, {Sequence::range(1, 20, length, 0)});
    steam.whenNot(shutOff, unless).play();
    steam.alpha = alpha;
}

// It is heard wherever the leak is near, and goes on from one such screen to the next.
static void hearSteam(Screen& s, std::string_view unless) {
    // Tested once, as the screen loads. The value passed must match the one given to showSteam, or
    // the leak would be heard but not seen.
    if (!s.is(shutOff, unless)) s.ambience("SteamLoopFar", nearAmbience);
}

// --- Screen 340: the hatch between two corridors

static void loadScene340(Screen& s) {
    s.background();
    // Both conditions must hold: the raised lid is drawn only until the hatch itself is open, when
    // the next picture takes its place.
    s.picture("lidopen").when("act2_4_hatchopen", "no").when("act2_4_hatchlidopen", "yes");
    s.picture("hatchopen").when("act2_4_hatchopen", "yes");
    s.words("text", "scene340_text_");
    s.lamps({.3, .4, .4});
    // The rings belong to the closed hatch. In 337 they are likewise left out once it is open.
    if (s.is("act2_4_hatchopen", "no")) showHatchRings(s);
    showSteam(s, "smoke1_anim", "scene340_smoke1_anim_sheet", 2500ms, "2", .92);
    showSteam(s, "smoke2_anim", "scene340_smoke2_anim_sheet", 2600ms, "1", .8);
    s.hotspot("scene340Gauge", says("The needle has gone as far as it can"));
    s.hotspot("scene340Valve", says("It turns and turns, and the steam doesn't care", 3600ms));
    s.hotspot("scene340Washing", says("Laundry on a line. It must be dry by now"));
    s.hotspot("scene340Tub", says("Not one bubble has burst yet"));
    s.exit("scene340to338");
    s.exit("scene340to341");
    s.exit("scene340to337");
    // 337 uses this sheet only while the hatch is shut, so there is no need to name it ahead
    // afterwards.
    if (s.is("act2_4_hatchopen", "no")) s.expect("scene337_lid_anim_sheet");
    s.hotspot("scene340Boots", says("Children's boots. None of them would fit me"));
}

// --- Screens 337 and 326: the hatch, and the lock under its lid

static Script raiseLid(Screen& s) {
    s.play("open_squeaky_01", 20ms);
    // Awaited, so the script given to perform lasts until the lid is up.
    co_await s.sprite("anim").play();
}

// The first use raises the lid, and the next one leads to the lock. The save comes before the
// animation, so a second click during it would already find "yes" and go on to 326. The unlessBusy
// on this hotspot is there to hold such clicks back.
static void scene337to326(Screen& s) {
    if (s.is("act2_4_hatchlidopen", "yes")) return s.go(326);
    s.save("act2_4_hatchlidopen", "yes");
    s.perform(raiseLid(s));
}

static void loadScene337(Screen& s) {
    // Set before the branch below, because the early return for an open hatch would otherwise
    // leave the mittens out.
    s.hotspot("scene337Mittens", says("Mittens. In this heat?", 3000ms));
    s.background("scene337_closed");
    if (s.is("act2_4_hatchopen", "yes")) {
        s.picture("open");
        s.door("scene337to355", "MetalLadder");
        return;
    }
    s.sprite("anim", "scene337_lid_anim_sheet", {Sequence::range(1, 15, 750ms)})
        .showFrame(s.is("act2_4_hatchlidopen", "yes") ? 15 : 1);
    // An open hatch has returned by now, so lid, rings and the way to the lock exist only while it
    // is shut.
    showHatchRings(s);
    s.hotspot("scene337Hatch", says("The hatch door isn't budging", 3900ms));
    s.hotspot("scene337to326", scene337to326).unlessBusy();
}

// --- Screen 338: propane's corridor

static void scene338to351(Screen& s) {
    // The value that clears the way here is the same "2" that silences and hides the steam in
    // loadScene338. The three must agree, or the way would be barred with no steam in sight.
    if (s.is(shutOff, "2")) return s.go(351);
    s.remark("Hot steam blocks the way, I can't pass safely", 3500ms);
}

static void loadScene338(Screen& s) {
    hearSteam(s, "2");
    s.background();
    s.lamps({.35});
    showSteam(s, "smoke1_anim", "scene338_smoke1anim__sheet", 2300ms, "2", .92);
    s.hotspot("scene338Socks", says("Warm socks. Some people down here knew how to live"));
    s.hotspot("scene338to351", scene338to351).unlessBusy();
    s.hotspot("scene338Umbrella", says("It's been tried with an umbrella"));
}

// --- Screens 341 and 342: chlorine's corridor, and the sign on its pipe

static void scene341to343(Screen& s) {
    if (s.is(shutOff, "1")) return s.go(343);
    s.remark("Dangerous steam blocks the way, I'll need to find a way to shut it off", 3500ms);
}

static void loadScene341(Screen& s) {
    s.seen("act2_4_steamseen");
    hearSteam(s, "1");
    s.background();
    s.words("text", "scene341_text_");
    showSteam(s, "smoke2_anim", "scene341_smoke2_anim_sheet", 2400ms, "1", .9);
    s.hotspot("scene341to343", scene341to343).unlessBusy();
    s.exit("scene341to342");
}

static void scene342Sign(Screen& s) {
    // With chlorine shut off the sign stays a hotspot but says nothing, as the warning no longer
    // fits.
    if (!s.is(shutOff, "1")) s.remark("It says chlorine. I shouldn't stand so close to it", 3900ms);
}

static void loadScene342(Screen& s) {
    hearSteam(s, "1");
    s.background();
    // The steam comes before the words, the other way round than in 340 and 341, because at alpha
    // 1 it would hide them.
    showSteam(s, "steam", "scene342_steam", 2400ms, "1", 1);
    s.words("text", "scene342_text_");  // stays legible
    s.hotspot("scene342Sign", scene342Sign);
}

Place steam() {
    static constexpr Entry screens[] = {
        {326, closeUp<HatchLock>}, {337, loadScene337}, {338, loadScene338},
        {340, loadScene340},       {341, loadScene341}, {342, loadScene342},
    };
    return {screens, SoundName("PipesAmbience")};
}

}  // namespace game
