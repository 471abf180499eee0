// The game screen: made when the player enters the game, gone when he goes home, and all of it with it.
#pragma once

#include <functional>
#include <memory>

#include "audio/music_controller.h"
#include "audio/sound_controller.h"
#include "game_screen/screen.h"
#include "pendrel/data.h"
#include "pendrel/texts.h"
#include "stage/stage.h"

namespace game {

class CameraOverlay;
class Hud;
class Inventory;
class Labels;

using Builder = std::function<void(Screen&)>;
using Builders = std::function<Builder(int screen)>;  // empty where nothing is built

class Game : public stage::Scene, public stage::Owner {
  public:
    Game(stage::Stage& stage, pendrel::Data& save, pendrel::Texts& texts, Builders builders);
    ~Game() override;

    stage::Stage& stage;
    pendrel::Data& save;
    pendrel::Texts& texts;  // texts("The door's locked")
    audio::SoundController sound;
    audio::MusicController music;

    // The layers, from bottom to top.
    stage::Group &world, &films, &hudLayer, &inventoryLayer, &itemLabelLayer, &brightness, &cameraLayer,
        &remarkLayer, &blackness, &hintLayer;

    std::unique_ptr<Labels> labels;
    std::unique_ptr<Inventory> inventory;
    std::unique_ptr<Hud> hud;
    std::unique_ptr<CameraOverlay> camera;

    // --- Moving about.
    Screen* screen() const { return shown.get(); }
    void change(int number);  // to another screen; refused while busy
    void goBack();            // to where this screen is reached from
    void goHome();
    bool canGoHome = true;

    // --- Being busy. Every lock is taken for a known time, so none can be forgotten.
    bool busy() const { return clock.now() < lockedUntil || filmRuns; }
    void lockFor(Time length) { lockedUntil = std::max(lockedUntil, clock.now() + length); }
    bool filmRuns = false;

    void remark(std::string_view english, Time length);
    // An item was let go at this point: the newest drop target there gets it.
    bool drop(Point at);
    // Writes what an open close-up holds, before the store is saved for a reason from outside.
    void saveState();

    static constexpr Time fade = 520ms;

  private:
    void build(int number);
    Builders builders;
    std::unique_ptr<Screen> shown;
    std::vector<std::unique_ptr<Screen>> leaving;
    Time lockedUntil{0};
};

}  // namespace game
