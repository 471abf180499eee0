// The post of Yusra Pell, who held the anomaly while all others left.
#include "puzzles/shutdown_console.h"
#include "screens/places.h"

namespace game {

// --- Screen 325: the shutdown console

static void loadScene325(Screen& s) {
    s.ambience("ServerRoomAmbience");
    s.open<ShutdownConsole>();
}

std::span<const Place> console() {
    static constexpr Place rooms[] = {{325, loadScene325}};
    return rooms;
}

}  // namespace game
