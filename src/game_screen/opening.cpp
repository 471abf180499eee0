/*
 * Plays the start of a new game as a script: a title, then a film with a skip button above it. The
 * film either ends or fails, which leads to enterAfter, or is skipped; both ways clear game.films
 * and enter the game. An empty film.onEnd marks a skip that has begun.
 */
#include "game_screen/opening.h"

#include "game_screen/films.h"
#include "stage/alert.h"
#include "stage/sound.h"

namespace game {

static void enterAfter(Game& game, Time wait) {
    game.films.clear();            // the film and its skip button
    game.stage.alerts->dismiss();  // it may still be asking whether to skip
    game.after(wait, [&game] { game.enter(3500ms); });
}

static void skip(Game& game, stage::Film& film) {
    // Without its callback the fading film can't run enterAfter too, which would enter the game a
    // second time.
    film.onEnd = {};
    game.stage.sound->fade(film.soundChannel, 0, 450ms);
    game.films.fadeTo(0, 450ms, stage::Ease::linear, [&game] {
        game.films.clear();
        // The group itself stays, so it must be visible again for whatever is put into it next.
        game.films.alpha = 1;
    });
    game.enter(4500ms);
}

static void askToSkip(Game& game, stage::Ref<stage::Film> film) {
    if (!film || !film->onEnd) return;  // it is being skipped
    const auto& texts = game.texts;
    game.stage.alerts->ask(texts("Skip recap"), texts("Are you sure you want to skip the recap?"),
                           {texts("Yes"), texts("No")}, [&game, film](int answer) {
                               if (answer == 1 && film) skip(game, *film);
                           });
}

static void playIntro(Game& game) {
    game.save.set("starting", "no");  // who leaves from now on goes on with the game
    const stage::Ref<stage::Film> film = showFilm(game, "cin_intro", [&game](const std::string& error) {
        // A film that failed leaves nothing to wait for.
        enterAfter(game, error.empty() ? 3500ms : 0ms);
    });
    if (!film) return;

    auto& button = game.films.add<stage::Rectangle>(game.inner);
    button.name = "skip_button";
    button.blockInput();
    button.onTap = [&game, film] { askToSkip(game, film); };
    auto style = game.letters(1 / 45.);
    auto& words = game.films.add<stage::Text>(game.texts("Skip recap"), style);
    // Anchored at its far corner, a longer translation grows inwards.
    words.anchorX = words.anchorY = 1;
    words.x = game.inner.at(Point{.97, 0}).x, words.y = game.inner.at(Point{0, .96}).y;
    words.alpha = .5;
}

static Script recap(Game& game) {
    co_await 2000ms;
    co_await showTitle(game, "Previously on Corvale", 1500ms, 2500ms, 1500ms);
    co_await 500ms;
    playIntro(game);
}

void playOpening(Game& game) { game.run(recap(game)); }

}  // namespace game
