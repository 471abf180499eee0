/*
 * Paints a list of steps into a picture, partly with cairo and partly with the row functions of
 * blend.h. paintSteps first resolves tints, then splits the area into bands for threads and into
 * strips, and repaint goes through the steps for each strip from the lowest one that can be seen.
 * Each strip has its own cairo surface over the shared memory of the target, and the hand-written
 * loops write to that memory directly, so cairo has to be told by marking surfaces dirty. finished
 * draws one step by itself, and enlarge scales changed areas of a small picture into a large one.
 */
#include "stage/canvas.h"

#include <cairo.h>

#include <algorithm>
#include <cmath>
#include <cstdint>
#include <memory>
#include <span>

#include "stage/blend.h"

namespace stage {

// A thread costs processor time of its own, and has to be worth it.
constexpr int quickPixelsPerThread = 1'100'000, slowPixelsPerThread = 125'000;

// Cairo's order is xx, yx, xy, yy, x0, y0, so b is what a step along x adds to y.
static cairo_matrix_t matrix(const Affine& a) { return {a.a, a.b, a.c, a.d, a.tx, a.ty}; }

static bool isOpaque(const Pixels& p) {
    // The fourth byte of an RGB24 pixel is undefined, so whoever reads such pixels by hand must
    // take alpha as full.
    return cairo_image_surface_get_format(p.get()) == CAIRO_FORMAT_RGB24;
}

static cairo_operator_t operatorOf(Blend blend) {
    switch (blend) {
        case Blend::normal:
        case Blend::shade:
        case Blend::screen: return CAIRO_OPERATOR_OVER;  // on a layer of its own
        case Blend::add: return CAIRO_OPERATOR_ADD;
        case Blend::multiply: return CAIRO_OPERATOR_MULTIPLY;
    }
    return CAIRO_OPERATOR_OVER;
}

// The part is told in fractions of the picture: .25 of 200 pixels is column 50. Parts that share
// an edge round it to the same pixel, so no gap opens between them.
static Area partOf(const Pixels& pixels, const Box& part) {
    const Point size = sizeOf(pixels);
    const auto at = [](double edge) { return int(std::lround(edge)); };
    return Area{at(part.left * size.x), at(part.top * size.y), at(part.right() * size.x),
                at(part.bottom() * size.y)} &
           areaOf(pixels);
}

static Pixels tinted(const Pixels& plain, const Colour& tint) {
    const Area size = areaOf(plain);
    Pixels made = makePixels(size.right, size.bottom, isOpaque(plain));
    // In the order of the bytes in memory: blue, green, red, alpha. A factor of 256 leaves a byte
    // as it is, and .5 becomes 128, which makes 100 of 200. Channels up to 1 keep the product
    // within a byte. The tint's own alpha plays no part.
    const unsigned factors[] = {unsigned(tint.blue * 256), unsigned(tint.green * 256),
                                unsigned(tint.red * 256), 256};
    for (int y = 0; y < size.bottom; ++y) {
        const auto* from =
            cairo_image_surface_get_data(plain.get()) + y * cairo_image_surface_get_stride(plain.get());
        auto* to = cairo_image_surface_get_data(made.get()) + y * cairo_image_surface_get_stride(made.get());
        for (int i = 0; i < size.right * 4; ++i) to[i] = from[i] * factors[i & 3] >> 8;
    }
    cairo_surface_mark_dirty(made.get());
    return made;
}

static bool isTinted(const Step& step, const Area& area) {
    // A picture outside the area counts as untinted, which saves the work of making a copy that
    // nobody sees.
    return step.kind == Step::image && step.colour != white && !(step.area & area).empty();
}

static void trace(cairo_t* canvas, const std::vector<Point>& points) {
    // Without a current point, cairo_line_to only moves there, so the first point starts the path.
    // Filling closes it by itself; a stroke leaves it open.
    for (const Point& p : points) cairo_line_to(canvas, p.x, p.y);
}

// Leaves its clip behind on the canvas, so the caller must save and restore round it or use a
// canvas just once.
static void paintPicture(cairo_t* canvas, const Pixels& pixels, Point size, double alpha) {
    setSource(canvas, pixels, size.x, size.y);
    cairo_rectangle(canvas, 0, 0, size.x, size.y);
    cairo_clip(canvas);  // to fill a turned rectangle takes three times as long
    cairo_paint_with_alpha(canvas, alpha);
}

static std::uint32_t* pixelAt(cairo_surface_t* pixels, int x, int y) {
    // The stride counts bytes, so it is applied before the cast to whole pixels. The place is one
    // in the surface's memory; a device offset isn't considered.
    auto* row = cairo_image_surface_get_data(pixels) + y * cairo_image_surface_get_stride(pixels);
    return reinterpret_cast<std::uint32_t*>(row) + x;
}

// Cairo's own way to screen takes fifteen times as long as to cover. So what shines or dims is first drawn by
// itself, between these two, and then laid over the ground.
static void beginShining(cairo_t* canvas, const Area& area) {
    // The area is in pixels of the target, so the matrix has to be the identity here. The clip
    // keeps the layer that is pushed next as small as the area.
    cairo_identity_matrix(canvas);
    cairo_rectangle(canvas, area.left, area.top, area.right - area.left, area.bottom - area.top);
    cairo_clip(canvas);
    cairo_push_group(canvas);
}

static void endShining(cairo_t* canvas, Blend blend) {
    const std::unique_ptr<cairo_pattern_t, decltype(&cairo_pattern_destroy)> drawn(cairo_pop_group(canvas),
                                                                                   cairo_pattern_destroy);
    cairo_surface_t *light = nullptr, *ground = cairo_get_group_target(canvas);
    cairo_pattern_get_surface(drawn.get(), &light);
    Point from, to;  // where the layers lie
    cairo_surface_get_device_offset(light, &from.x, &from.y);
    cairo_surface_get_device_offset(ground, &to.x, &to.y);
    // A device offset is added to a place to find its pixel, so the difference tells where the
    // layer starts in the ground. For a ground that begins at row 80 and a layer at row 100 it is
    // -80 - -100 = 20.
    const int left = int(to.x - from.x), top = int(to.y - from.y);
    const int width = cairo_image_surface_get_width(light), height = cairo_image_surface_get_height(light);
    for (int y = 0; y < height; ++y) {
        const auto* from = pixelAt(light, 0, y);
        auto* to = pixelAt(ground, left, top + y);
        // Full strength, because the step's alpha went into the layer when it was drawn.
        blend == Blend::shade ? dim(from, to, width, 256) : screen(from, to, width);
    }
    cairo_surface_mark_dirty(ground);
}

// Goes through the rows of an area in what is being painted, be it the target or a layer.
static void eachRow(cairo_t* canvas, const Area& area, auto action) {
    // Cairo lends the group target without a reference; one is taken, since Pixels gives one back
    // at its end.
    const Pixels ground(cairo_surface_reference(cairo_get_group_target(canvas)), cairo_surface_destroy);
    double x = 0, y = 0;
    cairo_surface_get_device_offset(ground.get(), &x, &y);
    // From the coordinates of the stage to pixels of the surface, cut to what it holds: in a strip
    // that begins at row 80 the offset is -80, and row 100 becomes 20.
    const Area part = Area{area.left + int(x), area.top + int(y), area.right + int(x), area.bottom + int(y)} &
                      areaOf(ground);
    if (part.empty()) return;
    for (int row = part.top; row < part.bottom; ++row)
        action(pixelAt(ground.get(), part.left, row), part.right - part.left);
    cairo_surface_mark_dirty(ground.get());
}

// Narrows a row's columns to those where `start + x * step` lies between 0 and `end`, or a pixel beside.
static void narrow(int& left, int& right, double start, double step, double end) {
    // The place hardly changes along the row, and the division would blow up, so the columns stay
    // as they are.
    if (std::abs(step) < 1e-6) return;
    // minmax puts the two in order when the step is negative. With start -10, step .5 and end 20
    // they are 18 and 62, so columns 18 to 62 remain.
    const auto [first, last] = std::minmax({(-1 - start) / step, (end + 1 - start) / step});
    left = int(std::clamp<double>(first, left, right));
    // Clamped against the new left, so a row that misses the picture ends with no columns rather
    // than a negative number.
    right = int(std::clamp<double>(last + 1, left, right));
}

static void layTurned(const Step& step, const Pixels& target, const Area& area) {
    const Point size = sizeOf(step.pixels);
    // Leads from a pixel of the target back to one of the picture, so that each target pixel is
    // looked up just once.
    const Affine back = Affine::scale(size.x / step.size.x, size.y / step.size.y) * step.where.inverse();
    Slant slant{.picture = pixelAt(step.pixels.get(), 0, 0),
                .width = int(size.x),
                .height = int(size.y),
                .stride = cairo_image_surface_get_stride(step.pixels.get()) / 4,
                .opaque = isOpaque(step.pixels),
                .stepX = float(back.a),
                .stepY = float(back.b)};
    std::vector<std::uint32_t> row(area.right - area.left);
    for (int y = area.top; y < area.bottom; ++y) {
        // The middle of the pixel in column 0. The columns are counted from there, so readAlong
        // can start at the narrowed left without a new start.
        const Point start = back({.5, y + .5});
        slant.x = float(start.x), slant.y = float(start.y);
        int left = area.left, right = area.right;
        narrow(left, right, start.x, back.a, size.x);
        narrow(left, right, start.y, back.b, size.y);
        // Sets alpha to full for opaque pictures and lets the edges fade out, so cover must
        // respect the row's alpha and is told false.
        readAlong(slant, left, right - left, row.data());
        cover(row.data(), pixelAt(target.get(), left, y), right - left, std::uint32_t(step.alpha * 256),
              false);
    }
}

static void layPlain(const Step& step, const Pixels& target, const Area& area) {
    // One pixel of the picture goes to one of the target: with the picture at 30 and the area from
    // 50, reading begins in column 20. Neither scale nor part is looked at, so isPlain has to rule
    // them out.
    const int left = int(step.where.tx), top = int(step.where.ty), width = area.right - area.left;
    const auto strength = std::uint32_t(step.alpha * 256);
    for (int y = area.top; y < area.bottom; ++y) {
        const auto* from = pixelAt(step.pixels.get(), area.left - left, y - top);
        auto* to = pixelAt(target.get(), area.left, y);
        step.blend == Blend::shade ? dim(from, to, width, strength)
                                   : cover(from, to, width, strength, isOpaque(step.pixels));
    }
}

// Whether it was one of the pictures that cairo is slow with, and is painted now.
static bool layByHand(const Step& step, const Pixels& target, const Area& area) {
    // Both ways write straight into the target and know nothing of cairo's clips and layers, so
    // this may be called only while none is open. Plain pictures at full strength are left to
    // cairo.
    const bool covers = step.blend == Blend::normal;
    if (covers && isOnlyTurned(step)) return layTurned(step, target, area), true;
    if (isPlain(step) && (step.blend == Blend::shade || (covers && step.alpha < 1)))
        return layPlain(step, target, area), true;
    return false;
}

Pixels finished(const Step& step, const Area& area) {
    const Pixels plain = cut(step.pixels, partOf(step.pixels, step.part));
    // A turned picture doesn't fill its box, so the result needs alpha for the corners even if the
    // picture is opaque.
    Pixels made = makePixels(area.right - area.left, area.bottom - area.top,
                             isFlat(step.where) && isOpaque(step.pixels));
    const Pixels picture = step.colour == white ? plain : tinted(plain, step.colour);
    Step alone = step;
    // Moves the step so that the area's corner becomes pixel 0, 0 of the new picture. The strength
    // is left out, so the result has to be laid with the step's alpha.
    alone.where = Affine::move(-area.left, -area.top) * step.where;
    alone.alpha = 1;
    const cairo_matrix_t at = matrix(alone.where);
    inBands(areaOf(made), slowPixelsPerThread, [&](const Area& band) {
        if (isOnlyTurned(alone)) return layTurned(alone, made, band);
        // Each thread has surfaces of its own, for the source as well; only the memory beneath is
        // shared.
        const Pixels part = cut(made, band), source = cut(picture, areaOf(picture));
        cairo_surface_set_device_offset(part.get(), -band.left, -band.top);
        const std::unique_ptr<cairo_t, decltype(&cairo_destroy)> canvas(cairo_create(part.get()),
                                                                        cairo_destroy);
        cairo_set_matrix(canvas.get(), &at);
        paintPicture(canvas.get(), source, step.size, 1);
    });
    cairo_surface_mark_dirty(made.get());
    return made;
}

// The topmost picture that hides all beneath it there, or the end when the black ground shows.
static Steps::const_iterator lowestSeen(const Steps& steps, const Area& area) {
    // Going backwards, a pair is met at its end first. While one is open a picture doesn't count:
    // it may be clipped or mixed, and painting from there would skip the start of the pair. In
    // clip, image, pop the count goes 1, 1, 0.
    int open = 0;
    for (auto step = steps.end(); step != steps.begin();) {
        --step;
        if (step->kind == Step::pop || step->kind == Step::mix) ++open;
        if (step->kind == Step::clip || step->kind == Step::mask || step->kind == Step::keep) --open;
        if (open == 0 && step->kind == Step::image && isFlat(step->where) && step->alpha == 1 &&
            step->blend == Blend::normal && (step->area & area) == area && isOpaque(step->pixels))
            return step;
    }
    return steps.end();
}

static void repaint(const Steps& steps, const Pixels& target, const Area& area) {
    const Pixels band = cut(target, area);
    // With this offset all drawing uses the coordinates of the target, though the surface holds
    // only the area.
    cairo_surface_set_device_offset(band.get(), -area.left, -area.top);
    const std::unique_ptr<cairo_t, decltype(&cairo_destroy)> owner(cairo_create(band.get()), cairo_destroy);
    cairo_t* canvas = owner.get();
    auto first = lowestSeen(steps, area);
    if (first == steps.end()) {
        // Only an opaque target gets black; with alpha 0 cairo's default operator changes nothing.
        cairo_set_source_rgba(canvas, 0, 0, 0, isOpaque(target));
        cairo_paint(canvas);
        first = steps.begin();
    }
    // Clips and masks that still wait for their pop, the innermost last. kept is a stack too, so
    // pairs of keep and mix can nest.
    std::vector<const Step*> open;
    std::vector<std::vector<std::uint32_t>> kept;
    for (const Step& step : std::span(first, steps.end())) {
        // These are followed even outside the area, or the saves and restores of the canvas would
        // no longer match. keep and mix may be skipped, provided both of a pair have the same
        // area.
        const bool nests = step.kind == Step::clip || step.kind == Step::mask || step.kind == Step::pop;
        if (!nests && (step.area & area).empty()) continue;
        if (open.empty() && layByHand(step, target, step.area & area)) {
            // The band's surface shares the memory that was just written past cairo.
            cairo_surface_mark_dirty(band.get());
            continue;
        }
        const cairo_matrix_t where = matrix(step.where);
        const Colour& c = step.colour;
        const bool shines = !nests && (step.blend == Blend::screen || step.blend == Blend::shade);
        cairo_save(canvas);
        if (shines) beginShining(canvas, step.area & area);
        // Set after beginShining, which resets the matrix for its clip.
        cairo_set_matrix(canvas, &where);
        cairo_set_operator(canvas, operatorOf(step.blend));
        switch (step.kind) {
            case Step::image: {
                const Area part = partOf(step.pixels, step.part);
                // Breaks rather than continues, so that a layer begun above is still ended and the
                // canvas restored.
                if (part.empty()) break;
                paintPicture(canvas, cut(step.pixels, part), step.size, step.alpha);
                break;
            }
            case Step::polygon:
                // Multiplying with black is covering with black, which is much faster.
                if (c.red + c.green + c.blue == 0 && step.blend == Blend::multiply)
                    cairo_set_operator(canvas, CAIRO_OPERATOR_OVER);
                cairo_set_source_rgba(canvas, c.red, c.green, c.blue, c.alpha);
                trace(canvas, step.points);
                cairo_fill(canvas);
                break;
            case Step::polyline:
                cairo_set_source_rgba(canvas, c.red, c.green, c.blue, c.alpha);
                trace(canvas, step.points);
                // The width is in the step's own measure and grows with its matrix.
                cairo_set_line_width(canvas, step.thickness);
                cairo_set_line_join(canvas, CAIRO_LINE_JOIN_ROUND);
                cairo_stroke(canvas);
                break;
            case Step::clip:
                open.push_back(&step);
                cairo_rectangle(canvas, 0, 0, step.size.x, step.size.y);
                cairo_clip(canvas);
                continue;  // saved until its pop
            case Step::mask:
                open.push_back(&step);
                cairo_push_group(canvas);
                continue;
            case Step::pop:
                // Undoes the save made for the pop itself. The one at the end of the loop then
                // undoes that of the clip or mask, which was left open.
                cairo_restore(canvas);
                if (const Step& mask = *open.back(); mask.kind == Step::mask) {
                    // Brings back the matrix of the mask step, so the mask's picture lies where
                    // that step placed it. A mask without a picture lets its layer vanish.
                    cairo_pop_group_to_source(canvas);
                    if (mask.pixels) {
                        const Pixels pixels = cut(mask.pixels, areaOf(mask.pixels));
                        cairo_mask_surface(canvas, pixels.get(), 0, 0);
                    }
                }
                open.pop_back();
                break;
            case Step::keep: {
                auto& rows = kept.emplace_back();
                rows.reserve((area.right - area.left) * (area.bottom - area.top));
                eachRow(canvas, step.area & area,
                        [&](auto* row, int width) { rows.insert(rows.end(), row, row + width); });
                break;
            }
            case Step::mix: {
                const auto* before = kept.back().data();
                eachRow(canvas, step.area & area, [&](auto* row, int width) {
                    // What is kept gets the rest of the strength: with an alpha of .25 it is 192
                    // of 256, three quarters of the old and one of the new. Rows are read in the
                    // order keep stored them, so both steps need the same area and the same layer.
                    mix(before, row, width, std::uint32_t(256 - step.alpha * 256));
                    before += width;
                });
                kept.pop_back();
                break;
            }
        }
        // Before the restore, since the layer was pushed after the save and has to be popped
        // first.
        if (shines) endShining(canvas, step.blend);
        cairo_restore(canvas);
    }
}

// Tints each picture once, and not again for each strip.
static Steps withTints(Steps steps, const Area& area) {
    // Works on a copy of the list, so the caller's steps keep their colours.
    for (Step& step : steps) {
        if (!isTinted(step, area)) continue;
        step.pixels = tinted(cut(step.pixels, partOf(step.pixels, step.part)), step.colour);
        // The new picture holds just the part, so the part is now all of it. White makes isTinted
        // false, which ends the recursion of paintSteps after one round.
        step.part = wholePicture;
        step.colour = white;
    }
    return steps;
}

void paintSteps(const Steps& steps, const Pixels& target, const Area& area) {
    if (std::ranges::any_of(steps, [&](const Step& step) { return isTinted(step, area); }))
        return paintSteps(withTints(steps, area), target, area);
    const bool slow = std::ranges::any_of(steps, [&](const Step& step) {
        const bool turned = step.kind == Step::image && !isFlat(step.where);
        return (turned || step.blend == Blend::screen) && !(step.area & area).empty();
    });
    // Strip by strip, each stays in the processor's cache until all that lies on it is painted.
    const int strip = slow ? area.bottom - area.top : 40;
    // An area of 1920 x 1080 stays with one thread when quick, and is split into the full 8 bands
    // when slow.
    inBands(area, slow ? slowPixelsPerThread : quickPixelsPerThread, [&](const Area& band) {
        for (int top = band.top; top < band.bottom; top += strip)
            repaint(steps, target, {band.left, top, band.right, std::min(top + strip, band.bottom)});
    });
    // The bands wrote through surfaces of their own, so the target's surface has yet to hear of
    // it.
    cairo_surface_mark_dirty(target.get());
}

std::vector<Area> enlarge(const Pixels& small, std::vector<Area> areas, const Pixels& large) {
    const Point from = sizeOf(small), to = sizeOf(large);
    const Affine grow = Affine::scale(to.x / from.x, to.y / from.y);
    for (Area& area : areas) {
        // A pixel shines into its neighbours.
        const Box box{area.left - 1., area.top - 1., area.right - area.left + 2.,
                      area.bottom - area.top + 2.};
        // From 100 to 200 pixels of width, columns 10 to 20 are widened to 9 to 21 and become 18
        // to 42. The areas returned are these, in pixels of the large picture.
        area = around(grow, box) & areaOf(large);
        inBands(area, slowPixelsPerThread, [&](const Area& band) {
            const Pixels part = cut(large, band), source = cut(small, areaOf(small));
            cairo_surface_set_device_offset(part.get(), -band.left, -band.top);
            cairo_t* canvas = cairo_create(part.get());
            setSource(canvas, source, to.x, to.y);
            cairo_paint(canvas);
            cairo_destroy(canvas);
        });
    }
    return areas;
}

}  // namespace stage
