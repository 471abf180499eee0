// The lift's car and its panel. It goes down once, and never up again.
#include "game_screen/acts.h"
#include "game_screen/lights.h"
#include "puzzles/lift_panel.h"
#include "screens/places.h"

namespace game {

// --- The ride: how deep it goes is told by the lamps that come by, at first those of people

constexpr Time starts = 1000ms, stops = 15600ms, doorsOpen = 16s, doorsTake = 2800ms;

namespace {
// The first time is when the lamp appears, counted from the moment ride schedules it; the second
// is how long it takes to go by. The colour tints the one sheet they share.
struct ShaftLamp {
    Time comes, takes;
    stage::Colour light;
};
}  // namespace
constexpr stage::Colour amber{1, .74, .45, 1}, white{.92, 1, 1, 1}, blue{.50, .72, 1, 1},
    deepBlue{.28, .50, 1, 1};
// The sheet's sequence in loadScene135 and the loop in passLamp both go by this number, so it must
// match the frames in the image.
constexpr int lampFrames = 20;
// The lamps share two sprites, so one must be gone before the next comes: the first ends at 1400 +
// 2600 = 4000ms, the second starts at 4300ms. The last ends at 14200 + 1800 = 16000ms, just as the
// doors open.
constexpr ShaftLamp shaftLamps[] = {
    {1400ms, 2600ms, amber}, {4300ms, 1700ms, amber}, {6200ms, 1500ms, amber}, {7900ms, 1150ms, white},
    {9300ms, 1050ms, white}, {10900ms, 1050ms, blue}, {12700ms, 1250ms, blue}, {14200ms, 1800ms, deepBlue},
};

// One frame fades into the next.
static Script passLamp(Screen& s, ShaftLamp lamp) {
    auto &now = s.sprite("passing1"), &next = s.sprite("passing2");
    now.tint = next.tint = lamp.light;
    // Twenty frames have nineteen changes between them. For a lamp of 2600ms that makes about
    // 137ms each.
    const Time each = lamp.takes / (lampFrames - 1);
    // The loop stops at frame 19, because each round also shows the frame after it.
    for (int frame = 1; frame < lampFrames; ++frame) {
        now.showFrame(frame), next.showFrame(frame + 1);
        now.alpha = 1, next.alpha = 0;
        // Only the second fade is awaited, so the two run side by side and the light doesn't dip
        // to nothing between frames.
        now.fadeTo(0, each);
        co_await next.fadeTo(1, each);
    }
    // The last round leaves the final frame fully visible, so it has to be hidden by hand.
    next.alpha = 0;
}

static void showFloor(Screen& s, int floor) {
    // Floors count from 0 and frames from 1: floor 2 is frame 3. Of the three numbers, the line
    // below leaves only the current floor's visible.
    s.sprite("num_anim").showFrame(floor + 1);
    for (int each = 0; each <= 2; ++each) s["floornum" + std::to_string(each)].alpha = each == floor;
}

static Script pointDown(Screen& s) {
    auto& arrow = s.sprite("arrow_anim");
    co_await 1500ms;
    // One round takes 3 seconds, with a halt of 400ms after the first. Four rounds and the wait
    // before them make 13.5 seconds, so the arrow is dark before the doors open.
    for (int run = 0; run < 4; ++run) {
        arrow.alpha = 1;
        arrow.play();
        co_await 1000ms;
        arrow.pause();
        co_await 400ms;
        arrow.resume();
        co_await 1000ms;
        arrow.alpha = 0;
        co_await 600ms;
    }
}

// The whole picture trembles, most when the car starts, passes a floor, and stops. It comes a little nearer
// meanwhile, so that its edges stay out of sight.
static Script tremble(Screen& s) {
    constexpr Time step = 40ms;
    const Point middle = s.inner.middle();
    co_await starts;
    for (Time now = starts; now < doorsOpen; now += step) {
        double strength = .3;
        // Each jolt adds 1.4 at its moment and dies away over 400ms steps. At 7s the strength is
        // about 1.7, and 400ms later about .8.
        for (const Time jolt : {starts, Time{7s}, stops})
            if (now >= jolt) strength += 1.4 * std::exp((jolt - now) / 400ms);
        // Grows from 0 to .012 in the first 400ms and shrinks again in the last, so the picture
        // neither jumps nearer nor jumps back.
        const double nearer = .012 * std::clamp(std::min(now - starts, doorsOpen - now) / 400ms, 0., 1.);
        // The shaking grows with the enlargement. At strength 1.7 it reaches about .0026 of the
        // width, while the enlargement hides .006 of it on each side.
        const double reach = .0015 * strength * nearer / .012 * s.inner.width;
        s.group.scaleX = s.group.scaleY = 1 + nearer;
        // Taking off this share of the middle keeps the middle where it is while the group grows.
        s.group.x = -nearer * middle.x + s.game.stage.random(-reach, reach) / 2;
        s.group.y = -nearer * middle.y + s.game.stage.random(-reach, reach);
        co_await step;
    }
    s.group.scaleX = s.group.scaleY = 1;
    s.group.x = s.group.y = 0;
}

static Script ride(Screen& s) {
    co_await 400ms;
    s.run(pointDown(s));
    s.run(tremble(s));
    // The callbacks may hold the lamp by reference, because the table is a constant that outlives
    // the screen.
    for (const auto& lamp : shaftLamps) s.after(lamp.comes, [&s, &lamp] { s.run(passLamp(s, lamp)); });
    co_await starts;
    // The place below is switched on early, while the closed doors still hide it.
    s["background"].alpha = 1;
    s["gloom"].fadeTo(.5, 700ms);  // the motor takes the current
    // The waits add up to moments on one clock: 1s, 7s, 14s, then 16s. The 7s must agree with the
    // jolt in tremble, which was started at the same moment.
    co_await (7s - starts);
    showFloor(s, 1);
    co_await 7s;
    showFloor(s, 0);
    co_await (doorsOpen - 14s);

    auto &left = s["doorleft"], &right = s["doorright"];
    left.moveTo(left.x - left.width, left.y, doorsTake, Ease::inOutSine);
    right.moveTo(right.x + right.width, right.y, doorsTake, Ease::inOutSine);
    s["daylight"].fadeTo(1, doorsTake);
    co_await s["gloom"].fadeTo(0, doorsTake);
}

// --- Screen 135: the car

// Wider while the car moves.
static Script sway(Screen& s, stage::Object& swallow) {
    // It never ends by itself. Busy is asked before each swing, so a change shows only when the
    // current swing is over.
    for (double side = 1;; side = -side)
        if (s.busy())
            co_await swallow.turnTo(side * 7, 700ms, Ease::inOutSine);
        else
            co_await turnInSteps(swallow, side * 1.5, 1900ms, Ease::inOutSine, beat);
}

static void scene135to145(Screen& s) {
    if (s.is("elevatorfloor", "2")) return s.remark("How can I get this elevator working again?", 4200ms);
    // The result of beginAct guards the leaving of things, so that later passages through this
    // door don't repeat it.
    if (beginAct(s, "2_0")) leaveThingsOfAct1(s);
    s.go(145);
}

static void loadScene135(Screen& s) {
    s.seen("act1_3_elevatorinsideseen");
    // The floor may already read 0 while the ride is still due, so isDown asks for both. Until the
    // ride is over, the car is shown as if it were still above.
    const bool rides = s.is("elevatorisgoingdown", "yes"), isDown = s.is("elevatorfloor", "0") && !rides;
    const bool isFarDoorOpen = s.is("bulkheaddoor", "open");
    s.background(isFarDoorOpen ? "scene135_background_open" : "scene135_background", "background").alpha =
        isDown;
    // The order makes the depth: the place outside, then the doors, then the car with its hole.
    // Once down, the doors are left out altogether.
    if (!isDown) {
        s.picture("doorleft");
        s.picture("doorright");
    }
    s.background();  // its doorway is transparent
    s.picture("daylight").alpha = isDown;
    s.picture("keycard").when("keycard", "placed_elevator");
    s.picture("keycardreader").when("keycardreader", "no");
    s.lamps({.45});
    // It darkens only what was added before it. The floor numbers, the arrow and the swallow come
    // later and stay bright.
    auto& gloom = s.group.add<stage::Rectangle>(s.inner, stage::black);
    gloom.name = "gloom";
    gloom.alpha = 0;
    if (rides)
        for (const std::string id : {"passing1", "passing2"})
            s.sprite(id, "scene135_passing_sheet", {Sequence::range(1, lampFrames, 1s)}).alpha = 0;
    for (const std::string id : {"floornum0", "floornum1", "floornum2"}) s.picture(id);
    s.sprite("num_anim", "scene135_num_sheet", {Sequence::range(1, 3, 1s)});
    s.sprite("arrow_anim", "scene135_arrow_sheet", {Sequence::range(1, 12, 2s)}).alpha = 0;
    showFloor(s, isDown ? 0 : 2);

    auto& swallow = s.picture("swallow");
    // The swallow should turn about its middle, so the anchor moves there, and x moves by half the
    // width to keep it in place.
    swallow.anchorX = .5;
    swallow.x += swallow.width / 2;
    swallow.run(sway(s, swallow));

    s.exit("scene135to90");
    s.hotspot("scene135to145", scene135to145).unlessBusy();
    s.hotspot("scene135Cart",
              says("A transport cart, with various boxes and crates to be used around the facility", 4200ms));
    s.hotspot(
        "scene135Sign",
        says("\"Elevator maximum capacity 4175 kg\" - Doesn't get much more heavy-duty than that", 4200ms));
    s.hotspot("scene135Swallow", says("A paper swallow. The ride must have felt long to somebody", 3800ms));
    s.hotspot("scene135KeycardReader", [](Screen& s) {
         s.take("keycardreader", "item_keycardreader", "PickUpBolts", "Picked up an old access card reader",
                3500ms);
     }).when("keycardreader", "no");

    if (rides) {
        // Cleared before the ride begins, so coming back to the screen doesn't start it again. The
        // constant rides keeps the old value for this visit.
        s.save("elevatorisgoingdown", "no");
        s.play("elevator_ride_01");
        // Perform keeps the screen busy for the ride, which blocks the door to 145 and makes the
        // swallow swing wider.
        s.perform(ride(s));
    }
}

// --- Screen 90: its panel

Place liftCar() {
    static constexpr Entry screens[] = {{90, closeUp<LiftPanel>}, {135, loadScene135}};
    return {screens, SoundName("RoomAmbience")};
}

}  // namespace game
