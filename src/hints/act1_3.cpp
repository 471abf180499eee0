// The living quarters and the lift.
#include "hints/table.h"

namespace hints {

// Whoever stands before the snack machine first wants to hear of coins.
static Condition shortOfMoney() {
    // Counts only the first two dollars; the third lies in the director's office and gets its own
    // entry much later. act1_3() uses this negated in its top entry, so a short player in these
    // six places skips the look-around and reaches the coin entries below it. At "117" with
    // dollar1 "yes" and dollar2 "no" the result is true, and the hint is the shiny thing by the
    // map, even if the kitchen was not seen yet.
    return at("116", "117", "118", "119", "123", "124") && (is("dollar1", "no") || is("dollar2", "no"));
}

// Shared by act1_3() and by the close-up of scene "100" in closeUps(), so it can't be static. Both
// callers place it before their scene100_hint cards, which makes the unseen panel win over help
// with the dials.
Rule dumbwaiterBelow() {
    // Both parts must hold: the wall is smashed, so the way is open, and the panel is still
    // unseen. With the wall whole or the panel already seen, the rule doesn't apply and the
    // caller's next entry, the cards, takes its turn.
    return {is("act1_2_dumbwaiterseen", "no") && is("officewall", "smashed"),
            say("The dumbwaiter has another panel past the lockers, behind the wall I smashed")};
}

// Walks from the kitchen to the ride down in the elevator. The order carries meaning, because an
// entry leans on those above it having failed: "something in the locker that the key fits" is only
// right once the locker is no longer "closed". The same goes for the access card: its level is
// checked before "placed_kr", or the player would be told to take the card out of the reader
// before it reached level "5".
Rules act1_3() {
    // Several items pass through more than two values, so "no" and "yes" are asked separately.
    // With woodenplank1 "yes" and woodenplank2 "no" the first plank entry wins; with both "yes"
    // the chasm is named; once neither is "no" or "yes", both entries fall silent. The glowstick
    // waits for three coins: two "placed" and one "yes" still gives the sentence about having
    // enough money.
    return {
        {is("act1_3_kitchenseen", "no") && !shortOfMoney(), lookAround()},
        {is("dollar1", "no"), say("I think I saw a wallet in the mess hall")},
        {is("dollar2", "no"), say("There's something shiny by the map of this floor")},
        {is("dw_status", "locked"),
         Rules{{is("dw_puzzle", "solved"),
                say("The dials are set. With the lid over them shut, I can call the dumbwaiter")},
               dumbwaiterBelow(),
               {otherwise, cards("scene100_hint", 4)}}},
        {is("lockerkey", "no"), say("There's something beside the meal in the dumbwaiter")},
        {is("act1_3_storageroomseen", "no"), lookAround()},
        {is("act1_3_locker", "closed"),
         say("The key from the dumbwaiter might fit the locker in the storage room")},
        {is("lockingpliers", "no"), say("There's something in the locker that the key fits")},
        {is("act1_3_kitchendoor2", "closed"),
         say("With the locking pliers I could pull off the loose grate in the mess hall")},
        {is("woodenplank1", "no") || is("woodenplank2", "no"),
         say("The wooden planks in the food store look solid enough to walk on")},
        {is("woodenplank1", "yes") || is("woodenplank2", "yes"),
         say("The planks are long enough for the chasm")},
        {is("act1_3_officeseen", "no"), lookAround()},
        left(say("There's a coin somewhere in the director's office"),
             at("136", "137", "138", "139", "140", "141"),
             {{is("dollar3", "no"), say("There's a coin on the table with the little village")}}),
        {is("glowstick", "no"),
         Rules{{!is("dollar1", "placed") || !is("dollar2", "placed") || !is("dollar3", "placed"),
                say("My coins should be just enough for the vending machine")},
               {otherwise, say("The vending machine has taken my money. Something's glowing in there")}}},
        {is("quarter", "dropped"), say("The vending machine gave me some change")},
        {is("act1_3_toolbox", "closed"),
         say("The toolbox in the storage room has a slot just wide enough for a quarter")},
        {is("scissors1", "no"), say("I saw half a pair of scissors in the kitchen")},
        {is("scissors2", "no"), say("The other half of the scissors should be in the toolbox")},
        {is("scissors1", "yes") && is("act1_3_drawer", "closed"),
         say("I have both halves of the scissors. I should put them together")},
        {is("keyboard", "no"),
         Rules{{is("act1_3_drawer", "closed"),
                say("The drawer in the director's office is tied shut. The scissors could cut it free")},
               {otherwise, say("The drawer in the director's office is free. There's something in it")}}},
        {is("act1_3_computer", "locked"),
         Rules{{is("keyboard", "yes"),
                say("The computer in the director's office is missing the keyboard I found")},
               {is("act1_3_passwordhintseen", "no"),
                say("The computer in the office wants a password. It might give me a hint")},
               {otherwise, cards("scene142_hint", 5)}}},
        {is("act1_3_diceseen", "no") && !is("fusebox", "complete"),
         say("There's a picture on the director's computer that I haven't seen yet")},
        {is("glowstick", "dropped"), say("The glowstick's still in the vending machine")},
        {is("act1_3_darkhallwayseen", "no"), say("The glowstick's bright enough for the dark hallway")},
        {is("fuse", "no"), say("There's a fuse at the end of the dark hallway")},
        {is("act1_3_elevatorseen", "no"),
         say("The elevator beside the director's office deserves a closer look")},
        {is("fuse", "yes"), say("The fuse box beside the elevator is missing a fuse")},
        {!is("fusebox", "complete"),
         say("The dice in the picture lay on squares, just like the fuses beside the elevator")},
        {is("elevatordoor", "closed"), say("The elevator has power again. I should call it")},
        {is("keycardreader", "no"), say("There's a card reader on the cart in the elevator")},
        {is("keycardreader", "yes"), say("The card reader could be connected to the computer in the office")},
        {is("keycard", "no"), accessCard()},
        {!is("keycardlevel", "5"), say("The computer could raise the level of my access card")},
        {is("keycard", "placed_kr"), say("My access card is still in the card reader")},
        {!is("keycard", "placed_elevator"), say("My access card should be good enough for the elevator now")},
        {is("elevatorfloor", "2"), say("Time to go down. The elevator's waiting")},
        {otherwise, say("The elevator has reached the bottom. I should see where I am")},
    };
}

}  // namespace hints
