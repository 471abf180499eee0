/*
 * Checks the bar of items: its pages, selection, drags onto things of the screen, and the joining
 * of items. Most tests fill the bar of a small game through give() and then tap or drag as a
 * player would, with steps of time between for what moves or guards against double clicks. A
 * dropped item counts as the one in use while its target acts, and the earlier selection returns
 * afterwards. The saved texts are checked too, since a combination must reach the save as one
 * step.
 */
#include "game_screen/inventory.h"

#include <gtest/gtest.h>

#include "game_screen/inventory_list.h"
#include "game_screen/labels.h"
#include "game_screen/recipes.h"
#include "small_game.h"
#include "stage/sound.h"

namespace game {

TEST(Inventory, ShowsFiveItemsOfAPage) {
    // The last page is moved back so that it stays full: page 3 of 12 items would begin at 10 but
    // begins at 7, the last place that leaves five. With five items or fewer it begins at 0.
    struct {
        int items, page, first;
    } const cases[] = {{0, 1, 0}, {3, 1, 0},  {5, 1, 0},  {6, 1, 0},
                       {6, 2, 1}, {10, 2, 5}, {12, 3, 7}, {12, 2, 5}};
    for (const auto& [items, page, first] : cases)
        EXPECT_EQ(firstOfPage(page, items), first) << "page " << page << " of " << items << " items";
}

static const std::vector<Item> sevenItems = {"item_rim",   "item_gear",  "item_fan",  "item_boots",
                                             "item_pipe1", "item_pipe2", "item_pipe3"};

static void give(SmallGame& small, const std::vector<Item>& items) {
    for (Item item : items) small.game->inventory->take("rim", "yes", item);
    small.stage.step(1s);
}

// Whether a tap on the item's picture reaches it.
static bool shows(SmallGame& small, const std::string& item) {
    // An item on another page or beneath something else counts as not shown, even if its picture
    // exists.
    const auto* thing = small.find(item);
    return thing && small.stage.tappable(small.at(item)) == thing;
}

TEST(Inventory, TurnsItsPagesAndSelects) {
    SmallGame small;
    give(small, sevenItems);
    // Taking items leaves the bar on its last page. With seven items that page begins at index 2,
    // so it runs from the fan to pipe3, and the gear at index 1 is out of reach.
    EXPECT_FALSE(shows(small, "item_gear"));
    EXPECT_TRUE(shows(small, "item_fan"));
    small.tap("inventory_left");
    small.stage.step(1s);
    EXPECT_TRUE(shows(small, "item_rim"));
    EXPECT_FALSE(shows(small, "item_pipe2"));

    const auto& bar = *small.game->inventory;
    small.tap("item_gear");
    // A second tap at once must not undo the selection; after a second has passed, the same tap
    // does.
    small.tap("item_gear");  // a double click
    EXPECT_EQ(bar.inUse(), Item("item_gear"));
    small.stage.step(1s);
    small.tap("item_gear");
    EXPECT_FALSE(bar.inUse());

    // What is used up leaves the others where the player looks.
    small.stage.step(1s);
    small.tap("item_gear");
    // Six items remain and the bar stays on its first page, so pipe2 moves up from index 5 to 4
    // and comes into view.
    small.game->inventory->consume();
    EXPECT_FALSE(bar.has("item_gear"));
    EXPECT_FALSE(bar.inUse());
    EXPECT_TRUE(shows(small, "item_rim"));
    EXPECT_TRUE(shows(small, "item_pipe2"));
}

TEST(Inventory, KeepsMoreItemsThanANewGameHasRoomFor) {
    pendrel::Data save;
    InventoryList list(save);
    // Forty of the same item fill eight pages of five. Duplicates have to survive, as the list is
    // compared item by item.
    const std::vector<Item> many(40, "item_bag1");
    list.write(many, 8);
    EXPECT_EQ(list.items(), many);
    EXPECT_EQ(list.page(), 8);
    // A shorter list has to clear away the 39 entries left from before, and page 8, which no
    // longer exists, becomes page 1.
    list.write({"item_bag2"}, 8);
    EXPECT_EQ(list.items(), std::vector<Item>{"item_bag2"});
    EXPECT_EQ(list.page(), 1);
}

// A screen with one thing that takes items.
struct Dropping : testing::Test {
    std::vector<std::string> dropped;
    bool usesUp = false;
    SmallGame small{[this](Screen& s) {
        const auto take = [this](Screen& s) {
            // During a drop this is the dragged item, not the one selected by a tap, and consume()
            // below goes by the same rule.
            const auto item = s.game.inventory->inUse();
            dropped.emplace_back(item ? item->name() : "nothing");
            if (usesUp) s.consume();
        };
        s.dropTarget("hatch", take).area->place({300, 100, 100, 100});
    }};
    // Declared after the small game, as it refers to that game's inventory.
    const Inventory& bar = *small.game->inventory;
    const Point hatch{350, 150};

    void SetUp() override {
        give(small, sevenItems);
        small.tap("item_fan");
    }
};

TEST_F(Dropping, OnlyAWholeDragToATargetIsADrop) {
    small.drag("item_pipe1", {350, 250});                                    // nothing is there
    small.drag("item_pipe1", small.at("item_pipe1") + stage::Point{25, 0});  // still in its place
    EXPECT_EQ(small.game->labels->shownRemark(), "");
    small.drag("item_pipe1", small.at("item_boots"));
    EXPECT_TRUE(small.game->labels->shownRemark().starts_with("To combine these"));
    // Dragging across an item picks nothing up: the press itself must be on it. A drag whose
    // touches are cancelled over the hatch is no drop either.
    small.stage.press({100, 100});  // a touch that began elsewhere
    small.stage.drag(small.at("item_pipe1"));
    small.stage.release(hatch);
    small.stage.press(small.at("item_pipe1"));
    small.stage.drag(hatch);
    small.stage.cancelTouches();
    EXPECT_TRUE(dropped.empty()) << dropped.front();

    small.drag("item_pipe1", hatch);
    EXPECT_EQ(dropped, std::vector<std::string>{"item_pipe1"});
    EXPECT_EQ(bar.inUse(), Item("item_fan")) << "what was selected before still is";
    EXPECT_TRUE(small.stage.multitouch);
    // The hatch ends at y 200, and ten units beneath it still count, while the 50 units of the
    // first drag did not.
    small.drag("item_pipe1", {350, 210});  // right beside
    EXPECT_EQ(dropped.size(), 2u);

    // The target now lies behind the bar as well. A drop on another item in the bar stays with the
    // bar, but one just inside its upper edge reaches the target.
    small.game->screen()->hotspots.front().area->place({0, 0, 800, 500});  // also beneath the bar
    small.drag("item_pipe1", small.at("item_boots"));
    EXPECT_EQ(dropped.size(), 2u);
    small.drag("item_pipe1", {350, bar.top() + 10});
    EXPECT_EQ(dropped.size(), 3u);
}

TEST_F(Dropping, UsesUpTheDroppedItemAndNotTheSelectedOne) {
    usesUp = true;
    small.drag("item_pipe1", hatch);
    EXPECT_FALSE(bar.has("item_pipe1"));
    EXPECT_TRUE(bar.has("item_fan"));
}

TEST_F(Dropping, AnItemThatGoesAwayUnderTheFingerEndsItsDrag) {
    small.stage.press(small.at("item_pipe1"));
    // The stage takes a single finger while an item is held. If the item vanishes in mid-drag,
    // this has to be switched back on, or pinching would no longer work.
    EXPECT_FALSE(small.stage.multitouch);
    small.game->inventory->remove("item_pipe1");
    small.stage.drag(hatch);
    small.stage.release(hatch);
    EXPECT_TRUE(dropped.empty());
    EXPECT_TRUE(small.stage.multitouch);
}

TEST(DropTarget, TakesOnlyWhatLiesOnItAndPassesOnWhatItCannotUse) {
    std::string heard;
    SmallGame small([&heard](Screen& s) {
        s.hotspot("floor", [&heard](Screen&) { heard += "floor "; }).area->place({0, 0, 800, 500});
        s.dropTarget("shelf", [&heard](Screen&) { heard += "shelf "; }).area->place({300, 100, 100, 100});
        s.dropTarget("glass", [&heard](Screen&) {
             heard += "glass ";
             return false;
         }).area->place({300, 100, 100, 100});
        auto& turned = *s.dropTarget("turned", [&heard](Screen& screen) {
                             heard += "turned ";
                             // The target removes itself while its own action runs, so the drop
                             // has to cope with a target that is gone afterwards.
                             screen.remove("turned");
                         }).area;
        // It turns about its upper left corner, (450, 100), and then covers x 440 to 450 and y 100
        // to 200. That is why (445, 150) hits it and (500, 105), its former middle, does not.
        turned.place({450, 100, 100, 10});
        turned.rotation = 90;
    });
    give(small, sevenItems);
    // Glass and shelf share one box. The glass was added later and is asked first; its false hands
    // the same drop on to the shelf.
    small.drag("item_pipe1", {350, 150});
    small.drag("item_pipe1", {500, 105});               // where it lay before it was turned
    small.drag("item_pipe1", small.at("home_button"));  // neither through a button nor through the bar
    small.drag("item_pipe1", {350, small.game->inventory->top() + 10});
    small.drag("item_pipe1", {445, 150});
    EXPECT_EQ(heard, "glass shelf floor turned ");
}

// --- Joining

TEST(Recipes, NoTwoTakeTheSameItems) {
    // Comparing addresses finds doubles: if two recipes took the same items, the search would give
    // one of them for both, and the other would fail here.
    for (const Recipe& recipe : recipes) EXPECT_EQ(findRecipe(recipe.items), &recipe) << recipe.result.name();
    EXPECT_FALSE(findRecipe({"item_pipe1"}));
    EXPECT_FALSE(findRecipe({"item_pipe1", "item_pipe2", "item_rim"}));
}

// The game may be killed after any turn: whatever was saved then must be a whole step.
TEST(Inventory, NeverSavesHalfACombination) {
    SmallGame small;
    give(small, sevenItems);
    small.game->inventory->combine();
    // Forget what was saved while the items were given, so that the loop below sees the
    // combination alone.
    small.saved.clear();
    for (const char* name : {"item_pipe2", "item_pipe3", "item_pipe1", "combine_action"}) {
        small.tap(name);
        small.stage.step(100ms);
    }
    small.stage.step(5s);
    const auto& bar = *small.game->inventory;
    EXPECT_TRUE(bar.has("item_pipe6"));
    EXPECT_TRUE(shows(small, "item_pipe6"));

    // Without a save the loop would check nothing and the test would pass.
    ASSERT_FALSE(small.saved.empty());
    for (const std::string& text : small.saved) {
        // A store whose read returns the saved text and whose other functions do nothing, so each
        // text is loaded as by a game that starts again.
        pendrel::Data save{{{"memory", [&] { return text; }, [](const auto&) { return std::nullopt; },
                             [] { return std::nullopt; }}}};
        save.load();
        const auto items = InventoryList(save).items();
        // Seven items less three pipes plus the joined one.
        EXPECT_EQ(items.size(), 5u);
        EXPECT_EQ(save.number("numberOfItems"), 5);
        EXPECT_EQ(items.back(), Item("item_pipe6"));
        EXPECT_EQ(save.get("pipe1"), "combine");
    }
}

TEST(Inventory, LeavesAloneWhatDoesNotGoTogether) {
    SmallGame small;
    give(small, {"item_flask", "item_vanadium", "item_rim"});
    // From here on nothing may be saved, whatever goes in and out of the panel without a result.
    small.saved.clear();
    small.tap("item_flask");
    small.drag("item_flask", small.at("combine_button"));
    EXPECT_FALSE(small.game->inventory->inUse());
    small.tap("combine_remove_1");
    const Box field = small.find("combine_slot_3")->box();
    small.drag("item_flask", {field.left - 10, field.middle().y});
    small.tap("combine_action");  // one item alone
    small.drag("item_vanadium", small.at("combine_button"));
    small.tap("combine_action");  // the player would rather not
    small.tap("combine_remove_3");
    small.tap("item_rim");
    small.stage.step(5s);
    small.tap("combine_action");  // no recipe
    EXPECT_TRUE(small.stage.sound->isPlaying(1));
    EXPECT_TRUE(small.saved.empty());
    small.tap(small.corner);
    // With the panel open a tap puts an item into it; once it is closed, the same tap selects
    // again. The rim, which lay in the panel, has to be back in the bar for this.
    small.tap("item_rim");
    EXPECT_EQ(small.game->inventory->inUse(), Item("item_rim"));
}

}  // namespace game
