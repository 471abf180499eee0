// Corvale.
#include <algorithm>
#include <charconv>
#include <iostream>
#include <stdexcept>

#include "app/application.h"
#include "app/keys.h"
#include "framework/cursor.h"
#include "stage/device.h"
#include "stage/only_copy.h"
#include "stage/window.h"

using namespace std::chrono_literals;

constexpr auto usage = R"(corvale [OPTION...]
  --windowed         in a window and not over the whole screen
  --window WxH       in a window of this size
  --platform NAME    as on ios, android, macos, win32, tvos or linux; F12 then keeps a picture of the game
  --language CODE    for a device in this language, such as fr_FR
  --help             prints this

F11 or Alt+Return changes between the window and the whole screen.
)";
// The value of --platform must equal one of these, small letters included.
constexpr std::string_view platforms[] = {"ios", "android", "macos", "win32", "tvos", "linux"};

namespace {
struct Options {
    stage::Settings settings{.game = "corvale"};
    bool fullScreen = true, help = false;
};
}  // namespace

// Takes "1280x800" apart: the first number has to stop at the x, and the second has to use up the
// text, so "1280x800px" is refused.
static void readSize(std::string_view text, stage::Settings& settings) {
    int width = 0, height = 0;
    const char* end = text.data() + text.size();
    const auto first = std::from_chars(text.data(), end, width);
    // The test against the end comes before the look at the x, as an empty text has no character
    // to read. Where no number can be read, or one too large for an int, the 0 from above stays
    // and fails the lower limit of 100.
    if (first.ptr == end || *first.ptr != 'x' || std::from_chars(first.ptr + 1, end, height).ptr != end ||
        width < 100 || height < 100 || width > 16384 || height > 16384)
        throw std::invalid_argument("a window's size reads like 1280x800");
    settings.windowWidth = width, settings.windowHeight = height;
}

static Options read(int count, char** arguments) {
    Options options;
    for (int i = 1; i < count; ++i) {
        const std::string option = arguments[i];
        // Moves the loop's own counter on, so that the value is not read as an option next. As the
        // last argument, "--window" finds no value and throws.
        const auto value = [&]() -> std::string {
            if (++i == count) throw std::invalid_argument(option + " needs a value");
            return arguments[i];
        };
        if (option == "--windowed") {
            options.fullScreen = false;
        } else if (option == "--window") {
            readSize(value(), options.settings);
            options.fullScreen = false;
        } else if (option == "--platform") {
            options.settings.platform = value();
            // Checked here, before anything is built with it.
            if (std::ranges::count(platforms, options.settings.platform) == 0)
                throw std::invalid_argument("there is no platform " + options.settings.platform);
        } else if (option == "--language") {
            options.settings.language = value();
        } else if (option == "--help") {
            options.help = true;
        } else {
            throw std::invalid_argument("there is no option " + option);
        }
    }
    return options;
}

// A full screen takes the whole screen again a moment after each change of its size.
static void keepFullScreen(app::Application& app, stage::Window& window) {
    const auto pause = app.pendrel.system.isOSX() ? 300ms : 200ms;
    app.stage.onSystem([&app, &window, pause](const std::string& event) {
        // Asks again when the pause is over: if the player has gone back to a window by then, it
        // stays a window.
        if (event == "resize" && window.isFullScreen())
            app.pendrel.after(pause, [&window] { window.setFullScreen(window.isFullScreen()); });
    });
}

// Some machines keep their own pointer.
static void showHand(app::Application& app) {
    const auto& system = app.pendrel.system;
    const bool isNewMac = system.isOSX() && app.stage.device->architecture().starts_with("arm");
    auto* cursor = app.pendrel.find<pendrel::Cursor>();
    // There is no cursor system unless it was asked for or needed when the core was built.
    if (!cursor || isNewMac || system.isSimulator()) return;
    // Very wide windows get the picture of double size, so that the hand does not look tiny there.
    const bool isLarge = app.stage.windowSize().x > 3500;
    cursor->add("hand", {isLarge ? "UI/misc_ui/mouse_cursor2x" : "UI/misc_ui/mouse_cursor"});
    cursor->set("hand");
}

static void play(const Options& options) {
    // Comes before the application, so that a second copy leaves without opening a stage or
    // loading the save. A device made just for this line tells the folder. Being declared first,
    // the copy is also given up last, after the application has ended.
    stage::OnlyCopy copy(stage::Device(options.settings).documents());
    if (!copy.isFirst()) {
        std::cout << "Corvale is running already, and comes to the front." << std::endl;
        return;
    }
    app::Application app(options.settings);
    std::cout << app.pendrel.system.getPlatform() << std::endl;
    stage::Window window(app.stage, "Corvale", options.fullScreen);
    // Other platforms get neither the full-screen repair nor a hand.
    if (app.pendrel.system.isDesktop()) {
        keepFullScreen(app, window);
        showHand(app);
    }
    app::handleKeys(app, [&window] { window.setFullScreen(!window.isFullScreen()); });
    // A second copy ends at once in the branch above; this first one asks whether it was called
    // and brings its window forward.
    window.comeForwardWhen([&copy] { return copy.isCalled(); });
    app.start();
    window.run();
}

// Returns 0 after a game, after the help and when another copy runs already, 2 for a wrong option
// and 1 for any other failure. The handler for invalid_argument has to stand first, because the
// general one would catch it as well.
int main(int count, char** arguments) {
    try {
        const Options options = read(count, arguments);
        // The cast to void gives both branches the same type, as play() returns nothing.
        options.help ? void(std::cout << usage) : play(options);
        return 0;
    } catch (const std::invalid_argument& wrong) {
        std::cerr << wrong.what() << "\n\n" << usage;
        return 2;
    } catch (const std::exception& failure) {
        std::cerr << failure.what() << std::endl;
        return 1;
    }
}
