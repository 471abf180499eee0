/*
 * Builds the framework's systems over a stage and drives them turn by turn. The constructor makes
 * the fixed systems, adds the offers that are asked for or needed, lets all of them finish their
 * setup and then hooks into the stage. From there endTurn() leads: when the time system reports a
 * tick, it updates systems, cameras and game objects in this order, and it ends the data's turn in
 * either case. While paused, just input and mouse are updated.
 */
#include "framework/core.h"

#include <iostream>
#include <nlohmann/json.hpp>
#include <set>

#include "framework/cursor.h"
#include "framework/toolbox/camera.h"
#include "memory/copies.h"
#include "stage/alert.h"
#include "stage/device.h"

namespace pendrel {

static std::filesystem::path besideAssets(const char* folder, const stage::Stage& stage) {
    return stage.device->assets().parent_path() / folder;
}

namespace {
// The save store, which is read before any other system asks it.
struct Memory : System {
    explicit Memory(const stage::Device& device) : System("data"), data(savedCopies(device)) {}
    void postInit() override { data.load(), data.saveSoon(); }
    Data data;
};
}  // namespace

Core::Core(stage::Stage& stage, std::vector<Offer> offers)
    : Owner(stage.clock),
      stage(stage),
      utils(build<Utils>(stage)),
      data(build<Memory>(*stage.device).data),
      audio(build<Audio>(*stage.sound, data)),
      random(build<Random>(stage.chance)),
      colour(build<Colour>(random)),
      config(build<Config>(utils)),
      file(build<File>(utils)),
      font(build<Font>()),
      input(build<Input>(*this)),
      language(build<Language>(utils)),
      maths(build<Maths>()),
      mouse(build<Mouse>(*this)),
      music(build<Music>(*stage.sound, data)),
      sound(build<Sound>(*stage.sound, data)),
      system(build<Platform>(stage, config)),
      time(build<Time>()),
      timer(build<Timer>(random)),
      transition(build<Transition>(random)),
      texts(besideAssets("texts", stage)) {
    // The cursor is chosen by the same rules as the offers from outside, but before them.
    offers.insert(offers.begin(), offer<Cursor>("cursor"));
    build(offers);
    // Waits until all systems exist. The save is loaded in this loop, so the language below cannot
    // be read from it any earlier.
    for (const auto& system : systems) system->postInit();
    camera = createCamera();
    // A language the player has chosen goes before that of the device.
    speak(data.isSet("language") ? data.get("language") : languageOf(stage.device->language()));
    // The stage keeps these calls and may outlive the core, hence the test in each.
    stage.atTurnEnd([self = stage::Ref(*this)] {
        if (self) self->endTurn();
    });
    stage.onSystem([self = stage::Ref(*this)](const std::string& event) {
        if (self && (event == "suspend" || event == "exit")) self->data.farewell();
    });
}

// Cameras and objects go while the systems still exist. The systems are then taken from the back,
// so that a later one can still use an earlier one as it ends; clearing the list at once would not
// promise that order.
Core::~Core() {
    end();
    cameras.clear();
    gameObjects.clear();
    while (!systems.empty()) systems.pop_back();
}

// The members of "systems" in pendrel.ini.
static std::set<std::string> askedFor(const Utils& utils) {
    const auto ini = utils.decodeFile("pendrel.ini");
    // A file that holds no object yields no names. Of the members just the names count, not their
    // values.
    const auto table = ini.is_object() ? ini.value("systems", nlohmann::json()) : ini;
    std::set<std::string> names;
    if (table.is_object())
        for (const auto& [name, settings] : table.items()) names.insert(name);
    return names;
}

// An offer's "needed" is asked after the offers before it have been built, so it can take them
// into account. Names of systems that exist, fixed ones included, are struck off, and what remains
// is reported without stopping the start.
void Core::build(const std::vector<Offer>& offers) {
    auto asked = askedFor(utils);
    for (const Offer& offer : offers)
        if (asked.contains(offer.name) || (offer.needed && offer.needed(*this)))
            systems.push_back(offer.make(*this));
    for (const auto& system : systems) asked.erase(system->name);
    for (const auto& name : asked) std::cerr << "pendrel.ini: there is no system " << name << '\n';
}

void Core::setLanguage(const std::string& language) {
    // Kept in the save, where the next start finds it.
    data.set("language", language);
    speak(language);
}

void Core::speak(const std::string& language) {
    texts.use(language);
    // The alerts hold a font of their own, which has to follow the language.
    stage.alerts->font = texts.font();
}

void Core::endTurn() {
    if (time.tick(clock.now())) {
        keepScreenshot();
        update(time.delta());
    }
    // Outside the condition, so the save gets its turn even when no tick is due or the game is
    // paused.
    data.endTurn();
}

// Where one machine plays another, its button "screenshot" keeps what is seen, in every second frame.
void Core::keepScreenshot() {
    if (!system.isSimulator() || !input.isButtonPressed("screenshot")) return;
    // Changes at each tick while the button is held, and a picture is kept when it turns true: two
    // of four ticks.
    justTookScreenshot = !justTookScreenshot;
    if (!justTookScreenshot) return;
    if (const auto file = system.saveCapture()) std::cout << "screenshot: " << file->string() << std::endl;
}

void Core::update(double frames) {
    if (paused) {
        input.update(frames);
        mouse.update(frames);
        return;
    }
    for (const auto& system : systems) {
        ++system->lifetimeFrames;
        system->update(frames);
    }
    // Both lists may change on the way.
    std::erase_if(cameras, [](const auto& camera) { return camera->destroyed; });
    // Runs over a copy whose shared pointers keep each camera alive during the loop. One that is
    // added on the way gets its first update at the next tick.
    for (const auto& camera : std::vector(cameras)) {
        ++camera->lifetimeFrames;
        camera->update();
    }
    std::erase_if(gameObjects, [](const auto& object) { return object->markedForRemoval(); });
    for (const auto& object : std::vector(gameObjects)) {
        // An earlier object in this same loop may have marked it.
        if (object->markedForRemoval()) continue;
        ++object->frames;
        object->update(frames);
    }
}

// --- Things and cameras

std::vector<GameObject*> Core::getGameObjects() const {
    std::vector<GameObject*> all;
    // Objects marked for removal are among them until the next update; the core goes on owning all
    // of them.
    for (const auto& object : gameObjects) all.push_back(object.get());
    return all;
}

void Core::destroyAllGameObjects() {
    // Empties the list first, so that whatever marking an object sets off cannot disturb the loop.
    for (const auto& object : std::exchange(gameObjects, {})) object->markForRemoval();
}

Camera& Core::createCamera() { return *cameras.emplace_back(std::make_shared<Camera>(*this)); }

// An insertion sort by y plus half the height, smallest first. Neighbours change places when they
// are more than 1 out of order: 122 before 120 is swapped, 120.5 before 120 stays, so things
// almost level do not flip back and forth.
void Core::zSortGroup(stage::Group& group) {
    const auto edge = [](const auto& child) { return child->y + child->height / 2; };
    auto& all = group.children;
    for (std::size_t i = 1; i < all.size(); ++i)
        for (std::size_t k = i; k > 0 && edge(all[k - 1]) > edge(all[k]) + 1; --k)
            std::swap(all[k - 1], all[k]);
}

// --- Pausing

void Core::pause() {
    // Read by update() alone here; screenshots and the turn of the save go on.
    paused = true;
    for (const auto& system : systems) system->onPause();
}

void Core::resume() {
    paused = false;
    for (const auto& system : systems) system->onResume();
}

}  // namespace pendrel
