// Keys, and the buttons and sticks of game controllers, from the machine to the stage.
#pragma once

union SDL_Event;

namespace stage {

class Stage;

// Listens to the controllers that are there, and to those that come later.
void openControllers();
void tellKeys(Stage& stage, const SDL_Event& event);

}  // namespace stage
