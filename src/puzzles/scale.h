// The old machine in the tunnel: seven things are laid on its platform, and two dials tell what they weigh
// together.
#pragma once

#include "game_screen/close_up.h"

namespace game {

struct Weighed {
    SaveKey key;  // "placed" while it lies on the platform; its pictures bear this name
    int weight;   // in hundredths of a kilogram
};
// The dials count the empty platform as 25. What they show with all seven things, 85.16, opens the sliding
// door.
inline constexpr int emptyPlatform = 2500;
inline constexpr Weighed weighed[] = {
    {"lugwrench", 185}, {"rim", 2140}, {"pipe1", 512}, {"pipe2", 637},
    {"pipe3", 490},     {"fan", 725},  {"gear", 1327},
};
int weightOnScale(const Screen& s);
constexpr int weightOfAll() {
    int sum = 0;
    for (const auto& thing : weighed) sum += thing.weight;
    return sum;
}
void showWeight(Screen& s);  // on both dials, near or far

// The red pipe, whole and in pieces. Each of its three parts is a bit; neighbours on the platform lie joined.
struct PipePiece {
    std::string_view id;
    Item item;
    int parts;
    // Whether it is one of the pieces that these parts make when they lie together.
    constexpr bool isIn(int lying) const {
        const int neighbours = (parts << 1 | parts >> 1) & ~parts;
        return (lying & parts) == parts && !(lying & neighbours);
    }
};
inline constexpr PipePiece pipePieces[] = {
    {"pipe1", "item_pipe1", 0b001}, {"pipe2", "item_pipe2", 0b010}, {"pipe3", "item_pipe3", 0b100},
    {"pipe4", "item_pipe4", 0b011}, {"pipe5", "item_pipe5", 0b110}, {"pipe6", "item_pipe6", 0b111},
};
int pipeOnScale(const Screen& s);  // its parts

// How far both needles are turned, in degrees clockwise from straight up.
struct Reading {
    constexpr explicit Reading(int weight)
        : whole(20 + weight / 100 * 320. / 60), hundredths(weight % 100 * 3.6) {}
    double whole, hundredths;
};

class ScalePlatform : public CloseUp {
  public:
    explicit ScalePlatform(Screen& screen);

  private:
    struct Thing;
    bool touch(const Thing& thing);
    bool touchPipe();
    void lay(const PipePiece& piece);
    void lift(const PipePiece& piece);
    void changed(Time length);  // one tap is never to lift what it has just laid
};

class WeightDials : public CloseUp {
  public:
    explicit WeightDials(Screen& screen);
};

}  // namespace game
