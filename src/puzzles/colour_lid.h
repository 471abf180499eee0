// The lid of the colour box, worked by hand: a tap or a pull turns a disc, a drag moves a dial to another
// slot. A third dial has to be found first.
#pragma once

#include "game_screen/close_up.h"
#include "puzzles/colour_face.h"

namespace game {

class ColourLid : public CloseUp {
  public:
    explicit ColourLid(Screen& screen);
    void solve() override;  // one step at a time
    bool isOutOfReach() const override;

  private:
    void addSlot(int slot);
    void addDisc(int disc);
    void addGrip(int dial);
    void placeFoundDial(int slot);
    void turnDisc(int disc, int quarters, Time length);
    void drag(int dial, const stage::Touch& touch);
    void tellOfDials();
    void put(int dial, int slot, Time slower);
    Time settle(int dial, Time slower);
    void showLights() { face.showLights(box, held); }
    void openIfSolved(Time after);

    ColourBox box;
    ColourFace face;
    std::array<Time, ColourBox::discs> discTurnsUntil{};
    std::optional<int> held;  // the dial under the finger
    int turns = 0;            // of discs, while the dials stand wrong
    bool knowsDials = false;  // that they can be moved
};

}  // namespace game
