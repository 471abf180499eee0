// The auditorium: seats torn out to bar its doors, and the barricaded door of the projection room.
#include "screens/places.h"

namespace game {

// Shared by both screens that see the door, so that they agree. The state "closed" has no picture
// of its own: the beams are gone and the door is not open yet.
static void showProjectionRoom(Screen& s) {
    s.picture("woodenbeams").when("aud_projdoor", "locked");
    s.picture("door_open").when("aud_projdoor", "open");
    s.picture("projector_on").when("projector", "on");
}

// --- Screen 186: seen from the stage

static void loadScene186(Screen& s) {
    s.seen("act2_1_audseen");
    s.background();
    s.words("text", "scene186_sign_");
    showProjectionRoom(s);
    s.lamps({.35, .22, .35});
    s.exit("scene186to176");
    s.exit("scene186to187");
    s.hotspot("scene186Footlight", says("A footlight, torn out. Somebody tripped over its cable"));
    s.hotspot("scene186Microphone", says("It's dead. The last speech must have been a short one", 3900ms));
}

// --- Screen 176: the door of the projection room

static void scene176to189(Screen& s) {
    // The door goes from barricaded to "closed" to "open", and each touch deals with one stage.
    // Any state but the last two counts as barricaded, so the crowbar is asked for only then.
    // Removing the beams does not lead through; that takes another touch.
    if (s.is("aud_projdoor", "open")) return s.go(189);
    if (s.is("aud_projdoor", "closed")) return s.goThrough("aud_projdoor", "WoodenDoorSqueaky2", 189, 350ms);
    if (!s.uses("item_crowbar")) return s.needs("The door's been barricaded");
    // The crowbar is used up in the same step that saves "closed", so it is not needed again.
    s.consume();
    s.play("remove_wooden_barricade");
    s.save("aud_projdoor", "closed");
    s.remark("That did it, but the crowbar got bent. It's no use any more", 3900ms);
}

static void loadScene176(Screen& s) {
    s.background();
    s.words("text", "scene176_sign_");
    showProjectionRoom(s);
    s.hotspot("scene176Bottles", says("An empty box, empty bottles. Not a drop that would burn"));
    // A drop target rather than a plain exit, because the crowbar has to be used on it.
    s.dropTarget("scene176to189", scene176to189).unlessBusy();
}

// --- Screen 187: the heap of seats

static void loadScene187(Screen& s) {
    s.background();
    // Depends on the same key as the lighter that is picked up on screen 188, so it disappears
    // from this view too once it is taken.
    s.picture("lighter").when("lighter", "no");
    s.lamps({.35});
    s.hotspot("scene187Blockade", says("I wonder what made everyone panic like this"));
    s.exit("scene187to188");
}

// --- Screen 188: what people left

static void loadScene188(Screen& s) {
    s.background();
    s.hotspot("scene188Trash", says("Candy wrappers, discarded bottles and an old newspaper from 1997"));
    s.thing("scene188Lighter", "lighter", "item_lighterempty", "PickUpVerySmall",
            "Picked up a lighter, however it's empty of any fuel", 3900ms);
}

Place auditorium() {
    // Static, so the table outlives this call, whatever the Place keeps of it. Screen 189, behind
    // the door, is not among these.
    static constexpr Entry screens[] = {
        {176, loadScene176}, {186, loadScene186}, {187, loadScene187}, {188, loadScene188}};
    return {screens, SoundName("RoomAmbience")};
}

}  // namespace game
