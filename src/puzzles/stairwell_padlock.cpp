/*
 * Lets the player draw three figures over glowing beads and rods, one stroke for each, with a drum
 * that turns after the first two. Touches are cut into small steps and fed to a BeadStroke, which
 * keeps track of beads and rods, while the lights are drawn from its state. When the finger lifts,
 * the stroke is tested against the current stage, which lives in the save and not in a member.
 */
#include "puzzles/stairwell_padlock.h"

#include <cmath>
#include <utility>

#include "game_screen/game.h"

namespace game {

constexpr Time drumStarts = 1000ms, drumTurns = 2000ms, fades = 300ms;

// The gap between pin1 and pin7 is the unit for all positions and sizes here. It is computed from
// middle, so middle has to be declared before distance.
StairwellPadlock::StairwellPadlock(Screen& screen)
    : CloseUp(screen), middle(s.placeOf("pin7").middle()), distance(middle.y - s.placeOf("pin1").middle().y) {
    s.background();
    s.heardOnWayBack("stairwellpadlock", "complete", "Metal_Door_Open_4");
    // Each turn ends on the frame where the next stage rests: 1 to 16, then 16 to 31. The third
    // figure has no turn.
    auto& drum = s.sprite("drum", "scene35_anim_sheet",
                          {{.name = "rest", .frames = {1, 16, 31}},
                           Sequence::range(1, 16, drumTurns, 1, "1"),
                           Sequence::range(16, 31, drumTurns, 1, "2")});
    drum.showFrame(std::min(stage(), 3));

    auto& face = s.group.add<stage::Rectangle>(Box{0, 0, s.game.stage.width(), s.game.stage.height()});
    face.name = "face";
    worked(face, [this](const stage::Touch& now) { touch(now); });

    const auto glow = [this](const std::string& name, double width, double height, double anchor) {
        auto& light = s.group.add<stage::Picture>(s.file("scene35_" + name), Box{});
        light.width = width * distance, light.height = height * distance;
        light.anchorX = anchor, light.anchorY = .5;
        light.blend = stage::Blend::add;
        light.alpha = 0;
        return &light;
    };
    // Both arrays are filled from 1, which is why goDark tests for null.
    for (int rod = 1; rod <= BeadStroke::rods; ++rod) rods[rod] = glow("rod", 1, .34, 0);
    for (int bead = 1; bead <= BeadStroke::beads; ++bead) {
        beads[bead] = glow("bead", .8, .8, .5);
        beads[bead]->name = "bead" + std::to_string(bead);
        const Point at = middle + BeadStroke::middleOf(bead) * distance;
        beads[bead]->x = at.x, beads[bead]->y = at.y;
    }
}

int StairwellPadlock::stage() const {
    return s.is("stairwellpadlock", "complete") ? 4 : s.savedNumber("stairwellpadlock", 1, 3);
}

bool StairwellPadlock::isOutOfReach() const { return stage() == 4; }

// --- The stroke

void StairwellPadlock::touch(const stage::Touch& touch) {
    // Following the finger while waiting keeps the first step afterwards from drawing a line from
    // some old place.
    if (touch.phase == stage::Touch::began || waits()) finger = touch.at;
    if (waits()) return;  // a finger that comes while the drum turns may draw once it stands
    // A quick finger leaps; what lies between counts as well.
    const Point from = finger, way = touch.at - from;
    // No step is longer than a twentieth of the unit. A touch that has just begun has no way to go
    // and gets one step, at its own point.
    const int steps = 1 + int(length(way) / distance * 20);
    for (int step = 1; step <= steps; ++step) follow(from + way * (double(step) / steps));
    finger = touch.at;
    show();
    if (!touch.last()) return;
    // Both answers must be read before the stroke is cleared.
    const bool fits = stroke.draws(stage()), touchedBead = stroke.bead();
    stroke = {};
    if (fits) return finishStage();
    goDark();
    if (touchedBead && !std::exchange(toldOfPattern, true))
        s.remark("It must want a certain pattern, drawn in one stroke");
}

void StairwellPadlock::follow(Point at) {
    if (stroke.moveTo((at - middle) * (1 / distance))) beads[stroke.bead()]->fadeTo(1, fades);
}

void StairwellPadlock::show() {
    for (int rod = 1; rod <= BeadStroke::rods; ++rod) {
        const bool grows = rod == stroke.rod();  // from the bead that the finger left
        const auto [a, b] = BeadStroke::endsOf[rod];
        // A growing rod starts at the bead last reached, which may be either end; a finished one
        // always starts at its first end.
        const int from = grows ? stroke.bead() : a;
        const Point start = BeadStroke::middleOf(from), way = BeadStroke::middleOf(from == a ? b : a) - start;
        auto& light = *rods[rod];
        light.x = middle.x + start.x * distance, light.y = middle.y + start.y * distance;
        light.rotation = std::atan2(way.y, way.x) * 180 / M_PI;
        light.width = distance * (grows ? stroke.reach() : 1);
        light.alpha = grows || stroke.drawn()[rod];
    }
}

void StairwellPadlock::goDark() {
    turnsUntil = s.clock.now() + fades;
    for (auto* light : beads)
        if (light) light->fadeTo(0, fades);
    for (auto* light : rods)
        if (light) light->fadeTo(0, fades);
}

// --- The three figures

void StairwellPadlock::finishStage() {
    const int done = stage();
    if (done == 3) {
        s.save("stairwellpadlock", "complete");
        returnAfter(2500ms);
        return;
    }
    // From here stage() gives the next number, so the delayed turn uses done to pick its sequence.
    s.save("stairwellpadlock", done + 1);
    const Time rolled = drumStarts + drumTurns + 500ms;
    // 1000 + 2000 + 500 = 3500 ms until the lights fade, and 300 more for the fade: 3800 ms, the
    // same moment that goDark sets again.
    turnsUntil = s.clock.now() + rolled + fades;
    s.after(drumStarts, [this, done] { s.sprite("drum").play(std::to_string(done)); });
    s.play("servo_01", drumStarts + 120ms);
    s.after(rolled, [this] { goDark(); });
}

// Finishes one figure at a time, so a fresh lock needs three calls, each made after the drum has
// come to rest.
void StairwellPadlock::solve() {
    if (waits() || stroke.bead()) return;  // a finger may be at it
    if (stage() < 3) s.lockFor(3700ms);
    finishStage();
}

}  // namespace game
