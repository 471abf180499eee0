/*
 * Models the board as two tables and an arrangement: which socket pins each trace joins, and which
 * pins each chip joins inside. Power starts at the input traces and spreads through whatever chip
 * sits in a socket now, so moving or lifting one can change what is powered. The board works when
 * power reaches every output.
 */
#include "puzzles/circuit.h"

#include <algorithm>
#include <vector>

namespace game {

namespace {
struct Pin {
    int socket, pin;
};
constexpr Pin edge{0, 0};  // of the board: where power comes in, or goes out to the lock
struct Trace {
    Pin from, to;
};
}  // namespace
// Entry 0 is a filler, so that layout[1] is trace 1.
constexpr Trace layout[] = {{},
                            {{1, 1}, {2, 2}},
                            {{3, 2}, {4, 1}},
                            {edge, {1, 9}},
                            {{1, 3}, {2, 10}},
                            {{2, 3}, {3, 8}},
                            {{3, 6}, {4, 10}},
                            {{4, 4}, edge},
                            {{1, 6}, {5, 1}},
                            {{1, 5}, {6, 1}},
                            {{6, 2}, edge},
                            {{6, 3}, {8, 1}},
                            {edge, {5, 9}},
                            {{5, 3}, {6, 8}},
                            {{6, 5}, {7, 8}},
                            {{7, 3}, {8, 9}},
                            {{8, 4}, edge},
                            {{5, 6}, {6, 7}},
                            {{7, 6}, {8, 8}},
                            {{2, 7}, {3, 7}}};
constexpr int inputs[] = {3, 12}, outputs[] = {7, 10, 16};

// The pins that each chip joins with one another.
static bool joins(int chip, int pin) {
    // With each chip in its own socket, power comes in by trace 3 to pin 9 of chip 1, leaves by
    // pin 3 over trace 4 to pin 10 of chip 2, and goes on from its pin 7 over trace 19.
    static const std::vector<int> joined[] = {{},        {3, 4, 9}, {5, 7, 8, 10}, {2, 7, 8}, {1, 4},
                                              {4, 6, 9}, {2, 5, 7}, {3, 8, 9},     {1, 4, 9}};
    return std::ranges::count(joined[chip], pin) > 0;
}

int Circuit::chipIn(int socket) const {
    // The socket must be 1 to 8; any other is not found and gives 9, which is no chip.
    return int(std::find(sockets.begin() + 1, sockets.end(), socket) - sockets.begin());
}

bool Circuit::restore(const std::array<int, count + 1>& socketOfChip) {
    for (int socket = 1; socket <= count; ++socket)
        if (std::count(socketOfChip.begin() + 1, socketOfChip.end(), socket) != 1) return false;
    sockets = socketOfChip;
    return true;
}

std::optional<int> Circuit::put(int chip, int socket) {
    const int other = chipIn(socket);
    if (other == chip) return {};
    // Swapping keeps one chip to each socket: at the start, chip 1 put into socket 7 sends chip 3
    // to socket 3.
    std::swap(sockets[chip], sockets[other]);
    return other;
}

std::bitset<Circuit::traces + 1> Circuit::powered() const {
    std::bitset<traces + 1> traces;
    std::bitset<count + 1> sockets;  // whose chip has power on the pins that it joins
    for (int trace : inputs) traces.set(trace);
    const auto reaches = [this](Pin end) {
        // The edge has no chip, so its socket 0 must be ruled out before chipIn() is asked.
        return end.socket && !lifted[chipIn(end.socket)] && joins(chipIn(end.socket), end.pin);
    };
    for (bool spreads = true; spreads;) {
        const auto before = traces;
        for (int trace = 1; trace <= Circuit::traces; ++trace)
            for (const Pin end : {layout[trace].from, layout[trace].to}) {
                if (!reaches(end)) continue;
                // One mark per socket is enough, as each chip joins a single set of pins.
                if (traces[trace]) sockets.set(end.socket);
                if (sockets[end.socket]) traces.set(trace);
            }
        spreads = traces != before;
    }
    return traces;
}

bool Circuit::works() const {
    return std::ranges::all_of(outputs, [on = powered()](int trace) { return on[trace]; });
}

std::optional<int> Circuit::nextWrong() const {
    for (int chip = 1; chip <= count; ++chip)
        if (sockets[chip] != chip) return chip;
    return {};
}

}  // namespace game
