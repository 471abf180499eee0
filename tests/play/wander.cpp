// wander [SEED [MOVES [damaged]]]: plays the first act at random, as a child with a finger or a mouse would,
// and finds out whether the game can be broken by it: a crash, a lock that stays, a thing that is lost or
// doubled. In a damaged game he comes to one screen after another, and finds anything at all in the saved
// values.
#include <filesystem>
#include <iostream>
#include <set>

#include "game_screen/close_up.h"
#include "game_screen/game.h"
#include "game_screen/inventory_list.h"
#include "game_screen/items.h"
#include "memory/catalogue.h"
#include "play/hands.h"
#include "screens/places.h"
#include "stage/painter.h"

namespace fs = std::filesystem;
using namespace std::chrono_literals;
using pendrel::SaveKey;
using stage::Point;

namespace play {

// What is taken is held, alone or as a part of something, until each of its locks has been opened.
struct Lock {
    SaveKey key;
    // What the key holds as long as this lock has not been opened. Any other value means that the
    // thing is no longer needed here.
    const char* unused;
};
struct Thing {
    SaveKey key;
    // Each item that contains the thing, itself included. A joined item stands in the rows of all
    // its parts: item_pipe6 counts for pipe1, pipe2 and pipe3.
    std::vector<game::Item> partOf;
    // Without locks a thing that is taken is expected in the bag for good; with several, until the
    // last of them is open.
    std::vector<Lock> locks = {};
};
static const Thing things[] = {
    {"jumpercable", {"item_jumpercable"}},
    {"pipewrench", {"item_pipewrench"}, {{"pipe2", "no"}, {"kitchenettepipe", "on"}}},
    {"lugwrench", {"item_lugwrench"}},
    {"rim", {"item_rim"}},
    {"fan", {"item_fan"}},
    {"gear", {"item_gear"}},
    {"ladder", {"item_ladder"}},
    {"boots", {"item_boots"}},
    {"pipe1", {"item_pipe1", "item_pipe4", "item_pipe6"}},
    {"pipe2", {"item_pipe2", "item_pipe4", "item_pipe5", "item_pipe6"}, {{"waterpipe7", "0"}}},
    {"pipe3", {"item_pipe3", "item_pipe5", "item_pipe6"}, {{"waterpipe7", "0"}}},
    {"propanetank", {"item_propanetank", "item_propanetanknozzle"}, {{"tunnelcabinetlid", "iced"}}},
    {"nozzle", {"item_nozzle", "item_propanetanknozzle"}, {{"tunnelcabinetlid", "iced"}}},
    {"grease", {"item_grease"}, {{"trainhatch", "closed"}}},
    {"cabinkey", {"item_cabinkey"}, {{"cabindoor", "locked"}}},
    {"trianglekey", {"item_trianglekey"}, {{"slidingdoorlid", "closed"}}},
    {"jigsawpieces", {"item_jigsawpieces"}},
    {"keycard", {"item_keycard"}},
    {"bag1", {"item_bag1"}},
    {"bag2", {"item_bag2"}},
    {"bag3", {"item_bag3"}},
    {"scraper", {"item_scraper"}, {{"kitchenettewall", "unscraped"}}},
    {"coloredpuzzledial", {"item_puzzledial"}},
    {"faucethandle", {"item_faucethandle"}},
    {"extensioncord", {"item_extensioncable"}},
    {"supplyclosetkey", {"item_keysupplycloset"}, {{"supplyroomdoor", "closed"}}},
    {"sledgehammer", {"item_sledgehammer"}, {{"officewall", "intact"}}},
    {"dollar1", {"item_dollarcoin1"}},
    {"dollar2", {"item_dollarcoin2"}},
    {"dollar3", {"item_dollarcoin3"}},
    {"quarter", {"item_quartercoin"}, {{"act1_3_toolbox", "closed"}}},
    {"lockerkey", {"item_lockerkey"}, {{"act1_3_locker", "closed"}}},
    {"lockingpliers", {"item_lockingpliers"}, {{"act1_3_kitchendoor2", "closed"}}},
    {"woodenplank1", {"item_woodenplank1"}},
    {"woodenplank2", {"item_woodenplank2"}},
    {"scissors1", {"item_scissors2", "item_scissors"}, {{"act1_3_drawer", "closed"}}},
    {"scissors2", {"item_scissors1", "item_scissors"}, {{"act1_3_drawer", "closed"}}},
    {"keyboard", {"item_keyboard"}},
    {"keycardreader", {"item_keycardreader"}},
    {"fuse", {"item_fuse"}},
};

// Draws one move after another from a seeded generator and checks the saved data against the bag
// in between. Each move writes to last before it acts, so main can name it when something throws.
// The same seed and arguments draw the same numbers, which makes a failure repeatable.
class Wanderer {
  public:
    Wanderer(unsigned seed, bool isDamaged) : seed(seed), isDamaged(isDamaged), chance(seed) {
        // Numbers without a builder are left out, so leap and damage choose among screens that can
        // be built.
        for (int screen = 1; screen <= game::lastScreen; ++screen)
            if (game::builderOf(screen)) built.push_back(screen);
        open();
        hands->enter("3");
    }

    void wander(int moves) {
        for (int i = 1; i <= moves; ++i) {
            // Damage comes before moves 1, 9, 17 and so on, which gives him eight moves on each
            // screen he is put on.
            if (isDamaged && i % 8 == 1) damage();
            move();
            // 400ms stands there twice and so comes up two times in five. With 0ms the next move
            // follows while the last one's effects have hardly begun.
            hands->pass(pick<stage::Time>({0ms, 30ms, 400ms, 400ms, 2s}));
            // A move can end in the menu, after a restart for one. Going on from there takes the
            // button, or in a damaged game the next screen.
            if (app->stage.sceneName() == "homeview") isDamaged ? damage() : comeBack();
            // Damaged values contradict each other by design, so the table of things can say
            // nothing about them.
            if (!isDamaged) checkThings();
            if (i % 20 == 0) checkLocks();
            if (app->game()) seen.insert(app->data().get("scene"));
        }
    }
    std::string summary() const {
        return std::to_string(seen.size()) + " screens, " + std::to_string(held().size()) + " things in hand";
    }
    std::string last;  // what he did

  private:
    void open() {
        stage::Settings settings;
        settings.documents = folder.documents;
        // Odd seeds play on one platform and even ones on the other, so a row of seeds covers
        // both.
        settings.platform = seed % 2 ? "ios" : "macos";
        settings.silent = true;
        settings.seed = seed;
        app = std::make_unique<app::Application>(settings);
        hands = std::make_unique<Hands>(*app);
    }

    // Both ends are included: upTo(1) is 0 or 1, and upTo(99) has a hundred outcomes.
    int upTo(int most) { return int(chance() % unsigned(most + 1)); }
    double part() { return upTo(1000) / 1000.; }
    template <class T>
    T pick(const std::vector<T>& from) {
        // The vector must not be empty, since upTo(-1) would divide by zero.
        return from[upTo(int(from.size()) - 1)];
    }

    // --- What he does

    void move() {
        auto* game = app->game();
        const int what = upTo(99);
        const auto items = game ? held() : std::vector<game::Item>{};
        // Only Failed is swallowed, and only for the move itself. What the checks and comeBack
        // throw, and other exceptions, end the run.
        try {
            if (what < 50 || !game)
                tap();
            else if (what < 62)
                pull();
            else if (what < 88 && !items.empty())
                useItem(pick(items));
            else if (what < 92 && items.size() > 1)
                joinSome(items);
            else if (what < 94)
                leap();
            else if (what < 96 && game->screen() && game->screen()->closeUp)
                solve();
            else if (what == 96)
                reshape();
            else if (what == 97)
                app->stage.system(last = pick<std::string>({"suspend", "resume"}));
            else if (what >= 98)
                restart();
        } catch (const Failed&) {
            // What he reached for lies hidden.
        }
    }

    static void collect(stage::Group& group, std::vector<stage::Object*>& found) {
        // A group that is invisible or frozen is passed over with all that is in it.
        if (group.alpha == 0 || group.frozen) return;
        for (auto& child : group.children) {
            // Both lines can apply to one child: a group is searched and, if it reacts to touch
            // itself, listed too.
            if (auto* inner = dynamic_cast<stage::Group*>(child.get())) collect(*inner, found);
            if (child->onTap || child->onTouch) found.push_back(child.get());
        }
    }
    stage::Object* something() {
        auto* screen = app->game() ? app->game()->screen() : nullptr;
        // Where there are hotspots he takes one three times out of four. Otherwise it is anything
        // on the stage that reacts, buttons and the bag among them.
        if (screen && !screen->hotspots.empty() && upTo(3))
            return screen->hotspots[upTo(int(screen->hotspots.size()) - 1)].area;
        std::vector<stage::Object*> all;
        collect(*app->stage.root, all);
        if (all.empty()) throw Failed("nothing to touch");
        return pick(all);
    }
    Point somewhereOn(const stage::Object& thing) {
        // Stays a tenth away from each edge: on a thing 200 wide, between 20 and 180. The point is
        // made in the thing's own measure and then carried over to the stage.
        return thing.toStage()({thing.width * (.1 + .8 * part()), thing.height * (.1 + .8 * part())});
    }

    void tap() {
        const auto* thing = something();
        last = "tap " + thing->name;
        // Worked out before the press, because what the touch sets off may remove the thing. The
        // pointer is not used after this.
        const Point at = somewhereOn(*thing);
        // One tap in ten comes from a second finger.
        const int finger = upTo(9) ? 0 : 1;
        app->stage.press(at, finger);
        hands->pass(stage::Time(upTo(120)));
        app->stage.release(at, finger);
    }

    void pull() {
        const auto* thing = something();
        last = "pull " + thing->name;
        Point at = somewhereOn(*thing);
        const int finger = upTo(1);
        app->stage.press(at, finger);
        for (int corners = upTo(5); corners >= 0; --corners) {
            // Each leg goes up to 50 to either side on both axes, or up to 500 one time in four,
            // far enough to leave the thing or the screen.
            const Point way = Point{part() - .5, part() - .5} * (upTo(3) ? 100 : 1000);
            for (int i = 0; i < 10; ++i) {
                at = at + way * .1;
                app->stage.drag(at, finger);
                hands->pass(10ms);
            }
        }
        // One pull in ten is broken off instead of let go, so that things must also cope with a
        // touch that has no proper end.
        if (upTo(9))
            app->stage.release(at, finger);
        else
            app->stage.cancelTouches();
    }

    void useItem(game::Item item) {
        const std::string name(item.name());
        std::vector<std::string> places;
        if (auto* screen = app->game()->screen())
            for (const auto& spot : screen->hotspots) places.push_back(spot.name);
        if (places.empty()) return;
        const auto place = pick(places);
        last = "use " + name + " on " + place;
        // Both ways of using an item get half of the tries: dragging it there, or choosing it and
        // then tapping the place.
        if (upTo(1)) return hands->drag(name, place);
        hands->select(name);
        hands->tap(place);
    }

    // Takes a copy, which it may shuffle. There must be two items at least, since names[1] is read
    // below.
    void joinSome(std::vector<game::Item> items) {
        std::ranges::shuffle(items, chance);
        std::vector<std::string> names;
        // The first two are always taken. The draw matters only at i == 2, where it lets a third
        // one in half of the time.
        for (int i = 0; i <= 1 + upTo(1) && i < int(items.size()); ++i) names.emplace_back(items[i].name());
        last = "join " + names[0] + ", " + names[1];
        hands->combine(names);
    }

    // Doors that take long to open shall not keep him from what lies behind them. He leaps to where ways go
    // on, not into a close-up: its screen may not yet let him in.
    void leap() {
        int screen = 0;
        while (!screen) screen = game::parentOf(pick(built));
        last = "leap to " + std::to_string(screen);
        app->game()->change(screen);
    }

    void reshape() {
        const int width = 800 + 100 * upTo(12);
        last = "window " + std::to_string(width) + "x700";
        app->stage.resize(width, 700);
    }

    void solve() {
        last = "solve " + app->data().get("scene");
        app->game()->screen()->closeUp->solve();
    }

    // Ends the game in one of two ways and opens it again on the same folder, so what was saved is
    // all that remains. It stops at the menu; wander goes on from there.
    void restart() {
        last = upTo(1) ? "quit" : "kill";
        if (last == "kill")
            pullPlug(app, folder.documents);
        else
            app->stage.system("exit"), app.reset();
        open();
        app->start();
        for (int i = 0; i < 200 && app->stage.sceneName() != "homeview"; ++i) hands->pass(100ms);
    }

    void comeBack() {
        hands->pass(2s);
        hands->tap("continue_button");
        for (int i = 0; i < 300 && !app->game(); ++i) hands->pass(100ms);
        if (!app->game()) throw Failed("the menu does not lead back into the game");
    }

    // --- Damage

    // Few keys or all of them hold what no game writes there: numbers beyond all bounds, others' words.
    void damage() {
        auto& data = app->data();
        // Each round starts from a new game's values, so that with a small share most keys are
        // whole and only a few are wrong.
        data.reset(pendrel::newGame);
        const int share = pick<int>({5, 50, 100});
        const auto spoil = [&](const auto& entries) {
            // share is a percentage, as upTo(99) gives 0 to 99: with 100 each entry is spoiled,
            // with 5 about one in twenty.
            for (const auto& entry : entries)
                if (upTo(99) < share) data.set(SaveKey::known(entry.key), anything(entry));
        };
        spoil(pendrel::newGame), spoil(pendrel::settings), spoil(pendrel::loudness);
        // Set after the spoiling, which may have hit these two keys as well. The screens come in
        // turn, not by chance, so that none is left out if there are enough rounds.
        data.set("starting", "no");
        data.set("scene", std::to_string(built[visited++ % built.size()]));
        last = "come to " + data.get("scene");
        std::cout << last << std::endl;  // a crash leaves no other word
        app->stage.goTo("screenview");
        hands->pass(2s);
        // Draws the screen at half size into a small picture, so that the painter also has to deal
        // with what the damaged values have led to.
        painter.paint(*app->stage.root, stage::Affine::scale(.5, .5), pixels);
    }

    // Where a number belongs, mostly another one.
    std::string anything(const pendrel::Entry& entry) {
        static const std::vector<std::string> numbers{
            "-1", "0", "1", "7", "99", "2e9", "nan", "1e300", "-1e300", "0.5_0.5", "7,1e300_1e300"};
        static const std::vector<std::string> words{"",       "nil", "yes",      "placed",  "open",
                                                    "solved", "on",  "unlocked", "combine", "complete"};
        const auto one = [this](const auto& table) { return table[upTo(int(std::size(table)) - 1)]; };
        if (std::string_view(entry.key).starts_with("item")) return std::string(one(game::itemNames).item);
        // The value in the table decides what kind of key this is: a digit or a minus sign in
        // front makes it a number.
        const bool isNumber = std::isdigit(entry.value[0]) || entry.value[0] == '-';
        // Three times out of four the kind fits, so a key for words still gets a number now and
        // then, and the other way round.
        if (upTo(3) ? isNumber : !isNumber) return pick(numbers);
        return upTo(1) ? pick(words) : one(pendrel::newGame).value;
    }

    // --- What must hold

    std::vector<game::Item> held() const { return game::InventoryList(app->data()).items(); }

    void checkThings() const {
        const auto items = held();
        for (const auto& thing : things) {
            const auto where = app->data().get(thing.key);
            const bool isNeeded =
                thing.locks.empty() || std::ranges::any_of(thing.locks, [this](const Lock& lock) {
                    return app->data().is(lock.key, lock.unused);
                });
            // A true value compares as 1 with the count below, so one test finds both the lost
            // thing (0 instead of 1) and the doubled one (2). With "yes" in cabinkey and "locked"
            // in cabindoor exactly one key must be held; once the door changes, none.
            const bool taken = (where == "yes" || where == "combine") && isNeeded;
            const auto count = std::ranges::count_if(
                items, [&](auto item) { return std::ranges::count(thing.partOf, item) > 0; });
            if (count != taken)
                throw Failed(std::string(thing.key.name()) + " is \"" + where + "\" and held " +
                             std::to_string(count) + " times");
        }
    }

    // The longest that anything takes is a film.
    void checkLocks() {
        // Waits up to three virtual minutes and ends as soon as the game is free, or gone because
        // the story or a move has led out of it.
        for (int i = 0; i < 180 && app->game() && app->game()->busy(); ++i) hands->pass(1s);
        if (app->game() && app->game()->busy()) throw Failed("the game stays busy");
    }

    const unsigned seed;
    const bool isDamaged;
    std::mt19937 chance;
    std::vector<int> built;
    std::size_t visited = 0;
    stage::Painter painter;
    const stage::Pixels pixels = stage::makePixels(400, 250, true);
    // Kept across restarts and declared before app, so that it outlives each game that writes into
    // it.
    const Folder folder;
    std::unique_ptr<app::Application> app;
    std::unique_ptr<Hands> hands;
    std::set<std::string> seen;
};

}  // namespace play

int main(int count, char** arguments) {
    if (count > 1 && !std::isdigit(arguments[1][0]))
        return std::cerr << "wander [SEED [MOVES [damaged]]]\n", 2;
    const unsigned seed = count > 1 ? std::stoul(arguments[1]) : 1;
    // Any third argument asks for a damaged game, whatever its wording.
    play::Wanderer wanderer(seed, count > 3);
    try {
        wanderer.wander(count > 2 ? std::stoi(arguments[2]) : 1000);
    } catch (const std::exception& problem) {
        // Seed and last move are what is needed to play the same run again and to know where it
        // broke.
        std::cerr << "seed " << seed << ", after \"" << wanderer.last << "\": " << problem.what() << '\n';
        return 1;
    }
    std::cout << wanderer.summary() << '\n';
}
