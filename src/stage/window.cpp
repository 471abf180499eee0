/*
 * Shows a stage in an SDL window, feeds it input and real time, and copies what the painter
 * changed to the window's surface. The loop waits for events until the next frame is due, turns
 * them into calls on the stage, then steps the stage and draws it. Resizing, exposure and a moved
 * picture all set pixels to null, and the next draw() then makes them anew and sends the whole
 * surface. The stage holds a callback into the window and the destructor writes to the stage, so
 * the stage must outlive the window.
 */
#include "stage/window.h"

#include <SDL.h>
#include <SDL_image.h>
#include <SDL_syswm.h>
#include <cairo.h>

#include <algorithm>
#include <chrono>
#include <map>
#include <stdexcept>

#include "stage/canvas.h"
#include "stage/device.h"
#include "stage/images.h"
#include "stage/keys.h"
#include "stage/painter.h"
#include "stage/sound.h"

namespace stage {

constexpr int frameLength = 16;  // in milliseconds
// A machine or a program that stood still for longer goes on where it was.
constexpr auto longestFrame = std::chrono::milliseconds(500);
// Wider windows show a picture of this width enlarged: no art is finer, and it keeps them quick.
constexpr int widestPicture = 1920;
// Smaller than this, nobody can read the remarks.
constexpr int leastWidth = 640, leastHeight = 400;

// A window and its frame fit the screen that it opens on.
static Point fitted(Point window) {
    SDL_Rect screen;
    if (SDL_GetDisplayUsableBounds(0, &screen) != 0) return window;
    // The 1 among the factors means that a window is shrunk but never enlarged, and one factor for
    // both sides keeps its shape. A window of 1280 by 800 on a usable 1366 by 728 gets min(1,
    // 1.046, .846) and becomes about 1083 by 677.
    return window * std::min({1., .98 * screen.w / window.x, .93 * screen.h / window.y});
}

// Where no window manager runs, nobody else lays the window over the whole screen.
static void coverScreen(SDL_Window* window) {
    SDL_SysWMinfo system;
    // SDL refuses to fill in the rest unless it finds here the version that the program was built
    // with.
    SDL_VERSION(&system.version);
    if (!SDL_GetWindowWMInfo(window, &system) || system.subsystem != SDL_SYSWM_X11) return;
    Display* display = system.info.x11.display;
    SDL_Rect screen;
    // A window manager owns the selection WM_S0 while it looks after screen 0, so no owner means
    // that none is there.
    if (!XGetSelectionOwner(display, XInternAtom(display, "WM_S0", false)) &&
        SDL_GetDisplayBounds(SDL_GetWindowDisplayIndex(window), &screen) == 0)
        XMoveResizeWindow(display, system.info.x11.window, screen.x, screen.y, unsigned(screen.w),
                          unsigned(screen.h));
}

// What lasts from one frame to the next. The window and the cursor are plain SDL handles, which
// ~Window() gives back.
struct Window::Screen {
    Stage& stage;
    SDL_Window* window = nullptr;
    SDL_Cursor* cursor = nullptr;
    Painter painter;
    // The painter draws into pixels; enlarged stays null unless the picture is wider than
    // widestPicture. A null pixels asks draw() to start afresh.
    Pixels pixels, enlarged;
    Box place;  // for which they were made
    // From SDL's ids to the small numbers that the stage knows fingers by. An entry lasts from the
    // touch until the finger is lifted.
    std::map<SDL_FingerID, int> fingers;
    // strokeStart is in units of the stage, windowed is the size to which a full screen goes back.
    Point strokeStart, windowed;
    bool open = true, asleep = false, full = false;

    void handle(const SDL_Event& event);
    void handleWindow(const SDL_WindowEvent& event);
    void handleFinger(const SDL_TouchFingerEvent& event);
    void handleStroke(const SDL_TouchFingerEvent& event);
    void sleep(bool now);
    void setCursor(const std::string& picture, Point hotSpot);
    void comeForward();
    void setFull(bool now);
    void fit();
    void draw();
};

Window::Window(Stage& stage, const std::string& title, bool fullScreen) : screen(new Screen{stage}) {
    // A touch is a touch and the mouse is the mouse: neither pretends to be the other.
    SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");
    SDL_SetHint(SDL_HINT_MOUSE_TOUCH_EVENTS, "0");
    if (SDL_InitSubSystem(SDL_INIT_VIDEO) != 0)
        throw std::runtime_error(title + " needs a display: " + SDL_GetError());
    const std::string driver = SDL_GetCurrentVideoDriver();
    // SDL's last resort, which nobody sees.
    if (driver == "offscreen" && !SDL_getenv("SDL_VIDEODRIVER"))
        throw std::runtime_error(title + " needs a display, and finds none");
    // These take the changed parts as they are; a detour over a graphics driver would send all of it each
    // time. Only a screen of 30 bits needs that, for SDL does not know its colours, or mistakes them.
    SDL_DisplayMode mode{};
    // Should this fail, mode keeps its zeros, and both decisions below that rest on it are left
    // out.
    SDL_GetDesktopDisplayMode(0, &mode);
    const int bits = SDL_BITSPERPIXEL(mode.format);  // for 30 it says 0 or 32
    // The driver is known only after the video system has started, and the hint must be there
    // before draw() first asks for a surface. A screen of 24 bits passes; one of 30, told as 0 or
    // 32, fails one of the two limits and keeps SDL's own choice.
    if ((driver == "x11" || driver == "windows") && bits > 0 && bits <= 24)
        SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0");
    const unsigned flags =
        SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI | (fullScreen ? SDL_WINDOW_FULLSCREEN_DESKTOP : 0);
    // For a full screen the fitted size is then cut to the screen's shape: 1280 by 800 on a screen
    // of 1920 by 1080 gives min(.667, .741), hence 1280 by 720.
    Point size = fitted(stage.windowSize());
    // A game keeps its shape while one plays. So has the window that a full screen becomes.
    if (fullScreen && mode.w > 0) size = Point(mode.w, mode.h) * std::min(size.x / mode.w, size.y / mode.h);
    screen->full = fullScreen;
    screen->window = SDL_CreateWindow(title.c_str(), SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED,
                                      int(size.x), int(size.y), flags);
    if (!screen->window) throw std::runtime_error(SDL_GetError());
    openControllers();
    // This holds on to the window, so the destructor has to empty it before the screen goes.
    stage.setCursor = [this](const std::string& picture, Point hotSpot) {
        screen->setCursor(picture, hotSpot);
    };
    stage.showCursor = [](bool seen) { SDL_ShowCursor(seen ? SDL_ENABLE : SDL_DISABLE); };
    SDL_SetWindowMinimumSize(screen->window, leastWidth, leastHeight);
    if (fullScreen) coverScreen(screen->window);
    // A window that starts full has no earlier size, so setFull(false) finds this one.
    screen->windowed = size;
    // Asks SDL for the size that the window really got, which may differ from the one wanted.
    screen->fit();
}

// The callbacks go first, then the cursor and the window while the video system still runs. SDL
// counts the starts of a subsystem, so others who started it too keep it.
Window::~Window() {
    screen->stage.setCursor = {}, screen->stage.showCursor = {};
    SDL_FreeCursor(screen->cursor);
    SDL_DestroyWindow(screen->window);
    SDL_QuitSubSystem(SDL_INIT_VIDEO | SDL_INIT_GAMECONTROLLER);
}

void Window::run() {
    using RealTime = std::chrono::steady_clock;
    auto last = RealTime::now();
    while (screen->open && !screen->stage.isOver()) {
        SDL_Event event;
        const auto spent =
            std::chrono::duration_cast<std::chrono::milliseconds>(RealTime::now() - last).count();
        // After 5 ms of work this waits up to 11 more; after 30 ms it still waits 1, never a
        // negative time. The first event ends the wait, and the inner loop then empties the queue
        // before any time passes on the stage.
        if (SDL_WaitEventTimeout(&event, std::max(1, frameLength - int(spent)))) do
                screen->handle(event);
            while (SDL_PollEvent(&event));
        // Asked while asleep too, or a minimised window could not be called back.
        if (isCalled()) screen->comeForward();
        const auto now = RealTime::now();
        // An event came before the frame was due. As last stays, the time so far counts towards
        // the next step.
        if (now - last < std::chrono::milliseconds(frameLength)) continue;
        if (!screen->asleep) {
            // Time stands still until what comes into sight is whole.
            if (!screen->painter.isWaiting()) screen->stage.step(std::min<Time>(now - last, longestFrame));
            screen->draw();
        }
        // Moves on also when asleep or when the painter waits: that time is skipped, not made up
        // for in one great step.
        last = now;
    }
    screen->stage.system("exit");
}

// The round under way still runs to its end, so the stage may call this from within its own step.
void Window::quit() { screen->open = false; }

void Window::setFullScreen(bool full) { screen->setFull(full); }
bool Window::isFullScreen() const { return screen->full; }

// An empty name, a file that cannot be read and a cursor that SDL cannot make all lead to the
// default cursor. That one belongs to SDL and is therefore not kept in cursor, which becomes null.
void Window::Screen::setCursor(const std::string& picture, Point hotSpot) {
    SDL_Surface* surface = picture.empty() ? nullptr : IMG_Load(stage.images->file(picture).c_str());
    SDL_Cursor* made = surface ? SDL_CreateColorCursor(surface, int(hotSpot.x), int(hotSpot.y)) : nullptr;
    SDL_FreeSurface(surface);
    // The new cursor is in use before the old one is freed, so none is freed while it is shown.
    SDL_SetCursor(made ? made : SDL_GetDefaultCursor());
    SDL_FreeCursor(std::exchange(cursor, made));
}

void Window::Screen::handle(const SDL_Event& event) {
    // All mouse events take their position from here, so onPointer hears of them before press,
    // release, drag, hover or wheel do. It is told of three buttons, while press and release
    // follow the left one alone.
    const auto mouse = [&](int x, int y) {
        // Takes back what a finger has set: from here on the device decides again.
        stage.fingers = stage.device->hasFingers();
        const Point at = stage.fromWindow({double(x), double(y)});
        const auto down = [buttons = SDL_GetMouseState(nullptr, nullptr)](int button) {
            return bool(buttons & SDL_BUTTON(button));
        };
        if (stage.onPointer)
            stage.onPointer({at, down(SDL_BUTTON_LEFT), down(SDL_BUTTON_RIGHT), down(SDL_BUTTON_MIDDLE)});
        return at;
    };
    switch (event.type) {
        case SDL_QUIT: open = false; break;
        case SDL_WINDOWEVENT: handleWindow(event.window); break;
        case SDL_APP_WILLENTERBACKGROUND: sleep(true); break;
        case SDL_APP_DIDENTERFOREGROUND: sleep(false); break;
        case SDL_MOUSEBUTTONDOWN:
            if (const Point at = mouse(event.button.x, event.button.y);
                event.button.button == SDL_BUTTON_LEFT)
                stage.press(at);
            break;
        case SDL_MOUSEBUTTONUP:
            if (const Point at = mouse(event.button.x, event.button.y);
                event.button.button == SDL_BUTTON_LEFT)
                stage.release(at);
            break;
        case SDL_MOUSEMOTION: {
            SDL_ShowCursor(SDL_ENABLE);  // films hide it
            const Point at = mouse(event.motion.x, event.motion.y);
            event.motion.state& SDL_BUTTON_LMASK ? stage.drag(at) : stage.hover(at);
            break;
        }
        case SDL_MOUSEWHEEL:
            stage.wheel(mouse(event.wheel.mouseX, event.wheel.mouseY), event.wheel.preciseY);
            break;
        case SDL_FINGERDOWN:
        case SDL_FINGERMOTION:
        case SDL_FINGERUP: handleFinger(event.tfinger); break;
        default: tellKeys(stage, event); break;
    }
}

// For pads that report movement but no place on the screen. Positions come as fractions, so a
// stroke from .25 to .75 across is half the stage's width.
void Window::Screen::handleStroke(const SDL_TouchFingerEvent& event) {
    const Point at{event.x * stage.width(), event.y * stage.height()};
    if (event.type == SDL_FINGERDOWN) strokeStart = at;
    if (event.type == SDL_FINGERUP && stage.onStroke) stage.onStroke(at - strokeStart);
}

void Window::Screen::handleFinger(const SDL_TouchFingerEvent& event) {
    const auto device = SDL_GetTouchDeviceType(event.touchId);
    if (device == SDL_TOUCH_DEVICE_INDIRECT_RELATIVE) return handleStroke(event);
    if (device == SDL_TOUCH_DEVICE_INDIRECT_ABSOLUTE) return;  // a laptop's pad, which moves the mouse
    stage.fingers = true;
    const Point size = stage.windowSize(), at = stage.fromWindow({event.x * size.x, event.y * size.y});
    if (event.type == SDL_FINGERDOWN) {
        // The lowest free number is taken: with 1 and 3 down, the next finger is 2.
        int number = 1;  // 0 is the mouse
        while (std::ranges::any_of(fingers, [&](const auto& f) { return f.second == number; })) ++number;
        fingers[event.fingerId] = number;
        stage.press(at, number);
    } else if (const auto finger = fingers.find(event.fingerId); finger != fingers.end()) {
        // Motion leaves here, so what follows is the lift, which frees the number for another
        // finger.
        if (event.type == SDL_FINGERMOTION) return stage.drag(at, finger->second);
        stage.release(at, finger->second);
        fingers.erase(finger);
    }
}

void Window::Screen::handleWindow(const SDL_WindowEvent& event) {
    switch (event.event) {
        case SDL_WINDOWEVENT_SIZE_CHANGED:
            // The stage has its new size before it hears of the change, so whoever answers can
            // already lay things out by it.
            fit();
            stage.system("resize");
            break;
        // Later frames send only what changed, which would leave the uncovered parts as they were.
        case SDL_WINDOWEVENT_EXPOSED: pixels = nullptr; break;
        // Another window may get the end of a drag: this one would hold it for ever.
        case SDL_WINDOWEVENT_FOCUS_LOST: stage.cancelTouches(); break;
        case SDL_WINDOWEVENT_MINIMIZED: sleep(true); break;
        case SDL_WINDOWEVENT_RESTORED: sleep(false); break;
        default: break;
    }
}

void Window::Screen::sleep(bool now) {
    // Going to the background and being minimised can both report the same sleep. The second
    // report must not pause the sound or tell the stage again.
    if (std::exchange(asleep, now) == now) return;
    if (now) stage.cancelTouches();
    now ? stage.sound->pauseAll() : stage.sound->resumeAll();
    stage.system(now ? "suspend" : "resume");
}

void Window::Screen::setFull(bool now) {
    // When it is full already, the size at hand is the screen's and must not replace the one to
    // return to.
    if (!full) windowed = stage.windowSize();
    full = now;
    SDL_SetWindowFullscreen(window, full ? SDL_WINDOW_FULLSCREEN_DESKTOP : 0);
    if (full) return coverScreen(window);
    int width = 0, height = 0;
    SDL_GetWindowSize(window, &width, &height);
    // The stage still has the full size here, for fit() waits until the loop handles the change.
    // Equal sizes thus mean that the window has kept the screen's size.
    if (Point{double(width), double(height)} == stage.windowSize())  // nobody has made it smaller
        SDL_SetWindowSize(window, int(windowed.x), int(windowed.y));
}

void Window::Screen::comeForward() {
    if (SDL_GetWindowFlags(window) & SDL_WINDOW_MINIMIZED) SDL_RestoreWindow(window);
    SDL_RaiseWindow(window);
}

void Window::Screen::fit() {
    int width = 0, height = 0;
    SDL_GetWindowSize(window, &width, &height);
    stage.resize(width, height);
    pixels = nullptr;
}

void Window::Screen::draw() {
    // Asked for in each draw, since a change of size makes the former surface invalid.
    SDL_Surface* surface = SDL_GetWindowSurface(window);
    if (!surface) return;
    if (const Box now = stage.placeInWindow(); std::exchange(place, now) != now) {
        stage.images->refit();
        pixels = nullptr;
    }
    // On a dense display the surface has more pixels than the window has units: 2560 for 1280
    // gives 2, and a bar of 40 becomes 80. Both bars are taken off by doubling one, which relies
    // on a centred picture.
    const double density = surface->w / stage.windowSize().x;
    const int left = int(std::lround(place.left * density)), top = int(std::lround(place.top * density));
    const int width = surface->w - 2 * left, height = surface->h - 2 * top;
    const bool large = width > widestPicture, isFresh = !pixels;
    if (isFresh) {
        // A picture of 2560 by 1440 is painted at 1920 by 1080.
        pixels = large ? makePixels(widestPicture, height * widestPicture / width, true)
                       : makePixels(width, height, true);
        enlarged = large ? makePixels(width, height, true) : nullptr;
        SDL_FillRect(surface, nullptr, 0);  // the bars beside a picture of another shape
    }
    const double scale = sizeOf(pixels).x / stage.width();
    std::vector<Area> areas = painter.paint(*stage.root, Affine::scale(scale, scale), pixels);
    if (large) areas = enlarge(pixels, areas, enlarged);
    std::vector<SDL_Rect> changed;
    for (const Area& area : areas)
        changed.push_back({area.left, area.top, area.right - area.left, area.bottom - area.top});
    if (changed.empty()) return;
    cairo_surface_t* shown = (large ? enlarged : pixels).get();
    // Borrows cairo's memory without a copy, so shown must last until the copying is done, and
    // freeing painted leaves the pixels alone.
    SDL_Surface* painted =
        SDL_CreateRGBSurfaceWithFormatFrom(cairo_image_surface_get_data(shown), width, height, 32,
                                           cairo_image_surface_get_stride(shown), SDL_PIXELFORMAT_RGB888);
    // An area starts as a place in the picture and ends as the place in the window where it
    // landed, which is what the update needs.
    for (SDL_Rect& area : changed) {
        SDL_Rect at{left + area.x, top + area.y, area.w, area.h};
        SDL_BlitSurface(painted, &area, surface, &at);
        area = at;
    }
    // The bars were blackened too, and no area of the painter covers them.
    if (isFresh) changed.assign(1, {0, 0, surface->w, surface->h});
    SDL_FreeSurface(painted);
    SDL_UpdateWindowSurfaceRects(window, changed.data(), int(changed.size()));
}

}  // namespace stage
