/*
 * Runs the buttons, the card slot and the small screen of the lift's panel. Presses that get their
 * answer on the screen, and a card put in or taken out, go through begin(), which replaces the
 * script that ran before; think() then shows the loading dots and a page and gives the buttons
 * back. saveLevel() derives the access level from the card, and both the buttons and the base page
 * read that saved level.
 */
#include "puzzles/lift_panel.h"

#include "game_screen/game.h"
#include "stage/text.h"

namespace game {

constexpr stage::Colour green{.55, 1, .82, 1}, red{1, .45, .3, 1};
constexpr int floors = 3;

// The card counts only while it is in the slot; otherwise the level is 1. Has to be called after
// each change of the card's place.
static void saveLevel(Screen& s) {
    s.save("elevatoraccesslevel", s.is("keycard", "placed_elevator") ? s.saved("keycardlevel") : "1");
}

LiftPanel::LiftPanel(Screen& screen)
    : CloseUp(screen), here(s.saved("elevatorfloor")), words(s.group.add<stage::Group>()) {
    s.background();
    for (int floor = 0; floor < floors; ++floor) {
        const std::string id = "button" + std::to_string(floor),
                          file = "scene90_floor" + std::to_string(floor);
        s.button(id + "_over", file + "_button_over", [this, floor](Screen&) { press(floor); });
        s.picture(id, file + "_button").alpha = 0;
    }
    s.words("labels", "scene90_labels_");
    auto& card = s.sprite("keycard_anim", "scene90_keycard_sheet",
                          {Sequence::range(1, 21, 700ms), Sequence::range(21, 1, 700ms, 1, "reverse")});
    const bool isIn = s.is("keycard", "placed_elevator");
    card.showFrame(isIn ? 21 : 1);
    card.alpha = isIn;
    s.dropTarget("scene90TapKeycardSlot", [this](Screen&) { tapSlot(); }).unlessBusy();
    if (here == "2" && s.is("keycardlevel", "5")) s.expect("scene135_passing_sheet");
    saveLevel(s);
    // The group was added in the initialiser list, before the background, and would lie beneath
    // it.
    words.toFront();
    show(Page::base);
}

// --- Buttons

void LiftPanel::press(int floor) {
    if (isDead) return;
    s.play("button_beep_01");
    isDead = true;
    if (s.is("elevatorfloor", "0")) {
        if (floor) s.remark("The elevator's already down, no need to go back up again");
    } else if (floor == 0 && s.is("elevatoraccesslevel", "5")) {
        s.save("elevatorfloor", "0");
        s.save("elevatorisgoingdown", "yes");
        shine(0);
        returnAfter(2500ms);
    } else {
        shine(floor);
        // By floor. think() waits 200ms and then 200ms a step, so floor 0 answers after 1.8
        // seconds, floor 1 after 3 and floor 2 after 1. Floor 0 gets here only without level 5.
        constexpr struct {
            Page page;
            int steps;
        } answers[floors] = {{Page::noAccess, 8}, {Page::noContact, 14}, {Page::base, 4}};
        begin(think(answers[floor].steps, answers[floor].page));
    }
}

void LiftPanel::shine(std::optional<int> lit) {
    // An empty optional equals no floor, so shine({}) puts all the buttons out.
    for (int floor = 0; floor < floors; ++floor) s["button" + std::to_string(floor)].alpha = floor == lit;
}

// --- Card

void LiftPanel::tapSlot() {
    // The order matters: a card in use first, then an empty slot, then a card below level 5, which
    // comes back out. What remains is a level 5 card, and that stays.
    if (s.uses("item_keycard")) return insertCard();
    if (!s.is("keycard", "placed_elevator")) return s.remark("Looks like I'll need an access card");
    if (!s.is("keycardlevel", "5")) return removeCard();
    if (s.is("elevatorfloor", "2"))
        s.remark(
            "Best to leave the access card there for now, it's already reprogrammed to the maximum clearance "
            "level");
    else
        s.remark("Might as well leave the access card here, I can always come back to it if I need it later");
}

// What the card allows is saved together with its place, so that leaving in between does no harm.
void LiftPanel::insertCard() {
    s.consume();
    s.save("keycard", "placed_elevator");
    saveLevel(s);
    s.play("pick_up_card");
    s.lockFor(600ms);
    rest(750ms);
    auto& card = s.sprite("keycard_anim");
    card.fadeTo(1, 200ms);
    card.play();
    // The card's sequence takes 700ms, so reading starts once it is in. The new level is saved
    // already but appears only with the page at the end of think().
    s.after(750ms, [this] { begin(readCard()); });
}

void LiftPanel::removeCard() {
    s.play("PickUpCard", 400ms);
    s.lockFor(650ms);
    rest(700ms);
    auto& card = s.sprite("keycard_anim");
    card.play("reverse");
    card.after(500ms, [&card] { card.fadeTo(0, 200ms); });
    // saveLevel() looks where the card is, so it follows take(); both come before readCard(),
    // whose page shows the level.
    s.after(650ms, [this] {
        s.take("keycard", "item_keycard");
        saveLevel(s);
    });
    s.after(700ms, [this] { begin(readCard()); });
}

// --- Screen

void LiftPanel::begin(Script script) {
    isDead = true;
    // An earlier think() may still be in its last wait of 3.6 seconds, with the buttons working
    // again; it would later put the base page over the new one.
    if (thought) thought->remove();
    thought = s.group.add<stage::Group>();
    thought->run(std::move(script));
}

Script LiftPanel::readCard() {
    shine({});
    co_await 300ms;
    co_await think(6, Page::base);
}

Script LiftPanel::think(int steps, Page then) {
    co_await 200ms;
    for (int step = 0; step < steps; ++step) {
        words.clear();
        write(s.game.texts(N_("Loading")) + std::string(step % 4, '.'), .12, .40, .16, green);
        co_await 200ms;
    }
    show(then);
    shine({});
    co_await 400ms;
    isDead = false;
    co_await 3600ms;
    show(Page::base);
}

void LiftPanel::show(Page page) {
    words.clear();
    const auto text = [this](const char* english) { return s.game.texts(english); };
    if (page == Page::base) {
        write(text(N_("Floor")), .08, .10, .15, green);
        write(here, .80, .04, .30, green);
        write(text(N_("Access level")), .08, .60, .15, green);
        write(s.saved("elevatoraccesslevel"), .80, .56, .30, green);
        return;
    }
    s.play("BeepError");
    write(text(N_("Error")), .08, .08, .22, red);
    write(page == Page::noAccess ? text(N_("Level 5 access required")) : text(N_("Unable to communicate")),
          .08, .52, .15, green);
}

// A line that begins at this part of the screen, which is as high as `size` says.
void LiftPanel::write(std::string text, double left, double top, double size, stage::Colour colour) {
    const Box screen = s.placeOf("screen");
    auto style = s.game.letters(0, colour);
    style.size = size * screen.height;
    style.align = stage::Align::left;
    auto& line = words.add<stage::Text>(std::move(text), style);
    // A line that begins at .08 may take .86 of the width, which leaves .06 free on the right.
    line.fitInto((.94 - left) * screen.width, screen.height);
    line.anchorX = line.anchorY = 0;
    line.x = screen.left + left * screen.width;
    line.y = screen.top + top * screen.height;
}

}  // namespace game
