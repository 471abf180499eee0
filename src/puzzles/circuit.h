// The generator's circuit board without a screen: eight chips in eight sockets, joined by printed traces.
// Sockets, chips and traces are counted from 1, pins clockwise from the upper left one of a chip.
#pragma once

#include <array>
#include <bitset>
#include <optional>

namespace game {

class Circuit {
  public:
    static constexpr int count = 8;  // of chips, and of sockets
    static constexpr int traces = 19;

    int socketOf(int chip) const { return sockets.at(chip); }
    int chipIn(int socket) const;
    // False, and nothing has changed, unless each chip has a socket of its own.
    bool restore(const std::array<int, count + 1>& socketOfChip);
    // Puts a chip into a socket. The one that sat there takes its place, and is given back.
    std::optional<int> put(int chip, int socket);

    // Which traces carry power. A chip that is lifted off joins nothing.
    std::bitset<traces + 1> powered() const;
    bool works() const;  // all three outputs have power
    std::bitset<count + 1> lifted;

    // The next chip that does not sit where it belongs: chip 1 in socket 1, and so on.
    std::optional<int> nextWrong() const;

  private:
    std::array<int, count + 1> sockets{0, 3, 4, 7, 2, 1, 8, 5, 6};
};

}  // namespace game
