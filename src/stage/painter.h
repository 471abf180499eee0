// Draws on a window or on a picture of its own. Objects call it; nothing else knows how pixels are made.
#pragma once

#include <memory>
#include <string>
#include <vector>

#include "stage/geometry.h"
#include "stage/images.h"
#include "stage/object.h"

struct SDL_Renderer;

namespace stage {

class Painter {
  public:
    explicit Painter(SDL_Renderer* renderer);
    ~Painter();

    // A part of an image (in fractions of it) on the rectangle (0, 0, width, height) under a transformation.
    void image(const ImageRef& image, const Affine& where, double width, double height, double alpha,
               Colour tint = white, Blend blend = Blend::normal, Box part = {0, 0, 1, 1});
    void polygon(const std::vector<Point>& points, const Affine& where, Colour fill, Blend blend = Blend::normal);
    void polyline(const std::vector<Point>& points, const Affine& where, double thickness, Colour colour);
    void pushClip(const Affine& where, double width, double height);
    void popClip();
    // What is drawn between the two calls is shown only where the mask is opaque.
    void beginMasked();
    void endMasked(const ImageRef& mask, const Affine& where, double width, double height, double alpha);

    // Draws the whole tree of a stage. Skips the work, and answers false, when nothing changed since the last time.
    bool frame(Stage& stage, bool always = false);

  private:
    struct Canvas;
    std::unique_ptr<Canvas> canvas;
};

// A picture of the stage, or of one group of it, without a window.
void savePicture(Stage& stage, const std::string& file, int pixelWidth, int pixelHeight);  // .png
bool saveGroup(Group& group, const Box& part, const std::string& file, int pixelWidth);     // .jpg; false when not written

}  // namespace stage
