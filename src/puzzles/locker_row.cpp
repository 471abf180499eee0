/*
 * Shows eight doors and keeps the state of each in the save. A tap ends in turn, which stores the
 * new state and has check compare every door with wanted. Once the poster has been seen and all
 * doors match, the puzzle is marked solved, and from then on turn only praises and moves nothing.
 */
#include "puzzles/locker_row.h"

namespace game {

constexpr pendrel::SaveKeys lockers = "locker";
constexpr int count = 8;

// Doors 1, 6, 7 and 8 must stand open, 2 to 5 closed.
static const char* wanted(int locker) { return locker == 1 || locker >= 6 ? "open" : "closed"; }

LockerRow::LockerRow(Screen& screen) : CloseUp(screen) {
    s.background();
    for (int i : {1, 4, 5, 8, 2, 3, 6, 7})  // first the doors that shade a neighbour's handle
        s.picture("locker" + std::to_string(i) + "_open").when(lockers[i], "open");
    s.picture("bag").when("bag1", "no").when(lockers[count], "open");
    for (int i = 1; i <= count; ++i)
        s.hotspot("locker_" + std::to_string(i) + "_closed", [this, i](Screen&) { tapBody(i); });
    for (int i = 1; i <= count; ++i)
        s.hotspot("locker_" + std::to_string(i) + "_open", [this, i](Screen&) {
             turn(i, "closed");
         }).when(lockers[i], "open");
    check();  // they may have been set before the poster was seen
}

// This hotspot has no condition, so it also answers while the door is open. With the bag still in
// open locker 8, a tap takes the bag; the next one shuts the door.
void LockerRow::tapBody(int locker) {
    if (s.is(lockers[locker], "closed"))
        turn(locker, "open");
    else if (locker == count && s.is("bag1", "no"))
        s.take("bag1", "item_bag1", "pick_up_light", "Picked up a bag", 3500ms);
    else
        turn(locker, "closed");
}

void LockerRow::turn(int locker, std::string_view state) {
    if (s.is("act1_2_lockerssolved", "yes")) return praise();
    s.save(lockers[locker], state);
    s.play(state == "open" ? SoundName("open_locker_door_02") : SoundName("close_locker_door_01"));
    rest(100ms);
    check();
}

void LockerRow::check() {
    if (s.is("act1_3_posterseen", "no") || s.is("act1_2_lockerssolved", "yes")) return;
    for (int i = 1; i <= count; ++i)
        if (!s.is(lockers[i], wanted(i))) return;
    s.seen("act1_2_lockerssolved");
    praise();
}

void LockerRow::praise() { s.remark("Looks good, the lockers are opened correctly", 3500ms); }

// Writes past turn, so no door sounds and check runs once, after the last one.
void LockerRow::solve() {
    for (int i = 1; i <= count; ++i) s.save(lockers[i], wanted(i));
    check();
}

}  // namespace game
