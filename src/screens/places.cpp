#include "screens/places.h"

namespace game {

Builder builderOf(int screen) {
    for (const auto& place : {outside(), tunnel(), scale(), platform(), truck(), trainRoom(), floodedRooms(),
                              cabin(), corridor()})
        for (const auto& room : place)
            if (room.screen == screen) return room.build;
    return {};
}

}  // namespace game
