// The game screen around its screens: coming in, remarks, films and going home.
#include <SDL_image.h>
#include <gtest/gtest.h>

#include <fstream>

#include "../folder.h"
#include "game_screen/acts.h"
#include "game_screen/camera_overlay.h"
#include "game_screen/close_up.h"
#include "game_screen/films.h"
#include "game_screen/game.h"
#include "game_screen/inventory.h"
#include "game_screen/labels.h"
#include "game_screen/lights.h"
#include "small_game.h"
#include "stage/alert.h"
#include "stage/photo.h"
#include "stage/sound.h"

namespace fs = std::filesystem;
using namespace std::chrono_literals;
using game::Game;
using game::Screen;
using stage::Time;

namespace {

// A game without pictures and sounds, whose screens are built by the test.
struct GameScreen : testing::Test {
    // Declared before the stage, which is built from its paths and is destroyed before it.
    const Folder folder;
    stage::Stage stage{{.assets = folder, .documents = folder.documents, .silent = true, .seed = 1}};
    pendrel::Data save;
    pendrel::Texts texts{"/nowhere"};
    std::map<int, game::Builder> builders;

    void SetUp() override {
        // The builder is looked up when a screen is built, so a test may set it after SetUp. A
        // screen without an entry gets an empty builder from the map.
        game::addScene(stage, save, texts, [this](int screen) { return builders[screen]; });
        // Going home needs a scene to arrive at; the tests look at its name alone.
        stage.addScene("homeview", [] { return std::make_unique<stage::Scene>(); });
        save.set("starting", "no");
        save.set("scene", "3");
    }

    // Grey for some seconds.
    void makeFilm(const std::string& name, int seconds) {
        fs::create_directories(folder / "videos/cinematics");
        std::ofstream film(folder / "videos/cinematics" / (name + ".y4m"));
        // One frame a second, so the number of frames is the length in seconds. A frame of 2 by 2
        // pixels takes six bytes: four of brightness and one for each of the two colour planes,
        // which are halved both ways.
        film << "YUV4MPEG2 W2 H2 F1:1\n";
        while (seconds--) film << "FRAME\nAAAAAA";
    }
    void tap(stage::Point at) {
        stage.press(at);
        stage.release(at);
    }
    void tap(stage::Group& group, const std::string& name) { tap(group.find(name)->box().middle()); }

    void start() {
        stage.goTo("screenview");
        // Brings the scene in without letting time pass, so a test can count from the very
        // beginning of the entry.
        stage.step(0ms);
    }
    void enter() {
        start();
        // The entry keeps the player waiting for 1500ms; two seconds are safely past it.
        stage.step(2s);
    }
    // To be called while the game is on stage: in another scene the cast gives null.
    Game& game() { return *dynamic_cast<Game*>(stage.scene()); }
    int shown() { return game().screen() ? game().screen()->number : 0; }
};

}  // namespace

TEST_F(GameScreen, RemarksStayForTheirTimeAndFade) {
    enter();
    // A remark stays a fifth longer than asked: 1500ms become 1800 and 4000 become 4800. The two
    // shortest are treated like 3000ms and stay 3600, and 9000ms get no more than the 7200 that
    // 6000 get.
    struct {
        Time asked, stays;
    } const cases[] = {
        {500ms, 3600ms},  {1000ms, 3600ms}, {1500ms, 1800ms},
        {4000ms, 4800ms}, {6000ms, 7200ms}, {9000ms, 7200ms},
    };
    for (const auto& [asked, stays] : cases) {
        SCOPED_TRACE(asked.count());
        game().remark("Locked", asked);
        // One millisecond before its time is up the remark is at full strength. At 299ms past it
        // is fading but its text is still there; at 599ms both are gone.
        stage.step(stays - 1ms);
        EXPECT_DOUBLE_EQ(game().remarkLayer.alpha, .88);
        stage.step(300ms);
        EXPECT_LT(game().remarkLayer.alpha, .88);
        EXPECT_EQ(game().labels->shownRemark(), "Locked");
        stage.step(300ms);
        EXPECT_EQ(game().remarkLayer.alpha, 0);
        EXPECT_EQ(game().labels->shownRemark(), "");
    }
}

TEST_F(GameScreen, ARemarkTakesThePlaceOfOneThatFades) {
    enter();
    game().remark("Locked", 2000ms);
    // 2000ms asked means 2400 shown, so the first remark is 100ms into its fade. The rest of that
    // fade must neither dim nor clear the second one, which at 2300ms still has 100 to go.
    stage.step(2400ms + 100ms);
    game().remark("Open", 2000ms);
    stage.step(2300ms);
    EXPECT_EQ(game().labels->shownRemark(), "Open");
    EXPECT_DOUBLE_EQ(game().remarkLayer.alpha, .88);
}

TEST_F(GameScreen, ARemarkOfTheFirstScreenIsStillThereWhenTheDarkIsGone) {
    // The remark is made as the screen is built, while it is still dark. Its 4800ms outlast the
    // two seconds of enter().
    builders[3] = [](Screen& s) { s.remark("Where am I?", 4000ms); };
    enter();
    EXPECT_EQ(game().labels->shownRemark(), "Where am I?");
    EXPECT_DOUBLE_EQ(game().remarkLayer.alpha, .88);
}

TEST_F(GameScreen, NobodyLeavesInTheDarkOfTheEntry) {
    start();
    // Ten milliseconds before the entry ends, both requests are refused and not kept for later:
    // the screen is still 3, and the game is still on stage two seconds after the change that does
    // work.
    stage.step(1490ms);
    game().change(4);
    game().goHome();
    EXPECT_EQ(shown(), 3);
    stage.step(10ms);
    game().change(4);
    EXPECT_EQ(shown(), 4);
    EXPECT_EQ(save.get("scene"), "4");
    stage.step(2s);
    EXPECT_EQ(stage.sceneName(), "screenview");
}

TEST_F(GameScreen, APictureForTheColourBlindLiesInItsOwnBox) {
    fs::create_directories(folder / "layout");
    // Neither picture exists as a file, so the share comes from the layout: a width of .25 for the
    // plain dial and .5 for the one used when "cb" is on.
    std::ofstream(folder / "layout/scene3.txt") << "scene3_dial 0 0 .25 1\nscene3_dial_cb 0 0 .5 1\n";
    double share = 0;
    builders[3] = [&](Screen& s) { share = s.picture("dial").width / s.inner.width; };
    save.set("cb", "on");
    enter();
    EXPECT_DOUBLE_EQ(share, .5);
}

TEST_F(GameScreen, NothingDarkensBetweenTwoBrightScreens) {
    builders[3] = builders[4] = [](Screen& s) { s.group.add<stage::Rectangle>(s.inner, stage::white); };
    enter();
    game().change(4);
    // Half way through, white must still be white. If both screens were half transparent over
    // black, the middle would come out at three quarters of full brightness.
    stage.step(Game::fade / 2);
    const std::string file = folder / "half.png";
    ASSERT_TRUE(stage::savePicture(stage, file, 80, 50));
    const auto free = [](SDL_Surface* surface) { SDL_FreeSurface(surface); };
    const std::unique_ptr<SDL_Surface, decltype(free)> seen(IMG_Load(file.c_str()));
    ASSERT_TRUE(seen);
    // The pixel in the middle of the 80 by 50 picture. Rows are pitch bytes apart, which may be
    // more than their pixels need. One byte is enough, as white and grey have equal colour
    // channels.
    EXPECT_EQ(static_cast<unsigned char*>(seen->pixels)[25 * seen->pitch + 40 * seen->format->BytesPerPixel],
              255);
}

TEST_F(GameScreen, GoingHomeWaitsForASequenceAndEndsAllThatWaits) {
    struct Panel : game::CloseUp {
        using CloseUp::CloseUp;
        // Leaves a mark in the save by which the test knows that an open close-up was asked to
        // save itself.
        void saveState() override { s.save("cb", "on"); }
    };
    int late = 0;
    builders[3] = [&](Screen& s) {
        s.open<Panel>();
        // Falls due within the last ten seconds of the test, when the scene is gone, and so must
        // not run.
        s.after(6s, [&] { ++late; });
    };
    enter();
    // The first request comes during the lock and is dropped: two seconds later, with the lock
    // long over, the game is still there.
    game().lockFor(1s);
    game().goHome();
    stage.step(2s);
    ASSERT_EQ(stage.sceneName(), "screenview");

    game().goHome();
    EXPECT_EQ(save.get("cb"), "on");
    stage.step(1s);
    EXPECT_EQ(stage.sceneName(), "homeview");
    EXPECT_TRUE(stage.root->children.empty());
    stage.step(10s);
    EXPECT_EQ(late, 0);
}

TEST_F(GameScreen, AnIntroThatCannotBePlayedLeadsIntoTheGame) {
    int built = 0;
    builders[3] = [&](Screen&) { ++built; };
    save.set("starting", "yes");
    start();
    // The title lasts about eight seconds. Until the film is due the save must not change, so that
    // leaving during the title brings the opening back.
    stage.step(7900ms);
    EXPECT_EQ(built, 0);
    EXPECT_EQ(save.get("starting"), "yes");  // whoever leaves now sees the opening again
    stage.step(200ms + 3000ms);              // the words that tell of it
    EXPECT_EQ(save.get("starting"), "no");
    // The first screen is built only after the message about the missing film, and by then the
    // lock and the blackness have to be gone too.
    stage.step(4500ms);
    EXPECT_EQ(built, 1);
    EXPECT_FALSE(game().busy());
    EXPECT_EQ(game().blackness.alpha, 0);
}

TEST_F(GameScreen, TheIntroEndsOnceHoweverItEnds) {
    // Times count from the end of the title, and the film takes 20 seconds. Skipping builds the
    // screen with the tap itself; otherwise it is there 3500ms after the film's end.
    struct {
        Time asked, answered;
        int button;
        Time entered;
    } const cases[] = {
        {5s, 6s, 1, 6s},             // skipped
        {5s, 6s, 2, 20s + 3500ms},   // not skipped after all
        {5s, 21s, 0, 20s + 3500ms},  // still thinking at its end
    };
    makeFilm("cin_intro", 20);
    int built = 0;
    builders[3] = [&](Screen&) { ++built; };
    for (const auto& [asked, answered, button, entered] : cases) {
        SCOPED_TRACE(testing::Message() << button);
        built = 0;
        save.set("starting", "yes");
        start();
        stage.step(8s);  // the title
        stage.step(asked);
        tap(game().films, "skip_button");
        ASSERT_TRUE(stage.alerts->isOpen());
        EXPECT_EQ(save.get("starting"), "no") << "whoever quits now goes on with the game";
        stage.step(answered - asked);
        // With button 0 nobody answers: the film's end at 20 seconds has to close the question by
        // itself. Otherwise the alert is the last child of the root, as it was added last.
        if (button)
            tap(*dynamic_cast<stage::Group*>(stage.root->children.back().get()),
                "alert_" + std::to_string(button));
        EXPECT_FALSE(stage.alerts->isOpen());
        stage.step(entered - answered);
        EXPECT_EQ(built, 1);
        // Another minute shows that neither the end of the film nor a late answer builds the
        // screen a second time.
        stage.step(60s);
        EXPECT_EQ(built, 1);
        EXPECT_TRUE(game().films.children.empty());
        EXPECT_FALSE(game().busy());
    }
}

TEST_F(GameScreen, WhoTapsYesTwiceIsNotAskedAgainWhetherToSkip) {
    makeFilm("cin_intro", 20);
    save.set("starting", "yes");
    start();
    stage.step(13s);
    // Kept as a point, because the second tap has to hit the same place whatever has become of the
    // button by then.
    const stage::Point button = game().films.find("skip_button")->box().middle();
    tap(button);
    tap(*dynamic_cast<stage::Group*>(stage.root->children.back().get()), "alert_1");
    stage.step(400ms);  // the film still fades
    tap(button);
    EXPECT_FALSE(stage.alerts->isOpen());
}

TEST_F(GameScreen, AFilmThatCannotBePlayedLeadsOnToItsScreen) {
    enter();
    play(game(), game::calamity);
    EXPECT_EQ(save.get("scene"), "386");  // whoever leaves now has seen it
    // The new scene number is saved at once, but the old screen stays, and the game stays busy,
    // until the message in place of the film is over.
    stage.step(1400ms);
    EXPECT_TRUE(game().busy());
    EXPECT_EQ(shown(), 3);
    stage.step(200ms);
    const auto* told = dynamic_cast<const stage::Text*>(game().films.children.back().get());
    ASSERT_TRUE(told);
    EXPECT_EQ(told->text(), "This film can't be played");
    stage.step(5000ms);
    EXPECT_EQ(shown(), 386);
    EXPECT_FALSE(game().busy());
}

TEST_F(GameScreen, TheEndLeadsThroughTheCreditsHome) {
    enter();
    play(game(), game::finale);
    // No film was made, so the message about it takes its place before the credits. The times add
    // up to 60.3 seconds, at which the game is still on stage; 2.6 seconds later it has gone home.
    stage.step(3500ms + 3000ms + 400ms + 11500ms + 41900ms);
    EXPECT_EQ(stage.sceneName(), "screenview");
    stage.step(100ms + 1500ms + 1000ms);
    EXPECT_EQ(stage.sceneName(), "homeview");
}

TEST_F(GameScreen, ActsFollowEachOtherAndTheThingsOfTheFirstStayBehind) {
    enter();
    auto& s = *game().screen();
    auto& inventory = *game().inventory;
    inventory.take("pipe3", "yes", "item_pipe3");
    inventory.take("cabinkey", "yes", "item_cabinkey");
    // Acts begin in order and once: the third can't follow the first directly, and a second call
    // for the same act reports that nothing began.
    EXPECT_FALSE(beginAct(s, "1_3"));
    EXPECT_TRUE(beginAct(s, "1_2"));
    EXPECT_FALSE(beginAct(s, "1_2"));
    EXPECT_EQ(save.get("act"), "1_2");

    leaveThingsOfAct1(s);
    EXPECT_FALSE(inventory.has("item_pipe3"));
    EXPECT_TRUE(inventory.has("item_cabinkey"));
    EXPECT_TRUE(game().labels->shownRemark().starts_with("There's some items"));
    // A second call finds nothing left to take away and must stay silent, or it would replace this
    // remark.
    game().remark("Locked", 2000ms);
    leaveThingsOfAct1(s);
    EXPECT_EQ(game().labels->shownRemark(), "Locked");
}

TEST_F(GameScreen, AWindowOfAnotherShapeDisturbsNothing) {
    // The picture keeps its 8 to 5 and is centred. A window of 1600 by 800 allows a factor of 1.6,
    // so 1280 by 800 with 160 free on either side; one of 800 by 1000 allows 1, with 250 free
    // above and below.
    struct {
        stage::Point window;
        stage::Box place;  // of the picture in it
    } const cases[] = {
        {{1600, 800}, {160, 0, 1280, 800}},
        {{800, 1000}, {0, 250, 800, 500}},
    };
    enter();
    const auto* screen = game().screen();
    for (const auto& [window, place] : cases) {
        stage.resize(window.x, window.y);
        stage.step(1min);
        EXPECT_EQ(game().screen(), screen);
        EXPECT_EQ(stage.placeInWindow(), place);
        EXPECT_EQ(stage.fromWindow({place.left, place.top}), stage::Point());
        EXPECT_EQ(stage.fromWindow({place.right(), place.bottom()}), stage::Point(800, 500));
    }
    stage.resize(1600, 800);
    // A running scene keeps its shape and gets margins. Entering again at 2 to 1 makes the stage
    // 1000 by 500 instead.
    enter();
    EXPECT_EQ(game().inner, game::innerArea(1000, 500)) << "the next scene takes the new shape";
}

TEST_F(GameScreen, EscapeClosesWhatLiesOpenAndThenLeadsBack) {
    enter();
    game().change(4);
    stage.step(1s);
    game().inventory->toggle();
    game().inventory->combine();
    game().camera->open();
    stage.alerts->ask("Really?", "", {"Yes", "No"});
    const auto isOpen = [&] {
        return std::vector{stage.alerts->isOpen(), game().camera->isOpen(), game().inventory->isOpen(),
                           shown() == 4};
    };
    std::vector<bool> expected(4, true);
    // Each number is the place in isOpen() that turns false. The -1 stands for the escape that
    // closes the combine panel, which the list doesn't show, so nothing in it may change.
    for (const int closed : {0, 1, -1, 2, 3}) {  // the combine panel closes before the bar
        stage.escape();
        if (closed >= 0) expected[closed] = false;
        EXPECT_EQ(isOpen(), expected) << closed;
    }
}

TEST_F(GameScreen, ALightRunsAlongItsRowAndRests) {
    builders[3] = [](Screen& s) {
        for (const char* id : {"a", "b"}) s.group.add<stage::Rectangle>(stage::Box{}).name = id;
        s.run(chase(s, {"a", "b"}, 200ms, 1600ms, .5, .9));
    };
    // Not enter(), whose two seconds would use up the first round.
    start();
    const auto lit = [&] {
        return std::pair(game().screen()->find<stage::Object>("a")->alpha,
                         game().screen()->find<stage::Object>("b")->alpha);
    };
    for (int round = 0; round < 2; ++round) {
        stage.step(200ms);
        EXPECT_EQ(lit(), std::pair(.9, .5));
        stage.step(200ms);
        EXPECT_EQ(lit(), std::pair(.5, .9));
        stage.step(200ms);
        EXPECT_EQ(lit(), std::pair(.5, .5));
        // The four steps make 2000ms, just as long as two lights of 200ms and a rest of 1600, so
        // the second round is looked at in the same moments.
        stage.step(1400ms);
    }
}

TEST(InnerArea, IsABandOfAboutSixteenToTen) {
    // The area is centred, and its shape gives way a little to that of the window: about 1.58 to 1
    // in a window of 2 to 1, and about 1.61 in one of 4 to 3.
    struct {
        double width, height;
        stage::Box area;
    } const cases[] = {
        {800, 500, {0, 0, 800, 500}},
        {1000, 500, {105.573, 0, 788.854, 500}},
        {800, 600, {0, 52.277, 800, 495.445}},
    };
    for (const auto& [width, height, area] : cases) {
        SCOPED_TRACE(width / height);
        const auto inner = game::innerArea(width, height);
        EXPECT_NEAR(inner.left, area.left, .01);
        EXPECT_NEAR(inner.top, area.top, .01);
        EXPECT_NEAR(inner.width, area.width, .01);
        EXPECT_NEAR(inner.height, area.height, .01);
    }
}

TEST(Ambience, GoesOnOnlyIntoScreensThatAskForIt) {
    game::SmallGame small([](Screen& s) {
        if (s.number <= 7) s.ambience("RoomAmbience");
        if (s.number == 8) s.ambience("PowerRoomAmbience");
    });
    const auto heardOn = [&small](int screen) {
        small.game->change(screen);
        small.stage.step(1s);
        return small.stage.sound->playing(11);
    };
    const auto room = small.stage.sound->playing(11);
    ASSERT_TRUE(room);
    // Both screens ask for the same ambience, so what plays on channel 11 has to be the same as
    // before the change.
    EXPECT_EQ(heardOn(7), room);
    const auto power = heardOn(8);
    EXPECT_TRUE(power);
    EXPECT_NE(power, room);
    // A screen that asks for nothing falls silent within the second that heardOn() waits, and the
    // next one that asks has to start its ambience anew.
    EXPECT_FALSE(heardOn(9));
    EXPECT_TRUE(heardOn(6));
}
