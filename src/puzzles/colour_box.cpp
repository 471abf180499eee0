/*
 * Keeps the turns of the discs and the slots of the dials, and works out colours and lit panes
 * from them whenever they are asked for. The end of the puzzle is judged by light, the next step
 * by home slots and unturned discs.
 */
#include "puzzles/colour_box.h"

#include <algorithm>

namespace game {

constexpr std::array<std::string_view, ColourBox::discs> painted{"rgbr", "rbry", "yrgb", "ggrb",
                                                                 "ygry", "rgyg", "yrgb", "ybbr"};

std::optional<int> ColourBox::put(int dial, int slot) {
    const auto other = dialIn(slot);
    if (other == dial) return {};
    // While slotOf[dial] still holds the old slot. If that dial had none, the other would be left
    // without one.
    if (other) slotOf[*other] = slotOf[dial];
    slotOf[dial] = slot;
    return other;
}

std::optional<int> ColourBox::dialIn(int slot) const {
    const auto found = std::ranges::find(slotOf, slot);
    if (found == slotOf.end()) return {};
    return int(found - slotOf.begin());
}

// Adding 4 keeps the index from going below 0: quarter 0 of a disc turned once reads letter 3.
char ColourBox::colour(int disc, int quarter) const { return painted[disc][(quarter - turns[disc] + 4) % 4]; }

bool ColourBox::shines(int dial, int pane) const {
    if (!slotOf[dial]) return false;
    constexpr int around[] = {0, 1, 5, 4};  // the discs round the first slot, clockwise
    // In slot 1, pane 0 looks at quarter 2 of disc 1: unturned, that is the 'r' of "rbry", as dial
    // 0 wants.
    const int disc = *slotOf[dial] + around[pane], facing = (pane + 2) % 4;
    return colour(disc, facing) == panes[dial][pane];
}

bool ColourBox::isSolved() const {
    for (int dial = 0; dial < dials; ++dial)
        for (int pane = 0; pane < 4; ++pane)
            if (!shines(dial, pane)) return false;
    return true;
}

ColourBox::Step ColourBox::next() const {
    for (int dial = 0; dial < dials; ++dial)
        if (slotOf[dial] && slotOf[dial] != home[dial]) return {.dial = dial, .disc = {}};
    const auto turned = std::ranges::find_if(turns, [](int turn) { return turn != 0; });
    if (turned == turns.end()) return {};
    return {.dial = {}, .disc = int(turned - turns.begin())};
}

}  // namespace game
