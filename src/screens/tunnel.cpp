// The tunnel: dark until its broken wire is bridged. An iced cabinet, a pipe wrench, and the fork beyond.
#include "game_screen/sparks.h"
#include "screens/pipes.h"
#include "screens/places.h"

namespace game {

// One handler serves the shovels on screens 5 and 6.
static const Screen::Handler shovel = says("Too much snow for one shovel", 3000ms);

// --- Screen 4: the tunnel's mouth

static void loadScene4(Screen& s) {
    // Read once on loading and then used in plain branches. That is enough, because the cable is
    // placed on screen 5 and cannot change while this view is up.
    const bool lit = s.is("jumpercable", "placed");
    s.background(lit ? "scene4_lightson" : "scene4_lightsoff");
    if (lit) {
        s.picture("cables", "scene4_jumpercables");
        s.picture("wrench", "scene4_lightson_wrench").when("pipewrench", "no");
        if (s.is("tunnelcabinetlid", "open")) {
            s.picture("open", "scene4_cabinet_open");
            s.picture("pipe").when("pipe3", "no");
        }
        s.lamp("light1", "scene4_lights1", .6);
        s.lamp("light2", "scene4_lights2", .5);
        s.lamp("light3", "scene4_lights3", .5);
        s.picture("ice").when("tunnelcabinetlid", "iced");  // above the lamps' shade: there it has thawed
        // The ways to the cabinet and the passage exist only in the light. In the dark, the spot
        // "scene4to6" is a remark instead, and there is none for screen 7.
        s.exit("scene4to6");
        s.exit("scene4to7");
    } else {
        // Both the glow and the arc start invisible. sparkle is given the glow directly, while the
        // arc is shown and restarted by the callback.
        auto& spark = s.picture("spark");
        spark.alpha = 0;
        s.picture("wrench", "scene4_lightsoff_wrench").when("pipewrench", "no");
        auto& arc = s.sprite("spark_anim", "scene4_sparkanim__sheet", {Sequence::range(1, 27, 1s)});
        arc.alpha = 0;
        s.run(sparkle(s, spark, {}, [&arc] { arc.alpha = 1, arc.play(); }));
        s.hotspot("scene4Darkness", says("Lights aren't working, can't see a thing up ahead", 4000ms));
        s.hotspot("scene4to6", says("It's encased in ice, I won't be able to open it in this state", 4200ms));
    }
    s.exit("scene4to5");
}

// --- Screen 5: the damaged wire

// The lit view lies ready beneath the dark one, which then fades away.
constexpr const char* inTheDark[] = {"off", "off_nospark_wrench", "off_cables"};

static Script lightUp(Screen& s) {
    s.play("MetalLatchStart");
    // Saved before the lights come on, so that scene5Wires answers with the new remark from here
    // on and the cable cannot be laid twice.
    s.save("jumpercable", "placed");
    s.consume();
    s.remove("spark");
    s["spark_anim"].fadeTo(0, 450ms);
    // showDarkness made this picture with alpha 0, so the cables can appear at once, still in the
    // dark view.
    s["off_cables"].alpha = 1;

    // The breaker sounds after 700ms, the dark layers start to fade at 800ms, and the lit view is
    // clear at 1800ms.
    co_await 700ms;
    s.play("light_breaker_on");
    co_await 100ms;
    for (auto id : inTheDark) s[id].fadeTo(0, 1s);
    // The fades run on their own. Waiting for them keeps the script, and so the performance, going
    // until the last one is done.
    co_await 1s;
}

static void scene5Wires(Screen& s) {
    if (s.is("jumpercable", "placed"))
        s.remark("The jumper cable seems to be doing the trick", 3500ms);
    else if (s.uses("item_jumpercable"))
        s.perform(lightUp(s));
    else
        s.remark("The wire's damaged, must be why the lights aren't working in here", 4200ms);
}

// Shared by the fuse box and by the cable's own hotspot, once the cable is in place.
static const Screen::Handler cableWorks = says("The jumper cable seems to be doing the trick", 4200ms);

static void scene5Fusebox(Screen& s) {
    if (s.is("jumpercable", "placed"))
        cableWorks(s);
    else
        s.remark("An electrical box. Must be what supplies power to the lights in here", 4200ms);
}

static void showDarkness(Screen& s) {
    s.background("scene5_off", "off");
    s.picture("off_cables").alpha = 0;
    // lightUp and inTheDark look these pictures up by name, so a name changed here has to change
    // there too.
    auto& spark = s.picture("spark");
    spark.alpha = 0;
    s.picture("off_nospark_wrench").when("pipewrench", "no");
    auto& wrench = s.picture("off_spark_wrench").when("pipewrench", "no");  // as the flash shows it
    wrench.alpha = 0;
    auto& arc = s.sprite("spark_anim", "scene5_sparkanim__sheet", {Sequence::range(1, 30, 1100ms)});
    arc.alpha = 0;
    s.run(sparkle(s, spark, {}, [&s, &arc, &wrench] {
        // An even toss between two sounds: .3 gives spark_01, .7 gives spark_02.
        s.play(s.game.stage.random(0, 1) < .5 ? SoundName("spark_01") : SoundName("spark_02"));
        arc.alpha = 1, arc.play();
        wrench.alpha = 1;
        // The wrench as lit by the flash holds for 200ms and fades over 500ms, which leaves the
        // dim one beneath it.
        wrench.after(200ms, [&wrench] { wrench.fadeTo(0, 500ms); });
    }));
}

static void loadScene5(Screen& s) {
    s.background("scene5_on");
    s.picture("on_wrench").when("pipewrench", "no");
    // Called after the lit layers are made, so that the dark ones cover them. With the cable
    // placed they are never created.
    if (!s.is("jumpercable", "placed")) showDarkness(s);
    s.hotspot("scene5Shovel", shovel);
    s.hotspot("scene5Helmet", says("This helmet is too small for me", 3000ms));
    s.hotspot("scene5Canary", says("If the bird falls silent, get out. That's all it says"));
    s.hotspot("scene5Drawing", says("A child drew the train. They couldn't wait for it", 3600ms));
    s.hotspot("scene5Rope", says("A rope, frozen stiff", 3000ms));
    s.hotspot("scene5Lantern", says("It's chained to the wall, and too weak for a whole tunnel"));
    s.hotspot("scene5Cable", says("Old cable, too brittle to be of any use"));
    s.dropTarget("scene5Wires", scene5Wires);
    s.hotspot("scene5Fusebox", scene5Fusebox);
    // Uses take directly instead of thing. unlessBusy keeps the wrench from being picked up while
    // lightUp is still fading between the dark and the lit view.
    s.hotspot("scene5Pipewrench",
              [](Screen& s) {
                  s.take("pipewrench", "item_pipewrench", "PickUpGeneral", "Picked up a pipe wrench", 3500ms);
              })
        .when("pipewrench", "no")
        .unlessBusy();
    s.hotspot("scene5JumperCable", cableWorks).when("jumpercable", "placed");
}

// --- Screen 6: the cabinet

static Script meltIce(Screen& s) {
    // The state becomes "closed" two lines on, although the ice takes 2500ms to fade. Without the
    // lock, a click in that time could open a cabinet that still looks frozen.
    s.lockFor(2500ms);
    s.consume();
    s.save("tunnelcabinetlid", "closed");
    s.play("blowtorch_01");
    s["ice"].fadeTo(0, 2500ms);
    // Made only when needed and removed at the end. It starts to fade at 2500ms and is gone at
    // 2900ms, shortly after its 2800ms sequence.
    auto& torch = s.sprite("blowtorch_anim", "scene6_blowtorchanim_sheet", {Sequence::range(1, 40, 2800ms)});
    torch.alpha = 0;
    torch.fadeTo(1, 250ms);
    torch.play();

    co_await 2500ms;
    co_await torch.fadeTo(0, 400ms);
    torch.remove();
}

static void scene6Cabinet(Screen& s) {
    // Goes from "iced" to "closed" to "open". Melting the ice does not open the lid; that takes
    // another click. The tank without its nozzle earns a hint and is not consumed.
    if (s.is("tunnelcabinetlid", "closed")) {
        s.save("tunnelcabinetlid", "open");
        s.play("open_hatch_03");
    } else if (s.is("tunnelcabinetlid", "iced")) {
        if (s.uses("item_propanetanknozzle"))
            s.run(meltIce(s));
        else if (s.uses("item_propanetank"))
            s.remark("This could work, but I'm missing a part to the propane tank", 4200ms);
        else
            s.needs("It's encased in ice, I won't be able to open it in this state", 4200ms);
    }
}

static void scene6Pipe(Screen& s) { takePipe(s, "pipe3", "item_pipe3", "PickUpBolts"); }

static void loadScene6(Screen& s) {
    s.background("scene6_closed");
    s.background("scene6_open").when("tunnelcabinetlid", "open");
    // Uses alpha instead of a condition on "iced": meltIce saves "closed" at once, and a
    // conditional picture would vanish there and then.
    s.background("scene6_ice", "ice").alpha = s.is("tunnelcabinetlid", "iced");  // melts away
    s.picture("pipe").when("tunnelcabinetlid", "open").when("pipe3", "no");
    s.hotspot("scene6Shovel", shovel);
    s.dropTarget("scene6Cabinet", scene6Cabinet).unlessBusy();
    // Has the same two conditions as the picture, so the pipe can be clicked exactly while it can
    // be seen.
    s.hotspot("scene6Pipe", scene6Pipe).when("tunnelcabinetlid", "open").when("pipe3", "no");
    s.thing("scene6Grease", "grease", "item_grease", "PickUpBag2",
            "A tub of grease. Hasn't frozen over despite the cold", 3900ms)
        .when("tunnelcabinetlid", "open");
}

// --- Screens 7 and 8: the lit passage and the fork

static const Screen::Handler luggage = says("They put their luggage down here, and went on lighter");

static void loadScene7(Screen& s) {
    s.background();
    s.lamp("light1", "scene7_lights1", .64);
    s.lamp("light2", "scene7_lights2", .4);
    s.hotspot("scene7Rope", says("An old rope. I wouldn't trust it with my weight"));
    s.hotspot("scene7Cases", luggage);
    s.hotspot("scene7ExitSign", says("It points back the way I came. That way leads out", 3600ms));
    s.hotspot("scene7Cart", says("A cart full of suitcases. Nobody came back for them", 3600ms));
    s.exit("scene7to8");
}

static void loadScene8(Screen& s) {
    s.background();
    s.lamp("light1", "scene8_lights1", .648);
    s.lamp("light2", "scene8_lights2", .63);
    s.lamp("light3", "scene8_lights3", .63);
    s.lamp("light4", "scene8_lights4", .585);
    s.hotspot("scene8Papers", says("A drawing, tickets, a letter. Nothing that helps me on"));
    s.hotspot("scene8Luggage", luggage);
    s.hotspot("scene8Helmet", says("This helmet is too small for me", 3000ms));
    s.hotspot("scene8Bucket", says("It catches what drips from the roof", 3000ms));
    // Screens 9 and 13 are not in the table below, so the fork leads out of this place on both
    // sides.
    s.exit("scene8to9");
    s.exit("scene8to13");
    s.hotspot("scene8Signpost",
              says("A house to the left, a bus to the right. They were expecting guests", 3600ms));
}

Place tunnel() {
    static constexpr Entry screens[] = {
        {4, loadScene4}, {5, loadScene5}, {6, loadScene6}, {7, loadScene7}, {8, loadScene8}};
    return {screens};
}

}  // namespace game
