/*
 * Runs the whole application silently and steps its time by hand, so that seconds of splash or
 * waiting pass at once. The tests look at what a player would meet: the name of the scene, an open
 * alert, or words found by says() in the stage's tree. Each test has a folder of its own for the
 * saved game, and some spoil it on purpose before the application starts.
 */
#include <gtest/gtest.h>

#include <nlohmann/json.hpp>

#include "../folder.h"
#include "app/application.h"
#include "app/keys.h"
#include "stage/alert.h"
#include "stage/device.h"

namespace fs = std::filesystem;
using namespace std::chrono_literals;

// Goes down through the groups until a text is exactly these words; a part of a longer text does
// not count.
static bool says(const stage::Group& group, const std::string& words) {
    return std::ranges::any_of(group.children, [&](const auto& child) {
        const auto* text = dynamic_cast<const stage::Text*>(child.get());
        const auto* inner = dynamic_cast<const stage::Group*>(child.get());
        return (text && text->text() == words) || (inner && says(*inner, words));
    });
}

TEST(Start, AFolderThatCannotBeMadeIsToldOnceAndAgainWhenItWorks) {
    const Folder folder;
    const fs::path blocked = folder / "blocked";
    // A file now stands where the path to the documents needs a folder, so nothing can be made
    // below it. No value from write() means success.
    ASSERT_EQ(stage::Device::write(blocked, "a file where a folder should be"), std::nullopt);
    app::Application app(
        {.assets = "assets", .documents = blocked / "documents", .language = "de_DE", .silent = true});
    // The first step lets the change take effect, finish() has the data complete its work, and the
    // second step lets the stage show the outcome.
    const auto change = [&] {
        app.data().set("pipe1", "yes");
        app.stage.step(1s);
        app.data().finish();
        app.stage.step(1s);
    };
    app.start();
    change();
    EXPECT_TRUE(says(*app.stage.root,
                     "Dein Fortschritt kann nicht gespeichert werden. Vielleicht ist "
                     "die Festplatte voll oder schreibgeschützt."));
    app.stage.alerts->dismiss();
    // The save fails a second time, but the player has dismissed the alert and is not told again.
    change();
    EXPECT_FALSE(app.stage.alerts->isOpen());
    // With the file gone the folder can be made, so the next change is saved and the good news is
    // told.
    fs::remove(blocked);
    change();
    EXPECT_TRUE(says(*app.stage.root, "Dein Fortschritt wird wieder gespeichert."));
}

TEST(Start, ALibraryThatCountsTheStartsIsStartedOnce) {
    const Folder folder;
    std::string asked;
    const services::AddOn library = [&](const auto& operation, const auto&, const auto&) {
        // Records all calls, so a second start or any other operation within the ten seconds would
        // make the text longer than "init;".
        asked += operation + ";";
        return nlohmann::json();
    };
    app::Application app({.assets = "assets", .documents = folder.documents, .silent = true},
                         {{"analytics", library}});
    app.start();
    app.stage.step(10s);
    EXPECT_EQ(asked, "init;");
}

TEST(Start, ATapSkipsTheLogo) {
    const Folder folder;
    // One tap soon after the start and one well into it. The menu must be there on release,
    // without a further step.
    for (const stage::Time wait : {100ms, 3000ms}) {
        app::Application app({.assets = "assets", .documents = folder.documents, .silent = true});
        app.start();
        app.stage.step(0ms);
        app.stage.step(wait);
        app.stage.press({400, 250});
        app.stage.release({400, 250});
        EXPECT_EQ(app.stage.sceneName(), "homeview");
    }
}

// Also when there is no logo: the assets are an empty folder.
TEST(Start, TheSplashLeadsToTheMenuAndABrokenSaveIsTold) {
    const Folder folder;
    ASSERT_EQ(stage::Device::write(folder.documents / "pendrel.io", "broken"), std::nullopt);
    app::Application app({.assets = folder, .documents = folder.documents, .silent = true});
    app.start();
    std::vector<std::pair<std::string, stage::Time>> scenes;
    // The minute ends the loop if the menu never comes; the count of scenes then fails.
    while (app.stage.sceneName() != "homeview" && app.stage.clock.now() < 1min) {
        app.stage.step(100ms);
        if (scenes.empty() || scenes.back().first != app.stage.sceneName())
            scenes.emplace_back(app.stage.sceneName(), app.stage.clock.now());
    }
    ASSERT_EQ(scenes.size(), 3u);
    EXPECT_EQ(scenes[1].first, "companyview");
    // Scenes are noted in steps of 100 ms, so the tolerance of 1 is for rounding alone.
    EXPECT_NEAR((scenes[1].second - scenes[0].second).count(), 1500, 1);
    EXPECT_NEAR((scenes[2].second - scenes[1].second).count(), 5300, 1);
    EXPECT_TRUE(app.stage.alerts->isOpen());
}

TEST(Keys, ChangeTheWindowHoweverFastTheyArePressed) {
    const Folder folder;
    app::Application app({.assets = "assets", .documents = folder.documents, .silent = true});
    int changes = 0;
    app::handleKeys(app, [&] { ++changes; });
    using Keys = std::vector<const char*>;
    for (const auto& [keys, expected] :
         {std::pair{Keys{"f11"}, 1}, {Keys{"return"}, 0}, {Keys{"left alt", "return"}, 1}}) {
        // At once means that all keys go down and up before the stage takes a single step;
        // otherwise 20 ms lie between them.
        for (const bool atOnce : {true, false}) {
            changes = 0;
            for (const bool down : {true, false})
                for (const char* key : keys) {
                    app.stage.onKey({key, down});
                    if (!atOnce) app.stage.step(20ms);
                }
            // Gives changes that wait for a later frame the time to happen, and unwanted ones the
            // time to show.
            for (int frame = 0; frame < 3; ++frame) app.stage.step(20ms);
            EXPECT_EQ(changes, expected) << keys.back();
        }
    }
}
