/*
 * Takes a hatch from "closed" through "greased" to "open", a state kept in the save under
 * "trainhatch". Tapping and dragging share one measure, pulled, which runs from 0 to 1 and picks
 * the frame of the handle's sheet; whichever brings it to the end calls open().
 */
#include "puzzles/rusted_hatch.h"

#include <cmath>

#include "game_screen/game.h"

namespace game {

static void showMechanism(Screen& s) {
    if (!s.is("gearpuzzle", "solved")) {
        s.picture("unsolved");
        return;
    }
    s.picture("solved");
    if (s.is("gear", "no")) s.picture("gear");
}

RustedHatch::RustedHatch(Screen& screen) : CloseUp(screen) {
    s.background();
    if (s.is("trainhatch", "open")) {
        showMechanism(s);
    } else {
        // One frame for each step of the handle.
        s.sprite("hatch_anim", "scene26_hatch_sheet", {Sequence::range(1, 18, 1500ms, 0)});
        if (s.is("trainhatch", "closed")) s.picture("closed", "scene26_hatch");
    }
    s.hotspot("scene26Ball", says("A ball on the track. Somebody was told to leave it there", 3600ms));
    addHandle();
    s.dropTarget("onHatchTap", [this](Screen&) { tap(); });
}

void RustedHatch::tap() {
    if (s.is("trainhatch", "open"))
        s.go(46);
    else if (s.is("trainhatch", "greased"))
        s.perform(slide());
    else if (s.uses("item_grease"))
        grease();
    else
        s.needs("The rust is making it impossible to open the hatch", 4200ms);
}

// A tap does it as well, from wherever the hatch was left.
Script RustedHatch::slide() {
    s.play("metal_tick_02");
    // Goes on from where a drag left it, 1/17 of the way each 50 ms; from the start that takes
    // about .85 s.
    for (; pulled < 1; pulled += 1 / 17.) {
        s.sprite("hatch_anim").showFrame(int(1 + 17 * pulled));
        co_await 50ms;
        if (s.is("trainhatch", "open")) co_return;  // pulled meanwhile
    }
    open();
}

void RustedHatch::grease() {
    s.save("trainhatch", "greased");
    s.play("slather_gel_01");
    s.remove("closed");
    s.consume();
}

void RustedHatch::addHandle() {
    const Box box = s.placeOf("drag_rect");
    shut = box.middle();
    way = s.placeOf("drag_end").middle() - shut;
    handle = &s.group.add<stage::Rectangle>(box);
    handle->name = "drag_rect";
    worked(*handle, [this](const stage::Touch& touch) {
        if (s.is("trainhatch", "greased")) return pull(touch);
        if (s.is("trainhatch", "closed") && s.isPulled(touch)) tap();  // in vain
    });
}

void RustedHatch::pull(const stage::Touch& touch) {
    if (touch.phase == stage::Touch::began) grabbed = pulled;
    if (touch.phase != stage::Touch::moved) return;

    // Only the part of the finger's movement that runs along the way counts: half the way adds .5,
    // a movement square to it adds nothing. Counting from grabbed lets a second pull go on where
    // the first ended.
    pulled = std::clamp(grabbed + dot(touch.at - touch.start, way) / dot(way, way), 0., 1.);
    // Who has pulled it does not tap it as well when he lets go.
    if (std::abs(pulled - grabbed) > .05) s.game.stage.noTap(touch.finger);
    handle->x = shut.x + pulled * way.x - handle->width / 2;
    handle->y = shut.y + pulled * way.y - handle->height / 2;
    // At .5 this is 9.5 and shows frame 9. From 16/17 of the way it reaches 17, and the hatch
    // opens without waiting for the very end.
    const double frame = 1 + 17 * pulled;
    if (frame >= 17)
        open();
    else
        s.sprite("hatch_anim").showFrame(int(frame));
}

void RustedHatch::open() {
    s.save("trainhatch", "open");
    s.play("MetalDoorHandle2");
    showMechanism(s);
    // The mechanism's pictures were added just now, so the hatch has to come before them to fade
    // away over them.
    s["hatch_anim"].toFront();
    s["hatch_anim"].fadeTo(0, 450ms);
}

}  // namespace game
