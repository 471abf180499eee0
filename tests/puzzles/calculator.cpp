/*
 * Presses keys given as words into an Arithmetic and checks what it shows and what it keeps as its
 * value, which may differ while a number is being typed. One table holds sums that stay within the
 * display, the other test those that do not fit.
 */
#include "puzzles/calculator.h"

#include <gtest/gtest.h>

#include <sstream>

namespace game {

TEST(Calculator, ShowsAndKeepsWhatItHasReckoned) {
    struct {
        std::string keys;
        // The digits without their point, then how many of them stand behind it: "-25" and 1 mean
        // -2.5.
        Arithmetic::Shown shown;
        // The number being typed does not replace this yet: after 12 plus 34 the display has 34,
        // but 12 is kept.
        std::string kept;
    } const cases[] = {
        {"3 0 7 times 2 9 equals", {"8903"}, "8903"},
        {"1 2 plus 3 times", {"15"}, "15"},  // goes on with the result
        {"1 2 plus 3 times 2 equals", {"30"}, "30"},
        {"1 2 plus 3 equals 4", {"4"}, "4"},  // a new sum
        {"1 2 plus 3 4", {"34"}, "12"},
        {"1 2 plus times 3 equals", {"36"}, "36"},
        {"1 2 equals equals", {"12"}, "12"},
        {"0 0 7", {"007"}, "7"},
        {"1 2 3 4 5 6 7 8 9", {"12345678"}, "12345678"},
        {"2 divide 3 equals", {"06666666", 7}, "0.66666666666667"},
        {"5 divide 2 equals minus 5 equals", {"-25", 1}, "-2.5"},
        {"3 0 8 6 4 0 0 1 divide 2 5 equals", {"1234560"}, "1234560.04"},
        {"1 divide 1 0 0 0 0 0 equals", {"0"}, "1e-05"},
        {"0 minus 9 9 9 9 9 9 9 equals", {"-9999999"}, "-9999999"},
        {"plus 5 c", {}, "nil"},
    };
    for (const auto& [keys, shown, kept] : cases) {
        Arithmetic sum("");
        std::istringstream all(keys);
        for (std::string key; all >> key;) sum.press(key);
        EXPECT_EQ(sum.shown(), shown) << keys;
        EXPECT_EQ(sum.value(), kept) << keys;
        EXPECT_FALSE(sum.overflows()) << keys;
    }
}

TEST(Calculator, BeginsAnewAfterWhatItCannotShow) {
    // The sign takes a place of its own: -9999999 still fits the eight places, -10000000 does not.
    for (const std::string first :
         {"9 divide 0 equals", "9 9 9 9 9 9 9 9 plus 1 equals", "0 minus 9 9 9 9 9 9 9 minus 1 equals"}) {
        Arithmetic sum("");
        std::istringstream all(first);
        for (std::string key; all >> key;) sum.press(key);
        EXPECT_TRUE(sum.overflows()) << first;
        EXPECT_EQ(sum.shown(), Arithmetic::Shown{});
        sum.press("plus");
        sum.press("4");
        EXPECT_FALSE(sum.overflows());
        EXPECT_EQ(sum.shown().digits, "4");
    }
}

}  // namespace game
