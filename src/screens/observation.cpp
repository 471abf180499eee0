// The observation room: behind a padded door, chairs before a window, so that nobody who was watched knew.
#include "puzzles/observation_lock.h"
#include "screens/places.h"

namespace game {

// --- Screens 244 and 273: the padded door and its lock

static void loadScene244(Screen& s) {
    s.ambience("RoomAmbience");
    s.background();
    showObservationLock(s);
    s.lamps({.3});
    s.hotspot("scene244Door", says("It's locked, I'll need to take a closer look at that strange looking panel",
                                   3400ms));
    s.hotspot("scene244Slippers",
              says("Felt slippers, so that no step is heard. One pair never came back", 3900ms));
    s.exit("scene244to273");
}

static void loadScene273(Screen& s) {
    s.ambience("RoomAmbience");
    s.open<ObservationLock>();
}

std::span<const Place> observation() {
    static constexpr Place screens[] = {{244, loadScene244}, {273, loadScene273}};
    return screens;
}

}  // namespace game
