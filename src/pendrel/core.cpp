#include "pendrel/core.h"

#include "pendrel/copies.h"
#include "stage/system.h"

namespace pendrel {

Core::Core(stage::Stage& stage)
    : Owner(stage.clock),
      stage(stage),
      data(build<Data>(savedCopies(*stage.device))),
      config(build<Config>(stage.device->assets())),
      file(build<File>(stage.device->documents())),
      system(build<Platform>(*stage.device)),
      time(build<Time>()),
      texts(stage.device->assets().parent_path() / "texts") {
    for (const auto& system : systems) system->postInit();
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

void Core::endTurn() {
    if (time.tick(clock.now()) && !paused)
        for (const auto& system : systems) {
            ++system->lifetimeFrames;
            system->update(time.delta());
        }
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
