#include "stage/blend.h"

#include <algorithm>
#include <bit>

namespace stage {

// For loops over pixels: several at once, and twice as many on a newer processor.
#ifdef __x86_64__
#define WIDEST_STEPS __attribute__((target_clones("avx2", "default"), optimize("O3")))
#else
#define WIDEST_STEPS
#endif

// Lays a row of a faint picture over the ground, in half of cairo's time. Two channels are reckoned at once,
// each with 16 bits.
WIDEST_STEPS void cover(const std::uint32_t* __restrict picture, std::uint32_t* __restrict ground, int width,
                        std::uint32_t strength, bool opaque) {
    const auto times = [](std::uint32_t channels, std::uint32_t factor) {
        return (channels * factor + 0x800080) >> 8 & 0xff00ff;
    };
    // Much of a lamp's picture is so dark that nothing of it is left, which the highest bits tell.
    const std::uint32_t solid = opaque ? 0xff000000 : 0;
    const std::uint32_t seen = 0x1010101 * (256 - std::bit_floor(127 / strength + 1));
    constexpr int stretch = 64;
    for (; width > 0; width -= stretch, picture += stretch, ground += stretch) {
        const int end = std::min(width, stretch);
        std::uint32_t bits = solid;
        for (int x = 0; x < end; ++x) bits |= picture[x];
        if (!(bits & seen)) continue;
        for (int x = 0; x < end; ++x) {
            const std::uint32_t light = picture[x] | solid;
            const std::uint32_t redBlue = times(light & 0xff00ff, strength);
            const std::uint32_t alphaGreen = times(light >> 8 & 0xff00ff, strength);
            const std::uint32_t alpha = alphaGreen >> 16, rest = 256 - alpha - (alpha >> 7);
            ground[x] = (redBlue + times(ground[x] & 0xff00ff, rest)) |
                        (alphaGreen + times(ground[x] >> 8 & 0xff00ff, rest)) << 8;
        }
    }
}

// Dims a row of the ground where a lamp's shade is not black.
WIDEST_STEPS void dim(const std::uint32_t* __restrict shade, std::uint32_t* __restrict ground, int width,
                      std::uint32_t strength) {
    constexpr int stretch = 64;
    for (; width > 0; width -= stretch, shade += stretch, ground += stretch) {
        const int end = std::min(width, stretch);
        std::uint32_t bits = 0;
        for (int x = 0; x < end; ++x) bits |= shade[x];
        if (!(bits & 0xffffff)) continue;
        const auto* taken = reinterpret_cast<const unsigned char*>(shade);
        auto* light = reinterpret_cast<unsigned char*>(ground);
        for (int i = 0; i < end * 4; ++i) {
            const std::uint16_t part = std::uint16_t(taken[i] * strength + 128) >> 8;
            const std::uint16_t product = part * light[i] + 128;
            light[i] -= std::uint16_t(product + (product >> 8)) >> 8;
        }
    }
}

WIDEST_STEPS void screen(const std::uint32_t* __restrict picture, std::uint32_t* __restrict pixels,
                         int width) {
    const auto* light = reinterpret_cast<const unsigned char*>(picture);
    auto* ground = reinterpret_cast<unsigned char*>(pixels);
    for (int i = 0; i < width * 4; ++i) {
        const unsigned product = light[i] * (255 - ground[i]) + 128;
        ground[i] += (product + (product >> 8)) >> 8;  // a quick way to divide by 255
    }
}

}  // namespace stage
