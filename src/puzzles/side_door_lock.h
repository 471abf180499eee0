// Three racks of buttons beside the side door. One stroke of a finger sets a rack, and has to leave it as the
// boxes lie on the platform's racks.
#pragma once

#include <array>
#include <deque>
#include <optional>
#include <string>

#include "game_screen/close_up.h"

namespace game {

// Buttons in two columns and four rows, numbered from 0, row by row.
struct ButtonRack {
    static constexpr int columns = 2, rows = 4, size = columns * rows;
    std::string buttons = std::string(size, '.');  // 'x' where one is pressed
    std::optional<int> under;                      // the finger
    bool away = false;                             // it has left the rack, and may come back anywhere

    // The finger comes to a button and changes it. Within the rack it gets only to a neighbour of the last,
    // also across a corner.
    bool enter(int button);
    // The button at a point that is given in fractions of the rack. A finger that slides on stays with its
    // last one while it only trembles at an edge or crosses another's corner.
    std::optional<int> at(Point part) const;
};

class SideDoorLock : public CloseUp {
  public:
    explicit SideDoorLock(Screen& screen);
    void solve() override;

  private:
    struct Rack : ButtonRack {
        SaveKey solved;
        std::string wanted;
        stage::Object& area;
        std::array<stage::Object*, size> sunk{};  // seen where a button is pressed
        bool crossed = false;                     // the finger came to one twice
    };
    void add(std::string name, SaveKey solved, std::string wanted);
    void show(const Rack& rack, Time rises = 60ms);
    void touch(Rack& rack, const stage::Touch& touch);
    void letGo(Rack& rack);
    void tellOfSprings(const Rack& rack);
    void openWhenSolved();

    std::deque<Rack> racks;
    bool toldOfSprings = false;
};

}  // namespace game
