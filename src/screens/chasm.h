// The corridor that a chasm cuts, as it is seen from several screens.
#pragma once

#include "game_screen/screen.h"

namespace game {

// Of the two planks, number 1 leads to the ledge in the chasm's middle, number 2 from there to the far side.
inline bool plankLies(const Screen& s, int place) {
    const std::string laid = "placed_" + std::to_string(place);
    return s.is("woodenplank1", laid) || s.is("woodenplank2", laid);
}
inline void showPlank(Screen& s, int place) {
    s.picture("plank" + std::to_string(place)).when([&s, place] { return plankLies(s, place); });
}

// Beyond: the director's door, the lift and its fuse box.
inline void showFarSide(Screen& s) {
    s.picture("dooropen").when("act1_3_officedoor", "open");
    s.picture("elevatoropen").when("elevatordoor", "open");
    s.picture("fuseboxopen").whenNot("fusebox", "closed");
}

// The boards along it.
inline const Screen::Handler everydayNotes = says("Everyday notes. Not a word about leaving");

}  // namespace game
