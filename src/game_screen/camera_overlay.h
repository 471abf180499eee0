// The photo camera: the player's notebook.
#pragma once

namespace game {

class Game;

class CameraOverlay {
  public:
    explicit CameraOverlay(Game& game);
    ~CameraOverlay();
    void open();
    void close();  // refused while a photo is being taken
    bool isOpen() const;
};

}  // namespace game
