// The panel in pipe control: three columns of four buttons. In each column at most one is pushed in. What is
// in a pipe has a danger, a strength and a colour; push these, and the pipe is shut.
#pragma once

#include <array>
#include <string_view>

#include "game_screen/close_up.h"
#include "stage/hand.h"

namespace game {

namespace shutoff {
inline constexpr int columns = 3, rows = 4;
inline constexpr pendrel::SaveKeys column = "act2_4_pipeshutoffcol";  // its pushed row, or 0

// Which pipe is shut: "1" the chlorine, "2" the propane, "0" neither.
constexpr std::string_view shutPipe(const std::array<int, columns>& pushed) {
    if (pushed == std::array{1, 4, 1}) return "1";
    if (pushed == std::array{3, 1, 3}) return "2";
    return "0";
}
}  // namespace shutoff

class PipeShutoff : public CloseUp {
  public:
    explicit PipeShutoff(Screen& screen);

  private:
    void press(int row, int column);
    void show(int column, Time length, double glow = 1);
    Script answer();  // to a right setting: the steam dies down, and the buttons blink

    stage::Clicks clicks[shutoff::rows + 1][shutoff::columns + 1];
};

}  // namespace game
