/*
 * Drives the systems of pendrel on a stage whose time moves when a test steps it, so delays of
 * seconds are checked without waiting for them. Tests that need a stage or files share a fixture
 * with a temporary folder: they write what the Core reads at its start, build the Core, send keys,
 * touches or time through the stage, and look at the state or at what the callbacks noted. Maths,
 * texts, random numbers and maps are checked by direct calls, with generators of fixed seed so
 * that the results repeat.
 */
#include <gtest/gtest.h>

#include <filesystem>
#include <nlohmann/json.hpp>
#include <regex>
#include <set>

#include "pendrel/camera.h"
#include "pendrel/core.h"
#include "pendrel/cursor.h"
#include "pendrel/map.h"
#include "pendrel/pinch.h"
#include "pendrel/playlist.h"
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
    // mkdtemp creates the directory and writes its unique name over the six X, so it needs a
    // buffer it may change. Static, because it runs while the members are still being built.
    static fs::path makeFolder() {
        std::string pattern = (fs::temp_directory_path() / "systems-XXXXXX").string();
        return mkdtemp(pattern.data());
    }
    void write(const std::string& file, const std::string& text) {
        // ASSERT leaves this function alone; the test that called it goes on. A write without
        // error gives nullopt.
        ASSERT_EQ(stage::System::write(folder / file, text), std::nullopt);
    }

    // Must stay above stage, whose settings are made from it.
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
    // The second offer carries a condition: wherever Adverts was built, AdID is needed too. So
    // naming "adverts" brings both, while naming "adid" brings no Adverts.
    const std::vector offers{
        pendrel::offer<Adverts>("adverts"),
        pendrel::offer<AdID>("adid", [](const pendrel::Core& core) { return core.find<Adverts>(); })};
    struct Case {
        std::string ini;
        bool adverts, adid;
    };
    // Unknown names are passed over. An empty file, a list, or "systems" given as a text build
    // neither of the two, and must not throw.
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
        // Ends the second listener's owner while the news is still being handed round, so it must
        // hear nothing even of this first "a". The second call, at "b", finds the owner already
        // ended.
        gone.end();
    });
    events.listen<std::string>(gone, [&](const std::string&) { heard += "?"; });
    events.send(std::string("a"));
    // A number is news of another type, which those who listen for texts do not hear.
    events.send(7);
    events.send(std::string("b"));
    EXPECT_EQ(heard, "ab");
}

// --- Maths

TEST(Maths, AnglesRunClockwiseFromTheTop) {
    // On the stage y grows downwards, so {0, -1} points up and is 0, and {1, 0} points right and
    // is 90. Both directions of the conversion are checked.
    for (const auto& [to, angle] :
         {std::pair{Point{0, -1}, 0}, {{1, 0}, 90}, {{0, 1}, 180}, {{-1, 0}, 270}}) {
        EXPECT_DOUBLE_EQ(Maths::angleBetweenVectors({0, 0}, to), angle);
        EXPECT_NEAR(length(Maths::vectorFromAngle(angle) - to), 0, 1e-9);
    }
    // Results lie above -180 and up to 180: -180 itself becomes 180, and 181 - 360 gives -179.
    for (const auto& [angle, normal] : {std::pair{-180, 180}, {540, 180}, {-190, 170}, {181, -179}, {720, 0}})
        EXPECT_EQ(Maths::normaliseAngle(angle), normal) << angle;
    // The direction is 90. Turning from 10 by at most 30 gets as far as 40.
    EXPECT_EQ(Maths::limitedAngleBetweenVectors({0, 0}, {1, 0}, 10, 30), 40);
    // Turns from the first angle towards the second by at most the third: 90 towards 10 stops at
    // 60. From 20 it is just 10 away, so it arrives and does not overshoot.
    EXPECT_EQ(Maths::limitRotation(90, 10, 30), 60);
    EXPECT_EQ(Maths::limitRotation(-90, 10, 30), -60);
    EXPECT_EQ(Maths::limitRotation(20, 10, 30), 10);
}

TEST(Maths, Numbers) {
    // Halves go up, not away from zero: 1.25 becomes 1.3, but -2.5 becomes -2.
    EXPECT_DOUBLE_EQ(Maths::round(1.25, 1), 1.3);
    EXPECT_EQ(Maths::round(-2.5), -2);
    // The limits may come in either order; 5 held between 1 and 3 is 3.
    EXPECT_EQ(Maths::clamp(5, 3, 1), 3);
    // A share of nothing is 0, not a division by zero.
    EXPECT_EQ(Maths::calculatePercentage(3, 0), 0);
    EXPECT_EQ(Maths::normaliseAcrossRanges(5, 0, 10, 100, 200), 150);
    // Indexes, rows and columns count from 1. With five columns, 5 ends the first row and 6 begins
    // the second.
    EXPECT_EQ(Maths::indexToRowColumn(5, 5), (Cell{1, 5}));
    EXPECT_EQ(Maths::indexToRowColumn(6, 5), (Cell{2, 1}));
    for (int index = 1; index < 20; ++index)
        EXPECT_EQ(Maths::rowColumnToIndex(Maths::indexToRowColumn(index, 5), 5), index);
    // A cell names its row first. On a grid of 20, x = 41 is in the third column, and y = 20,
    // right on the border, still belongs to the first row.
    EXPECT_EQ(Maths::worldToGridPosition({41, 20}, 20), (Cell{1, 3}));
}

TEST(Maths, Shapes) {
    // The centres are 5 apart and the radii add up to 5: shapes that merely touch do not
    // intersect. A point on the border, further down, does count as inside.
    EXPECT_FALSE(Maths::circlesIntersect({0, 0}, 2, {5, 0}, 3));
    EXPECT_TRUE(Maths::circlesIntersect({0, 0}, 2, {4.9, 0}, 3));
    EXPECT_FALSE(Maths::rectanglesIntersect({0, 0, 2, 2}, {2, 0, 2, 2}));
    EXPECT_TRUE(Maths::pointInCircle({3, 4}, 5, {0, 0}));
    EXPECT_TRUE(Maths::pointInRectangle({0, 2, 0, 2}, {2, 0}));

    // A square of 16 with a notch of 4 cut into one side, which leaves 12. {2, 3} lies in the
    // notch, within the square but outside the arrow.
    const Maths::Polygon arrow{{0, 0}, {4, 0}, {4, 4}, {2, 2}, {0, 4}};
    EXPECT_TRUE(Maths::pointInPolygon(arrow, {1, 2}));
    EXPECT_FALSE(Maths::pointInPolygon(arrow, {2, 3}));
    EXPECT_EQ(Maths::areaOfPolygon(arrow), 12);
    EXPECT_NEAR(length(Maths::centreOfPolygon(arrow) - Point{2, 14. / 9}), 0, 1e-9);

    const Point centre{10, 10};
    EXPECT_EQ(Maths::constrainPositionWithinRadius({12, 10}, centre, 5), (Point{12, 10}));
    // The point is 20 from the centre and is drawn back along the same line to 5, which gives 10 +
    // 5.
    EXPECT_EQ(Maths::constrainPositionWithinRadius({30, 10}, centre, 5), (Point{15, 10}));
}

// --- Random

TEST(Random, RepeatsAfterTheSameSeed) {
    std::mt19937 ofTheStage;
    // Both come from one generator, yet the thousand draws from a must not shift what b gives.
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
    // Both ends belong to the range, so there are six numbers, each due about 167 times in 1000. A
    // bound of 100 leaves ample room for chance.
    for (int number = 0; number <= 5; ++number) EXPECT_GT(std::ranges::count(first, number), 100) << number;
    EXPECT_EQ(std::ranges::count_if(first, [](int n) { return n < 0 || n > 5; }), 0);
}

TEST(Random, TextsAreOfTheLettersAskedFor) {
    std::mt19937 ofTheStage;
    pendrel::Random random(ofTheStage);
    EXPECT_EQ(random.string(10).size(), 10u);
    EXPECT_EQ(random.string(0), "");
    // With no kind of letter allowed there is nothing to choose from, so the text is empty
    // whatever its length.
    EXPECT_EQ(random.string(5, {}), "");
    for (int i = 0; i < 100; ++i) {
        const std::string text =
            random.string(40, {.includeNumbers = true, .includeUppercase = true, .beginWithALetter = true});
        // The letter at the beginning comes on top of the 40 asked for.
        EXPECT_EQ(text.size(), 41u);
        EXPECT_TRUE(std::isupper(text[0])) << text;
        EXPECT_TRUE(std::ranges::all_of(text, [](char c) { return std::isupper(c) || std::isdigit(c); }))
            << text;
    }
    // Without duplicates the ten digits are soon used up, so the text ends at ten letters and not
    // at 200.
    std::string digits = random.string(200, {.includeNumbers = true, .excludeDuplicates = true});
    std::ranges::sort(digits);
    EXPECT_EQ(digits, "0123456789");
    const std::vector<int> none;
    // An empty list has no element to point at, so its end comes back and must not be
    // dereferenced.
    EXPECT_EQ(random.fromList(none), none.end());
}

// --- Utilities

TEST_F(Systems, FilesComeBackAsTheyWereWritten) {
    const pendrel::Utils utils(stage);
    EXPECT_TRUE(utils.encodeFile({{"a", {1, 2}}}, "table"));
    EXPECT_EQ(utils.decodeFile("table", utils.documents), nlohmann::json({{"a", {1, 2}}}));
    // A file that cannot be read gives a null value here, and no exception.
    EXPECT_TRUE(utils.decodeFile("missing").is_null());
    write("empty", "");
    // An empty file and a missing one are told apart: an empty text for the first, nullopt for the
    // second.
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
    // No pieces at all, rather than one empty piece.
    EXPECT_EQ(Utils::splitString(""), Pieces{});
    EXPECT_EQ(Utils::splitString("a, b", ", "), (Pieces{"a", "b"}));
    EXPECT_EQ(Utils::countWords(" one  two\n"), 2);
    // Digits are grouped in threes to the left of the point and left alone after it. The sign is
    // no digit, so -999 gets no comma.
    for (const auto& [number, text] :
         {std::pair{"999", "999"}, {"1234567", "1,234,567"}, {"-1234.5678", "-1,234.5678"}, {"-999", "-999"}})
        EXPECT_EQ(Utils::seperateThousands(number), text);
    // There are 60 frames to a second: 3661 seconds are one hour, one minute and one second, with
    // 30 frames left over.
    EXPECT_EQ(Utils::framesToTime(3661 * 60 + 30).asText(), "01:01:01:30");
    EXPECT_EQ(Utils::windowsToUnixTime(116'444'736'000'000'000), 0);
    // The # may be left out. 80 is 128 in hexadecimal, and a channel is its value divided by 255.
    EXPECT_EQ(Utils::hexToRGB("#FF8000"), (stage::Colour{1, 128. / 255, 0}));
    EXPECT_EQ(Utils::hexToRGB("FFFFFF"), stage::white);
    EXPECT_EQ(Utils::getExtensionFromFilename("song.mp3") + Utils::getFileFromFilename("song.mp3"),
              "mp3song");
    EXPECT_EQ(Utils::getFilenameFromPath("music/a.mp3") + Utils::removeFilenameFromPath("music/a.mp3"),
              "a.mp3music");
    EXPECT_EQ(Utils::removeDuplicates(Pieces{"b", "a", "b"}), (Pieces{"b", "a"}));
    // Texts are compared by their size alone. "cc" is as long as "bb", and the first of equals
    // stays.
    EXPECT_EQ(Utils::removeDuplicates(Pieces{"bb", "a", "cc"}, &std::string::size), (Pieces{"bb", "a"}));
    // A random UUID has a 4 at the head of its third group, and 8, 9, A or B at the head of the
    // fourth.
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
    // A count of 0 rings without end. As no name is given, the timer makes up one of twelve
    // letters, by which it is paused and cancelled below.
    const std::string name = core.timer.startTimer(core, 100ms, ring, 0);
    EXPECT_EQ(name.size(), 12u);
    // Rings at 100 and 200 ms and is 50 ms into the next round. The pause keeps those 50, so after
    // resume 51 ms are enough for one more.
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
    // The same name does not replace the first timer. Together they ring 1 + 2 times, and one
    // cancelled by a clash would leave the sum short.
    core.timer.startTimer(core, 200ms, ring, 2, "same");
    {
        stage::Owner gone(stage.clock);
        // Its owner ends with the block, before any time has passed, so this timer must not add a
        // fourth ring.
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
    // Sets the thing to these numbers and carries it back to those it had: x from 100 to 0, alpha
    // from 0 to 1. During the delay it already stands at 100, and halfway through the 100 ms at
    // 50.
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
    // x is back at 0 and alpha at 1.
    EXPECT_EQ(thing.x + thing.alpha, 1);
    EXPECT_TRUE(done);

    core.transition.to(thing, {.numbers = {{&Object::x, 100}}}, "slide");
    EXPECT_TRUE(core.transition.has("slide"));
    // The transition has to end with the thing, since going on would mean writing to an object
    // that is gone.
    thing.remove();
    stage.step(1s);
    EXPECT_FALSE(core.transition.has("slide"));
}

// --- The platform

TEST_F(Systems, TheShopIsTheOneThatTheBuildIsFor) {
    // Both ids are registered in each round, so the store named in pendrel.cfg alone decides. Two
    // of the four have no link here, which gives an empty text.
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
    // Launches with no intent, of another shape, or with another category are no television, and
    // none of them may throw.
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
        // Keeps the phases of the second controller, which is where the presses below come from.
        if (event.button == "jump" && event.index == 2) told.push_back(event.phase);
    });
    // The state moves on with the frame and not with the key, so each check is made after a step.
    const auto frame = [&] {
        stage.step(16ms);
        return core.input.getButtonState("jump", 2);
    };
    const auto press = [&](bool down) { stage.onKey({"buttonA", down, "Gamepad 2"}); };
    press(true);
    EXPECT_EQ(frame(), justPressed);
    EXPECT_EQ(frame(), pressed);
    // The pause does not hold input back: the state stays pressed, and the release below is
    // noticed while the core is still paused.
    core.pause();
    EXPECT_EQ(frame(), pressed);
    press(false);
    EXPECT_EQ(frame(), justReleased);
    press(true);
    // Here the press follows right after justReleased, and the state is pressed without another
    // justPressed.
    EXPECT_EQ(frame(), pressed);
    press(false);
    EXPECT_EQ(frame(), justReleased);
    EXPECT_EQ(frame(), released);
    // News is sent when the phase changes: the second frame spent in pressed adds nothing, so
    // seven frames give six entries.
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
    // A push of .1 is too slight and counts as 0. As y has not yet been pushed properly, there is
    // no angle.
    EXPECT_EQ(push(1, .1), std::nullopt);
    EXPECT_EQ(core.input.getAxisValue("y"), 0);
    // y grows downwards here as well, so right and up is {1, -1}, at 45 degrees. The -1 of
    // value_or turns a missing angle into a plain mismatch.
    for (const auto& [way, angle] :
         {std::pair{Point{1, -1}, 45}, {{1, 1}, 135}, {{-1, 1}, 225}, {{-1, -1}, 315}})
        EXPECT_NEAR(push(way.x, way.y).value_or(-1), angle, 1e-9);
    // y falls back to 0, but its last real push, -1, is kept for the angle. With x at 1 that is
    // again right and up.
    EXPECT_NEAR(push(1, 0).value_or(-1), 45, 1e-9) << "as high as it last stood";
}

TEST_F(Systems, AStrokeOfTheRemoteControlIsAKey) {
    pendrel::Core core(stage);
    // The longer side of the stroke gives the direction, and sideways wins a tie, as in the first
    // row. A stroke as short as {9, 9} is a press.
    for (const auto& [by, key] :
         {std::pair{Point{-150, 150}, "left"}, {{150, 0}, "right"}, {{0, -150}, "up"}, {{9, 9}, "buttonA"}}) {
        core.input.stroke(by);
        stage.step(16ms);
        EXPECT_TRUE(core.input.isButtonInState(key, pendrel::ButtonState::justPressed)) << key;
        // A stroke has no release of its own, so the key must come up by itself as time passes.
        stage.step(50ms);
        stage.step(16ms);
        EXPECT_TRUE(core.input.isButtonInState(key, pendrel::ButtonState::justReleased)) << key;
    }
}

TEST_F(Systems, TheMouseHasThreeButtons) {
    using enum pendrel::ButtonState;
    pendrel::Core core(stage);
    // "fire" is a name for the secondary button and shows the same state. Of the three flags sent
    // below, the second is the one that is down.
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
    // The first move with both fingers down just sets the distance, 11 - 1 = 10. At 21 it is 20,
    // hence 2.0. Each spread is measured against the step before it, so an unchanged 20 gives 1.0
    // and a return to 10 gives 0.5. After a cancelled touch the measuring starts anew.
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
    // Neither this name nor the palette in the next line exists. Both calls must pass quietly and
    // leave nothing to be found.
    core.colour.addToPalette("day", "sea", "no such colour");
    core.colour.addToPalette("no such palette", "sky", "orange");
    const std::optional orange = stage::Colour{1, 128. / 255, 0};
    EXPECT_EQ(core.colour.get("orange"), orange);
    EXPECT_EQ(core.colour.get("sky", "day"), orange);
    // Orange is the one colour there is, so chance has no choice.
    EXPECT_EQ(core.colour.getRandom(), orange);
    // "sky" is known inside its palette alone, not among the plain colours.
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
    // There is no such file, so the language stays unknown and asking for it gives nothing, not
    // even the key.
    core.language.load("russian");
    EXPECT_EQ(core.language.get("greeting"), "Bonjour");
    EXPECT_EQ(core.language.get("greeting", "english"), "Hello");
    // A word missing from the default language comes back as its own key.
    EXPECT_EQ(core.language.get("farewell"), "farewell");
    EXPECT_EQ(core.language.get("greeting", "russian"), std::nullopt);
}

TEST_F(Systems, APictureFollowsTheMouseWhereNoWindowShowsTheCursor) {
    // Without this the Core builds no cursor, and find below would give null.
    write("pendrel.ini", R"({"systems": {"cursor": {}}})");
    pendrel::Core core(stage);
    auto& cursor = *core.find<pendrel::Cursor>();
    cursor.add("hand", {.picture = "none", .hotSpot = {1, 2}, .size = Point{20, 10}});
    cursor.set("hand");
    stage.onPointer({{30, 40}, false, false, false});
    EXPECT_EQ(cursor.getPosition(), (Point{30, 40}));
    cursor.sensitivity = 2;
    cursor.translate({1, 0});
    // The step of 1 is doubled by the sensitivity: 30 + 2 is 32.
    EXPECT_EQ(cursor.getPosition(), (Point{32, 40}));
    // Half of the size, 20 by 10. As soon as a window can show the cursor, the hot spot is used in
    // its place.
    EXPECT_EQ(cursor.getOffset(), (Point{10, 5}));
    cursor.set("unknown");
    EXPECT_EQ(cursor.getPosition(), std::nullopt);

    std::string shown = "nothing yet";
    stage.setCursor = [&](const std::string& picture, Point) { shown = picture; };
    cursor.set("hand");
    EXPECT_EQ(shown, "none");
    EXPECT_EQ(cursor.getOffset(), (Point{1, 2}));
    // An unknown name takes the cursor away: the window gets an empty picture here, and the drawn
    // one above had no position left.
    cursor.set("unknown");
    EXPECT_EQ(shown, "");
}

// --- Things, caves and cameras

TEST_F(Systems, AGameObjectLivesUntilItIsMarked) {
    pendrel::Core core(stage);
    auto& visual = stage.root->add<stage::Rectangle>(stage::Box{0, 0, 10, 10});
    auto& ghost = core.addGameObject(&visual);
    const auto frames = [&](int count) {
        while (count--) stage.step(16ms);
    };
    frames(10);
    ghost.flagActionAsPerformed("boo");
    frames(5);
    // Counted from the flag on, so the ten frames before it do not matter.
    EXPECT_EQ(ghost.getFramesSinceActionWasPerformed("boo"), 5);
    EXPECT_EQ(ghost.getFramesSinceActionWasPerformed("never"), std::nullopt);
    ghost.translate(3, 4);
    EXPECT_EQ((Point{visual.x, visual.y}), (Point{3, 4}));
    core.pause();
    // The mark is acted on in a running frame, so while the core is paused the visual stays on the
    // stage.
    ghost.markForRemoval();
    frames(1);
    EXPECT_TRUE(visual.onStage());
    core.resume();
    // Taken while the visual still lives. Afterwards the reference itself must not be touched, but
    // a Ref can be asked whether its thing is gone.
    const stage::Ref thing(visual);
    frames(1);
    EXPECT_FALSE(thing);
    EXPECT_TRUE(core.getGameObjects().empty());
}

TEST_F(Systems, AGameObjectSeesWhatItsRaysMeet) {
    pendrel::Core core(stage);
    const auto at = [&](double x, double y) {
        return &core.addGameObject(&stage.root->add<stage::Circle>(Point{x, y}, 10));
    };
    auto& eye = core.addGameObject();
    eye.setPosition(100, 100);
    const auto* left = at(50, 100);
    const auto* below = at(100, 150);
    // 150 away and so beyond the rays, which are 100 long. It must not turn up in any of the sets.
    at(100, 250);
    const auto sees = [&](double arc) {
        std::set<const pendrel::GameObject*> all;
        for (const auto* object : eye.scanForObjects(100, arc, 10)) all.insert(object);
        return all;
    };
    // The arc begins straight below and runs clockwise: 20 degrees meet the lower circle, 100
    // reach the left one as well, and -100 turn to the other side, where there is none.
    EXPECT_EQ(sees(360), (std::set{left, below}));
    EXPECT_EQ(sees(20), (std::set{below}));
    EXPECT_EQ(sees(100), (std::set{left, below}));
    EXPECT_EQ(sees(-100), (std::set{below}));
}

TEST(Map, CavesGrowByTheirNeighbours) {
    std::mt19937 ofTheStage;
    pendrel::Random random(ofTheStage);
    const pendrel::Map edged(
        random, {.width = 5, .height = 4, .chanceToStartAlive = 0, .deathLimit = 8, .edged = true});
    // Counts one cell beyond the map on all sides, to show that those are no edges. The rim of 5
    // by 4 cells has 2 * 5 + 2 * 4 - 4 = 14.
    int edges = 0;
    for (int x = 0; x <= 6; ++x)
        for (int y = 0; y <= 5; ++y) edges += edged.isEdge(x, y);
    EXPECT_EQ(edges, 14);
    EXPECT_TRUE(edged.isWall(0, 1) && edged.isWall(6, 1) && !edged.isWall(2, 2));
    // The place is drawn by chance, so it is asked for a hundred times. It has to lie inside the
    // rim: x from 2 to 4, y 2 or 3.
    for (int i = 0; i < 100; ++i) {
        const auto place = edged.getFreePosition();
        ASSERT_TRUE(place && place->x > 1 && place->x < 5 && place->y > 1 && place->y < 4);
    }
    EXPECT_FALSE(edged.getFreePosition(2, 2)) << "three cells high";

    // All eight neighbours of the single cell lie outside, and outside counts as wall.
    const pendrel::Map lone(random, {.width = 1, .height = 1, .chanceToStartAlive = 0, .deathLimit = 7});
    EXPECT_TRUE(lone.isWall(1, 1)) << "outside is nothing but wall";

    const pendrel::Map cave(random, {.width = 40,
                                     .height = 40,
                                     .chanceToStartAlive = .45,
                                     .deathLimit = 4,
                                     .birthLimit = 4,
                                     .numberOfSteps = 5});
    EXPECT_TRUE(cave.getFreePosition(3, 3)) << "caves have halls";
}

TEST_F(Systems, LayersMoveAgainstTheCamera) {
    pendrel::Core core(stage);
    pendrel::Camera& camera = *core.camera;
    const Point middle{stage.width() / 2, stage.height() / 2};
    auto& near = camera.createLayer({.name = "near"});
    auto& far = camera.createLayer({.parallaxFactor = {.5, .5}, .name = "far"});
    // Asks for a place that is taken, so "far" moves on from 2 to 3. The view holds the layers the
    // other way round, since its last child is drawn in front.
    auto& between = camera.createLayer({.index = 2});
    EXPECT_EQ(camera.getLayers(), (std::vector{&near, &between, &far}));
    EXPECT_EQ(camera.getLayer("far")->index, 3);
    EXPECT_EQ(camera.getView().children.back().get(), &near) << "in front";

    int arrivals = 0;
    camera.trackTo(middle + Point{50, 20}, [&] { ++arrivals; });
    stage.step(16ms), stage.step(16ms);
    // Two frames have passed, but arriving is told once.
    EXPECT_EQ(arrivals, 1);
    EXPECT_EQ((Point{near.x, near.y}), (Point{-50, -20}));
    // A parallax factor of .5 moves the layer half as far as the near one.
    EXPECT_EQ((Point{far.x, far.y}), (Point{-25, -10}));
    EXPECT_EQ(camera.worldToScreen(camera.position, near), middle);
    camera.bounds = {.xMin = 0, .xMax = 100};
    stage.step(16ms);
    // At 0 the left edge of the view stands on xMin. No bounds are given for y, which keeps its
    // -20.
    EXPECT_EQ((Point{near.x, near.y}), (Point{0, -20}));

    auto& player = near.add<stage::Rectangle>(stage::Box{0, 0, 10, 10});
    camera.setTarget(player, {8, 0});
    camera.snapTo({0, 0}, true);
    camera.damping = .5;
    stage.step(16ms);
    // The target stands at 0 and the offset adds 8. A damping of .5 covers half of the way in one
    // frame, so the camera is at 4.
    EXPECT_EQ(camera.position, (Point{4, 0}));
    // With its target gone the camera stays where it is and must not look for the lost thing.
    player.remove();
    stage.step(16ms);
    EXPECT_EQ(camera.position, (Point{4, 0}));
}

TEST_F(Systems, CamerasFadeIntoOneAnother) {
    pendrel::Core core(stage);
    auto* old = core.camera.get();
    auto& next = core.createCamera();
    bool done = false;
    // During the fade the Core keeps the old camera. When it is over the new one takes its place,
    // and a single view is left on the stage.
    old->crossFade(next, 100ms, [&] { done = true; });
    stage.step(50ms);
    EXPECT_NEAR(next.getView().alpha, .5, 1e-9);
    EXPECT_EQ(core.camera.get(), old);
    stage.step(60ms), stage.step(16ms);
    EXPECT_TRUE(done);
    EXPECT_EQ(core.camera.get(), &next);
    EXPECT_EQ(stage.root->children.size(), 1u);

    next.cutTo({7, 7}, {.time = 200ms, .delay = 300ms});
    // The checks fall at 100, 190, 210, 500 and 830 ms. The view fades out for 200 ms, the camera
    // jumps when nothing can be seen, and the dark lasts for the delay of 300 before the view
    // returns.
    for (const auto& [after, alpha, x] :
         {std::tuple{100ms, .5, 0}, {90ms, .05, 0}, {20ms, 0., 7}, {290ms, 0., 7}, {330ms, 1., 7}}) {
        for (auto t = 0ms; t < after; t += 10ms) stage.step(10ms);
        EXPECT_NEAR(next.getView().alpha, alpha, .1);
        EXPECT_EQ(next.position.x, x);
    }
    next.flash(), next.flash();
    stage.step(16ms);
    EXPECT_EQ(stage.root->children.size(), 2u) << "one flash takes the place of the other";
    for (int i = 0; i < 10; ++i) stage.step(16ms);
    EXPECT_EQ(stage.root->children.size(), 1u);
}

TEST_F(Systems, AShakeComesToRest) {
    pendrel::Shaker shaker(stage);
    bool done = false;
    shaker.start(500ms, [&] { done = true; });
    std::set<double> places;
    for (int i = 0; i < 30; ++i) {
        stage.step(16ms);
        places.insert(stage.root->x);
        EXPECT_LE(std::abs(stage.root->x), 20);
    }
    // Enough different places to show that it really moves; a shaker that stood still would pass
    // the limit of 20 above.
    EXPECT_GT(places.size(), 5u);
    // 30 frames of 16 ms are 480 ms, just short of the 500. The next 100 end the shake, and the
    // stage must be back at exactly 0.
    EXPECT_FALSE(done);
    stage.step(100ms);
    EXPECT_TRUE(done && !shaker.isShaking());
    EXPECT_EQ(stage.root->x, 0);
}

TEST_F(Systems, WhatStandsLowerIsInFront) {
    const auto order = [&](std::vector<double> edges) {
        stage.root->clear();
        for (const double edge : edges)
            stage.root->add<stage::Line>(std::vector<Point>{}, 1, stage::white).y = edge;
        pendrel::Core::zSortGroup(*stage.root);
        for (std::size_t i = 0; i < edges.size(); ++i) edges[i] = stage.root->children[i]->y;
        return edges;
    };
    // Steps of half a unit are left in the order they had, while a difference of 1.1 below is
    // sorted. So things at nearly the same height keep their places.
    EXPECT_EQ(order({5, 4.5, 4}), (std::vector{5., 4.5, 4.}));
    EXPECT_EQ(order({5, 3.9}), (std::vector{3.9, 5.}));
    EXPECT_EQ(order({9, 1, 5}), (std::vector{1., 5., 9.}));
}

// --- What is heard

class Heard : public Systems {
  protected:
    // The stage of the fixture reads from its own folder, so the sound is copied there under two
    // names. The source path is relative, so the tests must run where assets lies.
    Heard() {
        fs::create_directory(folder / "music");
        for (const char* name : {"a.ogg", "b.ogg"})
            fs::copy("assets/sounds/trunk_open.ogg", folder / "music" / name);
    }
};

TEST_F(Heard, LoudnessHoldsAtTheNextStart) {
    {
        pendrel::Core core(stage);
        EXPECT_FALSE(core.data.isSet("pendrel-audio-volume") || core.data.isSet("pendrel-audio-muted"));
        core.audio.setVolume(.5);
        core.music.setVolume(.25);
        // The second mute must not take the 0 of the first for the volume to keep. Toggling below
        // still brings back .5.
        core.audio.mute(), core.audio.mute();
        core.data.save();
    }
    // Makes the stage loud again, so that what the next Core reports can come from the saved data
    // alone.
    stage.sound->setMaster(1), stage.sound->setVolume(1, 1);
    pendrel::Core core(stage);
    EXPECT_TRUE(core.audio.isMuted());
    EXPECT_EQ(core.audio.getVolume(), 0);
    EXPECT_EQ(core.music.getVolume(), .25);
    EXPECT_FALSE(core.audio.toggleMute());
    EXPECT_EQ(core.audio.getVolume(), .5);
    core.audio.unmute();
    // Unmuting what is not muted finds no kept volume and goes to full.
    EXPECT_EQ(core.audio.getVolume(), 1) << "nothing was kept";
}

TEST_F(Heard, TracksShareOneChannel) {
    pendrel::Core core(stage);
    core.music.add("a", "music/a.ogg"), core.music.add("b", "music/b");
    // The channel asked for is not used: music plays on channel 1. Sounds, further down, do get
    // the 9 they ask for.
    EXPECT_EQ(core.music.play("a", {.channel = 7}), 1);
    // "b" is known but not playing, so nothing stops, and "a" can still be stopped after it.
    EXPECT_FALSE(core.music.stop("b"));
    EXPECT_TRUE(core.music.stop("a"));
    EXPECT_FALSE(stage.sound->isPlaying(1));
    EXPECT_EQ(core.music.play("unknown"), 0);

    core.sound.add("a", "music/a.ogg");
    // A sound is looked for as .wav even though its path ends in .ogg. The extension passed in the
    // next call overrides that.
    EXPECT_EQ(core.sound.play("a"), 0) << "there is no .wav of it";
    EXPECT_EQ(core.sound.play("a", {{.channel = 9}, .3}, "ogg"), 9);
    EXPECT_EQ(stage.sound->volume(9), .3);
    EXPECT_TRUE(core.sound.remove("a"));
    EXPECT_FALSE(core.sound.remove("a"));
}

TEST_F(Heard, APlaylistGoesOnByItself) {
    pendrel::Core core(stage);
    core.music.add("a", "music/a"), core.music.add("b", "music/b");
    core.sound.add("c", "music/a.ogg");
    pendrel::Playlist list(core, {{"a"}, {"b"}, {"c", true, "ogg"}});
    std::string order;
    list.onTrackChange = [&] { order += std::to_string(list.getTrack()); };
    const auto listen = [&](stage::Time time) {
        for (stage::Time t{0}; t < time; t += 100ms) stage.step(100ms);
    };
    list.play();
    while (order.size() < 4 && stage.clock.now() < 1min) stage.step(100ms);
    // The first track is no change and is not noted. Then come 2 and 3, round to 1, and 2 again.
    EXPECT_EQ(order, "2312");
    list.stop();
    listen(10s);
    EXPECT_EQ(order, "2312") << "a track that was stopped stops";

    // Tracks run from 1 to 3. Numbers outside are ignored, so it stays at 2.
    list.setTrack(0), list.setTrack(4);
    EXPECT_EQ(list.getTrack(), 2);
    list.next();
    list.play();
    list.pause();
    listen(10s);
    EXPECT_EQ(list.getTrack(), 3) << "nothing follows while it is paused";
    // The change that was held back happens now, and from the last track it leads round to the
    // first.
    list.resume();
    EXPECT_EQ(list.getTrack(), 1);
    list.previous();
    EXPECT_EQ(list.getTrack(), 3);
    list.isRandom = true;
    // One draw could differ by luck, so twenty are made: a random choice must not give the same
    // track twice running.
    for (int i = 0; i < 20; ++i) {
        const int before = list.getTrack();
        list.next();
        EXPECT_NE(list.getTrack(), before);
    }
    // A list without tracks has nothing to move to, and these calls must simply return.
    pendrel::Playlist none(core, {});
    none.play(), none.next(), none.stop();
}
