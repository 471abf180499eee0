// The computer on the director's desk, from near.
#include "puzzles/office_computer.h"
#include "screens/places.h"

namespace game {

Place directorsComputer() {
    static constexpr Entry screens[] = {{142, closeUp<OfficeComputer>}};
    return {screens, SoundName("RoomAmbience")};
}

}  // namespace game
