// The lock of the fire cabinet: eight columns of lamps, one lit in each.
#pragma once

#include <array>
#include <vector>

#include "game_screen/close_up.h"

namespace game {

// The lit lamps as any screen sees them that knows where the corners of "firelamps" are; dark once it is
// open.
void showFireLamps(Screen& s);

class FireCabinet : public CloseUp {
  public:
    explicit FireCabinet(Screen& screen);
    void solve() override;
    bool isOutOfReach() const override { return s.is("firecabinet", "open"); }

    static constexpr int size = 8;

  private:
    void tap(int column, int row);
    void light(int column, int row);
    std::array<std::vector<stage::Object*>, size> lamps;  // by column, from above
    std::array<Time, size> fadesUntil{};
};

}  // namespace game
