/*
 * Draws the lid from a ColourBox, which it reads but does not change. The constructor sets up
 * lamps, discs and those dials that have a slot; a dial found later comes in through addDial. The
 * panes of a new dial are dark, so showLights has to follow, as it has to after a change of the
 * box.
 */
#include "puzzles/colour_face.h"

#include "puzzles/turning.h"

namespace game {

ColourBox savedColourBox(const Screen& s) {
    ColourBox box;
    for (int disc = 0; disc < ColourBox::discs; ++disc)
        box.turns[disc] = s.savedNumber(turnOf[disc + 1], 1, 4) - 1;
    for (int dial = 0; dial < ColourBox::dials; ++dial) {
        // Without a slot it gets no picture, and none of its panes can shine.
        if (dial == ColourBox::found && !s.is("coloredpuzzledial", "placed")) continue;
        // Dials saved in the same slot are parted: 1, 1 and 1 become slots 0, 1 and 2. There are
        // as many slots as dials, so the search ends.
        int slot = s.savedNumber(slotOf[dial + 1], 1, ColourBox::dials) - 1;
        while (box.dialIn(slot)) slot = (slot + 1) % ColourBox::dials;
        box.slotOf[dial] = slot;
    }
    return box;
}

ColourFace::ColourFace(Screen& screen, const ColourBox& box) : s(screen) {
    for (int i = 0; i < 4; ++i)
        corners[i].lamp =
            &s.group.add<stage::Picture>(file("outer_" + std::string(corners[i].name)), placeOf("_outer", i));
    for (int disc = 0; disc < ColourBox::discs; ++disc) {
        discs[disc] =
            &s.group.add<stage::Picture>(file("disc" + std::to_string(disc + 1)), placeOf("_disc", disc));
        turnsOnItsMiddle(*discs[disc]);
        discs[disc]->rotation = 90 * box.turns[disc];
    }
    for (int dial = 0; dial < ColourBox::dials; ++dial)
        if (box.slotOf[dial]) addDial(dial, *box.slotOf[dial]);
    showLights(box);
}

// Its parts are painted once, for the close-up.
std::string ColourFace::file(const std::string& part) const {
    return s.file((s.number == 89 ? "" : "scene89_assets/") + ("scene89_" + part));
}

// Each screen has places of its own: disc 0 on screen 89 lies at "scene89_disc1".
Box ColourFace::placeOf(std::string_view kind, int number) const {
    return s.placeOf("scene" + std::to_string(s.number) + std::string(kind) + std::to_string(number + 1));
}

Point ColourFace::middleOf(int slot) const { return placeOf("_dial", slot).middle(); }

void ColourFace::addDial(int dial, int slot) {
    auto& [group, shadow, lights] = dials[dial];
    const Box place = placeOf("_dial", slot);
    // Centred on the group's origin, so that moving the group carries all parts and the glows turn
    // about the dial's middle.
    const Box frame{-place.width / 2, -place.height / 2, place.width, place.height};
    group = &s.group.add<stage::Group>();
    group->x = place.middle().x, group->y = place.middle().y;
    shadow = &group->add<stage::Picture>(file("shadow"), frame);
    shadow->alpha = 0;
    group->add<stage::Picture>(file("dial" + std::to_string(dial + 1)), frame);
    for (int pane = 0; pane < 4; ++pane) {
        lights[pane] =
            &group->add<stage::Picture>(file(std::string("glow_") + ColourBox::panes[dial][pane]), frame);
        turnsOnItsMiddle(*lights[pane]);
        // One picture for each colour serves all four panes: pane 2 gets it turned by 180 degrees.
        lights[pane]->rotation = 90 * pane;
        lights[pane]->alpha = 0;
    }
}

void ColourFace::showLights(const ColourBox& box, std::optional<int> held) {
    for (int dial = 0; dial < ColourBox::dials; ++dial)
        if (dials[dial].group)
            for (int pane = 0; pane < 4; ++pane)
                dials[dial].lights[pane]->fadeTo(dial != held && box.shines(dial, pane), 80ms);
    // A lamp is matched by the first letter of its name, such as the 'r' of red. isSolved does not
    // ask for the corners.
    for (const Corner& corner : corners)
        corner.lamp->alpha = box.colour(corner.disc, corner.quarter) == corner.name[0];
}

}  // namespace game
