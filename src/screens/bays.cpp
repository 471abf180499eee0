// The parking bays beside the road through the cavern. Each bears its number and its stripes, under a layer
// of dirt that a broom takes off: two patches, on screens 154 and 155.
#include "screens/places.h"

namespace game {

static const Screen::Handler lookAtSwitchBox = says("Power for the chargers. All five lamps seem content");
static const Screen::Handler lookAtLunch =
    says("Somebody set the table for lunch, with a newspaper for a cloth", 3600ms);

static void loadScene153(Screen& s) {
    s.background();
    s.picture("area1").when("area1broom", "dirty");
    s.picture("area2").when("area2broom", "dirty");
    s.hotspot("scene153Pipes", says("By the sound of it, the plumbing still works"));
    s.exit("scene153to155");
    s.exit("scene153to154");
    s.hotspot("scene153SwitchBox", lookAtSwitchBox);
    s.lamps({.36, .36, .3});
}

// --- Sweeping

namespace {
struct Stroke {
    Time pause;
    std::string_view patch;
    Time fades;
};
}  // namespace

static Script sweep(Screen& s, std::span<const Stroke> strokes) {
    for (const auto& [pause, patch, fades] : strokes) {
        co_await pause;
        co_await s[patch].fadeTo(0, fades);
    }
}

// The broom is used up once the other patch is clean too.
static void useBroom(Screen& s, SaveKey here, SaveKey there, std::span<const Stroke> strokes) {
    if (!s.uses("item_broom")) return s.remark("A thick layer of dirt and grime covers the ground");
    s.is(there, "clean") ? s.consume() : s.keep();
    s.play("broom_sweep_02");
    s.play("broom_sweep_03", 600ms);
    s.play("broom_sweep_01", 1100ms);
    s.save(here, "clean");
    s.perform(sweep(s, strokes));
}

static void scene154Area(Screen& s) {
    static constexpr Stroke strokes[] = {{150ms, "area1", 800ms}, {250ms, "area2", 800ms}};
    useBroom(s, "area1broom", "area2broom", strokes);
}

static void scene155Area(Screen& s) {
    static constexpr Stroke strokes[] = {
        {110ms, "area1", 600ms}, {150ms, "area2", 600ms}, {100ms, "area3", 600ms}};
    if (s.uses("item_broom")) s.play("broom_sweep_02", 1750ms);
    useBroom(s, "area2broom", "area1broom", strokes);
}

// The dirt fades under the broom, after the patch was saved as clean: it asks for the state only once. The
// picture on top shows all of it, each one below a bay less.
static void layDirt(Screen& s, SaveKey area, std::initializer_list<std::string_view> patches) {
    for (auto patch : patches) s.picture(patch).alpha = s.is(area, "dirty");
}

static void loadScene154(Screen& s) {
    s.background();
    layDirt(s, "area1broom", {"area2", "area1"});
    s.hotspot("scene154SwitchBox", lookAtSwitchBox);
    s.hotspot("scene154Hose", says("The hose is full of cracks. It would wash me, not the ground", 3600ms));
    s.hotspot("scene154Coat", says("The pockets are empty", 2400ms));
    s.dropTarget("scene154Area", scene154Area).when("area1broom", "dirty");
    s.exit("scene154to156").when("area1broom", "clean");
    s.exit("scene154to157").when("area1broom", "clean");
}

// What stands in the dirt is looked at. An item in the hand is for the dirt around it.
static void standsInDirt(Screen& s, std::string_view thing, const Screen::Handler& look) {
    s.hotspot(thing, [look](Screen& s) { return !s.usesItem() && look(s); }).when("area2broom", "dirty");
}

static void loadScene155(Screen& s) {
    s.background();
    layDirt(s, "area2broom", {"area3", "area2", "area1"});
    s.dropTarget("scene155Area", scene155Area).when("area2broom", "dirty");
    standsInDirt(s, "scene155Lunch", lookAtLunch);
    standsInDirt(s, "scene155Car", says("Somebody small drove a lap through the dirt and parked"));
    s.exit("scene155to158").when("area2broom", "clean");
    s.exit("scene155to159").when("area2broom", "clean");
    s.exit("scene155to160").when("area2broom", "clean");
    s.lamps({.36});
}

// --- Screens 156 to 160: one bay each

static void loadBay(Screen& s) { s.background(); }

static void loadScene158(Screen& s) {
    loadBay(s);
    s.hotspot("scene158Lunch", lookAtLunch);
}

static void loadScene160(Screen& s) {
    loadBay(s);
    s.hotspot("scene160Car", says("A child's pedal car, parked on the line. Nobody minded"));
}

Place bays() {
    static constexpr Entry screens[] = {
        {153, loadScene153}, {154, loadScene154}, {155, loadScene155}, {156, loadBay},
        {157, loadBay},      {158, loadScene158}, {159, loadBay},      {160, loadScene160},
    };
    return {screens, SoundName("CavernAmbience")};
}

}  // namespace game
