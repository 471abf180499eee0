// How fast the game is, each figure beside its goal. Never part of the tests: machines differ.

#include <SDL.h>
#include <benchmark/benchmark.h>
#include <cairo.h>
#include <sys/resource.h>
#include <unistd.h>

#include <chrono>
#include <ctime>
#include <fstream>
#include <thread>

#include "../folder.h"
#include "app/application.h"
#include "game_screen/game.h"
#include "screens/places.h"
#include "stage/canvas.h"
#include "stage/device.h"
#include "stage/painter.h"
#include "stage/photo.h"
#include "stage/sound.h"
#include "stage/stage.h"
#include "stage/text.h"
#include "stage/things.h"
#include "stage/window.h"

using namespace stage;
namespace fs = std::filesystem;

namespace {

constexpr int width = 1280, height = 800;
// Some of these overlap, so parts of the screen are blended more than once.
constexpr SDL_Rect lights[] = {{0, 0, 640, 500},     {500, 100, 300, 300}, {900, 50, 380, 400},
                               {100, 450, 400, 350}, {600, 500, 200, 200}, {900, 500, 300, 300}};
constexpr SDL_Rect icons[] = {{10, 10, 80, 80}, {1190, 10, 80, 80}, {10, 710, 80, 80}, {1190, 710, 80, 80}};

double milliseconds(auto action) {
    const auto start = std::chrono::steady_clock::now();
    action();
    return Time(std::chrono::steady_clock::now() - start).count();
}

// Counts the work of all threads of the process and leaves out waiting, so loading in the
// background shows here as well.
double processorTime() { return 1000. * double(std::clock()) / CLOCKS_PER_SEC; }

// Makes a picture that is clear at its upper left and grows denser to the lower right, or a solid
// one for a background. The pattern in it keeps it from being one plain colour.
ImageRef glow(int w, int h, bool opaque) {
    const Pixels pixels = makePixels(w, h, opaque);
    auto* rows = cairo_image_surface_get_data(pixels.get());
    for (int y = 0; y < h; ++y)
        for (int x = 0; x < w; ++x) {
            // Rows may be longer than their pixels, so the stride leads to the next one, not the
            // width.
            auto* pixel = rows + y * cairo_image_surface_get_stride(pixels.get()) + 4 * x;
            // Whole numbers, worked from left to right: x and y of 50 in a picture of 100 by 100
            // give 127 and then 63.
            const int alpha = opaque ? 255 : 255 * x / w * y / h;
            // No colour exceeds alpha, as cairo expects colours already multiplied by it.
            pixel[0] = alpha / 3, pixel[1] = alpha / 2, pixel[2] = alpha * ((x ^ y) & 255) / 255,
            pixel[3] = alpha;
        }
    // The pixels were written behind cairo's back, and it has to be told before it uses them.
    cairo_surface_mark_dirty(pixels.get());
    return std::make_shared<Image>(pixels);
}

class Drawn : public Object {
  public:
    Drawn(Group& parent, ImageRef image, const SDL_Rect& at) : Object(parent), image(std::move(image)) {
        place({double(at.x), double(at.y), double(at.w), double(at.h)});
    }
    void draw(Painter& painter, const Affine& toStage, double alpha) override {
        painter.image(image, toStage, width, height, alpha);
    }

  private:
    ImageRef image;
};

// A background, six lights and the HUD in a window `scale` times the usual size.
struct Screen {
    // The order counts: pixels are sized by scale and the stage gets the folder's path. The groups
    // own what lamps points to.
    const double scale;
    const Folder folder;
    Stage stage{{.assets = "assets", .documents = folder.documents, .silent = true, .seed = 1}};
    Pixels pixels = makePixels(int(width * scale), int(height* scale), true);
    Painter painter;
    std::vector<Drawn*> lamps;

    explicit Screen(double scale = 1) : scale(scale) {
        show(*stage.root);
        for (const auto& at : icons) add(*stage.root, at);
    }
    // The picture has the size at which it is shown, so that no scaling is measured: at 1.5, a
    // light of 640 by 500 is made 960 by 750.
    Drawn& add(Group& group, const SDL_Rect& at, bool opaque = false) {
        return group.add<Drawn>(glow(int(at.w * scale), int(at.h * scale), opaque), at);
    }
    // Called a second time for another group, this adds six more lamps, and flicker() then moves
    // all twelve.
    void show(Group& group) {
        add(group, {0, 0, width, height}, true);
        for (const auto& at : lights) lamps.push_back(&add(group, at));
    }
    // Lamps run through ten levels from .5 to .86, each one level ahead of the one before. In
    // frame 3 the first has .62 and the second .66, so each frame has all of them to draw again.
    void flicker(int frame) {
        for (std::size_t i = 0; i < lamps.size(); ++i) lamps[i]->alpha = .5 + .04 * double((frame + i) % 10);
    }
    void paint() {
        benchmark::DoNotOptimize(painter.paint(*stage.root, Affine::scale(scale, scale), pixels));
    }
};

// The same screen with nothing between the program and SDL.
double bareFrame() {
    // A plain surface in memory takes the place of a window, so the figure does not depend on a
    // display.
    SDL_Surface* surface = SDL_CreateRGBSurfaceWithFormat(0, width, height, 32, SDL_PIXELFORMAT_RGB888);
    SDL_Renderer* renderer = SDL_CreateSoftwareRenderer(surface);
    const auto texture = [&](const SDL_Rect& at, bool opaque) {
        const Pixels pixels = glow(at.w, at.h, opaque)->pixels();
        const auto format = opaque ? SDL_PIXELFORMAT_RGB888 : SDL_PIXELFORMAT_ARGB8888;
        SDL_Texture* made = SDL_CreateTexture(renderer, format, SDL_TEXTUREACCESS_STATIC, at.w, at.h);
        SDL_UpdateTexture(made, nullptr, cairo_image_surface_get_data(pixels.get()),
                          cairo_image_surface_get_stride(pixels.get()));
        SDL_SetTextureBlendMode(made, opaque ? SDL_BLENDMODE_NONE : SDL_BLENDMODE_BLEND);
        return made;
    };
    SDL_Texture* background = texture({0, 0, width, height}, true);
    std::vector<SDL_Texture*> lamps, buttons;
    for (const auto& at : lights) lamps.push_back(texture(at, false));
    for (const auto& at : icons) buttons.push_back(texture(at, false));
    constexpr int frames = 40;
    // Pictures and textures are made before the clock starts; only drawing counts.
    const double spent = milliseconds([&] {
        for (int frame = 0; frame < frames; ++frame) {
            SDL_RenderCopy(renderer, background, nullptr, nullptr);
            for (std::size_t i = 0; i < lamps.size(); ++i) {
                // 128 to 218 of 255 is about the .5 to .86 of flicker(), in the same ten levels.
                SDL_SetTextureAlphaMod(lamps[i], Uint8(128 + 10 * ((frame + i) % 10)));
                SDL_RenderCopy(renderer, lamps[i], nullptr, &lights[i]);
            }
            for (std::size_t i = 0; i < buttons.size(); ++i)
                SDL_RenderCopy(renderer, buttons[i], nullptr, &icons[i]);
            // SDL may gather drawing calls and carry them out later; this makes it do so within
            // the measured time.
            SDL_RenderPresent(renderer);
        }
    });
    // Takes its textures with it, so they are not destroyed one by one. The surface goes after it,
    // as the renderer draws into it.
    SDL_DestroyRenderer(renderer);
    SDL_FreeSurface(surface);
    return spent / frames;
}

void typicalFrame(benchmark::State& state) {
    Screen screen;
    int frame = 0;
    double spent = 0;
    for (auto _ : state) spent += milliseconds([&] { screen.flicker(frame++), screen.paint(); });
    // The mean of a frame divided by the mean of a bare one: 12 ms against 10 would give 1.2 and
    // miss the goal.
    state.counters["of_bare_SDL"] = spent / frame / bareFrame();
    state.SetLabel("goal: 1.15 of bare SDL, 33 ms");
}

// Two screens, one fading in over the other, their lights flickering on.
void crossFade(benchmark::State& state) {
    // The argument is the width of the window: 1920 gives a scale of 1.5.
    Screen screen(double(state.range(0)) / width);
    auto& next = screen.stage.root->add<Group>();
    screen.show(next);
    int frame = 0;
    for (auto _ : state) {
        // Climbs from .02 to .89 in thirty frames and starts again. It never reaches 1, so the
        // screen below stays in sight.
        next.alpha = .02 + .03 * (frame % 30);
        screen.flicker(frame++);
        screen.paint();
    }
    state.SetLabel("goal: 33 ms");
}

void unchangedFrame(benchmark::State& state) {
    Screen screen;
    // Nothing moves between two paints, so after the first this is the cost of finding that out.
    for (auto _ : state) screen.paint();
    state.SetLabel("goal: next to nothing");
}

// The longest of the frames during which a new picture is read, scaled to the window and shown.
void firstShowing(benchmark::State& state) {
    Screen screen;
    const std::string file = screen.folder / "picture.png";
    savePicture(screen.stage, file, width, height);
    const double scale = double(state.range(0)) / width;
    const Pixels pixels = makePixels(int(width * scale), int(height * scale), true);
    Painter painter;
    int copy = 0;
    for (auto _ : state) {
        // A new name in each round, so that a picture read earlier cannot stand in for this one.
        const std::string next = screen.folder / ("copy" + std::to_string(copy++) + ".png");
        fs::copy_file(file, next);
        screen.stage.root->clear();
        // Brings painter and pixels to an empty stage before the measured frames begin.
        painter.paint(*screen.stage.root, {}, pixels);
        double longest = 0;
        const auto frame = [&] {
            const auto paint = [&] {
                painter.paint(*screen.stage.root, Affine::scale(scale, scale), pixels);
            };
            longest = std::max(longest, milliseconds(paint));
        };
        screen.stage.root->add<Picture>(next, Box{0, 0, width, height});
        // The first frame meets the picture before it has been read, the second after finish().
        // Both are timed and the longer one counts, while the wait between them does not.
        frame();
        screen.stage.images->finish();
        frame();
        state.SetIterationTime(longest / 1000);
    }
    state.SetLabel("goal: 4 ms");
}

// The real game, with a saved game of its own.
struct Played {
    // Comes before the game, which is given its path.
    const Folder folder;
    app::Application game{{.documents = folder.documents, .silent = true, .seed = 1}};

    Played() { game.newGame(); }
};

// The turn in which the game remembers something. The disk works in the background.
void savedTurn(benchmark::State& state) {
    Played played;
    auto& game = played.game;
    bool found = false;
    for (auto _ : state) {
        // Gets the write of the last round out of the way, so that it does not weigh on this one.
        game.data().finish();
        // Turns between yes and no, for setting the same value again would be no change to save.
        game.data().set("pipe1", (found = !found) ? "yes" : "no");
        // The library wants seconds, hence the division by 1000 here and in the other
        // measurements.
        state.SetIterationTime(milliseconds([&] { game.stage.step(Time{1000 / 60.}); }) / 1000);
    }
    state.SetLabel("goal: 4 ms");
}

// The real game on one of its screens. As in a real window, what is wider than the art is painted at its size
// and enlarged.
struct PlayedScreen : Played {
    // A window 3840 wide gets pixels of 1920 by 1200 and enlarged of 3840 by 2400. Up to 1920,
    // enlarged stays null and the second step is left out.
    const Pixels pixels, enlarged;
    Painter painter;

    explicit PlayedScreen(int screen, int windowWidth = width)
        : pixels(makePixels(std::min(windowWidth, 1920), std::min(windowWidth, 1920) * height / width, true)),
          enlarged(windowWidth > 1920 ? makePixels(windowWidth, windowWidth * height / width, true)
                                      : nullptr) {
        for (const char* first : {"startup", "starting"})
            game.data().set(pendrel::SaveKey::known(first), "no");
        game.data().set("scene", std::to_string(screen));
        game.stage.goTo("screenview");
        for (int i = 0; i < 3; ++i) game.stage.step(10s);  // it fades in
        // A frame asks for pictures and finish() has them ready, so the next frame can show them
        // and ask for more.
        for (int i = 0; i < 3; ++i)
            frame(), game.stage.images->finish();  // the very first frame is a long one
    }
    // One turn as in the window's loop, a step and then the painting, without the copy to SDL's
    // surface.
    void frame() {
        const double scale = sizeOf(pixels).x / game.stage.width();
        game.stage.step(Time{1000 / 60.});
        const auto changed = painter.paint(*game.stage.root, Affine::scale(scale, scale), pixels);
        if (enlarged) enlarge(pixels, changed, enlarged);
    }
};

// The longest frame on the way to another screen and back.
void changeOfScreens(benchmark::State& state) {
    const bool wide = state.range(1) > 1920;
    PlayedScreen played(5, int(state.range(1)));
    for (auto _ : state) {
        double longest = 0;
        // Goes there and back to 5, so that all rounds start from the same screen.
        for (const int next : {int(state.range(0)), 5}) {
            played.game.game()->change(next);
            for (int frame = 0; frame < 40; ++frame) {
                longest = std::max(longest, milliseconds([&] { played.frame(); }));
                // Left out of the measured time: the figure is about painting and building a
                // screen, not about waiting for its pictures.
                played.game.stage.images->finish();
            }
        }
        state.SetIterationTime(longest / 1000);
    }
    state.SetLabel(wide ? "goal: 33 ms" : "goal: 16 ms");
}

// From the tap on an exit until all pictures of the next screen are there.
void loading(benchmark::State& state) {
    // The walk ends on 5, where it also began, so it can be repeated.
    constexpr int screens[] = {9, 46, 316, 385, 13, 309, 389, 179, 5};
    PlayedScreen played(5, int(state.range(0)));
    for (auto _ : state) {
        double spent = 0;
        for (const int next : screens) {
            const double before = processorTime();
            played.game.game()->change(next);
            // Three rounds, because pictures may be asked for only after others have arrived.
            for (int frame = 0; frame < 3; ++frame) played.frame(), played.game.stage.images->finish();
            spent += processorTime() - before;
            // Lets the change of screens run to its end outside the count, so that the next one
            // starts from rest.
            for (int frame = 0; frame < 40; ++frame) played.frame();
        }
        state.SetIterationTime(spent / std::size(screens) / 1000);
    }
    // The highest use since the process began, given in kilobytes on Linux. Benchmarks that ran
    // before are therefore part of it.
    rusage used{};
    getrusage(RUSAGE_SELF, &used);
    state.counters["MB_at_most"] = double(used.ru_maxrss) / 1024;
    state.SetLabel("processor time of one screen; goal: 100 ms, 400 MB");
}

// What the game holds after a walk over a hundred screens. It comes first: others leave memory behind.
void hundredScreens(benchmark::State& state) {
    PlayedScreen played(5, 1920);
    for (auto _ : state)
        for (int screen = 1, walked = 0; walked < 100; screen = screen % 393 + 4) {
            // A number without a screen is passed over and does not count towards the hundred. The
            // numbers rise by four and come back shifted: 1, 5, 9 up to 393, then 4, 8 up to 396,
            // then 7.
            if (!game::builderOf(screen)) continue;
            played.game.game()->change(screen);
            for (int frame = 0; frame < 40; ++frame) {
                played.frame();
                if (frame < 3) played.game.stage.images->finish();
            }
            ++walked;
        }
    // The second number in the file is the memory held right now, in pages, not the highest so
    // far.
    long pages = 0, resident = 0;
    std::ifstream("/proc/self/statm") >> pages >> resident;
    state.counters["MB"] = double(resident * sysconf(_SC_PAGESIZE)) / (1 << 20);
    state.SetLabel("goal: 250 MB");
}

// Lamps and fires while nobody does anything.
void restingScreen(benchmark::State& state) {
    PlayedScreen played(int(state.range(0)));
    // Two seconds of the game, for fades to end and pictures to arrive before anything is counted.
    for (int frame = 0; frame < 120; ++frame) played.frame(), played.game.stage.images->finish();
    std::this_thread::sleep_for(1s);  // meanwhile the game's sounds are made ready in the background
    for (auto _ : state) {
        const double before = processorTime();
        // One second of the game, run as fast as it goes. The goal of 50 ms thus means a twentieth
        // of one processor.
        for (int frame = 0; frame < 60; ++frame) played.frame();
        state.SetIterationTime((processorTime() - before) / 1000);
    }
    state.SetLabel("processor time in one second; goal: 50 ms");
}

// The longest that a sound's first play keeps a frame.
void firstPlay(benchmark::State& state) {
    const Folder folder;
    const Settings settings{.assets = "assets", .documents = folder.documents};
    double longest = 0;
    for (auto _ : state) {
        // A new stage in each round, so that the sounds prepared for the last one are not at hand.
        // It is not silent, unlike those of the other benchmarks.
        Stage stage(settings);
        const char* names[] = {"trunk_open", "spark_01", "DoorOpen3", "PickUpBag", "OutdoorAmbience"};
        for (const char* name : names) stage.sound->prepare("sounds/" + std::string(name));
        std::this_thread::sleep_for(100ms);  // as the game prepares its sounds when it is entered
        for (const char* name : names) {
            // Only the call to play() is timed; preparing, the pause and the step lie outside.
            longest = std::max(longest,
                               milliseconds([&] { stage.sound->play("sounds/" + std::string(name), {}); }));
            stage.step(10s);
        }
        state.SetIterationTime(longest / 1000);
    }
    state.SetLabel("goal: 4 ms");
}

void quietClock(benchmark::State& state) {
    Screen screen;
    int frame = 0;
    screen.stage.root->every(70ms, [&] { screen.flicker(frame++); });
    double spent = 0, passed = 0;
    for (auto _ : state) {
        spent += milliseconds([&] {
            // Sixty steps of a sixtieth are the 1000 ms added below. If they take 5 ms, the clock
            // runs 200 times as fast as real time. Nothing is painted.
            for (int i = 0; i < 60; ++i) screen.stage.step(Time{1000 / 60.});
        });
        passed += 1000;
    }
    state.counters["times_real_time"] = passed / spent;
    state.SetLabel("goal: 200 times real time");
}

// Gives back the processor time that it takes in one second after the first.
double openWindow(Time stays) {
    Screen screen;
    screen.stage.root->add<Text>("Corvale", TextStyle{});
    // Declared after the screen and so destroyed before it, as its destructor still needs the
    // stage.
    Window window(screen.stage, "Corvale", false);
    double before = 0, after = 0;
    // Counting starts after a second, which keeps the opening of the window out of the figure.
    screen.stage.root->after(1s, [&] { before = processorTime(); });
    screen.stage.root->after(stays, [&] {
        after = processorTime();
        window.quit();
    });
    window.run();
    // A stay of 4 s leaves three counted seconds, so the difference is divided by 3. A stay of
    // less than a second gives no usable figure and serves just to open the window.
    return (after - before) / (stays / 1s - 1);
}

void startToFirstFrame(benchmark::State& state) {
    // Starts this same program again as a new process, so that loading it and starting SDL are
    // measured too.
    const std::string command = fs::read_symlink("/proc/self/exe").string() + " --first-frame";
    for (auto _ : state)
        if (std::system(command.c_str()) != 0) return state.SkipWithError("the window did not open");
    state.SetLabel("goal: 300 ms");
}

// The try covers the whole function: without a display the window's constructor throws, and this
// benchmark is skipped while the rest can go on.
void idleWindow(benchmark::State& state) try {
    for (auto _ : state) state.SetIterationTime(openWindow(4s) / 1000);
    state.SetLabel("processor time in one second; goal: next to nothing");
} catch (const std::exception& error) { state.SkipWithError(error.what()); }

BENCHMARK(hundredScreens)->Unit(benchmark::kSecond)->Iterations(1);
// Real time is what passes on the clock; manual time is what a benchmark reports itself through
// SetIterationTime(). Without either, the library judges by processor time.
BENCHMARK(typicalFrame)->Unit(benchmark::kMillisecond)->UseRealTime();
BENCHMARK(crossFade)->Arg(1280)->Arg(1920)->Unit(benchmark::kMillisecond)->UseRealTime();
BENCHMARK(unchangedFrame)->Unit(benchmark::kMillisecond);
// The rounds are fixed because preparing takes far longer than what is measured, and the library
// would otherwise repeat until enough measured time had come together.
BENCHMARK(firstShowing)->Arg(1280)->Arg(1920)->Unit(benchmark::kMillisecond)->UseManualTime()->Iterations(10);
BENCHMARK(savedTurn)->Unit(benchmark::kMillisecond)->UseManualTime()->Iterations(50);
// Lamps, discs that lie turned, tiles that were turned, and the Artifact's light.
BENCHMARK(changeOfScreens)
    ->ArgsProduct({{9, 46, 316, 385}, {width, 1920, 3 * width}})
    ->Unit(benchmark::kMillisecond)
    ->UseManualTime()
    ->Iterations(5);
BENCHMARK(loading)->Arg(width)->Arg(1920)->Unit(benchmark::kMillisecond)->UseManualTime()->Iterations(3);
// Six lamps, firelight on cards that lie turned, the Artifact's light, and a large fire.
BENCHMARK(restingScreen)
    ->Arg(13)
    ->Arg(309)
    ->Arg(385)
    ->Arg(389)
    ->Unit(benchmark::kMillisecond)
    ->UseManualTime()
    ->Iterations(5);
BENCHMARK(firstPlay)->Unit(benchmark::kMillisecond)->UseManualTime()->Iterations(5);
BENCHMARK(quietClock)->Unit(benchmark::kMillisecond);
BENCHMARK(startToFirstFrame)->Unit(benchmark::kMillisecond)->UseRealTime()->Iterations(5);
BENCHMARK(idleWindow)->Unit(benchmark::kMillisecond)->UseManualTime()->Iterations(1);

}  // namespace

int main(int count, char** arguments) {
    // Comes before the library sees the arguments. quit() is called from within a step and draw()
    // follows in the same round, so a frame is drawn before the process ends.
    if (count == 2 && std::string(arguments[1]) == "--first-frame") return openWindow(Time{1}), 0;
    benchmark::Initialize(&count, arguments);
    benchmark::RunSpecifiedBenchmarks();
}
