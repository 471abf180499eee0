/*
 * Builds the game's systems and drives them from the stage. After construction each gets postInit,
 * and the saved language is applied. From then on the end of each turn updates the systems and
 * lets the data finish its turn, while "suspend" and "exit" tell the data to say farewell.
 */
#include "pendrel/core.h"

#include "pendrel/copies.h"
#include "stage/alert.h"
#include "stage/system.h"

namespace pendrel {

static std::filesystem::path besideAssets(const char* folder, const stage::Stage& stage) {
    // Assets in "game/assets" put the texts in "game/texts".
    return stage.device->assets().parent_path() / folder;
}

Core::Core(stage::Stage& stage)
    : Owner(stage.clock),
      stage(stage),
      data(build<Data>(savedCopies(*stage.device))),
      config(build<Config>(stage.device->assets())),
      file(build<File>(stage.device->documents())),
      system(build<Platform>(*stage.device)),
      time(build<Time>()),
      texts(besideAssets("texts", stage)) {
    // Runs when all systems have been built, so one may rely on the others being there.
    for (const auto& system : systems) system->postInit();
    speak(data.get("language"));
    // Holds a Ref, because the stage may still call after the core has gone.
    stage.atTurnEnd([self = stage::Ref(*this)] {
        if (self) self->endTurn();
    });
    stage.onSystem([self = stage::Ref(*this)](const std::string& event) {
        if (self && (event == "suspend" || event == "exit")) self->data.farewell();
    });
}

Core::~Core() {
    end();
    while (!systems.empty()) systems.pop_back();
}

void Core::setLanguage(const std::string& language) {
    data.set("language", language);
    // The constructor calls speak alone, since the language it applies comes from the save
    // already.
    speak(language);
}

void Core::speak(const std::string& language) {
    texts.use(language);
    stage.alerts->font = texts.font();
}

void Core::endTurn() {
    // The tick stands first, so time goes on during a pause; the other way round, && would skip
    // it.
    if (time.tick(clock.now()) && !paused)
        for (const auto& system : systems) {
            ++system->lifetimeFrames;
            system->update(time.delta());
        }
    // Outside the condition, so changes made during a pause are handled too.
    data.endTurn();
}

void Core::pause() {
    paused = true;
    for (const auto& system : systems) system->onPause();
}

void Core::resume() {
    paused = false;
    for (const auto& system : systems) system->onResume();
}

}  // namespace pendrel
