// Draws a stage. Objects say what is to be seen; the painter compares that with what it drew last and paints
// only where something changed. No object has to remember whether it did.
#pragma once

#include <functional>
#include <string>
#include <vector>

#include "stage/geometry.h"
#include "stage/images.h"
#include "stage/object.h"

namespace stage {

// A box of whole pixels; the right and bottom edges are outside.
struct Area {
    int left = 0, top = 0, right = 0, bottom = 0;
    bool empty() const { return left >= right || top >= bottom; }
    Area operator&(const Area& other) const;
    Area operator|(const Area& other) const;  // the smallest that holds both
    friend bool operator==(const Area&, const Area&) = default;
};

class Painter {
  public:
    // A patient one waits for pictures that are still being decoded.
    Painter() = default;
    explicit Painter(bool patient) : patient(patient) {}
    Pixels pixels(const ImageRef& image) const { return patient ? image->wait() : image->pixels(); }

    // A part of an image (in fractions of it) on the rectangle (0, 0, width, height) under a transformation.
    void image(const ImageRef& image, const Affine& where, double width, double height, double alpha,
               Colour tint = white, Blend blend = Blend::normal, Box part = {0, 0, 1, 1});
    void polygon(const std::vector<Point>& points, const Affine& where, Colour fill,
                 Blend blend = Blend::normal);
    void polyline(const std::vector<Point>& points, const Affine& where, double thickness, Colour colour,
                  Blend blend = Blend::normal);
    // What is drawn before the matching pop() is shown only within the rectangle, or where the mask is
    // opaque.
    void pushClip(const Affine& where, double width, double height);
    void pushMask(const ImageRef& mask, const Affine& where);  // which leads from the mask's own pixels
    void pop();
    // How many pixels a unit takes under a transformation, for those who draw pictures of their own.
    double pixelsPerUnit(const Affine& where) const;

    // Brings the pixels up to date with a group seen through `view`, which leads from the group's units to
    // pixels. Gives back where it painted: nothing when all is as it was. New pixels are painted whole.
    std::vector<Area> paint(Group& group, const Affine& view, const Pixels& target);
    // The same in two halves: what was seen can be painted later, and in another thread.
    void look(Group& group, const Affine& view, const Area& extent);
    void paintSeen(const Pixels& target, const Area& area) const;

  private:
    struct Step {
        enum Kind { image, polygon, polyline, clip, mask, pop } kind;
        Affine where;
        Area area;  // all that it can touch
        double alpha = 1, thickness = 0;
        Colour colour = white;
        Blend blend = Blend::normal;
        Point size;  // of the rectangle that a picture or a clip fills
        Box part;
        Pixels pixels = {};
        std::vector<Point> points = {};
        friend bool operator==(const Step&, const Step&) = default;
    };
    // A picture that lies turned or tinted, or is larger or smaller than its pixels. To paint it is slow, so
    // once it rests it is kept as it is seen.
    struct Resting {
        Step picture;
        int frames = 0;
        Pixels finished = {};
    };
    static Pixels finished(const Step& step, const Area& area);
    void add(Step step, const Box& extent);
    void keepResting();
    std::vector<Area> changes(const std::vector<Step>& before) const;
    std::vector<Step>::const_iterator lowestSeen(const Area& area) const;
    void repaint(const Pixels& target, const Area& area) const;

    const bool patient = false;
    Affine view;
    std::vector<Area> clips;
    std::vector<Step> steps;
    std::vector<Resting> resting;
    Pixels painted;
};

// Brings a larger copy of some pixels up to date where they changed. Gives back where that is in the copy.
std::vector<Area> enlarge(const Pixels& small, std::vector<Area> areas, const Pixels& large);

// A picture of the stage without a window, as a .png.
bool savePicture(Stage& stage, const std::string& file, int pixelWidth, int pixelHeight);

// A part of a group as it is now, to be shown as a picture.
ImageRef capture(Group& group, const Box& part, int pixelWidth = 1920);

// Looks at a part of a group now. The call that it gives back paints what was seen into a .jpg, in whatever
// thread it is made, and tells whether that was written.
std::function<bool()> photograph(Group& group, const Box& part, const std::string& file, int pixelWidth);

}  // namespace stage
