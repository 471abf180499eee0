/*
 * Runs the close-up in which two keys have to be turned together before a button opens the door.
 * Progress lives in saved values, which the views from afar read as well; a turn that has not yet
 * succeeded is kept in the close-up alone. A key is dropped into a slot, touches turn it and start
 * the timer that turns it back, and once both are turned, that is saved and the button can do its
 * work.
 */
#include "puzzles/bulkhead_keys.h"

#include <algorithm>

#include "game_screen/bulkhead.h"

namespace game {

static std::string idOf(int slot) { return "key" + std::to_string(slot + 1); }

// The saved value names the slot, so either key fits either slot: slot 0 is full when one of the
// two reads "placed_1".
static bool keyIsIn(const Screen& s, int slot) {
    const std::string placed = "placed_" + std::to_string(slot + 1);
    return s.is("bulkheadkey1", placed) || s.is("bulkheadkey2", placed);
}

static bool keysAreTurned(const Screen& s) {
    return s.is("bulkheadkeysturned", "yes") || s.is("bulkheaddoor", "open");
}

// Reads saved values only, so a key that is turned for a moment in the close-up is not seen from
// afar.
void showBulkheadKey(Screen& s, int slot) {
    s.picture(idOf(slot) + "_turned").when([&s] { return keysAreTurned(s); });
    s.picture(idOf(slot) + "_unturned").when([&s, slot] { return keyIsIn(s, slot) && !keysAreTurned(s); });
}

void showBulkheadKeys(Screen& s) {
    for (int slot : {0, 1}) showBulkheadKey(s, slot);
    s.picture("button").when("bulkheaddoor", "open");
}

BulkheadKeys::BulkheadKeys(Screen& screen) : CloseUp(screen) {
    s.background();
    hearBulkheadAlarm(s);
    s.words("text", "scene161_signdoor_");
    s.picture("button_pressed").alpha = 0;
    s.picture("button_on").when("bulkheaddoor", "open");
    for (int slot = 0; slot < slots; ++slot) {
        // These get no condition: showKeys() sets their alpha by name, so they must exist before
        // it runs.
        for (const auto state : {"_unturned", "_turned"}) s.picture(idOf(slot) + state);
        auto& place =
            s.dropTarget("slot" + std::to_string(slot + 1), [this, slot](Screen&) { insert(slot); });
        place.area->onTouch = [this, slot](const stage::Touch& touch) { return touchKey(slot, touch); };
    }
    worked(*s.hotspot("button", [](Screen&) {}).area,
           [this](const stage::Touch& touch) { pushButton(touch); });
    showKeys();
}

// --- Keys

// Who has found both is not sent to look for them.
static bool keysAreFound(const Screen& s) {
    return !s.is("bulkheadkey1", "no") && !s.is("bulkheadkey2", "no");
}

void BulkheadKeys::askForKeys() {
    if (keysAreFound(s))
        s.remark("Both keys I found belong in here");
    else
        s.remark("I'll need to find both keys before solving this", 3500ms);
}

void BulkheadKeys::insert(int slot) {
    if (keyIsIn(s, slot)) return;
    // The item in use decides which key is saved, the slot decides its value: the second key
    // dropped on slot 0 makes "bulkheadkey2" read "placed_1".
    const bool first = s.uses("item_keybulkhead1");
    if (!first && !s.uses("item_keybulkhead2")) return askForKeys();
    s.play("keys_in_ignition");
    s.consume();
    s.save(first ? SaveKey("bulkheadkey1") : SaveKey("bulkheadkey2"), "placed_" + std::to_string(slot + 1));
    showKeys();
}

// Every finger counts here, whatever the others hold.
bool BulkheadKeys::touchKey(int slot, const stage::Touch& touch) {
    if (!keyIsIn(s, slot)) return false;
    if (keysAreTurned(s)) return true;
    if (touch.phase == stage::Touch::began) {
        // Otherwise the timer of an earlier release would turn back a key that is being held
        // again.
        keys[slot].springsBack.cancel();
        turn(slot, true);
        if (!std::ranges::all_of(keys, &Key::isTurned)) return true;
        // A key that was let go first still has its timer running, which would play the sound and
        // make the remark of a failure after success.
        for (auto& key : keys) key.springsBack.cancel();
        s.save("bulkheadkeysturned", "yes");
    } else if (touch.last()) {
        const bool byMouse = touch.finger == 0;  // also a tablet's; it needs time for the other key
        // With a mouse the second key has 2.5 s after the first is let go. Under a finger a key
        // turns back after 10 ms, so both must be down together.
        keys[slot].springsBack =
            s.after(byMouse ? 2500ms : 10ms, [this, slot, byMouse] { springBack(slot, byMouse); });
    }
    return true;
}

void BulkheadKeys::springBack(int slot, bool byMouse) {
    turn(slot, false);
    if (!keyIsIn(s, 0) || !keyIsIn(s, 1)) return askForKeys();
    if (byMouse)
        s.remark("Both keys are in. The second has to turn before the first springs back", 3900ms);
    else
        s.remark("It springs back. Both keys have to turn at the same moment", 3900ms);
}

void BulkheadKeys::turn(int slot, bool isTurned) {
    if (keys[slot].isTurned == isTurned) return;
    keys[slot].isTurned = isTurned;
    s.play(isTurned ? SoundName("TurnPuzzleElement3Instant") : SoundName("TurnPuzzleElement2Instant"));
    showKeys();
}

void BulkheadKeys::showKeys() {
    for (int slot = 0; slot < slots; ++slot) {
        // The saved success outranks the key's own flag, which is false again when the close-up is
        // built anew.
        const bool isTurned = keys[slot].isTurned || keysAreTurned(s);
        s[idOf(slot) + "_turned"].alpha = isTurned;
        s[idOf(slot) + "_unturned"].alpha = keyIsIn(s, slot) && !isTurned;
    }
}

// --- The button

void BulkheadKeys::pushButton(const stage::Touch& touch) {
    if (touch.phase == stage::Touch::began) {
        if (s.is("bulkheaddoor", "open")) return s.remark("The bulkhead door is already open", 3500ms);
        s.play("PuzzleButton4_1");
        // The picture's alpha doubles as the mark of a push that began here. Without it, a release
        // after the remark about the open door would count as a push too.
        s["button_pressed"].alpha = 1;
    } else if (touch.last() && s["button_pressed"].alpha == 1) {
        s.play("PuzzleButton4_2");
        s["button_pressed"].alpha = 0;
        releaseButton();
    }
}

void BulkheadKeys::releaseButton() {
    if (keysAreTurned(s)) {
        openBulkhead(s.game);
        hearBulkheadAlarm(s);
        return s.remark("An alarm outside. The bulkhead must be opening", 3900ms);
    }
    if (keyIsIn(s, 0) && keyIsIn(s, 1)) return s.remark("Nothing. The keys have to be turned first");
    if (keysAreFound(s)) return askForKeys();
    if (!s.is("controlpaddisplay", "yes")) return;
    s.save("controlpaddisplay", "no");
    // Said once only, so it must be heard wherever the player has gone by then.
    s.game.after(800ms, [&game = s.game] {
        game.remark("Hmm... Not working, I'll need to find both keys first", 4500ms);
    });
}

}  // namespace game
