// The films that tell the story on, and what the game does around them.
#pragma once

#include <functional>
#include <string>

#include "game_screen/game.h"
#include "stage/film.h"

namespace game {

struct Cinematic {
    std::string_view film;
    Time darkens, starts;  // after the player has set it off
    int next = 0;          // the screen that the player finds himself on; 0: the story is over
    Time rests{0};         // in the dark, when the film has ended
};
inline constexpr Cinematic calamity{"cin_calamity", 250ms, 1500ms, 386, 1000ms};
inline constexpr Cinematic bridgeFall{"cin_bridge_fall", 2500ms, 3500ms, 391, 2000ms};
inline constexpr Cinematic finale{"cin_final", 2500ms, 3500ms};  // leads to the credits and home

// The player can do nothing until it is over.
void play(Game& game, const Cinematic& cinematic);

// The last film, the credits and the way home, without a screen before them.
void showFinale(Game& game);

// Shows a film above everything. `then` follows once, whether it ran to its end or failed, with the reason.
stage::Film& showFilm(Game& game, std::string_view film, std::function<void(const std::string& error)> then);

// White words in the dark. Gives back how long they last.
Time showTitle(Game& game, std::string_view english, Time appears, Time stays, Time vanishes);

}  // namespace game
