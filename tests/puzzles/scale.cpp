/*
 * Checks the hands of the scale, the pictures of the pipe and what is saved while things are laid
 * on the scale and taken back. The last test plays on a small screen and then loads each state
 * that was saved on the way.
 */
#include "puzzles/scale.h"

#include <gtest/gtest.h>

#include "../game_screen/small_game.h"
#include "game_screen/inventory_list.h"

namespace game {

TEST(Scale, ShowsTheCodeOfTheSlidingDoorWithAllThings) {
    const Reading reading(weightOfAll());
    // Both hands are angles: 85 marks of 4 degrees, and .16 of a full round for the hundredths.
    EXPECT_DOUBLE_EQ(reading.whole, 340);  // the last mark, 85
    EXPECT_DOUBLE_EQ(reading.hundredths, .16 * 360);
}

TEST(Scale, NeighbouringPartsOfThePipeLieJoined) {
    struct {
        // One bit for each part, the lowest for pipe1. Parts 1 and 3 do not touch, so 0b101 shows
        // two pieces and not a joined one.
        int parts;
        std::string shown;
    } const cases[] = {
        {0b000, ""},      {0b001, "pipe1"}, {0b010, "pipe2"},       {0b011, "pipe4"},
        {0b100, "pipe3"}, {0b110, "pipe5"}, {0b101, "pipe1 pipe3"}, {0b111, "pipe6"},
    };
    for (const auto& [parts, expected] : cases) {
        std::string shown;
        for (const auto& piece : pipePieces)
            if (piece.isIn(parts)) shown += (shown.empty() ? "" : " ") + std::string(piece.id);
        EXPECT_EQ(shown, expected) << parts;
    }
}

// Neither lost nor doubled, whenever the game is killed.
TEST(Scale, AThingIsEitherHeldOrPlacedInEverySavedState) {
    SmallGame small([](Screen& s) { s.open<ScalePlatform>(); });
    small.game->inventory->take("pipe3", "yes", "item_pipe6");
    small.stage.step(1s);
    // Only what is saved from the first tap on shall be looked at.
    small.saved.clear();

    small.tap("item_pipe6");
    small.stage.step(1s);
    for (const char* after : {"placed", "yes"}) {
        small.tap("pipe_button");
        small.stage.step(1s);
        EXPECT_TRUE(small.save.is("pipe2", after));
    }

    ASSERT_FALSE(small.saved.empty());
    for (const std::string& text : small.saved) {
        pendrel::Data save{{{"memory", [&] { return text; }, [](const auto&) { return std::nullopt; },
                             [] { return std::nullopt; }}}};
        save.load();
        // All three parts have to agree with the inventory: placed if it is empty, held if it is
        // not. A state saved halfway would fail here.
        for (pendrel::SaveKey part : {SaveKey("pipe1"), SaveKey("pipe2"), SaveKey("pipe3")})
            EXPECT_EQ(save.get(part), InventoryList(save).items().empty() ? "placed" : "yes");
    }
}

}  // namespace game
