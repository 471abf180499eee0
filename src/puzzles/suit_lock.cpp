/*
 * Sixteen arrows push eight marks, a shape and a sign in each of four windows, until they match a
 * fixed row. An arrow goes through press() to push(), which slides the pictures and saves the new
 * mark, and then test() compares all eight. Both the close-up and showSuitLock() draw from those
 * saved marks, so the two views agree. A mark's place in the arrays is window * 2 + layer, layer 0
 * lying behind.
 */
#include "puzzles/suit_lock.h"

#include <string>

namespace game {

constexpr int marks = 4;
constexpr int wanted[] = {1, 1, 2, 4, 4, 3, 3, 2};  // behind and in front, window by window

constexpr pendrel::SaveKeys behind{"act2_4_hazmat", "_1"}, inFront{"act2_4_hazmat", "_2"};

// Windows count from 0 in this code but from 1 in the save.
static SaveKey keyOf(int window, int layer) { return (layer ? inFront : behind)[window + 1]; }
static int savedMark(const Screen& s, int window, int layer) {
    return s.savedNumber(keyOf(window, layer), 1, marks);
}

static std::string pictureOf(int layer, int mark) {
    return "scenes/scene329_assets/scene329_symbol" + std::to_string(layer + 1) + "_" + std::to_string(mark);
}

static Box windowOf(Screen& s, int window) { return s.placeOf("window" + std::to_string(window + 1)); }

void showSuitLock(Screen& s) {
    for (int window = 0; window < 4; ++window)
        for (int layer = 0; layer < 2; ++layer) {
            const int mark = savedMark(s, window, layer);
            s.group.add<SeenPicture>(s, pictureOf(layer, mark), windowOf(s, window))
                .when("act2_4_hazmatpuzzle", "unsolved");
        }
}

SuitLock::SuitLock(Screen& screen) : CloseUp(screen) {
    s.background();
    s.heardOnWayBack("act2_4_hazmatpuzzle", "solved", "Metal_Door_Open_4");
    for (int window = 0; window < 4; ++window)
        for (int layer = 0; layer < 2; ++layer) {
            const Box place = windowOf(s, window);
            auto& pane = s.group.add<stage::Group>();
            pane.place(place);
            // Marks slide in and out by a whole window's width or height, so without clipping they
            // would show beside it.
            pane.clips = true;
            panes[window * 2 + layer] = &pane;
            Layer& here = at(window, layer);
            here.shows = savedMark(s, window, layer);
            here.mark =
                &pane.add<stage::Picture>(pictureOf(layer, here.shows), Box{0, 0, place.width, place.height});
        }
    for (int arrow = 0; arrow < 16; ++arrow)
        s.hotspot("button_" + std::to_string(arrow + 1), [this, arrow](Screen&) { press(arrow); });
}

// The arrows of a window: above, right, below, left. The upright ones push the shape, the others the sign.
void SuitLock::press(int arrow) {
    constexpr Point from[] = {{0, 1}, {-1, 0}, {0, -1}, {1, 0}};  // where the next mark comes from
    // Arrow 6, for example, is window 1, way 2, and so layer 0.
    const int window = arrow / 4, way = arrow % 4, layer = way % 2;
    Layer& pushed = at(window, layer);
    if (rests() || pushed.pushes.isDouble(s.clock.now())) return;
    s.play("button_light_01");
    // Three steps on equal one step back and keep the sum from going negative: from mark 1, (0 +
    // 3) % 4 + 1 gives 4.
    const int step = way < 2 ? 1 : marks - 1;
    push(window, layer, (pushed.shows - 1 + step) % marks + 1, from[way]);
    test();
}

void SuitLock::push(int window, int layer, int mark, Point from) {
    constexpr Time slides = 400ms;
    stage::Group& pane = *panes[window * 2 + layer];
    Layer& pushed = at(window, layer);
    auto& old = *pushed.mark;
    auto& next = pane.add<stage::Picture>(pictureOf(layer, mark), Box{0, 0, pane.width, pane.height});
    // The resting place has to be read before the next line shifts the picture out of the window.
    const Point rest{next.x, next.y}, way{from.x * pane.width, from.y * pane.height};
    next.x += way.x, next.y += way.y;
    next.moveTo(rest.x, rest.y, slides);
    old.moveTo(rest.x - way.x, rest.y - way.y, slides);
    old.after(slides, [&old] { old.remove(); });
    // The new mark counts at once, while the slide still runs, so test() need not wait and another
    // push goes on from here.
    pushed.shows = mark, pushed.mark = &next;
    s.save(keyOf(window, layer), mark);
}

void SuitLock::test() {
    for (int i = 0; i < 8; ++i)
        if (layers[i].shows != wanted[i]) return;
    s.save("act2_4_hazmatpuzzle", "solved");
    returnAfter(2500ms);
}

void SuitLock::solve() {
    if (rests()) return;
    // i / 2 and i % 2 undo window * 2 + layer. Marks that are already right stay where they are.
    for (int i = 0; i < 8; ++i)
        if (layers[i].shows != wanted[i]) push(i / 2, i % 2, wanted[i], {0, 1});
    test();
}

}  // namespace game
