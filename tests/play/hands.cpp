/*
 * Plays the game as a hand would: it finds things by name, turns them into points on the stage,
 * and presses, drags and releases there. Waiting means stepping the stage's clock, so time in the
 * game moves only as these methods let it pass. Taps and strokes both go through the same
 * deliberate inaccuracy, set by miss, and the search for a place to tap allows for it. What a
 * player could not do ends in a thrown Failed. A screen is entered first; the methods for items
 * and the bag need a running game.
 */
#include "play/hands.h"

#include <cmath>

#include "game_screen/game.h"
#include "game_screen/inventory.h"
#include "stage/alert.h"

namespace play {

using namespace std::chrono_literals;
using stage::Point;

constexpr stage::Time frame{1000. / 60};

// Whole frames first, then the rest: 30 ms become a step of 16.7 and one of 13.3, while 8 ms are a
// single short step.
void Hands::pass(stage::Time length) {
    for (; length > frame; length -= frame) app.stage.step(frame);
    app.stage.step(length);
}

// Rest means 200 ms without a break; one busy frame starts the count again. Movement on the clock
// delays it for the first five seconds only, the game's own busy() until five minutes of stage
// time have gone and Failed is thrown.
void Hands::waitIdle() {
    stage::Time quiet{0}, waited{0};
    while (quiet < 200ms) {
        pass(frame);
        waited += frame;
        auto* game = app.game();
        const bool busy = game && game->busy();
        // Sparks and needles never rest: after a while only the locks count.
        quiet = busy || (app.stage.clock.isMoving() && waited < 5s) ? stage::Time{0} : quiet + frame;
        if (waited > 5min) throw Failed("the game stays busy");
    }
}

// The three seconds come first because a pause of more than 200 ms before something starts would
// already pass for rest.
void Hands::settle() {
    pass(3s);
    waitIdle();
}

// Everything is written to the new game's data before the view opens. The item count and the scene
// come after the caller's keys, so they win over keys of the same name. Items are numbered from 1.
void Hands::enter(const std::string& screen, const Keys& keys, const std::vector<std::string>& items) {
    auto& data = app.data();
    const auto set = [&](const std::string& key, const std::string& value) {
        data.set(pendrel::SaveKey::known(key), value);
    };
    app.newGame();
    for (const auto& [key, value] : keys) set(key, value);
    for (size_t i = 0; i < items.size(); ++i) set("item" + std::to_string(i + 1), items[i]);
    set("numberOfItems", std::to_string(items.size()));
    for (const char* first : {"startup", "starting"}) set(first, "no");
    set("scene", screen);
    app.stage.goTo("screenview");
    pass(100ms);
    waitIdle();
}

// --- Finding

static void search(stage::Group& group, const std::string& name, bool touchable, stage::Object*& found) {
    // The search goes on after a match, so the last one wins: a later child over an earlier one,
    // and a group over a thing of the same name inside it.
    for (auto& child : group.children) {
        auto* inner = dynamic_cast<stage::Group*>(child.get());
        // Nothing inside an invisible or frozen group is found, though the group itself can still
        // match.
        if (inner && inner->alpha > 0 && !inner->frozen) search(*inner, name, touchable, found);
        if (child->name != name) continue;
        const bool listens = (child->onTap || child->onTouch) && !(child->stepsAside && child->stepsAside());
        if (!touchable || listens) found = child.get();
    }
}

// Finds only what listens to touch at this moment, and gives null if there is nothing; middle()
// also accepts things that do not listen.
stage::Object* Hands::find(const std::string& name) const {
    stage::Object* found = nullptr;
    search(*app.stage.root, name, true, found);
    return found;
}

Point Hands::middle(const std::string& name) const {
    stage::Object* found = nullptr;
    search(*app.stage.root, name, false, found);
    if (!found) throw Failed("there is no " + name + " here");
    return found->toStage()({found->width / 2, found->height / 2});
}

// Starts at the parent, so a layer does not lie in itself.
static bool liesIn(const stage::Group& layer, const stage::Object& thing) {
    for (const auto* each = thing.parent; each; each = each->parent)
        if (each == &layer) return true;
    return false;
}

// From the middle outwards, as a player would look for it.
std::optional<Point> Hands::freePoint(const stage::Object& thing, bool withRoom) const {
    // With room, the whole circle on which a missed tap could land must belong to the thing too.
    // The circle is walked in steps of .1 radian, a little over 6.2 in all.
    const auto isFree = [&](Point at) {
        for (double side = 0; withRoom && side < 6.3; side += .1)
            if (app.stage.tappable(missed(at, side)) != &thing) return false;
        return app.stage.tappable(at) == &thing;
    };
    constexpr int steps = 12;
    for (int ring = 0; ring <= steps; ++ring)
        for (int i = -ring; i <= ring; ++i)
            for (int j = -ring; j <= ring; ++j) {
                // Leaves only the rim of the square, as its inside was tried in the smaller rings.
                // Ring 0 is the middle, ring 12 reaches from 1% to 99% of the thing's size.
                if (std::max(std::abs(i), std::abs(j)) != ring) continue;
                const Point local{thing.width * (.5 + .49 * i / steps),
                                  thing.height * (.5 + .49 * j / steps)};
                if (!thing.covers(local)) continue;
                const Point at = thing.toStage()(local);
                if (at.x < 0 || at.y < 0 || at.x > app.stage.width() || at.y > app.stage.height()) continue;
                // A thing without onTap is not asked whether it lies on top; its first covered
                // point on the stage will do.
                if (!thing.onTap || isFree(at)) return at;
            }
    return {};
}

// Closes the bag only if it is open, not in use, and the thing belongs to the world behind it.
// True means that the bag really did close and another try is worthwhile.
bool Hands::closeBagOver(const stage::Object& thing) {
    const auto* game = app.game();
    if (!game || !game->inventory->isOpen() || game->inventory->inUse() || !liesIn(game->world, thing))
        return false;
    tap("inventory_button");
    pass(400ms);
    return !game->inventory->isOpen();
}

// Prefers a point with room for a miss, then closes the bag if that may help, and only then
// settles for a point that is free by itself.
Point Hands::reach(const std::string& name) {
    const auto* thing = find(name);
    if (!thing) throw Failed("there is no " + name + " here");
    if (const auto at = freePoint(*thing, true)) return *at;
    // This repeats once at most: with the bag closed, closeBagOver gives false.
    if (closeBagOver(*thing)) return reach(name);
    if (const auto at = freePoint(*thing, false)) return *at;
    const auto* above = app.stage.tappable(thing->toStage()({thing->width / 2, thing->height / 2}));
    throw Failed(name + " cannot be reached; above it lies " +
                 (!above                ? "nothing that can be touched"
                  : above->name.empty() ? "a thing without a name"
                                        : above->name));
}

Point Hands::fromInner(Point fraction) const {
    return game::innerArea(app.stage.width(), app.stage.height()).at(fraction);
}

// --- What the open bag hides

constexpr int across = 100, down = 62;  // points of a picture that are looked at

// Samples the inner area at the centres of 100 by 62 cells; i = 250 is column 50 of row 2, at the
// fractions .505 and about .04. Things outside the world give no points.
std::vector<Point> Hands::spread(const std::string& name) const {
    const auto* thing = find(name);
    if (!thing || !liesIn(app.game()->world, *thing)) return {};
    std::vector<Point> points;
    for (int i = 0; i < across * down; ++i) {
        const Point at = fromInner({(i % across + .5) / across, (i / across + .5) / down});
        if (thing->covers(thing->fromStage(at))) points.push_back(at);
    }
    return points;
}

bool Hands::showsBesideBag(const std::vector<Point>& points) {
    auto& game = *app.game();
    const bool wasOpen = game.inventory->isOpen();
    // Called before and after the count: it opens a closed bag and then closes it again, and
    // leaves alone a bag that was open already.
    const auto turnBag = [&] {
        if (!wasOpen) game.inventory->toggle(), pass(300ms);
    };
    const auto isFree = [&](Point at) {
        // Anything of these two layers at the point hides it, whether or not it can be touched.
        return std::ranges::none_of(app.stage.under(at), [&](const auto& thing) {
            return liesIn(game.hudLayer, *thing) || liesIn(game.inventoryLayer, *thing);
        });
    };
    Point middle;
    for (Point at : points) middle = middle + at * (1. / points.size());
    turnBag();
    const auto free = std::ranges::count_if(points, isFree);
    const bool isMiddleFree = isFree(middle);
    turnBag();
    // A twentieth of the 6200 samples, 310 points, is enough by itself; smaller things need their
    // middle and at least half their points free.
    const bool isWide = free >= across * down / 20;  // nobody misses a sheet of water
    return isWide || (isMiddleFree && 2 * free >= std::ssize(points));
}

// --- Moving

Point Hands::missed(Point at, double side) const {
    // The miss is a share of the inner area's width, so it grows with the window; side is an angle
    // in radians.
    const double by = miss * game::innerArea(app.stage.width(), app.stage.height()).width;
    return at + Point{std::cos(side), std::sin(side)} * by;
}

// The way needs at least one point; a single one is just a press and a release.
void Hands::move(const std::vector<Point>& way) {
    double side = chance();  // goes round, so that a hand that misses bows its lines and cuts its corners
    app.stage.press(missed(way.front(), side));
    pass(30ms);
    for (size_t i = 1; i < way.size(); ++i) {
        const Point step = way[i] - way[i - 1];
        // No step is longer than 6: a line of 100 takes 17 steps, or 136 ms at 8 ms each. Two
        // equal points still make one step.
        const int steps = std::max(1, int(std::ceil(stage::length(step) / 6)));
        for (int k = 1; k <= steps; ++k) {
            app.stage.drag(missed(way[i - 1] + step * (double(k) / steps), side += .2));
            pass(8ms);
        }
    }
    app.stage.release(missed(way.back(), side));
}

void Hands::tap(const std::string& name) { tapOn(reach(name)); }

void Hands::tapAt(Point inner) { tapOn(fromInner(inner)); }

void Hands::tapOn(Point at) {
    const double side = chance();
    app.stage.press(missed(at, side));
    pass(60ms);
    // Lets go one radian further round the circle than the press, so an inaccurate tap also slides
    // a little.
    const Point slipped = missed(at, side + 1);
    if (miss) app.stage.drag(slipped);
    app.stage.release(slipped);
}

void Hands::press(const std::string& key) {
    app.stage.onKey({key, true});
    pass(60ms);
    app.stage.onKey({key, false});
}

void Hands::stroke(const std::vector<std::string>& names) {
    std::vector<Point> way;
    for (const auto& name : names) way.push_back(middle(name));
    move(way);
}

void Hands::stroke(const std::vector<Point>& inner) {
    std::vector<Point> way;
    for (Point p : inner) way.push_back(fromInner(p));
    move(way);
}

// Only makes sure that the thing can be found; the points alone decide where the stroke begins.
void Hands::pull(const std::string& name, const std::vector<Point>& inner) {
    if (!find(name)) throw Failed("there is no " + name + " here");
    stroke(inner);
}

void Hands::turn(const std::string& name, double degrees) {
    auto* thing = find(name);
    if (!thing) throw Failed("there is no " + name + " here");
    const Point axle = thing->toStage()({thing->width * thing->anchorX, thing->height * thing->anchorY});
    Point arm = reach(name) - axle;
    // Held at the axle, the arm would have no direction and turning it would move nothing, so a
    // grip off the axle is used instead.
    if (stage::length(arm) < 1) arm = {0, -.4 * std::min(thing->width, thing->height)};
    std::vector<Point> way;
    // A quarter turn becomes 9 steps of 10 degrees; even the smallest turn gets two.
    const int steps = std::max(2, int(std::abs(degrees) / 10));
    for (int i = 0; i <= steps; ++i) way.push_back(axle + stage::Affine::turn(degrees * i / steps)(arm));
    move(way);
}

// --- Items

void Hands::openBarOn(const std::string& item) {
    auto* game = app.game();
    if (!game) throw Failed("there is no inventory outside the game");
    if (!game->inventory->isOpen()) {
        tap("inventory_button");
        pass(400ms);
    }
    // An item counts as shown only if its middle can be touched, not when something else covers
    // it.
    const auto shows = [this](const std::string& name) {
        auto* thing = find(name);
        return thing && app.stage.tappable(thing->toStage()({thing->width / 2, thing->height / 2})) == thing;
    };
    for (const char* arrow : {"inventory_left", "inventory_right"})
        while (!shows(item) && shows(arrow)) {
            // Goes left until the item shows or that arrow no longer does, then right in the same
            // way, so the bar is searched from wherever it stood.
            tap(arrow);
            pass(700ms);
        }
    if (!shows(item)) throw Failed(item + " is not held");
}

void Hands::select(const std::string& item) {
    openBarOn(item);
    tap(item);
}

void Hands::drag(const std::string& item, const std::string& target) {
    openBarOn(item);
    // Something that listens is preferred as the target; otherwise middle() takes any thing of
    // that name, or throws.
    const auto* place = find(target);
    const Point to = place ? place->toStage()({place->width / 2, place->height / 2}) : middle(target);
    move({reach(item), to});
}

void Hands::combine(const std::vector<std::string>& items) {
    openBarOn(items.front());
    tap("combine_button");
    pass(500ms);
    for (const auto& item : items) {
        // Looked for anew each time, as reaching one item may have scrolled the next out of sight.
        openBarOn(item);
        tap(item);
        pass(200ms);
    }
    tap("combine_action");
    settle();
    tap("combine_close");
}

// Ends the app as if it had been cut off: the documents are copied while it still runs and put
// back afterwards, so whatever it writes on closing is lost. The caller's pointer is empty
// afterwards.
void pullPlug(std::unique_ptr<app::Application>& app, const std::filesystem::path& documents) {
    app->data().finish();  // real time stands still in here; a real disk has long been done
    const std::filesystem::path kept = documents.string() + "-kept";
    std::filesystem::copy(documents, kept, std::filesystem::copy_options::recursive);
    app.reset();
    std::filesystem::remove_all(documents);
    std::filesystem::rename(kept, documents);
}

}  // namespace play
