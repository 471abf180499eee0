// The last security monitor that works. Its camera sees more than its glass shows; a remote control turns it.
#pragma once

#include "game_screen/close_up.h"

namespace game {

// Where the camera's picture stands behind the glass, in widths of the screen, from its middle.
struct CameraView {
    enum Way { still, up, right, down, left };
    Point at{-.3, -.1};
    void turn(Way way);  // one step, but not past the picture's edge
};

// What the monitor shows just now, on any glass.
stage::Group& showCamera(Screen& s, const Box& glass);

class SecurityMonitor : public CloseUp {
  public:
    explicit SecurityMonitor(Screen& screen);
    void saveState() override;

  private:
    void addRemote();
    void addArrow(CameraView::Way way);
    void placeRemote();
    void look();
    void hold(CameraView::Way way);
    void turn();

    CameraView view;
    CameraView::Way held = CameraView::still, turning = CameraView::still;
    stage::Timer answers;  // a moment after each press and release
    bool isKnown = false;
    int tooShort = 0;  // presses in a row that turned nothing
    const Box glass;
    stage::Group& seen;
};

}  // namespace game
