/*
 * Checks photos from the finger on the screen to the file on disk. A photo's view is plain data
 * that goes to text and back, settles within its area and is changed by two-finger gestures in the
 * viewer. The album keeps numbered files and their saved views in step, and its tests share four
 * photos written to disk before each is counted. The camera tests drive a whole small game,
 * because a photo is written after the tap that takes it and may count only once its file exists.
 */
#include <gtest/gtest.h>

#include <thread>

#include "game_screen/camera_overlay.h"
#include "game_screen/labels.h"
#include "game_screen/photo_album.h"
#include "game_screen/photo_viewer.h"
#include "small_game.h"

namespace game {

namespace fs = std::filesystem;

TEST(PhotoView, IsReadWithCare) {
    const PhotoView view{-12.5, 3, 1.25, 180};
    EXPECT_EQ(readPhotoView(toText(view)), view);
    // Too few or too many numbers, one that is not finite, or a scale of 0 or 9 gives the default
    // view as a whole; no part of the text is kept.
    for (const char* text :
         {"nil", "", "1_2", "1_2_3", "nan_0_1_0", "0_inf_1_0", "0_0_0_0", "0_0_9_0", "0_0_1_0_7"})
        EXPECT_EQ(readPhotoView(text), PhotoView{}) << text;
}

TEST(PhotoView, ComesToRestUprightAndCoveringItsArea) {
    // In an area of 200 by 100, a photo at scale 2 reaches 100 beyond each side, so x 300 comes
    // back to 100 while y -10 stays. Turns go to the nearest half turn: 80 to 0, 200 to 180, and
    // 560 to 540, which is 180 again.
    const PhotoView cases[][2] = {
        {{50, -50, 1, 0}, {0, 0, 1, 0}},      {{300, -10, 2, 80}, {100, -10, 2, 0}},
        {{0, 0, 1, 200}, {0, 0, 1, 180}},     {{0, 0, 1, 370}, {0, 0, 1, 0}},
        {{0, 0, 1, 560}, {0, 0, 1, 180}},     {{0, 0, 1, -200}, {0, 0, 1, -180}},
        {{-400, 80, 4, 0}, {-300, 80, 4, 0}},
    };
    for (const auto& [loose, rest] : cases) EXPECT_EQ(settled(loose, 200, 100), rest) << toText(loose);
}

TEST(Gesture, MovesAndTurns) {
    // The middle of the fingers goes from (5, 0) to (5, 5), and the line between them swings from
    // rightwards to downwards.
    const Gesture pinch = gesture({{0, 0}, {10, 0}}, {{5, -5}, {5, 15}});
    EXPECT_EQ(pinch.move, (Point{0, 5}));
    EXPECT_NEAR(pinch.turn, 90, 1e-9);
    EXPECT_EQ(gesture({{3, 3}, {3, 3}}, {{3, 3}, {9, 9}}).turn, 0) << "fingers on one point";
}

TEST(PhotoViewer, TwoFingersSpreadTheirPhoto) {
    const Folder folder;
    stage::Stage stage({.documents = folder.documents, .silent = true});
    auto& area = stage.root->add<stage::Group>();
    area.place({0, 0, 400, 250});
    auto& photo = area.add<PhotoViewer>("none", PhotoView{}, true);
    stage.press({190, 125}, 1), stage.press({210, 125}, 2);
    for (int i = 1; i <= 10; ++i) stage.drag({190. - i, 125}, 1), stage.drag({210. + i, 125}, 2);
    EXPECT_NEAR(photo.view().scale, 40. / 21, 1e-9) << "the first move only measures";
    EXPECT_NEAR(photo.view().x, 0, 1e-9);
    stage.release({180, 125}, 1), stage.release({220, 125}, 2);
    EXPECT_FALSE(photo.touched());
}

struct Album : testing::Test {
    SmallGame small;  // for its folder and its save store
    PhotoAlbum album{small.save, small.folder.documents};

    void SetUp() override {
        for (const char* name : {"a", "b", "c", "d"}) {
            stage::Device::write(album.next(), name);
            album.add();
            album.keepView({double(album.count()), 0, 2, 0});
        }
    }
    std::string photos(PhotoAlbum& album) {
        std::string all;
        for (int i = 1; i <= album.count(); ++i) all += stage::Device::read(album.file(i)).value_or("?");
        return all;
    }
};

TEST_F(Album, ClosesTheGapOfAPhotoThrownAway) {
    // The fourth photo is shown, so two steps back show "b". Once it is gone, "c" is number 2 and
    // still has the x of 3 that SetUp gave it.
    album.turn(-1), album.turn(-1);
    ASSERT_TRUE(album.removeShown());
    EXPECT_EQ(photos(album), "acd");
    EXPECT_EQ(album.shown(), 2);
    EXPECT_EQ(album.view().x, 3) << "a photo keeps its view";
    for (int i = 0; i < 3; ++i) ASSERT_TRUE(album.removeShown());
    EXPECT_EQ(album.count(), 0);
    EXPECT_EQ(album.shown(), 0);
    EXPECT_TRUE(small.save.is("img1Data", "nil"));
}

TEST_F(Album, MendsWhatAGameThatEndedTooEarlyLeftBehind) {
    // The save still counts four photos, but the files are now 1, 2 and 4. Building an album from
    // them has to close the gap.
    fs::remove(album.file(2));
    fs::rename(album.file(3), album.file(2));  // and then the game was killed
    PhotoAlbum next(small.save, small.folder.documents);
    EXPECT_EQ(photos(next), "acd");
}

TEST(Camera, CountsOnlyPhotosThatWereWritten) {
    SmallGame small;
    const auto photograph = [&small] {
        small.game->camera->open();
        small.tap("camera_take");
        small.game->camera->close();
        EXPECT_TRUE(small.game->camera->isOpen()) << "not before the photo is there";
        // The disk takes its own time.
        while (small.game->camera->isOpen()) small.stage.step(100ms), std::this_thread::yield();
    };
    const fs::path blocked = small.folder.documents / "screenshot1.jpg";
    // A directory with something in it holds the name of the first photo, so the file can't be
    // written there.
    fs::create_directories(blocked / "in the way");
    photograph();
    EXPECT_TRUE(small.save.is("numberOfImages", "0"));
    EXPECT_EQ(small.game->labels->shownRemark(), "The photo could not be saved. The disk may be full");

    fs::remove_all(blocked);
    photograph();
    EXPECT_TRUE(small.save.is("numberOfImages", "1"));
    EXPECT_TRUE(fs::exists(small.folder.documents / "screenshot1.jpg"));
    small.game->camera->open();
    small.tap(small.corner);
    EXPECT_FALSE(small.game->camera->isOpen());
}

TEST(Camera, KeepsAPhotoWhenTheGameIsLeftAtOnce) {
    SmallGame small;
    small.game->camera->open();
    small.tap("camera_take");
    // No time passes between the tap and this call, so saving the state has to see the photo
    // through to the disk itself. The later step must not count it a second time.
    small.game->saveState();
    EXPECT_TRUE(small.save.is("numberOfImages", "1"));
    small.stage.step(2s);  // it was only minimised
    EXPECT_TRUE(small.save.is("numberOfImages", "1"));
}

}  // namespace game
