// A pocket calculator that works. Nothing is won by it: it only remembers its last number.
#pragma once

#include <array>
#include <string>

#include "game_screen/close_up.h"

namespace game {

// What it does with its keys: "0" to "9", "plus", "minus", "times", "divide", "equals" and "c".
class Arithmetic {
  public:
    explicit Arithmetic(std::string value) : first(std::move(value)) {}
    void press(std::string_view key);

    // The display has eight places. A point takes none; so many digits stand behind it, and none shines
    // before a whole number.
    struct Shown {
        std::string digits;
        int behindPoint = 0;
        bool operator==(const Shown&) const = default;
    };
    Shown shown() const;
    bool overflows() const { return tooLarge; }
    // The number before the operator, or the last result; "nil" when there is none.
    std::string value() const;

  private:
    void digit(char digit);
    void operate(std::string_view key);
    void compute();
    void clear() { *this = Arithmetic(""); }

    std::string first, second, pending;  // two numbers as they are written, and the key between them
    bool showsSecond = false, tooLarge = false;
};

class Calculator : public CloseUp {
  public:
    explicit Calculator(Screen& screen);

  private:
    struct Place {
        stage::Sprite* digit;
        stage::Object *minus, *point;
    };
    void show();
    Arithmetic sum;
    std::array<Place, 8> places;  // from the right
};

}  // namespace game
