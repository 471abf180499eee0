/*
 * Drives the systems of a pendrel::Core on a stage and checks what they report or change. Where
 * settings matter, a case writes them into the fixture's folder before it builds the core, because
 * they decide which systems there are and how they answer. Time moves when stage.step is called,
 * so timers and transitions can be checked at exact moments. What would go to the platform is
 * caught by a device of the test's own or by hooks such as storePopup and setCursor.
 */
#include "systems.h"

#include <nlohmann/json.hpp>

#include "framework/cursor.h"

namespace {

struct Adverts : pendrel::System {
    explicit Adverts(pendrel::Core&) : System("adverts") {}
};
struct AdID : pendrel::System {
    explicit AdID(pendrel::Core&) : System("adid") {}
};

}  // namespace

TEST_F(Systems, AreBuiltOnceWhenAskedForOrNeeded) {
    // The function in the second offer tells whether adid is needed though the settings do not
    // name it. It says yes once Adverts has been built, so the adverts stand first in the list.
    const std::vector offers{
        pendrel::offer<Adverts>("adverts"),
        pendrel::offer<AdID>("adid", [](const pendrel::Core& core) { return core.find<Adverts>(); })};
    struct Case {
        std::string ini;
        bool adverts, adid;
    };
    // Naming adid alone does not bring in the adverts, but naming the adverts brings in adid
    // through its function. Unknown names are passed over, and an empty file, a string in place of
    // the object or a list at the top builds neither.
    for (const auto& [ini, adverts, adid] :
         {Case{"", false, false},
          {R"({"other": {}})", false, false},
          {R"({"systems": {"adid": {}, "data": {}}})", false, true},
          {R"({"systems": {"adverts": {}, "adid": {}}})", true, true},
          {R"({"systems": {"adverts": {}, "unheard of": {}}})", true, true},
          {R"({"systems": "adverts"})", false, false},
          {R"(["systems"])", false, false}}) {
        write("pendrel.ini", ini);
        const pendrel::Core core(stage, offers);
        EXPECT_EQ(core.find<Adverts>() != nullptr, adverts) << ini;
        EXPECT_EQ(core.find<AdID>() != nullptr, adid) << ini;
    }
}

TEST_F(Systems, NewsReachThoseWhoStillListen) {
    pendrel::Events events;
    stage::Owner here(stage.clock), gone(stage.clock);
    std::string heard;
    events.listen<std::string>(here, [&](const std::string& news) {
        heard += news;
        // This ends the second owner while the first text is still being sent, so its listener is
        // gone before its turn and adds no "?". The send of "b" runs it again, so end must bear a
        // second call.
        gone.end();
    });
    events.listen<std::string>(gone, [&](const std::string&) { heard += "?"; });
    events.send(std::string("a"));
    events.send(7);
    events.send(std::string("b"));
    EXPECT_EQ(heard, "ab");
}

// --- Timers and transitions

TEST_F(Systems, TimersStandStillWhileTheyArePaused) {
    pendrel::Core core(stage);
    int rings = 0;
    const auto ring = [&] { ++rings; };
    const auto ringsAfter = [&](stage::Time time) {
        rings = 0;
        stage.step(time);
        return rings;
    };
    // A count of 0 repeats until the timer is cancelled. Without a name one is made up, and the
    // returned text is what pause, resume and cancel need.
    const std::string name = core.timer.startTimer(core, 100ms, ring, 0);
    EXPECT_EQ(name.size(), 12u);
    EXPECT_EQ(ringsAfter(250ms), 2);
    core.timer.pause(name);
    EXPECT_EQ(ringsAfter(1s), 0);
    core.timer.resume(name);
    // The 250ms rang at 100 and 200 and left 50 over. The pause keeps that remainder, so 51ms more
    // make 101 and one ring.
    EXPECT_EQ(ringsAfter(51ms), 1);
    core.pause();
    EXPECT_EQ(ringsAfter(1s), 0);
    core.resume();
    EXPECT_EQ(ringsAfter(100ms), 1);
    core.timer.cancel("unknown");
    EXPECT_EQ(ringsAfter(100ms), 1);
    core.timer.cancel(name);
    EXPECT_EQ(ringsAfter(1s), 0);

    core.timer.startTimer(core, 100ms, ring, 1, "same");
    const auto first = core.timer.get("same");
    core.timer.startTimer(core, 200ms, ring, 2, "same");
    EXPECT_NE(core.timer.get("same"), first);
    core.timer.add(first, "first"), core.timer.add(first, "again"), core.timer.add({}, "nothing");
    EXPECT_EQ(core.timer.get("first"), first);
    {
        stage::Owner gone(stage.clock);
        core.timer.startTimer(gone, 100ms, ring);
    }
    // One ring comes from the first timer and two from the second, at 200 and 400ms. Adding the
    // first under further names does not make it ring twice, and the timer of the inner owner went
    // with it at the end of the block.
    EXPECT_EQ(ringsAfter(1s), 3);
    for (const char* name : {"same", "again", "nothing"}) EXPECT_FALSE(core.timer.get(name)) << name;
}

TEST_F(Systems, TransitionsEndWithTheirThing) {
    using stage::Object;
    pendrel::Core core(stage);
    auto& thing = stage.root->add<stage::Rectangle>(stage::Box{0, 0, 10, 10});
    bool done = false;
    // The numbers are where the thing starts, and it returns to the values it had, x 0 and alpha
    // 1. So x is 100 when the delay ends at 50ms, 50 at 100ms and 0 at 150ms.
    core.transition.from(thing, {.numbers = {{&Object::x, 100}, {&Object::alpha, 0}},
                                 .time = 100ms,
                                 .delay = 50ms,
                                 .done = [&] { done = true; }});
    stage.step(50ms);
    EXPECT_EQ(thing.x, 100);
    stage.step(50ms);
    EXPECT_NEAR(thing.x, 50, 1e-9);
    EXPECT_FALSE(done);
    stage.step(50ms);
    EXPECT_EQ(thing.x + thing.alpha, 1);
    EXPECT_TRUE(done);

    core.transition.to(thing, {.numbers = {{&Object::x, 100}}}, "slide");
    EXPECT_TRUE(core.transition.get("slide"));
    thing.remove();
    stage.step(1s);
    EXPECT_FALSE(core.transition.get("slide"));
}

// --- The platform

TEST_F(Systems, TheShopIsTheOneThatTheBuildIsFor) {
    for (const auto& [store, link] :
         {std::pair{"apple", "https://apps.apple.com/app/corvale/id123?ls=1&mt=8"},
          {"google", "https://play.google.com/store/apps/details?id=some.game"},
          {"amazon", ""},
          {"ouya", ""}}) {
        write("pendrel.cfg", nlohmann::json({{"targetStore", store}}).dump());
        pendrel::Core core(stage);
        EXPECT_EQ(core.system.getStoreLink(), "") << "nothing is registered";
        // The target store picks the entry: apple builds its link from the number and the name
        // under iOS, google from the package under android. The other two stores give an empty
        // link although ids are registered.
        core.system.registerAppID("iOS", {"123", "corvale"});
        core.system.registerAppID("android", {"some.game"});
        EXPECT_EQ(core.system.getStoreLink(), link);
    }
}

TEST_F(Systems, AMachineWithAShopShowsTheGameThere) {
    struct Browser : stage::Device {
        using Device::Device;
        bool openUrl(const std::string& url) override { return opened = url, true; }
        std::string opened;
    };
    for (const auto& [platform, hasShop, shown, opened] : {std::tuple{"ios", true, "123", ""},
                                                           {"tvos", true, "456", ""},
                                                           {"android", true, "", "a page"},
                                                           {"ios", false, "", "a page"}}) {
        auto browser = std::make_unique<Browser>(
            stage::Settings{.assets = folder, .documents = folder.documents, .platform = platform});
        // Taken before the device is handed over: moving the pointer leaves the Browser where it
        // is, so page stays valid until the next turn of the loop replaces the device.
        const std::string& page = browser->opened;
        stage.device = std::move(browser);
        pendrel::Core core(stage);
        core.system.registerAppID("ios", {"123", "corvale"});
        core.system.registerAppID("tvOS", {"456"});
        // This entry is used when the popup cannot be: android has a popup but no id, the last
        // case has an id but no popup, and both open "a page" instead. Platform names match
        // whatever their case, as "tvOS" serves "tvos".
        core.system.registerAppID("none", {"a page"});
        std::string there;
        if (hasShop) core.system.storePopup = [&](const std::string& id) { return there = id, true; };
        EXPECT_TRUE(core.system.showAppStore());
        EXPECT_EQ(there, shown) << platform;
        EXPECT_EQ(page, opened) << platform;
    }
}

TEST_F(Systems, ATelevisionIsKnownByItsLaunch) {
    pendrel::Core core(stage);
    for (const char* other : {"{}", "[]", "null", R"({"androidIntent": {"categories": ["x"]}})"}) {
        core.system.registerLaunchArguments(nlohmann::json::parse(other));
        EXPECT_FALSE(core.system.isTV()) << other;
    }
    core.system.registerLaunchArguments(nlohmann::json::parse(
        R"({"androidIntent": {"categories": ["android.intent.category.LEANBACK_LAUNCHER"]}})"));
    EXPECT_TRUE(core.system.isTV());
}

TEST_F(Systems, ACaptureShowsWhatIsSeen) {
    stage.root->add<stage::Rectangle>(stage::Box{0, 0, 2000, 2000}, stage::white);
    const auto file = pendrel::Core(stage).system.saveCapture();
    ASSERT_TRUE(file);
    EXPECT_EQ(stage::Device::read(*file)->substr(0, 2), "\xff\xd8") << "the mark of a .jpg";
}

TEST_F(Systems, AMachineThatPlaysAnotherKeepsScreenshots) {
    for (const auto& [platform, pictures] : {std::pair{"", 0}, {"ios", 2}}) {
        stage::Stage machine(
            {.assets = folder, .documents = folder.documents, .platform = platform, .silent = true});
        pendrel::Core core(machine);
        testing::internal::CaptureStdout();
        machine.onKey({"screenshot", true});
        for (int frame = 0; frame < 5; ++frame) machine.step(16ms);  // it is held in the last three
        std::istringstream told(testing::internal::GetCapturedStdout());
        int count = 0;
        // Each picture is told as one word and then its path, so the path must hold no spaces. A
        // later remove may fail because the file went with the first one.
        for (std::string word, file; told >> word >> file; ++count)
            EXPECT_TRUE(fs::remove(file) || count > 0) << "in the same second: the same file";
        EXPECT_EQ(count, pictures) << platform;
    }
}

TEST_F(Systems, AFileMayStayOutOfTheUsersBackups) {
    const pendrel::Core core(stage);
    write("documents/a", "text");
    EXPECT_TRUE(core.utils.getFileSync("a"));
    for (const bool isCopied : {false, true}) {
        EXPECT_TRUE(core.utils.setFileSync("a", isCopied));
        EXPECT_EQ(core.utils.getFileSync("a"), isCopied);
    }
    EXPECT_FALSE(core.utils.setFileSync("missing", false));
}

// --- Names

TEST_F(Systems, APaletteNamesItsColours) {
    pendrel::Core core(stage);
    core.colour.add("orange", "FF8000");
    core.colour.createPalette("day");
    core.colour.addToPalette("day", "sky", "orange");
    core.colour.addToPalette("day", "sea", "no such colour");
    core.colour.addToPalette("no such palette", "sky", "orange");
    const std::optional orange = stage::Colour{1, 128. / 255, 0};
    EXPECT_EQ(core.colour.get("orange"), orange);
    EXPECT_EQ(core.colour.get("sky", "day"), orange);
    EXPECT_EQ(core.colour.getRandom(), orange);
    for (const auto& nothing : {core.colour.get("sky"), core.colour.get("sea", "day"),
                                core.colour.get("sky", "no such palette"), core.colour.getRandom("night")})
        EXPECT_EQ(nothing, std::nullopt);
}

TEST_F(Systems, TheFirstLanguageIsTheDefault) {
    write("words/french.language", R"({"greeting": "Bonjour"})");
    write("english.language", R"({"greeting": "Hello", "number": 7})");
    pendrel::Core core(stage);
    core.language.load("french", "words/");
    core.language.load("english");
    // There is no such file, so no language is added and asking for it gives nullopt. A text
    // missing from the default language gives back its key instead.
    core.language.load("russian");
    EXPECT_EQ(core.language.get("greeting"), "Bonjour");
    EXPECT_EQ(core.language.get("greeting", "english"), "Hello");
    EXPECT_EQ(core.language.get("farewell"), "farewell");
    EXPECT_EQ(core.language.get("greeting", "russian"), std::nullopt);
}

TEST_F(Systems, APictureFollowsTheMouseWhereNoWindowShowsTheCursor) {
    write("pendrel.ini", R"({"systems": {"cursor": {}}})");
    pendrel::Core core(stage);
    auto& cursor = *core.find<pendrel::Cursor>();
    cursor.add("hand", {.picture = "none", .hotSpot = {1, 2}, .size = Point{20, 10}});
    cursor.set("hand");
    stage.onPointer({{30, 40}, false, false, false});
    EXPECT_EQ(cursor.getPosition(), (Point{30, 40}));
    cursor.sensitivity = 2;
    // The step is multiplied by the sensitivity: 30 + 1 * 2 = 32. The offset is half the size of
    // the picture, so its middle is on the position.
    cursor.translate({1, 0});
    EXPECT_EQ(cursor.getPosition(), (Point{32, 40}));
    EXPECT_EQ(cursor.getOffset(), (Point{10, 5}));
    cursor.set("unknown");
    EXPECT_EQ(cursor.getPosition(), std::nullopt);

    std::string shown = "nothing yet";
    // With this hook set, the picture goes to the window and the offset becomes the hot spot. An
    // unknown name hands over an empty text.
    stage.setCursor = [&](const std::string& picture, Point) { shown = picture; };
    cursor.set("hand");
    EXPECT_EQ(shown, "none");
    EXPECT_EQ(cursor.getOffset(), (Point{1, 2}));
    cursor.set("unknown");
    EXPECT_EQ(shown, "");
}
