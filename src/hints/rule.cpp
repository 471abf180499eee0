/*
 * Keeps a condition as a list of ways, each a list of tests: it holds when all tests of one way
 * pass. The operators build new lists of the same form, and answer walks the rules with them,
 * going down into nested lists.
 */
#include "hints/rule.h"

#include <algorithm>

namespace hints {

bool Condition::holds(const pendrel::Data& save) const {
    const auto passes = [&save](const Test& test) { return save.is(test.key, test.value) == test.equal; };
    // A way without tests passes, as in otherwise; a condition without ways never holds.
    return std::ranges::any_of(ways, [&](const auto& way) { return std::ranges::all_of(way, passes); });
}

// Pairs the ways: 2 of a and 3 of b make 6.
Condition operator&&(const Condition& a, const Condition& b) {
    Condition both;
    both.ways.clear();
    for (const auto& first : a.ways)
        for (const auto& second : b.ways) {
            auto& way = both.ways.emplace_back(first);
            way.insert(way.end(), second.begin(), second.end());
        }
    return both;
}

Condition operator||(Condition a, const Condition& b) {
    a.ways.insert(a.ways.end(), b.ways.begin(), b.ways.end());
    return a;
}

// Negating otherwise leaves no ways, so the result never holds; left starts from that.
Condition operator!(const Condition& a) {
    Condition none;
    for (const auto& way : a.ways) {  // one test of each way must fail
        Condition fails;
        fails.ways.clear();
        for (auto test : way) {
            test.equal = !test.equal;
            fails.ways.push_back({test});
        }
        none = none && fails;
    }
    return none;
}

// Holds only while one of the things does; the room answers first, wherever here fails.
Rule left(Answer room, const Condition& here, Rules things) {
    Condition any = !otherwise;
    for (const auto& thing : things) any = any || thing.when;
    things.insert(things.begin(), {!here, std::move(room)});
    return {any, std::move(things)};
}

Answer answer(const Rules& rules, const pendrel::Data& save) {
    for (const auto& rule : rules)
        if (rule.when.holds(save)) {
            // The first rule that holds is final: if the inner list gives none, later rules are
            // not tried.
            if (const auto* more = std::get_if<Rules>(&rule.then)) return answer(*more, save);
            return rule.then;
        }
    return Help::none;
}

}  // namespace hints
