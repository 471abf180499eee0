// The nine dials that tell the dumbwaiter where to come: discs, filled by quarters. On the floor below, the
// same panel still stands as it has to.
#pragma once

#include "game_screen/close_up.h"

namespace game {

class DumbwaiterDials : public CloseUp {
  public:
    explicit DumbwaiterDials(Screen& screen);
    void solve() override;
    // The same dials as they are seen from afar.
    static void show(Screen& screen, std::function<bool()> condition);

  private:
    void push(int dial);
    void shineWhenSet();
    void praise();
    std::array<stage::Picture*, 10> faces{};  // from 1
};

}  // namespace game
