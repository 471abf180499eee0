/*
 * Plays films and titles over the game and carries the story past them. play() darkens the room,
 * leaves its screen and shows the film; goOn() then enters the next screen behind the black and
 * lifts it. A cinematic with no next screen leads to the finale and from there to the credits. The
 * layers stay frozen throughout, until goOn() or the credits free them.
 */
#include "game_screen/films.h"

#include <iostream>

#include "game_screen/credits.h"
#include "game_screen/inventory.h"

namespace game {

// `then` runs after a failure too, so that a missing film can't stop the story.
stage::Film& showFilm(Game& game, std::string_view name, std::function<void(const std::string&)> then) {
    const Box window{0, 0, game.stage.width(), game.stage.height()};
    auto& film = game.films.add<stage::Film>("videos/cinematics/" + std::string(name), window);
    film.soundChannel = audio::filmChannel;
    // The name is copied, because the view may be gone when the film ends.
    film.onEnd = [&game, &film, name = std::string(name), then = std::move(then)](const std::string& error) {
        film.remove();
        if (error.empty()) return then(error);
        std::cerr << name << ": " << error << '\n';
        const Time told = showTitle(game, "This film can't be played", 300ms, 2400ms, 300ms);
        // Waits until the message has vanished: 300 + 2400 + 300 = 3000 ms.
        game.after(told, [then, error] { then(error); });
    };
    film.play();
    if (game.stage.showCursor) game.stage.showCursor(false);  // until it moves
    return film;
}

Time showTitle(Game& game, std::string_view english, Time appears, Time stays, Time vanishes) {
    auto& title = game.films.add<stage::Text>(game.texts(english), game.letters(1 / 18.));
    title.x = game.inner.middle().x, title.y = game.inner.middle().y;
    title.alpha = 0;
    title.fadeTo(1, appears);
    title.after(appears + stays, [&title, vanishes] {
        title.fadeTo(0, vanishes, stage::Ease::linear, [&title] { title.remove(); });
    });
    // Handed back at once, so that the caller can wait for the title to be over.
    return appears + stays + vanishes;
}

static Script goOn(Game& game, Cinematic cinematic) {
    game.inventory->close();
    // Happens while the screen is still black, so the change isn't seen.
    game.enterScreen(cinematic.next);
    co_await cinematic.rests;
    co_await game.blackness.fadeTo(0, 1000ms);
    game.layers.frozen = false;
}

// Takes the cinematic by value: the script outlives the call that starts it, and a reference might
// not last.
static Script darkenAndPlay(Game& game, Cinematic cinematic) {
    game.layers.frozen = true;
    // Not awaited: the fade runs while `starts` is already being counted.
    game.blackness.fadeTo(1, cinematic.darkens);
    for (auto layer : audio::ambiences) game.sound.fadeOutAmbientSoundOnChannelWithVal(layer, 2000ms);
    // Whoever leaves now has seen it.
    if (cinematic.next) game.save.set("scene", std::to_string(cinematic.next));
    co_await cinematic.starts;
    game.leaveScreen();
    if (!cinematic.next) co_return showFinale(game);
    showFilm(game, cinematic.film,
             [&game, cinematic](const std::string&) { game.run(goOn(game, cinematic)); });
}

void showFinale(Game& game) {
    game.layers.frozen = true;
    showFilm(game, finale.film, [&game](const std::string&) {
        // Saved once the film is over, so whoever quits during it has not ended the finale.
        game.save.set("finale", "ended");
        game.run(endStory(game));
    });
}

void play(Game& game, const Cinematic& cinematic) { game.run(darkenAndPlay(game, cinematic)); }

}  // namespace game
