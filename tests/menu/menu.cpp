// The main menu as a player uses it: by taps alone, over several starts of the game.
#include "menu/menu.h"

#include <gtest/gtest.h>

#include <nlohmann/json.hpp>
#include <set>

#include "../folder.h"
#include "memory/new_game.h"
#include "stage/alert.h"

using namespace std::chrono_literals;

namespace {

// One start of the game, which goes to the menu at once.
class Start {
  public:
    explicit Start(const stage::Settings& settings) : stage(settings), pendrel(stage) {
        menu::addScene(pendrel);
        // An empty scene stands in for the game, so leaving the menu can be told by the scene's
        // name.
        stage.addScene("screenview", [] { return std::make_unique<stage::Scene>(); });
        visitMenu();
    }
    // A later Start on the same folder reads what this one left behind, so a test closes the first
    // in a block of its own before it opens the second.
    ~Start() {
        stage.system("exit");
        stage.endScene();
    }
    // The change of scene gets a step of no time first, then 1100 ms pass for what the menu does
    // on arrival. Tests call this again after changing the data, since the menu looks at it when
    // it is entered.
    void visitMenu() {
        stage.goTo("homeview");
        stage.step(0ms);
        stage.step(1100ms);
    }
    // False when nothing of that name can be touched.
    bool tap(const std::string& name) {
        stage::Object* thing = find(*stage.root, name);
        if (!thing) return false;
        touch(thing->toStage()({thing->width / 2, thing->height / 2}));
        return true;
    }
    void tapAll(std::initializer_list<const char*> names) {
        for (const char* name : names) EXPECT_TRUE(tap(name)) << name;
    }
    // The 700 ms after the release let a page or an alert open, so the next name in tapAll can
    // already be found.
    void touch(stage::Point at) {
        stage.press(at);
        stage.release(at);
        stage.step(700ms);
    }
    // What is absent or hidden gives an empty box. The test of the links relies on this and reads
    // a width of 0 as not shown.
    stage::Box place(const std::string& name) {
        auto* thing = find(*stage.root, name);
        return thing ? thing->box() : stage::Box{};
    }
    std::string get(pendrel::SaveKey key) const { return pendrel.data.get(key); }

    // Declared before pendrel, which is built on it, and therefore destroyed after it.
    stage::Stage stage;
    pendrel::Core pendrel;

  private:
    // Finds what a player could touch: things of alpha 0 are passed over, and so is all that lies
    // in a frozen or invisible group. A frozen group can itself be found, for being frozen bars
    // just the way into it.
    static stage::Object* find(stage::Group& group, const std::string& name) {
        for (const auto& child : group.children) {
            if (child->name == name && child->alpha > 0) return child.get();
            auto* inner = dynamic_cast<stage::Group*>(child.get());
            if (inner && !inner->frozen && inner->alpha > 0)
                if (auto* found = find(*inner, name)) return found;
        }
        return nullptr;
    }
};

// A test may change settings between two starts. Both then share one folder, so the second start
// finds the saves of the first, while another test gets a fixture and a folder of its own.
struct MainMenu : testing::Test {
    const Folder folder;
    stage::Settings settings{.assets = "assets",
                             .documents = folder.documents,
                             .platform = "ios",
                             .language = "de_DE",
                             .silent = true,
                             .seed = 1};
};

TEST_F(MainMenu, StartsAndContinuesAGame) {
    Start run(settings);
    EXPECT_EQ(run.get("language"), "german");
    EXPECT_EQ(run.pendrel.texts("Back"), "Zurück");
    EXPECT_EQ(run.get("starting"), "yes");
    // No game has begun yet, so there is nothing to continue. Once "starting" is "no", further
    // down, the two buttons have changed places.
    EXPECT_FALSE(run.tap("continue_button"));
    run.tapAll({"start_button", "hard_button", "begin_button"});
    run.stage.step(1s);
    EXPECT_EQ(run.stage.sceneName(), "screenview");
    EXPECT_EQ(run.get("difficulty"), "hard");

    run.pendrel.data.set("starting", "no");
    run.visitMenu();
    EXPECT_FALSE(run.tap("start_button"));
    run.tapAll({"continue_button"});
    run.stage.step(1s);
    EXPECT_EQ(run.stage.sceneName(), "screenview");
}

TEST_F(MainMenu, KeepsSettingsFromOneStartToTheNext) {
    {
        Start run(settings);
        run.tapAll({"settings_button", "audio_button"});
        const auto slider = run.place("music_slider");
        // One unit inside the right end still lies on the slider, and is expected to count as the
        // full 100.
        run.touch({slider.right() - 1, slider.middle().y});
        run.tapAll({"back_button", "display_button", "colorblind_switch"});
        const auto wheel = run.place("language_wheel");
        run.touch({wheel.middle().x, wheel.top + 10});  // Russian stands above German
        run.tapAll({"back_button", "back_button"});
    }
    // The device now asks for English, so Russian can come from nowhere but the save.
    settings.language = "en_GB";
    Start run(settings);
    EXPECT_EQ(run.get("language"), "russian");
    EXPECT_EQ(run.pendrel.texts("Settings"), "Настройки");
    EXPECT_EQ(run.pendrel.data.number("musicVolume"), 100);
    EXPECT_EQ(run.get("cb"), "on");
}

TEST_F(MainMenu, CountsAFinishedGameOnce) {
    Start run(settings);
    // These two values together make a finished game. The visit counts it and puts the scene back
    // to 3, so the second visit below must neither count again nor open another alert.
    run.pendrel.data.set("shouldreset", "yes");
    run.pendrel.data.set("scene", "391");
    run.visitMenu();
    EXPECT_EQ(run.get("playthroughs"), "1");
    EXPECT_EQ(run.get("scene"), "3");
    run.stage.step(2s);
    EXPECT_TRUE(run.stage.alerts->isOpen()) << "no thanks";
    run.tapAll({"alert_1"});
    run.visitMenu();
    run.stage.step(3s);
    EXPECT_EQ(run.get("playthroughs"), "1");
    EXPECT_FALSE(run.stage.alerts->isOpen());
}

TEST_F(MainMenu, AsksForARatingAsThePlatformDoes) {
    struct Case {
        std::string platform, version;
        bool hasPrompt;
        int prompts, failures;
        bool alert;
    };
    // The first row is asked by the system's prompt. The second has no prompt to call, which
    // counts as one failure. The third has one that must stay unused, the fourth is asked nothing,
    // and the last gets an alert instead.
    for (const auto& [platform, version, hasPrompt, prompts, failures, alert] :
         {Case{"ios", "12.4.1", true, 1, 0, false},
          {"ios", "10.3", false, 0, 1, false},
          {"ios", "9.3.5", true, 0, 0, false},
          {"win32", "", true, 0, 0, false},
          {"macos", "", true, 0, 0, true}}) {
        SCOPED_TRACE(platform + version);
        settings.platform = platform, settings.version = version;
        Start run(settings);
        run.pendrel.config.set("storePage", {}, "https://a.b");
        int asked = 0;
        if (hasPrompt) run.pendrel.system.reviewPrompt = [&] { return ++asked; };
        // The starts of this loop share one folder, so both values are set anew in each round.
        run.pendrel.data.set("playthroughs", "1");
        run.pendrel.data.set("shouldreset", "yes");
        run.visitMenu();
        run.stage.step(1s);
        EXPECT_EQ(asked, prompts);
        EXPECT_EQ(dynamic_cast<menu::Menu*>(run.stage.scene())->reviewPromptFailures, failures);
        EXPECT_EQ(run.stage.alerts->isOpen(), alert);
    }
}

TEST_F(MainMenu, ShowsTheLinksOfItsPlatform) {
    struct Case {
        std::string platform;
        std::set<std::string> links;
    };
    const std::set<std::string> all{"exit_button", "more_button", "sibling_button", "privacy_button"};
    for (const auto& [platform, links] : {Case{"android", {"more_button", "privacy_button"}},
                                          {"ios", {"more_button", "sibling_button"}},
                                          {"macos", {"exit_button", "sibling_button"}}}) {
        settings.platform = platform;
        Start run(settings);
        // Start has already been to the menu without these pages, hence the second visit once they
        // are set.
        for (const char* link : {"moreGames", "siblingPage", "privacyPage"})
            run.pendrel.config.set(link, {}, "https://a.b");
        run.visitMenu();
        // Goes through all four names, so a link that shows on the wrong platform fails as well as
        // one that is missing.
        for (const auto& link : all)
            EXPECT_EQ(run.place(link).width > 0, links.contains(link)) << platform << ' ' << link;
    }
}

TEST_F(MainMenu, FillsAWindowOfAnotherShapeOnceItsFirstPageIsShown) {
    Start run(settings);
    run.tapAll({"settings_button", "audio_button"});
    // The window changes while a page two levels down is open, and the width stays 800 even after
    // two seconds. Two escapes lead back to the first page, and then it becomes 1000.
    run.stage.resize(1600, 800);
    run.stage.step(2s);
    EXPECT_EQ(run.stage.width(), 800);
    for (int page = 0; page < 2; ++page) {
        run.stage.escape();
        run.stage.step(700ms);
    }
    run.stage.step(1s);
    EXPECT_EQ(run.stage.width(), 1000);
    run.tapAll({"start_button"});
}

TEST_F(MainMenu, AsksBeforeItResets) {
    Start run(settings);
    run.pendrel.data.set("starting", "no");
    run.pendrel.data.set("pipe3", "yes");
    run.visitMenu();
    run.tapAll({"settings_button"});
    // Worked out before the alert opens, so that both clicks fall on the very same spot.
    const stage::Point edge = run.place("reset_button").at(stage::Point{.9, .3});
    for (int i = 0; i < 2; ++i) {  // a double click, where the answer will be
        run.stage.press(edge);
        run.stage.release(edge);
        run.stage.step(150ms);
    }
    run.stage.step(1s);
    // Had the second click answered the alert, it would be gone by now and pipe3 would be reset.
    // This answer declines, the next one agrees.
    run.tapAll({"alert_2"});
    EXPECT_EQ(run.get("pipe3"), "yes");
    run.tapAll({"reset_button", "alert_1"});
    EXPECT_EQ(run.get("pipe3"), "no");
    run.tapAll({"back_button", "start_button"});
}

TEST_F(MainMenu, LoadsACheckpointBehindTheTestersCode) {
    {
        Start run(settings);
        run.tapAll({"settings_button", "audio_button"});
        for (const char digit : std::string("1333122213331"))
            run.tapAll({(std::string("corner") + digit).c_str()});
        run.tapAll({"act2_3_raisingbulkhead", "alert_1", "back_button", "back_button", "back_button"});
    }
    // A second start shows that the checkpoint was written to the folder and not just held in
    // memory.
    Start run(settings);
    EXPECT_EQ(run.get("scene"), "168");
    EXPECT_EQ(run.get("item1"), "item_keybulkhead2");
    run.tapAll({"continue_button"});
}

// Two planks over one chasm would leave the player without a way over the other.
TEST_F(MainMenu, GivesAPlankBack) {
    // The first plank lies at placed_1 in each case. If the second lies there too, the first comes
    // back into the free item2. Nothing comes back if they lie apart, or if the player already
    // holds the second plank.
    struct {
        const char *plank2, *held, *expected;
    } cases[] = {{"placed_1", "item_broom", "item_woodenplank1"},
                 {"placed_2", "item_broom", "empty"},
                 {"placed_1", "item_woodenplank2", "empty"}};
    Start run(settings);
    for (const auto& [plank2, held, expected] : cases) {
        resetGame(run.pendrel.data, *run.stage.device);
        run.pendrel.data.set("woodenplank1", "placed_1");
        run.pendrel.data.set("woodenplank2", plank2);
        run.pendrel.data.set("item1", held);
        run.visitMenu();
        // A second visit must not give a second plank, so item3 stays empty.
        run.visitMenu();
        EXPECT_EQ(run.get("item2"), expected) << plank2 << ' ' << held;
        EXPECT_EQ(run.get("item3"), "empty");
    }
}

}  // namespace
