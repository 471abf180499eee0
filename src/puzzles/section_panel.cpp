/*
 * Five dials step through four positions, and the right row of five unlocks the door. Positions
 * are kept in the save, while pressed only chooses between the two halves of the sheet. The
 * release of a dial stores its next position and then compares the whole row.
 */
#include "puzzles/section_panel.h"

namespace game {

constexpr int dials = 5, stripes = 4, wanted[] = {3, 4, 1, 1, 2};
constexpr pendrel::SaveKeys dialKeys = "section1door_dial_";

static std::string idOf(int dial) { return "dial" + std::to_string(dial); }

SectionPanel::SectionPanel(Screen& screen) : CloseUp(screen) {
    s.background();
    s.picture("lightgreen").whenNot("section1door", "locked");
    for (int dial = 1; dial <= dials; ++dial) {
        auto& face = s.sprite(idOf(dial), "scene162_dial_sheet", 160, 160,
                              {Sequence::range(1, 2 * stripes, 1s)}, idOf(dial));
        show(dial);
        worked(face, [this, dial](const stage::Touch& now) { touch(dial, now); });
    }
}

// The sheet shows every dial at rest, and then every dial pressed.
void SectionPanel::show(int dial) {
    // With four stripes, position 3 is frame 3 at rest and frame 7 while pressed.
    s.sprite(idOf(dial)).showFrame(int(s.savedNumber(dialKeys[dial])) + (pressed[dial] ? stripes : 0));
}

void SectionPanel::touch(int dial, const stage::Touch& touch) {
    if (!s.is("section1door", "locked"))
        return s.remark("Green lights are usually a good sign, I think the door should be unlocked now",
                        3500ms);
    if (touch.phase == stage::Touch::began) {
        pressed[dial] = true;
        s.play("button_01_press");
    } else if (touch.last() && pressed[dial]) {
        // Cleared before show() runs below, so that the dial is drawn at rest again.
        pressed[dial] = false;
        s.play("button_01_release");
        // 3 % 4 + 1 gives 4, and 4 % 4 + 1 goes round to 1.
        s.save(dialKeys[dial], int(s.savedNumber(dialKeys[dial])) % stripes + 1);
        unlockWhenSet();
    }
    show(dial);
}

void SectionPanel::unlockWhenSet() {
    for (int dial = 1; dial <= dials; ++dial)
        if (int(s.savedNumber(dialKeys[dial])) != wanted[dial - 1]) return;
    s.save("section1door", "unlocked");
    s.play("OpenMachineRoomDoor");
}

void SectionPanel::solve() {
    // Once the door is unlocked the dials stay as they are, and the sound of the door is not
    // played again.
    if (!s.is("section1door", "locked")) return;
    for (int dial = 1; dial <= dials; ++dial) {
        s.save(dialKeys[dial], wanted[dial - 1]);
        show(dial);
    }
    unlockWhenSet();
}

}  // namespace game
