// One of the 393 screens while it is shown. Its builder fills it, its handlers act on it, and all that
// waits or moves on it ends when the player leaves.
#pragma once

#include <concepts>
#include <deque>
#include <functional>
#include <initializer_list>
#include <memory>
#include <string>
#include <string_view>

#include "audio/sound_name.h"
#include "game_screen/items.h"
#include "game_screen/layout.h"
#include "game_screen/map.h"
#include "pendrel/save_key.h"
#include "stage/things.h"

namespace game {

class CloseUp;
class Game;
class Screen;

using audio::SoundName;
using pendrel::SaveKey;
using stage::Box;
using stage::Ease;
using stage::Point;
using stage::Script;
using stage::Sequence;
using stage::Time;
using namespace std::chrono_literals;

// A place to tap. What it asks for is said where it is made, so that its handler only tells what happens.
class Hotspot {
  public:
    // Steps aside for what lies beneath while the condition does not hold.
    Hotspot& when(SaveKey key, std::string_view value);
    Hotspot& whenNot(SaveKey key, std::string_view value);
    Hotspot& when(std::function<bool()> condition);
    // Does nothing while a door moves, a sequence runs or the screen changes.
    Hotspot& unlessBusy();

    std::string name;
    stage::Object* area = nullptr;

  private:
    friend class Screen;
    explicit Hotspot(Screen& screen) : screen(screen) {}
    bool answers() const;
    Screen& screen;
    std::function<bool(Screen&)> handler;
    std::vector<std::function<bool()>> conditions;
    bool refusesWhenBusy = false, takesItems = false;
};

class Screen : public stage::Owner {
  public:
    // A handler tells what happens. One that answers false lets a finger's tap go on to what lies beneath.
    struct Handler {
        template <std::invocable<Screen&> F>
        Handler(F act) {  // NOLINT: meant to be implicit
            if constexpr (std::is_void_v<std::invoke_result_t<F, Screen&>>)
                run = [act](Screen& s) {
                    act(s);
                    return true;
                };
            else
                run = act;
        }
        std::function<bool(Screen&)> run;
    };

    Screen(Game& game, int number);
    ~Screen() override;

    // --- Pictures. Each stands where it was measured and is known by its id, or by nothing when it never
    // changes. Files are named after the screen: picture("pipe") on screen 6 shows scene6_pipe.
    stage::Picture& background(std::string_view file = {}, std::string_view id = {});
    stage::Picture& picture(std::string_view id, std::string_view file = {});
    // Words painted in the player's language.
    stage::Picture& words(std::string_view id, std::string_view file, double alpha = 1);
    stage::Picture& lamp(std::string_view id, std::string_view file, double brightest);  // flickers
    void lamps(std::initializer_list<double> brightest);  // light1 and on, each with the picture of its name
    stage::Sprite& sprite(std::string_view id, std::string_view sheet, double frameWidth, double frameHeight,
                          std::vector<Sequence> sequences);
    // The thing of that id. When there is none, a stand-in that nobody sees, so that nothing needs a test.
    stage::Object& operator[](std::string_view id);
    template <class T>
    T* find(std::string_view id) const {
        return group.find<T>(id);
    }
    bool has(std::string_view id) const { return group.find(id); }
    void remove(std::string_view id);

    // Hides what reaches out of the area for pictures.
    void coverMargins();

    // --- Places to tap, later ones above earlier ones.
    Hotspot& hotspot(std::string_view name, Handler handler, std::string_view place = {});
    // One that takes dropped items too.
    Hotspot& dropTarget(std::string_view name, Handler handler, std::string_view place = {});
    Hotspot& exit(Exit way, std::string_view place = {});  // "scene4to5" leads to screen 5
    // One that is seen to give way: its picture shows while it is pressed.
    Hotspot& button(std::string_view name, std::string_view pressed, Handler handler);

    // --- What is remembered.
    std::string saved(SaveKey key) const;
    bool is(SaveKey key, std::string_view value) const;
    void save(SaveKey key, std::string_view value);
    void seen(SaveKey flag);  // "yes" from the first visit on

    // --- What happens.
    void go(int screen);  // unless the game is busy
    void remark(std::string_view english, Time length);
    void play(SoundName sound);
    void ambience(SoundName sound);  // goes on over the screens until something fades it out
    void silence();                  // fades the ambience out
    void lockFor(Time length);       // no exit, no way home, and no hotspot made `unlessBusy`
    bool busy() const;
    Time random(Time from, Time to);

    // --- Items.
    bool usesItem() const;              // the player taps or drops with an item in hand
    bool uses(Item item) const;         // and it is this one
    void take(SaveKey key, Item item);  // the key turns "yes"
    // From the scene: the picture that bears the key's name goes, with a sound and a remark.
    void take(SaveKey key, Item item, SoundName sound, std::string_view english, Time length);
    void consume();   // the item in use is used up
    void keep();      // it stays, but the hand lets go of it
    void wontWork();  // one of six remarks for an item that does not fit
    // Nothing in the hand helps here: an empty hand hears what is needed, an item that it won't work.
    void needs(std::string_view english, Time length);

    // --- Close-ups: the screen's own puzzle or device (see close_up.h).
    template <std::derived_from<CloseUp> T, class... Arguments>
    T& open(Arguments&&... arguments) {
        folder = "scene" + std::to_string(number) + "_assets/";
        auto made = std::make_unique<T>(*this, std::forward<Arguments>(arguments)...);
        T& thing = *made;
        closeUp = std::move(made);
        return thing;
    }

    Game& game;
    const int number;
    stage::Group& group;
    const Layout layout;
    Box inner;  // the area that pictures and places are measured in; a close-up may have its own
    Box placeOf(const std::string& name) const { return inner.at(layout[name].box); }
    std::string file(std::string_view name) const;  // of a picture of this screen, or its colour-blind twin

    std::unique_ptr<CloseUp> closeUp;
    std::deque<Hotspot> hotspots;

  private:
    stage::Object* ground = nullptr;  // the last background
    friend class Game;
    friend class Hotspot;
    Hotspot& attach(stage::Object& area, std::string_view name, Handler handler);
    bool tap(Hotspot& hotspot);
    bool drop(Point at);  // an item; false when nobody took it
    void leave();         // from now on it takes no input
    std::string folder;
    stage::Group& missing;
};

}  // namespace game
