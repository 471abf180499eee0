// The framework that menu and services stand on: its systems, made in a fixed order and reached by their
// names.
#pragma once

#include <memory>
#include <vector>

#include "framework/config.h"
#include "framework/events.h"
#include "framework/input.h"
#include "framework/language.h"
#include "framework/platform.h"
#include "framework/time.h"
#include "framework/toolbox/audio.h"
#include "framework/toolbox/colour.h"
#include "framework/toolbox/file.h"
#include "framework/toolbox/font.h"
#include "framework/toolbox/game_object.h"
#include "framework/toolbox/maths.h"
#include "framework/toolbox/random.h"
#include "framework/toolbox/timer.h"
#include "framework/utils.h"
#include "memory/data.h"
#include "memory/texts.h"
#include "stage/stage.h"

namespace pendrel {

class Camera;

class Core : public stage::Owner {
  public:
    // Loads the save store and keeps it saved: at the end of each turn that changed it, and whenever the
    // application is sent to sleep or ended. What is offered besides the framework's own systems is built
    // in this order, each at most once.
    explicit Core(stage::Stage& stage, std::vector<Offer> offers = {});
    ~Core() override;

    // "french", ...: from now on and at the next start.
    void setLanguage(const std::string& language);

    // Systems that are paused keep their state but are not updated, except for input and mouse.
    void pause();
    void resume();
    void togglePause() { paused ? resume() : pause(); }
    bool isPaused() const { return paused; }

    // A system that was offered: pendrel.find<Adverts>(). Null when it was not built.
    template <class T>
    T* find() const {
        for (const auto& system : systems)
            if (auto* found = dynamic_cast<T*>(system.get())) return found;
        return nullptr;
    }

    // --- Things and cameras, which are updated each frame, and not while paused
    template <class T = GameObject, class... Arguments>
    T& addGameObject(Arguments&&... arguments) {
        auto made = std::make_shared<T>(*this, std::forward<Arguments>(arguments)...);
        gameObjects.push_back(made);
        return *made;
    }
    std::vector<GameObject*> getGameObjects() const;
    void destroyAllGameObjects();
    Camera& createCamera();
    stage::Ref<Camera> camera;  // the one that others mean by it
    // Puts what stands lower in front. Edges within a unit of each other keep their order.
    static void zSortGroup(stage::Group& group);

    stage::Stage& stage;
    Events events;

  private:
    template <class T, class... Arguments>
    T& build(Arguments&&... arguments) {
        auto made = std::make_unique<T>(std::forward<Arguments>(arguments)...);
        T& system = *made;
        systems.push_back(std::move(made));
        return system;
    }
    void build(const std::vector<Offer>& offers);
    void speak(const std::string& language);
    void endTurn();
    void keepScreenshot();
    void update(double frames);
    std::vector<std::unique_ptr<System>> systems;
    std::vector<std::shared_ptr<GameObject>> gameObjects;
    std::vector<std::shared_ptr<Camera>> cameras;
    bool paused = false, justTookScreenshot = false;

  public:
    // They are made, updated and paused in this order, and taken down in the opposite one.
    Utils& utils;
    Data& data;
    Audio& audio;
    Random& random;
    Colour& colour;
    Config& config;
    File& file;
    Font& font;
    Input& input;
    Language& language;
    Maths& maths;
    Mouse& mouse;
    Music& music;
    Sound& sound;
    Platform& system;
    Time& time;
    Timer& timer;
    Transition& transition;

    Texts texts;
};

}  // namespace pendrel
