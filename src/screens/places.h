// All places of the facility. Each is one file: the builders of its screens, and what happens there. A new
// place is a file and a line in places.inc.
#pragma once

#include <optional>
#include <span>

#include "game_screen/game.h"

namespace game {

struct Entry {
    int screen;
    void (*build)(Screen&);
};

// A screen that is nothing but a close-up.
template <class T>
void closeUp(Screen& s) {
    s.open<T>();
}

struct Place {
    std::span<const Entry> screens;
    std::optional<SoundName> ambience = {};  // of every screen that asks for no other
};

#define PLACE(name) Place name();
#include "screens/places.inc"
#undef PLACE

// The builder of a screen; empty while nobody has built it.
Builder builderOf(int screen);

}  // namespace game
