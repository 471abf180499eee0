#include "game_screen/map.h"

#include <gtest/gtest.h>

#include <map>
#include <set>

using namespace game;

// Screens that are never shown.
static const std::set<int> unused = {336, 339, 363, 375, 376, 377, 382, 384};

// What leads on and is no exit: a trunk, a ladder, a lift, a fall, and doors that lead further once they are
// open.
constexpr Ways otherWays[] = {
    {1, {2}},     {9, {37}},    {18, {48}},   {23, {25}},   {56, {81}},   {57, {81}},   {58, {79}},
    {67, {104}},  {97, {164}},  {101, {76}},  {102, {50}},  {148, {169}}, {165, {167}}, {166, {272}},
    {167, {331}}, {170, {260}}, {173, {186}}, {178, {197}}, {180, {221}}, {183, {231}}, {185, {209}},
    {233, {259}}, {240, {241}}, {242, {256}}, {249, {271}}, {325, {386}}, {346, {379}}, {373, {391}},
};

template <class Act>
static void forEachWay(Act act) {
    const auto walk = [&](const auto& table) {
        for (const Ways& ways : table)
            for (int to : ways.to)
                if (to) act(ways.from, to);
    };
    walk(exits);
    walk(otherWays);
}

TEST(Map, LeadsToEveryScreenFromTheFirst) {
    std::multimap<int, int> ways;
    forEachWay([&](int from, int to) { ways.emplace(from, to); });
    for (int screen = 1; screen <= lastScreen; ++screen) ways.emplace(screen, parentOf(screen));
    for (const auto& back : otherWaysBack) ways.emplace(back.from, back.to);
    // An open door is walked through: the way back from its lock is the way on.
    std::set<int> reached, next = {3};
    while (!next.empty()) {
        const int here = *next.begin();
        next.erase(next.begin());
        if (!here || !reached.insert(here).second) continue;
        for (auto [way, end] = ways.equal_range(here); way != end; ++way)
            if (!reached.contains(way->second)) next.insert(way->second);
    }
    for (int screen = 1; screen <= lastScreen; ++screen)
        EXPECT_EQ(reached.contains(screen), !unused.contains(screen)) << "screen " << screen;
}

TEST(Map, LeadsNowhereElse) {
    const auto exists = [](int screen) {
        return screen >= 1 && screen <= lastScreen && !unused.contains(screen);
    };
    forEachWay([&](int from, int to) { EXPECT_TRUE(exists(from) && exists(to)) << from << " to " << to; });
    for (const auto& back : waysBack)
        EXPECT_TRUE(exists(back.from) && (!back.to || exists(back.to))) << "back from " << back.from;
}

// From every screen the back arrow leads outside, where there is none; after the calamity and the fall the
// world begins anew.
TEST(Map, LeadsBackToTheStart) {
    for (int screen = 1; screen <= lastScreen; ++screen) {
        if (unused.contains(screen)) continue;
        int here = screen;
        for (int steps = 0; parentOf(here) && steps < 100; ++steps) here = parentOf(here);
        EXPECT_TRUE(here == 1 || here == 386 || here == 391) << screen << " leads back to " << here;
    }
}
