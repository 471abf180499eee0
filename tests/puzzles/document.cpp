/*
 * Drags a page taller than its screen and checks that it stops at both ends.
 */
#include "puzzles/document.h"

#include <gtest/gtest.h>

#include "../game_screen/small_game.h"

namespace game {

TEST(Document, FollowsTheFingerAndKeepsTheScreenFilled) {
    SmallGame small([](Screen& s) { s.open<Document>(1654. / 1900); });
    Screen& s = *small.game->screen();
    stage::Object& page = s["base"];
    const double top = s.inner.top, hidden = page.height - s.inner.height;
    const auto pull = [&](double by) {
        const Point at = s.inner.middle();
        small.stage.press(at);
        small.stage.drag({at.x, at.y + by});
        small.stage.release({at.x, at.y + by});
        return page.y - top;
    };
    EXPECT_EQ(pull(50), 0);  // it lies at its beginning
    // The page goes three quarters as far as the finger. A second such pull would reach -1.5 *
    // hidden and is stopped at -hidden; a third of hidden then brings it back by a quarter.
    EXPECT_NEAR(pull(-hidden), -.75 * hidden, .01);
    EXPECT_NEAR(pull(-hidden), -hidden, .01);  // its end, however hard it is pulled
    EXPECT_NEAR(pull(hidden / 3), -.75 * hidden, .01);
}

}  // namespace game
