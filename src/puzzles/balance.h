// The laboratory's balance. A bag of dichromate is poured out as six lumps, of which four weigh what is
// needed.
#pragma once

#include <array>

#include "game_screen/close_up.h"

namespace game {

// The lumps, from 1 to 6, which are also seen from afar.
inline constexpr int lumps = 6;
bool lumpOnScale(const Screen& s, int lump);
bool lumpOnTray(const Screen& s, int lump);

// What it shows, in tenths of a gram: at first what lies on it.
struct Readout {
    explicit Readout(Screen& s);
    void show(double weight);
    void toFront();
    double shown = 0;

  private:
    std::array<stage::Sprite*, 4> digits{};
};

class Balance : public CloseUp {
  public:
    explicit Balance(Screen& screen);
    void solve() override;  // one lump at a time

  private:
    void pour(bool onScale);
    void tap(int lump);
    void move(int lump, bool onScale);
    bool showsWanted() const;  // it has settled, for all to see
    void takeMeasured();
    void changed();
    Script count(double to);

    Readout readout;
    int counts = 0;  // a new one ends the one before
};

}  // namespace game
