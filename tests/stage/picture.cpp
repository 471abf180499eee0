/*
 * Paints stages into memory and checks single pixels, or compares two ways of painting the same
 * scene. The fixture writes a small picture, half red and half transparent, which serves as image,
 * mask and shadow alike. Pictures are decoded in the background, so a first painting asks for
 * them, and a second one shows them once they are ready. The later tests cover repainting of
 * changes, the sizes kept of a picture, saving to files, the layout of text, alerts and a damaged
 * font.
 */
#include <SDL_image.h>
#include <cairo.h>
#include <gtest/gtest.h>
#include <webp/encode.h>

#include "../folder.h"
#include "stage/alert.h"
#include "stage/device.h"
#include "stage/painter.h"
#include "stage/photo.h"
#include "stage/stage.h"
#include "stage/text.h"
#include "stage/things.h"

using namespace stage;
namespace fs = std::filesystem;

// A stage of 800 x 500 units, painted at one pixel a unit.
struct Painted : testing::Test {
    // Declared first and so destroyed last, after the stage that reads its pictures from it.
    const Folder folder;
    std::unique_ptr<Stage> stage;
    Pixels pixels = makePixels(800, 500, true);
    Painter painter;

    void SetUp() override {
        // Left half red, right half nothing.
        SDL_Surface* half = SDL_CreateRGBSurfaceWithFormat(0, 20, 10, 32, SDL_PIXELFORMAT_RGBA32);
        const SDL_Rect left{0, 0, 10, 10};
        SDL_FillRect(half, &left, SDL_MapRGBA(half->format, 255, 0, 0, 255));
        IMG_SavePNG(half, (folder / "half.png").c_str());
        SDL_FreeSurface(half);
        stage = std::make_unique<Stage>(Settings{.assets = folder,
                                                 .documents = folder.documents,
                                                 .windowWidth = 800,
                                                 .windowHeight = 500,
                                                 .silent = true,
                                                 .seed = 1});
    }

    // Gives back the areas that were painted anew; an empty list means that nothing had changed.
    std::vector<Area> paint() { return painter.paint(*stage->root, {}, pixels); }
    // The first painting asks for the pictures in the sizes it needs, finish() waits until they
    // are decoded, and the second painting has them.
    void paintAll() {
        paint();
        stage->images->finish();
        paint();
    }
    unsigned at(int x, int y, const Pixels& from) const {
        const auto* row =
            cairo_image_surface_get_data(from.get()) + y * cairo_image_surface_get_stride(from.get());
        // Rows are found by the stride, which may be longer than the width. The mask drops the
        // alpha, leaving 0xRRGGBB, so an untouched pixel reads as 0.
        return reinterpret_cast<const unsigned*>(row)[x] & 0xffffff;
    }
    unsigned at(int x, int y) const { return at(x, y, pixels); }
};

TEST_F(Painted, PicturesTurnTakeTintsAndLeaveAnEmptyPlaceWhenMissing) {
    Group& root = *stage->root;
    root.add<Rectangle>(Box{0, 0, 800, 500}, Colour{0, 0, 1});
    root.add<Picture>("half", Box{0, 0, 40, 20});
    // Mirrored about its left edge it covers 60 to 100, with the red half next to 100. So 90 is
    // red, and at 70 the blue ground shows.
    root.add<Picture>("half", Box{100, 0, 40, 20}).scaleX = -1;  // to the left of 100
    auto& turned = root.add<Picture>("half", Box{200, 0, 40, 20});
    // Turned about its corner at (200, 0) it covers 180 to 200 across and 0 to 40 down, the red
    // half above.
    turned.rotation = 90;  // below, and its right half lowest
    root.add<Picture>("half", Box{300, 0, 40, 20}).tint = {.5, 1, 1};
    // The missing picture lies on top and covers the whole stage, so all the colours below also
    // show that it paints nothing.
    EXPECT_FALSE(root.add<Picture>("nothing", Box{0, 0, 800, 500}).loaded());
    paintAll();
    const struct {
        int x, y;
        unsigned colour;
    } cases[] = {{10, 10, 0xff0000},  {30, 10, 0x0000ff},  {90, 10, 0xff0000}, {70, 10, 0x0000ff},
                 {190, 10, 0xff0000}, {190, 30, 0x0000ff}, {310, 10, 0x7f0000}};
    for (const auto& c : cases) EXPECT_EQ(at(c.x, c.y), c.colour) << c.x << ", " << c.y;
}

TEST_F(Painted, AFrameWaitsForItsPicturesButNotForABrokenOne) {
    Group& root = *stage->root;
    root.add<Rectangle>(Box{0, 0, 800, 500}, Colour{0, 0, 1});
    // Brings the blue ground onto the pixels, so that there is an earlier frame to be left
    // standing.
    paint();
    ASSERT_FALSE(Device::write(folder / "broken.png", "no picture"));
    root.add<Picture>("half", Box{0, 0, 40, 20});
    root.add<Picture>("broken", Box{100, 0, 40, 20});
    root.add<Rectangle>(Box{200, 0, 40, 20}, white);
    // The white rectangle needs no picture, yet it is held back too: a frame comes whole or not at
    // all. Otherwise things would appear one after the other.
    paint();
    EXPECT_TRUE(painter.isWaiting());
    EXPECT_EQ(at(210, 10), 0x0000ffu);  // all stays as it was
    // Once decoding is over, the broken picture counts as settled and no longer holds up the
    // frame.
    paintAll();
    EXPECT_FALSE(painter.isWaiting());
    EXPECT_EQ(at(10, 10), 0xff0000u);
    EXPECT_EQ(at(210, 10), 0xffffffu);
}

TEST_F(Painted, WhatGrowsFromNothingIsSeen) {
    const std::vector<std::uint8_t> white(20 * 20 * 3, 255);
    std::uint8_t* webp = nullptr;  // which is scaled while it is decoded
    const auto length = WebPEncodeLosslessRGB(white.data(), 20, 20, 20 * 3, &webp);
    ASSERT_FALSE(Device::write(folder / "white.webp", {reinterpret_cast<char*>(webp), length}));
    WebPFree(webp);
    // Less than half a pixel wide at first, which would round to a width of 0. The picture must
    // still be there when it has grown to 40.
    auto& growing = stage->root->add<Picture>("white", Box{100, 100, .4, 20});
    paintAll();
    growing.width = 40;
    paintAll();
    EXPECT_EQ(at(120, 110), 0xffffffu);
}

// Under a clip it is cairo that turns a picture, elsewhere a quicker loop.
TEST_F(Painted, ATurnedPictureLooksTheSameWhoeverTurnsIt) {
    stage->root->add<Rectangle>(Box{0, 0, 800, 500}, Colour{0, .5, 1});
    auto& group = stage->root->add<Group>();
    // The group covers the whole stage, so switching its clip on or off cuts nothing away and
    // merely changes who does the turning.
    group.place({0, 0, 800, 500});
    auto& turned = group.add<Picture>("half", Box{0, 0, 300, 200});
    turned.anchorX = turned.anchorY = .5;
    turned.x = 90, turned.y = 400;  // partly outside
    const struct {
        double rotation, scaleX, alpha;
    } cases[] = {{1, 1, 1}, {33, 1, 1}, {90, 1, 1}, {180, 1, .5}, {250, -1, .8}};
    for (const auto& c : cases) {
        turned.rotation = c.rotation, turned.scaleX = c.scaleX, turned.alpha = c.alpha;
        group.clips = false;
        paintAll();
        // Sets the finished picture aside and goes on with new, empty pixels, so the second
        // painting has nothing of the first to rely on.
        const Pixels quick = std::exchange(pixels, makePixels(800, 500, true));
        group.clips = true;
        paintAll();
        int red = 0, differs = 0;
        for (int y = 0; y < 500; ++y)
            for (int x = 0; x < 800; ++x) {
                const int ours = int(at(x, y, quick) >> 16), theirs = int(at(x, y) >> 16);
                // Counts clearly red pixels, because two empty pictures would agree perfectly as
                // well.
                red += ours > 100;
                differs = std::max(differs, std::abs(ours - theirs));
            }
        EXPECT_GT(red, 10'000) << c.rotation;
        EXPECT_LT(differs, 40) << c.rotation;  // each smooths the outline in its own way
    }
}

TEST_F(Painted, BlendsClipsAndMasks) {
    Group& root = *stage->root;
    // Puts two colours on top of each other, 0x999933 below and 0x990033 above. Adding gives
    // 0xff9966, with red stopped at full. Multiplying gives .6 x .6 = .36, or 0x5c, for red.
    // Screening gives .6 + .6 - .36 = .84, or 0xd6.
    const auto blended = [&](double x, Blend blend) {
        root.add<Rectangle>(Box{x, 0, 10, 10}, Colour{.6, .6, .2});
        root.add<Rectangle>(Box{x, 0, 10, 10}, Colour{.6, 0, .2}).blend = blend;
    };
    blended(0, Blend::normal), blended(10, Blend::add), blended(20, Blend::multiply),
        blended(30, Blend::screen);
    root.add<Rectangle>(Box{300, 0, 60, 20}, white);
    for (const bool turned : {false, true}) {  // of a lamp that has lost three quarters of its light
        auto& shade = root.add<Picture>("half", turned ? Box{350, 10, 20, 10} : Box{300, 0, 20, 10});
        // Where the picture is red, the white beneath keeps a quarter of its red, 255 x .25 = 64
        // or 0x40, and all its green and blue. The transparent half changes nothing, as 315 shows.
        shade.blend = Blend::shade;
        shade.alpha = .25;
        // Half a turn about (350, 10) lays the second picture over 330 to 350, with its red half
        // next to 350, so 345 is shaded just as 305 is.
        shade.rotation = 180 * turned;
    }
    auto& clip = root.add<Group>();
    clip.place({100, 100, 50, 50});
    clip.clips = true;
    // Reaches 50 units or more beyond the clip on all sides, so 95 and 155 would be white without
    // it.
    clip.add<Rectangle>(Box{-50, -50, 200, 200}, white);
    auto& masked = root.add<Masked>("half");
    masked.place({200, 100, 100, 100});
    masked.add<Rectangle>(Box{0, 0, 100, 100}, white);
    // The mask's middle comes here. Its 20 x 10 pixels grow to 100 x 20, covering 200 to 300
    // across and 140 to 160 down on the stage. Half a turn brings the opaque half to the right, so
    // 275 shows at 150 but not at 130, and 225 stays empty.
    masked.maskAt = {50, 50};
    masked.maskScaleX = 5, masked.maskScaleY = 2;
    masked.maskRotation = 180;
    paintAll();
    const struct {
        int x, y;
        unsigned colour;
    } cases[] = {{5, 5, 0x990033},     {15, 5, 0xff9966},    {25, 5, 0x5c000a},    {35, 5, 0xd6995c},
                 {125, 125, 0xffffff}, {95, 125, 0x000000},  {155, 125, 0x000000}, {275, 150, 0xffffff},
                 {225, 150, 0x000000}, {275, 130, 0x000000}, {305, 5, 0x40ffff},   {315, 5, 0xffffff},
                 {345, 5, 0x40ffff}};
    for (const auto& c : cases) EXPECT_EQ(at(c.x, c.y), c.colour) << c.x << ", " << c.y;
}

TEST_F(Painted, AGroupFadesAsOnePicture) {
    stage->root->add<Rectangle>(Box{0, 0, 800, 500}, Colour{0, 1, 0});
    auto& masked = stage->root->add<Masked>("half");
    // The mask then covers 10 to 30 across and 5 to 15 down, with its opaque half up to 20; the
    // pixel checked at (15, 10) lies in that half.
    masked.maskAt = {20, 10};
    for (Group* parent : {stage->root.get(), static_cast<Group*>(&masked)}) {
        auto& group = parent->add<Group>();
        group.x = parent == &masked ? 0 : 100;
        group.add<Rectangle>(Box{0, 0, 40, 20}, Colour{1, 0, 0});
        group.add<Rectangle>(Box{0, 0, 40, 20}, Colour{0, 0, 1});
        // The blue rectangle hides the red one before the group is faded. Were each faded by
        // itself, red would shine through; instead half blue over green gives 0x008080.
        group.alpha = .5;
    }
    paintAll();
    EXPECT_EQ(at(110, 10), 0x008080u);
    EXPECT_EQ(at(15, 10), 0x007f80u);
}

TEST_F(Painted, FaintLightNeitherDarkensWhiteNorIsLostOnBlack) {
    constexpr int width = 250;  // ever more opaque towards the right
    SDL_Surface* white = SDL_CreateRGBSurfaceWithFormat(0, width, 1, 32, SDL_PIXELFORMAT_RGBA32);
    // Fills one column at a time, with an alpha equal to its x, so the opacity runs from 0 to 249.
    for (SDL_Rect at{0, 0, 1, 1}; at.x < width; ++at.x)
        SDL_FillRect(white, &at, SDL_MapRGBA(white->format, 255, 255, 255, Uint8(at.x)));
    IMG_SavePNG(white, (folder / "light.png").c_str());
    SDL_FreeSurface(white);
    // Needs its namespace, as the local surface hides the colour of the same name.
    stage->root->add<Rectangle>(Box{0, 0, width, 1}, stage::white);
    auto& onWhite = stage->root->add<Picture>("light", Box{0, 0, width, 1});
    auto& onBlack = stage->root->add<Picture>("light", Box{3, 1, width, 1});
    for (const double alpha : {.01, .1, .3, .5, .75, .99}) {
        onWhite.alpha = onBlack.alpha = alpha;
        paintAll();
        for (int x = 0; x < width; ++x) {
            // White over white has to stay exactly white. Colour and alpha rounded apart from each
            // other would make it a shade darker.
            ASSERT_EQ(at(x, 0), 0xffffffu) << x << ", " << alpha;
            // On black, what is left is 255 x (x / 255) x alpha. Column 200 at .5 gives 100, and
            // rounding may cost about one step. The picture starts at 3, hence x + 3.
            ASSERT_NEAR(at(x + 3, 1) & 255, x * alpha, 1.1) << x << ", " << alpha;
        }
    }
}

// Whatever happens on the stage, painting only the changes leads to the same picture as painting everything.
TEST_F(Painted, OnlyChangesArePaintedAndAllOfThem) {
    Group& root = *stage->root;
    // Rectangles and texts alternate, so even indices are rectangles and odd ones texts. The
    // changes below are applied one after the other, and removing child 13 moves the later ones
    // down: the one then brought to the front as 20 had been 21, a text.
    for (int i = 0; i < 30; ++i) {
        auto& thing = root.add<Rectangle>(Box{i * 25., i % 7 * 60., 60, 80}, Colour{i / 30., .5, .3, .7});
        thing.rotation = i;
        root.add<Text>("Text " + std::to_string(i), TextStyle{.size = 20})
            .place({i * 25., i % 5 * 80., 0, 0});
    }
    auto& masked = root.add<Masked>("half");
    masked.add<Rectangle>(Box{0, 0, 800, 500}, white);
    masked.add<Rectangle>(Box{100, 100, 300, 200}, black);
    masked.maskScaleX = masked.maskScaleY = 9;
    auto& turned = root.add<Picture>("half", Box{400, 200, 200, 100});
    turned.rotation = 33, turned.alpha = .8;
    auto& light = root.add<Picture>("half", Box{350, 150, 200, 100});
    light.rotation = 70, light.blend = Blend::screen, light.tint = {.5, 1, 1};
    paintAll();
    // Gives the painter time to settle, since a picture at rest may be taken over in a kept form.
    // After that a frame without changes must paint nothing.
    for (int frame = 0; frame < 20; ++frame) paint();  // what rests turned is kept so
    EXPECT_TRUE(paint().empty());

    const std::function<void()> changes[] = {
        [&] { turned.alpha = .7; },
        [&] { light.alpha = .6; },
        [&] { masked.alpha = .5; },
        [&] { masked.alpha = .4; },
        [&] { root.children[6]->x += 30.5; },
        [&] { root.children[12]->alpha = 0; },
        [&] { root.children[13]->remove(); },
        [&] { root.children[20]->toFront(); },
        [&] {
            root.add<Rectangle>(Box{300, 200, 5, 5}, white).toBack();
        },
        [&] {
            masked.maskAt = {300, 250}, masked.maskRotation = 30;
        },
        [&] { root.clips = true, root.width = 400, root.height = 300; },
    };
    for (const auto& change : changes) {
        change();
        // An empty list would mean that the change went unnoticed.
        EXPECT_FALSE(paint().empty());
        const Pixels whole = makePixels(800, 500, true);
        // A new painter knows of no earlier frame and so paints everything, which gives the
        // picture to compare with.
        Painter().paint(root, {}, whole);
        int difference = 0;  // soft edges may differ by a shade where two painted boxes meet
        for (int i = 0; i < 800 * 500 * 3; ++i) {
            // One index runs over all channels of all pixels, 2400 to a row. For i = 2405 that is
            // x 1, y 1 and the channel at bit 16.
            const int x = i / 3 % 800, y = i / 2400, channel = 8 * (i % 3);
            difference = std::max(
                difference, std::abs(int(at(x, y) >> channel & 255) - int(at(x, y, whole) >> channel & 255)));
        }
        EXPECT_LT(difference, 8) << "after change " << &change - changes;
    }
}

TEST_F(Painted, APictureIsKeptInFewSizesHoweverManyAreAskedForAtOnce) {
    const ImageRef image = stage->images->get("half");
    // Asks for a size and tells whether it is there already. While it isn't, a picture of another
    // size may come back, and the comparison fails.
    const auto fits = [&](int width) { return sizeOf(image->fitted(width, 10)) == Point{double(width), 10}; };
    for (int round = 0; round < 3; ++round) {
        for (int width = 30; width < 60; ++width) fits(width), fits(width);  // asked for once it rests
        stage->images->finish();
    }
    int kept = 0;
    // Asks for all thirty sizes once more and counts those still at hand: at least one, so that
    // keeping does happen, and no more than four, so that memory stays bounded.
    for (int width = 30; width < 60; ++width) kept += fits(width);
    EXPECT_GT(kept, 0);
    EXPECT_LE(kept, 4);
}

TEST_F(Painted, SavedPicturesWaitForWhatIsStillDecoded) {
    stage->root->add<Picture>("half", Box{0, 0, 800, 500});
    const std::string whole = folder / "whole.png", part = folder / "part.jpg";
    // Nothing has been painted yet, so the picture isn't decoded. Saving must wait for it, or the
    // file would be empty.
    ASSERT_TRUE(savePicture(*stage, whole, 400, 250));
    // photograph() gives back a function that does the saving and tells whether it worked; here it
    // is called at once. An area of 400 x 100 at a width of 100 makes 100 x 25.
    ASSERT_TRUE(photograph(*stage->root, {200, 0, 400, 100}, part, 100)());
    // half.png is a file, so nothing can be written below it, and the failure has to be reported.
    EXPECT_FALSE(photograph(*stage->root, {0, 0, 9, 9}, folder / "half.png" / "part.jpg", 9)());

    const Pixels saved = stage->images->get(whole)->wait();
    EXPECT_EQ(sizeOf(saved), (Point{400, 250}));
    EXPECT_EQ(at(100, 100, saved), 0xff0000u);
    EXPECT_EQ(at(300, 100, saved), 0u);
    EXPECT_EQ(sizeOf(stage->images->get(part)->wait()), (Point{100, 25}));
}

TEST_F(Painted, TextsKeepToTheirPlace) {
    const std::string words = "A long sentence that needs several lines";
    auto& text = stage->root->add<Text>(words, TextStyle{.size = 30});
    const double line = text.height;
    text.style.wrap = 200;
    // Lays the words out again after the style was changed directly; width and height are read
    // after this.
    text.set(words);
    EXPECT_EQ(text.width, 200);
    EXPECT_GT(text.height, 2 * line);
    // The place is narrower than the wrapped text and has the height of one line, so the words
    // have to give way in some manner to fit.
    text.fitInto(150, line);
    EXPECT_LE(text.height, line);
    for (const char* letters : {"Ж", "区", "クター"}) {
        stage->root->clear();
        stage->root->add<Text>(letters, TextStyle{.size = 90}).place({100, 100, 0, 0});
        EXPECT_FALSE(paint().empty()) << letters;
    }
}

TEST_F(Painted, AnAlertTakesAllInputAndAnswersOnce) {
    std::string heard;
    stage->fingers = true;
    auto& door = stage->root->add<Rectangle>(Box{0, 0, 800, 500});
    door.onTap = [&](const Tap&) { return heard += "door ", true; };
    const auto ask = [&](const std::string& name) {
        stage->alerts->ask(name, "", {"No", "Yes"},
                           [&, name](int button) { heard += name + std::to_string(button) + ' '; });
    };
    ask("first"), ask("second");
    const auto tap = [&](Point at) { stage->press(at), stage->release(at); };
    // The alert is open, so the door beneath must not hear this tap; "door" appears once in the
    // result, from the last tap.
    tap({10, 10});
    stage->root->add<Rectangle>(Box{0, 0, 800, 500}).onTap =
        door.onTap;  // comes later, and lies beneath all the same
    stage->step(1s);
    const auto button = [&](const std::string& name) {
        // Relies on the alert being the last child of the root, even though a rectangle was added
        // after it.
        const Object* found = dynamic_cast<Group&>(*stage->root->children.back()).find(name);
        tap(found->box().middle());
    };
    button("alert_2");
    // The second question follows the first, and without this pause the double click would answer
    // it unread.
    button("alert_2");  // by a double click, too soon for the next question
    stage->step(1s);
    button("alert_1");
    EXPECT_FALSE(stage->alerts->isOpen());
    tap({10, 10});
    EXPECT_EQ(heard, "first2 second1 door ");
}

TEST_F(Painted, ABrokenFontGivesItsWordsToAnother) {
    fs::create_directories(folder / "fonts");
    // Copied from a path relative to the working directory, so the tests have to be started where
    // assets/fonts can be found.
    for (const char* font : {"fonts/label_latin.ttf", "fonts/menu.ttf"})
        fs::copy_file(fs::path("assets") / font, folder / font);
    // Cut to its first 20,000 bytes, the font is damaged, while the other one stays whole and can
    // stand in.
    fs::resize_file(folder / "fonts/menu.ttf", 20'000);
    stage->root->add<Text>("Words", TextStyle{.font = "menu", .size = 90});
    paint();
    const auto* row = cairo_image_surface_get_data(pixels.get());
    // Counts bytes of full strength in the upper 100 rows. A handful could be chance remains, but
    // more than 1000 mean that letters were really drawn.
    EXPECT_GT(std::count(row, row + 100 * cairo_image_surface_get_stride(pixels.get()), 255), 1000);
}
