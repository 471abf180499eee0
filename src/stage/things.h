// What can stand on the stage: pictures, shapes, masks and sprites. Text has a header of its own.
#pragma once

#include <functional>
#include <string>
#include <vector>

#include "stage/object.h"

namespace stage {

// A missing picture leaves its place empty and never troubles its caller.
class Picture : public Object {
  public:
    Picture(Group& parent, const std::string& file);
    Picture(Group& parent, const std::string& file, const Box& box);
    void show(const std::string& file);  // another picture in the same place
    void show(ImageRef captured) { image = std::move(captured); }
    bool loaded() const;  // false for a missing file
    void natural();       // takes the picture's own size, for which it may have to wait
    void draw(Painter&, const Affine& toStage, double alpha) override;
    Box part{0, 0, 1, 1};  // of the file, in fractions: only that fills its place

  private:
    ImageRef image;
};

class Rectangle : public Object {
  public:
    Rectangle(Group& parent, const Box& box, Colour fill = clear);
    Colour fill;
    double line = 0;  // width of the outline, drawn in `stroke`
    Colour stroke = white;
    void draw(Painter&, const Affine& toStage, double alpha) override;
};

class Circle : public Object {
  public:
    Circle(Group& parent, Point middle, double radius, Colour fill = clear);
    Colour fill;
    bool covers(Point local) const override;
    void draw(Painter&, const Affine& toStage, double alpha) override;
};

// Its points are given in the parent's units; its box is theirs.
class Polygon : public Object {
  public:
    Polygon(Group& parent, std::vector<Point> points, Colour fill = clear);
    Colour fill;
    bool covers(Point local) const override;
    void draw(Painter&, const Affine& toStage, double alpha) override;

  private:
    std::vector<Point> points;  // from the box's top left corner
};

class Line : public Object {
  public:
    Line(Group& parent, std::vector<Point> points, double thickness, Colour colour);
    std::vector<Point> points;  // in the parent's units
    double thickness;
    Colour colour;
    bool covers(Point local) const override;
    void draw(Painter&, const Affine& toStage, double alpha) override;
};

// Shows its children only where a picture is opaque. The mask moves, turns and scales by itself.
class Masked : public Group {
  public:
    Masked(Group& parent, const std::string& mask);
    Point maskAt;  // the mask's middle, in the group's units
    double maskScaleX = 1, maskScaleY = 1, maskRotation = 0;
    void draw(Painter&, const Affine& toStage, double alpha) override;

  private:
    ImageRef mask;
};

struct Sequence {
    std::string name = "normal";
    std::vector<int> frames;  // from 1
    Time length{1000};        // of one pass
    int loops = 1;            // 0: without end
    static Sequence range(int first, int last, Time length, int loops = 1, std::string name = "normal");
};

// Equal frames in a sheet, left to right and top to bottom.
class Sprite : public Object {
  public:
    Sprite(Group& parent, const std::string& sheet, Grid frames, std::vector<Sequence> sequences,
           const Box& box);
    // Starts a sequence and gives back how long all its passes last; a known time, whether or not there is a
    // picture.
    Time play(std::string_view sequence = {});
    void pause();
    void resume();
    void showFrame(int frame);  // of the current sequence, from 1
    int frame() const;          // of the sheet, from 1
    std::function<void()> onFrame, onLoop, onEnd;
    void draw(Painter&, const Affine& toStage, double alpha) override;

  private:
    const Sequence& current() const { return sequences[chosen]; }
    void advance();

    std::vector<Sequence> sequences;
    std::size_t chosen = 0;
    int shown = 1, pass = 1;
    ImageRef image;
    Grid frames;
    Timer timer;
    Time begins{-300};  // when it fades in
};

// A picture that is itself a button, with another picture while it is pressed.
class ImageButton : public Object {
  public:
    ImageButton(Group& parent, const std::string& normal, const std::string& pressed, const Box& box);
    void draw(Painter&, const Affine& toStage, double alpha) override;
    bool enabled = true;

  private:
    ImageRef normal, pressed;
};

}  // namespace stage
