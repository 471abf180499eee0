/*
 * Draws eight columns of lamps and opens the cabinet once the lit rows match `wanted`. The saved
 * rows are the record of what is lit: showFireLamps() draws from them on other screens, and
 * light() saves one and reads back all eight. Columns and rows count from 1 in keys and calls, but
 * from 0 in `wanted`, `lamps` and `fadesUntil`.
 */
#include "puzzles/fire_cabinet.h"

#include <string>

namespace game {

constexpr pendrel::SaveKeys rowKeys = "firecabinet_";  // the lit row of each column
constexpr int size = FireCabinet::size, wanted[size] = {4, 5, 7, 5, 1, 2, 7, 8};

// Where a lamp is seen, of which the field may be seen aslant.
static Point middleOf(const Screen& s, int column, int row) {
    return s.inner.at(s.layout["firelamps"].at({(column - .5) / size, (row - .5) / size}));
}

static int litRow(const Screen& s, int column) { return s.savedNumber(rowKeys[column], 1, size); }

static SeenPicture& addLamp(Screen& s, int column, int row) {
    const Point at = middleOf(s, column, row);
    // As wide as the step to the next row, so lamps shrink with the field. For row 8 this asks for
    // a point beyond the field, at 8.5 / 8.
    const double wide = length(middleOf(s, column, row + 1) - at);
    return s.group.add<SeenPicture>(s, "scenes/fire_lamp", Box{at.x - wide / 2, at.y - wide / 2, wide, wide});
}

void showFireLamps(Screen& s) {
    for (int column = 1; column <= size; ++column)
        addLamp(s, column, litRow(s, column)).whenNot("firecabinet", "open");
}

FireCabinet::FireCabinet(Screen& screen) : CloseUp(screen) {
    s.background();
    s.heardOnWayBack("firecabinet", "open", "open_hatch_01");
    // With the rows outside, push_back() fills each column from above, as light() expects. Row 2,
    // column 3 becomes "button_11".
    for (int row = 1; row <= size; ++row)
        for (int column = 1; column <= size; ++column) {
            auto& lamp = addLamp(s, column, row);
            lamp.name = "button_" + std::to_string((row - 1) * size + column);
            lamp.alpha = litRow(s, column) == row;
            tapped(lamp, [this, column, row] { tap(column, row); });
            lamps[column - 1].push_back(&lamp);
        }
    s.hotspot("scene225Lever", says("Not opening, it must be electronically locked"));
}

void FireCabinet::tap(int column, int row) {
    s.play("button_light_01");
    // During its column's fade a tap is heard but changes nothing; the other columns don't wait.
    if (s.clock.now() >= fadesUntil[column - 1]) light(column, row);
}

void FireCabinet::light(int column, int row) {
    constexpr Time fades = 250ms;
    fadesUntil[column - 1] = s.clock.now() + fades;
    for (int other = 1; other <= size; ++other) lamps[column - 1][other - 1]->fadeTo(other == row, fades);
    // Saved before the test below, which reads the keys.
    s.save(rowKeys[column], row);
    for (int i = 0; i < size; ++i)
        if (litRow(s, i + 1) != wanted[i]) return;
    s.save("firecabinet", "open");
    returnAfter(2500ms);
}

void FireCabinet::solve() {
    for (int column = 1; column <= size && !rests(); ++column) light(column, wanted[column - 1]);
}

}  // namespace game
