// The chasm, crossed on two planks, and beyond it the lift that wants to be called.
#include "screens/chasm.h"

#include "game_screen/lights.h"
#include "puzzles/fuse_box.h"
#include "screens/places.h"

namespace game {

// Loads the screens around a chasm that two planks bridge, and those at the lift beyond it. The
// loaders fill their screens with pictures and places to press, and saved values such as
// "woodenplank1", "fusebox" and "elevatordoor" carry progress from one screen to the next.
// layPlank lays a plank from the player's hand, and a later press crosses it. The lift goes from
// "closed" to "open_first" at the call button on 134 once the fuse box is "complete"; screen 133
// then turns that into "open" while its doors slide apart.
constexpr SoundName flickers = "light_flicker_rightpan_01";

// False when there is no plank in the player's hand.
static bool layPlank(Screen& s, int place) {
    // Either plank fits either place: the key tells which plank it is, the value where it lies.
    // Plank 2 laid at place 1 saves "woodenplank2" as "placed_1", which is the form plankLies
    // looks for.
    constexpr struct {
        Item item;
        SaveKey key;
    } planks[] = {{"item_woodenplank1", "woodenplank1"}, {"item_woodenplank2", "woodenplank2"}};
    for (const auto& [item, key] : planks) {
        if (!s.uses(item)) continue;
        s.play("place_wood_heavy");
        s.consume();
        s.save(key, "placed_" + std::to_string(place));
        return true;
    }
    return false;
}

// Over the plank that lies there, or is laid now; without one, only a remark.
static Screen::Handler across(int place, std::string_view english) {
    // The handler keeps its own copy of the text, since what the string_view points to may be gone
    // by the time of a press.
    return [place, text = std::string(english)](Screen& s) {
        // Place 1 leads to screen 131, place 2 to screen 132. Laying a plank doesn't cross it at
        // once; the next press finds it here and goes.
        if (plankLies(s, place)) return s.go(130 + place);
        if (!layPlank(s, place)) s.remark(text);
    };
}

// --- Screen 130: before the chasm

static void scene130Chasm(Screen& s) {
    if (plankLies(s, 1)) {
        if (s.usesItem()) s.go(131);  // the next plank is laid from the ledge
    } else if (!layPlank(s, 1)) {
        s.remark(
            "The chasm extends all the way up to this floor, although it doesn't look as severe as the "
            "destruction below");
    }
}

static void loadScene130(Screen& s) {
    // The ledge and its edge sound like a cavern, in place of the ambience that chasm() names for
    // the whole place.
    s.ambience("CavernAmbience");
    s.background();
    showFarSide(s);
    showPlank(s, 1);
    showPlank(s, 2);
    s.picture("lighton");
    s.run(blink(s, {"lighton"}, {400ms, 1000ms, 50ms, 1, flickers, flickers}));
    s.lamps({.5, .45});
    s.dropTarget("scene130Chasm", scene130Chasm);
    s.dropTarget("scene130to131",
                 across(1, "No way I can make that jump. Best if I look around a little more"));
    s.dropTarget("scene130Across", across(1, "No way I can make that jump"));
    s.hotspot("scene130Hose", says("That hose reaches far down. It would never hold me"));
    s.hotspot("scene130Train", says("A wooden train. One passenger is still aboard"));
}

// --- Screen 131: the ledge in its middle

static void loadScene131(Screen& s) {
    s.ambience("CavernAmbience");
    s.background();
    showFarSide(s);
    showPlank(s, 2);
    s.words("text", "scene131_text_");
    s.picture("lighton");
    s.run(blink(s, {"lighton"}, {400ms, 1000ms, 50ms, 1, flickers, flickers}));
    s.lamps({.6, .58});
    s.hotspot("scene131Chasm", says("Tread carefully, one misstep could spell my end"));
    s.hotspot("scene131Platform", [](Screen&) {});  // one stands on it
    s.exit("scene131to132", "scene131_plank2").when([&s] { return plankLies(s, 2); });
    s.dropTarget("scene131WoodSpot",
                 across(2, "Another wooden plank would allow me to cross in relative safety"));
    s.dropTarget(
        "scene131to132",
        across(2, "I'd best not spend much time on this ledge, who knows how long until it crumbles"));
}

// --- Screen 132: the far side

static void showFuses(Screen& s) { Fuses(s, s.placeOf("fuses")); }

static void showFarSideFromNear(Screen& s) {
    showFarSide(s);
    // Both conditions must hold: the lift stands open and "keycardreader" is still "no".
    s.picture("keycardreader").when("elevatordoor", "open").when("keycardreader", "no");
    // The number of the current screen picks the texts, so one helper serves both 132 and 133.
    s.words("text", "scene" + std::to_string(s.number) + "_text_");
    if (!s.is("fusebox", "closed")) showFuses(s);
}

static void loadScene132(Screen& s) {
    s.background();
    showFarSideFromNear(s);
    s.lamps({.6, .5});
    s.hotspot("scene132Board", everydayNotes);
    s.exit("scene132to133");
    s.door("scene132to136", "act1_3_officedoor", "Wood_Door_Open_3");
}

// --- Screen 133: the lift

static Script openDoors(Screen& s) {
    auto& doorway = s.group.add<stage::Group>();
    doorway.place(s.placeOf("doorway"));
    doorway.clips = true;
    // Two leaves share the doorway. In one 200 wide, half is 100: the left leaf slides from 0 to
    // -100 and the right from 100 to 200, so both end just outside the clipped group.
    const double half = doorway.width / 2;
    auto& left = doorway.add<stage::Picture>(s.file("scene133_doorleft"), Box{0, 0, half, doorway.height});
    auto& right =
        doorway.add<stage::Picture>(s.file("scene133_doorright"), Box{half, 0, half, doorway.height});
    co_await 250ms;
    s.play("elevator_door_open_01");
    co_await 450ms;
    // Not awaited, so that both leaves move together. Waiting for the right one is enough, as both
    // take 1600ms.
    left.moveTo(-half, 0, 1600ms, Ease::inOutQuad);
    co_await right.moveTo(2 * half, 0, 1600ms, Ease::inOutQuad);
    doorway.remove();
}

static void scene133to135(Screen& s) {
    if (s.is("elevatordoor", "open")) return s.go(135);
    s.remark("I need to figure out how to call the elevator to this floor");
}

static void scene133Door(Screen& s) {
    constexpr SaveKey door = "act1_3_officedoor";
    s.is(door, "open") ? s.go(136) : s.goThrough(door, "Wood_Door_Open_3", 136);
}

static void loadScene133(Screen& s) {
    s.seen("act1_3_elevatorseen");
    s.background();
    showFarSideFromNear(s);
    s.picture("buttonlight").when("elevatordoor", "open");
    s.lamps({.6, .5});
    s.hotspot("scene133Board", everydayNotes);
    s.hotspot("scene133Door", scene133Door).unlessBusy();
    s.exit("scene133to134");
    s.hotspot("scene133to135", scene133to135);
    // What follows runs just once, on the first visit after the lift was called. Anything the
    // screen needs on other visits has to be added above this line.
    if (!s.is("elevatordoor", "open_first")) return;
    // Saved before the doors move, so that the open lift is already there behind the leaves, and
    // leaving halfway doesn't play the scene again.
    s.save("elevatordoor", "open");
    s.perform(openDoors(s));
}

// --- Screen 134: its call button, and the fuse box (105)

namespace {
// It gives way under the finger, and calls when it is let go, wherever the finger is by then.
class CallButton : public CloseUp {
  public:
    explicit CallButton(Screen& screen) : CloseUp(screen) {
        auto& area = s.group.add<stage::Rectangle>(s.placeOf("scene134TapButton"));
        area.name = "scene134TapButton";
        worked(area, [this](const stage::Touch& touch) {
            if (touch.phase == stage::Touch::began) s.play("button_01_press");
            // The pressed picture is opaque from the first touch until the last phase, when the
            // bool turns its alpha to 0.
            s["button_pressed"].alpha = !touch.last();
            if (touch.last()) release();
        });
    }

  private:
    void release() {
        s.play("button_01_release");
        if (!s.is("fusebox", "complete")) {
            s.after(1500ms, [this] { s.remark("The call button isn't working"); });
        } else if (s.is("elevatordoor", "closed")) {
            // The state is no longer "closed" from here on, so a second press during the 1200ms
            // wait makes its sounds but calls nothing.
            s.save("elevatordoor", "open_first");
            returnAfter(1200ms);
        }
    }
};
}  // namespace

static void scene134to105(Screen& s) {
    if (s.is("fusebox", "closed")) {
        s.play("open_hatch_03");
        s.save("fusebox", "open");
        // The loader left the fuses out while the box was closed, so they have to be added now
        // that it opens. The next press goes on to 105.
        showFuses(s);
    } else if (!s.is("elevatordoor", "open_first")) {
        s.go(105);
    }
}

static void loadScene134(Screen& s) {
    s.background();
    s.picture("buttonlight").whenNot("elevatordoor", "closed");
    s.picture("fuseboxopen").whenNot("fusebox", "closed");
    s.picture("live").when("fusebox", "complete");
    // CallButton looks this picture up by name on each touch, so it has to exist, and starts out
    // unseen.
    s.picture("button_pressed").alpha = 0;
    if (!s.is("fusebox", "closed")) showFuses(s);
    s.lamps({.28});
    s.dropTarget("scene134to105", scene134to105);
    s.open<CallButton>();
}

Place chasm() {
    static constexpr Entry screens[] = {{105, closeUp<FuseBox>}, {130, loadScene130}, {131, loadScene131},
                                        {132, loadScene132},     {133, loadScene133}, {134, loadScene134}};
    return {screens, SoundName("RoomAmbience")};
}

}  // namespace game
