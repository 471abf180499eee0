// The map of the facility: which screen leads to which. Screens are numbered from 1.
#pragma once

#include <algorithm>
#include <array>
#include <string_view>

#include "memory/data.h"

namespace game {

using pendrel::lastScreen;

// Holds the ways between screens as constant tables and answers questions about them, mostly while
// compiling. Exits are listed in one direction, from a screen to those it opens on. parentOf()
// reads them backwards to find where the back arrow leads, after a look at the exceptions in
// waysBack. An Exit starts as text, which readExit() splits into two numbers and isExit() looks up
// in the same table, so a new exit needs its entry there before a script can name it. The number 0
// stands for no screen throughout, which is why the functions treat it apart.
struct Ways {
    int from;
    std::array<int, 6> to;  // filled up with 0
    // Without the test for 0, the filler would match: the row {1, {3}} holds five zeros after the
    // 3.
    constexpr bool leadTo(int screen) const { return screen && std::ranges::find(to, screen) != to.end(); }
};

// clang-format off

// What s.exit("scene1to3") may name.
inline constexpr Ways exits[] = {
    {1, {3}}, {3, {1, 4}}, {4, {5, 6, 7}}, {7, {8}}, {8, {9, 13}}, {9, {10}}, {10, {11, 12}}, {13, {14, 44}},
    {14, {15, 18}}, {15, {16, 17}}, {18, {19}}, {19, {30}}, {20, {21, 22, 36, 45}}, {22, {23, 24}},
    {23, {27, 47}}, {24, {26}}, {26, {46}}, {27, {28, 32}}, {28, {29, 31}}, {32, {33}}, {33, {34}},
    {34, {55}}, {37, {38, 39}}, {39, {41, 42}}, {42, {43, 317}}, {44, {20, 22}}, {48, {49}},
    {49, {51, 76, 101}}, {51, {52, 102}}, {52, {53, 56}}, {53, {54, 96}}, {56, {57, 97}},
    {58, {59, 61, 69, 79}}, {59, {103}}, {61, {62, 94}}, {62, {63, 82}}, {63, {95}}, {64, {65}},
    {65, {66, 67}}, {67, {68}}, {68, {35}}, {69, {64, 70}}, {70, {71, 72, 73}}, {71, {89}}, {73, {74, 75}},
    {76, {77}}, {77, {40, 78}}, {79, {80}}, {80, {91, 92}}, {82, {84, 318}}, {83, {60}}, {84, {85, 86}},
    {86, {87, 88}}, {92, {93}}, {97, {58}}, {98, {128, 129}}, {99, {100}}, {104, {106}}, {106, {104, 107}},
    {107, {108}}, {108, {109, 130}}, {109, {98, 110}}, {110, {125, 126, 248}}, {111, {112, 116}},
    {112, {113, 114}}, {114, {115}}, {116, {120, 124}}, {120, {121}}, {121, {99, 122}},
    {124, {117, 118, 119, 123}}, {125, {111}}, {126, {127}}, {127, {143}}, {130, {131}}, {131, {132}},
    {132, {133, 136}}, {133, {134, 135}}, {134, {105}}, {135, {90, 145}}, {136, {137, 138}},
    {138, {139, 140}}, {140, {141, 142}}, {144, {161, 269}}, {145, {146}}, {146, {147}}, {147, {148, 149}},
    {148, {162, 169}}, {149, {150, 152}}, {150, {151}}, {152, {153, 165}}, {153, {154, 155}},
    {154, {156, 157}}, {155, {158, 159, 160}}, {163, {144}}, {165, {166, 168}}, {168, {163}}, {169, {170}},
    {170, {171, 173, 174}}, {171, {172}}, {172, {260}}, {174, {175, 177}}, {175, {215}}, {176, {189}},
    {177, {178, 179, 184}}, {179, {180, 181}}, {180, {220}}, {181, {182}}, {182, {183}}, {184, {185}},
    {186, {176, 187}}, {187, {188}}, {189, {191, 192}}, {192, {193, 194, 196}}, {193, {230}}, {194, {196}},
    {197, {198, 201}}, {198, {199, 207, 208}}, {201, {202, 204, 206}}, {202, {203}}, {207, {225}},
    {208, {190}}, {209, {211, 213}}, {211, {195, 212, 320}}, {213, {214}}, {214, {216, 218}}, {216, {217}},
    {218, {205, 219}}, {221, {222, 223, 226}}, {223, {224}}, {226, {227, 228}}, {228, {229}},
    {231, {232, 236}}, {232, {233, 235}}, {233, {234}}, {235, {210}}, {236, {237, 238}}, {238, {200}},
    {239, {240, 242}}, {240, {268}}, {242, {243, 244, 245}}, {243, {246, 249, 251}}, {244, {273}},
    {246, {247, 275}}, {247, {270}}, {249, {250}}, {251, {252, 253, 254}}, {254, {255}}, {256, {257, 258}},
    {257, {321}}, {260, {261, 263}}, {261, {262}}, {262, {264, 274}}, {263, {239}}, {264, {265, 267}},
    {265, {266}}, {272, {276}}, {276, {277, 278}}, {277, {287}}, {278, {279, 282}}, {279, {281}},
    {282, {283, 293}}, {283, {284, 304}}, {284, {286}}, {287, {288}}, {288, {289}}, {289, {291, 292}},
    {293, {294, 296, 297}}, {294, {285}}, {296, {324}}, {297, {298, 300}}, {298, {299}}, {300, {302, 322}},
    {302, {303}}, {304, {305, 308}}, {305, {306, 307}}, {306, {290}}, {308, {310, 311}}, {310, {280}},
    {311, {312, 313}}, {312, {309}}, {313, {314}}, {318, {83, 319}}, {322, {301, 323}}, {331, {332}},
    {332, {333, 334}}, {333, {335, 340, 346}}, {335, {356}}, {337, {326, 355}}, {338, {351}},
    {340, {337, 338, 341}}, {341, {342, 343}}, {343, {344, 345}}, {346, {347, 348}}, {347, {379}},
    {348, {349, 350}}, {349, {327}}, {350, {354}}, {351, {353}}, {353, {352}}, {354, {362, 378}},
    {355, {357}}, {358, {359, 360}}, {359, {364}}, {360, {361}}, {362, {366, 385}}, {364, {367, 372, 373}},
    {366, {369, 371}}, {367, {368}}, {368, {329}}, {369, {330, 370}}, {371, {315}}, {373, {374}},
    {379, {380, 383}}, {380, {325, 381}}, {383, {328}}, {385, {365}}, {386, {387, 390}}, {387, {388, 389}},
    {388, {295}}, {389, {358}}, {391, {393}}, {392, {316}}, {393, {392}},
};

// Serves twice: as a row of waysBack, where `to` is the parent, and as the pair that readExit()
// takes out of an exit's name, where `to` is the screen ahead.
struct WayBack {
    int from, to;
};

// Where the back arrow leads from screens that no exit leads to, or several.
inline constexpr WayBack waysBack[] = {
    {1, 0}, {2, 1}, {22, 44}, {25, 23}, {37, 9}, {48, 18}, {50, 102}, {81, 56}, {104, 67}, {164, 97},
    {167, 165}, {186, 173}, {197, 178}, {209, 185}, {221, 180}, {231, 183}, {241, 240}, {256, 242},
    {259, 233}, {260, 170}, {271, 249}, {272, 166}, {331, 167}, {379, 346},
};

// Another parent while a key holds a value; 0: no way back.
struct OtherWayBack {
    // The screen that the player would leave by the back arrow.
    int from;
    pendrel::SaveKey key;
    std::string_view value;
    int to;
};
// parentOf() takes nothing but a screen number and does not look here, so its caller has to
// compare these rows with the save. Screen 35, for instance, has 68 as its parent through the
// exits, but 67 while "stairwellpadlock" is "complete".
inline constexpr OtherWayBack otherWaysBack[] = {
    {30, "slidingdoor", "open", 18},
    {35, "stairwellpadlock", "complete", 67},
    {45, "truckdoor", "open", 36},
    {103, "maintenancedoor", "open", 79},
    {135, "elevatorfloor", "0", 0},
    {172, "medgate", "open", 170},
    {196, "scene196fromscene", "194", 194},
    {273, "act2_2_obsdoor", "open", 256},
};
// clang-format on

// The screen that the back arrow leads to, 0: none. It does not retrace the player's way: it is the one whose
// exit leads here, unless the list above says otherwise.
constexpr int parentOf(int screen) {
    // Has to come before the exits to overrule them. Screen 22 is reached from both 20 and 44; the
    // exits alone would give 20, the row here gives 44.
    for (const auto& way : waysBack)
        if (way.from == screen) return way.to;
    // The first row that fits wins, so the order of the table matters where several lead to one
    // screen: 196 is listed under 192 and 194, and the answer is 192.
    for (const auto& ways : exits)
        if (ways.leadTo(screen)) return ways.from;
    return 0;
}

// "scene4to5" as a pair of screens; {0, 0} for a name of another form.
constexpr WayBack readExit(std::string_view name) {
    // For "scene13to44", `number` points at way.from while 1 and 3 build up 13, then moves on to
    // way.to, where 4 and 4 build up 44.
    WayBack way{0, 0};
    if (!name.starts_with("scene")) return {0, 0};
    int* number = &way.from;
    for (name.remove_prefix(5); !name.empty(); name.remove_prefix(1)) {
        // A second "to" fails the pointer test, falls through to the digits and is refused there.
        if (name.starts_with("to") && number == &way.from) {
            number = &way.to;
            // Takes off the "t"; the loop's own step takes off the "o".
            name.remove_prefix(1);
        } else if (name[0] >= '0' && name[0] <= '9') {
            *number = *number * 10 + (name[0] - '0');
        } else {
            return {0, 0};
        }
    }
    // A number left out stays 0, so "scene4" and "sceneto5" are refused here, not in the loop.
    return way.from && way.to ? way : WayBack{0, 0};
}

// Direction counts: 3 to 4 is an exit, 4 to 3 is not. The {0, 0} of an unreadable name fails as
// well, since no row starts from 0.
constexpr bool isExit(WayBack way) {
    return std::ranges::any_of(exits,
                               [way](const Ways& w) { return w.from == way.from && w.leadTo(way.to); });
}

// An exit, written as text where it is used. One that is not on the map does not compile.
class Exit {
  public:
    consteval Exit(const char* name)
        : name(name), target(readExit(name).to) {  // NOLINT: meant to be implicit
        // A misspelt name and a well-formed one without an entry both end here, and a throw in a
        // consteval constructor stops the build.
        if (!isExit(readExit(name))) throw "no such exit on the map";
    }
    std::string_view name;
    // Where the exit leads; the screen it starts from is kept just as part of the name.
    int target;
};

}  // namespace game
