// The main menu: made at each visit, gone when the game begins.
#pragma once

#include <string>

#include "framework/core.h"
#include "game_screen/layout.h"
#include "menu/pages.h"
#include "menu/panel.h"

namespace menu {

using namespace std::chrono_literals;

class Menu : public stage::Scene, public stage::Owner {
  public:
    Menu(pendrel::Core& pendrel, bool justFinished);
    ~Menu() override;
    void show() override;
    void stepBack() override;
    bool mayRestart() const override { return page == mainPage && !all.frozen && !justFinished; }

    void open(Page page);  // in place of the panel that is shown
    void startGame();      // a new one, or where the player left it
    void speak(const std::string& language);
    void setMusicVolume(double percent);
    void setBrightness(double percent) { brightness.alpha = percent / 1000; }
    // Where a link leads on this platform; empty when this build has no address for it.
    std::string address(const std::string& link) const;

    pendrel::Core& pendrel;
    stage::Stage& stage;
    pendrel::Data& save;
    const pendrel::Texts& texts;
    const game::Layout layout;
    const stage::Box inner;  // holds all words and controls

    int reviewPromptFailures = 0;  // of the machine's own question for a rating, for the testers' page
    std::string corners;           // of the audio panel: the last that were tapped

  private:
    stage::Group& all;
    stage::Picture& title;
    stage::Group& panels;
    stage::Rectangle &brightness, &darkness;
    Page page = mainPage;
    stage::Ref<Panel> panel;
    const bool justFinished;
};

// The stage's scene "homeview".
void addScene(pendrel::Core& pendrel);

}  // namespace menu
