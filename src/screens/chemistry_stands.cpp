// The two stands of the chemistry laboratory where acid is made.
#include "puzzles/flask_stand.h"
#include "screens/places.h"

namespace game {

static void loadScene199(Screen& s) {
    s.open<FumeHood>();
    s.ambience("PowerRoomAmbience");
}

static void loadScene204(Screen& s) {
    s.open<Burner>();
    s.ambience("PowerRoomAmbience");
}

std::span<const Place> chemistryStands() {
    static constexpr Place screens[] = {{199, loadScene199}, {204, loadScene204}};
    return screens;
}

}  // namespace game
