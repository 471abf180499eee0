// The lid of the green key box. It opens when the dial has come through the sliding tiles to the other end.
#pragma once

#include <array>

#include "game_screen/close_up.h"
#include "puzzles/track_board.h"

namespace game {

// Tiles and dial as they were left, laid on any picture that shows the lid from the front: on its box
// "board".
class KeyBoxLid {
  public:
    explicit KeyBoxLid(Screen& screen);
    void show(double light = 1);  // less than 1 in a dim room: the dark board is seen through the tiles
    void save();

    // Between the board's cells and the screen.
    Point seen(Point at) const { return area.at(Point{at.x / TrackBoard::columns, at.y / TrackBoard::rows}); }
    Point cellsOf(Point way) const {
        return {way.x / area.width * TrackBoard::columns, way.y / area.height * TrackBoard::rows};
    }
    Box square(Point middle, double size) const;
    Box boxOf(int tile) const;

    TrackBoard board;
    const Box area;
    std::array<stage::Object*, TrackBoard::loose + 1> tiles{};
    stage::Group* dial = nullptr;

  private:
    Screen& s;
    const Box closeUp;  // the board in the close-up, whose measures the dial's place is saved in
};

class GreenKeyBox : public CloseUp {
  public:
    explicit GreenKeyBox(Screen& screen);
    void solve() override;

    bool isOutOfReach() const override { return !s.is("greenkeybox", "locked"); }

  private:
    void addCell(int cell);
    void addGrip();
    bool slide(int cell, Point pull = {});  // whether its tile had room
    Script wobble();
    void remarkAtStart();
    void touchDial(const stage::Touch& touch);
    void open(Time goesBackAfter);

    KeyBoxLid lid;
    Point grip;        // from the dial's middle to the finger
    TrackBoard found;  // when the finger came to the dial
    bool dragged = false;
};

}  // namespace game
