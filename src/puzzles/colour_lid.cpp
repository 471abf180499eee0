/*
 * Turns touches into moves of the box. A move changes the box and is saved at once, while pictures
 * and lights follow in their own time. Discs go through turnDisc and dials through put, whether a
 * finger or solve moves them, and both end in openIfSolved. Lights that are shown late read the
 * box as it is by then, so quick moves one after another still end in the right picture.
 */
#include "puzzles/colour_lid.h"

#include <algorithm>

#include "memory/texts.h"
#include "puzzles/turning.h"

namespace game {

constexpr std::string_view dialsComeOff =
    N_("The square dials come off. They might belong elsewhere on this box");
constexpr Box reach{.2641, .389, .4927, .0735};  // for the middle of a dial that is dragged

static std::string numbered(std::string_view name, int number) {
    return std::string(name) + std::to_string(number + 1);
}

ColourLid::ColourLid(Screen& screen) : CloseUp(screen), box(savedColourBox(s)), face(s, box) {
    // The face was built before this body runs, so the background has to be sent behind it.
    s.background().toBack();
    s.heardOnWayBack("coloredpuzzlebox", "open", "open_hatch_02");
    for (int slot = 0; slot < ColourBox::dials; ++slot) addSlot(slot);
    for (int disc = 0; disc < ColourBox::discs; ++disc) addDisc(disc);
    for (int dial = 0; dial < ColourBox::dials; ++dial)
        if (box.slotOf[dial]) addGrip(dial);
}

bool ColourLid::isOutOfReach() const { return held || s.is("coloredpuzzlebox", "open"); }

void ColourLid::addSlot(int slot) {
    // The condition is a function because dials move about: a slot takes the found dial only while
    // no other stands in it.
    s.dropTarget(numbered("scene89Place", slot), [this, slot](Screen&) {
         placeFoundDial(slot);
     }).when([this, slot] { return !box.dialIn(slot); });
}

void ColourLid::placeFoundDial(int slot) {
    if (!s.uses("item_puzzledial")) return s.needs("A dial is missing here");
    s.play("PlaceMedium");
    s.consume();
    s.save("coloredpuzzledial", "placed");
    box.put(ColourBox::found, slot);
    s.save(slotOf[ColourBox::found + 1], slot + 1);
    face.addDial(ColourBox::found, slot);
    // Needs the group and the shadow that addDial has just made.
    addGrip(ColourBox::found);
    showLights();
    openIfSolved(0ms);
}

void ColourLid::addDisc(int disc) {
    const auto& picture = *face.discs[disc];
    auto& spot = s.group.add<stage::Circle>(Point{picture.x, picture.y}, .43 * picture.width);
    spot.name = numbered("circle", disc);
    // The hand lives in the handler, as one gesture spans several touches.
    worked(spot, [this, disc, hand = QuarterTurning(spot)](const stage::Touch& touch) mutable {
        const int quarters = hand.follow(touch);
        if (!quarters) return;
        s.play("PuzzlePlanetSlide");
        turnDisc(disc, quarters, 300ms);
        tellOfDials();
    });
    spot.onTap = [] {};  // or it would reach the slot that lies beneath its rim
}

void ColourLid::turnDisc(int disc, int quarters, Time length) {
    // Adding 4 keeps the sum from going below 0: one quarter back from 0 gives 3.
    box.turns[disc] = (box.turns[disc] + quarters + 4) % 4;
    turnShortWay(*face.discs[disc], 90 * box.turns[disc], length);  // it may still turn
    // Turning a disc by hand does not call rest, so this is how solve knows that one is still
    // moving.
    discTurnsUntil[disc] = s.clock.now() + length;
    s.save(turnOf[disc + 1], box.turns[disc] + 1);
    s.after(length * .7, [this] { showLights(); });
    openIfSolved(length);
}

// Nothing shows that the dials can be moved. Whoever taps one is told, and who turns discs in vain.
void ColourLid::tellOfDials() {
    const bool inVain = box.slotOf[ColourBox::found] && box.next().dial;
    // Counts only while the hint is still of use, and a pull over several quarters counts once.
    // Every twelfth such turn brings the remark.
    if (inVain && !knowsDials && ++turns % 12 == 0) s.remark(dialsComeOff);
}

void ColourLid::addGrip(int dial) {
    auto& group = *face.dials[dial].group;
    const double size = face.dials[dial].shadow->width * .5;
    auto& spot = group.add<stage::Rectangle>(Box{-size / 2, -size / 2, size, size});
    spot.name = numbered("dial_", dial);
    turnsOnItsMiddle(spot);
    spot.rotation = 45;
    pushed(group, spot, s.inner.at(reach), [this, dial](const stage::Touch& touch) { drag(dial, touch); });
}

void ColourLid::drag(int dial, const stage::Touch& touch) {
    auto& [group, shadow, lights] = face.dials[dial];
    if (touch.phase == stage::Touch::began) {
        held = dial;
        group->y -= .012 * s.inner.width;  // lifted off, so that a mere tap tells that it can be moved
        shadow->alpha = .75;
        showLights();
    } else if (touch.last()) {
        // Before the lights are shown again, or the panes of this dial would stay dark.
        held.reset();
        s.play("TurnPuzzleElement3Instant");
        const auto away = [&](int slot) { return length(face.middleOf(slot) - Point{group->x, group->y}); };
        const int slot = std::ranges::min({0, 1, 2}, {}, away);
        if (slot == box.slotOf[dial])
            s.remark(dialsComeOff);
        else
            knowsDials = true;
        // Needed after a mere tap as well: the slot stays the same, but the lifted dial has to
        // come down.
        put(dial, slot, 0ms);
    }
}

// Lets a dial go to a slot, and the one that stood there to where it came from.
void ColourLid::put(int dial, int slot, Time slower) {
    // The box comes first, since settle reads the new slots from it. The dial must already have a
    // slot, for that is where the other one is sent.
    const auto other = box.put(dial, slot);
    Time longest = settle(dial, slower);
    if (other) longest = std::max(longest, settle(*other, slower));
    rest(longest);
    s.after(longest, [this] { showLights(); });
    openIfSolved(longest);
}

Time ColourLid::settle(int dial, Time slower) {
    auto& [group, shadow, lights] = face.dials[dial];
    for (auto* light : lights) light->alpha = 0;
    const Point to = face.middleOf(*box.slotOf[dial]);
    // The time grows with the way: a quarter of the screen's width takes 100 + 100 = 200 ms, and
    // 400 ms when solve asks for 200 more.
    const Time takes = slower + 100ms + 400ms * (length(to - Point{group->x, group->y}) / s.inner.width);
    s.save(slotOf[dial + 1], *box.slotOf[dial] + 1);
    shadow->fadeTo(0, takes);
    return group->moveTo(to.x, to.y, takes);
}

void ColourLid::openIfSolved(Time after) {
    if (!box.isSolved()) return;
    // Saved before the last move has ended, which puts the lid out of reach at once.
    s.save("coloredpuzzlebox", "open");
    returnAfter(after + 2500ms);
}

void ColourLid::solve() {
    // One step has to end before the next is chosen. Without the found dial the box can't be
    // solved, so nothing is done until it is placed.
    const bool discMoves = std::ranges::max(discTurnsUntil) > s.clock.now();
    if (rests() || discMoves || !box.slotOf[ColourBox::found]) return;
    const auto [dial, disc] = box.next();
    if (dial) put(*dial, ColourBox::home[*dial], 200ms);
    if (disc) {
        rest(600ms);
        // Brings the disc to 0: from 3 it takes one quarter, (3 + 1 + 4) % 4.
        turnDisc(*disc, 4 - box.turns[*disc], 600ms);
    }
}

}  // namespace game
