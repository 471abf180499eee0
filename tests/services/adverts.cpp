/*
 * Plays the part of the advert and analytics add-ons and compares what they are asked, word for
 * word. A test names its add-ons with have, builds a game with start, and reads the calls with
 * heard, which also empties the record. The answers of an add-on are given by hand through
 * listeners, so a test can look at the time between an init and its answer. The calls are written
 * as JSON, whose object keys come out in alphabetical order.
 */
#include "services/adverts.h"

#include "add_ons.h"
#include "services/analytics.h"

using namespace services;

TEST_F(Services, AdvertNetworksStartWithAllThatTheyNeed) {
    have({"admob", "adcolony", "chartboost", "revmob", "unityads"});
    auto& pendrel = start({"adverts", "adcolony", "chartboost", "revmob", "unityads"}, "ios");
    ASSERT_TRUE(pendrel.find<AdID>());
    struct Case {
        AdNetwork* network;
        json parameters;
        std::string heard;
    };
    // Where a needed parameter is missing, the network is not asked at all: AdColony stays silent
    // without adZones, and Admob does not make do with an appId outside the table for ios.
    // Parameters it does not know, such as more, are dropped.
    for (const auto& [network, parameters, expected] :
         {Case{pendrel.find<AdColony>(), {{"appId", "a"}}, ""},
          {pendrel.find<AdColony>(),
           {{"appId", "a"}, {"adZones", {"z"}}, {"userId", 7}, {"more", 1}},
           R"(adcolony.init[{"adZones":["z"],"appId":"a","userId":7}])"},
          {pendrel.find<Admob>(), {{"appId", "a"}, {"android", {{"appId", "b"}}}, {"testMode", true}}, ""},
          {pendrel.find<Admob>(),
           {{"ios", {{"appId", "b"}}}, {"testMode", true}},
           R"(admob.init[{"appId":"b","testMode":true}])"},
          {pendrel.find<Chartboost>(), {{"appId", "a"}}, ""},
          {pendrel.find<RevMob>(), {{"ios", {{"appId", "b"}}}}, R"(revmob.init[{"appId":"b"}])"},
          {pendrel.find<UnityAds>(), "nonsense", ""},
          {pendrel.find<UnityAds>(), {{"gameId", 1}}, R"(unityads.init[{"gameId":1}])"}}) {
        network->init(parameters);
        EXPECT_EQ(heard(), expected.empty() ? "" : expected + "\n");
        // Being asked to start is not enough; a network counts as started when its listener has
        // been answered.
        EXPECT_FALSE(network->isInitiated());
    }

    // An error is no start for RevMob alone, and everybody hears of it.
    int events = 0;
    pendrel.events.listen<AdvertEvent>(
        pendrel, [&](const auto& advert) { events += advert.event["name"] == "advert"; });
    for (const char* network : {"revmob.init", "admob.init", "adcolony.init"})
        listeners[network]({{"phase", "init"}, {"isError", true}});
    EXPECT_EQ(events, 3);
    EXPECT_FALSE(pendrel.find<RevMob>()->isInitiated());
    EXPECT_TRUE(pendrel.find<Admob>()->isInitiated());
    // RevMob had an error and UnityAds has had no answer yet, so neither passes the call on.
    pendrel.find<RevMob>()->show("p");
    pendrel.find<UnityAds>()->show("p");
    EXPECT_EQ(heard(), "");
    listeners["revmob.init"]({{"phase", "init"}});
    pendrel.find<RevMob>()->show("p");
    pendrel.find<AdColony>()->load("z");
    EXPECT_EQ(heard(), "revmob.show[\"p\",{\"yAlign\":\"top\"}]\nadcolony.load[\"z\",null]\n");

    auto& adverts = *pendrel.find<Adverts>();
    // The id is chosen by platform, so ios gets unit. It goes out with the load, while y waits for
    // the show.
    adverts.add("gift", {{"admob", {{"type", "banner"}, {"id", {{"ios", "unit"}}}, {"y", 5}}}});
    adverts.add("other", {{"somewhere", 1}});
    // The advert other names a network that does not exist, and unknown was never added; both are
    // passed over in silence.
    adverts.loadAll();
    for (const char* name : {"gift", "other", "unknown"}) adverts.show(name);
    EXPECT_EQ(heard(), "admob.load[\"banner\",{\"adUnitId\":\"unit\"}]\nadmob.show[\"banner\",{\"y\":5}]\n");
    answers["admob.isLoaded"] = false;
    EXPECT_EQ(adverts.isLoaded("gift"), false);
    // False is the network's own answer, while null means that there was no advert to ask about.
    EXPECT_EQ(adverts.isLoaded("unknown"), nullptr);
}

TEST_F(Services, AnAdvertMayTakeTheWayBackForItself) {
    have({"chartboost"});
    // A key makes two events, down and up. The add-on can take one of them, and just for the back
    // key on android, so the game hears 1 there and 2 in the other cases.
    for (const auto& [platform, key, takes, heard] : {std::tuple{"android", "ac back", true, 1},
                                                      {"android", "ac back", false, 2},
                                                      {"android", "a", true, 2},
                                                      {"ios", "ac back", true, 2}}) {
        auto& pendrel = start({"chartboost"}, platform);
        answers["chartboost.onBackPressed"] = takes;
        int told = 0;
        pendrel.events.listen<pendrel::InputEvent>(pendrel, [&](const auto&) { ++told; });
        for (const bool down : {true, false}) {
            machine->onKey({key, down});
            machine->step(16ms);
        }
        EXPECT_EQ(told, heard) << platform << ' ' << key << ' ' << takes;
    }
}

TEST_F(Services, ACompanyThatCannotStartIsToldNothingAndNobodyElseIs) {
    struct Case {
        std::vector<std::string> addOns;
        std::string next;
    };
    // Three ways to fail: google has no add-on, google has one but lacks its trackingID, and
    // nobody is no known company.
    for (const auto& [names, next] :
         {Case{{"flurry"}, "google"}, {{"flurry", "google"}, "google"}, {{"flurry"}, "nobody"}}) {
        // have adds to what is there, and start reads the add-ons as it builds the game, so both
        // the clearing and the new names must come first.
        addOns.clear();
        have(names);
        auto& analytics = *start({"analytics"}).find<Analytics>();
        analytics.init("flurry", {});
        listeners["flurry.init"]({{"phase", "init"}});
        analytics.init(next, {{"appName", "a"}});
        // Drops the calls made while starting, so that what is heard next comes from the two logs.
        heard();
        analytics.logEvent("door");
        analytics.logScreenName("cabin");
        EXPECT_EQ(heard(), "") << next;
        // Flurry did start and still counts as such, though the events no longer go to it.
        EXPECT_TRUE(analytics.isInitiated());
    }
}

TEST_F(Services, EventsAreCountedInEachCompanysOwnForm) {
    have({"flurry", "google"});
    auto& analytics = *start({"analytics"}).find<Analytics>();
    // Returns what these three calls caused and leaves the record empty for the next comparison.
    const auto logAll = [&] {
        analytics.logEvent("door", {{"action", "open"}, {"value", 2}});
        analytics.logScreenName("cabin");
        analytics.startTimedEvent("puzzle");
        return heard();
    };
    analytics.init("google", {{"appName", "a"}});
    EXPECT_FALSE(analytics.isInitiated());
    analytics.init("flurry", {{"apiKey", "k"}});
    EXPECT_EQ(heard(), "flurry.init[{\"apiKey\":\"k\"}]\n");
    // Events logged before flurry has answered its init are lost, not kept for later; the next
    // check would show them.
    EXPECT_EQ(logAll(), "");
    listeners["flurry.init"]({{"phase", "init"}});
    EXPECT_EQ(logAll(),
              "flurry.logEvent[\"door\",{\"action\":\"open\",\"value\":2}]\n"
              "flurry.logEvent[\"screen\",{\"location\":\"cabin\"}]\n"
              "flurry.startTimedEvent[\"puzzle\",null]\n");
    analytics.init("google", {{"appName", "a"}, {"trackingID", "t"}});
    EXPECT_EQ(heard(), "google.init[\"a\",\"t\"]\n");
    // Google takes the action and value by position, with null for the label that was not given.
    // It has a call of its own for screens, where flurry logs an event, and is sent nothing for
    // the timed event.
    EXPECT_EQ(logAll(), "google.logEvent[\"door\",\"open\",null,2]\ngoogle.logScreenName[\"cabin\"]\n");
    analytics.init("nobody", {});
    // Choosing an unknown company turns logging off, although two others have been set up.
    EXPECT_EQ(logAll(), "");
}
