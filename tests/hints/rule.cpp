/*
 * Checks that conditions joined by &&, || and ! hold for the same saves as the C++ expression they
 * are written like, and that a rule whose condition holds is final, even if the rules nested in it
 * give no answer.
 */
#include "hints/rule.h"

#include <gtest/gtest.h>

namespace hints {

TEST(Hints, ConditionsJoinAsTheyRead) {
    const Condition ladder = is("ladder", "yes"), fan = is("fan", "yes"), boots = is("boots", "yes");
    const struct {
        Condition condition;
        bool (*meaning)(bool ladder, bool fan, bool boots);
    } cases[] = {
        {(ladder && fan) || boots, [](bool l, bool f, bool b) { return (l && f) || b; }},
        {ladder && (fan || boots), [](bool l, bool f, bool b) { return l && (f || b); }},
        {!(ladder && fan) && boots, [](bool l, bool f, bool b) { return !(l && f) && b; }},
        {!((ladder && fan) || !boots), [](bool l, bool f, bool b) { return !((l && f) || !b); }},
        {otherwise, [](bool, bool, bool) { return true; }},
    };
    pendrel::Data save;
    // The three low bits of state are ladder, fan and boots, so eight rounds cover all their
    // combinations. State 5 is 101 in binary: ladder and boots are held, the fan is not.
    for (int state = 0; state < 8; ++state) {
        const bool held[] = {bool(state & 1), bool(state & 2), bool(state & 4)};
        save.set("ladder", held[0] ? "yes" : "no");
        save.set("fan", held[1] ? "yes" : "no");
        save.set("boots", held[2] ? "yes" : "no");
        for (const auto& [condition, meaning] : cases)
            EXPECT_EQ(condition.holds(save), meaning(held[0], held[1], held[2])) << state;
    }
}

TEST(Hints, ARuleWithNothingToSayEndsTheSearch) {
    const Rules rules{{is("gear", "no"), Rules{{is("fan", "yes"), say("fan", 1s)}}},
                      {otherwise, say("last", 1s)}};
    pendrel::Data save;
    // With gear at "no" the outer rule matches and the one inside does not. The result is a bare
    // Help, and "last" is not reached.
    EXPECT_TRUE(std::holds_alternative<Help>(answer(rules, save)));
    save.set("gear", "yes");
    EXPECT_EQ(std::get<Remark>(answer(rules, save)).english, "last");
}

}  // namespace hints
