// Ready-made controls. Their pictures are the caller's.
#pragma once

#include <functional>
#include <string>
#include <vector>

#include "stage/text.h"
#include "stage/things.h"

namespace stage {

class Slider : public Group {
  public:
    // The track fills the box; the handle runs along it and is as high as the box.
    Slider(Group& parent, const Box& box, const std::string& track, const std::string& handle);
    void setValue(double percent);  // 0 to 100
    double value() const { return percent; }
    std::function<void(double)> onMove, onRelease;

  private:
    void follow(const Touch& touch);
    double percent = 0;
    double held = 0;  // from the finger to the handle's middle
    Picture& handle;
};

// Rows on a drum that turns under the finger and stops on one of them.
class Wheel : public Group {
  public:
    Wheel(Group& parent, const Box& box, std::vector<std::string> rows, TextStyle style, int selected);
    int selected() const { return row; }  // from 0
    void select(int row);
    std::function<void(int)> onChange;
    void draw(Painter&, const Affine& toStage, double alpha) override;

  private:
    void follow(const Touch& touch);
    void turnTo(int row);

    std::vector<Text*> texts;
    double rowHeight;
    double turned = 0, atStart = 0;  // in rows
    int row;
};

class Switch : public Group {
  public:
    Switch(Group& parent, const Box& box, const std::string& off, const std::string& on, bool isOn);
    bool isOn() const { return state; }
    void set(bool on);  // without a word to onChange
    std::function<void(bool)> onChange;

  private:
    bool state;
    Picture &offPicture, &onPicture;
};

// A window on a higher content, moved up and down by the finger or the wheel of the mouse.
class ScrollView : public Group {
  public:
    ScrollView(Group& parent, const Box& box);
    Group& content() { return inner; }
    double contentHeight = 0;
    // Asked where the content may stand whenever it moves; the default keeps it within the window.
    std::function<double(double y)> clamp;
    void scrollTo(double y);

  private:
    void follow(const Touch& touch);
    Group& inner;
    double atStart = 0;
};

}  // namespace stage
