#include "game_screen/game.h"

#include "game_screen/camera_overlay.h"
#include "game_screen/close_up.h"
#include "game_screen/hud.h"
#include "game_screen/inventory.h"
#include "game_screen/labels.h"
#include "game_screen/navigation.h"

namespace game {

Game::Game(stage::Stage& stage, pendrel::Data& save, pendrel::Texts& texts, Builders builders)
    : Owner(stage.clock),
      stage(stage),
      save(save),
      texts(texts),
      sound(stage, save),
      music(stage, save),
      world(stage.root->add<stage::Group>()),
      films(stage.root->add<stage::Group>()),
      hudLayer(stage.root->add<stage::Group>()),
      inventoryLayer(stage.root->add<stage::Group>()),
      itemLabelLayer(stage.root->add<stage::Group>()),
      brightness(stage.root->add<stage::Group>()),
      cameraLayer(stage.root->add<stage::Group>()),
      remarkLayer(stage.root->add<stage::Group>()),
      blackness(stage.root->add<stage::Group>()),
      hintLayer(stage.root->add<stage::Group>()),
      builders(std::move(builders)) {}

Game::~Game() {
    leaving.clear();
    shown.reset();
    for (auto* layer : {&world, &films, &hudLayer, &inventoryLayer, &itemLabelLayer, &brightness, &cameraLayer,
                        &remarkLayer, &blackness, &hintLayer})
        layer->remove();
}

void Game::build(int number) {
    shown = std::make_unique<Screen>(*this, number);
    if (const auto builder = builders(number)) builder(*shown);
    shown->group.alpha = 0;
    // A close-up covers what is being left from the start; a plain screen appears beneath it.
    if (!shown->closeUp) shown->group.toBack();
    shown->group.fadeTo(1, shown->closeUp ? 450ms : fade);
}

void Game::change(int number) {
    if (busy()) return;
    lockFor(fade);
    Screen& old = *leaving.emplace_back(std::move(shown));
    old.leave();
    old.group.alpha = 1;
    old.group.fadeTo(0, old.closeUp ? 450ms : fade);
    after(fade, [this] { leaving.clear(); });
    build(number);
    save.set("scene", std::to_string(number));
}

void Game::goBack() { leaveByBackArrow(*this); }

void Game::remark(std::string_view english, Time length) { labels->remark(texts(english), length); }

bool Game::drop(Point at) { return shown && shown->drop(at); }

void Game::saveState() {
    if (shown && shown->closeUp) shown->closeUp->saveState();
}

}  // namespace game
