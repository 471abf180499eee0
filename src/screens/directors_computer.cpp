// The computer on the director's desk, from near.
#include "puzzles/office_computer.h"
#include "screens/places.h"

namespace game {

Region directorsComputer() {
    static constexpr Place screens[] = {{142, closeUp<OfficeComputer>}};
    return {screens, SoundName("RoomAmbience")};
}

}  // namespace game
