// The lid of the green key box. It opens when the dial has come through the sliding tiles to the other end.
#pragma once

#include <array>

#include "game_screen/close_up.h"
#include "puzzles/track_board.h"

namespace game {

class GreenKeyBox : public CloseUp {
  public:
    explicit GreenKeyBox(Screen& screen);
    void solve() override;

    bool rests() const override { return CloseUp::rests() || !s.is("greenkeybox", "locked"); }

  private:
    void restore();
    void save();
    void addTile(int tile);
    void addCell(int cell);
    void addDial();
    void slide(int cell);
    void touchDial(const stage::Touch& touch);
    void open(Time goesBackAfter);

    // Between the board's cells and the screen.
    Point seen(Point at) const { return area.at(Point{at.x / TrackBoard::columns, at.y / TrackBoard::rows}); }
    Point cellsOf(Point way) const {
        return {way.x / area.width * TrackBoard::columns, way.y / area.height * TrackBoard::rows};
    }
    Box square(Point middle, double size) const;

    TrackBoard board;
    const Box area;
    std::array<stage::Object*, TrackBoard::loose + 1> tiles{};
    stage::Group* dial = nullptr;
    Point grabbed, last;  // the dial's place when the finger took it; the last touch that moved it
    bool dragged = false;
};

}  // namespace game
