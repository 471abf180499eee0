// A stroke over seven beads and the twelve rods between them: the pattern of the stairwell's padlock.
#pragma once

#include <bitset>

#include "stage/geometry.h"

namespace game {

// Bead 1 stands at the top, the others clockwise round it to 6, and 7 in the middle, which is the origin. Any
// two neighbours are 1 apart.
class BeadStroke {
  public:
    static constexpr int beads = 7, rods = 12;
    using Rods = std::bitset<rods + 1>;
    struct Ends {
        int from, to;
    };
    static constexpr Ends endsOf[rods + 1] = {{},     {1, 7}, {2, 7}, {3, 7}, {4, 7}, {5, 7}, {6, 7},
                                              {1, 2}, {2, 3}, {3, 4}, {4, 5}, {5, 6}, {6, 1}};
    static stage::Point middleOf(int bead);
    // What the toy in that bag looks like, from 1 to 3. Each can be drawn in one stroke.
    static Rods figureOf(int bag);

    // Follows the finger from bead to bead, along rods that are not drawn yet. True when it reaches one.
    bool moveTo(stage::Point finger);

    int bead() const { return last; }      // the last one that was reached; 0 before the first
    int rod() const { return along; }      // the one that is being drawn, 0 at a bead
    double reach() const { return part; }  // how far that one is drawn, from 0 to 1
    const Rods& drawn() const { return done; }
    bool draws(int bag) const { return (done & figureOf(bag)) == figureOf(bag); }

  private:
    void growTo(stage::Point finger);

    int last = 0, along = 0;
    int touched = 0;  // the last bead that the finger came to, even where no free rod led
    double part = 0;
    Rods done;
};

}  // namespace game
