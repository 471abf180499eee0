// What the medical wing keeps under lock, and its light box: close-ups of the rooms round them.
#include "puzzles/file_drawer.h"
#include "puzzles/light_box.h"
#include "puzzles/medicine_rings.h"
#include "screens/places.h"

namespace game {

template <class T>
static void show(Screen& s) {
    s.open<T>();
}

Place medicalCabinets() {
    static constexpr Entry screens[] = {
        {268, show<FileDrawer>}, {270, show<MedicineRings>}, {275, show<LightBox>}};
    return {screens, SoundName("RoomAmbience")};
}

}  // namespace game
