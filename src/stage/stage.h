// The stage: one display tree, one clock, one way in for every touch. It knows nothing of the game.
#pragma once

#include <deque>
#include <functional>
#include <map>
#include <memory>
#include <random>
#include <string>
#include <vector>

#include "stage/object.h"

namespace stage {

class Alerts;
class Fonts;
class Images;
class Sound;
class Device;

struct Settings {
    std::string assets;         // the folder of pictures, sounds, fonts and films
    std::string documents;      // where the game may write; empty: its own private folder
    std::string game = "game";  // names its private folder when `documents` is empty
    std::string platform;       // "ios", "android", "macos", "win32", "tvos", "linux"; empty: this machine's
    std::string version;        // of the platform, "12.4"; empty: not known
    std::string language;       // "fr_FR"; empty: the device's
    double windowWidth = 1280, windowHeight = 800;
    bool silent = false;  // no sound device; sounds still last as long as they do
    unsigned seed = 0;    // of all chance; 0: another one at each start
};

// A scene is built afresh at each visit and torn down when it is left.
class Scene {
  public:
    virtual ~Scene() = default;
    virtual void show() {}
    virtual void hide() {}
    virtual void stepBack() {}  // what the Escape key does
    // A scene is laid out for the shape that the window has when it is built, and keeps it. Whether it can be
    // built anew for another one right now without the player noticing; it isn't told to `show` then.
    virtual bool mayRestart() const { return false; }
};

// What else the machine tells.
struct Key {
    std::string name;  // "escape", "f11", "a"; "buttonA" on a game controller
    bool down;
    std::string device = {};  // "Gamepad 2"; none for the keyboard
};
struct Axis {
    int number;
    double value;  // -1 to 1
    std::string device;
};
struct Pointer {
    Point at;
    bool primary, secondary, middle;  // which of its buttons are down
};

class Stage {
  public:
    explicit Stage(Settings settings);
    ~Stage();

    // --- Size, in content units. Landscape: 500 high on long windows, 800 wide on the others. It changes
    // only from scene to scene: until then a window of another shape has black bars.
    void resize(double windowWidth, double windowHeight);
    double width() const { return contentWidth; }
    double height() const { return contentHeight; }
    double aspect() const { return contentWidth / contentHeight; }  // long side over short side
    Point windowSize() const { return window; }
    Box placeInWindow() const;
    Point fromWindow(Point pixel) const;

    // --- Time. One call is one turn: when it is over, `onTurnEnd` hears of it and removed objects are freed.
    void step(Time duration);
    void atTurnEnd(std::function<void()> action) { turnEnds.push_back(std::move(action)); }

    // --- Input, in content units. The window and the play scripts use the same way in.
    void press(Point at, int finger = 0);
    void drag(Point at, int finger = 0);
    void release(Point at, int finger = 0);
    void cancelTouches();
    void noTap(int finger);  // what this finger does is no tap, whatever it is released on
    void hover(Point at);
    void wheel(Point at, double turn);
    void escape();         // declines a question, or takes a step back in the scene
    bool fingers = false;  // taps of a finger; otherwise clicks of a mouse
    bool multitouch = true;
    // Told before any object hears of it.
    std::function<void(const Key&)> onKey;
    std::function<void(const Axis&)> onAxis;
    std::function<void(const Pointer&)> onPointer;
    std::function<void(Point by)> onStroke;  // over the touch pad of a remote control, once it has ended
    // A window sets these: what its pointer looks like, and whether it is seen.
    std::function<void(const std::string& picture, Point hotSpot)>
        setCursor;  // no picture: the machine's own
    std::function<void(bool)> showCursor;

    // --- Scenes, by name.
    using MakeScene = std::function<std::unique_ptr<Scene>()>;
    void addScene(std::string name, MakeScene make) { makers[std::move(name)] = std::move(make); }
    void goTo(const std::string& name);  // at the end of this turn
    void quit() { over = true; }         // asks whoever runs the stage to end it
    bool isOver() const { return over; }
    void endScene() { current.reset(); }  // before what it needs is taken down
    const std::string& sceneName() const { return currentName; }
    Scene* scene() const { return current.get(); }

    // --- Chance.
    double random(double from, double to);
    int randomInt(int from, int to);  // both ends included

    // What happens to the application: "suspend", "resume", "exit", "resize".
    void onSystem(std::function<void(const std::string&)> action) {
        systemEvents.push_back(std::move(action));
    }
    void system(const std::string& event) {
        for (auto& action : systemEvents) action(event);
        endTurn();
    }

    Clock clock;
    std::unique_ptr<Device> device;
    std::unique_ptr<Images> images;
    std::unique_ptr<Fonts> fonts;
    std::unique_ptr<Sound> sound;
    std::unique_ptr<Alerts> alerts;
    std::unique_ptr<Group> root;
    std::mt19937 chance;

    void bury(std::unique_ptr<Object> object) { removed.push_back(std::move(object)); }
    // What lies under a point and listens to anything, topmost first.
    std::vector<Ref<Object>> under(Point at) const;
    bool isPressed(const Object& object) const;  // by a finger or the mouse, at this moment
    // What a tap there would reach first.
    Object* tappable(Point at) const;

  private:
    struct Finger {
        Point start;
        bool dragged = false;
        Ref<Object> focus;    // who keeps the touch
        Ref<Object> pressed;  // who took the press of the mouse
        Point last{};
    };
    void endTurn();
    void takeShape();  // of the window
    void refit();      // once the window rests
    void sendMouse(const Mouse&);
    void sendTap(Point at, const Finger&);
    bool isRestOfDoubleClick(Point at);

    Point window;
    double contentWidth = 800, contentHeight = 500;
    std::map<int, Finger> touches;
    struct {
        Point at;
        Time when{-1000};
        bool hit = false;
        Ref<Object> on;
    } lastTap;
    std::deque<std::function<void()>> turnEnds;  // which may add others
    std::vector<std::function<void(const std::string&)>> systemEvents;
    std::vector<std::unique_ptr<Object>> removed;
    std::map<std::string, MakeScene> makers;
    std::unique_ptr<Scene> current;
    std::string currentName, nextScene;
    Timer refitting;
    bool rebuilds = false;  // the next scene is this one in another shape
    bool over = false;
};

}  // namespace stage
