#include "stage/painter.h"

#include <SDL_image.h>
#include <cairo.h>

#include <algorithm>
#include <bit>
#include <cmath>
#include <cstdint>
#include <functional>
#include <span>
#include <thread>

#include "stage/stage.h"

namespace stage {

Area Area::operator&(const Area& o) const {
    return {std::max(left, o.left), std::max(top, o.top), std::min(right, o.right),
            std::min(bottom, o.bottom)};
}

Area Area::operator|(const Area& o) const {
    if (empty()) return o;
    if (o.empty()) return *this;
    return {std::min(left, o.left), std::min(top, o.top), std::max(right, o.right),
            std::max(bottom, o.bottom)};
}

// A thread costs processor time of its own, and has to be worth it.
constexpr int quickPixelsPerThread = 1'100'000, slowPixelsPerThread = 125'000;
constexpr int restingFrames = 12;  // what turns in steps isn't worth keeping
constexpr Box whole{0, 0, 1, 1};

// For loops over pixels: several at once, and twice as many on a newer processor.
#ifdef __x86_64__
#define WIDEST_STEPS __attribute__((target_clones("avx2", "default"), optimize("O3")))
#else
#define WIDEST_STEPS
#endif

static cairo_matrix_t matrix(const Affine& a) { return {a.a, a.b, a.c, a.d, a.tx, a.ty}; }

static bool isFlat(const Affine& a) { return a.b == 0 && a.c == 0; }

static bool isOpaque(const Pixels& p) {
    return cairo_image_surface_get_format(p.get()) == CAIRO_FORMAT_RGB24;
}

static Area areaOf(const Pixels& p) {
    return {0, 0, cairo_image_surface_get_width(p.get()), cairo_image_surface_get_height(p.get())};
}

static Area around(const Affine& where, const Box& box) {
    const Point corners[] = {where({box.left, box.top}), where({box.right(), box.top}),
                             where({box.left, box.bottom()}), where({box.right(), box.bottom()})};
    const auto [left, right] = std::ranges::minmax(corners, {}, &Point::x);
    const auto [top, bottom] = std::ranges::minmax(corners, {}, &Point::y);
    const auto pixel = [](double edge) { return int(std::clamp(edge, -1e6, 1e6)); };
    return {pixel(std::floor(left.x)), pixel(std::floor(top.y)), pixel(std::ceil(right.x)),
            pixel(std::ceil(bottom.y))};
}

// A picture that lies pixel on pixel.
static bool isPlain(const auto& step) {
    return step.kind == step.image && isFlat(step.where) && step.where.a > 0 && step.where.d > 0 &&
           step.size == sizeOf(step.pixels) && step.part == whole && step.colour == white;
}

// --- What is to be seen

void Painter::add(Step step, const Box& extent) {
    step.area = around(step.where, extent) & clips.back();
    const bool opens = step.kind == Step::clip || step.kind == Step::mask;
    if (opens) clips.push_back(step.area);
    if (opens || !step.area.empty()) steps.push_back(std::move(step));
}

void Painter::image(const ImageRef& image, const Affine& where, double width, double height, double alpha,
                    Colour tint, Blend blend, Box part) {
    alpha = std::round(256 * std::min(1., alpha * tint.alpha)) / 256;  // finer steps aren't seen
    if (!image || alpha <= 0 || width <= 0 || height <= 0) return;
    Affine at = view * where;
    const bool flat = isFlat(at);
    if (flat) {
        // A flat picture keeps to whole pixels, where it is sharp and a plain copy.
        const double right = std::round(at.tx + at.a * width), bottom = std::round(at.ty + at.d * height);
        at = {std::copysign(1, at.a), 0, 0, std::copysign(1, at.d), std::round(at.tx), std::round(at.ty)};
        width = std::abs(right - at.tx), height = std::abs(bottom - at.ty);
    }
    const Point seen{std::round(std::hypot(at.a, at.b) * width), std::round(std::hypot(at.c, at.d) * height)};
    // A turned picture that shrinks is scaled ahead too: to turn and shrink at once is slow.
    const bool fits = part == whole && (flat || seen.x < .9 * sizeOf(this->pixels(image)).x);
    Pixels pixels = patient ? image->wait()
                    : fits  ? image->fitted(int(seen.x), int(seen.y))
                            : image->pixels();
    if (!pixels) return;
    add({.kind = Step::image,
         .where = at,
         .alpha = alpha,
         .colour = {tint.red, tint.green, tint.blue},
         .blend = blend,
         .size = {width, height},
         .part = part,
         .pixels = std::move(pixels)},
        {0, 0, width, height});
}

static Box extentOf(const std::vector<Point>& points, double margin) {
    if (points.empty()) return {};
    const auto [left, right] = std::ranges::minmax(points, {}, &Point::x);
    const auto [top, bottom] = std::ranges::minmax(points, {}, &Point::y);
    return {left.x - margin, top.y - margin, right.x - left.x + 2 * margin, bottom.y - top.y + 2 * margin};
}

void Painter::polygon(const std::vector<Point>& points, const Affine& where, Colour fill, Blend blend) {
    if (fill.alpha <= 0) return;
    add({.kind = Step::polygon, .where = view * where, .colour = fill, .blend = blend, .points = points},
        extentOf(points, 0));
}

void Painter::polyline(const std::vector<Point>& points, const Affine& where, double thickness, Colour colour,
                       Blend blend) {
    if (colour.alpha <= 0 || thickness <= 0) return;
    add({.kind = Step::polyline,
         .where = view * where,
         .thickness = thickness,
         .colour = colour,
         .blend = blend,
         .points = points},
        extentOf(points, thickness));
}

void Painter::pushClip(const Affine& where, double width, double height) {
    add({.kind = Step::clip, .where = view * where, .size = {width, height}}, {0, 0, width, height});
}

void Painter::pushMask(const ImageRef& mask, const Affine& where) {
    Pixels pixels = mask ? this->pixels(mask) : nullptr;
    const Point size = sizeOf(pixels);
    // Its edge is soft and reaches a pixel of the mask beyond it.
    add({.kind = Step::mask, .where = view * where, .pixels = std::move(pixels)},
        {-1, -1, size.x + 2, size.y + 2});
}

void Painter::pop() {
    steps.push_back({.kind = Step::pop, .area = clips.back()});
    clips.pop_back();
}

double Painter::pixelsPerUnit(const Affine& where) const {
    const Affine all = view * where;
    return std::sqrt(std::abs(all.a * all.d - all.b * all.c));
}

// --- How it becomes pixels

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

// A part of some pixels as pixels of its own: its neighbours don't shine in at its edges, and threads that
// paint the same picture share nothing but its memory.
static Pixels cut(const Pixels& pixels, const Area& part) {
    const int stride = cairo_image_surface_get_stride(pixels.get());
    return {cairo_image_surface_create_for_data(
                cairo_image_surface_get_data(pixels.get()) + part.top * stride + part.left * 4,
                cairo_image_surface_get_format(pixels.get()), part.right - part.left, part.bottom - part.top,
                stride),
            cairo_surface_destroy};
}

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

static void trace(cairo_t* canvas, const std::vector<Point>& points) {
    for (const Point& p : points) cairo_line_to(canvas, p.x, p.y);
}

static void paintPicture(cairo_t* canvas, const Pixels& pixels, Point size, double alpha) {
    setSource(canvas, pixels, size.x, size.y);
    cairo_rectangle(canvas, 0, 0, size.x, size.y);
    cairo_clip(canvas);  // to fill a turned rectangle takes three times as long
    cairo_paint_with_alpha(canvas, alpha);
}

// Lays a row of a faint picture over the ground, in half of cairo's time. Two channels are reckoned at once,
// each with 16 bits.
WIDEST_STEPS static void cover(const std::uint32_t* __restrict picture, std::uint32_t* __restrict ground,
                               int width, std::uint32_t strength, bool opaque) {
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
WIDEST_STEPS static void dim(const std::uint32_t* __restrict shade, std::uint32_t* __restrict ground,
                             int width, std::uint32_t strength) {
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

static std::uint32_t* pixelAt(cairo_surface_t* pixels, int x, int y) {
    auto* row = cairo_image_surface_get_data(pixels) + y * cairo_image_surface_get_stride(pixels);
    return reinterpret_cast<std::uint32_t*>(row) + x;
}

// Cairo's own way to screen takes fifteen times as long as to cover. So what shines or dims is first drawn by
// itself, between these two, and then laid over the ground.
static void beginShining(cairo_t* canvas, const Area& area) {
    cairo_identity_matrix(canvas);
    cairo_rectangle(canvas, area.left, area.top, area.right - area.left, area.bottom - area.top);
    cairo_clip(canvas);
    cairo_push_group(canvas);
}

WIDEST_STEPS static void screen(const std::uint32_t* __restrict picture, std::uint32_t* __restrict pixels,
                                int width) {
    const auto* light = reinterpret_cast<const unsigned char*>(picture);
    auto* ground = reinterpret_cast<unsigned char*>(pixels);
    for (int i = 0; i < width * 4; ++i) {
        const unsigned product = light[i] * (255 - ground[i]) + 128;
        ground[i] += (product + (product >> 8)) >> 8;  // a quick way to divide by 255
    }
}

static void endShining(cairo_t* canvas, Blend blend) {
    const std::unique_ptr<cairo_pattern_t, decltype(&cairo_pattern_destroy)> drawn(cairo_pop_group(canvas),
                                                                                   cairo_pattern_destroy);
    cairo_surface_t *light = nullptr, *ground = cairo_get_group_target(canvas);
    cairo_pattern_get_surface(drawn.get(), &light);
    Point from, to;  // where the layers lie
    cairo_surface_get_device_offset(light, &from.x, &from.y);
    cairo_surface_get_device_offset(ground, &to.x, &to.y);
    const int left = int(to.x - from.x), top = int(to.y - from.y);
    const int width = cairo_image_surface_get_width(light), height = cairo_image_surface_get_height(light);
    for (int y = 0; y < height; ++y) {
        const auto* from = pixelAt(light, 0, y);
        auto* to = pixelAt(ground, left, top + y);
        blend == Blend::shade ? dim(from, to, width, 256) : screen(from, to, width);
    }
    cairo_surface_mark_dirty(ground);
}

// The picture of a step as it is seen in an area.
Pixels Painter::finished(const Step& step, const Area& area) {
    const Pixels plain = cut(step.pixels, partOf(step.pixels, step.part));
    Pixels made = makePixels(area.right - area.left, area.bottom - area.top,
                             isFlat(step.where) && isOpaque(step.pixels));
    const std::unique_ptr<cairo_t, decltype(&cairo_destroy)> canvas(cairo_create(made.get()), cairo_destroy);
    const cairo_matrix_t at = matrix(Affine::move(-area.left, -area.top) * step.where);
    cairo_set_matrix(canvas.get(), &at);
    paintPicture(canvas.get(), step.colour == white ? plain : tinted(plain, step.colour), step.size, 1);
    return made;
}

// Finishes at most one picture a frame, so that no frame takes long.
void Painter::keepResting() {
    const std::vector<Resting> before = std::exchange(resting, {});
    bool busy = false;
    for (Step& step : steps) {
        if (step.kind != Step::image || isPlain(step)) continue;
        Resting& now = resting.emplace_back(step);
        now.picture.alpha = 1;  // a lamp that flickers rests all the same
        const auto rests = std::ranges::find(before, now.picture, &Resting::picture);
        if (rests == before.end()) continue;
        now.frames = rests->frames + 1;
        now.finished = rests->finished;
        const Area seen = around(step.where, {0, 0, step.size.x, step.size.y}) & clips.front();
        if (!now.finished && now.frames >= restingFrames && !std::exchange(busy, true))
            now.finished = finished(step, seen);
        if (!now.finished) continue;
        step.pixels = now.finished;
        step.where = Affine::move(seen.left, seen.top);
        step.size = sizeOf(now.finished);
        step.part = whole;
        step.colour = white;
    }
}

// The topmost picture that hides all beneath it there, or the end when the black ground shows.
std::vector<Painter::Step>::const_iterator Painter::lowestSeen(const Area& area) const {
    int open = 0;
    for (auto step = steps.end(); step != steps.begin();) {
        --step;
        if (step->kind == Step::pop) ++open;
        if (step->kind == Step::clip || step->kind == Step::mask) --open;
        if (open == 0 && step->kind == Step::image && isFlat(step->where) && step->alpha == 1 &&
            step->blend == Blend::normal && (step->area & area) == area && isOpaque(step->pixels))
            return step;
    }
    return steps.end();
}

void Painter::repaint(const Pixels& target, const Area& area) const {
    const Pixels band = cut(target, area);
    cairo_surface_set_device_offset(band.get(), -area.left, -area.top);
    const std::unique_ptr<cairo_t, decltype(&cairo_destroy)> owner(cairo_create(band.get()), cairo_destroy);
    cairo_t* canvas = owner.get();
    auto first = lowestSeen(area);
    if (first == steps.end()) {
        cairo_set_source_rgba(canvas, 0, 0, 0, isOpaque(target));
        cairo_paint(canvas);
        first = steps.begin();
    }
    std::vector<const Step*> open;
    for (const Step& step : std::span(first, steps.end())) {
        const bool nests = step.kind == Step::clip || step.kind == Step::mask || step.kind == Step::pop;
        if (!nests && (step.area & area).empty()) continue;
        const bool dims = step.blend == Blend::shade, covers = step.blend == Blend::normal && step.alpha < 1;
        if (isPlain(step) && (dims || covers) && open.empty()) {
            const Area part = step.area & area;
            const int left = int(step.where.tx), top = int(step.where.ty), width = part.right - part.left;
            const auto strength = std::uint32_t(step.alpha * 256);
            for (int y = part.top; y < part.bottom; ++y) {
                const auto* from = pixelAt(step.pixels.get(), part.left - left, y - top);
                auto* to = pixelAt(band.get(), part.left - area.left, y - area.top);
                dims ? dim(from, to, width, strength)
                     : cover(from, to, width, strength, isOpaque(step.pixels));
            }
            cairo_surface_mark_dirty(band.get());
            continue;
        }
        const cairo_matrix_t where = matrix(step.where);
        const Colour& c = step.colour;
        const bool shines = !nests && (step.blend == Blend::screen || step.blend == Blend::shade);
        cairo_save(canvas);
        if (shines) beginShining(canvas, step.area & area);
        cairo_set_matrix(canvas, &where);
        cairo_set_operator(canvas, operatorOf(step.blend));
        switch (step.kind) {
            case Step::image: {
                const Area part = partOf(step.pixels, step.part);
                if (part.empty()) break;
                const Pixels pixels = cut(step.pixels, part);
                paintPicture(canvas, c == white ? pixels : tinted(pixels, c), step.size, step.alpha);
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
                cairo_restore(canvas);
                if (const Step& mask = *open.back(); mask.kind == Step::mask) {
                    cairo_pop_group_to_source(canvas);
                    if (mask.pixels) {
                        const Pixels pixels = cut(mask.pixels, areaOf(mask.pixels));
                        cairo_mask_surface(canvas, pixels.get(), 0, 0);
                    }
                }
                open.pop_back();
                break;
        }
        if (shines) endShining(canvas, step.blend);
        cairo_restore(canvas);
    }
}

std::vector<Area> Painter::changes(const std::vector<Step>& before) const {
    std::vector<Area> found;
    const auto add = [&](Area area) {
        if (area.empty()) return;
        // Boxes that overlap become one, so that nothing is painted twice.
        for (auto other = found.begin(); other != found.end();) {
            if ((*other & area).empty()) {
                ++other;
            } else {
                area = area | *other;
                found.erase(other);
                other = found.begin();
            }
        }
        found.push_back(area);
    };
    // What came or went lies between an equal beginning and an equal end.
    const auto [was, is] = std::ranges::mismatch(before, steps);
    if (before.size() == steps.size()) {
        for (std::size_t i = is - steps.begin(); i < steps.size(); ++i)
            if (steps[i] != before[i]) add(before[i].area), add(steps[i].area);
        return found;
    }
    auto wasEnd = before.end(), isEnd = steps.end();
    while (wasEnd != was && isEnd != is && wasEnd[-1] == isEnd[-1]) --wasEnd, --isEnd;
    for (auto step = was; step != wasEnd; ++step) add(step->area);
    for (auto step = is; step != isEnd; ++step) add(step->area);
    return found;
}

// Large areas are painted by several threads, each a band of its own.
static void inBands(const Area& area, int pixelsPerThread,
                    const std::function<void(const Area&)>& paintBand) {
    const int height = area.bottom - area.top;
    const int bands = std::clamp((area.right - area.left) * height / pixelsPerThread, 1, 8);
    const auto edge = [&](int i) { return area.top + height * i / bands; };
    std::vector<std::jthread> threads;
    for (int i = 1; i < bands; ++i)
        threads.emplace_back(paintBand, Area{area.left, edge(i), area.right, edge(i + 1)});
    paintBand({area.left, edge(0), area.right, edge(1)});
}

void Painter::look(Group& group, const Affine& newView, const Area& extent) {
    steps.clear();
    view = newView;
    clips = {extent};
    group.draw(*this, {}, 1);
}

void Painter::paintSeen(const Pixels& target, const Area& area) const {
    const bool slow = std::ranges::any_of(steps, [&](const Step& step) {
        const bool turned = step.kind == Step::image && !isFlat(step.where);
        return (turned || step.blend == Blend::screen) && !(step.area & area).empty();
    });
    if (slow) return inBands(area, slowPixelsPerThread, [&](const Area& band) { repaint(target, band); });
    // Strip by strip, each stays in the processor's cache until all that lies on it is painted.
    inBands(area, quickPixelsPerThread, [&](const Area& band) {
        constexpr int strip = 40;
        for (int top = band.top; top < band.bottom; top += strip)
            repaint(target, {band.left, top, band.right, std::min(top + strip, band.bottom)});
    });
}

std::vector<Area> Painter::paint(Group& group, const Affine& newView, const Pixels& target) {
    const std::vector<Step> before = std::exchange(steps, {});
    look(group, newView, areaOf(target));
    keepResting();
    const auto changed = painted == target ? changes(before) : std::vector{areaOf(target)};
    painted = target;
    if (changed.empty()) return changed;
    for (const Area& area : changed) paintSeen(target, area);
    cairo_surface_mark_dirty(target.get());
    return changed;
}

std::vector<Area> enlarge(const Pixels& small, std::vector<Area> areas, const Pixels& large) {
    const Point from = sizeOf(small), to = sizeOf(large);
    const Affine grow = Affine::scale(to.x / from.x, to.y / from.y);
    for (Area& area : areas) {
        // A pixel shines into its neighbours.
        const Box box{area.left - 1., area.top - 1., area.right - area.left + 2.,
                      area.bottom - area.top + 2.};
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

// --- Pictures without a window

static bool save(const Pixels& pixels, const std::string& file, auto write) {
    const Area size = areaOf(pixels);
    SDL_Surface* surface = SDL_CreateRGBSurfaceWithFormatFrom(
        cairo_image_surface_get_data(pixels.get()), size.right, size.bottom, 32,
        cairo_image_surface_get_stride(pixels.get()), SDL_PIXELFORMAT_RGB888);
    const bool written = surface && write(surface, file.c_str()) == 0;
    if (!written) {
        SDL_Log("cannot write the picture %s: %s", file.c_str(), SDL_GetError());
        SDL_TLSCleanup();  // the thread may end here, and SDL would keep its message
    }
    SDL_FreeSurface(surface);
    return written;
}

bool savePicture(Stage& stage, const std::string& file, int width, int height) {
    const Affine view = Affine::scale(width / stage.width(), height / stage.height());
    const Pixels target = makePixels(width, height, true);
    Painter(true).paint(*stage.root, view, target);
    return save(target, file, IMG_SavePNG);
}

static std::pair<Affine, Area> viewOf(const Box& part, int width) {
    const double scale = width / part.width;
    return {Affine::scale(scale, scale) * Affine::move(-part.left, -part.top),
            {0, 0, width, std::max(1, int(std::lround(part.height * scale)))}};
}

ImageRef capture(Group& group, const Box& part, int width) {
    const auto [view, whole] = viewOf(part, width);
    const Pixels target = makePixels(whole.right, whole.bottom, true);
    Painter(true).paint(group, view, target);
    return std::make_shared<Image>(target);
}

std::function<bool()> photograph(Group& group, const Box& part, const std::string& file, int width) {
    const auto [view, whole] = viewOf(part, width);
    const auto painter = std::make_shared<Painter>(true);
    painter->look(group, view, whole);
    return [painter, whole = whole, file] {
        const Pixels target = makePixels(whole.right, whole.bottom, true);
        painter->paintSeen(target, whole);
        return save(target, file, [](SDL_Surface* s, const char* name) { return IMG_SaveJPG(s, name, 92); });
    };
}

}  // namespace stage
