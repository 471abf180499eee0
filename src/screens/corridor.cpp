// The corridor behind the sliding door, where the second part of the act begins.
#include "game_screen/acts.h"
#include "screens/places.h"

namespace game {

static void loadScene48(Screen& s) {
    beginAct(s, "1_2");
    s.background();
    s.picture("open", "scene48_dooropen").when("securitydoor", "open");
    s.exit("scene48to49");
    s.lamps({.42, .4});
}

std::span<const Place> corridor() {
    static constexpr Place screens[] = {{48, loadScene48}};
    return screens;
}

}  // namespace game
