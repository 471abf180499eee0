// All places of the facility. Each is one file: the builders of its screens, and what happens there. A new
// place is a file and a line in places.inc.
#pragma once

#include <span>

#include "game_screen/game.h"

namespace game {

struct Place {
    int screen;
    void (*build)(Screen&);
};

#define PLACE(name) std::span<const Place> name();
#include "screens/places.inc"
#undef PLACE

// The builder of a screen; empty while nobody has built it.
Builder builderOf(int screen);

}  // namespace game
