// The belt of the bag scanner: its stick drives the bags, and its screen shows what is in them.
#pragma once

#include <vector>

#include "game_screen/close_up.h"

namespace game {

// Bags that stand on the belt, the hindmost first. A place is counted in steps; the scanner sees those from 1
// to 100.
class BagBelt {
  public:
    struct Bag {
        int number, at;
        friend bool operator==(const Bag&, const Bag&) = default;
    };
    explicit BagBelt(std::vector<Bag> bags);
    static BagBelt saved(const Screen& s);

    bool move(int by);    // false when nothing could
    bool isSeen() const;  // any bag, by the scanner
    const std::vector<Bag>& bags() const { return row; }

    // The spot that a place belongs to: 1 and 2 before the scanner, 3 inside, 4 to 6 behind it.
    static int spotOf(int at);

  private:
    void spread();  // bags need room
    std::vector<Bag> row;
};

// How fast the belt runs, from -4 to 4, when the stick leans from -26 to 26.
int beltSpeed(double lean);

// The scanner's screen, close up or from afar.
class ScannerScreen {
  public:
    ScannerScreen(Screen& s, const BagBelt& belt);
    void show(const BagBelt& belt);

  private:
    stage::Group& glass;
    std::vector<stage::Picture*> pictures;
};

class BeltControls : public CloseUp {
  public:
    explicit BeltControls(Screen& screen);
    void saveState() override;

  private:
    Script runBelt();
    void lean(const stage::Touch& touch);

    BagBelt belt;
    ScannerScreen scanner;
    SeenSprite& stick;
    int speed = 0;
    Time grabbed{0};
};

}  // namespace game
