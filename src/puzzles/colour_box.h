// Eight discs of four colours, and between them three dials whose panes light up beside their own colour.
#pragma once

#include <array>
#include <optional>
#include <string_view>

namespace game {

// Discs stand in two rows of four, slots for dials between them. All are counted from 0; so are the
// quarters of discs and dials, clockwise from the upper left one.
class ColourBox {
  public:
    static constexpr int discs = 8, dials = 3;
    static constexpr int found = 2;  // this dial has to be found; the others lie in the box from the start
    static constexpr std::array<std::string_view, dials> panes{"rbyg", "gbyr", "byrg"};

    std::array<int, discs> turns{};                  // quarter turns, clockwise
    std::array<std::optional<int>, dials> slotOf{};  // nothing for a dial that is still to be found

    // Puts a dial into a slot. One that stands there takes its place and is given back.
    std::optional<int> put(int dial, int slot);
    std::optional<int> dialIn(int slot) const;

    char colour(int disc, int quarter) const;  // what is seen there, as the disc stands
    bool shines(int dial, int pane) const;
    bool isSolved() const;  // all panes shine, which only one arrangement does

    // What to set right next: a dial, each at its turn, and then a disc.
    struct Step {
        std::optional<int> dial, disc;
    };
    Step next() const;
    static constexpr std::array<int, dials> home{1, 2, 0};
};

}  // namespace game
