// The cabin: a wardrobe, a desk, a key on the wall, and two strange symbols.
#include "puzzles/document.h"
#include "screens/places.h"

namespace game {

// Shared by screens 37 and 39. For each garment the two conditions on its key exclude each other,
// so an open wardrobe shows exactly one picture of it: _1 while the key is "no", _2 for any other
// value. With clothes1 "yes" and clothes2 "no", clothes1_2 and clothes2_1 appear. With the
// wardrobe shut none of the four does.
static void showClothes(Screen& s) {
    s.picture("clothes1_1").when("wardrobe", "open").when("wardrobeclothes1", "no");
    s.picture("clothes1_2").when("wardrobe", "open").whenNot("wardrobeclothes1", "no");
    s.picture("clothes2_1").when("wardrobe", "open").when("wardrobeclothes2", "no");
    s.picture("clothes2_2").when("wardrobe", "open").whenNot("wardrobeclothes2", "no");
}

// The wardrobe's open door keeps the lamp off the drawer.
static void showDrawer(Screen& s, const std::string& drawer) {
    // An open drawer shows one of two pictures, never both. The name given is only a stem: screen
    // 39 passes "draweropen", so with both drawer and wardrobe open it shows draweropen_shaded. A
    // new caller needs both pictures.
    s.picture(drawer).when("cabindrawer", "open").whenNot("wardrobe", "open");
    s.picture(drawer + "_shaded").when("cabindrawer", "open").when("wardrobe", "open");
}

// --- Screen 37: as one enters

static void loadScene37(Screen& s) {
    s.seen("act1_1_cabinseen");
    s.background();
    s.heardOnWayBack("cabindoor", "unlocked", "door_close_01");
    s.picture("closetopen").when("wardrobe", "open");
    showDrawer(s, "drawer");
    showClothes(s);
    // The same key is saved as taken on screen 38, so the picture here vanishes once the key is
    // off the wall.
    s.picture("key", "scene37_trianglekey").when("trianglekey", "no");
    s.lamps({.28, .55});
    s.hotspot("scene37Bed", says("That bed looks good. If I lie down now, I'll never get up", 3600ms));
    s.hotspot("scene37Stove", says("Still burning, though nobody has fed it for years", 3600ms));
    s.exit("scene37to38");
    s.exit("scene37to39");
}

// --- Screen 38: the key on the wall

static void loadScene38(Screen& s) {
    s.background();
    s.hotspot("scene38Swallow",
              says("Swallows always find their way home. Somebody wanted to be reminded", 3600ms));
    s.thing("scene38Key", "trianglekey", "item_trianglekey", "keys_in_ignition", "A triangular key", 3500ms);
}

// --- Screen 39: wardrobe and desk

static const Screen::Handler luggage = says("Packed for the way home. Too heavy for mine");

static void loadScene39(Screen& s) {
    // The open view is laid over the closed one, which has no condition. The clothes and the
    // drawer have to follow both, or the open view would cover them.
    s.background("scene39_closed");
    s.background("scene39_open").when("wardrobe", "open");
    showClothes(s);
    showDrawer(s, "draweropen");
    s.hotspot("scene39Scarf", says("Nobody buys a scarf that long. Somebody was loved"))
        .whenNot("wardrobe", "open");
    s.lid("scene39to41", "wardrobe", "open_closet_door");
    s.hotspot("scene39Luggage", luggage).when("wardrobe", "open");
    s.exit("scene39to42");
    // Screen 41 builds its two sprites from these sheets, so they are announced one screen ahead.
    // The names must match those in loadScene41.
    for (const auto sheet : {"scene41_clothes1_sheet", "scene41_clothes2_sheet"}) s.expect(sheet);
}

// --- Screen 41: behind the clothes

// Both symbols are found on the way; only the first one puzzles.
static void remarkOnSymbol(Screen& s, std::string_view here) {
    // The state is "0" until a symbol counts as found, then "1" for the one behind the clothes or
    // "2" for the one in the drawer. Both places that write it check for "0" first, so the first
    // find stays. If it holds "2", the symbol on screen 41 passes "1" and gets the second remark.
    if (s.is("cabinsymbolseenfirst", here))
        s.remark("I wonder what this symbol means?");
    else
        s.remark("Another strange symbol");
}

static void scene41Symbol(Screen& s) { remarkOnSymbol(s, "1"); }

// Both garments come through here with their keys swapped. The garment's own key is saved first,
// so if the other is "yes" as well, both are aside and the symbol is in view. Pushing clothes1
// first ends at the early return; pushing clothes2 afterwards finds "yes" and marks the symbol as
// seen.
static void pushAside(Screen& s, SaveKey garment, SaveKey other, std::string_view sprite, SoundName sound) {
    s.save(garment, "yes");
    // Fetched by name alone: loadScene41 has already made the sprite, and the names have to agree.
    s.sprite(sprite).play();
    s.play(sound);
    if (!s.is(other, "yes")) return;
    s.seen("cabinsymbol1seen");
    if (s.is("cabinsymbolseenfirst", "0")) s.save("cabinsymbolseenfirst", "1");
}

static void scene41Clothes1(Screen& s) {
    pushAside(s, "wardrobeclothes1", "wardrobeclothes2", "clothes1_anim", "slide_clothes_hanger_01");
}
static void scene41Clothes2(Screen& s) {
    pushAside(s, "wardrobeclothes2", "wardrobeclothes1", "clothes2_anim", "slide_clothes_hanger_02");
}

static const Screen::Handler emptyPockets = says("The pockets are empty", 2400ms);

static void loadScene41(Screen& s) {
    s.background();
    auto& first = s.sprite("clothes1_anim", "scene41_clothes1_sheet", {Sequence::range(1, 15, 700ms)});
    auto& second = s.sprite("clothes2_anim", "scene41_clothes2_sheet", {Sequence::range(1, 15, 700ms)});
    // A garment already pushed aside rests on the last picture of its movement, so it looks on a
    // later visit as it was left. The 15 here must follow the end of the range above if the sheet
    // changes.
    first.showFrame(s.is("wardrobeclothes1", "no") ? 1 : 15);
    second.showFrame(s.is("wardrobeclothes2", "no") ? 1 : 15);
    // The garments' hotspots and the pockets behind them trade places on the same keys, while the
    // symbol needs both garments gone.
    s.hotspot("scene41Symbol", scene41Symbol).when("wardrobeclothes1", "yes").when("wardrobeclothes2", "yes");
    s.hotspot("scene41Clothes1", scene41Clothes1).when("wardrobeclothes1", "no");
    s.hotspot("scene41Clothes2", scene41Clothes2).when("wardrobeclothes2", "no");
    s.hotspot("scene41Jacket", emptyPockets).when("wardrobeclothes1", "yes");
    s.hotspot("scene41Cardigan", emptyPockets).when("wardrobeclothes2", "yes");
    s.hotspot("scene41Luggage", luggage);
}

// --- Screens 42 and 43: the desk and its drawer

static void loadScene42(Screen& s) {
    s.background();
    s.picture("drawer").when("cabindrawer", "open");
    s.picture("nozzle").when("cabindrawer", "open").when("nozzle", "no");
    s.hotspot("scene42Books", says("Two books about locks, and one full of bedtime stories", 3600ms));
    s.hotspot("scene42Pencils", says("There are only three here. The others must be in a drawer", 3600ms))
        .when("cabindrawer", "closed");
    s.lid("scene42to43", "cabindrawer", "drawer_open_01");
    s.exit("scene42to317");
}

// One hotspot with two uses: the first click takes the nozzle, later ones look at the symbol. If
// no symbol was found before, taking the nozzle turns "0" into "2", and the next click wonders
// about its meaning. If the state was already "1", it stays, and that click calls it another
// symbol.
static void scene43Nozzle(Screen& s) {
    if (!s.is("nozzle", "no")) return remarkOnSymbol(s, "2");
    s.take("nozzle", "item_nozzle", "PlaceMetalShort", "Picked up a nozzle", 3500ms);
    if (s.is("cabinsymbolseenfirst", "0")) s.save("cabinsymbolseenfirst", "2");
}

static void loadScene43(Screen& s) {
    // Marked on entering, even if the nozzle is left alone. Which symbol came first is settled
    // only when the nozzle is taken, so the two records can change at different times.
    s.seen("cabinsymbol2seen");
    s.background();
    s.picture("nozzle").when("nozzle", "no");
    s.hotspot("scene43Photographs", says("Two people waving to a boat. I hope it's coming home"));
    s.hotspot("scene43Pencils", says("So this is where the other pencils went"));
    s.hotspot("scene43Matches", says("An empty matchbox", 2400ms));
    s.hotspot("scene43Diary", says("A diary. It can keep its secrets"));
    s.hotspot("scene43Nozzle", scene43Nozzle);
}

// --- Screen 317: the letter on the desk

static void loadScene317(Screen& s) { s.open<Document>(1654. / 1900); }

// Screen 317 is the letter, reached from the desk on 42. No sound name is handed over with the
// table, unlike in the other places here.
Place cabin() {
    static constexpr Entry screens[] = {
        {37, loadScene37}, {38, loadScene38}, {39, loadScene39},   {41, loadScene41},
        {42, loadScene42}, {43, loadScene43}, {317, loadScene317},
    };
    return {screens};
}

}  // namespace game
