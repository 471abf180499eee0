// The burning ring: what the calamity left of the white corridor. A fire closes the way on, and the
// extinguisher hangs in a box that somebody made safe against everyone.
#include "game_screen/game.h"
#include "puzzles/fire_box.h"
#include "screens/places.h"

namespace game {

static bool burns(const Screen& s) { return s.is("act2_4_isfireon", "yes"); }

constexpr int pictures = 36;  // of a fire, until it begins anew
constexpr Time flame = 70ms;  // from one to the next

// The fire's light on what stands there, in time with its flames. It dies down with them, and then only
// the embers still glow.
static Script glow(Screen& s, stage::Object& fire, double least, double most) {
    constexpr double embers = .12;
    fire.alpha = burns(s) ? least : embers;
    co_await 180ms;
    for (double now = fire.alpha, next;; now = next) {
        next = burns(s) ? s.game.stage.random(least, most) : embers + (now - embers) * .75;
        fire.alpha = (now + next) / 2;
        co_await flame;
        fire.alpha = next;
        co_await flame;
    }
}

// It falls otherwise on the open box than on the closed one.
static stage::Object& light(Screen& s) {
    return s.picture(s.is("act2_4_firebox", "open") ? "fire_open" : "fire");
}

static SeenSprite& flames(Screen& s, std::string_view sheet) {
    auto& fire = s.sprite("fire_anim", sheet, {Sequence::range(1, pictures, pictures * flame, 0)});
    fire.alpha = .9;
    fire.play();
    return fire;
}

// The light that the calamity tore tall, behind small flames
static void tornLight(Screen& s, std::string_view sheet) {
    s.sprite("anomaly_anim", sheet, {Sequence::range(1, pictures, pictures * flame, 0)}).play();
}

// --- The extinguisher's box as it is seen from afar: closed, with the extinguisher, or empty

constexpr stage::Colour byFire{.92, .80, .66, 1};  // on its bars
constexpr stage::Colour byLamp{1, .98, .94, 1};    // from near its own lamp outshines the fire

static void showBox(Screen& s) {
    showFireBox(s, byFire);
    s.picture("open").when("act2_4_firebox", "open").when("act2_4_fe", "yes");
    s.picture("fe").when("act2_4_firebox", "open").when("act2_4_fe", "no");
}

// --- Screen 386: after the calamity. No way leads back from here.

static const Screen::Handler bicycle = says("It must have been quicker on foot", 3000ms);

static void loadScene386(Screen& s) {
    s.background();
    s.words("text", "scene386_text_");  // what one does in an emergency
    showBox(s);
    s.run(glow(s, s.picture("fire"), .35, .7));
    flames(s, "scene386_fireanim__sheet").when("act2_4_isfireon", "yes");  // round the bend
    tornLight(s, "scene386_anomalyanim__sheet");
    s.exit("scene386to387");
    s.hotspot("scene386Bicycle", bicycle);
    s.exit("scene386to390");
}

// --- Screen 390: the light behind the wall

static void loadScene390(Screen& s) {
    s.ambience("FlameAmbienceQuiet", nearAmbience);
    s.background();
    s.words("text", "scene390_text_");  // what one does in an emergency
    s.run(glow(s, s.picture("fire"), .35, .7));
    flames(s, "scene390_fireanim__sheet").when("act2_4_isfireon", "yes");  // round the bend
    tornLight(s, "scene390_anomalyanim__sheet");
    s.hotspot("scene390Tunnel", [](Screen& s) { s.game.goBack(); });  // one steps back to go round the rubble
    s.dropTarget("scene390Rift", [](Screen& s) {
        const bool sprays = s.uses("item_fireextinguisher");
        if (s.usesItem()) s.keep();
        if (sprays) return s.remark("I'll keep it for the fire that's in my way", 3000ms);
        s.remark("A fire can be put out. I'm less sure about a tear like that", 3900ms);
    });
}

// --- Screens 387 and 388: the box before the fire

static void loadScene387(Screen& s) {
    s.background();
    showBox(s);
    s.run(glow(s, light(s), .65, .9));
    flames(s, "scene387_fireanim__sheet").when("act2_4_isfireon", "yes");
    s.hotspot("scene387Hose", says("All of its water lies on the floor. The hose is empty"));
    s.hotspot("scene387Poster", says("A balloon. That, too, would have been a way out"));
    s.hotspot("scene387Bicycle", bicycle);
    s.exit("scene387to389");
    s.exit("scene387to388");
}

static void loadScene388(Screen& s) {
    s.background();
    s.background("scene388_open").when("act2_4_firebox", "open");
    showFireBox(s, byLamp);
    s.thing("scene388FireExtinguisher", "act2_4_fe", "item_fireextinguisher", "PickUpBook",
            "A conveniently positioned fire extinguisher", 3500ms, "scene388_fe")
        .when("act2_4_firebox", "open");
    s.run(glow(s, light(s), .6, .9));
    s.exit("scene388to295").when("act2_4_firebox", "closed");
}

// --- Screen 389: the fire, and behind it the last corridor

static void putOut(Screen& s) {
    s.consume();
    s.save("act2_4_isfireon", "no");
    s.game.sound.cancelLoopSoundWithFade();
    s.play("FireExtinguisher");
    s["fire_anim"].fadeTo(0, 1200ms);
    auto& foam =
        s.sprite("foam_anim", "scene389_fireextinguisheranim__sheet", {Sequence::range(1, 20, 2200ms)});
    foam.onEnd = [&foam] { foam.alpha = 0; };
    foam.play();
    s.lockFor(2000ms);
}

static void scene389to358(Screen& s) {
    if (!burns(s)) return s.go(358);
    if (s.busy()) return;
    if (s.uses("item_fireextinguisher")) return putOut(s);
    s.needs("I won't be able to get by while the fire is still on", 3500ms);
}

static void loadScene389(Screen& s) {
    s.background();
    s.run(glow(s, s.picture("fire"), .7, .9));
    if (burns(s)) {
        s.loop("Fire_Loop");
        flames(s, "scene389_fireanim__sheet");
        if (s.is("act2_4_fe", "yes")) s.expect("scene389_fireextinguisheranim__sheet");
    }
    s.dropTarget("scene389to358", scene389to358);
}

Place burningRing() {
    static constexpr Entry screens[] = {{386, loadScene386}, {387, loadScene387}, {388, loadScene388},
                                        {389, loadScene389}, {390, loadScene390}, {295, closeUp<FireBox>}};
    return {screens, SoundName("RumbleAmbience")};
}

}  // namespace game
