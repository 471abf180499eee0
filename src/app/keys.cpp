/*
 * Turns key presses into actions for the window, the stage and an open close-up. One listener on
 * the core's events does it all, and a key may serve several: Escape also reaches the close-up,
 * since the step back is put off.
 */
#include "app/keys.h"

#include "game_screen/close_up.h"

namespace app {

using namespace std::chrono_literals;

void handleKeys(Application& app, std::function<void()> changeWindow) {
    auto& input = app.pendrel.input;
    input.add("alt", {"left alt", "right alt"});
    input.add("screenshot", {"f12"});
    const auto onKey = [&, changeWindow = std::move(changeWindow)](const pendrel::InputEvent& key) {
        if (key.phase != pendrel::ButtonState::justPressed) return;
        // Alt counts as held even when it goes down together with Return.
        const bool alt = input.isButtonPressed("alt") || input.wasButtonJustPressed("alt");
        if (key.button == "f11" || (key.button == "return" && alt)) changeWindow();
        // In a turn of its own: it may end the scene.
        if (key.button == "escape") app.pendrel.after(0ms, [&app] { app.stage.escape(); });
        const auto* screen = app.game() ? app.game()->screen() : nullptr;
        if (screen && screen->closeUp) screen->closeUp->keyPressed(key.button);
    };
    app.pendrel.events.listen<pendrel::InputEvent>(app.pendrel, onKey);
}

}  // namespace app
