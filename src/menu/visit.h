// What the game sets right before the menu is seen.
#pragma once

#include "framework/core.h"

namespace menu {

// Whether the player has just finished the game: counted, and a new game made ready.
bool beginVisit(pendrel::Core& pendrel);

}  // namespace menu
