/*
 * Shows the circuit board and lets its chips be dragged from socket to socket. The circuit changes
 * at once when a chip is let go; the pictures slide after it, and the moved chips count as lifted,
 * joining nothing, until they are pressed in at the end. Then the powered traces are lit anew and,
 * if the battery is in place and the circuit works, the puzzle is saved as solved.
 */
#include "puzzles/circuit_board.h"

#include <algorithm>

#include "game_screen/game.h"
#include "game_screen/lights.h"
#include "stage/device.h"

namespace game {

constexpr pendrel::SaveKeys socketOfChip = "circuitchip_";
constexpr Point sockets[] = {{.20345, .261}, {.4023, .261}, {.6015, .261}, {.8, .261},
                             {.20345, .711}, {.4023, .711}, {.6015, .711}, {.8, .711}};
constexpr Box reach{.1, .2, .8, .6};  // for a chip's middle
constexpr double frame = .2125;
constexpr Point size{.135, .2};
constexpr double risesBy = .018;  // out of its socket, so that a mere tap shows that it can be moved

static Circuit savedCircuit(const Screen& s) {
    std::array<int, Circuit::count + 1> saved{};
    for (int chip = 1; chip <= Circuit::count; ++chip)
        saved[chip] = s.savedNumber(socketOfChip[chip], 1, Circuit::count);
    Circuit circuit;
    // Numbers that name a socket twice are refused as a whole, and the circuit keeps its starting
    // arrangement.
    circuit.restore(saved);
    return circuit;
}

void judgeCircuit(Screen& s) {
    // Judged by saved values alone, so no board has to be open.
    if (s.is("carbattery", "placed") && savedCircuit(s).works()) s.save("act2_3_circuitpuzzle", "solved");
}

CircuitBoard::CircuitBoard(Screen& screen) : CloseUp(screen), circuit(savedCircuit(screen)) {
    s.background();
    addTraces();
    addChips();
    s.hotspot("scene290Chips", says("I think the microchips are placed correctly"))
        .when("act2_3_circuitpuzzle", "solved");
    firelight(s, .035);
    showPower();
}

void CircuitBoard::addTraces() {
    const Layout places(s.game.stage.device->assets(), "circuit_board");
    for (int trace = 1; trace <= Circuit::traces; ++trace) {
        const std::string file = "scene290_line" + std::to_string(trace);
        lights.push_back(&s.group.add<stage::Picture>(s.file(file), s.inner.at(places[file].box)));
    }
}

void CircuitBoard::addChips() {
    auto& board = s.group.add<stage::Group>();
    for (int chip = 1; chip <= Circuit::count; ++chip) {
        const std::string number = std::to_string(chip);
        auto& piece = chips.emplace_back(s, board, "chip_" + number, "scene290_chip" + number,
                                         "scene290_chip_shadow", frame, size);
        piece.lie(middleOf(circuit.socketOf(chip)));
        piece.shadow.alpha = 0;
        piece.grip.stepsAside = [this] { return isSolved(); };
        pushed(piece.whole, piece.grip, s.inner.at(reach),
               [this, chip](const stage::Touch& touch) { drag(chip, touch); });
    }
}

Point CircuitBoard::middleOf(int socket) const { return s.inner.at(sockets[socket - 1]); }

int CircuitBoard::socketBelow(int chip) const {
    const auto away = [&](Point socket) { return length(s.inner.at(socket) - chips[chip - 1].at()); };
    // The nearest socket wins, however far from it the chip is let go, so one dropped close to its
    // own just goes back.
    return int(std::ranges::min_element(sockets, {}, away) - std::begin(sockets)) + 1;
}

void CircuitBoard::drag(int chip, const stage::Touch& touch) {
    // Set before put(), whose timer spares the chip that is held; 0 is no chip.
    held = touch.last() ? 0 : chip;
    if (touch.phase == stage::Touch::began) {
        lift(chip);
        chips[chip - 1].whole.y -= risesBy * s.inner.width;
        showPower();
    } else if (touch.last()) {
        put(chip, socketBelow(chip));
    }
}

// Lets a chip go to a socket, and the one that sat there to where it came from.
void CircuitBoard::put(int chip, int socket) {
    const auto other = circuit.put(chip, socket);
    if (other) lift(*other);
    chips[chip - 1].whole.toFront();
    const Time takes = std::max(slide(chip), other ? slide(*other) : 0ms);
    s.play("PickUpVerySmall_puzzle", takes);
    s.after(takes, [this] {
        // Another chip may be picked up during the slide, and that one has to stay lifted.
        for (int each = 1; each <= Circuit::count; ++each)
            if (circuit.lifted[each] && each != held) press(each);
        showPower();
    });
}

static void grow(stage::Object& chip, double to, Time length) {
    chip.animate(&stage::Object::scaleX, to, length);
    chip.animate(&stage::Object::scaleY, to, length);
}

void CircuitBoard::lift(int chip) {
    auto& [whole, shadow, grip] = chips[chip - 1];
    circuit.lifted.set(chip);
    whole.hold(whole.x), whole.hold(whole.y);  // it may still slide
    grow(whole, 1.1, 0ms);
    shadow.fadeTo(.6, 120ms);
}

void CircuitBoard::press(int chip) {
    auto& [whole, shadow, grip] = chips[chip - 1];
    circuit.lifted.reset(chip);
    grow(whole, 1, 120ms);
    shadow.fadeTo(0, 120ms);
}

Time CircuitBoard::slide(int chip) {
    auto& piece = chips[chip - 1];
    const int socket = circuit.socketOf(chip);
    // Both chips of a swap pass through here. If one were not saved, two would share a socket and
    // restore() would refuse the saved board.
    s.save(socketOfChip[chip], socket);
    const Point to = middleOf(socket);
    // A longer way takes longer: 80 ms on the spot, 330 ms across half the width.
    return piece.whole.moveTo(to.x, to.y, 80ms + 500ms * (length(to - piece.at()) / s.inner.width));
}

void CircuitBoard::showPower() {
    const bool hasPower = s.is("carbattery", "placed");
    const auto powered = circuit.powered();
    for (int trace = 1; trace <= Circuit::traces; ++trace)
        lights[trace - 1]->alpha = hasPower && powered[trace];
    if (hasPower && circuit.works()) s.save("act2_3_circuitpuzzle", "solved");
}

void CircuitBoard::solve() {
    const auto wrong = circuit.nextWrong();
    // A chip that is held or still on its way is marked as lifted, so no move begins here before
    // that mark is gone.
    if (circuit.lifted.any() || isSolved() || !wrong) return;
    lift(*wrong);
    // Chip n belongs in socket n. From the starting arrangement, chip 1 goes to socket 1 and sends
    // chip 5 to socket 3; the next call moves chip 2.
    put(*wrong, *wrong);
}

}  // namespace game
