// The projector's tray: it comes up to take a slide, and goes down to have it thrown on the stage.
#pragma once

#include "game_screen/close_up.h"

namespace game {

// Slides are counted from 1; 0 is none.
std::string colourOfSlide(int slide);
int slideInTray(const Screen& s);
int projectedSlide(const Screen& s);
// The window to the auditorium, which is dark while the projector is off.
void lookThroughWindow(Screen& s);

class ProjectorTray : public CloseUp {
  public:
    explicit ProjectorTray(Screen& screen);

  private:
    void show();  // the tray as it is now, with what lies in it
    bool moveTray(bool up);
    bool changeSlide();
    stage::Group* slot;  // hides what is still below its edge
};

}  // namespace game
