// The utility truck beside the train: a wheel rim, a locked door, and what lies inside.
#include "puzzles/truck_dials.h"
#include "screens/places.h"

namespace game {

// --- Screens 44 and 20: the truck from afar and from near

static void loadScene44(Screen& s) {
    s.background();
    s.words("text", "scene44_train_");
    s.picture("open", "scene44_dooropen").when("truckdoor", "open");
    // Either value will do: the rim is on the wheel both before and after its screws are out, and
    // disappears only when it is taken.
    s.picture("rim").when("rim", "no", "unscrew");
    s.hotspot("scene44Train",
              says("The lights are on, but the train's empty. It isn't going anywhere", 3600ms));
    s.hotspot("scene44Toolbox", says("A toolbox with a tool for every job except mine"));
    s.exit("scene44to20");
    s.exit("scene44to22");
    s.lamp("light1", "scene44_light", .3);
}

static void scene20to36(Screen& s) {
    // Only "closed" is refused; any other value of the door lets the player in.
    if (s.is("truckdoor", "closed"))
        s.remark("The door won't budge");
    else
        s.go(36);
}

static void loadScene20(Screen& s) {
    s.background();
    s.picture("open").when("truckdoor", "open");
    // Here exactly one picture stands for each stage: "screws" while the rim is fastened, "rim"
    // once it is loose, and none after it has been taken. Screen 21 instead adds its screws to a
    // rim that is drawn in both stages.
    s.picture("screws").when("rim", "no");
    s.picture("rim").when("rim", "unscrew");
    s.exit("scene20to22");  // the doorway beyond the truck
    s.hotspot("scene20to36", scene20to36);
    // With the door open there is no lock left to work on, and only the way in remains.
    s.exit("scene20to45").when("truckdoor", "closed");  // the lock, on the door
    s.exit("scene20to21");
}

// --- Screen 21: the wheel

static void scene21Rim(Screen& s) {
    // The rim goes from "no" to "unscrew" to taken. With the lug wrench, the first use loosens the
    // screws and the next click takes the rim.
    if (s.is("rim", "unscrew")) {
        // Stores the new value under "rim", which removes the pictures on screens 20, 21 and 44.
        s.take("rim", "item_rim", "PickUpBag2", "Picked up a rusty wheel rim", 3500ms);
    } else if (!s.is("rim", "no")) {
        // Neither loose nor fastened means already taken. Only the rim and the lug wrench get an
        // answer then; a bare click passes in silence.
        if (s.uses("item_rim"))
            s.remark("Best if I hold onto the wheel rim for now");
        else if (s.uses("item_lugwrench"))
            s.remark("There's nothing left to unscrew here");
    } else if (s.uses("item_lugwrench")) {
        s.play("unscrew_01");
        s.save("rim", "unscrew");
        // The wrench is kept, not consumed, which is why the branch above can still meet it after
        // the rim is gone.
        s.keep();
    } else if (s.uses("item_pipewrench")) {
        s.remark("This won't work, I can't seem to grip the screws with this tool");
    } else {
        s.needs("I'll need a certain tool to get this off");
    }
}

static void loadScene21(Screen& s) {
    s.background();
    s.picture("rim").when("rim", "no", "unscrew");
    s.picture("screws").when("rim", "no");
    s.hotspot("scene21Radio", says("Not a sound. Nobody should change a tire without music", 3600ms));
    s.dropTarget("scene21Rim", scene21Rim);
}

// --- Screen 36: inside

static void loadScene36(Screen& s) {
    s.background();
    s.hotspot("scene36Shelves",
              says("This must serve as a utility truck. Not much of use on these shelves though", 3900ms));
    s.hotspot("scene36Drawing", says("A swallow. Whoever drove this truck took it along"));
    s.hotspot("scene36Papers", says("A photo, a drawing, a list. There's no code among them"));
    s.thing("scene36Ladder", "ladder", "item_ladder", "PickUpBook", "Picked up a ladder", 3500ms);
    s.thing("scene36Boots", "boots", "item_boots", "PickUpBag", "Picked up a pair of rubber boots", 3500ms);
    s.lamps({.27, .38, .22});
}

// --- Screen 45: the lock of the door

Place truck() {
    static constexpr Entry screens[] = {
        {20, loadScene20}, {21, loadScene21}, {36, loadScene36}, {44, loadScene44}, {45, closeUp<TruckDials>},
    };
    // No ambience is named for this place, unlike those that pass a SoundName.
    return {screens};
}

}  // namespace game
