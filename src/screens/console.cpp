// The post of Yusra Pell, who held the anomaly while all others left.
#include "puzzles/shutdown_console.h"
#include "screens/places.h"

namespace game {

// --- Screen 325: the shutdown console

Place console() {
    static constexpr Entry screens[] = {{325, closeUp<ShutdownConsole>}};
    return {screens, SoundName("ServerRoomAmbience")};
}

}  // namespace game
