// The children's eight lockers, four above four. The poster in the office shows which of them stand open.
#pragma once

#include "game_screen/close_up.h"

namespace game {

class LockerRow : public CloseUp {
  public:
    explicit LockerRow(Screen& screen);
    void solve() override;

  private:
    void tapBody(int locker);
    void turn(int locker, std::string_view state);
    void check();
    void praise();
};

}  // namespace game
