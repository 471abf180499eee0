// Lays rows of pixels over others, several pixels at once. Cairo takes much longer for these.
#pragma once

#include <cstdint>

namespace stage {

// A straight way through a picture of at least 2 x 2, in its pixels.
struct Slant {
    const std::uint32_t* picture;
    int width, height, stride;
    bool opaque;
    float x, y, stepX, stepY;
};

// Reads a row of a picture that lies turned, from step `first` on. Beside the picture there is nothing.
void readAlong(Slant slant, int first, int count, std::uint32_t* row);

// A picture, perhaps faint; `strength` reaches to 256.
void cover(const std::uint32_t* picture, std::uint32_t* ground, int width, std::uint32_t strength,
           bool opaque);
// What a lamp's shade takes away; `strength` reaches to 256.
void dim(const std::uint32_t* shade, std::uint32_t* ground, int width, std::uint32_t strength);
// Lets a row of what was there before show again; `strength` reaches to 256.
void mix(const std::uint32_t* before, std::uint32_t* ground, int width, std::uint32_t strength);
void screen(const std::uint32_t* light, std::uint32_t* ground, int width);

}  // namespace stage
