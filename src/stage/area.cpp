/*
 * Reckons with boxes of whole pixels and splits painting among threads. around turns a transformed
 * box into such an area, cut makes a surface of one, and inBands divides one into rows for several
 * threads.
 */
#include "stage/area.h"

#include <cairo.h>

#include <algorithm>
#include <cmath>
#include <thread>
#include <vector>

namespace stage {

// Areas that don't meet give crossed edges, which empty() recognises.
Area Area::operator&(const Area& o) const {
    return {std::max(left, o.left), std::max(top, o.top), std::min(right, o.right),
            std::min(bottom, o.bottom)};
}

Area Area::operator|(const Area& o) const {
    // An empty area is left out, or its coordinates would stretch the result.
    if (empty()) return o;
    if (o.empty()) return *this;
    return {std::min(left, o.left), std::min(top, o.top), std::max(right, o.right),
            std::max(bottom, o.bottom)};
}

Area areaOf(const Pixels& p) {
    return {0, 0, cairo_image_surface_get_width(p.get()), cairo_image_surface_get_height(p.get())};
}

Area around(const Affine& where, const Box& box) {
    // All four corners are needed, since a turn can make any of them the outermost.
    const Point corners[] = {where({box.left, box.top}), where({box.right(), box.top}),
                             where({box.left, box.bottom()}), where({box.right(), box.bottom()})};
    const auto [left, right] = std::ranges::minmax(corners, {}, &Point::x);
    const auto [top, bottom] = std::ranges::minmax(corners, {}, &Point::y);
    // Clamped first, because converting a double beyond the range of int is undefined.
    const auto pixel = [](double edge) { return int(std::clamp(edge, -1e6, 1e6)); };
    return {pixel(std::floor(left.x)), pixel(std::floor(top.y)), pixel(std::ceil(right.x)),
            pixel(std::ceil(bottom.y))};
}

// The result owns no pixels: the picture must outlive it, and the part must lie inside the
// picture. Each pixel takes 4 bytes.
Pixels cut(const Pixels& pixels, const Area& part) {
    const int stride = cairo_image_surface_get_stride(pixels.get());
    return {cairo_image_surface_create_for_data(
                cairo_image_surface_get_data(pixels.get()) + part.top * stride + part.left * 4,
                cairo_image_surface_get_format(pixels.get()), part.right - part.left, part.bottom - part.top,
                stride),
            cairo_surface_destroy};
}

void inBands(const Area& area, int pixelsPerThread, const std::function<void(const Area&)>& paintBand) {
    const int height = area.bottom - area.top;
    const int bands = std::clamp((area.right - area.left) * height / pixelsPerThread, 1, 8);
    // Neighbours share an edge, so no row is lost or painted twice: 10 rows in 3 bands split at 0,
    // 3, 6 and 10.
    const auto edge = [&](int i) { return area.top + height * i / bands; };
    std::vector<std::jthread> threads;
    for (int i = 1; i < bands; ++i)
        threads.emplace_back(paintBand, Area{area.left, edge(i), area.right, edge(i + 1)});
    // The caller paints the first band itself. The threads are joined when the vector goes, so all
    // bands are done on return.
    paintBand({area.left, edge(0), area.right, edge(1)});
}

}  // namespace stage
