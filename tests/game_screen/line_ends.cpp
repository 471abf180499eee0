/*
 * Checks that inLines breaks a text after a sentence or clause where it can, leaves a no-break
 * space alone, finds places in Japanese without spaces, and keeps a single word whole even if two
 * lines are asked for.
 */
#include "game_screen/line_ends.h"

#include <gtest/gtest.h>

struct Remark {
    const char* text;
    int lines;
    const char* broken;
};

TEST(LineEnds, AreWhereAReaderWouldPause) {
    const Remark remarks[] = {
        {"Not a sound. Nobody should change a tire without music", 2,
         "Not a sound. Nobody should\nchange a tire without music"},
        {"It won't open, the lock is frozen solid", 2, "It won't open,\nthe lock is frozen solid"},
        {"Il est fermé à clé\u00a0! Qui a la clé\u00a0?", 2,
         "Il est fermé à clé\u00a0!\nQui a la clé\u00a0?"},
        {"薬品や実験用品が通路じゅうに散らばっている", 2, "薬品や実験用品が\n通路じゅうに散らばっている"},
        {"受話器が外れたままだ。話の途中で行ってしまったらしい", 2,
         "受話器が外れたままだ。\n話の途中で行ってしまったらしい"},
        {"one two three four five six", 3, "one two\nthree four\nfive six"},
        {"Unbreakable", 2, "Unbreakable"},
    };
    // The last argument shrinks as lines are added: .245 for two, about .163 for three.
    for (const auto& [text, lines, broken] : remarks)
        EXPECT_EQ(game::inLines(text, lines, .49 / lines), broken);
}
