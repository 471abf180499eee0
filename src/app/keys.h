// The keys of the whole game, beside those that a scene listens to itself.
#pragma once

#include <functional>

#include "app/application.h"

namespace app {

// F11 and Alt+Return change between the window and the whole screen, Escape takes a step back. Close-ups hear
// all keys.
void handleKeys(Application& app, std::function<void()> changeWindow);

}  // namespace app
