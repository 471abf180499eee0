/*
 * Runs one stay in the game: it stacks the layers, builds the player's tools in the dark and swaps
 * one screen for the next until the player goes home. show() leads to the finale, the opening or
 * enter(), and enter() must have run before anything uses labels, hud, inventory, camera or hints.
 * A change moves the current screen to `leaving`, where it lives on for one fade while its
 * successor appears. busy() joins a time limit, a shared lock and the frozen layers, and change()
 * and goHome() refuse to act while it holds.
 */
#include "game_screen/game.h"

#include <charconv>

#include "game_screen/camera_overlay.h"
#include "game_screen/close_up.h"
#include "game_screen/films.h"
#include "game_screen/hints.h"
#include "game_screen/hud.h"
#include "game_screen/inventory.h"
#include "game_screen/labels.h"
#include "game_screen/map.h"
#include "game_screen/navigation.h"
#include "game_screen/opening.h"

namespace game {

Game::Game(stage::Stage& stage, pendrel::Data& save, pendrel::Texts& texts, Builders builders)
    : Owner(stage.clock),
      stage(stage),
      save(save),
      texts(texts),
      inner(innerArea(stage.width(), stage.height())),
      sound(stage, save),
      music(stage, save),
      layers(stage.root->add<stage::Group>()),
      world(layers.add<stage::Group>()),
      hudLayer(layers.add<stage::Group>()),
      inventoryLayer(layers.add<stage::Group>()),
      itemLabelLayer(layers.add<stage::Group>()),
      brightness(layers.add<stage::Group>()),
      cameraLayer(layers.add<stage::Group>()),
      remarkLayer(layers.add<stage::Group>()),
      blackness(layers.add<stage::Group>()),
      hintLayer(layers.add<stage::Group>()),
      films(layers.add<stage::Group>()),
      builders(std::move(builders)) {
    const Box window{0, 0, stage.width(), stage.height()};
    brightness.add<stage::Rectangle>(window, stage::white);
    // At most .1: a setting of 50 lays a white veil of .05 over the world, the icons and the
    // inventory, but not over the camera or what lies above it.
    brightness.alpha = save.number("brightness", 0, 100) / 1000;
    blackness.add<stage::Rectangle>(window, stage::black);
}

Game::~Game() {
    // The screens go first, while the layers, inventory, hud and labels still exist; those members
    // are destroyed only after this body.
    leaving.clear();
    shown.reset();
    layers.remove();
}

// --- Coming and going

void Game::show() {
    save.enableAutosave();
    if (save.is("finale", "begun"))
        showFinale(*this);
    else if (save.is("starting", "yes"))
        playOpening(*this);
    else
        enter(1000ms);
}

// Gives 0 for an empty, unreadable or out-of-range entry, since from_chars leaves `number`
// untouched when it fails.
static int savedScreen(const pendrel::Data& save) {
    const std::string text = save.get("scene");
    int number = 0;
    std::from_chars(text.data(), text.data() + text.size(), number);
    return number >= 1 && number <= lastScreen ? number : 0;
}

void Game::enter(Time fadeLength) {
    constexpr Time dark = 1000ms;
    // With a fade of 1000ms the lock lasts 1500ms: the dark second and the first half of the fade.
    lockFor(dark + fadeLength / 2);  // whoever sees something may tap it
    labels = std::make_unique<Labels>(*this);
    hud = std::make_unique<Hud>(*this);
    inventory = std::make_unique<Inventory>(*this);
    camera = std::make_unique<CameraOverlay>(*this);
    hints = std::make_unique<Hints>(*this);
    if (const int number = savedScreen(save)) enterScreen(number);
    // enterScreen() does this too, but it is skipped when no valid screen is saved.
    hud->follow();
    if (save.is("act2_4_calamityhappened", "yes"))
        camera->wreck();
    else
        music.startMusic();
    after(dark, [this, fadeLength] { blackness.fadeTo(0, fadeLength); });
}

void Game::goHome() {
    if (busy() || clock.now() < awayUntil) return;
    // From here on busy() is true, so a second tap cannot start another departure or a change of
    // screen during the fade.
    layers.frozen = true;
    if (shown) {
        if (shown->closeUp) shown->group.fadeTo(0, 450ms);
        shown->leave();
    }
    save.enableAutosave();
    save.saveSoon();
    music.fadeOutAndDisposeMusic();
    sound.setStatusFlag(false);
    for (auto layer : audio::ambiences) sound.fadeOutAmbientSoundOnChannelWithVal(layer, 950ms);
    blackness.fadeTo(1, 1000ms, stage::Ease::linear, [this] { stage.goTo("homeview"); });
}

// --- From screen to screen

static Time fadeOf(const Screen& screen) { return screen.closeUp ? 450ms : Game::fade; }

Screen* Game::retireScreen() {
    if (!shown) return nullptr;
    Screen& old = *leaving.emplace_back(std::move(shown));
    old.leave();
    // Each screen waits equally long, so the one that is due is the oldest, at the front. The
    // fades in leaveScreen() take 450ms or 520ms, so none outlasts its screen.
    after(fade, [this] { leaving.erase(leaving.begin()); });
    save.enableAutosave();  // whatever the old screen held back
    return &old;
}

void Game::leaveScreen() {
    if (auto* old = retireScreen()) old->group.fadeTo(0, fadeOf(*old));
}

void Game::enterScreen(int number) {
    save.set("scene", std::to_string(number));
    shown = std::make_unique<Screen>(*this, number);
    if (const auto builder = builders(number)) builder(*shown);
    for (auto layer : audio::ambiences)
        if (!shown->hums.contains(layer)) sound.changeAmbience({}, layer);
    if (shown->closeUp && !shown->takesItems()) inventory->close();
    // What is still arriving takes no input.
    shown->group.frozen = true;
    shown->after(fadeOf(*shown), [&arrived = shown->group] { arrived.frozen = false; });
    shown->group.alpha = 0;
    shown->group.fadeTo(1, fadeOf(*shown));
    hud->follow();
}

std::shared_ptr<void> Game::lock() {
    // `held` does not keep the lock alive. Callers who overlap share one object, and the lock ends
    // when the last of them lets go.
    auto lock = held.lock();
    if (!lock) held = lock = std::make_shared<char>();
    return lock;
}

void Game::change(int number) {
    if (busy()) return;
    lockFor(fade);
    // Must come before enterScreen(), which assigns `shown` and would otherwise destroy the old
    // screen at once.
    retireScreen();  // stays whole beneath the new one, so that nothing darkens
    enterScreen(number);
}

void Game::goBack() { leaveByBackArrow(*this); }

// Undoes one thing per call, in this order: hint cards, camera, inventory, a paper, and only then
// the screen itself.
void Game::stepBack() {
    if (layers.frozen || !shown) return;
    if (hints->putCardsBack()) return;
    if (camera->isOpen()) return camera->close();
    if (!inventory->stepBack() && !shown->putPaperBack()) goBack();
}

// --- What screens ask for

void Game::remark(std::string_view english, Time length) { labels->remark(texts(english), length); }

stage::TextStyle Game::letters(double part, stage::Colour colour) const {
    return {
        .font = texts.font(), .size = part * inner.width, .colour = colour, .align = stage::Align::centre};
}

void Game::drop(Point at) {
    if (shown) shown->drop(at);
}

void Game::saveState() {
    if (shown && shown->closeUp) shown->closeUp->saveState();
    if (camera) camera->saveState();
}

void addScene(stage::Stage& stage, pendrel::Data& save, pendrel::Texts& texts, Builders builders) {
    // The count is made once, with the scene, and handed to each new Game, so it survives going
    // home.
    stage.addScene("screenview", [&stage, &save, &texts, builders = std::move(builders),
                                  failures = std::make_shared<int>()] {
        auto game = std::make_unique<Game>(stage, save, texts, builders);
        game->calibrationFailures = failures;
        return game;
    });
}

}  // namespace game
