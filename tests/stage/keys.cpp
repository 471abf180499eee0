/*
 * Feeds hand-made SDL events to tellKeys and compares what the stage's onKey hears: the key's
 * name, whether it went down or up, and the device it belongs to.
 */
#include "stage/keys.h"

#include <SDL.h>
#include <gtest/gtest.h>

#include "../folder.h"
#include "stage/stage.h"

// What the machine says, and what the stage hears.
TEST(Keys, HaveTheirNames) {
    const Folder folder;
    stage::Stage stage({.documents = folder.documents, .silent = true});
    std::string heard;
    stage.onKey = [&](const stage::Key& key) {
        // A keyboard leaves the device empty, so its words end in a blank.
        heard = key.name + (key.down ? " down " : " up ") + key.device;
    };
    const auto key = [](SDL_EventType type, SDL_Keycode code, bool repeat = false) {
        // The rest of the event is zero, so both key and button events carry device number 0.
        SDL_Event event{.type = type};
        event.key.keysym.sym = code;
        event.key.repeat = repeat;
        return event;
    };
    const auto button = [](SDL_GameControllerButton code) {
        SDL_Event event{.type = SDL_CONTROLLERBUTTONDOWN};
        event.cbutton.button = code;
        return event;
    };
    for (const auto& [event, words] : {std::pair{key(SDL_KEYDOWN, SDLK_ESCAPE), "escape down "},
                                       {key(SDL_KEYUP, SDLK_F11), "f11 up "},
                                       {key(SDL_KEYDOWN, SDLK_F11, true), ""},
                                       {button(SDL_CONTROLLER_BUTTON_A), "buttonA down Gamepad 1"},
                                       {button(SDL_CONTROLLER_BUTTON_DPAD_UP), "up down Gamepad 1"}}) {
        heard.clear();
        tellKeys(stage, event);
        EXPECT_EQ(heard, words);
    }
}
