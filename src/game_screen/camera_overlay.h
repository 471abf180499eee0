// The photo camera: the player's notebook.
//
// Names for play scripts: camera_take, camera_left, camera_right, camera_trash, camera_turn (with a mouse),
// camera_photo, camera_close (all around the camera).
#pragma once

#include <memory>

namespace game {

class Game;

class CameraOverlay {
  public:
    explicit CameraOverlay(Game& game);
    ~CameraOverlay();
    void open();
    void close();  // as soon as the photo is taken
    bool isOpen() const;
    void wreck();      // from now on it shows a shattered glass and no photo
    void saveState();  // also the photo that is just being taken

  private:
    struct Panel;
    std::unique_ptr<Panel> panel;
};

}  // namespace game
