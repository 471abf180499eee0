/*
 * Works out sums from left to right on numbers kept as text, and shows them on eight places. Each
 * button passes its key to the arithmetic, saves the number before the operator and redraws the
 * display. An operator first computes the sum that is waiting, then waits itself for a second
 * number; the result becomes the first number of the next sum.
 */
#include "puzzles/calculator.h"

#include <cmath>
#include <cstdlib>
#include <optional>

namespace game {

constexpr size_t room = 8;  // places of the display

static std::optional<double> numberOf(const std::string& written) {
    char* end = nullptr;
    const double number = std::strtod(written.c_str(), &end);
    if (end == written.c_str() || !std::isfinite(number)) return {};
    return number;
}

static std::string write(double number) {
    char text[32];
    // Fourteen significant digits hide the rounding of doubles: .1 + .2 comes out as "0.3".
    std::snprintf(text, sizeof text, "%.14g", number);
    return text;
}

// --- What it does

void Arithmetic::press(std::string_view key) {
    if (key == "c")
        clear();
    else if (key.size() == 1)
        digit(key.front());
    else
        operate(key);
}

void Arithmetic::digit(char digit) {
    tooLarge = false;
    if (pending == "equals") clear();  // a new sum
    std::string& number = pending.empty() ? first : second;
    showsSecond = !pending.empty();
    if (number.size() < room) number += digit;
}

void Arithmetic::operate(std::string_view key) {
    if (first.empty()) return;
    // 2 plus 3 times 4 gives 20, because "times" first makes 5 of the waiting sum. Without a
    // second number the new operator merely replaces the old one.
    if (!second.empty()) compute();
    if (!tooLarge) pending = key;
}

void Arithmetic::compute() {
    const double a = numberOf(first).value_or(0), b = numberOf(second).value_or(0);
    double result = a;
    if (pending == "plus") result = a + b;
    if (pending == "minus") result = a - b;
    if (pending == "times") result = a * b;
    if (pending == "divide") result = b == 0 ? HUGE_VAL : a / b;
    // This wipes both numbers, the operator and tooLarge, so a and b are read before it and the
    // outcome is set after it.
    clear();
    // The minus sign takes a place, which leaves seven digits to a negative number. Division by
    // zero ends here as well.
    if (result >= 1e8 || result <= -1e7)
        tooLarge = true;
    else
        first = write(result);
}

Arithmetic::Shown Arithmetic::shown() const {
    std::string written = showsSecond ? second : first;
    const auto number = numberOf(written);
    if (!number) return {};
    // Smaller numbers are written with an exponent, whose "e" must not reach the display.
    if (std::abs(*number) < .0001) written = "0";

    Shown shown;
    std::optional<size_t> point;
    for (char c : written) {
        if (shown.digits.size() == room) break;
        if (c == '.')
            point = shown.digits.size();
        else
            shown.digits += c;
    }
    // Digits that find no room are cut, not rounded, which can leave zeros behind the point:
    // 10.00000001 is cut to 10.000000 and then shown as 10.
    if (point) {
        while (shown.digits.size() > *point && shown.digits.back() == '0') shown.digits.pop_back();
        shown.behindPoint = int(shown.digits.size() - *point);
    }
    return shown;
}

std::string Arithmetic::value() const {
    const auto number = numberOf(first);
    return number ? write(*number) : "nil";
}

// --- What is seen of it

static std::string lastValue(const Screen& s) {
    const std::string value = s.saved("calcval");
    // operate() knows a missing number by its empty text, so "nil" must not get through.
    return value == "nil" ? "" : value;
}

Calculator::Calculator(Screen& screen) : CloseUp(screen), sum(lastValue(screen)) {
    s.seen("act2_1_calculatorseen");
    s.background();
    constexpr stage::Colour amber{1, .72, .42, 1};
    for (size_t i = 0; i < room; ++i) {
        auto& digit = s.digit("digit" + std::to_string(i + 1));
        const Box box = digit.box();
        places[i] = {&digit, &s.group.add<stage::Rectangle>(box.at(Box{.2, .47, .6, .05}), amber),
                     &s.group.add<stage::Rectangle>(box.at(Box{-.09, .76, .1, .065}), amber)};
    }
    s.picture("overflow").when([this] { return sum.overflows(); });
    for (const std::string key : {"0", "1", "2", "3", "4", "5", "6", "7", "8", "9", "plus", "minus", "times",
                                  "divide", "equals", "c"})
        s.button("button" + key, "scene195_press_" + key, [this, key](Screen&) {
            s.play("PuzzleButton3_1");
            sum.press(key);
            s.save("calcval", sum.value());
            show();
        });
    show();
}

void Calculator::show() {
    const auto [digits, behindPoint] = sum.shown();
    for (size_t i = 0; i < room; ++i) {
        // Places count from the right, the text from the left: of "-125" with one digit behind the
        // point, place 0 shows the 5 and the point, place 3 the sign.
        const char sign = i < digits.size() ? digits[digits.size() - 1 - i] : ' ';
        const bool isDigit = sign >= '0' && sign <= '9';
        if (isDigit) places[i].digit->showFrame(sign - '0' + 1);
        places[i].digit->alpha = isDigit * .95;
        places[i].minus->alpha = (sign == '-') * .95;
        // It stands before the first digit behind it.
        places[i].point->alpha = (behindPoint == int(i) + 1) * .95;
    }
}

}  // namespace game
