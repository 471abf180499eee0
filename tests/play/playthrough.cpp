// playthrough FILE.play ...: plays scripts through the real game, without a display. See
// tests/play/README.md.
#include <algorithm>
#include <filesystem>
#include <fstream>
#include <iostream>
#include <iterator>
#include <map>
#include <random>
#include <set>
#include <sstream>
#include <utility>

#include "app/keys.h"
#include "game_screen/close_up.h"
#include "game_screen/game.h"
#include "game_screen/inventory.h"
#include "game_screen/inventory_list.h"
#include "game_screen/labels.h"
#include "game_screen/map.h"
#include "hints/table.h"
#include "memory/catalogue.h"
#include "names/numbers.h"
#include "play/hands.h"
#include "stage/photo.h"

namespace fs = std::filesystem;
using namespace std::chrono_literals;

namespace play {

// Plays text scripts line by line through a running game and stops at the first line that goes
// wrong. main reads the options and gives each script to playThrough, which feeds its lines to one
// shared Script, so a later file finds the game as the earlier one left it. Script::run turns a
// line into calls on Hands, lets the game settle, then checks what could be seen beside the bag. A
// second Script can take over a copy of the saved folder and follow the hint button by a guide
// file. A failed check throws Failed, which playThrough prints with file and line number.
static bool isNumber(const std::string& text) {
    return !text.empty() && text.find_first_not_of("-.0123456789") == std::string::npos;
}

// The whole text is checked before it is converted, because std::stod alone would read "12x" as 12
// and drop the rest.
static double number(const std::string& text) {
    if (!isNumber(text)) throw Failed(text + " is no number");
    return std::stod(text);
}

// Zero in doubt, astray or miss switches that behaviour off, and an empty shots folder means that
// no pictures are written.
struct Options {
    std::vector<std::string> scripts;
    std::string language = "english", platform, shots;
    double width = 1280, height = 800;
    int doubt = 0;    // after so many lines another player takes over, who only follows the light bulb
    int astray = 0;   // the seed of what he does besides, in any order
    double miss = 0;  // by how much of the picture's width the hand does
    int seed = 1;     // of the ways it misses
};

class Script {
  public:
    explicit Script(const Options& options) : options(options) { open(); }

    // Everything from '#' on is dropped, also within quotes, and a line with nothing else on it
    // does nothing. A last word "&" leaves out the settling, so that the next line acts while this
    // one's effects are still going on.
    void run(std::string line) {
        line = line.substr(0, line.find('#'));
        std::istringstream words(line);
        std::string statement;
        if (!(words >> statement)) return;
        std::vector<std::string> arguments;
        for (std::string word; words >> word;) arguments.push_back(word);
        const bool waits = arguments.empty() || arguments.back() != "&";
        if (!waits) arguments.pop_back();
        const bool drops = statement == "drag";
        // This has to be gathered before the statement acts, since a thing that is taken may be
        // gone afterwards. drops serves as an index too: a tap watches its first argument, a drag
        // its second, the target.
        const auto touched = (drops || statement == "tap") && arguments.size() > drops
                                 ? touch(arguments[drops], drops)
                                 : Touched{};
        // act tells whether the statement is one whose effects need time. Those that wait by
        // themselves, or only prepare or check something, return false.
        const bool acts = act(statement, arguments, line);
        if (acts && waits) hands->settle();
        checkThatItShows(touched);
        // The app is null after "quit" and "kill", so there is no language to compare then.
        if (app && app->texts().language() != options.language)
            throw Failed("the game speaks " + app->texts().language());
    }

    std::set<std::string> hidden;  // what the open bag hides, each after its screen's number

    // Whoever goes on from here with nothing but the light bulb must come to the credits. Locks are not left
    // half turned.
    void tryLightBulbAlone() {
        if (!app || !app->game() || app->game()->screen()->closeUp) return;
        // The copy below takes the save from the folder, so the data is finished before the files
        // are read.
        app->data().finish();
        constexpr stage::Point windows[] = {{1920, 1080}, {1024, 768}, {2560, 1080}, {2340, 1080}};
        Options others = options;
        others.width = windows[players % std::size(windows)].x;
        // players is raised only here, after the width has used it, so both sizes come from the
        // same entry. The sixth player has players == 5, and 5 % 4 picks 1024 x 768.
        others.height = windows[players++ % std::size(windows)].y;
        Script other(others);
        // The constructor has already opened a game on the other folder. It is ended before the
        // files are copied over, and "start" then opens a new one that continues from the copied
        // save.
        other.run("kill");
        fs::copy(folder.documents, other.folder.documents,
                 fs::copy_options::recursive | fs::copy_options::overwrite_existing);
        other.run("start");
        other.follow("light_bulb.txt");
    }

  private:
    // The bag opens whenever something is taken, and must be open for an item to be used. So what is taken
    // and what takes an item has to be seen beside it.
    struct Touched {
        std::string thing;
        std::vector<stage::Point> points;
        bool byItem = false;
        std::string screen, held, saved;
    };

    // Remembers what is needed to judge the tap or drag later: where the thing was seen and what
    // was held and saved. An empty result makes checkThatItShows pass without looking.
    Touched touch(const std::string& thing, bool drops) const {
        auto* game = app ? app->game() : nullptr;
        const auto* screen = game ? game->screen() : nullptr;  // none while a film plays
        // Over a close-up that takes no items the bag closes by itself.
        if (!screen || (screen->closeUp && !screen->takesItems())) return {};
        return {
            thing,  hands->spread(thing), drops || game->inventory->inUse(), app->data().get("scene"), held(),
            saved()};
    }

    // The names run together without a gap, which is enough because the text is only compared with
    // another one made the same way.
    std::string held() const {
        std::string all;
        for (const auto item : game::InventoryList(app->data()).items()) all += item.name();
        return all;
    }
    std::string saved() const {
        std::string all;
        for (const auto& entry : pendrel::newGame)
            all += app->data().get(pendrel::SaveKey::known(entry.key)) + ' ';
        return all;
    }

    // Empty points end the check at once. This also covers "quit" and "kill", after which app is
    // null and may not be followed.
    void checkThatItShows(const Touched& touched) {
        if (touched.points.empty() || !app->game()) return;
        // An item can do its work and stay in the bag, so a change in the saved values counts as
        // well. It counts only on the same screen, and only if an item was in play.
        const bool tookPart =
            touched.byItem && app->data().is("scene", touched.screen) && saved() != touched.saved;
        if (held() == touched.held && !tookPart) return;
        // A hidden thing does not stop the script. It goes into a set, so that one met several
        // times is reported once, when all scripts are through.
        if (!hands->showsBesideBag(touched.points)) hidden.insert(touched.screen + ' ' + touched.thing);
    }

    // Starts a game on this script's folder, so a second call finds what the first game saved
    // there. Hands keeps a reference to the app and is therefore made anew with it; its misses
    // begin again from the same seed.
    void open() {
        stage::Settings settings;
        settings.documents = folder.documents;
        settings.platform = options.platform;
        settings.windowWidth = options.width, settings.windowHeight = options.height;
        settings.silent = true;
        settings.seed = 1;
        app = std::make_unique<app::Application>(settings);
        app::handleKeys(*app, [] {});
        app->setLanguage(options.language);
        hands = std::make_unique<Hands>(*app, options.miss, options.seed);
    }

    // Waits up to 20 virtual seconds for the menu and, after the button, up to 30 for the game.
    // The loops end early as soon as what they wait for is there.
    void enterByMenu(const std::string& button) {
        app->start();
        for (int i = 0; i < 200 && app->stage.sceneName() != "homeview"; ++i) hands->pass(100ms);
        app->setLanguage(options.language);  // the first start has chosen the device's own
        hands->pass(2s);
        hands->tap(button);
        if (button == "start_button") {
            hands->pass(1s);
            hands->tap("begin_button");  // with the difficulty that is set
        }
        for (int i = 0; i < 300 && !app->game(); ++i) hands->pass(100ms);
        if (!app->game()) throw Failed("the menu does not lead into the game");
    }

    void newGame() {
        enterByMenu("start_button");
        for (int i = 0; i < 200 && !hands->find("skip_button"); ++i) hands->pass(100ms);
        hands->tap("skip_button");
        hands->pass(500ms);
        hands->tap("alert_1");
        hands->settle();
    }

    // The comma expressions do the work first and then give the answer for run: true if it shall
    // settle, false if not.
    bool act(const std::string& statement, const std::vector<std::string>& a, const std::string& line) {
        // Arguments are fetched through this, so a line that is too short fails with a message
        // instead of reading past the end of the vector.
        const auto word = [&](size_t i) -> const std::string& {
            if (i >= a.size()) throw Failed("something is missing here");
            return a[i];
        };
        const auto point = [&](size_t i) { return stage::Point{number(word(i)), number(word(i + 1))}; };

        if (!app && statement != "start") throw Failed("the game has ended; start it");
        if (statement == "new") return newGame(), false;
        if (statement == "set") return prepare(word(0), word(1)), false;
        // What "set" and "give" collect reaches the game at the next "load". It is not emptied
        // there, so a further "load" takes it along as well.
        if (statement == "give") return given.insert(given.end(), a.begin(), a.end()), false;
        if (statement == "load") return hands->enter(word(0), prepared, given), false;
        if (statement == "tap") {
            // A first word made of digits, points and minus signs is a place: "tap .5 .5" touches
            // the middle of the inner area, while "tap button 3" touches a named thing three
            // times.
            if (isNumber(word(0))) return hands->tapAt(point(0)), true;
            const int times = a.size() > 1 ? int(number(a[1])) : 1;
            for (int i = 0; i < times; ++i) {
                // The pause lies between taps, so a single tap has none and the last one is
                // followed by run's settling alone.
                if (i) hands->pass(300ms);
                hands->tap(a[0]);
            }
            return true;
        }
        if (statement == "type") {
            for (const char key : digits(word(0))) {
                hands->tap(keyFor(key));
                hands->pass(300ms);
            }
            return true;
        }
        if (statement == "press") return hands->press(word(0)), true;
        if (statement == "stroke") {  // NAME NAME ... or X Y X Y ...
            if (!isNumber(word(0))) return hands->stroke(a), true;
            std::vector<stage::Point> way;
            // An odd count of numbers fails in point, which asks for the missing second one.
            for (size_t i = 0; i < a.size(); i += 2) way.push_back(point(i));
            return hands->stroke(way), true;
        }
        if (statement == "select") return hands->select(word(0)), true;
        if (statement == "drag") return hands->drag(word(0), word(1)), true;
        if (statement == "combine") return hands->combine(a), true;
        if (statement == "pull") {  // NAME X Y > X Y > ...
            std::vector<stage::Point> way;
            // Steps of three pass over the ">" between points. In "pull lever .1 .2 > .3 .4" the
            // points start at arguments 1 and 4.
            for (size_t i = 1; i < a.size(); i += 3) way.push_back(point(i));
            return hands->pull(word(0), way), true;
        }
        if (statement == "turn") return hands->turn(word(0), number(word(1))), true;
        if (statement == "solve") {
            if (!app->game() || !app->game()->screen()->closeUp)
                throw Failed("there is nothing to solve here");
            return app->game()->screen()->closeUp->solve(), true;
        }
        if (statement == "wait")
            return word(0) == "idle" ? hands->waitIdle() : hands->pass(stage::Time{number(a[0])}), false;
        // word(1) is called for its check alone: expect reads a[0] and a[1] without looking at the
        // size.
        if (statement == "expect") return word(1), expect(a, line), false;
        if (statement == "shot") return shoot(word(0)), false;
        if (statement == "view") return view(word(0)), false;
        if (statement == "walk") return walk(int(number(word(0)))), true;
        if (statement == "follow") return follow(word(0)), false;
        // The game is told of its end before it is destroyed, unlike "kill", which takes it down
        // unannounced. Until "start" makes new ones, hands refers to an app that is gone; the test
        // at the top of act keeps it from being used.
        if (statement == "quit") return app->stage.system("exit"), app.reset(), false;
        if (statement == "kill") return pullPlug(app, folder.documents), false;
        if (statement == "start") return open(), enterByMenu("continue_button"), hands->waitIdle(), false;
        throw Failed("nobody knows the statement " + statement);
    }

    // Words are checked as those in the code are, see tools/names.
    void prepare(const std::string& key, const std::string& value) {
        const auto* entry = pendrel::findEntry(key);
        // Blanks at both ends let the search below match whole words: with " no yes " a value "ye"
        // is refused, though it is a part of "yes". An unknown key has no words, so each value for
        // it that begins with a letter fails.
        const auto words = entry ? std::string(" ") + entry->value + ' ' + entry->later + ' ' : "";
        if (std::isalpha(value[0]) && words.find(' ' + value + ' ') == std::string::npos)
            throw Failed(key + " never is " + value);
        prepared.emplace_back(key, value);
    }

    // As they are written, of the door that is named, or those that the keypad shown here wants.
    std::string digits(const std::string& word) const {
        // A door's name comes first, then "code", which asks the open close-up. Whatever else is
        // written is typed as it stands, character by character.
        for (const auto& [door, number] : numbers::all)
            if (word == door) return std::string(number);
        if (word != "code") return word;
        const auto* screen = app->game() ? app->game()->screen() : nullptr;
        const std::string code = screen && screen->closeUp ? screen->closeUp->code() : "";
        if (code.empty()) throw Failed("nothing here wants a number");
        return code;
    }

    std::string keyFor(char digit) const {
        // Keypads name their keys in different ways, so the first form that can be touched now
        // wins: for 7 it tries "button_7", then "button7" and so on.
        for (const char* name : {"button_", "button", "keypad_button_", "door_button_"})
            if (hands->find(name + std::string{digit})) return name + std::string{digit};
        throw Failed(std::string("there is no key ") + digit);
    }

    void expect(const std::vector<std::string>& a, const std::string& line) {
        auto* game = app->game();
        if (a[0] == "item" || a[0] == "no") {
            const std::string& name = a.back();
            const auto item = game::Item::known(name);
            if (!item) throw Failed("there is no such thing as " + name);
            // The two forms share one test: "item" wants has() to be true, "no" wants it false.
            // Without a game both fail.
            if (!game || game->inventory->has(*item) != (a[0] == "item"))
                throw Failed(name + (a[0] == "item" ? " is not held" : " is held"));
        } else if (a[0] == "remark") {
            // The remark is cut from the whole line, since splitting into words has lost its
            // spacing. It is written in the script's wording and looked up in the texts, so one
            // script serves for each language.
            const auto from = line.find('"') + 1;
            const auto wanted = app->texts()(line.substr(from, line.rfind('"') - from));
            const auto shown = game ? game->labels->shownRemark() : "";
            if (shown != wanted) throw Failed("the remark is \"" + shown + "\"");
        } else {
            const auto value = app->data().get(pendrel::SaveKey::known(a[0]));
            if (value != a[1]) throw Failed(a[0] + " is " + value);
        }
    }

    void shoot(const std::string& name) {
        // Scripts may ask for pictures freely; without a folder for them the statement does
        // nothing.
        if (options.shots.empty()) return;
        fs::create_directories(options.shots);
        stage::savePicture(app->stage, (fs::path(options.shots) / (name + ".png")).string(),
                           int(options.width), int(options.height));
    }

    // --- The light bulb

    // What the light bulb answers: a remark in English, or the name of a set of cards.
    std::string askLightBulb() {
        if (!app->game()) return "";  // the story is over
        while (app->game()->screen()->closeUp) hands->tap("gobackButtonClick"), hands->settle();
        // The answer is worked out from the saved data before the button is tapped, and then
        // serves as the measure for the remark that the game shows.
        const auto answer = hints::answer(hints::table(), app->data());
        hands->tap("hint_button");
        if (const auto* cards = std::get_if<hints::Cards>(&answer)) {
            hands->settle();
            hands->tapAt({.02, .5});  // puts them away
            hands->settle();
            return std::string(cards->set);
        }
        if (!std::get_if<hints::Remark>(&answer)) return "";
        const std::string english(std::get<hints::Remark>(answer).english);
        if (const auto& shown = app->game()->labels->shownRemark(); shown != app->texts()(english))
            throw Failed("the light bulb says \"" + shown + "\" instead of \"" + english + '"');
        // The general remark to look around is the same at different times, so the act is put into
        // the name: with 2 in "act" the guide needs a section [look 2].
        return english == std::get<hints::Remark>(hints::lookAround()).english
                   ? "look " + app->data().get("act")
                   : english;
    }

    // What a file tells: what to do for each answer, below [ANSWER], and which screens nobody gets to while
    // a key holds one of some values: (KEY VALUE ...) SCREEN ...
    void readGuide(const std::string& file) {
        std::ifstream text("tests/play/" + file);
        std::vector<std::string> answers;  // that the next steps stand for
        for (std::string line; std::getline(text, line);)
            if (line.starts_with('[')) {
                // Answers pile up until an empty line. After "[A]", "x", "[B]", "y", the answer A
                // has the steps x and y, and B has only y.
                answers.push_back(line.substr(1, line.rfind(']') - 1));
            } else if (line.starts_with('(')) {
                // For "(KEY a b) 12 13" two doors are made, each shut while KEY holds a or b.
                const auto end = line.find(')');
                std::istringstream state(line.substr(1, end - 1)), screens(line.substr(end + 1));
                std::string key;
                state >> key;
                const std::vector<std::string> values(std::istream_iterator<std::string>(state), {});
                for (int screen; screens >> screen;)
                    doors.push_back({screen, pendrel::SaveKey::known(key), values});
            } else if (line.empty()) {
                answers.clear();
            } else {
                // Steps are added to those already known, and a line below no answer is dropped.
                for (const auto& answer : answers) steps[answer].push_back(line);
            }
    }

    // Goes there straight, but through no locked door that the guide knows of: up the ways back to where both
    // ways meet, and down from there.
    void walk(int screen) {
        const auto isShut = [this](int at) {
            return std::ranges::any_of(doors, [&](const Door& door) {
                return door.screen == at && std::ranges::count(door.shutWhile, app->data().get(door.key));
            });
        };
        // Holds the screen he is on and all those on his way back, up to but without 0, which
        // stands for no parent.
        std::set<int> above;
        for (int at = app->game()->screen()->number; at; at = parentOf(at)) above.insert(at);
        // Only the way down is tested for locks. From 5 (back to 2, then 1) to 7 (back to 2),
        // screen 7 is tested and the climb ends at 2, where both ways meet. Without doors from a
        // guide nothing is tested at all.
        for (int at = screen; !doors.empty() && !above.contains(at); at = parentOf(at))
            if (!at || isShut(at)) throw Failed("nobody gets to " + std::to_string(screen) + " now");
        app->game()->change(screen);
    }
    // While its key holds its value, a way back that leads to 0 cuts the screen off, so walk finds
    // no way through it.
    int parentOf(int screen) const {
        for (const auto& way : game::otherWaysBack)
            if (way.from == screen && way.to == 0 && app->data().is(way.key, way.value)) return 0;
        return game::parentOf(screen);
    }

    // A step that fails does not stop the ones after it. Only the last failure is kept, for follow
    // to show if the answer does not change; exceptions other than Failed go through.
    void take(const std::vector<std::string>& way, std::string& failed) {
        for (const auto& step : way) try {
                run(step);
            } catch (const Failed& failure) { failed = "\n    " + step + ": " + failure.what(); }
    }

    // Does something that the story wants at some time, and seldom all of it. Locks are not left half turned.
    void goAstray() {
        std::string failed;
        // Picks one answer's steps at random, so steps must not be empty. Each step is left out
        // one time in four, except waits and whatever comes while a close-up is open.
        for (const auto& step : std::next(steps.begin(), chance() % steps.size())->second)
            if (app->game() && (app->game()->screen()->closeUp || step.starts_with("wait") || chance() % 4))
                take({step}, failed);
        if (!app->game()) return;
        // Questions and open cards that a half-done series leaves behind would lie over the hint
        // button, so they are put away before follow asks again.
        for (const auto* no = "alert_2"; hands->find(no);) hands->tap(no), hands->settle();
        for (const auto* open : {"card_background", "combine_close"})
            if (hands->find(open)) hands->tapAt({.02, .5}), hands->settle();
    }

    // Plays what a file tells for each answer of the light bulb, until the story ends.
    void follow(const std::string& file) {
        readGuide(file);
        constexpr int patience = 40;  // for puzzles that are helped move by move
        int again = 0;
        std::string failed;  // a step may have been taken before, as long as the others lead on
        // The condition is tested after each question, so when the story has ended the empty
        // answer is not looked up. A step that ends it needs no mark in the guide.
        for (std::string next = askLightBulb(), last; app->game(); next = askLightBulb()) {
            if (!steps.contains(next)) throw Failed("nothing tells what to do about \"" + next + '"');
            // Only the same answer in a row counts against his patience. The 41st time throws,
            // with the last step that failed.
            if (next != last) again = 0, failed.clear();
            if (++again > patience) throw Failed("it goes on saying \"" + next + '"' + failed);
            last = next;
            take(steps[next], failed);
            for (int i = options.astray ? chance() % 20 : 0; i > 0; --i) goAstray();
        }
    }

    void view(const std::string& name) {
        if (!app->game()) return shoot(name);  // a menu is shown whole
        auto& game = *app->game();
        stage::Group* const over[] = {&game.hudLayer, &game.inventoryLayer, &game.remarkLayer};
        double alphas[std::size(over)];
        // Each layer's own alpha is kept, as it need not be 1, and put back after the picture is
        // taken.
        for (size_t i = 0; i < std::size(over); ++i) alphas[i] = std::exchange(over[i]->alpha, 0);
        shoot(name);
        for (size_t i = 0; i < std::size(over); ++i) over[i]->alpha = alphas[i];
    }

    const Options options;
    int players = 0;  // who took over, each in another window
    // Declared before app and so destroyed after it: the folder is still there while the game is
    // taken down.
    const Folder folder;
    std::unique_ptr<app::Application> app;
    // Declared after app, to which it holds a reference, and so destroyed first.
    std::unique_ptr<Hands> hands;
    std::vector<std::pair<std::string, std::string>> prepared;
    std::vector<std::string> given;

    struct Door {
        int screen;
        pendrel::SaveKey key;
        std::vector<std::string> shutWhile;
    };
    std::vector<Door> doors;
    std::map<std::string, std::vector<std::string>> steps;  // for each answer of the light bulb
    // Needs options, which is declared above and so set already. The same seed strays in the same
    // way; with 0 follow draws no numbers from it.
    std::mt19937 chance{unsigned(options.astray)};
};

static Options read(int count, char** arguments) {
    Options options;
    for (int i = 1; i < count; ++i) {
        const std::string word = arguments[i];
        // Moves i on, so that the loop does not take the value for a script's name.
        const auto next = [&]() -> std::string { return i + 1 < count ? arguments[++i] : ""; };
        if (word == "--language")
            options.language = next();
        else if (word == "--platform")
            options.platform = next();
        else if (word == "--shots")
            options.shots = next();
        else if (word == "--doubt")
            options.doubt = std::stoi(next());
        else if (word == "--astray")
            options.astray = std::stoi(next());
        else if (word == "--miss")
            options.miss = number(next());
        else if (word == "--seed")
            options.seed = std::stoi(next());
        else if (word == "--size") {
            const auto size = next();
            const auto by = size.find('x');
            // Empty options hold no script, which makes main print how to call the program.
            // "1280x800" is split at position 4.
            if (by == std::string::npos) return {};
            options.width = number(size.substr(0, by)), options.height = number(size.substr(by + 1));
        } else
            options.scripts.push_back(word);
    }
    return options;
}

// One that follows another goes on with what that one has left, so it skips its own preparations.
static bool playThrough(Script& script, const std::string& name, bool follows, int doubt) {
    std::ifstream file(name);
    std::string line;
    for (int number = 1; std::getline(file, line); ++number) {
        try {
            // The line with "load" is itself skipped: follows turns false only after it, and stays
            // so for the rest of the file.
            if (!follows) script.run(line);
            if (doubt && number % doubt == 0) script.tryLightBulbAlone();
            follows = follows && !line.starts_with("load");
        } catch (const std::exception& problem) {
            std::cerr << name << ':' << number << ": " << line << "\n    " << problem.what() << '\n';
            return false;
        }
    }
    return true;
}

}  // namespace play

int main(int count, char** arguments) {
    const auto options = play::read(count, arguments);
    const auto exists = [](const std::string& name) { return fs::exists(name); };
    if (options.scripts.empty() || !std::ranges::all_of(options.scripts, exists))
        return std::cerr << "playthrough FILE.play ... [--language L] [--platform P] [--size WxH] "
                            "[--shots DIR] [--doubt LINES] [--astray SEED] [--miss PART] [--seed SEED]\n",
               2;
    play::Script script(options);
    // Compares addresses, not names, so only the first place in the list counts as the first, even
    // if a file is given twice.
    for (const auto& name : options.scripts)
        if (!play::playThrough(script, name, &name != &options.scripts.front(), options.doubt)) return 1;
    for (const auto& thing : script.hidden) std::cerr << "beneath the open bag: " << thing << '\n';
    // Returns 1 also if all lines passed but something lay beneath the bag; 2 is kept for a wrong
    // call.
    return script.hidden.empty() ? 0 : 1;
}
