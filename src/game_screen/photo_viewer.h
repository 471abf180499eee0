// A picture that fingers move, turn and spread, and that comes to rest so that it covers its area again.
#pragma once

#include <functional>
#include <vector>

#include "game_screen/photo_album.h"
#include "stage/pinch.h"
#include "stage/things.h"

namespace game {

// What fingers did between two moments. They are the same fingers, in the same order.
struct Gesture {
    stage::Point move;
    double turn = 0;  // degrees, clockwise
};
Gesture gesture(const std::vector<stage::Point>& before, const std::vector<stage::Point>& after);

// Where a picture in an area of this size comes to rest: covering it, and upright or upside down.
PhotoView settled(PhotoView view, double width, double height);

class PhotoViewer : public stage::Picture {
  public:
    // Fills the group. Without `turns`, as for a mouse, fingers only move it and the wheel spreads it.
    PhotoViewer(stage::Group& area, const std::string& file, const PhotoView& view, bool turns);

    bool touched() const { return !pinch.fingers().empty(); }
    PhotoView view() const;     // as it is now
    PhotoView resting() const;  // as it will be when all is still
    stage::Time turnHalf();
    std::function<void()> onChange = [] {};

  private:
    void touch(const stage::Touch& touch);
    void show(const PhotoView& view);
    stage::Time settle(const PhotoView& rest, stage::Time length);

    const bool turns;
    stage::Pinch pinch;
};

}  // namespace game
