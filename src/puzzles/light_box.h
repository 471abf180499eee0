// The box that lights x-ray films from behind. Two hang there from the start; a note tells the order of all
// four, and then their numbers open the basement.
#pragma once

#include <array>

#include "game_screen/close_up.h"

namespace game {

// The middle of a film, from 1, in widths of the box: where it was left, or where it hung at the start.
double filmPlace(const Screen& s, int film);

class LightBox : public CloseUp {
  public:
    explicit LightBox(Screen& screen);
    void saveState() override;

  private:
    void useFilms();
    void hang(int film);

    stage::Group* films;
    std::array<stage::Picture*, 5> hanging{};  // from 1; none before they are put there
};

}  // namespace game
