// The post of Yusra Pell, who held the anomaly while all others left.
#include "puzzles/shutdown_console.h"
#include "screens/places.h"

namespace game {

// --- Screen 325: the shutdown console

Region console() {
    static constexpr Place rooms[] = {{325, closeUp<ShutdownConsole>}};
    return {rooms, SoundName("ServerRoomAmbience")};
}

}  // namespace game
