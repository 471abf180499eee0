// Boxes of whole pixels, and the parts of pictures that they tell.
#pragma once

#include <functional>

#include "stage/geometry.h"
#include "stage/images.h"

namespace stage {

// A box of whole pixels; the right and bottom edges are outside.
struct Area {
    int left = 0, top = 0, right = 0, bottom = 0;
    bool empty() const { return left >= right || top >= bottom; }
    Area operator&(const Area& other) const;
    Area operator|(const Area& other) const;  // the smallest that holds both
    friend bool operator==(const Area&, const Area&) = default;
};

Area areaOf(const Pixels& pixels);
Area around(const Affine& where, const Box& box);  // the smallest that holds the box
// A part of some pixels as pixels of its own: its neighbours don't shine in at its edges, and threads that
// paint the same picture share nothing but its memory.
Pixels cut(const Pixels& pixels, const Area& part);

// Large areas are painted by several threads, each a band of its own.
void inBands(const Area& area, int pixelsPerThread, const std::function<void(const Area&)>& paintBand);

}  // namespace stage
