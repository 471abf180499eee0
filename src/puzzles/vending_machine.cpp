/*
 * Keys build up a two-sign selection, which either buys the one thing for sale or tells a price,
 * while coins raise the credit. The credit isn't held in a member but counted from the saved
 * coins. One display script runs at a time: goOn() replaces the last, and most end in
 * showCredit(), which also empties the selection and so makes the keys work again.
 */
#include "puzzles/vending_machine.h"

#include <algorithm>

#include "game_screen/game.h"

namespace game {

constexpr double lit = .85;
constexpr std::string_view glowstick = "B4";

namespace {
struct Coin {
    SaveKey key;
    Item item;
};
}  // namespace
constexpr Coin coins[] = {
    {"dollar1", "item_dollarcoin1"}, {"dollar2", "item_dollarcoin2"}, {"dollar3", "item_dollarcoin3"}};

int creditInMachine(const Screen& s) {
    // Once the glowstick has dropped the coins are spent, though they are still saved as placed.
    if (!s.is("glowstick", "no")) return 0;
    return std::ranges::count_if(coins, [&s](const Coin& coin) { return s.is(coin.key, "placed"); });
}

// Empty for the three slots without a price.
static std::string_view priceOf(std::string_view slot) {
    constexpr std::string_view prices[3][6] = {{"3.25", "3.25", "3.25", "3.25", "3.50", "3.50"},
                                               {"3.25", "3.25", "2.75", "2.75", "2.75", ""},
                                               {"3.75", "3.75", "4.00", "4.00", "", ""}};
    // Needs a letter from A to C and then a digit from 1 to 6, as nothing is checked here. B4
    // reads prices[1][3], which is 2.75.
    return prices[slot[0] - 'A'][slot[1] - '1'];
}

VendingMachine::VendingMachine(Screen& screen) : CloseUp(screen) {
    s.background();
    s.words("text", "scene117_text_");
    s.picture("dollarsign");
    s.picture("dot");
    for (const auto digit : {"digit1", "digit2", "digit3"})
        s.sprite(digit, "scene117_digit_sheet", {Sequence::range(1, 13, 1s)}, digit);
    for (const char key : {'A', 'B', 'C', '1', '2', '3', '4', '5', '6'})
        s.button(std::string("button_") + key, std::string("scene117_button") + key + "_under",
                 [this, key](Screen&) { press(key); });
    s.dropTarget("coinslot", [this](Screen&) { useSlot(); });
    showCredit();
}

// --- Keys

void VendingMachine::press(char key) {
    s.play("PuzzleButton3_1");
    const bool isLetter = key >= 'A';
    // A letter is taken only as the first sign and a digit only as the second. Other keys have
    // clicked by now but do nothing.
    if (selection.size() == 2 || isLetter != selection.empty()) return;
    selection += key;
    show(selection);
    // A digit that comes in time replaces this script, so the letter isn't forgotten halfway.
    if (isLetter)
        goOn(forgetLetter());
    else if (selection == glowstick && creditInMachine(s) == std::ssize(coins))
        buy();
    else
        goOn(tellPrice());
}

Script VendingMachine::forgetLetter() {
    co_await 4s;
    showCredit();
}

Script VendingMachine::tellPrice() {
    const auto price = priceOf(selection);
    co_await 800ms;
    if (price.empty()) {
        clear();
        s.remark("No price. It won't sell me that one", 2400ms);
        co_await 1200ms;
    } else {
        co_await 500ms;
        showAmount(price);
        co_await 3s;
        clear();
        // With three coins B3 costs 2.75 and gets the second remark, while A1 at 3.25 gets the
        // first.
        if (std::stod(std::string(price)) > creditInMachine(s))
            s.remark("It wants more money than that", 2400ms);
        else
            s.remark("Nothing comes out. I'll have to pick something else");
        co_await 800ms;
    }
    showCredit();
}

// It falls before the player's eyes, on screen 124.
void VendingMachine::buy() {
    // The letter's script still waits to show the credit, which would now be 0.00, and to free the
    // keys. The selection stays complete, so they only click until the screen is left.
    display.reset();
    s.save("glowstick", "dropped_first");
    s.save("quarter", "dropped");
    returnAfter(1500ms);
}

// --- Coins

void VendingMachine::useSlot() {
    for (const auto& coin : coins)
        if (s.uses(coin.item)) return insert(coin.key);
    s.remark(s.usesItem() ? "Pretty sure that won't fit in the coin slot..."
                          : "I wonder if I could find some coins to use here",
             3800ms);
}

void VendingMachine::insert(SaveKey coin) {
    s.consume();
    // Saved before the display catches up: a key that interrupts countCoin() costs the player no
    // credit.
    s.save(coin, "placed");
    s.play("coin_vending_machine_01");
    selection.clear();
    rest(400ms);  // a double click is one coin; the next may follow while this one still falls
    goOn(countCoin());
}

Script VendingMachine::countCoin() {
    co_await 1500ms;
    showCredit();
}

// --- The display

void VendingMachine::clear() {
    for (const auto part : {"dollarsign", "dot", "digit1", "digit2", "digit3"}) s[part].alpha = 0;
}

void VendingMachine::show(std::string_view signs) {
    clear();
    // Fills the places from the right, three signs at most. B4 puts 4 in place 3 and B in place 2,
    // and place 1 stays dark.
    for (int place = 3; !signs.empty(); --place, signs.remove_suffix(1)) {
        const char sign = signs.back();
        auto& digit = s.sprite("digit" + std::to_string(place));
        // Frames 1 to 10 are the digits 0 to 9, and 11 to 13 the letters A to C.
        digit.showFrame(sign >= 'A' ? sign - 'A' + 11 : sign - '0' + 1);
        digit.alpha = lit;
    }
}

void VendingMachine::showAmount(std::string_view dollars) {
    // Skips the point at index 1, so the amount needs exactly one digit before it and two after.
    show(std::string{dollars[0], dollars[2], dollars[3]});
    s["dollarsign"].alpha = s["dot"].alpha = lit;
}

void VendingMachine::showCredit() {
    selection.clear();
    showAmount(std::to_string(creditInMachine(s)) + ".00");
}

}  // namespace game
