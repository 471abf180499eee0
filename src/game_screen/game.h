// The game screen: made when the player enters the game, gone when he goes home, and all of it with it.
#pragma once

#include <functional>
#include <memory>
#include <optional>
#include <vector>

#include "audio/music_controller.h"
#include "audio/sound_controller.h"
#include "game_screen/screen.h"
#include "memory/data.h"
#include "memory/texts.h"
#include "stage/stage.h"
#include "stage/text.h"

namespace game {

class CameraOverlay;
class Hints;
class Hud;
class Inventory;
class Labels;

using Builder = std::function<void(Screen&)>;
using Builders = std::function<Builder(int screen)>;  // empty where nothing is built

class Game : public stage::Scene, public stage::Owner {
  public:
    Game(stage::Stage& stage, pendrel::Data& save, pendrel::Texts& texts, Builders builders);
    ~Game() override;
    void show() override;  // the opening of a new game, or the saved screen
    void hide() override { saveState(); }
    void stepBack() override;  // closes what lies open, or takes the way back
    void enter(Time fade);     // builds all that the player needs, in the dark, and fades the dark away

    stage::Stage& stage;
    pendrel::Data& save;
    pendrel::Texts& texts;  // texts("The door's locked")
    const Box inner;        // the band in which all art is laid out
    audio::SoundController sound;
    audio::MusicController music;

    // Everything that the game shows, in layers from bottom to top.
    stage::Group &layers, &world, &hudLayer, &inventoryLayer, &itemLabelLayer, &brightness, &cameraLayer,
        &remarkLayer, &blackness, &hintLayer, &films;

    std::unique_ptr<Labels> labels;
    std::unique_ptr<Hud> hud;
    std::unique_ptr<Inventory> inventory;
    std::unique_ptr<CameraOverlay> camera;
    std::unique_ptr<Hints> hints;

    // --- Moving about.
    Screen* screen() const { return shown.get(); }
    void change(int number);  // to another screen; refused while busy
    void goBack();            // to where this screen is reached from
    void goHome();            // refused while busy
    // To the dark and out of it again, for what happens between two screens.
    void leaveScreen();
    void enterScreen(int number);

    // --- Being busy. A lock is taken for a known time or held by whoever needs it, so none can be forgotten.
    bool busy() const { return clock.now() < lockedUntil || !held.expired() || layers.frozen; }
    std::shared_ptr<void> lock();  // until it is let go
    void lockFor(Time length) { lockedUntil = std::max(lockedUntil, clock.now() + length); }
    void keepFromHomeFor(Time length) { awayUntil = std::max(awayUntil, clock.now() + length); }

    void remark(std::string_view english, Time length = usualRemark);
    // Letters that the player's language has, in a size that is a part of the inner width.
    stage::TextStyle letters(double part, stage::Colour colour = stage::white) const;
    // An item was let go at this point.
    void drop(Point at);
    // Writes what an open close-up holds, before the store is saved for a reason from outside.
    void saveState();

    static constexpr Time fade = 520ms;
    std::optional<Time> bulkheadStarted;  // see bulkhead.h
    // At the shutdown console, in all games until the application ends.
    std::shared_ptr<int> calibrationFailures = std::make_shared<int>();

  private:
    Screen* retireScreen();  // it goes once the next one has arrived
    Builders builders;
    std::unique_ptr<Screen> shown;
    std::vector<std::unique_ptr<Screen>> leaving;
    Time lockedUntil{0}, awayUntil{0};
    std::weak_ptr<void> held;
};

// The stage's scene "screenview".
void addScene(stage::Stage& stage, pendrel::Data& save, pendrel::Texts& texts, Builders builders);

}  // namespace game
