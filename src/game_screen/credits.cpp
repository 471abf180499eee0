#include "game_screen/credits.h"

#include "game_screen/films.h"

namespace game {

// They roll upwards out of sight. A tap ends them sooner.
static void rollCredits(Game& game) {
    const Box window{0, 0, game.stage.width(), game.stage.height()};
    auto& credits =
        game.films.add<stage::Picture>("UI/misc_ui/credits_" + game.texts.language(),
                                       Box{0, game.inner.bottom(), window.width, 3.2 * window.width});
    constexpr double first = .07, last = .93;  // what is written; above and below the picture is empty
    credits.y -= first * credits.height;
    const auto end = [&game, &credits] {
        if (game.busy()) return;  // they have ended already
        game.lockFor(1500ms);
        credits.hold(credits.y);
        credits.fadeTo(0, 1200ms);
        game.after(1500ms, [&game] { game.goHome(); });
    };
    auto& catcher = game.films.add<stage::Rectangle>(window);
    catcher.name = "end_button";
    catcher.blockInput();
    catcher.onTap = end;
    credits.moveTo(0, -last * credits.height, 42s, stage::Ease::linear, end);
    game.layers.frozen = false;
}

Script endStory(Game& game) {
    co_await 400ms;
    co_await showTitle(game, "The End", 2500ms, 4500ms, 2000ms);
    co_await 2500ms;
    rollCredits(game);
}

}  // namespace game
