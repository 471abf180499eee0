// The platform: the entrance, the room with the boxes, and the heavy sliding door with its controller.
#include "puzzles/sliding_door_keypad.h"
#include "screens/places.h"

namespace game {

// --- Screens 13 and 14: the platform and its entrance

static const Screen::Handler notices =
    says("Everything on this board was going to happen once the train had come", 3600ms);

static void loadScene13(Screen& s) {
    s.background();
    s.words("text", "scene13_entrance_");
    s.words("text_train", "scene13_train_");
    s.picture("lidopen").when("slidingdoorlid", "open");
    s.picture("dooropen").when("slidingdoor", "open");
    // The security door stands behind the sliding door, so its open state can be seen only when
    // both are open.
    s.picture("secondopen").when("slidingdoor", "open").when("securitydoor", "open");
    s.picture("truckopen").when("truckdoor", "open");
    // The rim is shown for either of the two values, and is gone with any other.
    s.picture("rim").when("rim", "no", "unscrew");
    s.hotspot("scene13Picnic", says("A picnic on the platform. Nobody finished the tea", 3600ms));
    s.hotspot("scene13Bear", says("Somebody told the bear to wait. It's very good at it"));
    // The second argument names another area for the same exit, so the train leads to 44 as well.
    // The store and the controller below lead to 14 in the same way.
    s.exit("scene13to44", "scene13Train");
    s.exit("scene13to44");
    for (const auto beside : {"scene13Store", "scene13Controller"}) s.exit("scene13to14", beside);
    s.exit("scene13to14");
    s.lamps({.35, .31, .3, .25, .25, .2});
}

static void loadScene14(Screen& s) {
    s.background();
    s.words("text", "scene14_entrance_");
    s.picture("lidopen").when("slidingdoorlid", "open");
    s.picture("dooropen").when("slidingdoor", "open");
    s.picture("secondopen").when("slidingdoor", "open").when("securitydoor", "open");
    s.picture("truckopen").when("truckdoor", "open");
    s.picture("rim").when("rim", "no", "unscrew");
    s.hotspot("scene14Umbrella", says("An umbrella, under all this rock. I like whoever packed it", 3600ms));
    s.hotspot("scene14Posters",
              says("A mountain, and a harbor. Whoever waited here looked at the harbor", 3600ms));
    s.hotspot("scene14Notices", notices);
    s.exit("scene14to15");
    s.exit("scene14to18", "scene14Controller");
    s.exit("scene14to18");
}

// --- Screens 15 to 17: the boxes

static const Screen::Handler packedHorse =
    says("A rocking horse, half packed. There was no room for it in the end", 3600ms);

// Shared by screens 15 and 17, which both show the train, as packedHorse is for the horse.
static const Screen::Handler toyTrain = says("A toy train. Its owner left on the big one");

static void loadScene15(Screen& s) {
    s.seen("act1_1_boxesseen");
    s.background();
    // The tank is only seen here; it is taken on screen 16, which changes the key and clears this
    // picture.
    s.picture("propanetank").when("propanetank", "no");
    s.exit("scene15to16");
    s.exit("scene15to17");
    s.hotspot("scene15Train", toyTrain);
    s.hotspot("scene15Horse", packedHorse);
    s.lamps({.5});
}

static void loadScene16(Screen& s) {
    s.background();
    for (const auto part : {"scene16Pipes", "scene16Hose"})
        s.hotspot("scene16Pipes", says("Not a hiss from the pipe, not a drop in the bucket"), part);
    s.hotspot("scene16Chalk", says("For this one, no sheet was large enough"));
    s.hotspot("scene16Roster", says("A cleaning roster. For once, it isn't my turn"));
    s.thing("scene16PropaneTank", "propanetank", "item_propanetank", "PickupSmall",
            "A propane tank, from the weight of it I'd say there's still a fair amount of fuel left inside",
            4100ms);
}

static void loadScene17(Screen& s) {
    s.background();
    s.hotspot("scene17Shelves", says("These boxes come off as being stacked this way deliberately"));
    s.hotspot("scene17Shelf3", says("Guess that last shelf couldn't handle the weight of those boxes"));
    s.hotspot("scene17Train", toyTrain);
    s.hotspot("scene17Horse", packedHorse);
}

// --- Screen 18: the sliding door

constexpr std::string_view doorFrames[] = {"door1", "door2", "door3", "door4"};

// The goal is worked out once from door1 and given to all four pictures, so they stay exactly on
// top of one another. With y at 100 and a height of 500, a part of .03 leads to 85, and .8 from
// there to -315. The moves are only started; the returned length lets the caller wait for them.
static Time raiseDoor(Screen& s, double part, Time length, Ease ease) {
    const double top = s["door1"].y - part * s["door1"].height;
    for (auto frame : doorFrames) s[frame].moveTo(s[frame].x, top, length, ease);
    return length;
}

// It comes loose with a jerk, then rises slowly. Four pictures show how the
// light wanders over it, and the warm light of the hall flows out below.
static Script openSlidingDoor(Screen& s) {
    constexpr Time rise = 7100ms;
    // The lock covers the whole movement, 9.9 s. The script itself ends earlier, as its last fades
    // and the rise are not awaited, so the lock cannot be left to the script's end.
    s.lockFor(1000ms + 1800ms + rise);
    co_await 1000ms;
    // This is set off before the jerk and not awaited, so the sound comes 150 ms into the
    // movement.
    s.after(150ms, [&s] { s.play("bulkheaddoor_open_01"); });
    // The wait matters: the next call measures from where door1 stands, so the jerk must be over
    // before the rise begins.
    co_await raiseDoor(s, .03, 1800ms, Ease::inQuad);

    // The rise is not awaited, so the glow and the changing pictures run along with it.
    raiseDoor(s, .8, rise, Ease::linear);
    s["glow"].fadeTo(1, rise);
    s["door2"].fadeTo(1, rise / 4);
    // Counted from the start of the rise, door2 fades in until about 1.8 s, gives way to door3
    // from about 2.4 s, and door4 follows from about 4.7 s to 6.5 s, before the door stops at 7.1
    // s. door1 is never faded out, so the hall does not shine through while two pictures change
    // over.
    co_await (rise / 3);
    s["door2"].fadeTo(0, rise / 4);
    s["door3"].fadeTo(1, rise / 4);
    co_await (rise / 3);
    s["door3"].fadeTo(0, rise / 4);
    s["door4"].fadeTo(1, rise / 4);
}

static void scene18Door(Screen& s) {
    if (s.is("slidingdoor", "closed"))
        s.remark("That's a serious looking door, getting it open won't be easy", 3800ms);
    else
        s.go(48);
}

static void loadScene18(Screen& s) {
    // Read before the key is cleared below, because the glow further down still has to know
    // whether this is the first opening.
    const bool opening = s.is("slidingdooropenfirst", "yes");
    if (s.is("slidingdoor", "open")) {
        // What lies behind the door is created before the door's pictures, so that it is uncovered
        // as they rise.
        s.picture(s.is("securitydoor", "open") ? "secondopen" : "hallway");
        if (opening) {
            // Cleared as soon as the opening begins, so it is played once; later visits find the
            // doorway already free and create no door at all.
            s.save("slidingdooropenfirst", "no");
            for (auto frame : doorFrames) {
                auto& door = s.picture(frame);
                // All four pictures get the place of door1, since raiseDoor moves them as one.
                // Only the first is visible to begin with.
                door.place(s.placeOf("scene18_door1"));
                door.alpha = frame == "door1";
            }
            // The script starts before the picture "glow" exists. That works because it waits a
            // second and then for the jerk before it touches the glow, long after this builder is
            // done.
            s.run(openSlidingDoor(s));
        }
    } else {
        s.picture("door1");
    }
    s.background("scene18", "base");  // its doorway is transparent, so it frames the door
    s.picture("lidopen").when("slidingdoorlid", "open");
    // On the first opening the glow starts at 0 and openSlidingDoor fades it in; on later visits
    // it is there at once.
    if (s.is("slidingdoor", "open")) s.picture("glow").alpha = !opening;
    s.words("text", "scene18_entrance_");
    s.coverMargins();  // on a high window the rising door would show above the picture
    s.hotspot("scene18Door", scene18Door);
    s.exit("scene18to19");
    s.hotspot("scene18Notices", notices);
    for (const auto paper : {"scene18Photo", "scene18Drawing", "scene18List"})
        s.hotspot(paper, says("A photo, a drawing, a list. There's no code among them", 3600ms));
    s.lamps({.265, .265, .22, .22});
}

// --- Screens 19 and 30: the lid over the door's controller, and the keypad beneath it

static void scene19to30(Screen& s) {
    // The open door is tested first, so the keypad cannot be reached again afterwards, even with
    // the lid open. The triangle key only opens the lid; it takes another press to get to screen
    // 30. The cabin key is turned down without being used up.
    if (s.is("slidingdoor", "open")) {
        s.remark("Best not to meddle with the controller now that the door's open");
    } else if (s.is("slidingdoorlid", "open")) {
        s.go(30);
    } else if (s.uses("item_trianglekey")) {
        s.consume();
        s.play("open_hatch_01");
        s.save("slidingdoorlid", "open");
    } else if (s.uses("item_cabinkey")) {
        s.remark("This key doesn't fit here");
    } else {
        s.needs("Looks like I'll need a specific type of key to open this");
    }
}

static void loadScene19(Screen& s) {
    s.background("scene19_closed");
    // The open view is laid over the closed one and follows the key, so it appears as soon as
    // scene19to30 saves the lid as open.
    s.background("scene19_open").when("slidingdoorlid", "open");
    const auto papers = says("Only lists and notes. There's no code among them", 3600ms);
    for (const auto place : {"scene19Drawing", "scene19List"}) s.hotspot(place, papers);
    s.hotspot("scene19Letter", papers).when("slidingdoorlid", "open");  // on the lid's inside
    s.dropTarget("scene19to30", scene19to30);
}

Place platform() {
    static constexpr Entry screens[] = {
        {13, loadScene13}, {14, loadScene14}, {15, loadScene15}, {16, loadScene16},
        {17, loadScene17}, {18, loadScene18}, {19, loadScene19}, {30, closeUp<SlidingDoorKeypad>},
    };
    // No ambience is named here, so the optional stays empty and builderOf adds none to these
    // screens.
    return {screens};
}

}  // namespace game
