/*
 * Leads a knob along a track of straight edges, past discs that all turn by a quarter when the
 * knob reaches a switch other than the last one. A touch is converted from stage measures to
 * widths of the lid, push cuts it into short parts, and step moves the knob as long as the discs
 * near it allow. The close-up then draws knob and discs from what the track holds. Only the opened
 * lock is saved, not a way half made.
 */
#include "puzzles/gate_track.h"

#include <cmath>

#include "puzzles/turning.h"

namespace game {

// In fractions of the lid's width and height, as its model has them.
constexpr Point onLid(double x, double y) { return {x, y / 1.6}; }

// Both parts are in widths of the lid, so that lengths compare in all directions: a y of .8 of the
// height is stored as .5.
constexpr Point nodes[] = {onLid(.916, .53897),   onLid(.7692, .53837),  onLid(.76882, .89728),
                           onLid(.31063, .89728), onLid(.30988, .53776), onLid(.31063, .09668),
                           onLid(.53273, .09668), onLid(.7692, .09728),  onLid(.53273, .53776),
                           onLid(.068, .53837)};
Point GateTrack::node(int number) { return nodes[number - 1]; }

constexpr struct Edge {
    int from, to;
    // Has to be told, as the ends don't quite show it: nodes 2 and 3 differ in x, .7692 against
    // .76882, though their edge runs up and down.
    bool upright = false;
} edges[] = {{1, 2},       {2, 3, true}, {3, 4},       {4, 5, true}, {5, 6, true}, {6, 7},
             {7, 9, true}, {7, 8},       {8, 2, true}, {2, 9},       {5, 9},       {5, 10}};

constexpr int switches[] = {2, 3, 4, 5, 7, 8};

const std::array<GateTrack::Gate, 8> GateTrack::gates{{{onLid(.188, .5387), 0},
                                                       {onLid(.3106, .302), 180},
                                                       {onLid(.6492, .0978), 0},
                                                       {onLid(.533, .3009), 90},
                                                       {onLid(.76896, .3003), 180},
                                                       {onLid(.5325, .54037), 180, true},
                                                       {onLid(.76934, .72266), 90},
                                                       {onLid(.535, .89928), 90}}};

constexpr double gateReach = .075, switchReach = .03;
constexpr double stride = .004;  // finger and knob are followed in steps, so that no gate is missed
constexpr double cup = .05;      // how near to its middle the knob hides it

// A straight disc lets the knob through in one direction only. The first stands at 0 and bars the
// level edge from 5 to 10, until an odd number of quarters has turned it.
bool GateTrack::passes(const Gate& gate, Point at, bool upright) const {
    const int angle = gate.angle + 90 * quarters;
    if (!gate.corner) return (angle % 180 == 0) == upright;
    Point from = (at - gate.at) * (1 / gateReach);
    // Turns the knob's place back to where the disc would stand at 0, with its slot open to the
    // left and upwards. With the corner disc at 180, a knob at {-.9, 0} comes out at {.9, 0} and
    // is barred; two quarters later the angle is 360, nothing is turned back, and it passes.
    for (int turned = angle % 360; turned > 0; turned -= 90) from = {from.y, -from.x};
    // The .05 allows for a track that doesn't run exactly through the disc's middle.
    return from.x < .05 && from.y < .05;
}

static Point nearestOn(const Edge& edge, Point finger) {
    return nearestOnWay(GateTrack::node(edge.from), GateTrack::node(edge.to), finger);
}

// Towards the point nearest to the finger, on this edge or round its corner, however the finger cuts it.
bool GateTrack::step() {
    constexpr double nothing = 1e-9;
    const Point finger = at + pending;
    const auto isFar = [finger](int edge) { return length(nearestOn(edges[edge], finger) - finger); };
    const Edge& here = edges[edge];
    const int corner = length(at - node(here.from)) < length(at - node(here.to)) ? here.from : here.to;
    int next = edge;
    // Only edges that meet at the nearer end compete, and a new one must be closer to the finger
    // by more than rounding. On a tie the knob keeps its edge.
    for (int i = 0; i < int(std::size(edges)); ++i)
        if ((edges[i].from == corner || edges[i].to == corner) && isFar(i) < isFar(next) - nothing) next = i;
    // The edge changes only on the corner itself. Before that the knob is led to the corner, or it
    // would leave the track and cut across.
    if (length(at - node(corner)) < nothing) edge = next;

    const Point way = (next == edge ? nearestOn(edges[edge], finger) : node(corner)) - at;
    if (length(way) < nothing) return false;
    const Point there = at + way * std::min(1., stride / length(way));
    // The place ahead is tested before the knob moves, so a refused stride leaves both it and
    // pending unchanged.
    for (const Gate& gate : gates)
        if (length(gate.at - there) < gateReach && !passes(gate, there, edges[edge].upright)) return false;
    pending = pending - (there - at);  // what it can't follow stays, or it would lose the finger
    at = there;
    return true;
}

int GateTrack::push(Point by) {
    // A way of .01 makes 3 parts, since .01 / .004 is 2.5; a way of zero makes none.
    const int turned = quarters, steps = int(std::ceil(length(by) / stride));
    for (int i = 0; i < steps; ++i) {
        pending = pending + by * (1. / steps);
        while (step())
            for (int number : switches) {
                // A switch works once and then not again before another has worked. Otherwise each
                // stride within its reach would turn the gates.
                if (number == lastSwitch || length(at - node(number)) >= switchReach) continue;
                lastSwitch = number;
                ++quarters;
            }
    }
    return quarters - turned;
}

// Puts the knob exactly on the node, which isAt relies on: that allows only .01, while a cup
// catches from .05.
void GateTrack::letGo() {
    for (int number : {1, 10})
        if (length(at - node(number)) < cup) at = node(number);
}

// --- The close-up

constexpr double frame = .14;  // of the pictures of discs and knob, in widths of the lid

BlueprintBin::BlueprintBin(Screen& screen) : CloseUp(screen) {
    s.background();
    s.heardOnWayBack("act2_4_blueprintbin", "open", "hood_open_01");
    const double across = frame * s.inner.width;
    for (int i = 0; i < int(discs.size()); ++i) {
        const auto& gate = GateTrack::gates[i];
        const Point at = onStage(gate.at);
        discs[i] = &s.group.add<stage::Picture>(s.file(gate.corner ? "scene315_corner" : "scene315_gate"),
                                                Box{at.x - across / 2, at.y - across / 2, across, across});
        turnsOnItsMiddle(*discs[i]);
        discs[i]->rotation = gate.angle;
    }
    knob.emplace(s, s.group, "knob", "scene315_dial", "scene315_dial_shadow", frame, Point{.1, .1});
    knob->shadow.x += .012 * s.inner.width, knob->shadow.y += .018 * s.inner.width;
    knob->shadow.alpha = 0;
    // quarters is still 0 here, so an opened lock shows its discs at their first angles.
    if (s.is("act2_4_blueprintbin", "open")) track.goToEnd();
    knob->lie(onStage(track.knob()));
    worked(knob->grip, [this](const stage::Touch& now) { touch(now); });
}

// Long windows flatten the lid a little.
Point BlueprintBin::unit() const { return {s.inner.width, 1.6 * s.inner.height}; }

// Undoes the 1.6 of onLid: on a lid 400 high, a y of .5 gives .5 * 640 = 320, which is .8 of the
// height.
Point BlueprintBin::onStage(Point onLid) const {
    return {s.inner.left + onLid.x * unit().x, s.inner.top + onLid.y * unit().y};
}

void BlueprintBin::touch(const stage::Touch& touch) {
    if (s.is("act2_4_blueprintbin", "open")) return;
    if (touch.phase == stage::Touch::began) {
        track.grab();
        lift(true);
    } else if (!touch.last()) {
        if (const int quarters = track.push({touch.by.x / unit().x, touch.by.y / unit().y}))
            turnGates(quarters);
        knob->lie(onStage(track.knob()));
    } else {
        // Has to come before the two tests below, which find the knob only once it has dropped
        // into a cup.
        track.letGo();
        const Point to = onStage(track.knob());
        knob->whole.moveTo(to.x, to.y, 100ms);
        if (track.isAt(1)) lift(false);
        if (track.isAt(10)) open();
    }
}

// touch and solve look at the saved word, so from here on the knob no longer follows a finger.
void BlueprintBin::open() {
    lift(false);
    s.save("act2_4_blueprintbin", "open");
    returnAfter(2600ms);
}

void BlueprintBin::solve() {
    if (s.is("act2_4_blueprintbin", "open")) return;
    track.goToEnd();
    knob->lie(onStage(track.knob()));
    open();
}

void BlueprintBin::turnGates(int quarters) {
    for (int i = 0; i < quarters; ++i) s.play("MetalSliderPuzzleInstant");
    // The goal is the whole angle, not one more quarter, so two quarters from a single push need
    // just one turn.
    for (int i = 0; i < int(discs.size()); ++i)
        discs[i]->turnTo(GateTrack::gates[i].angle + 90 * track.quarters, 250ms, Ease::inOutQuad);
}

// Away from its two cups it stays lifted.
void BlueprintBin::lift(bool up) {
    const Time length = up ? 260ms : 340ms;
    knob->shadow.fadeTo(up ? .65 : 0, length);
    knob->whole.animate(&stage::Object::scaleX, up ? 1.13 : 1, length);
    knob->whole.animate(&stage::Object::scaleY, up ? 1.13 : 1, length);
}

}  // namespace game
