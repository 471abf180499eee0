// The map in the great laboratory, and two sheets of cellophane that show a figure on it when both lie right.
#pragma once

#include <array>
#include <map>
#include <optional>

#include "game_screen/close_up.h"
#include "puzzles/loose_piece.h"

namespace game {

struct SheetPlace {
    Point at;  // of its middle, in fractions of the map
    double turn;

    bool isHome(int sheet) const;  // sheets 0 and 1; whole turns don't count
};

SheetPlace savedPlace(const Screen& s, int sheet);

// The fingers on one sheet: they push it, and two or more turn it.
class Fingers {
  public:
    struct Move {
        Point by;
        double turn = 0;
    };
    void put(int finger, Point at) { fingers[finger] = at; }
    Move move(int finger, Point to);
    void lift(int finger) { fingers.erase(finger); }

  private:
    Point middle() const;
    std::map<int, Point> fingers;
};

class MapSheets : public CloseUp {
  public:
    explicit MapSheets(Screen& screen);
    void saveState() override;  // and whether both lie right
    void solve() override;      // moves the first sheet that lies wrong

  private:
    struct Sheet {
        LoosePiece piece;
        Fingers fingers;
    };
    void lay(int sheet);
    bool placeSecond();
    void touch(int sheet, const stage::Touch& touch);
    void tellOfTurning(int sheet);
    SheetPlace placeOf(const Sheet& sheet) const;

    const Box map;  // as it was drawn; the sheets lie in its measure
    stage::Group* table = nullptr;
    std::array<std::optional<Sheet>, 2> sheets;
    int pushes = 0;
    bool knowsTurning = false;
};

}  // namespace game
