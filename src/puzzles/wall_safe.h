// The safe in the walled hall: six dials of four shapes, which the gaps of the finished jigsaw tell in order.
#pragma once

#include "game_screen/close_up.h"

namespace game {

class WallSafe : public CloseUp {
  public:
    explicit WallSafe(Screen& screen);
    void solve() override;
    // The same dials as they are seen from before the safe.
    static void show(Screen& screen);
    bool isOutOfReach() const override { return s.is("wallsafe", "open"); }

  private:
    void grip(int dial, stage::Object& face);  // a tap or a pull upwards turns it on, one downwards back
    void turn(int dial, int by);
    void set(int dial, int shape);
    void openWhenSet();
};

}  // namespace game
