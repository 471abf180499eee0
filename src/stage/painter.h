// Draws a stage. Objects say what is to be seen; the painter compares that with what it drew last and paints
// only where something changed. No object has to remember whether it did.
#pragma once

#include <functional>
#include <vector>

#include "stage/step.h"

namespace stage {

class Painter {
  public:
    // A patient one waits for pictures that are still being decoded.
    Painter() = default;
    explicit Painter(bool patient) : patient(patient) {}
    Pixels pixels(const ImageRef& image) const { return patient ? image->wait() : image->pixels(); }
    // Whether a frame with this picture has to wait.
    bool awaits(const ImageRef& image) const { return !patient && image && image->isComing(); }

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
    // All that is drawn meanwhile fades as one picture.
    void fade(double alpha, const std::function<void()>& draw);
    // How many pixels a unit takes under a transformation, for those who draw pictures of their own.
    double pixelsPerUnit(const Affine& where) const;

    // Brings the pixels up to date with a group seen through `view`, which leads from the group's units to
    // pixels. Gives back where it painted: nothing when all is as it was. New pixels are painted whole.
    std::vector<Area> paint(Group& group, const Affine& view, const Pixels& target);
    bool isWaiting() const { return waits; }  // for a picture; until it is there, all stays as it was
    // The same in two halves: what was seen can be painted later, and in another thread.
    void look(Group& group, const Affine& view, const Area& extent);
    void wait();  // until all pictures are decoded that a patient painter saw
    void paintSeen(const Pixels& target, const Area& area) const;

  private:
    // A picture that lies turned or tinted, or is larger or smaller than its pixels. To paint it is slow, so
    // once it rests it is kept as it is seen.
    struct Resting {
        Step picture;
        int frames = 0;
        Pixels finished = {};
    };
    void add(Step step, const Box& extent);
    void keepResting();

    const bool patient = false;
    bool waits = false;
    Affine view;
    std::vector<Area> clips;
    Steps steps;
    std::vector<Resting> resting;
    Pixels painted;
};

}  // namespace stage
