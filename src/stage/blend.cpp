#include "stage/blend.h"

#include <algorithm>
#include <bit>
#include <cstring>

namespace stage {

// For loops over pixels: several at once, and twice as many on a newer processor.
#ifdef __x86_64__
#define WIDEST_STEPS __attribute__((target_clones("avx2", "default"), optimize("O3")))
#else
#define WIDEST_STEPS
#endif

// Each pixel is mixed from the four round its place. Only to fetch them is done one by one.
WIDEST_STEPS void readAlong(Slant s, int first, int count, std::uint32_t* __restrict row) {
    // Places are told in 256ths of a pixel, from the middle of the first.
    const auto fine = [](float start, float step, int i) {
        return int((start + step * float(i)) * 256) - 128;
    };
    const auto mix = [](std::uint32_t a, std::uint32_t b, int behindA) {
        const std::uint32_t ofA = std::max(0, 256 - std::abs(behindA));
        const std::uint32_t ofB = std::max(0, 256 - std::abs(behindA - 256));
        const std::uint32_t redBlue = (a & 0xff00ff) * ofA + (b & 0xff00ff) * ofB + 0x800080;
        const std::uint32_t alphaGreen = (a >> 8 & 0xff00ff) * ofA + (b >> 8 & 0xff00ff) * ofB + 0x800080;
        return (redBlue >> 8 & 0xff00ff) | (alphaGreen & 0xff00ff00);
    };
    const std::uint32_t solid = s.opaque ? 0xff000000 : 0;
    constexpr int stretch = 64;
    for (; count > 0; count -= stretch, first += stretch, row += stretch) {
        int corner[stretch], across[stretch], down[stretch];
        for (int i = 0; i < stretch; ++i) {
            const int x = fine(s.x, s.stepX, first + i), y = fine(s.y, s.stepY, first + i);
            const int left = std::min(std::max(x >> 8, 0), s.width - 2);
            const int top = std::min(std::max(y >> 8, 0), s.height - 2);
            corner[i] = top * s.stride + left, across[i] = x - left * 256, down[i] = y - top * 256;
        }
        const int end = std::min(count, stretch);
        std::uint32_t upper[2 * stretch], lower[2 * stretch];
        for (int i = 0; i < end; ++i) {
            std::memcpy(upper + 2 * i, s.picture + corner[i], 8);
            std::memcpy(lower + 2 * i, s.picture + corner[i] + s.stride, 8);
        }
        for (int i = 0; i < end; ++i)
            row[i] = mix(mix(upper[2 * i] | solid, upper[2 * i + 1] | solid, across[i]),
                         mix(lower[2 * i] | solid, lower[2 * i + 1] | solid, across[i]), down[i]);
    }
}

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

WIDEST_STEPS void mix(const std::uint32_t* __restrict before, std::uint32_t* __restrict ground, int width,
                      std::uint32_t strength) {
    const auto* from = reinterpret_cast<const unsigned char*>(before);
    auto* to = reinterpret_cast<unsigned char*>(ground);
    const auto ofFrom = std::uint16_t(strength), ofTo = std::uint16_t(256 - strength);
    for (int i = 0; i < width * 4; ++i) to[i] = std::uint16_t(from[i] * ofFrom + to[i] * ofTo + 128) >> 8;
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
