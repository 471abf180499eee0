/*
 * Runs the main menu from the first fade out of the dark to the fade into the game. One panel is
 * current at a time; opening a page swaps it through a script that freezes the panels until the
 * new one is visible. Freezing the whole menu blocks input while it appears and once the game is
 * starting. Settings come from the save, and delayed steps belong to the menu as their owner, so
 * that ending it cancels them.
 */
#include "menu/menu.h"

#include <nlohmann/json.hpp>

#include "audio/fade_out.h"
#include "menu/pages.h"
#include "menu/prompts.h"
#include "menu/scenery.h"
#include "menu/visit.h"
#include "stage/device.h"
#include "stage/sound.h"

namespace menu {

constexpr stage::Time fade = 300ms, dusk = 1000ms;
// The channel of the song: its volume, start and fade must all name the same one.
constexpr int music = 15;

static std::string titleIn(const std::string& language) {
    return "UI/hv_ui/homeview_assets/homescreen_" + language;
}

// The background, and the dark on which the title stands.
static stage::Group& addScenery(stage::Group& all, const stage::Box& behindTitle) {
    auto& scenery = all.add<stage::Group>();
    buildScenery(scenery);
    scenery.add<stage::Picture>(titleIn("title_back"), behindTitle);
    return all;
}

// Members are built in the order in which the class declares them. The layout and the inner area
// must stay ahead of the groups, whose boxes are computed from them.
Menu::Menu(pendrel::Core& pendrel, bool justFinished)
    : Owner(pendrel.stage.clock),
      pendrel(pendrel),
      stage(pendrel.stage),
      save(pendrel.data),
      texts(pendrel.texts),
      layout(stage.device->assets(), "menu"),
      inner(game::innerArea(stage.width(), stage.height())),
      all(addScenery(stage.root->add<stage::Group>(),
                     inner.at(layout["homeview_assets/homescreen_title_back"].box))),
      title(all.add<stage::Picture>(titleIn(texts.language()),
                                    inner.at(layout["homeview_assets/homescreen_english"].box))),
      panels(all.add<stage::Group>()),
      brightness(all.add<stage::Rectangle>(stage::Box{0, 0, stage.width(), stage.height()}, stage::white)),
      darkness(all.add<stage::Rectangle>(stage::Box{0, 0, stage.width(), stage.height()}, stage::black)),
      justFinished(justFinished) {
    setBrightness(save.number("brightness", 0, 100));
    darkness.alpha = 0;
    panel = panels.add<Panel>(*this, page);
}

// The stage's root holds the group, so it would outlive the menu if it were not removed here.
Menu::~Menu() { all.remove(); }

void Menu::show() {
    all.frozen = true;
    darkness.alpha = 1;
    darkness.fadeTo(0, dusk);
    after(dusk / 2, [this] { all.frozen = false; });  // whoever sees something may tap it
    after(500ms, [this] {
        // Set before the song starts, so that it is not heard at an earlier volume.
        setMusicVolume(save.number("musicVolume", 0, 100));
        stage.sound->play("music/music_homescreen", {.channel = music});
    });
    if (justFinished) after(2000ms, [this] { thankForPlaying(*this); });
}

// Takes twice the fade, 600ms in all. The old panel is removed only when it has faded out.
static stage::Script change(stage::Group& panels, Panel& old, Panel& next) {
    panels.frozen = true;
    next.alpha = 0;
    co_await old.fadeTo(0, fade);
    old.remove();
    co_await next.fadeTo(1, fade);
    panels.frozen = false;
}

void Menu::open(Page next) {
    page = next;
    // Taken first, because the next line points panel at the new one.
    Panel& old = *panel;
    panel = panels.add<Panel>(*this, page);
    run(change(panels, old, *panel));
}

void Menu::stepBack() {
    auto* back = panel->find("back_button");
    // Calling onTap directly goes past the freezing, so both groups are checked here.
    if (back && !all.frozen && !panels.frozen) back->onTap({});
}

void Menu::startGame() {
    end();  // no question and no song comes any more
    all.frozen = true;
    audio::fadeOut(stage, music, 950ms, 950ms);
    // The closure holds the stage and not the menu. The scene changes when the dark is complete.
    darkness.fadeTo(1, dusk, stage::Ease::linear, [&stage = stage] { stage.goTo("screenview"); });
}

void Menu::speak(const std::string& language) {
    pendrel.setLanguage(language);
    // Asks texts for the language instead of using the argument, which may have fallen back to
    // English.
    title.show(titleIn(texts.language()));
    panel->translate();
}

// 100 percent is half of the channel's full volume.
void Menu::setMusicVolume(double percent) { stage.sound->setVolume(music, percent / 200); }

std::string Menu::address(const std::string& link) const {
    const auto* found = pendrel.config.get(link, pendrel.system.getPlatform());
    return found && found->is_string() ? found->get<std::string>() : "";
}

void addScene(pendrel::Core& pendrel) {
    pendrel.stage.addScene("homeview", [&pendrel] {
        // Must come before the menu is made, whose constructor already reads the save.
        const bool justFinished = beginVisit(pendrel);
        return std::make_unique<Menu>(pendrel, justFinished);
    });
}

}  // namespace menu
