// The lock of the blueprint bin: a knob in a track with discs that let it pass along their slot, and turn all
// at once.
#pragma once

#include <array>
#include <optional>

#include "game_screen/close_up.h"
#include "puzzles/loose_piece.h"

namespace game {

// Measured in widths of the lid.
class GateTrack {
  public:
    struct Gate {
        Point at;
        int angle;  // to begin with; at 0 its slot runs up and down, or from the left upwards
        bool corner = false;
    };
    static const std::array<Gate, 8> gates;
    static Point node(int number);  // 1 to 10; the knob has to get from the first to the last

    // Takes the knob along as far as track and gates allow; gives back how often the gates turned.
    int push(Point by);
    void grab() { pending = {}; }
    void letGo();  // over one of its two cups, the knob drops in
    void goToEnd() { at = node(10); }
    Point knob() const { return at; }
    bool isAt(int number) const { return length(at - node(number)) < .01; }
    int quarters = 0;  // by which all gates have turned

  private:
    bool step();
    bool passes(const Gate& gate, Point at, bool upright) const;
    Point at = node(1), pending;  // how far the finger is ahead of it
    int edge = 0, lastSwitch = 0;
};

class BlueprintBin : public CloseUp {
  public:
    explicit BlueprintBin(Screen& screen);
    void solve() override;

  private:
    void touch(const stage::Touch& touch);
    void open();
    void turnGates(int quarters);
    void lift(bool up);
    Point unit() const;  // how much of the stage a width of the lid takes, across and down
    Point onStage(Point onLid) const;

    GateTrack track;
    std::array<stage::Picture*, 8> discs{};
    std::optional<LoosePiece> knob;
};

}  // namespace game
