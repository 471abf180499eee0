#include "screens/places.h"

namespace game {

Builder builderOf(int screen) {
    static constexpr Region (*places[])() = {
#define PLACE(name) name,
#include "screens/places.inc"
#undef PLACE
    };
    for (const auto place : places)
        for (const auto& room : place().screens)
            if (room.screen == screen)
                return [build = room.build, ambience = place().ambience](Screen& s) {
                    build(s);
                    if (ambience && !s.hasAmbience()) s.ambience(*ambience);
                };
    return {};
}

}  // namespace game
