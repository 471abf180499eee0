// gallery DIR [SCREEN ...]: a picture of each screen as it looks on arrival, with every place to tap
// outlined and named, and a contact sheet of all of them.
#include <SDL_image.h>

#include <filesystem>
#include <iostream>

#include "play/hands.h"
#include "screens/places.h"
#include "stage/device.h"
#include "stage/photo.h"
#include "stage/text.h"

namespace fs = std::filesystem;

// The window and the saved pictures share this size. Its 8 to 5 shape is that of a 320 by 200 cell
// on the contact sheet, so the small pictures are hardly distorted.
constexpr int width = 1280, height = 800;

// The marks become objects of the running game itself, so this has to come before the picture is
// saved.
static void outline(game::Screen& screen) {
    auto& marks = screen.game.layers.add<stage::Group>();
    for (const auto& spot : screen.hotspots) {
        auto& frame = marks.add<stage::Rectangle>(spot.area->box());
        frame.rotation = spot.area->rotation;
        frame.stroke = {1, .8, .2, .9};
        frame.line = 1.5;
        auto& label =
            marks.add<stage::Text>(spot.name, stage::TextStyle{.size = 9, .colour = {1, .9, .4, 1}});
        // With both anchors at 0, x and y mean the label's top left corner, which puts it just
        // inside the corner of its frame.
        label.anchorX = label.anchorY = 0;
        label.x = frame.x + 3, label.y = frame.y + 2;
    }
}

static void makeContactSheet(const std::vector<fs::path>& pictures, const fs::path& file) {
    constexpr int columns = 8, w = 320, h = 200;
    // Rounds up, so that a row begun is a row counted: 9 pictures give (9 + 7) / 8 = 2 rows.
    const int rows = (int(pictures.size()) + columns - 1) / columns;
    auto* sheet = SDL_CreateRGBSurfaceWithFormat(0, columns * w, rows * h, 32, SDL_PIXELFORMAT_RGBA32);
    for (int i = 0; i < int(pictures.size()); ++i) {
        auto* loaded = IMG_Load(pictures[i].c_str());
        // A picture that cannot be loaded leaves its cell empty; the others keep their places,
        // since these follow from i alone.
        if (!loaded) continue;
        auto* picture = SDL_ConvertSurfaceFormat(loaded, SDL_PIXELFORMAT_RGBA32, 0);
        // Picture 10 goes to column 2 of row 1, at x 640 and y 200. The 4 pixels taken off leave a
        // gap between neighbours.
        SDL_Rect place{i % columns * w, i / columns * h, w - 4, h - 4};
        SDL_BlitScaled(picture, nullptr, sheet, &place);
        SDL_FreeSurface(picture);
        SDL_FreeSurface(loaded);
    }
    IMG_SavePNG(sheet, file.c_str());
    SDL_FreeSurface(sheet);
}

int main(int count, char** arguments) {
    if (count < 2 || arguments[1][0] == '-') return std::cerr << "gallery DIR [SCREEN ...]\n", 2;
    const fs::path folder = arguments[1];
    fs::create_directories(folder);
    std::vector<int> screens;
    for (int i = 2; i < count; ++i) screens.push_back(std::stoi(arguments[i]));
    // Screens named by the caller end this loop at once. With the folder alone, it gathers the
    // numbers up to lastScreen that have a builder.
    for (int i = 1; screens.empty() || (count == 2 && i <= game::lastScreen); ++i)
        if (game::builderOf(i)) screens.push_back(i);

    stage::Settings settings;
    // Declared before the app and therefore destroyed after it.
    const Folder own;
    settings.documents = own.documents;
    settings.windowWidth = width, settings.windowHeight = height;
    settings.silent = true;
    settings.seed = 1;
    app::Application app(settings);
    play::Hands hands(app);
    std::vector<fs::path> pictures;
    for (int number : screens) {
        // Returns once the stage has come to rest, so the outlines are drawn around things that
        // have arrived.
        hands.enter(std::to_string(number));
        outline(*app.game()->screen());
        pictures.push_back(folder / ("scene" + std::to_string(number) + ".png"));
        stage::savePicture(app.stage, pictures.back(), width, height);
    }
    makeContactSheet(pictures, folder / "all.png");
}
