// Sixteen bars that slide along their own lines of a lattice, and a bolt that has to get past them all.
#pragma once

#include <array>

namespace game {

class BarLattice {
  public:
    static constexpr int columns = 8, rows = 7, bars = 17;
    static constexpr int bolt = 1, unbolted = 6;  // the first piece; it moves from place 1 to 6

    struct Bar {
        bool level;  // it slides sideways, in a row; others slide up and down, in a column
        int length, line;
        int start, solved;  // the first of its cells along the line; of the bolt, its place
    };
    static const Bar& bar(int number);  // from 1

    BarLattice();  // as the game begins
    // As it was saved: the bolt's place, and for each bar its upper left cell. False, and nothing changes,
    // when they can't all lie there.
    bool restore(const std::array<int, bars + 1>& saved);
    int toSave(int number) const;

    int placeOf(int number) const { return places[number]; }
    void put(int number, int place) { places[number] = place; }
    void solve();
    bool isSolved() const { return places[bolt] == unbolted; }

    struct Reach {
        int from, to;
    };
    Reach reach(int number) const;  // how far it slides, either way, before something stops it

  private:
    using Cells = unsigned long long;  // a bit for each
    static Cells cellsOf(int number, int place);
    static bool fits(int number, int place);
    Cells taken(int except = 0) const;

    std::array<int, bars + 1> places{};  // by number
};

}  // namespace game
