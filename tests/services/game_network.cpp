/*
 * Checks how one set of leaderboard and achievement calls becomes the calls of Game Center, of
 * Google Play or of Steam. The platform given to start picks the network, and the add-ons write
 * down what reaches them. Their answers, played through listeners, drive the rest: signing in
 * pauses the game, and an answer about an achievement decides whether it is asked for again. Some
 * tests start the game twice to see what is kept between runs.
 */
#include "services/game_network.h"

#include "add_ons.h"
#include "services/steam.h"

using namespace services;

TEST_F(Services, GameNetworksAreAskedInTheirOwnWords) {
    struct Case {
        std::string platform, heard;
    };
    // The text must match line by line in the order of the calls below, beginning with the init
    // that start itself causes. On linux nothing is asked, though both add-ons are there.
    for (const auto& [platform, expected] : {
             Case{"linux", ""},
             {"ios",
              R"(gameCentre.init["gamecenter"]
gameCentre.request["setHighScore",{"localPlayerScore":{"category":"i","value":7.0}}]
gameCentre.show["leaderboards",{"leaderboard":{"category":"i"}}]
gameCentre.show["leaderboards",{"leaderboard":{"category":null}}]
gameCentre.show["achievements",{}]
gameCentre.request["unlockAchievement",{"achievement":{"identifier":"i","showsCompletionBanner":false}}]
)"},
             {"android",
              R"(gpgs.init[]
gpgs.submit[{"leaderboardId":"new","score":7.0}]
gpgs.showLeaderboards[{"leaderboardId":"new"}]
gpgs.showLeaderboards[null]
gpgs.loadScores[{"leaderboardId":"new","position":"single","reload":true}]
gpgs.showAchievements[]
gpgs.unlockAchievement[{"achievementId":"a"}]
gpgs.incrementAchievement[{"achievementId":"a","steps":1}]
)"},
         }) {
        have({"gameCentre", "gpgs"});
        auto& pendrel = start({"gameNetwork"}, platform);
        auto& boards = *pendrel.find<Leaderboards>();
        boards.add("best", {{"ios", "i"}, {"android", "old"}});
        // Adding a name again merges the ids: android changes from old to new, and ios keeps i.
        boards.add("best", {{"android", "new"}});
        EXPECT_EQ(boards.get("best", "ios"), "i");
        EXPECT_EQ(boards.get("unknown"), nullptr);
        boards.setHighScore("best", 7);
        boards.show("best");
        boards.show();
        boards.getPlayerScore("best", {});
        // Without a name nothing is asked. The call before it reaches android alone, as does the
        // increment further down.
        boards.getPlayerScore("", {});
        auto& achievements = *pendrel.find<Achievements>();
        achievements.add("brave", {{"ios", "i"}, {"android", "a"}});
        achievements.show();
        achievements.unlock("brave", {{"showsCompletionBanner", false}});
        achievements.increment("brave");
        EXPECT_EQ(heard(), expected) << platform;
    }
}

TEST_F(Services, TheGameWaitsForTheSignInHoweverItEnds) {
    have({"gameCentre"});
    auto& pendrel = start({"gameNetwork"}, "ios");
    const auto& network = *pendrel.find<GameNetwork>();
    // A sign-in can end without a player or with one. Both must let the game go on, but only the
    // one with data counts as logged in.
    for (const json& end : {json{{"type", "init"}}, json{{"data", {{"player", 1}}}}}) {
        listeners["gameCentre.init"]({{"type", "showSignIn"}});
        EXPECT_TRUE(pendrel.isPaused());
        listeners["gameCentre.init"](end);
        EXPECT_FALSE(pendrel.isPaused());
        EXPECT_EQ(network.isLoggedIn(), end.contains("data"));
    }
    // Null says that there is no network here to log in to, unlike the false above. This start
    // replaces the game that pendrel and network refer to, so neither may be used after it.
    EXPECT_EQ(start({"gameNetwork"}).find<GameNetwork>()->isLoggedIn(), nullptr);
}

TEST_F(Services, AchievementsAreUnlockedOnce) {
    have({"gameCentre"});
    // Goes through core at the time of the call, so it needs a start before it and follows the
    // game to the next one.
    const auto isAsked = [&] {
        heard();
        core->find<Achievements>()->unlock("brave");
        return !heard().empty();
    };
    start({"gameNetwork"}, "ios");
    const auto answer = [&](bool completed) {
        listeners["gameCentre.request"]({{"data", {{"isCompleted", completed}}}});
    };
    EXPECT_TRUE(isAsked());
    EXPECT_FALSE(isAsked()) << "no answer yet";
    answer(false);
    // A refusal opens the way for another try; a completed answer closes it for good.
    EXPECT_TRUE(isAsked());
    answer(true);
    EXPECT_FALSE(isAsked());
    // The next game reads this from the same folder, and so must find it saved before it starts.
    core->data.save();
    start({"gameNetwork"}, "ios");
    EXPECT_FALSE(isAsked()) << "after the next start";
}

TEST_F(Services, SteamProgressIsRemembered) {
    start({"steam"}).find<Steam>()->setAchievementProgress("brave", 5, 20);
    // The first start had no steam add-on, so the progress set there was not remembered.
    have({"steam"});
    auto& steam = *start({"steam"}).find<Steam>();
    EXPECT_EQ(steam.getAchievementProgress("brave"), nullptr) << "there was no shop";
    // 5 of 20 is 25 percent. A max of 0 must give 0 and not a division by zero, and its record
    // replaces the first.
    for (const auto& [max, percentage] : {std::pair{20, 25}, {0, 0}}) {
        steam.setAchievementProgress("brave", 5, max);
        EXPECT_EQ(steam.getAchievementProgress("brave"),
                  json({{"current", 5}, {"max", max}, {"percentage", percentage}}));
    }
    heard();
    steam.getUserImageInfo(Steam::AvatarType::Large, "me");
    steam.getUserStatValue("doors", Steam::StatType::Int);
    EXPECT_EQ(heard(),
              "steam.getUserImageInfo[\"largeAvatar\",\"me\"]\n"
              "steam.getUserStatValue[{\"statName\":\"doors\",\"type\":\"int\",\"userSteamId\":null}]\n");
}
