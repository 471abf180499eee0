// A lock of rolling wheels, which opens as soon as every wheel shows what it has to.
#pragma once

#include <string>
#include <vector>

#include "game_screen/close_up.h"
#include "stage/hand.h"

namespace game {

// What the wheels of a lock have in common. The sheet of a wheel shows it rolling once round from its first
// position: it rests there on frame 1, and on the next position `frames` further on.
struct Wheels {
    int first, last;    // positions
    int frames;         // from one position to the next
    Time roll;          // how long that takes
    double pull = .55;  // takes it one position on, in heights of its window; upwards when negative

    int next(int position, int by) const;  // `by` is 1 or -1; the last is followed by the first
    // First the frames of rest; then two for every position: "3" rolls on from it, "3_back" back.
    std::vector<Sequence> sequences() const;
};

class WheelLock : public CloseUp {
  public:
    // `lock` turns to `solved`.
    WheelLock(Screen& screen, Wheels kind, SaveKey lock, std::string_view solved, Time returns);

  protected:
    // The next wheel, which shows the saved position. Wheels that share a sheet stand at places of their own,
    // where they are rolled by hand: a tap counts one on, and a pull takes them along.
    void add(SaveKey position, int wanted, const std::string& id, const std::string& sheet,
             std::string_view place = {});
    bool roll(int wheel, int by);  // counted from 0; false if it is open or the hand only trembled

  private:
    struct Wheel {
        SaveKey position;
        int wanted;
        stage::Sprite& sprite;
        stage::Clicks rolls = stage::Clicks(stage::tremble);
    };
    int positionOf(const Wheel& wheel) const;
    void grip(int wheel, const std::string& place);

    const Wheels kind;
    const SaveKey lock;
    const std::string solved;
    const Time returns;
    std::vector<Wheel> wheels;
};

}  // namespace game
