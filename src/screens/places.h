// All places of the facility. Each is one file: the builders of its screens, and what happens there.
#pragma once

#include <span>

#include "game_screen/game.h"

namespace game {

struct Place {
    int screen;
    void (*build)(Screen&);
};

// Act 1
std::span<const Place> outside();       // the car and the way in
std::span<const Place> tunnel();        // the dark passage and the fork
std::span<const Place> scale();         // the machine that weighs things
std::span<const Place> platform();      // the entrance, the boxes and the sliding door
std::span<const Place> truck();         // the utility truck beside the train
std::span<const Place> trainRoom();     // the air duct, the side door and the hatch below
std::span<const Place> floodedRooms();  // behind the side door
std::span<const Place> cabin();
std::span<const Place> corridor();  // behind the sliding door

// The builder of a screen; empty while nobody has built it.
Builder builderOf(int screen);

}  // namespace game
