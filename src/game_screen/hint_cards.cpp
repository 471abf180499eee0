/*
 * Moves the hint layer through four states: hidden, opening, shown, closing. open() dims the game
 * and shows page 1, press() turns the pages up to the last, and close() fades the layer out and
 * only then clears it and permits another open(). The button and the tap beside the card act only
 * in the shown state, so neither fade is interrupted.
 */
#include "game_screen/hint_cards.h"

#include "game_screen/game.h"
#include "stage/images.h"

namespace game {

constexpr Time fadeLength = 500ms;

HintCards::HintCards(Game& game) : game(game) { game.hintLayer.alpha = 0; }

void HintCards::open(std::string cardSet, int cards, std::function<void()> action) {
    if (state != hidden) return;
    state = opening;
    set = std::move(cardSet), count = cards, solve = std::move(action);
    game.sound.playSound("PaperPickup");

    auto& layer = game.hintLayer;
    auto& dim = layer.add<stage::Rectangle>(Box{0, 0, game.stage.width(), game.stage.height()},
                                            stage::Colour{0, 0, 0, .5});
    dim.name = "card_background";
    dim.blockInput();
    dim.onTap = [this](const stage::Tap&) { return putBack(); };
    // The rim of a card, just outside of this, belongs to what lies around it.
    layer.add<stage::Rectangle>(game.inner.at({.12, .1, .773, .747})).blockInput();
    turnTo(1);
    layer.fadeTo(1, fadeLength, stage::Ease::linear, [this] { state = shown; });
}

void HintCards::turnTo(int next) {
    page = next;
    auto& layer = game.hintLayer;
    for (auto part : {"card", "card_button"})
        if (auto* old = layer.find(part)) old->remove();

    const std::string ui = "UI/ingame_ui/hints_assets/", card = set + std::to_string(page);
    // The _cb variant is used only where such a picture exists; other cards fall back to the plain
    // one.
    const bool twin = game.save.is("cb", "on") && game.stage.images->exists(ui + "hints/" + card + "_cb");
    const auto place = [this](const Box& part) { return game.inner.at(part); };
    auto& picture =
        layer.add<stage::Picture>(ui + "hints/" + card + (twin ? "_cb" : ""), place({.1, .08, .81, .79}));
    picture.name = "card";

    // With three cards, pages 1 and 2 get the button that leads on; page 3 gets the one that
    // solves, or none without `solve`. press() relies on this when it calls solve() unchecked.
    if (page == count && !solve) return;
    const std::string button = page == count ? "SolvePuzzle_" : "SolveButton_";
    auto& below = layer.add<stage::Picture>(ui + "buttons/" + button + game.texts.language(),
                                            place({.42, .76, .168, .095}));
    below.name = "card_button";
    below.blockInput();
    below.onTap = [this] { press(); };
}

void HintCards::press() {
    if (state != shown) return;
    game.sound.playSound("PressMetalButton");
    if (page < count) return turnTo(page + 1);
    solve();
    close();
}

// Also true during both fades, so a step back is used up here and does not reach the game beneath.
bool HintCards::putBack() {
    if (state == shown) game.sound.playSound("PaperPickup2"), close();
    return state != hidden;
}

void HintCards::close() {
    state = closing;
    game.hintLayer.fadeTo(0, fadeLength, stage::Ease::linear, [this] {
        game.hintLayer.clear();
        state = hidden;
    });
}

}  // namespace game
