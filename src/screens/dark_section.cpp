// The dark section: where the ceilings fell. A hall of bare bars, the way to the waste past some pipes, and
// the way to the soldiers, which only a jack opens.
#include "game_screen/acts.h"
#include "screens/geiger.h"
#include "screens/places.h"

namespace game {

// --- Screen 272: the hall

static void loadScene272(Screen& s) {
    s.background();
    beginAct(s, "2_3");
    s.picture("rebar_open").when("jack", "placed");
    s.words("signs", "scene272_signs_");
    s.exit("scene272to276");
    s.hotspot("scene272Litter", says("Somebody was being carried out of here. They didn't get far", 3900ms));
    firelight(s, .04);
}

// --- Screen 276: two ways

static void scene276Sign(Screen& s) {
    readsAloud(s, "A sign from the hallway on the right, it reads \"Military wing\"", 3900ms);
}

static void loadScene276(Screen& s) {
    s.background();
    s.picture("rebar_open").when("jack", "placed");
    s.words("sign", "scene276_sign_");
    s.hotspot("scene276Sign", scene276Sign);
    s.exit("scene276to277");
    s.exit("scene276to278");
    firelight(s, .03);
}

// --- Screen 277: bars hang in the way, until the jack lifts them

static Script liftBars(Screen& s) {
    s.play("PlaceOnGround");
    s.play("open_squeaky_01", 880ms);
    s.play("metal_bend_01", 880ms);
    s["raised"].alpha = 0;
    co_await 800ms;
    co_await s["raised"].fadeTo(1, 90ms);  // a jolt: any slower, and the beam is seen twice
}

static void scene277to287(Screen& s) {
    if (s.is("jack", "placed")) return s.go(287);
    if (s.uses("item_acid")) return s.remark("There are too many bars for so little acid");
    if (!s.uses("item_jack"))
        return s.needs("The rebar looks fairly weak, but still much too strong for me to move", 3500ms);
    s.consume();
    s.save("jack", "placed");
    s.perform(liftBars(s));
}

static bool scene277Rope(Screen& s) {
    if (s.usesItem()) return false;  // that is for the bars
    s.remark("Somebody pulled on this rope. The beam won");
    return true;
}

static void loadScene277(Screen& s) {
    s.background("scene277_rebar_lowered");
    s.picture("jack_lowered").when("jack", "placed");
    s.background("scene277_rebar_raised", "raised").when("jack", "placed");
    s.dropTarget("scene277to287", scene277to287).unlessBusy();
    s.hotspot("scene277Rope", scene277Rope).whenNot("jack", "placed");
    firelight(s, .04);
}

// --- Screens 278 and 279: past the pipes to the waste

static void addBucket(Screen& s) {
    s.hotspot("scene" + std::to_string(s.number) + "Bucket",
              says("It was put there, and nobody came back to empty it", 3600ms));
}

static void loadScene278(Screen& s) {
    s.background();
    s.words("sign", "scene278_sign_");
    s.exit("scene278to279");
    s.exit("scene278to282");
    addBucket(s);
    s.hotspot("scene278Coat", says("Hung up to dry, above a flooded floor. I like the optimism", 3600ms));
    firelight(s, .03);
}

static void scene279to281(Screen& s) {
    scan(s, 281, "act2_3_pipe_scanned", "Radioactive substance presumably moves through these pipes");
}

static void loadScene279(Screen& s) {
    s.background();
    addBucket(s);
    s.dropTarget("scene279to281", scene279to281);
    s.hotspot("scene279Readings", says("A reading for every hour. The last hour is missing", 3600ms));
    firelight(s, .035);
}

// --- Screen 281: the Geiger counter at the pipes

static void loadScene281(Screen& s) { showGeigerCounter(s, "geiger_03", .03); }

Place darkSection() {
    static constexpr Entry screens[] = {
        {272, loadScene272}, {276, loadScene276}, {277, loadScene277},
        {278, loadScene278}, {279, loadScene279}, {281, loadScene281},
    };
    return {screens, SoundName("RoomAmbience")};
}

}  // namespace game
