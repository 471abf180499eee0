/*
 * Puts the stage and the framework's core together into one game. The settings are completed
 * first, because the stage is built from them and the core from the stage; then the scenes are
 * added by name, and start() goes to the first of them. Two hooks tie the scenes to the save: a
 * running game writes its state before the farewell, and the end of a turn looks whether saving
 * still works.
 */
#include "app/application.h"

#include <SDL.h>

#include <cstdlib>
#include <nlohmann/json.hpp>
#include <stdexcept>

#include "app/splash.h"
#include "memory/new_game.h"
#include "menu/menu.h"
#include "screens/places.h"
#include "stage/alert.h"

namespace app {

namespace fs = std::filesystem;

// The assets lie beside the program, above it while it is being worked on, or where an installed game has
// them.
static std::string findAssets() {
    const std::unique_ptr<char, decltype(&SDL_free)> base(SDL_GetBasePath(), SDL_free);
    // Without a base path the folders are looked for from the working directory.
    const fs::path program = base ? base.get() : "";
    std::string looked;
    for (const fs::path& folder :
         {program / "assets", program / "../assets", program / "../share/games/corvale/assets"}) {
        if (fs::exists(folder)) return folder.lexically_normal();
        looked += "\n  " + folder.lexically_normal().string();
    }
    throw std::runtime_error("Corvale finds no folder with its pictures and sounds. It looked for" + looked);
}

static stage::Settings complete(stage::Settings settings) {
    if (settings.assets.empty()) settings.assets = findAssets();
    // OpenAL's options, unless the player names others.
    ::setenv("ALSOFT_CONF", (settings.assets + "/alsoft.conf").c_str(), 0);
    return settings;
}

Application::Application(const stage::Settings& settings, const services::AddOns& addOns)
    : stage(complete(settings)), pendrel(stage, services::offers(addOns)) {
    // Such a library counts the starts by itself.
    if (const auto analytics = addOns.find("analytics"); analytics != addOns.end())
        analytics->second("init", {}, {});
    addSplashScenes(stage);
    menu::addScene(pendrel);
    game::addScene(stage, data(), texts(), game::builderOf);
    // game() is null while another scene is on, and then there is no state to write.
    data().beforeFarewell(pendrel, [this] {
        if (auto* running = game()) running->saveState();
    });
    stage.atTurnEnd([this] { tellOfSaves(); });
}

// The scene goes first: members die in reverse order, so the core would be gone while the stage
// still held a scene that uses it.
Application::~Application() { stage.endScene(); }

void Application::start() {
    stage.goTo("beginview");
    if (data().wasUnreadable())
        stage.alerts->ask(
            pendrel.texts("Saved game"),
            pendrel.texts("Your saved game could not be read. It has been kept, and a new game begins."),
            {pendrel.texts("OK")});
}

// When saving begins to fail, and when it works again.
void Application::tellOfSaves() {
    const bool fail = !data().problem().empty();
    // Speaks at a change and not at every turn: when fail is false, true, true, false over four
    // turns, the second and the fourth ask. The flag begins as false, so saving that works from
    // the start is not mentioned.
    if (std::exchange(savesFail, fail) == fail) return;
    const auto& texts = pendrel.texts;
    stage.alerts->ask(texts("Saved game"),
                      fail ? texts("Your progress cannot be saved. The disk may be full or write-protected.")
                           : texts("Your progress is being saved again."),
                      {texts("OK")});
}

void Application::newGame() { resetGame(pendrel.data, *stage.device); }

}  // namespace app
