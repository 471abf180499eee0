/*
 * Answers a press of the hint icon from the rule table and the save: with a remark, with cards, or
 * with help that solves the close-up at once or after a question. solver() keeps only the screen's
 * number and looks up the rest when called, so a late answer does nothing once the player stands
 * before another screen.
 */
#include "game_screen/hints.h"

#include "game_screen/close_up.h"
#include "game_screen/game.h"
#include "game_screen/labels.h"
#include "hints/table.h"
#include "stage/alert.h"

namespace game {

// The close-up that the player stood before when asked; he may have left it since, or the game.
static std::function<void()> solver(Game& game) {
    const auto* screen = game.screen();
    const int number = screen ? screen->number : 0;
    return [game = stage::Ref(game), number] {
        auto* now = game ? game->screen() : nullptr;
        if (now && now->number == number && now->closeUp) now->closeUp->solve();
    };
}

void Hints::ask() {
    constexpr Time pause = 500ms;
    if (game.clock.now() < readyAgain) return;
    readyAgain = game.clock.now() + pause;

    const auto answer = hints::answer(hints::table(), game.save);
    if (const auto* words = std::get_if<hints::Remark>(&answer)) {
        game.remark(words->english, words->length);
        if (!words->next.empty()) game.labels->followUp(game.texts(words->next));
    } else if (const auto* set = std::get_if<hints::Cards>(&answer))
        cards.open(std::string(set->set), set->count, set->solves ? solver(game) : nullptr);
    else if (const auto help = std::get<hints::Help>(answer); help == hints::Help::step)
        solver(game)();
    else if (help == hints::Help::skip)
        offerToSkip();
}

void Hints::offerToSkip() {
    const auto& texts = game.texts;
    // The solver is made before the question appears, so the answer applies to the close-up that
    // was open at that moment.
    game.stage.alerts->ask(texts("Skip puzzle"), texts("Are you sure that you want to skip the puzzle?"),
                           {texts("Yes"), texts("No")}, [solve = solver(game)](int answer) {
                               if (answer == 1) solve();
                           });
}

}  // namespace game
