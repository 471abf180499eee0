// How the colour box looks on every screen that shows its lid: discs, dials and lights as the player left
// them.
#pragma once

#include "game_screen/screen.h"
#include "puzzles/colour_box.h"

namespace game {

// What is saved of discs and dials. All is counted from 1.
inline constexpr pendrel::SaveKeys turnOf = "coloredcircle", slotOf = "coloreddial";
ColourBox savedColourBox(const Screen& s);

class ColourFace {
  public:
    ColourFace(Screen& screen, const ColourBox& box);
    void addDial(int dial, int slot);
    // Panes and corners that are right; none of a dial that a finger holds.
    void showLights(const ColourBox& box, std::optional<int> held = {});
    Point middleOf(int slot) const;

    std::array<stage::Object*, ColourBox::discs> discs;
    struct Dial {
        stage::Group* group = nullptr;
        stage::Object* shadow = nullptr;
        std::array<stage::Object*, 4> lights{};
    };
    std::array<Dial, ColourBox::dials> dials;

  private:
    // A lamp that shines when the disc beside it turns its colour to it.
    struct Corner {
        std::string_view name;
        int disc, quarter;
        stage::Object* lamp = nullptr;
    };
    std::array<Corner, 4> corners{{{"red", 0, 0}, {"green", 3, 1}, {"yellow", 4, 3}, {"blue", 7, 2}}};
    std::string file(const std::string& part) const;
    Box placeOf(std::string_view kind, int number) const;
    Screen& s;
};

}  // namespace game
