// The lock of the suit locker: in each of four windows a sign lies in front of a shape, and both are pushed
// on.
#pragma once

#include <array>

#include "game_screen/close_up.h"
#include "stage/hand.h"

namespace game {

// The marks in the lock's windows, for any screen that knows where "window1" to "window4" are.
void showSuitLock(Screen& s);

class SuitLock : public CloseUp {
  public:
    explicit SuitLock(Screen& screen);
    void solve() override;
    bool isOutOfReach() const override { return s.is("act2_4_hazmatpuzzle", "solved"); }

  private:
    struct Layer {
        int shows = 1;
        stage::Object* mark = nullptr;
        stage::Clicks pushes = stage::Clicks(stage::tremble);
    };
    Layer& at(int window, int layer) { return layers[window * 2 + layer]; }
    void press(int arrow);
    void push(int window, int layer, int mark, Point from);
    void test();
    std::array<stage::Group*, 8> panes;  // behind and in front, window by window
    std::array<Layer, 8> layers;
};

}  // namespace game
