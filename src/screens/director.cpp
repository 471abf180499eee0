// The director's office: a village under glass, a pamphlet that promises everything, and a computer that was
// to keep silent.
#include "screens/places.h"

namespace game {

// Runs the puzzle of the director's desk, from the locked drawer to the working computer. Progress
// is kept in saved values: act1_3_drawer goes from "closed" through "cut" to "open" and frees the
// keyboard, while the keyboard and the card reader become "placed" on 140. The keycard can go into
// the reader on 141 and come out again, its value being "placed_kr" in between. Screens 136 and
// 138 draw the same objects from farther off, so a new state has to be considered there too.
static void showComputer(Screen& s) {
    s.picture("keyboard").when("keyboard", "placed");
    s.picture("keycardreader").when("keycardreader", "placed");
}

// --- Screen 136: as one enters

static void loadScene136(Screen& s) {
    s.seen("act1_3_officeseen");
    s.background();
    s.words("base", "scene136_base_");
    // In the state "cut" neither picture shows: the tie is gone, but the drawer is still shut.
    s.picture("ziptie").when("act1_3_drawer", "closed");
    s.picture("drawer").when("act1_3_drawer", "open");
    s.picture("coin").when("dollar3", "no");
    showComputer(s);
    s.lamps({.42, .3});
    s.exit("scene136to137");
    s.exit("scene136to138");
    s.hotspot("scene136Shredder", says("It choked on the last page. Somebody was in a hurry"));
    s.hotspot("scene136Background",
              says("\"Here nothing is lost.\" Somebody worked hard to lose a few things", 3800ms));
}

// --- Screen 137: the visitors' table

static void loadScene137(Screen& s) {
    s.background();
    s.words("base_pamphlet", "scene137_base_");
    s.hotspot("scene137Village",
              says("A village in the sun. Nobody mentioned the mountain on top of it", 3800ms));
    s.hotspot("scene137Documents", says("Nothing too revealing in those documents"));
    s.thing("scene137Coin", "dollar3", "item_dollarcoin3", "CoinPickUp", "Picked up a dollar coin", 3500ms,
            "scene137_coin");
    s.paper("scene137Pamphlet", "pamphlet", "paper_leaflet_01",
            "This pamphlet indicates some general information about this place");
}

// --- Screen 138: the desk

static void loadScene138(Screen& s) {
    s.background();
    s.picture("ziptie").when("act1_3_drawer", "closed");
    s.picture("draweropen").when("act1_3_drawer", "open");
    s.picture("stored").when("act1_3_drawer", "open").when("keyboard", "no");
    showComputer(s);
    // With the reader in place exactly one of these two shows, the card or the light; without the
    // reader, neither.
    s.picture("keycard").when("keycardreader", "placed").when("keycard", "placed_kr");
    s.picture("keycardreaderlight").when("keycardreader", "placed").whenNot("keycard", "placed_kr");
    s.lamps({.36, .4});
    s.hotspot("scene138Documents",
              says("These documents make reference to something called \"The Artifact\". What could it be?",
                   4100ms));
    s.hotspot("scene138BrokenComputer",
              says("Seems like someone wanted to make sure whatever was on that computer remained a secret",
                   4300ms));
    s.exit("scene138to139");
    s.exit("scene138to140");
}

// --- Screen 139: the drawer

static void scene139Drawer(Screen& s) {
    if (s.is("act1_3_drawer", "closed"))
        return s.remark("The drawer's being locked by a pair of particularly strong zip ties");
    // Just "cut" gets this far, as "closed" has returned above and the loader withdraws this area
    // once the value is "open".
    s.play("OpenTrumpetCase");
    s.save("act1_3_drawer", "open");
}

static void scene139Ziptie(Screen& s) {
    if (s.uses("item_scissors")) {
        s.consume();
        s.save("act1_3_drawer", "cut");
        s.play("scissors_cut_01");
        s.play("scissors_cut_02", 500ms);
    } else if (s.uses("item_scissors1") || s.uses("item_scissors2")) {
        // Holding one half says nothing about the other, so both saved values are asked. With half
        // 1 in hand and scissors2 not yet "yes", the player is told to find both; with both at
        // "yes", to put them together.
        const bool bothFound = s.is("scissors1", "yes") && s.is("scissors2", "yes");
        s.remark(bothFound ? "One half alone won't cut. I should put the scissors together first"
                           : "Not quite sharp enough to cut through, perhaps I should find both halves of "
                             "the scissors first",
                 4400ms);
    } else {
        s.remark("The drawer's being locked by a pair of particularly strong zip ties", 4400ms);
    }
}

static void loadScene139(Screen& s) {
    s.background("scene139_closed");
    s.picture("ziptie").when("act1_3_drawer", "closed");
    s.background("scene139_open").when("act1_3_drawer", "open");
    s.thing("scene139Keyboard", "keyboard", "item_keyboard", "PickUpNotepad", "A computer keyboard", 3500ms)
        .when("act1_3_drawer", "open");
    s.hotspot("scene139Drawer", scene139Drawer).whenNot("act1_3_drawer", "open");
    s.dropTarget("scene139Ziptie", scene139Ziptie).when("act1_3_drawer", "closed");
}

// --- Screen 140: the computer that still works

static void placeKeyboard(Screen& s) {
    // Uses up the item in hand, so a caller must first have made sure with uses() that it is the
    // keyboard.
    s.consume();
    s.play("PlaceMedium");
    s.save("keyboard", "placed");
}

// An item other than the keyboard doesn't stop the player: the click still leads to 142.
static void scene140Computer(Screen& s) { s.uses("item_keyboard") ? placeKeyboard(s) : s.go(142); }

static void scene140KeycardReaderSlot(Screen& s) {
    // Asked first, so once the reader stands there a click opens 141 whatever is in hand.
    if (s.is("keycardreader", "placed")) return s.go(141);
    if (!s.uses("item_keycardreader")) return s.remark("Never seen a cable of that type before");
    s.consume();
    s.play("PickUpSmall_disk");
    s.save("keycardreader", "placed");
}

static void scene140KeyboardSlot(Screen& s) {
    if (s.uses("item_keyboard"))
        placeKeyboard(s);
    else if (s.is("keyboard", "placed"))
        s.remark("No reason this old keyboard wouldn't be working");
    else
        s.needs("Something flat stood here for years");
}

static void loadScene140(Screen& s) {
    s.background();
    showComputer(s);
    s.picture("keycard").when("keycardreader", "placed").when("keycard", "placed_kr");
    s.picture("keycardreaderlight1").when("keycardreader", "placed").whenNot("keycard", "placed_kr");
    s.picture("keycardreaderlight2").when("keycardreader", "placed").when("keycard", "placed_kr");
    s.lamps({.4});
    // With the card in the reader, 141 shows its sprite from the first moment, so the sheet is
    // asked for already here.
    if (s.is("keycard", "placed_kr")) s.expect("scene141_keycard_sheet");
    s.dropTarget("scene140Computer", scene140Computer);
    s.dropTarget("scene140KeycardReaderSlot", scene140KeycardReaderSlot);
    s.dropTarget("scene140KeyboardSlot", scene140KeyboardSlot);
}

// --- Screen 141: the card reader

static void showRead(Screen& s, bool read) {
    // The bool becomes the opacity: true gives green 1 and orange 0, false the reverse, so one
    // light is on at a time. Both pictures must exist before this is called.
    s["greenlight"].alpha = read;
    s["orangelight"].alpha = !read;
}

static Script cardGoesIn(Screen& s) {
    auto& card = s.sprite("anim");
    s.play("pick_up_card", 300ms);
    card.play("in");
    card.fadeTo(1, 250ms);
    // The fade isn't awaited and runs alongside the movement; 800 ms is the length of "in", so the
    // light turns green when the card has arrived.
    co_await 800ms;
    showRead(s, true);
}

// It is the player's again only when it is out.
static Script cardComesOut(Screen& s) {
    auto& card = s.sprite("anim");
    s.play("PickUpCard", 400ms);
    card.play("out");
    // 550 ms of waiting and 250 ms of fading make the 800 ms of "out", so the card vanishes as its
    // movement ends.
    co_await 550ms;
    co_await card.fadeTo(0, 250ms);
    showRead(s, false);
    s.take("keycard", "item_keycard");
}

static void scene141KeycardSlot(Screen& s) {
    if (s.is("keycard", "placed_kr")) {
        if (!s.usesItem()) s.perform(cardComesOut(s));
    } else if (s.uses("item_keycard")) {
        s.consume();
        s.save("keycard", "placed_kr");
        s.perform(cardGoesIn(s));
    } else {
        s.remark("Now I just need an access card");
    }
}

static void loadScene141(Screen& s) {
    const bool read = s.is("keycard", "placed_kr");
    s.background();
    // The two moves are the same frames in opposite order, so frame 1 is the card resting in the
    // reader.
    const std::vector<Sequence> moves{Sequence::range(1, 15, 800ms, 1, "out"),
                                      Sequence::range(15, 1, 800ms, 1, "in")};
    s.sprite("anim", "scene141_keycard_sheet", moves).alpha = read;
    s.picture("greenlight");
    s.picture("orangelight");
    showRead(s, read);
    s.hotspot("scene141KeycardReader", says("With any luck, this device will still work"));
    s.dropTarget("scene141KeycardSlot", scene141KeycardSlot).unlessBusy();
}

Place directorOffice() {
    static constexpr Entry screens[] = {
        {136, loadScene136}, {137, loadScene137}, {138, loadScene138},
        {139, loadScene139}, {140, loadScene140}, {141, loadScene141},
    };
    return {screens, SoundName("RoomAmbience")};
}

}  // namespace game
