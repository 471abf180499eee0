// Lays rows of pixels over others, several pixels at once. Cairo takes much longer for these.
#pragma once

#include <cstdint>

namespace stage {

// A faint picture; `strength` reaches to 255.
void cover(const std::uint32_t* picture, std::uint32_t* ground, int width, std::uint32_t strength,
           bool opaque);
// What a lamp's shade takes away; `strength` reaches to 256.
void dim(const std::uint32_t* shade, std::uint32_t* ground, int width, std::uint32_t strength);
void screen(const std::uint32_t* light, std::uint32_t* ground, int width);

}  // namespace stage
