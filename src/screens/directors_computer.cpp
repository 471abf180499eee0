// The computer on the director's desk, from near.
#include "puzzles/office_computer.h"
#include "screens/places.h"

namespace game {

static void loadScene142(Screen& s) {
    s.ambience("RoomAmbience");
    s.open<OfficeComputer>();
}

std::span<const Place> directorsComputer() {
    static constexpr Place screens[] = {{142, loadScene142}};
    return screens;
}

}  // namespace game
