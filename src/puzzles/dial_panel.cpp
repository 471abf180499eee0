/*
 * Runs door panels that differ in their Kind and in what they do once open. A touch changes one
 * dial's saved mark, and openWhenSet() then compares all saved marks with the wanted ones. The
 * marks live in the save and not in the object, which lets showDials() draw the panel on another
 * screen too. A panel keeps a reference to its Kind, so that must outlive it, as the constants
 * below do.
 */
#include "puzzles/dial_panel.h"

namespace game {

static std::string idOf(int dial) { return "dial" + std::to_string(dial); }

static int markOf(const Screen& s, const DialPanel::Kind& kind, int dial) {
    return s.savedNumber(kind.dials[dial], 1, kind.marks);
}

static void showMark(Screen& s, const DialPanel::Kind& kind, int dial, bool pressed) {
    // The sheet's second half holds the pressed dials: with 4 marks, mark 3 is frame 3, and frame
    // 7 while pressed.
    s.sprite(idOf(dial)).showFrame(markOf(s, kind, dial) + (pressed ? kind.marks : 0));
}

void DialPanel::showDials(Screen& s, const Kind& kind, const std::string& folder) {
    for (int dial = 1; dial <= std::ssize(kind.wanted); ++dial) {
        s.sprite(idOf(dial), folder + std::string(kind.sheet), {Sequence::range(1, 2 * kind.marks, 1s)},
                 idOf(dial));
        showMark(s, kind, dial, false);
    }
}

DialPanel::DialPanel(Screen& screen, const Kind& kind) : CloseUp(screen), kind(kind) {
    s.background();
    s.picture("lightgreen").whenNot(kind.door, kind.locked);
    showDials(s, kind);
    for (int dial = 1; dial <= std::ssize(kind.wanted); ++dial)
        worked(s.sprite(idOf(dial)), [this, dial](const stage::Touch& now) { touch(dial, now); });
}

void DialPanel::touch(int dial, const stage::Touch& touch) {
    if (!isLocked()) return touchedWhenOpen();
    // The dial is remembered from the beginning of the touch, and a release counts for that dial
    // alone.
    if (touch.phase == stage::Touch::began) {
        pressed = dial;
        if (kind.press) s.play(*kind.press);
    } else if (touch.last() && pressed == dial) {
        // Forgotten before the mark is drawn below, so that the dial is shown released with its
        // new mark.
        pressed.reset();
        s.play("button_01_release");
        // After the last mark comes the first again: with 4 marks, 3 % 4 + 1 is 4 and 4 % 4 + 1 is
        // 1.
        s.save(kind.dials[dial], markOf(s, kind, dial) % kind.marks + 1);
        openWhenSet();
    }
    showMark(s, kind, dial, pressed == dial);
}

void DialPanel::openWhenSet() {
    for (int dial = 1; dial <= std::ssize(kind.wanted); ++dial)
        if (markOf(s, kind, dial) != kind.wanted[dial - 1]) return;
    // Saved before opened() is called, so isLocked() is already false there and later touches go
    // to touchedWhenOpen().
    s.save(kind.door, kind.unlocked);
    opened();
}

void DialPanel::solve() {
    if (!isLocked()) return;
    for (int dial = 1; dial <= std::ssize(kind.wanted); ++dial) {
        s.save(kind.dials[dial], kind.wanted[dial - 1]);
        showMark(s, kind, dial, false);
    }
    // The marks now match, so this opens the door in the same way as the last press does.
    openWhenSet();
}

// --- The door of section 1

constexpr int stripes[] = {3, 4, 1, 1, 2};
constexpr DialPanel::Kind section{"section1door_dial_", stripes,  4,          "scene162_dial_sheet",
                                  "section1door",       "locked", "unlocked", SoundName("button_01_press")};

SectionPanel::SectionPanel(Screen& screen) : DialPanel(screen, section) {}

void SectionPanel::opened() { s.play("OpenMachineRoomDoor"); }

void SectionPanel::touchedWhenOpen() {
    s.remark("Green lights are usually a good sign, I think the door should be unlocked now", 3500ms);
}

// --- The door of the servers

constexpr int balls[] = {3, 1, 2, 1, 3, 3, 3, 3, 2, 1, 2, 1};
// The empty last entry leaves the press silent; the release still sounds.
constexpr DialPanel::Kind servers{"serverdoor_", balls,    3,      "scene220_dial_sheet",
                                  "serverdoor",  "closed", "open", {}};

ServerPanel::ServerPanel(Screen& screen) : DialPanel(screen, servers) {}

void ServerPanel::show(Screen& screen) {
    screen.picture("panelgreen").whenNot(servers.door, servers.locked);
    showDials(screen, servers, "scene220_assets/");
}

}  // namespace game
