/*
 * Finds the builder of a screen by its number among the places listed in places.inc, and wraps it
 * so that the place's ambience is set only after the build, and only if the screen chose none.
 */
#include "screens/places.h"

namespace game {

Builder builderOf(int screen) {
    static constexpr Place (*places[])() = {
#define PLACE(name) name,
#include "screens/places.inc"
#undef PLACE
    };
    for (const auto place : places)
        for (const auto& entry : place().screens)
            if (entry.screen == screen)
                return [build = entry.build, ambience = place().ambience](Screen& s) {
                    build(s);
                    if (ambience && !s.hasAmbience()) s.ambience(*ambience);
                };
    return {};
}

}  // namespace game
