#include "game_screen/layout.h"

#include <gtest/gtest.h>

namespace game {

TEST(Layout, FindsWhatIsOnASheetSeenAslant) {
    Area sheet;
    sheet.corners = {{0, 0}, {1, .25}, {1, .75}, {0, 1}};  // its right edge is twice as far away
    const stage::Point middle = sheet.at({.5, .5}), corner = sheet.at({1, 1});
    EXPECT_NEAR(middle.x, 2. / 3, 1e-9);  // where the diagonals cross
    EXPECT_NEAR(middle.y, .5, 1e-9);
    EXPECT_NEAR(corner.x, 1, 1e-9);
    EXPECT_NEAR(corner.y, .75, 1e-9);
}

}  // namespace game
