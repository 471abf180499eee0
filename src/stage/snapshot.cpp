#include "stage/snapshot.h"

#include <cairo.h>

#include <algorithm>
#include <vector>

#include "stage/painter.h"
#include "stage/stage.h"

namespace stage {

// How much each neighbour gives to a point, from the farthest on one side to the farthest on the other.
static std::vector<double> weightsOf(const Blur& blur) {
    const int reach = int(std::lround(blur.size / 2));
    std::vector<double> weights;
    double sum = 0;
    for (int i = -reach; i <= reach; ++i)
        sum += weights.emplace_back(std::exp(-i * i / std::max(2 * blur.sigma * blur.sigma, 1e-9)));
    for (double& weight : weights) weight /= sum;
    return weights;
}

// Spreads each row over itself and writes it as a column: twice, and all is blurred and upright again.
static Pixels spread(const Pixels& from, const std::vector<double>& weights) {
    const int width = int(sizeOf(from).x), height = int(sizeOf(from).y), reach = int(weights.size()) / 2;
    const Pixels made = makePixels(height, width, false);
    const auto channels = [](const Pixels& pixels, int x, int y) {
        return cairo_image_surface_get_data(pixels.get()) + y * cairo_image_surface_get_stride(pixels.get()) +
               4 * x;
    };
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x) {
            double sum[4] = {.5, .5, .5, .5};
            for (int i = -reach; i <= reach; ++i) {
                const auto* near = channels(from, std::clamp(x + i, 0, width - 1), y);
                for (int c = 0; c < 4; ++c) sum[c] += weights[i + reach] * near[c];
            }
            std::copy_n(sum, 4, channels(made, y, x));
        }
    cairo_surface_mark_dirty(made.get());
    return made;
}

ImageRef Snapshot::take(double density, const Affine& toStage) {
    constexpr double finest = 8;  // pixels for a point that spreads; more would not be seen
    if (blur.size) density = std::min(density, finest / blur.size);
    const Area whole{0, 0, int(std::lround(density * stage.width())),
                     int(std::lround(density * stage.height()))};
    Pixels pixels = makePixels(whole.right, whole.bottom, false);
    Painter painter(true);
    isTaking = true;
    painter.look(*this, Affine::scale(density, density) * toStage, whole);
    isTaking = false;
    painter.wait();
    painter.paintSeen(pixels, whole);
    if (blur.size) {
        const auto weights = weightsOf({blur.size * density, blur.sigma * density});
        pixels = spread(spread(pixels, weights), weights);
    }
    return std::make_shared<Image>(pixels);
}

void Snapshot::draw(Painter& painter, const Affine& toStage, double alpha) {
    if (isTaking || (!blur.size && !rests)) return Group::draw(painter, toStage, alpha);
    if (!rests || !picture) picture = take(painter.pixelsPerUnit({}), toStage);
    painter.image(picture, {}, stage.width(), stage.height(), alpha);
}

}  // namespace stage
