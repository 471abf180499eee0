// What the light bulb knows: rules that are asked in their order, and answers. See table.h.
#pragma once

#include <concepts>
#include <string_view>
#include <variant>
#include <vector>

#include "memory/data.h"

namespace hints {

using pendrel::SaveKey;
using stage::Time;
using namespace std::chrono_literals;

// What the saved game must hold for a rule: is("ladder", "placed") && !is("fan", "yes").
class Condition {
  public:
    Condition(SaveKey key, std::string_view value) : ways{{{key, value, true}}} {}
    bool holds(const pendrel::Data& save) const;
    friend Condition operator&&(const Condition& a, const Condition& b);
    friend Condition operator||(Condition a, const Condition& b);
    friend Condition operator!(const Condition& a);
    static Condition always() { return Condition(); }

  private:
    struct Test {
        SaveKey key;
        std::string_view value;
        bool equal;
    };
    Condition() : ways{{}} {}
    std::vector<std::vector<Test>> ways;  // all tests of one of them must hold
};
inline Condition is(SaveKey key, std::string_view value) { return {key, value}; }
template <std::convertible_to<std::string_view>... Screen>
Condition at(Screen... screen) {  // any of them
    return (is("scene", screen) || ...);
}
inline const Condition otherwise = Condition::always();

// --- The answers

struct Remark {
    std::string_view english;
    Time length;
    std::string_view next{};  // a second thought
};
// Pictures named after the set, numbered from 1. The last one may offer to solve the puzzle.
struct Cards {
    std::string_view set;
    int count;
    bool solves = false;
};
enum class Help {
    none,
    step,  // the close-up makes its own next move
    skip,  // it is solved, if the player agrees
};
struct Rule;
using Rules = std::vector<Rule>;
using Answer = std::variant<Help, Remark, Cards, Rules>;

struct Rule {
    Condition when;
    Answer then;  // where rules follow and none of them holds, the answer is none
};

inline Answer say(std::string_view english, Time length = 4400ms) { return Remark{english, length}; }
inline Answer followedBy(std::string_view english, Answer first) {
    std::get<Remark>(first).next = english;
    return first;
}
inline Answer cards(std::string_view set, int count) { return Cards{set, count}; }
inline Answer solvingCards(std::string_view set, int count) { return Cards{set, count, true}; }

// Things that were left behind: from elsewhere one hears of their room, and in it of what lies where.
Rule left(Answer room, const Condition& here, Rules things);

// The first rule that holds answers; it never is a list of rules.
Answer answer(const Rules& rules, const pendrel::Data& save);

}  // namespace hints
