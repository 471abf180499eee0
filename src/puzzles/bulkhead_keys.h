// The two keys of the bulkhead. A key springs back when it is let go, so both have to be turned together:
// with two fingers, or quickly one after the other with a mouse. Then the button opens the door.
#pragma once

#include <array>

#include "game_screen/close_up.h"

namespace game {

class BulkheadKeys : public CloseUp {
  public:
    explicit BulkheadKeys(Screen& screen);

  private:
    static constexpr int slots = 2;
    struct Key {
        bool isTurned = false;
        stage::Timer springsBack;
    };

    void askForKeys();
    void insert(int slot);
    bool touchKey(int slot, const stage::Touch& touch);
    void springBack(int slot, bool byMouse);
    void turn(int slot, bool isTurned);
    void pushButton(const stage::Touch& touch);
    void releaseButton();

    void showKeys();

    std::array<Key, slots> keys;
};

// What is seen of them from afar as well: screens 144 and 163. Beside the map of 269 only the left one.
void showBulkheadKeys(Screen& s);
void showBulkheadKey(Screen& s, int slot);

}  // namespace game
