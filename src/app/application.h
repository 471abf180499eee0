// The whole game put together, with a window or without one.
#pragma once

#include "framework/core.h"
#include "game_screen/game.h"
#include "services/services.h"
#include "stage/stage.h"

namespace app {

class Application {
  public:
    explicit Application(const stage::Settings& settings, const services::AddOns& addOns = {});
    ~Application();

    void start();    // from the very first scene
    void newGame();  // every key at its new-game value
    void setLanguage(const std::string& language) { pendrel.setLanguage(language); }  // "french", ...
    game::Game* game() const { return dynamic_cast<game::Game*>(stage.scene()); }
    pendrel::Data& data() { return pendrel.data; }
    pendrel::Texts& texts() { return pendrel.texts; }

    stage::Stage stage;
    pendrel::Core pendrel;

  private:
    void tellOfSaves();
    bool savesFail = false;
};

}  // namespace app
