// What a painter has seen: a list of things, each lying on those before it.
#pragma once

#include <vector>

#include "stage/area.h"
#include "stage/object.h"

namespace stage {

inline constexpr Box wholePicture{0, 0, 1, 1};

struct Step {
    // What lies beneath is kept before a group that fades, and mixed with it after.
    enum Kind { image, polygon, polyline, clip, mask, pop, keep, mix } kind;
    Affine where;
    Area area;  // all that it can touch
    double alpha = 1, thickness = 0;
    Colour colour = white;
    Blend blend = Blend::normal;
    Point size;  // of the rectangle that a picture or a clip fills
    Box part;
    Pixels pixels = {};
    ImageRef awaited = {};  // its pixels are still to come
    std::vector<Point> points = {};
    friend bool operator==(const Step&, const Step&) = default;
};
using Steps = std::vector<Step>;

bool isPlain(const Step& step);       // a picture that lies pixel on pixel
bool isOnlyTurned(const Step& step);  // a picture whose pixels are as large as those beneath
bool isFlat(const Affine& where);

// Where two lists look different, in areas that don't overlap.
std::vector<Area> changes(const Steps& before, const Steps& now);

}  // namespace stage
