/*
 * Puts the menu's questions to the player in alerts: whether to reset the game and, after a
 * finished one, whether to rate it. thankForPlaying leads to askForRating, at once or after the
 * thanks, and on iOS that hands over to promptForReview. Answers arrive after these functions have
 * returned, so the callbacks hold the core, a copy or a Ref, not references to locals.
 */
#include "menu/prompts.h"

#include <cstdlib>

#include "memory/new_game.h"
#include "menu/menu.h"
#include "stage/alert.h"
#include "stage/device.h"

namespace menu {

void askToReset(Menu& menu) {
    const auto& texts = menu.texts;
    menu.stage.alerts->ask(texts("Reset Game"), texts("Are you sure you want to reset the game?"),
                           {texts("Yes"), texts("No")}, [&pendrel = menu.pendrel](int answer) {
                               // Only the first answer, "Yes", resets; others leave the game as it
                               // is.
                               if (answer == 1) resetGame(pendrel.data, *pendrel.stage.device);
                           });
}

// iOS asks by itself, since 10.3.
static void promptForReview(Menu& menu) {
    // atof reads the leading number, so "10.3.1" counts as 10.3 and passes. A version that does
    // not start with a number gives 0 and ends here.
    if (std::atof(menu.stage.device->version().c_str()) < 10.3) return;
    const auto& prompt = menu.pendrel.system.reviewPrompt;
    // A prompt that is not there and one that reports failure are both just counted; the player
    // sees no message.
    if (!prompt || !prompt()) ++menu.reviewPromptFailures;
}

// Only where there is a page to rate the game on, and until the player has agreed. Never on Windows.
static void askForRating(Menu& menu) {
    // Comes first, so on iOS neither the store page nor "hasgivenreview" matters.
    if (menu.pendrel.system.isIOS()) return promptForReview(menu);
    if (menu.pendrel.system.isWindows()) return;
    const std::string store = menu.address("storePage");
    if (store.empty() || menu.save.is("hasgivenreview", "yes")) return;
    const auto& texts = menu.texts;
    menu.stage.alerts->ask(texts("Thank you for playing!"),
                           texts("We hope you enjoyed the game! Would you like to rate it?"),
                           {texts("Yes"), texts("No")}, [&pendrel = menu.pendrel, store](int answer) {
                               // "No" is not recorded, so the question can come again.
                               if (answer != 1) return;
                               pendrel.data.set("hasgivenreview", "yes");
                               pendrel.stage.device->openUrl(store);
                           });
}

void thankForPlaying(Menu& menu) {
    // Compares text: beginVisit writes the count as a whole number, so the first finished game
    // reads exactly "1".
    if (!menu.save.is("playthroughs", "1")) return askForRating(menu);
    const auto& texts = menu.texts;
    menu.stage.alerts->ask(
        texts("Thank you!"),
        texts("Thank you for playing to the end! Making this journey was a joy, and we hope that "
              "travelling it was one too. Until the next one"),
        {texts("OK")}, [menu = stage::Ref(menu)](int) {
            // The menu may be gone by the time the thanks are dismissed; the question for a rating
            // is then dropped.
            if (!menu) return;
            const stage::Time pause = menu->pendrel.system.isIOS() ? 200ms : 2000ms;
            menu->after(pause, [menu] { askForRating(*menu); });
        });
}

}  // namespace menu
