/*
 * Lets the player step nine dials through five fillings until they match the wanted ones, after
 * which all of them shine. Marks and the solved state are read from the save at each use, so the
 * faces follow from it, here and where show() draws them under a condition.
 */
#include "puzzles/dumbwaiter_dials.h"

namespace game {

// 1 empty, 2 a quarter, 3 half, 4 three quarters, 5 full; row by row
constexpr int marks = 5, wanted[] = {3, 1, 2, 5, 4, 5, 4, 1, 2};
constexpr pendrel::SaveKeys dials = "dw_";

static bool isSolved(const Screen& s) { return s.is("dw_puzzle", "solved"); }
static int markOf(const Screen& s, int dial) { return s.savedNumber(dials[dial], 1, marks); }

static std::string faceOf(const Screen& s, int dial, bool shines) {
    // Pictures 1 to 5 are dark and 6 to 10 the same fillings shining: half full is 3, and 3 + 5 =
    // 8 when it shines.
    return "scenes/scene100_assets/scene100_dial" + std::to_string(markOf(s, dial) + shines * marks);
}
static SeenPicture& addFace(Screen& s, int dial) {
    return s.group.add<SeenPicture>(s, faceOf(s, dial, isSolved(s)),
                                    s.placeOf("dial" + std::to_string(dial)));
}

DumbwaiterDials::DumbwaiterDials(Screen& screen) : CloseUp(screen) {
    s.background();
    s.expect("scene99_anim_sheet");
    for (int dial = 1; dial <= 9; ++dial) {
        faces[dial] = &addFace(s, dial);
        s.hotspot("dial" + std::to_string(dial), [this, dial](Screen&) { push(dial); });
    }
}

void DumbwaiterDials::show(Screen& s, std::function<bool()> condition) {
    for (int dial = 1; dial <= 9; ++dial) addFace(s, dial).when(condition);
}

void DumbwaiterDials::push(int dial) {
    if (isSolved(s)) return praise();
    // A full dial becomes empty again: 5 % 5 + 1 is 1.
    s.save(dials[dial], markOf(s, dial) % marks + 1);
    s.play("PressButton3");
    faces[dial]->show(faceOf(s, dial, true));
    // The press shines for a moment. Mark and solved state are read when the time is up, so a dial
    // stays bright if this press solved the puzzle, and a quick second press isn't drawn over with
    // the old mark.
    s.after(120ms, [this, dial] { faces[dial]->show(faceOf(s, dial, isSolved(s))); });
    shineWhenSet();
}

void DumbwaiterDials::shineWhenSet() {
    for (int dial = 1; dial <= 9; ++dial)
        if (markOf(s, dial) != wanted[dial - 1]) return;
    // Saved before the praise, so later pushes change no dial and just bring the remark.
    s.save("dw_puzzle", "solved");
    for (int dial = 1; dial <= 9; ++dial) faces[dial]->show(faceOf(s, dial, true));
    praise();
}

void DumbwaiterDials::praise() {
    s.remark("I think it's solved, now I should be able to call the dumbwaiter", 2400ms);
}

void DumbwaiterDials::solve() {
    if (isSolved(s)) return;
    for (int dial = 1; dial <= 9; ++dial) s.save(dials[dial], wanted[dial - 1]);
    // With all marks saved, the check succeeds and redraws the dials, so they need no redrawing in
    // the loop above.
    shineWhenSet();
}

}  // namespace game
