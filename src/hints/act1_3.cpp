// The living quarters and the lift.
#include "hints/table.h"

namespace hints {

Rules act1_3() {
    return {
        {is("act1_3_kitchenseen", "no"), lookAround},
        {is("dollar1", "no"), say("I think I saw a wallet in the mess hall")},
        {is("dollar2", "no"), say("Something shiny lies by the map on this floor")},
        {is("dw_status", "locked"), cards("scene100_hint", 4)},
        {is("lockerkey", "no"), say("There's something between the dirty dishes in the dumbwaiter")},
        {is("act1_3_storageroomseen", "no"), lookAround},
        {is("act1_3_locker", "closed"),
         say("The key from the dumbwaiter might fit the locker in the storage room")},
        {is("lockingpliers", "no"), say("I left something in the locker I opened")},
        {is("act1_3_kitchendoor2", "closed"),
         say("With the locking pliers I could pull off the loose grate in the mess hall")},
        {is("woodenplank1", "no") || is("woodenplank2", "no"),
         say("The wooden beams in the food store look solid enough to walk on")},
        {is("woodenplank1", "yes") || is("woodenplank2", "yes"),
         say("The beams are long enough for the chasm")},
        {is("act1_3_officeseen", "no"), lookAround},
        {is("dollar3", "no"), say("There's a coin somewhere in the director's office")},
        {is("glowstick", "no"),
         Rules{{!is("dollar1", "placed") || !is("dollar2", "placed") || !is("dollar3", "placed"),
                say("My coins should be just enough for the vending machine")},
               {otherwise, say("The vending machine has taken my money. Something in there glows")}}},
        {is("quarter", "dropped"), say("The vending machine gave me some change")},
        {is("act1_3_toolbox", "closed"),
         say("The toolbox in the storage room has a slot, as wide as a quarter")},
        {is("scissors1", "no"), say("I saw half a pair of scissors in the kitchen")},
        {is("scissors2", "no"), say("The other half of the scissors should be in the toolbox")},
        {is("keyboard", "no"),
         say("With the scissors I could cut the keyboard loose in the director's office")},
        {is("act1_3_computer", "locked"),
         Rules{{is("act1_3_passwordhintseen", "no"),
                say("The computer in the office wants a password. It might give me a hint")},
               {otherwise, cards("scene142_hint", 5)}}},
        {is("act1_3_diceseen", "no"),
         say("There's a picture on the director's computer that I haven't seen yet")},
        {is("glowstick", "dropped"), say("The glowstick still lies in the vending machine")},
        {is("act1_3_darkhallwayseen", "no"), say("The glowstick's bright enough for the dark hallway")},
        {is("fuse", "no"), say("There's a fuse at the end of the dark hallway")},
        {is("act1_3_elevatorseen", "no"),
         say("I haven't been at the far end of the hallway yet, where the elevator is")},
        {is("fuse", "yes"), say("The fuse box beside the elevator lacks a fuse")},
        {!is("fusebox", "complete"),
         say("The dice in the picture lay on squares, just like the fuses beside the elevator")},
        {is("elevatordoor", "closed"), say("The elevator has power again. I should call it")},
        {is("keycardreader", "no"), say("There's a card reader on the trolley in the elevator")},
        {is("keycardreader", "yes"), say("The card reader could be connected to the computer in the office")},
        {!is("keycardlevel", "5"), say("The computer could raise the level of my access card")},
        {!is("keycard", "placed_elevator"), say("My access card should be good enough for the elevator now")},
        {otherwise, say("Time to go down. The elevator's waiting")},
    };
}

}  // namespace hints
