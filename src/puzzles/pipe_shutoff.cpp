/*
 * Keeps the pushed row of each column in the saved game and draws the buttons from there. press()
 * saves the new row, lets show() fade the column to match, and passes the three rows to
 * shutPipe(). A setting that shuts a pipe is answered with a remark, a sound and blinking buttons.
 */
#include "puzzles/pipe_shutoff.h"

namespace game {

using namespace shutoff;

static int pushedRow(const Screen& s, int column) { return s.savedNumber(shutoff::column[column], 0, rows); }

static std::string buttonAt(int row, int column) {
    // Counted row by row from 1: row 2, column 3 is button 6.
    return "button_" + std::to_string((row - 1) * columns + column);
}

PipeShutoff::PipeShutoff(Screen& screen) : CloseUp(screen) {
    s.background();
    for (int row = 1; row <= rows; ++row)
        for (int column = 1; column <= columns; ++column) {
            const std::string button = buttonAt(row, column);
            s.picture(button + "_pushed", "scene327_" + button + "_pushed").alpha = 0;
            s.hotspot(button, [this, row, column](Screen&) { press(row, column); });
        }
    for (int column = 1; column <= columns; ++column) show(column, 10ms);
}

void PipeShutoff::press(int row, int column) {
    if (clicks[row][column].isDouble(s.clock.now())) return;

    // Pressing the pushed button releases it; another row replaces the old one, as a column has
    // one saved number.
    const bool comesOut = pushedRow(s, column) == row;
    s.save(shutoff::column[column], comesOut ? 0 : row);
    s.play(comesOut ? SoundName("PressWoodButton") : SoundName("PressBigButton"));
    show(column, 250ms);

    std::array<int, columns> pushed;
    for (int i = 0; i < columns; ++i) pushed[i] = pushedRow(s, i + 1);
    const auto shut = shutPipe(pushed);
    // Saved for "0" too, so a press that spoils a right setting also takes back its result.
    s.save("act2_4_pipeshutoff", shut);
    if (shut == "0") return;
    s.run(answer());
    if (shut == "1")
        s.remark("That's the chlorine. Somewhere its hissing dies down", 3900ms);
    else
        s.remark("That's the propane. Somewhere its hissing dies down", 3900ms);
}

Script PipeShutoff::answer() {
    s.play("SteamPowerDown", 250ms);
    co_await 300ms;
    // Ends at 1, the glow of a pushed button at rest.
    for (const double glow : {.2, 1., .2, 1.}) {
        for (int i = 1; i <= columns; ++i) show(i, 160ms, glow);
        co_await 200ms;
    }
}

void PipeShutoff::show(int column, Time length, double glow) {
    const int pushed = pushedRow(s, column);
    for (int row = 1; row <= rows; ++row)
        s[buttonAt(row, column) + "_pushed"].fadeTo(row == pushed ? glow : 0, length);
}

}  // namespace game
