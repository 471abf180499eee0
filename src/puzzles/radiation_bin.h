// The lock of the radiation bin: three curved buttons round a fourth, each of which steps through the colours
// of the five strengths of radiation.
#pragma once

#include "game_screen/close_up.h"

namespace game {

// The buttons in the colours they have now, on any screen that has the pictures "button1" to "button4".
void showRadiationButtons(Screen& s);

class RadiationBin : public CloseUp {
  public:
    explicit RadiationBin(Screen& screen);
    void solve() override;
    bool isOutOfReach() const override { return s.is("act2_3_radiobin", "open"); }

  private:
    void press(int button, const stage::Touch& touch);
    void set(int button, int strength);
    void check();
};

}  // namespace game
