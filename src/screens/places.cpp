#include "screens/places.h"

namespace game {

Builder builderOf(int screen) {
    static constexpr std::span<const Place> (*places[])() = {
#define PLACE(name) name,
#include "screens/places.inc"
#undef PLACE
    };
    for (const auto place : places)
        for (const auto& room : place())
            if (room.screen == screen) return room.build;
    return {};
}

}  // namespace game
