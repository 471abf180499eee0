/*
 * Runs the projector's slide tray from three saved things: whether the projector is on, whether
 * the tray is up, and which slide is placed. show() builds the tray's picture from them,
 * moveTray() slides it and fades the curtain's picture, and changeSlide() puts in, swaps or takes
 * out a slide while the tray is up. A slide is projected when the projector is on and the tray is
 * down.
 */
#include "puzzles/projector_tray.h"

#include <cmath>

#include "stage/hand.h"

namespace game {

constexpr pendrel::SaveKeys slideKeys = "projslide";
static Item itemOf(int slide) {
    constexpr Item items[] = {"item_projslide1", "item_projslide2", "item_projslide3"};
    return items[slide - 1];
}

std::string colourOfSlide(int slide) {
    constexpr const char* colours[] = {"empty", "blue", "green", "yellow"};
    return colours[slide];
}

int slideInTray(const Screen& s) {
    for (int slide : {1, 2, 3})
        if (s.is(slideKeys[slide], "placed")) return slide;
    return 0;
}

int projectedSlide(const Screen& s) {
    return s.is("projector", "on") && s.is("projector_tray", "down") ? slideInTray(s) : 0;
}

void lookThroughWindow(Screen& s) {
    if (!s.is("projector", "on"))
        return s.remark("The window looks out on the auditorium. The screen's blank", 3900ms);
    s.save("scene196fromscene", s.number);
    s.go(196);
}

static bool isUp(const Screen& s) { return s.is("projector_tray", "up"); }

// How far the tray comes out of its slot.
static double rise(const Screen& s) { return s.placeOf("lowered").top - s.placeOf("raised").top; }

ProjectorTray::ProjectorTray(Screen& screen) : CloseUp(screen) {
    s.background("scene194_off");
    s.background("scene194_on").when("projector", "on");
    // The comparison gives an alpha of 1 for the projected slide and 0 for the others; when none
    // is projected, the three are hidden.
    for (int slide : {1, 2, 3})
        s.picture("curtain_" + colourOfSlide(slide)).alpha = projectedSlide(s) == slide;
    slot = &s.group.add<stage::Group>();
    slot->place(s.placeOf("slot"));
    slot->clips = true;
    show();

    s.hotspot("scene194to196", lookThroughWindow);
    Hotspot& tray = s.dropTarget("tray", [this](Screen&) { return changeSlide(); });
    Hotspot& raised = s.hotspot("raised", [this](Screen&) { return moveTray(false); });
    Hotspot& lowered = s.hotspot("lowered", [this](Screen&) { return moveTray(true); });
    // The same three areas take taps through the actions above and pulls through this.
    for (Hotspot* part : {&tray, &raised, &lowered})
        worked(*part->area, [this](const stage::Touch& touch) {
            // y grows downwards, so a pull up is negative. Movements within stage::slip don't
            // count as pulls.
            const double pulled = touch.at.y - touch.start.y;
            if (touch.last() && std::abs(pulled) > stage::slip) moveTray(pulled < 0);
        });
    s.thing("suctioncups", "suctioncups", "item_suctioncups", "PickUpGeneral", "A couple of suction cups",
            3900ms);
}

void ProjectorTray::show() {
    // The old picture goes first, so that find("tray") meets the new one.
    if (auto* old = slot->find("tray")) old->remove();
    const std::string name = "scene194_tray_" + colourOfSlide(slideInTray(s));
    // Layout places count from the screen, the children of the slot from its corner.
    const Box place = s.placeOf(name), frame = slot->box();
    auto& tray = slot->add<stage::Picture>(
        s.file(name), Box{place.left - frame.left, place.top - frame.top, place.width, place.height});
    tray.name = "tray";
    // The layout has the tray raised; lowered, it lies further down by the rise and is clipped by
    // the slot.
    if (!isUp(s)) tray.y += rise(s);
}

// By a tap on the handle on its top, or a pull. A player with a slide in hand means the tray itself.
bool ProjectorTray::moveTray(bool up) {
    if (s.usesItem() || up == isUp(s)) return false;
    // The move below is relative to the tray's present y, so a second one begun half-way would end
    // in the wrong place. The rest of 520 ms outlasts the movement of 500 ms.
    if (rests()) return true;
    s.save("projector_tray", up ? "up" : "down");
    rest(520ms);
    auto& tray = *slot->find("tray");
    tray.moveTo(tray.x, tray.y + (up ? -rise(s) : rise(s)), 500ms, Ease::inOutQuad);
    if (up)
        s.play("MoveSlideBoxShort1", 200ms);
    else
        s.play("MoveSlideBoxShort2", 300ms);
    // Nothing changes on the curtain with an empty tray or the projector off.
    if (const int slide = slideInTray(s); slide && s.is("projector", "on"))
        s["curtain_" + colourOfSlide(slide)].fadeTo(up ? 0 : 1, 370ms);
    return true;
}

static bool usesSlide(const Screen& s) { return s.uses(itemOf(1)) || s.uses(itemOf(2)) || s.uses(itemOf(3)); }

// Puts in the slide in hand, or else takes out the one that is there.
bool ProjectorTray::changeSlide() {
    if (rests()) return false;
    if (!isUp(s)) {
        // With the tray down, a tap without a slide in hand is left unhandled.
        if (!usesSlide(s)) return false;
        s.remark("I'll have to pull the holder up first", 3000ms);
        return true;
    }
    // Read before the new slide is saved, since for a moment both are placed. With blue in the
    // tray and yellow in hand, old is 1, slide 3 is placed, and then slide 1 is taken out.
    const int old = slideInTray(s);
    SoundName sound = "PickUpCard";
    for (int slide : {1, 2, 3})
        if (s.uses(itemOf(slide))) {
            s.consume();
            s.save(slideKeys[slide], "placed");
            if (s.is("projector", "on")) s.seen("act2_2_projslideseen");
            sound = "place_wood";
            rest(200ms);
        }
    if (old) s.take(slideKeys[old], itemOf(old));
    // Silent when the tray was empty and still is.
    if (old || slideInTray(s)) s.play(sound);
    show();
    return true;
}

}  // namespace game
