/*
 * SDL's events for keys and controllers are turned into named presses and axis values, and passed
 * to the stage's onKey and onAxis when those are set. tellKeys also opens and closes controllers
 * as they come and go, since SDL reports buttons and axes only of those that are open.
 */
#include "stage/keys.h"

#include <SDL.h>

#include <algorithm>

#include "stage/stage.h"

namespace stage {

void openControllers() { SDL_InitSubSystem(SDL_INIT_GAMECONTROLLER); }

// "escape", "f11", "left alt", "a"
static std::string nameOf(SDL_Keycode key) {
    std::string name = SDL_GetKeyName(key);
    std::ranges::transform(name, name.begin(), [](unsigned char c) { return std::tolower(c); });
    return name;
}

// "buttonA"; the cross is "up", "down", "left" and "right", as on a keyboard.
static std::string nameOf(SDL_GameControllerButton button) {
    const char* known = SDL_GameControllerGetStringForButton(button);
    std::string name = known ? known : "";
    // "dpup" becomes "up", while "a" becomes "buttonA"; a button SDL has no name for is just
    // "button".
    if (name.starts_with("dp")) return name.substr(2);
    if (!name.empty()) name[0] = char(std::toupper(name[0]));
    return "button" + name;
}

static std::string deviceOf(SDL_JoystickID id) {
    // SDL answers -1 when no player is assigned; that counts as "Gamepad 1", like player 0.
    const int player = SDL_GameControllerGetPlayerIndex(SDL_GameControllerFromInstanceID(id));
    return "Gamepad " + std::to_string(std::max(player, 0) + 1);
}

void tellKeys(Stage& stage, const SDL_Event& event) {
    switch (event.type) {
        case SDL_KEYDOWN:
        case SDL_KEYUP:
            if (stage.onKey && !event.key.repeat)
                stage.onKey({nameOf(event.key.keysym.sym), event.type == SDL_KEYDOWN});
            break;
        // Here `which` is a device index, but in the other controller events it is an instance id.
        case SDL_CONTROLLERDEVICEADDED: SDL_GameControllerOpen(event.cdevice.which); break;
        case SDL_CONTROLLERDEVICEREMOVED:
            SDL_GameControllerClose(SDL_GameControllerFromInstanceID(event.cdevice.which));
            break;
        case SDL_CONTROLLERBUTTONDOWN:
        case SDL_CONTROLLERBUTTONUP:
            if (stage.onKey)
                stage.onKey({nameOf(SDL_GameControllerButton(event.cbutton.button)),
                             event.type == SDL_CONTROLLERBUTTONDOWN, deviceOf(event.cbutton.which)});
            break;
        case SDL_CONTROLLERAXISMOTION:
            if (stage.onAxis)
                stage.onAxis({event.caxis.axis + 1, event.caxis.value / 32767., deviceOf(event.caxis.which)});
            break;
        default: break;
    }
}

}  // namespace stage
