// What is seen before the main menu: a moment of darkness, then the game's logo.
#pragma once

#include "stage/stage.h"

namespace app {

// "beginview", "companyview"; they lead to "homeview".
void addSplashScenes(stage::Stage& stage);

}  // namespace app
