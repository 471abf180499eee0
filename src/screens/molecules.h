// Two models of molecules, one in the chemistry laboratory and one among the chemicals. Whichever is seen
// first puzzles; with the other, both are known.
#pragma once

#include "game_screen/screen.h"

namespace game {

inline constexpr std::string_view inLaboratory = "1", amongChemicals = "2";

inline void seeMolecule(Screen& s, std::string_view here) {
    if (s.is("moleculeseenfirst", "0"))
        s.save("moleculeseenfirst", here);
    else if (!s.is("moleculeseenfirst", here))
        s.seen("act2_1_moleculeseen");
}

inline Screen::Handler remarkOnMolecule(std::string_view here) {
    return [here](Screen& s) {
        if (s.is("moleculeseenfirst", here))
            s.remark("What a strange structure. It's unlike any chemical I know", 4400ms);
        else
            s.remark("Another unusual structure");
    };
}

}  // namespace game
