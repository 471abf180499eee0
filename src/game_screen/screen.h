// One of the 393 screens while it is shown. Its builder fills it, its handlers act on it, and all that
// waits or moves on it ends when the player leaves.
#pragma once

#include <algorithm>
#include <concepts>
#include <deque>
#include <functional>
#include <initializer_list>
#include <map>
#include <memory>
#include <optional>
#include <set>
#include <string>
#include <string_view>

#include "audio/ambience.h"
#include "audio/sound_name.h"
#include "game_screen/item.h"
#include "game_screen/layout.h"
#include "game_screen/map.h"
#include "memory/save_key.h"
#include "stage/things.h"

namespace game {

class CloseUp;
class Game;
class Screen;

using enum audio::Ambience;
using audio::SoundName;
using pendrel::SaveKey;
using stage::Box;
using stage::Ease;
using stage::Point;
using stage::Script;
using stage::Sequence;
using stage::Time;
using namespace std::chrono_literals;

constexpr Time usualRemark = 3400ms;  // long enough to be read

// What is shown or answers only while the save store says so: s.picture("lid").when("hatch", "open"). A
// handler then only saves; what the player sees follows.
template <class Self>
class Conditional {
  public:
    // Each further condition has to hold as well; of several values, any will do.
    template <std::convertible_to<std::string_view>... Or>
    Self& when(SaveKey key, std::string_view value, Or... orValue) {
        return when(
            [this, key, values = std::vector<std::string>{std::string(value), std::string(orValue)...}] {
                return std::ranges::count(values, saved(key)) > 0;
            });
    }
    Self& whenNot(SaveKey key, std::string_view value) {
        return when([this, key, value = std::string(value)] { return saved(key) != value; });
    }
    Self& when(std::function<bool()> condition) {
        conditions.push_back(std::move(condition));
        return static_cast<Self&>(*this);
    }

  protected:
    explicit Conditional(const Screen& screen) : screen(screen) {}
    bool holds() const {
        return std::ranges::all_of(conditions, [](const auto& condition) { return condition(); });
    }

  private:
    std::string saved(SaveKey key) const;
    const Screen& screen;
    std::vector<std::function<bool()>> conditions;
};

template <std::derived_from<stage::Object> Thing>
class Seen : public Thing, public Conditional<Seen<Thing>> {
  public:
    template <class... Arguments>
    Seen(stage::Group& parent, const Screen& screen, Arguments&&... arguments)
        : Thing(parent, std::forward<Arguments>(arguments)...), Conditional<Seen>(screen) {}
    void draw(stage::Painter& painter, const stage::Affine& toStage, double alpha) override {
        if (this->holds()) Thing::draw(painter, toStage, alpha);
    }
};
using SeenPicture = Seen<stage::Picture>;
using SeenSprite = Seen<stage::Sprite>;

// A place to tap. What it asks for is said where it is made, so that its handler only tells what happens.
// While a condition does not hold, it steps aside for what lies beneath.
class Hotspot : public Conditional<Hotspot> {
  public:
    // Does nothing while a door moves, a sequence runs or the screen changes.
    Hotspot& unlessBusy();

    std::string name;
    stage::Object* area = nullptr;

  private:
    friend class Screen;
    explicit Hotspot(Screen& screen) : Conditional(screen) {}
    bool lies(stage::Point at) const;
    stage::Listener<Screen&> handler;
    bool refusesWhenBusy = false, takesItems = false;
};

class Screen : public stage::Owner {
  public:
    // A handler tells what happens. One that answers false lets a finger's tap go on to what lies beneath.
    using Handler = stage::Listener<Screen&>;

    Screen(Game& game, int number);
    ~Screen() override;

    // --- Pictures. Each stands where it was measured and is known by its id, or by nothing when it never
    // changes. Files are named after the screen: picture("pipe") on screen 6 shows scene6_pipe.
    SeenPicture& background(std::string_view file = {}, std::string_view id = {});
    SeenPicture& picture(std::string_view id, std::string_view file = {});
    // Words painted in the player's language.
    SeenPicture& words(std::string_view id, std::string_view file);
    SeenPicture& lamp(std::string_view id, std::string_view file, double unrest);  // flickers
    void lamps(std::initializer_list<double> unrest);  // light1 and on, each with the picture of its name
    SeenSprite& sprite(std::string_view id, std::string_view sheet, std::vector<Sequence> sequences,
                       std::string_view place = {});
    // A large sheet that another screen shows at once takes long to decode: it is made ready from here.
    void expect(std::string_view sheet);
    SeenSprite& digit(std::string_view place);  // of a lit display: frame 1 shows 0, frame 10 shows 9
    // The thing of that id, or that sprite. One that is not there is a mistake: the log tells, the game goes
    // on.
    stage::Object& operator[](std::string_view id);
    SeenSprite& sprite(std::string_view id);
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
    // One that can be pulled as well as tapped.
    Hotspot& lever(std::string_view name, Handler handler);
    bool isPulled(const stage::Touch& touch);  // as it lets go; no tap follows
    // One that takes dropped items too.
    Hotspot& dropTarget(std::string_view name, Handler handler, std::string_view place = {});
    Hotspot& exit(Exit way, std::string_view place = {});  // "scene4to5" leads to screen 5
    // One that is seen to give way: its picture shows while it is pressed.
    Hotspot& button(std::string_view name, std::string_view pressed, Handler handler);
    // A thing that lies here until it is taken: its picture, which bears the key's name unless told
    // otherwise, and a place to tap. Further conditions, such as an open lid, hold for both.
    Hotspot& thing(std::string_view name, SaveKey key, Item item, SoundName sound, std::string_view english,
                   Time length = usualRemark, std::string_view file = {});
    // A paper or photograph that is taken up to be looked at, in the player's language where it has words. A
    // tap on it is answered with the remark, one beside it puts it back. Nothing that was made before it
    // answers meanwhile.
    Hotspot& paper(std::string_view name, std::string_view page, SoundName sound, std::string_view english,
                   Time length = usualRemark);
    // One that tells something: the key turns "yes" when it is first read.
    Hotspot& paper(std::string_view name, std::string_view page, SoundName sound, std::string_view english,
                   Time length, SaveKey read);
    bool putPaperBack();  // false when none is held
    // An open door, a curtain, a ladder: a way that is heard.
    Hotspot& door(Exit way, SoundName sound);
    // A door without a lock: the first tap opens it and leads through a moment later.
    Hotspot& door(Exit way, SaveKey key, SoundName sound, Time opens = 340ms);
    // A lid, a drawer: the first tap opens it, the next leads to what lies in it.
    Hotspot& lid(Exit way, SaveKey key, SoundName sound);

    // --- The way back.
    // A lock that has been opened is heard to open as the player steps back from it.
    void heardOnWayBack(SaveKey lock, std::string_view open, SoundName sound);
    Handler onWayBack;  // one that answers false keeps the player here

    // --- What is remembered.
    std::string saved(SaveKey key) const;
    bool is(SaveKey key, std::string_view value) const;
    // Within these bounds; what is not reads as in a new game.
    int savedNumber(SaveKey key, int least, int most) const;
    double savedNumber(SaveKey key, double least, double most) const;
    std::optional<Point> savedPoint(SaveKey key, const Box& within = {0, 0, 1, 1}) const;
    void save(SaveKey key, std::string_view value);
    void save(SaveKey key, int value);
    void save(SaveKey key, Point value);
    void seen(SaveKey flag);  // "yes" from the first visit on

    // --- What happens.
    void go(int screen);                                                        // unless the game is busy
    void goThrough(SaveKey door, SoundName sound, int to, Time opens = 340ms);  // opens it first
    // Lays a page and its text, "page2" and "page2_text", over the one beneath, or turns it away.
    void turnPage(std::string_view page, bool over, SoundName sound, Time length = 300ms);
    void returnAfter(Time delay);  // the way back, if the player is still here
    void remark(std::string_view english, Time length = usualRemark);
    void followUp(std::string_view english);  // a second thought; whatever the player does next forestalls it
    void play(SoundName sound, Time delay = 0ms);
    void loop(SoundName sound);  // until the player leaves this screen
    // Goes on over the screens that ask for the same; one that asks for none is silent.
    void ambience(SoundName sound, audio::Ambience layer = roomAmbience);
    bool hasAmbience() const { return hums.contains(roomAmbience); }
    // What moves here is run by the picture that moves, or by the screen if it makes sounds: a picture goes
    // on while the screen fades away. While a sequence is performed, or for a time, the game is busy: no
    // exit, no way home, and no hotspot made `unlessBusy`.
    void perform(Script sequence);
    void lockFor(Time length);
    bool busy() const;
    Time random(Time from, Time to);

    // --- Items.
    Point touched;                      // where the last tap or dropped item fell
    bool usesItem() const;              // the player taps or drops with an item in hand
    bool uses(Item item) const;         // and it is this one
    void take(SaveKey key, Item item);  // the key turns "yes"
    // From the scene, with a sound and a remark.
    void take(SaveKey key, Item item, SoundName sound, std::string_view english, Time length = usualRemark);
    void consume();   // the item in use is used up
    void keep();      // it stays, but the hand lets go of it
    void wontWork();  // one of six remarks for an item that does not fit
    // Nothing in the hand helps here: an empty hand hears what is needed, an item that it won't work.
    void needs(std::string_view english, Time length = usualRemark);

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

    bool takesItems() const { return std::ranges::any_of(hotspots, &Hotspot::takesItems); }

    std::unique_ptr<CloseUp> closeUp;
    std::deque<Hotspot> hotspots;

  private:
    Area areaOf(std::string_view sheet) const;
    friend class Game;
    friend class Hotspot;
    Hotspot& attach(stage::Object& area, std::string_view name, Handler handler);
    bool tap(Hotspot& hotspot);
    void drop(Point at);  // an item
    void leave();         // from now on it takes no input
    std::string folder;
    std::map<std::string, Handler> papers;  // what is said of each
    std::string heldPaper;                  // before the player's eyes
    int loops = 0;
    std::set<audio::Ambience> hums;  // which layers of ambience it asked for
    stage::Group& missing;           // stand-ins for what is not there
};

template <class Self>
std::string Conditional<Self>::saved(SaveKey key) const {
    return screen.saved(key);
}

// A handler that only speaks: s.hotspot("scene17Shelves", says("Nothing useful"))
Screen::Handler says(std::string_view english, Time length = usualRemark);
// One that has a second thought, once the first has been read.
Screen::Handler andThen(Screen::Handler first, std::string_view english);
// What is written there, for those who read English; in other languages the words are only seen.
void readsAloud(Screen& s, std::string_view words, Time length = usualRemark);

}  // namespace game
