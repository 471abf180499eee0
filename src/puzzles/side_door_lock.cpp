/*
 * Follows a finger over three racks, toggles each button it enters and judges the rack when the
 * finger lifts. A touch becomes fractions of the rack, ButtonRack picks the button and accepts or
 * refuses the step, and the pictures are then brought into line with the string of buttons. A
 * finished stroke either saves the rack as solved or clears it. The saved keys, not the strings,
 * decide whether a rack still takes touches and whether the door opens.
 */
#include "puzzles/side_door_lock.h"

#include <functional>
#include <utility>

namespace game {

// How far a point lies from the middle of a button, in buttons
static Point offMiddle(Point part, int button) {
    return {std::abs(part.x * ButtonRack::columns - button % ButtonRack::columns - .5),
            std::abs(part.y * ButtonRack::rows - button / ButtonRack::columns - .5)};
}

std::optional<int> ButtonRack::at(Point part) const {
    if (part.x < 0 || part.x > 1 || part.y < 0 || part.y > 1) return {};
    // A point at exactly 1 would fall one past the last column or row; the minimum keeps it
    // inside.
    const int column = std::min(int(part.x * columns), columns - 1),
              row = std::min(int(part.y * rows), rows - 1), button = row * columns + column;
    if (!under) return button;
    const Point off = offMiddle(part, button), fromLast = offMiddle(part, *under);
    // On a slide from button 0 to 3, a point at 1.1 columns and 1.1 rows is .4 + .4 = .8 off the
    // middle of 3, so 0 is kept. At 1.2 each the sum is .6 and 3 is taken. Without this a diagonal
    // could press 1 or 2 on its way.
    const bool cutsCorner = off.x + off.y > .7;
    const bool trembles = std::max(fromLast.x, fromLast.y) < .56;
    return trembles || cutsCorner ? under : button;
}

bool ButtonRack::enter(int button) {
    const bool returns = std::exchange(away, false);
    if (under) {
        const int across = std::abs(button % columns - *under % columns),
                  down = std::abs(button / columns - *under / columns), steps = std::max(across, down);
        // Further moves on the same button must not toggle it again, and a leap over a button is
        // refused unless the finger has been outside.
        if (steps == 0 || (steps > 1 && !returns)) return false;
    }
    under = button;
    buttons[button] = buttons[button] == 'x' ? '.' : 'x';
    return true;
}

SideDoorLock::SideDoorLock(Screen& screen) : CloseUp(screen) {
    s.background();
    s.heardOnWayBack("act1_sidedoor", "open", "MetalDoorHandle2");
    s.hotspot("scene47Note", says("It asks me to close the door behind me. Not a word on how to open it"));
    // Wanted are 0, 4 and 7. Within the rack the way from 0 to 4 presses others, which must be
    // crossed again: 0, 2, 3, 2, 3, 4, 7 leaves just those three.
    add("area1", "sidedoor_area1",
        "x."
        ".."
        "x."
        ".x");
    add("area2", "sidedoor_area2",
        "x."
        ".x"
        "x."
        "xx");
    add("area3", "sidedoor_area3",
        "x."
        ".x"
        ".x"
        "x.");
}

void SideDoorLock::add(std::string name, SaveKey solved, std::string wanted) {
    const Box box = s.placeOf(name);
    // The touch handler keeps a reference to this rack. A deque leaves such references valid when
    // more racks are appended; a vector would not.
    Rack& rack = racks.emplace_back(Rack{{}, solved, std::move(wanted), s.group.add<stage::Rectangle>(box)});
    rack.area.name = name;
    worked(rack.area, [this, &rack](const stage::Touch& now) { touch(rack, now); });
    for (int i = 0; i < Rack::size; ++i) {
        constexpr double width = 1. / Rack::columns, height = 1. / Rack::rows, frame = .04;
        const Box button = box.at({(i % Rack::columns + frame) * width, (i / Rack::columns + frame) * height,
                                   (1 - 2 * frame) * width, (1 - 2 * frame) * height});
        rack.sunk[i] = &s.group.add<stage::Picture>(s.file("scene47_pressed"), button);
        rack.sunk[i]->name = name + "_" + std::to_string(i + 1);
        rack.sunk[i]->alpha = 0;
    }
    if (s.is(solved, "yes")) rack.buttons = rack.wanted;
    show(rack);
}

void SideDoorLock::show(const Rack& rack, Time rises) {
    for (int i = 0; i < Rack::size; ++i) {
        const bool pressed = rack.buttons[i] == 'x';
        rack.sunk[i]->fadeTo(pressed, pressed ? 0ms : rises);
    }
}

void SideDoorLock::touch(Rack& rack, const stage::Touch& touch) {
    if (s.is(rack.solved, "yes")) return s.remark("Those buttons seem to be stuck in place", 3500ms);
    if (touch.last()) return letGo(rack);
    // Without a first button there is no stroke, so a finger that merely slides in changes
    // nothing.
    if (touch.phase == stage::Touch::moved && !rack.under) return;

    const Point at = rack.area.fromStage(touch.at);
    const auto button = rack.at({at.x / rack.area.width, at.y / rack.area.height});
    if (!button) rack.away = true;
    if (!button || !rack.enter(*button)) return;
    s.play(rack.buttons[*button] == 'x' ? SoundName("PuzzleButton4_2") : SoundName("PuzzleButton4_1"));
    // A stroke starts with all buttons at '.', so one that turns back to '.' has been entered
    // twice.
    if (rack.buttons[*button] == '.' && !std::exchange(rack.crossed, true))
        s.remark("If I slide over a button a second time, it springs back");
    show(rack);
}

void SideDoorLock::letGo(Rack& rack) {
    rest(100ms);
    rack.under.reset();
    // Only the state at the end counts; passing through the wanted pattern midway solves nothing.
    if (rack.buttons == rack.wanted) {
        s.save(rack.solved, "yes");
        openWhenSolved();
    } else {
        if (!rack.crossed) tellOfSprings(rack);
        s.play("PuzzleButton3_1");
        rack.buttons.assign(Rack::size, '.');
        rack.crossed = false;
        show(rack, 600ms);  // slowly enough to see what the finger did
    }
}

void SideDoorLock::tellOfSprings(const Rack& rack) {
    // 'x' is greater than '.': all that are wanted, and others.
    const bool tooMany = std::ranges::equal(rack.buttons, rack.wanted, std::greater_equal());
    if (tooMany) return s.remark("That's too many. If I slide over one again, it might spring back");
    // Everybody hears it once, and whoever taps them one by one each time.
    const bool tapped = std::ranges::count(rack.buttons, 'x') == 1;
    if (!std::exchange(toldOfSprings, true) || tapped)
        s.remark("They all spring back as soon as I let go. Each group must be done in one stroke");
}

void SideDoorLock::openWhenSolved() {
    // Asking the saved keys lets racks solved on an earlier visit count too.
    if (!std::ranges::all_of(racks, [this](const Rack& rack) { return s.is(rack.solved, "yes"); })) return;
    s.save("act1_sidedoor", "open");
    returnAfter(2600ms);
}

void SideDoorLock::solve() {
    for (Rack& rack : racks) {
        rack.buttons = rack.wanted;
        s.save(rack.solved, "yes");
        show(rack);
    }
    openWhenSolved();
}

}  // namespace game
