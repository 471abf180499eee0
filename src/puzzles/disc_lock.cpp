/*
 * Turns a disc of dials by its knob and slides a mover over it. While a hand moves, turn() and
 * slide() change just what is seen; at the release they save the nearest resting place, let the
 * part glide there and ask openWhenSet(), which looks at the save alone. showAt() places disc,
 * dials and knob together from the angle and the lean of the dials, so whatever changes one of
 * these has to call it. Places are reckoned in parts of the disc's width from its middle, and
 * become screen places by size and middle.
 */
#include "puzzles/disc_lock.h"

namespace game {

namespace {
// The dials lie like a honeycomb, on three rings round the middle one. All measures are parts of the disc's
// width.
struct Dial {
    double ring, angle;
    int mark;  // I to IV
};
}  // namespace
constexpr double far = .332, near = .289, inner = .168, rim = .475;
constexpr Dial places[] = {
    {far, 210, 1},   {near, 180, 4}, {far, 150, 1},  {near, 240, 4},  {inner, 210, 2},
    {inner, 150, 3}, {near, 120, 2}, {far, 270, 3},  {inner, 270, 3}, {0, 0, 4},
    {inner, 90, 2},  {far, 90, 3},   {near, 300, 4}, {inner, 330, 2}, {inner, 30, 3},
    {near, 60, 4},   {far, 330, 4},  {near, 0, 1},   {far, 30, 2},
};
constexpr double asListed = 300;  // the disc's angle at which the dials stand at these angles

// The mover rests with its first window over one of these, counted from 0.
constexpr int spots[] = {0, 1, 3, 4, 5, 8, 9, 10, 13, 14};
constexpr Point fromWindow{.0175, .095};  // to the mover's middle
constexpr double reach = .465;            // how far from the disc's middle its corners go

// Angle 0 lies below the middle and 90 to its right, since y grows downwards: sine gives x and
// cosine gives y.
static Point onRing(double ring, double angle) {
    const double a = angle * M_PI / 180;
    return {ring * std::sin(a), ring * std::cos(a)};
}

// Spots count from 1, as they are saved, but the lists from 0: spot 10 is spots[9], which is 14,
// the dial on the inner ring at 30 degrees.
static Point spotAt(int spot) {
    const Dial& dial = places[spots[spot - 1]];
    return onRing(dial.ring, dial.angle) + fromWindow;
}

static int spotNear(Point at) {
    int best = 1;
    for (int spot = 2; spot <= std::ssize(spots); ++spot)
        if (length(spotAt(spot) - at) < length(spotAt(best) - at)) best = spot;
    return best;
}

// The mover's two bars: where they are held, and what keeps it inside the rim.
constexpr Box bars[] = {{-.108, -.192, .340, .176}, {-.191, -.029, .340, .176}};

static Point keptInside(Point at) {
    Point back{};
    for (const Box& bar : bars)
        for (Point corner : {Point{bar.left, bar.top}, Point{bar.right(), bar.top},
                             Point{bar.left, bar.bottom()}, Point{bar.right(), bar.bottom()}}) {
            const Point outer = at + corner;
            // The part of the corner's way that lies beyond the reach: at length .5 it is 1 - .465
            // / .5 = .07 of it, or .035. Within the reach the inner max makes it zero, and also
            // keeps a corner in the very middle from dividing by zero.
            const Point over = outer * std::max(0., 1 - reach / std::max(length(outer), reach));
            if (length(over) > length(back)) back = over;
        }
    // The farthest corner decides, and the whole mover goes back straight along that corner's line
    // to the middle.
    return at - back;
}

// --- The close-up

DiscLock::DiscLock(Screen& screen)
    : CloseUp(screen),
      middle(s.placeOf("scene205_disc").middle()),
      size(s.placeOf("scene205_disc").width),
      angle(s.savedNumber("du_angle", 0, 359)) {
    s.background();
    s.heardOnWayBack("du_door", "open", "DoorOpen2");
    disc = &s.picture("disc");
    turnsOnItsMiddle(*disc);
    for (size_t i = 0; i < dials.size(); ++i) {
        const std::string picture = "scene205_dial" + std::to_string(places[i].mark);
        // Dials with the same mark begin on the same place; showAt() at the end of the constructor
        // spreads them over the rings.
        dials[i] = &s.group.add<stage::Picture>(s.file(picture), s.placeOf(picture));
        turnsOnItsMiddle(*dials[i]);
    }
    s.picture("shine");

    // Its picture is drawn as if it stood in the middle.
    parts = &s.group.add<stage::Group>();
    // The group's own origin is the mover's middle. Picture and grips are laid round it, so
    // setting x and y of the group moves them together.
    mover = &parts->add<stage::Group>();
    const Box drawn = s.placeOf("scene205_mover");
    mover->add<stage::Picture>(s.file("scene205_mover"),
                               Box{drawn.left - middle.x, drawn.top - middle.y, drawn.width, drawn.height});
    for (const Box& bar : bars) {
        auto& grip = mover->add<stage::Rectangle>(
            Box{bar.left * size, bar.top * size, bar.width * size, bar.height * size});
        grip.name = "mover";
        worked(grip, [this](const stage::Touch& touch) { slide(touch); });
    }
    const Point at = middle + spotAt(s.savedNumber("du_mover", 1, int(std::ssize(spots)))) * size;
    mover->x = at.x, mover->y = at.y;

    knob = &parts->add<stage::Picture>(s.file("scene205_knob"), s.placeOf("scene205_knob"));
    knob->name = "knob";
    turnsOnItsMiddle(*knob);
    worked(*knob, [this](const stage::Touch& touch) { turn(touch); });
    uncover();
    showAt(angle);
    disc->run(swing());
}

bool DiscLock::isOutOfReach() const { return !s.is("du_door", "closed"); }

// What is hidden is not touched either.
void DiscLock::uncover() { parts->alpha = s.is("du_lid", "off"); }

void DiscLock::showAt(double to) {
    angle = to;
    // The angle grows from below towards the right, against the sense of rotation, so the two have
    // opposite signs. turn() subtracts its step for the same reason.
    disc->rotation = 180 - angle;
    const auto put = [this](stage::Object& thing, Point at) {
        thing.x = middle.x + at.x * size, thing.y = middle.y + at.y * size;
    };
    for (size_t i = 0; i < dials.size(); ++i) {
        // The listed angles hold at 300; at angle 0 a dial listed at 90 stands at -210, which is
        // the same as 150.
        put(*dials[i], onRing(places[i].ring, places[i].angle + angle - asListed));
        dials[i]->rotation = swung;
    }
    put(*knob, onRing(rim, angle));
    knob->rotation = 180 - angle;
}

void DiscLock::turn(const stage::Touch& touch) {
    if (touch.phase == stage::Touch::began) {
        hand.begin(touch.at - middle);
    } else if (touch.phase == stage::Touch::moved) {
        const double step = hand.moveTo(touch.at - middle);
        // The turn of the hand is also added to the dials' lean, which swing() then takes away bit
        // by bit.
        swung += step;
        showAt(angle - step);
    } else {
        // To the nearest multiple of 60: 275 gives 300, and 265 gives 240.
        const double place = std::floor(angle / 60 + .5) * 60;
        // The angle isn't wrapped during a drag, so it can leave 0 to 359; -60 is saved as 300 and
        // 360 as 0. The glide uses the unwrapped place, or it could go the long way round.
        const auto turned = std::to_string(int(std::fmod(std::fmod(place, 360) + 360, 360)));
        // Has to be asked before the save below, after which the saved angle would equal this one
        // in any case.
        const bool tapped = s.is("du_angle", turned) && std::abs(angle - place) < 1;
        s.save("du_angle", turned);
        rest(300ms);
        disc->run(tapped ? giveWay() : settle(place));
        openWhenSet();
    }
}

Script DiscLock::settle(double to) {
    // Twenty steps of 15 ms take the 300 ms for which turn() calls rest().
    constexpr int steps = 20;
    const double from = angle;
    for (int step = 1; step <= steps; ++step) {
        co_await 15ms;
        showAt(from + (to - from) * step / steps);
    }
}

Script DiscLock::giveWay() {
    constexpr int steps = 20;
    const double from = angle, by = 9;
    for (int step = 1; step <= steps; ++step) {
        co_await 15ms;
        // Half a sine wave: 9 degrees away at the tenth step, and back at the twentieth. The last
        // call after the loop takes away what rounding leaves.
        showAt(from + by * std::sin(M_PI * step / steps));
    }
    showAt(from);
}

Script DiscLock::swing() {
    for (;;) {
        co_await 40ms;
        if (swung == 0) continue;
        // The lean loses 15 percent every 40 ms, as 10, 8.5, 7.2, and from 1 degree down it drops
        // to zero, which ends the redrawing until the next turn.
        swung = std::abs(swung) > 1 ? swung * .85 : 0;
        showAt(angle);
    }
}

void DiscLock::slide(const stage::Touch& touch) {
    const Point at = (Point{mover->x, mover->y} - middle) * (1 / size);
    if (touch.phase == stage::Touch::began) {
        // Keeps the distance between finger and middle, so the mover doesn't jump to the finger
        // when it is taken.
        hold = at - touch.at * (1 / size);
    } else if (touch.phase == stage::Touch::moved) {
        const Point to = middle + keptInside(touch.at * (1 / size) + hold) * size;
        mover->x = to.x, mover->y = to.y;
    } else if (touch.last()) {
        const int spot = spotNear(at);
        s.save("du_mover", spot);
        const Point to = middle + spotAt(spot) * size;
        rest(300ms);
        mover->moveTo(to.x, to.y, 300ms);
        openWhenSet();
    }
}

// Saved at once, while the last part still glides into its place.
void DiscLock::openWhenSet() {
    // Both releases come here, so it doesn't matter which part is set last.
    if (!s.is("du_angle", "300") || !s.is("du_mover", "10")) return;
    s.save("du_door", "open");
    returnAfter(2800ms);
}

}  // namespace game
