// What lies behind the menu: the way into the mountain, and its lamps.
#pragma once

#include "stage/object.h"

namespace menu {

void buildScenery(stage::Group& scenery);

}  // namespace menu
