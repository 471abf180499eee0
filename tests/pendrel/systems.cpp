#include <gtest/gtest.h>

#include <filesystem>
#include <nlohmann/json.hpp>
#include <regex>

#include "pendrel/core.h"
#include "pendrel/cursor.h"
#include "pendrel/pinch.h"
#include "stage/system.h"
#include "stage/things.h"

namespace fs = std::filesystem;
using namespace std::chrono_literals;
using pendrel::Cell;
using pendrel::Maths;
using stage::Point;

namespace {

// A game with a folder of its own.
class Systems : public testing::Test {
  protected:
    ~Systems() override { fs::remove_all(folder); }
    static fs::path makeFolder() {
        std::string pattern = (fs::temp_directory_path() / "systems-XXXXXX").string();
        return mkdtemp(pattern.data());
    }
    void write(const std::string& file, const std::string& text) {
        ASSERT_EQ(stage::System::write(folder / file, text), std::nullopt);
    }

    const fs::path folder = makeFolder();
    stage::Stage stage{{.assets = folder, .documents = folder / "documents", .silent = true, .seed = 1}};
};

struct Adverts : pendrel::System {
    explicit Adverts(pendrel::Core&) : System("adverts") {}
};
struct AdID : pendrel::System {
    explicit AdID(pendrel::Core&) : System("adid") {}
};

}  // namespace

TEST_F(Systems, AreBuiltOnceWhenAskedForOrNeeded) {
    const std::vector offers{
        pendrel::offer<Adverts>("adverts"),
        pendrel::offer<AdID>("adid", [](const pendrel::Core& core) { return core.find<Adverts>(); })};
    struct Case {
        std::string ini;
        bool adverts, adid;
    };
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
        gone.end();
    });
    events.listen<std::string>(gone, [&](const std::string&) { heard += "?"; });
    events.send(std::string("a"));
    events.send(7);
    events.send(std::string("b"));
    EXPECT_EQ(heard, "ab");
}

// --- Maths

TEST(Maths, AnglesRunClockwiseFromTheTop) {
    for (const auto& [to, angle] :
         {std::pair{Point{0, -1}, 0}, {{1, 0}, 90}, {{0, 1}, 180}, {{-1, 0}, 270}}) {
        EXPECT_DOUBLE_EQ(Maths::angleBetweenVectors({0, 0}, to), angle);
        EXPECT_NEAR(length(Maths::vectorFromAngle(angle) - to), 0, 1e-9);
    }
    for (const auto& [angle, normal] : {std::pair{-180, 180}, {540, 180}, {-190, 170}, {181, -179}, {720, 0}})
        EXPECT_EQ(Maths::normaliseAngle(angle), normal) << angle;
    EXPECT_EQ(Maths::limitedAngleBetweenVectors({0, 0}, {1, 0}, 10, 30), 40);
    EXPECT_EQ(Maths::limitRotation(90, 10, 30), 60);
    EXPECT_EQ(Maths::limitRotation(-90, 10, 30), -60);
    EXPECT_EQ(Maths::limitRotation(20, 10, 30), 10);
}

TEST(Maths, Numbers) {
    EXPECT_DOUBLE_EQ(Maths::round(1.25, 1), 1.3);
    EXPECT_EQ(Maths::round(-2.5), -2);
    EXPECT_EQ(Maths::clamp(5, 3, 1), 3);
    EXPECT_EQ(Maths::calculatePercentage(3, 0), 0);
    EXPECT_EQ(Maths::normaliseAcrossRanges(5, 0, 10, 100, 200), 150);
    EXPECT_EQ(Maths::indexToRowColumn(5, 5), (Cell{1, 5}));
    EXPECT_EQ(Maths::indexToRowColumn(6, 5), (Cell{2, 1}));
    for (int index = 1; index < 20; ++index)
        EXPECT_EQ(Maths::rowColumnToIndex(Maths::indexToRowColumn(index, 5), 5), index);
    EXPECT_EQ(Maths::worldToGridPosition({41, 20}, 20), (Cell{1, 3}));
}

TEST(Maths, Shapes) {
    EXPECT_FALSE(Maths::circlesIntersect({0, 0}, 2, {5, 0}, 3));
    EXPECT_TRUE(Maths::circlesIntersect({0, 0}, 2, {4.9, 0}, 3));
    EXPECT_FALSE(Maths::rectanglesIntersect({0, 0, 2, 2}, {2, 0, 2, 2}));
    EXPECT_TRUE(Maths::pointInCircle({3, 4}, 5, {0, 0}));
    EXPECT_TRUE(Maths::pointInRectangle({0, 2, 0, 2}, {2, 0}));

    const Maths::Polygon arrow{{0, 0}, {4, 0}, {4, 4}, {2, 2}, {0, 4}};
    EXPECT_TRUE(Maths::pointInPolygon(arrow, {1, 2}));
    EXPECT_FALSE(Maths::pointInPolygon(arrow, {2, 3}));
    EXPECT_EQ(Maths::areaOfPolygon(arrow), 12);
    EXPECT_NEAR(length(Maths::centreOfPolygon(arrow) - Point{2, 14. / 9}), 0, 1e-9);

    const Point centre{10, 10};
    EXPECT_EQ(Maths::constrainPositionWithinRadius({12, 10}, centre, 5), (Point{12, 10}));
    EXPECT_EQ(Maths::constrainPositionWithinRadius({30, 10}, centre, 5), (Point{15, 10}));
}

// --- Random

TEST(Random, RepeatsAfterTheSameSeed) {
    std::mt19937 ofTheStage;
    pendrel::Random a(ofTheStage), b(ofTheStage);
    const auto draws = [](pendrel::Random& random) {
        std::vector<int> all;
        for (int i = 0; i < 1000; ++i) all.push_back(random.inRange(5));
        return all;
    };
    const auto first = draws(a);
    EXPECT_EQ(draws(b), first);
    a.seed(7);
    EXPECT_NE(draws(a), first);
    for (int number = 0; number <= 5; ++number) EXPECT_GT(std::ranges::count(first, number), 100) << number;
    EXPECT_EQ(std::ranges::count_if(first, [](int n) { return n < 0 || n > 5; }), 0);
}

TEST(Random, TextsAreOfTheLettersAskedFor) {
    std::mt19937 ofTheStage;
    pendrel::Random random(ofTheStage);
    EXPECT_EQ(random.string(10).size(), 10u);
    EXPECT_EQ(random.string(0), "");
    EXPECT_EQ(random.string(5, {}), "");
    for (int i = 0; i < 100; ++i) {
        const std::string text =
            random.string(40, {.includeNumbers = true, .includeUppercase = true, .beginWithALetter = true});
        EXPECT_EQ(text.size(), 41u);
        EXPECT_TRUE(std::isupper(text[0])) << text;
        EXPECT_TRUE(std::ranges::all_of(text, [](char c) { return std::isupper(c) || std::isdigit(c); }))
            << text;
    }
    std::string digits = random.string(200, {.includeNumbers = true, .excludeDuplicates = true});
    std::ranges::sort(digits);
    EXPECT_EQ(digits, "0123456789");
    const std::vector<int> none;
    EXPECT_EQ(random.fromList(none), none.end());
}

// --- Utilities

TEST_F(Systems, FilesComeBackAsTheyWereWritten) {
    const pendrel::Utils utils(stage);
    EXPECT_TRUE(utils.encodeFile({{"a", {1, 2}}}, "table"));
    EXPECT_EQ(utils.decodeFile("table", utils.documents), nlohmann::json({{"a", {1, 2}}}));
    EXPECT_TRUE(utils.decodeFile("missing").is_null());
    write("empty", "");
    EXPECT_EQ(utils.readInFile("empty"), "");
    EXPECT_EQ(utils.readInFile("missing"), std::nullopt);
    EXPECT_FALSE(utils.fileExists("documents", folder)) << "a folder";
    EXPECT_TRUE(utils.fileExists("table"));
    EXPECT_TRUE(utils.deleteFile("table"));
    EXPECT_FALSE(utils.deleteFile("table"));
}

TEST(Utils, Texts) {
    using pendrel::Utils;
    using Pieces = std::vector<std::string>;
    EXPECT_EQ(Utils::splitString("a::b"), (Pieces{"a", "b"}));
    EXPECT_EQ(Utils::splitString(""), Pieces{});
    EXPECT_EQ(Utils::splitString("a, b", ", "), (Pieces{"a", "b"}));
    EXPECT_EQ(Utils::countWords(" one  two\n"), 2);
    for (const auto& [number, text] :
         {std::pair{"999", "999"}, {"1234567", "1,234,567"}, {"-1234.5678", "-1,234.5678"}, {"-999", "-999"}})
        EXPECT_EQ(Utils::seperateThousands(number), text);
    EXPECT_EQ(Utils::framesToTime(3661 * 60 + 30).asText(), "01:01:01:30");
    EXPECT_EQ(Utils::windowsToUnixTime(116'444'736'000'000'000), 0);
    EXPECT_EQ(Utils::hexToRGB("#FF8000"), (stage::Colour{1, 128. / 255, 0}));
    EXPECT_EQ(Utils::hexToRGB("FFFFFF"), stage::white);
    EXPECT_EQ(Utils::getExtensionFromFilename("song.mp3") + Utils::getFileFromFilename("song.mp3"),
              "mp3song");
    EXPECT_EQ(Utils::getFilenameFromPath("music/a.mp3") + Utils::removeFilenameFromPath("music/a.mp3"),
              "a.mp3music");
    EXPECT_EQ(Utils::removeDuplicates(Pieces{"b", "a", "b"}), (Pieces{"b", "a"}));
    EXPECT_EQ(Utils::removeDuplicates(Pieces{"bb", "a", "cc"}, &std::string::size), (Pieces{"bb", "a"}));
    EXPECT_TRUE(
        std::regex_match(Utils::generateUUID(),
                         std::regex("[0-9A-F]{8}-[0-9A-F]{4}-4[0-9A-F]{3}-[89AB][0-9A-F]{3}-[0-9A-F]{12}")));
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
    const std::string name = core.timer.startTimer(core, 100ms, ring, 0);
    EXPECT_EQ(name.size(), 12u);
    EXPECT_EQ(ringsAfter(250ms), 2);
    core.timer.pause(name);
    EXPECT_EQ(ringsAfter(1s), 0);
    core.timer.resume(name);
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
    core.timer.startTimer(core, 200ms, ring, 2, "same");
    {
        stage::Owner gone(stage.clock);
        core.timer.startTimer(gone, 100ms, ring);
    }
    EXPECT_EQ(ringsAfter(1s), 3);
    EXPECT_FALSE(core.timer.has("same"));
}

TEST_F(Systems, TransitionsEndWithTheirThing) {
    using stage::Object;
    pendrel::Core core(stage);
    auto& thing = stage.root->add<stage::Rectangle>(stage::Box{0, 0, 10, 10});
    bool done = false;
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
    EXPECT_TRUE(core.transition.has("slide"));
    thing.remove();
    stage.step(1s);
    EXPECT_FALSE(core.transition.has("slide"));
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
        core.system.registerAppID("iOS", {"123", "corvale"});
        core.system.registerAppID("android", {"some.game"});
        EXPECT_EQ(core.system.getStoreLink(), link);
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
    EXPECT_EQ(stage::System::read(*file)->substr(0, 2), "\xff\xd8") << "the mark of a .jpg";
    fs::remove(*file);
}

// --- Input

TEST_F(Systems, AButtonGoesThroughItsStates) {
    using enum pendrel::ButtonState;
    pendrel::Core core(stage);
    core.input.add("jump", {"space", "buttonA"});
    std::vector<pendrel::ButtonState> told;
    core.events.listen<pendrel::InputEvent>(core, [&](const auto& event) {
        if (event.button == "jump" && event.index == 2) told.push_back(event.phase);
    });
    const auto frame = [&] {
        stage.step(16ms);
        return core.input.getButtonState("jump", 2);
    };
    const auto press = [&](bool down) { stage.onKey({"buttonA", down, "Gamepad 2"}); };
    press(true);
    EXPECT_EQ(frame(), justPressed);
    EXPECT_EQ(frame(), pressed);
    core.pause();
    EXPECT_EQ(frame(), pressed);
    press(false);
    EXPECT_EQ(frame(), justReleased);
    press(true);
    EXPECT_EQ(frame(), pressed);
    press(false);
    EXPECT_EQ(frame(), justReleased);
    EXPECT_EQ(frame(), released);
    EXPECT_EQ(told, (std::vector{justPressed, pressed, justReleased, pressed, justReleased, released}));
    EXPECT_EQ(core.input.getButtonState("jump"), none) << "of the first controller";
}

TEST_F(Systems, AStickPointsWhereItIsPushed) {
    pendrel::Core core(stage);
    core.input.registerAxis("x", 1), core.input.registerAxis("y", 2);
    const auto push = [&](double x, double y) {
        stage.onAxis({1, x, ""}), stage.onAxis({2, y, ""});
        return core.input.getAxisAngle("x", "y");
    };
    EXPECT_EQ(push(1, .1), std::nullopt);
    EXPECT_EQ(core.input.getAxisValue("y"), 0);
    for (const auto& [way, angle] :
         {std::pair{Point{1, -1}, 45}, {{1, 1}, 135}, {{-1, 1}, 225}, {{-1, -1}, 315}})
        EXPECT_NEAR(push(way.x, way.y).value_or(-1), angle, 1e-9);
    EXPECT_NEAR(push(1, 0).value_or(-1), 45, 1e-9) << "as high as it last stood";
}

TEST_F(Systems, AStrokeOfTheRemoteControlIsAKey) {
    pendrel::Core core(stage);
    for (const auto& [by, key] :
         {std::pair{Point{-150, 150}, "left"}, {{150, 0}, "right"}, {{0, -150}, "up"}, {{9, 9}, "buttonA"}}) {
        core.input.stroke(by);
        stage.step(16ms);
        EXPECT_TRUE(core.input.isButtonInState(key, pendrel::ButtonState::justPressed)) << key;
        stage.step(50ms);
        stage.step(16ms);
        EXPECT_TRUE(core.input.isButtonInState(key, pendrel::ButtonState::justReleased)) << key;
    }
}

TEST_F(Systems, TheMouseHasThreeButtons) {
    using enum pendrel::ButtonState;
    pendrel::Core core(stage);
    core.mouse.add("fire", {"secondary"});
    stage.onPointer({{3, 4}, false, true, false});
    stage.step(16ms);
    EXPECT_EQ(core.mouse.getPosition(), (Point{3, 4}));
    for (const auto& [button, state] :
         {std::pair{"primary", released}, {"secondary", justPressed}, {"fire", justPressed}})
        EXPECT_EQ(core.mouse.getButtonState(button), state) << button;
}

TEST(Pinch, TellsHowTwoFingersSpread) {
    using stage::Touch;
    struct Case {
        Touch::Phase phase;
        int finger;
        double x;
        std::string heard;
    };
    pendrel::Pinch pinch;
    std::string heard;
    pinch.onZoomIn = [&](const auto& step) { heard = "in " + std::to_string(step.spread()).substr(0, 3); };
    pinch.onZoomOut = [&](const auto& step) { heard = "out " + std::to_string(step.spread()).substr(0, 3); };
    for (const auto& [phase, finger, x, words] : {Case{Touch::began, 1, 0, ""},
                                                  {Touch::moved, 1, 1, ""},
                                                  {Touch::began, 2, 10, ""},
                                                  {Touch::moved, 2, 11, ""},
                                                  {Touch::moved, 2, 21, "in 2.0"},
                                                  {Touch::moved, 1, 1, "in 1.0"},
                                                  {Touch::moved, 1, 11, "out 0.5"},
                                                  {Touch::cancelled, 1, 11, ""},
                                                  {Touch::moved, 1, 12, ""},
                                                  {Touch::began, 1, 11, ""},
                                                  {Touch::moved, 1, 1, ""},
                                                  {Touch::moved, 1, 11, "out 0.5"}}) {
        heard.clear();
        EXPECT_EQ(pinch.touch({phase, {x, 0}, {}, finger}).has_value(), !words.empty());
        EXPECT_EQ(heard, words) << "finger " << finger << " at " << x;
    }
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
    cursor.translate({1, 0});
    EXPECT_EQ(cursor.getPosition(), (Point{32, 40}));
    EXPECT_EQ(cursor.getOffset(), (Point{10, 5}));
    cursor.set("unknown");
    EXPECT_EQ(cursor.getPosition(), std::nullopt);

    std::string shown = "nothing yet";
    stage.setCursor = [&](const std::string& picture, Point) { shown = picture; };
    cursor.set("hand");
    EXPECT_EQ(shown, "none");
    EXPECT_EQ(cursor.getOffset(), (Point{1, 2}));
    cursor.set("unknown");
    EXPECT_EQ(shown, "");
}
