// The bag hall: a belt that carries bags through the guards' scanner, and a search table that children
// painted.
#include "puzzles/jigsaw.h"
#include "screens/places.h"

namespace game {

// --- The bags. Each remembers its spot: 0 not on the belt, 1 and 2 before the scanner, 3 inside, 4 to 6 at
// the belt's end; and how far along the belt that is, for whoever drives it.

constexpr pendrel::SaveKeys bagKey = "bag", bagSpot{"bag", "_pos"}, bagIndex{"bag", "_index"};
constexpr Item bags[] = {"item_bag1", "item_bag2", "item_bag3"};
constexpr int indexOfSpot[] = {0, -25, 6, 37};

// The hindmost bags first. They stand beside each other even on one spot.
static void showBags(Screen& s, std::initializer_list<int> spots) {
    for (int bag : {2, 3, 1})
        for (int spot : spots)
            s.picture("bag" + std::to_string(bag) + "_" + std::to_string(spot))
                .when(bagSpot[bag], std::to_string(spot));
}

static int bagOn(Screen& s, int spot) {
    for (int bag : {1, 2, 3})
        if (s.is(bagSpot[bag], std::to_string(spot))) return bag;
    return 0;
}

// A bag is touched where it is seen, which is not all above its own spot.
static void touchBags(Screen& s, int spot, auto makeHotspot) {
    for (int bag : {1, 2, 3}) {
        const std::string picture = "bag" + std::to_string(bag) + "_" + std::to_string(spot);
        Hotspot& seen = makeHotspot("scene" + std::to_string(s.number) + "_" + picture);
        seen.when(bagSpot[bag], std::to_string(spot)).unlessBusy();
    }
}

static bool takeBag(Screen& s, int spot, SoundName sound) {
    const int bag = bagOn(s, spot);
    if (!bag) return false;
    s.play(sound);
    s.take(bagKey[bag], bags[bag - 1]);
    s.save(bagSpot[bag], 0);
    return true;
}

static const Screen::Handler window = says("Don't think going through the window is an option");

// --- Screen 51: as one enters

static void loadScene51(Screen& s) {
    s.background();
    showBags(s, {1, 2, 4, 5, 6});
    s.picture("jigsawpieces_1").when("jigsawpieces", "placed");
    s.picture("jigsawpieces_2").when("jigsawpieces", "solved");
    s.words("text", "scene51_sign_");
    s.lamps({.6, .6});
    s.hotspot("scene51Case", says("They searched it from top to bottom, and found sweaters", 3600ms));
    s.exit("scene51to102");
    s.hotspot("scene51Belt", [](Screen& s) { s.go(53); });  // its far end
    s.exit("scene51to52");
    s.hotspot("scene51Window", window);
}

// --- Screens 52 and 53: the belt

static void loadScene52(Screen& s) {
    s.background();
    showBags(s, {1, 2});
    s.picture("dooropen").when("supplyroomdoor", "open");
    s.words("text", "scene52_sign_");
    s.lamps({.45, .42});
    s.exit("scene52to53");
    s.exit("scene52to56");
}

static void loadScene53(Screen& s) {
    s.background();
    showBags(s, {1, 2, 4, 5, 6});
    s.words("text", "scene53_sign_");
    s.lamps({.48});
    s.exit("scene53to54");
    s.exit("scene53to96");
    s.hotspot("scene53Window", window);
    s.hotspot("scene53Toys",
              says("Each of them wears a tag, as if somebody meant to give them back", 3800ms));
}

// --- Screen 54: where the belt begins

static void putOn(Screen& s, int bag, int spot) {
    s.save(bagKey[bag], "placed");
    s.save(bagSpot[bag], spot);
    s.save(bagIndex[bag], indexOfSpot[spot]);
}

// A bag that is put where one stands pushes it on, and the next one into the scanner.
static void pushFrom(Screen& s, int spot) {
    if (!bagOn(s, spot)) return;
    for (int bag : {1, 2, 3}) {
        const int at = s.savedNumber(bagSpot[bag], 0, 6);
        if (at >= spot && at <= 2) putOn(s, bag, at + 1);
    }
}

static void forBagsOnly(Screen& s) { s.remark("This is for bags. Nobody needs to see my bones on a screen"); }

static void useIntake(Screen& s, int spot) {
    s.lockFor(200ms);  // a double tap would take back what it has just put down
    for (int bag : {1, 2, 3}) {
        if (!s.uses(bags[bag - 1])) continue;
        s.play("PlaceBook");
        s.consume();
        pushFrom(s, spot);
        return putOn(s, bag, spot);
    }
    if (takeBag(s, spot, "pick_up_fabric")) return;
    if (s.usesItem()) return s.remark("Scanning this won't be useful");
    constexpr pendrel::SaveKeys seen{"act1_2_bag", "seen"};
    for (int bag : {1, 2, 3})
        if (s.is(seen[bag], "yes")) return forBagsOnly(s);  // its controls are found
    s.remark("With some luck, the bag scanner will still work. I don't see where the controls are though...",
             3900ms);
}

static void scene54Bag1(Screen& s) { useIntake(s, 1); }
static void scene54Bag2(Screen& s) { useIntake(s, 2); }

static void scene54Curtain(Screen& s) { s.usesItem() ? useIntake(s, 2) : forBagsOnly(s); }

static const Screen::Handler switches =
    says("That only cuts the power. The belt must be run from somewhere else");

static void loadScene54(Screen& s) {
    s.background();
    showBags(s, {2, 1});
    s.dropTarget("scene54Curtain", scene54Curtain).unlessBusy();
    s.dropTarget("scene54Bag1", scene54Bag1).unlessBusy();
    s.dropTarget("scene54Bag2", scene54Bag2).unlessBusy();
    touchBags(
        s, 2, [&](auto place) -> auto& { return s.dropTarget("scene54Bag2", scene54Bag2, place); });
    touchBags(
        s, 1, [&](auto place) -> auto& { return s.dropTarget("scene54Bag1", scene54Bag1, place); });
    s.hotspot("scene54Switches", switches);
    s.hotspot("scene54Sign", says("\"Scan Bags Here\""));
    s.words("text", "scene54_sign_");
}

// --- Screen 96: where the belt ends

static void loadScene96(Screen& s) {
    s.background();
    showBags(s, {4, 5, 6});
    s.hotspot("scene96Switches", switches);
    for (int spot : {4, 5, 6})
        touchBags(
            s, spot, [&](auto place) -> auto& {
                const auto take = [spot](Screen& s) {
                    takeBag(s, spot, spot == 5 ? SoundName("PickUpBag2") : SoundName("PickUpBag"));
                };
                return s.hotspot("scene96Bag" + std::to_string(spot - 3) + "Pos", take, place);
            });
}

// --- Screens 102 and 50: the search table and its jigsaw

static void scene102JigsawPlace(Screen& s) {
    if (!s.is("jigsawpieces", "placed") && !s.is("jigsawpieces", "solved")) {
        if (!s.uses("item_jigsawpieces"))
            return s.remark("Strange, someone drew symbols on this table. I wonder what they mean?", 3900ms);
        s.play("CombinePlaceMedium");
        s.consume();
        return s.save("jigsawpieces", "placed");
    }
    s.go(50);
}

static void loadScene102(Screen& s) {
    s.background();
    s.picture("jigsawpuzzle_unsolved").when("jigsawpieces", "placed");
    s.picture("jigsawpuzzle_solved").when("jigsawpieces", "solved");
    s.dropTarget("scene102JigsawPlace", scene102JigsawPlace);
}

Place bagHall() {
    static constexpr Entry screens[] = {
        {50, closeUp<Jigsaw>}, {51, loadScene51}, {52, loadScene52},   {53, loadScene53},
        {54, loadScene54},     {96, loadScene96}, {102, loadScene102},
    };
    return {screens, SoundName("RoomAmbience")};
}

}  // namespace game
