/*
 * Builds a screen from pictures and tap areas, and gives its handlers short ways to the save, the
 * sounds, the remarks and the inventory. Places come from the screen's layout and are fitted into
 * `inner`. A Hotspot joins an area on the stage to a handler; taps, pulled levers and dropped
 * items all pass through tap(Hotspot&), which may hold them back. What must outlast the screen
 * goes into game.save, while the paper in hand and the number of loops belong to the Screen
 * itself.
 */
#include "game_screen/screen.h"

#include <iomanip>
#include <iostream>
#include <sstream>

#include "game_screen/close_up.h"
#include "game_screen/game.h"
#include "game_screen/hud.h"
#include "game_screen/inventory.h"
#include "game_screen/labels.h"
#include "game_screen/lights.h"
#include "game_screen/navigation.h"
#include "stage/device.h"
#include "stage/hand.h"
#include "stage/images.h"

namespace game {

// --- Hotspots

Hotspot& Hotspot::unlessBusy() {
    refusesWhenBusy = true;
    return *this;
}
// --- Building

static std::string pageOf(int number) { return "scene" + std::to_string(number); }

Screen::Screen(Game& game, int number)
    : Owner(game.clock),
      game(game),
      number(number),
      group(game.world.add<stage::Group>()),
      layout(game.stage.device->assets(), pageOf(number)),
      inner(game.inner),
      missing(group.add<stage::Group>()) {
    group.name = pageOf(number);
    missing.alpha = 0;
}

Screen::~Screen() {
    closeUp.reset();
    group.remove();
}

void Screen::leave() {
    followUp({});
    if (closeUp) closeUp->saveState();
    group.frozen = true;
    end();
    // `loops` counts the calls of loop(), so a screen that started none leaves the loop channels
    // alone, and the second is faded only if it was used.
    if (loops > 0) game.sound.cancelLoopSoundWithFade();
    if (loops > 1) game.sound.cancelLoopSound2WithFade();
}

std::string Screen::file(std::string_view name) const {
    const std::string plain = "scenes/" + folder + std::string(name), twin = plain + "_cb";
    // Without an image of its own for the twin, the plain picture is shown.
    return is("cb", "on") && game.stage.images->exists(twin) ? twin : plain;
}

SeenPicture& Screen::background(std::string_view name, std::string_view id) {
    auto& shown = group.add<SeenPicture>(*this, file(name.empty() ? pageOf(number) : name), inner);
    shown.name = id;
    return shown;
}

SeenPicture& Screen::picture(std::string_view id, std::string_view name) {
    // On screen 12 the id "key" alone means "scene12_key"; a given name is taken as it stands.
    const std::string stem = name.empty() ? pageOf(number) + "_" + std::string(id) : std::string(name);
    const std::string twin = stem + "_cb";  // is cut out by itself, so it has its own box
    // The box is chosen by the layout, but file() chooses the image by what exists. A twin needs
    // both, or an image would land in the other's box.
    const Area& place = layout[is("cb", "on") && layout.has(twin) ? twin : stem];
    auto& shown = group.add<SeenPicture>(*this, file(stem), inner.at(place.box));
    shown.name = id;
    if (place.isShade) shown.blend = stage::Blend::shade;
    return shown;
}

SeenPicture& Screen::words(std::string_view id, std::string_view prefix) {
    return picture(id, std::string(prefix) + game.texts.language());
}

SeenPicture& Screen::lamp(std::string_view id, std::string_view name, double unrest) {
    auto& light = picture(id, name);
    // An unrest of 0.4 gives an alpha between 0.8 and 1, drawn once now and again on each beat.
    const auto flicker = [this, &light, unrest] { light.alpha = 1 - game.stage.random(0, unrest / 2); };
    flicker();
    light.every(beat, flicker);
    return light;
}

void Screen::lamps(std::initializer_list<double> unrest) {
    int count = 0;
    for (const double each : unrest) {
        // The numbers stand for light1, light2 and so on, so their order matters, and a light
        // can't be left out in the middle.
        const std::string id = "light" + std::to_string(++count);
        lamp(id, pageOf(number) + "_" + id, each);
    }
}

// What another screen paints stands in that screen's layout.
Area Screen::areaOf(std::string_view sheet) const {
    // Drops the folders. Without a slash rfind gives npos, and npos + 1 is 0, so the whole name
    // stays.
    const std::string name(sheet.substr(sheet.rfind('/') + 1));
    if (layout.has(name)) return layout[name];
    // The page is the part before the first underscore: "scene7_fan" is looked up in the layout of
    // "scene7".
    return Layout(game.stage.device->assets(), name.substr(0, name.find('_')))[name];
}

SeenSprite& Screen::sprite(std::string_view id, std::string_view sheet, std::vector<Sequence> sequences,
                           std::string_view place) {
    auto& shown = group.add<SeenSprite>(*this, file(sheet), areaOf(sheet).frames, std::move(sequences),
                                        placeOf(std::string(place.empty() ? sheet : place)));
    shown.name = id;
    return shown;
}

void Screen::expect(std::string_view sheet) {
    const Area area = areaOf(sheet);
    const std::string file = "scenes/" + std::string(sheet);
    group.add<stage::Sprite>(file, area.frames, std::vector<Sequence>{}, inner.at(area.box)).alpha = 0;
}

SeenSprite& Screen::digit(std::string_view place) {
    auto& shown = group.add<SeenSprite>(*this, "scenes/clock_digits", stage::Grid{10, 1},
                                        std::vector{Sequence::range(1, 10, 1s)}, placeOf(std::string(place)));
    shown.name = place;
    return shown;
}

// Looks for a thing among those of the screen, and makes a stand-in that nobody sees when it is not there.
template <class Thing, class Make>
static Thing& findOr(const Screen& s, stage::Group& missing, std::string_view id, Make make) {
    if (auto* thing = s.group.find<Thing>(id)) return *thing;
    if (auto* standIn = missing.find<Thing>(id)) return *standIn;
    std::cerr << "no thing called " << id << " on screen " << s.number << '\n';
    Thing& standIn = make();
    standIn.name = id;
    return standIn;
}

// The result can be used without a test: a wrong id gives an empty rectangle in `missing` and a
// line on std::cerr.
stage::Object& Screen::operator[](std::string_view id) {
    return findOr<stage::Object>(
        *this, missing, id, [this]() -> auto& { return missing.add<stage::Rectangle>(Box{}); });
}

SeenSprite& Screen::sprite(std::string_view id) {
    return findOr<SeenSprite>(
        *this, missing, id, [this]() -> auto& {
            return missing.add<SeenSprite>(*this, "", stage::Grid{}, std::vector{Sequence::range(1, 1, 0ms)},
                                           Box{});
        });
}

// Blackens the four strips around `inner`. The upper and lower ones have the full width and the
// side ones the full height, so the corners are covered twice.
void Screen::coverMargins() {
    const double width = game.stage.width(), height = game.stage.height();
    for (const Box& beyond :
         {Box{0, 0, width, inner.top}, Box{0, inner.bottom(), width, height - inner.bottom()},
          Box{0, 0, inner.left, height}, Box{inner.right(), 0, width - inner.right(), height}})
        group.add<stage::Rectangle>(beyond, stage::black);
}

void Screen::remove(std::string_view id) { (*this)[id].remove(); }

Hotspot& Screen::attach(stage::Object& area, std::string_view name, Handler handler) {
    // The callbacks below and the callers keep references to this element, so `hotspots` must be a
    // container that leaves its elements in place when it grows.
    Hotspot& spot = hotspots.emplace_back(Hotspot(*this));
    spot.name = name;
    spot.handler = std::move(handler);
    spot.area = &area;
    area.name = name;
    area.hitTestable = true;
    area.stepsAside = [&spot] { return !spot.holds(); };
    area.onTap = [this, &spot](const stage::Tap& at) {
        // Set before the handler runs, so that it can ask where the finger was.
        touched = at.at;
        return tap(spot);
    };
    return spot;
}

// An area is looked up under `place`, or under the name if there is none, so two spots can share
// one area of the layout. Corners make a polygon, and without them the box is used.
Hotspot& Screen::hotspot(std::string_view name, Handler handler, std::string_view place) {
    const Area& area = layout[std::string(place.empty() ? name : place)];
    if (area.corners.empty())
        return attach(group.add<stage::Rectangle>(inner.at(area.box)), name, std::move(handler));
    std::vector<Point> corners;
    for (Point corner : area.corners) corners.push_back(inner.at(corner));
    return attach(group.add<stage::Polygon>(std::move(corners)), name, std::move(handler));
}

Hotspot& Screen::button(std::string_view name, std::string_view pressed, Handler handler) {
    auto& area = group.add<stage::ImageButton>("", file(pressed), placeOf(std::string(pressed)));
    return attach(area, name, std::move(handler));
}

Hotspot& Screen::lever(std::string_view name, Handler handler) {
    Hotspot& spot = hotspot(name, std::move(handler));
    // A lever answers to a tap through hotspot() and to a pull here. isPulled says no to taps, so
    // one gesture doesn't work it twice.
    spot.area->onTouch = [this, &spot](const stage::Touch& touch) {
        if (isPulled(touch)) tap(spot);
    };
    return spot;
}

bool Screen::isPulled(const stage::Touch& touch) {
    if (isTap(touch)) return false;
    // The finger has gone too far for a tap, and its lifting must not count as one. The pull
    // itself counts only when it ends.
    game.stage.noTap(touch.finger);
    return touch.phase == stage::Touch::ended;
}

Hotspot& Screen::dropTarget(std::string_view name, Handler handler, std::string_view place) {
    Hotspot& spot = hotspot(name, std::move(handler), place);
    spot.takesItems = true;
    return spot;
}

Hotspot& Screen::exit(Exit way, std::string_view place) {
    return hotspot(
        way.name, [target = way.target](Screen& s) { s.go(target); }, place);
}

Hotspot& Screen::thing(std::string_view name, SaveKey key, Item item, SoundName sound,
                       std::string_view english, Time length, std::string_view file) {
    auto& seen = picture(key.name(), file);
    auto& spot = hotspot(
        name, [=, text = std::string(english)](Screen& s) { s.take(key, item, sound, text, length); });
    // The picture asks the spot, so the condition set below rules both: they are there while the
    // save says "no", and take() writes "yes".
    seen.when([&spot] { return spot.holds(); });
    return spot.when(key, "no");
}

Hotspot& Screen::paper(std::string_view name, std::string_view page, SoundName sound,
                       std::string_view english, Time length) {
    const std::string screen = "scene" + std::to_string(number), id(page), file = screen + "_" + id;
    // All papers share two spots, made with the first one: the background puts the held paper
    // back, and the foreground has its text said. This must come before the emplace below, after
    // which `papers` is no longer empty.
    if (papers.empty()) {
        const auto isHeld = [this] { return !heldPaper.empty(); };
        hotspot(screen + "Background", [](Screen& s) { s.putPaperBack(); }).when(isHeld);
        hotspot(screen + "Foreground", [](Screen& s) { s.papers.at(s.heldPaper)(s); }).when(isHeld);
    }
    // heldPaper is set to this id when the paper is taken up, so the foreground's papers.at finds
    // its entry.
    papers.emplace(id, says(english, length));
    return hotspot(name,
                   [=](Screen& s) {
                       s.play(sound);
                       s.heldPaper = id;
                       s.background(file, id);
                       if (s.layout.has(file + "_" + s.game.texts.language()))
                           s.words(id + "_text", file + "_");
                   })
        .when([this] { return heldPaper.empty(); });
}

Hotspot& Screen::paper(std::string_view name, std::string_view page, SoundName sound,
                       std::string_view english, Time length, SaveKey read) {
    Hotspot& spot = paper(name, page, sound, english, length);
    // The capture copies the old handler before the assignment replaces it; the flag is then set
    // each time before the paper is taken up.
    spot.handler = [read, takeUp = spot.handler](Screen& s) {
        s.seen(read);
        return takeUp(s);
    };
    return spot;
}

bool Screen::putPaperBack() {
    if (heldPaper.empty()) return false;
    for (const auto& each : {heldPaper, heldPaper + "_text"})
        if (has(each)) remove(each);
    heldPaper.clear();
    return true;
}

Hotspot& Screen::door(Exit way, SoundName sound) {
    const auto tapped = [=, to = way.target](Screen& s) {
        s.play(sound);
        s.go(to);
    };
    return hotspot(way.name, tapped).unlessBusy();
}

Hotspot& Screen::door(Exit way, SaveKey key, SoundName sound, Time opens) {
    const auto tapped = [=, to = way.target](Screen& s) {
        s.is(key, "open") ? s.go(to) : s.goThrough(key, sound, to, opens);
    };
    // goThrough marks the door open before the wait. A second tap in that time would find it open
    // and call go at once, so taps are refused while the lock lasts.
    return hotspot(way.name, tapped).unlessBusy();
}

// The first tap only opens the lid, and the next one leads on.
Hotspot& Screen::lid(Exit way, SaveKey key, SoundName sound) {
    return hotspot(way.name, [=, to = way.target](Screen& s) {
        if (s.is(key, "open")) return s.go(to);
        s.play(sound);
        s.save(key, "open");
    });
}

Screen::Handler says(std::string_view english, Time length) {
    return [text = std::string(english), length](Screen& s) { s.remark(text, length); };
}

Screen::Handler andThen(Screen::Handler first, std::string_view english) {
    // The follow-up is set after `first` has run; tap() has dropped any older one before that.
    return [first, text = std::string(english)](Screen& s) { first(s), s.followUp(text); };
}

void readsAloud(Screen& s, std::string_view words, Time length) {
    if (s.is("language", "english")) s.remark(words, length);
}

// True means that the tap is used up, also when it was swallowed because the game is busy or the
// close-up rests. drop() stops at such a spot.
bool Screen::tap(Hotspot& spot) {
    if (spot.refusesWhenBusy && busy()) return true;
    if (closeUp && closeUp->rests()) return true;
    followUp({});  // it may be done now
    return spot.handler(*this);
}

bool Hotspot::lies(Point at) const { return area->onStage() && holds() && area->covers(area->fromStage(at)); }

// The topmost target that has a use for the item gets it. Its handler may remove it, so it is not asked
// again. Where none lies, the nearest is meant. All else takes an item for a finger: it leads on, or speaks.
void Screen::drop(Point at) {
    const auto give = [this](Point to, bool toTargets) {
        touched = to;
        bool hit = false;
        for (auto spot = hotspots.rbegin(); spot != hotspots.rend(); ++spot) {
            if (spot->takesItems != toTargets || !spot->lies(to)) continue;
            // A target counts as hit even if its handler declines, so the search ends at this aim
            // and doesn't go on to a neighbour.
            hit = true;
            if (tap(*spot)) break;
        }
        return hit;
    };
    for (Point aim : stage::aims(at))
        if (give(aim, true)) return;
    const auto* top = game.stage.tappable(at);  // a button or the bag may lie above
    // Counts only if the thing on top belongs to one of this screen's spots; an item let go above
    // anything else does nothing.
    if (std::ranges::count(hotspots, top, &Hotspot::area)) give(at, false);
}

void Screen::heardOnWayBack(SaveKey lock, std::string_view open, SoundName sound) {
    // leaveByBackArrow calls this just before it changes the screen.
    onWayBack = [=, open = std::string(open)](Screen& s) {
        if (s.is(lock, open)) s.play(sound);
    };
}

// --- What is remembered, what happens

std::string Screen::saved(SaveKey key) const { return game.save.get(key); }
bool Screen::is(SaveKey key, std::string_view value) const { return game.save.is(key, value); }
void Screen::save(SaveKey key, std::string_view value) { game.save.set(key, value); }
void Screen::save(SaveKey key, int value) { save(key, std::to_string(value)); }
int Screen::savedNumber(SaveKey key, int least, int most) const {
    return int(game.save.number(key, least, most));
}
double Screen::savedNumber(SaveKey key, double least, double most) const {
    return game.save.number(key, least, most);
}

// A point is two numbers with a line between them: "0.25_0.5".
void Screen::save(SaveKey key, Point value) {
    std::ostringstream text;
    text << std::setprecision(14) << value.x << '_' << value.y;
    save(key, text.str());
}
std::optional<Point> Screen::savedPoint(SaveKey key, const Box& within) const {
    return game.save.get(key, [&within](const std::string& saved) -> std::optional<Point> {
        std::istringstream text(saved);
        Point point;
        char between;
        // Takes a number, any one character and a number. Text that doesn't read so, or a point
        // outside `within`, gives nothing.
        if (text >> point.x >> between >> point.y && within.contains(point)) return point;
        return {};
    });
}

void Screen::seen(SaveKey flag) {
    // Any value other than "no" stays as it is.
    if (is(flag, "no")) save(flag, "yes");
}

void Screen::go(int target) { game.change(target); }
void Screen::remark(std::string_view english, Time length) { game.remark(english, length); }
void Screen::followUp(std::string_view english) { game.labels->followUp(game.texts(english)); }
// The door stands open in the save from the start, not only after the wait. The lock lasts as long
// as the way through, so the player can't begin anything else meanwhile.
void Screen::goThrough(SaveKey door, SoundName sound, int to, Time opens) {
    save(door, "open");
    play(sound);
    lockFor(opens);
    after(opens, [this, to] { go(to); });
}

void Screen::turnPage(std::string_view page, bool over, SoundName sound, Time length) {
    // `over` compares as 1 or 0, so a page that is already fully there, or fully away, makes no
    // sound and takes no lock.
    if ((*this)[page].alpha == over) return;
    lockFor(length);
    play(sound);
    for (const auto& id : {std::string(page), std::string(page) + "_text"}) (*this)[id].fadeTo(over, length);
}

void Screen::returnAfter(Time delay) {
    // The way back is worked out now, so saved values that decide it must be set before this call.
    game.save.set("scene", std::to_string(wayBack(game)));  // for whoever leaves the game until then
    after(delay, [this] { game.goBack(); });
}

void Screen::play(SoundName sound, Time delay) {
    if (delay == 0ms) return game.sound.playSound(sound);
    after(delay, [this, sound] { game.sound.playSound(sound); });
}

void Screen::loop(SoundName sound) {
    // The first loop takes one channel and all later ones the other; leave() relies on this count.
    if (loops++ == 0)
        game.sound.playLoopSound(sound);
    else
        game.sound.playLoopSound2(sound);
}

void Screen::ambience(SoundName sound, audio::Ambience layer) {
    hums.insert(layer);
    game.sound.changeAmbience(sound, layer);
}

// The lock is a parameter, so it lives in the coroutine's frame: the game stays locked until the
// sequence is done, and is also released if the script is destroyed halfway.
static Script holding(std::shared_ptr<void> lock, Script sequence) {
    co_await std::move(sequence);
    lock.reset();
}

void Screen::perform(Script sequence) { run(holding(game.lock(), std::move(sequence))); }
void Screen::lockFor(Time length) { game.lockFor(length); }
bool Screen::busy() const { return game.busy(); }
Time Screen::random(Time from, Time to) { return Time{game.stage.random(from.count(), to.count())}; }

// --- Items

bool Screen::usesItem() const { return game.inventory->inUse().has_value(); }
// With nothing in use the optional is empty and equals no item, so this is false.
bool Screen::uses(Item item) const { return game.inventory->inUse() == item; }
void Screen::consume() { game.inventory->consume(); }
void Screen::keep() { game.inventory->deselect(); }

void Screen::take(SaveKey key, Item item) { game.inventory->take(key, "yes", item); }
void Screen::take(SaveKey key, Item item, SoundName sound, std::string_view english, Time length) {
    play(sound);
    take(key, item);
    remark(english, length);
}

void Screen::wontWork() {
    struct {
        const char* english;
        Time length;
    } const remarks[] = {
        {N_("Not going to work"), 2400ms},
        {N_("Nothing happened"), 2400ms},
        {N_("I don't think that will work"), 2400ms},
        {N_("That's not doing anything"), 2400ms},
        {N_("Maybe I should try something else?"), 2800ms},
        {N_("Uhh... No"), 2400ms},
    };
    const auto* said = remarks;
    // The bounds are the first and last index of `remarks` and must grow with it. What is compared
    // is the translated text, as that is what the label shows; at least two translations must
    // differ, or the loop would not end.
    do said = &remarks[game.stage.randomInt(0, 5)];
    while (game.texts(said->english) == game.labels->shownRemark());  // the same again would seem no answer
    remark(said->english, said->length);
}

void Screen::needs(std::string_view english, Time length) {
    // With an item in use the answer is about that attempt; only empty hands get the hint.
    usesItem() ? wontWork() : remark(english, length);
}

}  // namespace game
