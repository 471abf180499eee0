// What the medical wing keeps under lock, and its light box: close-ups of the rooms round them.
#include "puzzles/file_drawer.h"
#include "puzzles/light_box.h"
#include "puzzles/medicine_rings.h"
#include "screens/places.h"

namespace game {

Place medicalCabinets() {
    static constexpr Entry screens[] = {
        {268, closeUp<FileDrawer>}, {270, closeUp<MedicineRings>}, {275, closeUp<LightBox>}};
    return {screens, SoundName("RoomAmbience")};
}

}  // namespace game
