/*
 * Turns draw calls into a list of steps, each with its way to pixels and the area it can touch,
 * and paints where that list differs from the one before. A frame runs through look(), which
 * clears the list and lets the group fill it, then wait(), keepResting(), the comparison and
 * paintSeen(). The clips are a stack whose bottom is the whole target, so look() must come before
 * whatever adds a step.
 */
#include "stage/painter.h"

#include <algorithm>
#include <cmath>

#include "stage/canvas.h"

namespace stage {

// A picture counts 0 when it first appears, so it is due in the thirteenth frame in a row that
// shows it unchanged.
constexpr int restingFrames = 12;  // what turns in steps isn't worth keeping

// Cuts the step to the innermost clip, which was itself cut to those around it. Clips and masks
// are kept even when nothing of them is seen, for their pop() comes regardless and must find its
// partner.
void Painter::add(Step step, const Box& extent) {
    step.area = around(step.where, extent) & clips.back();
    const bool opens = step.kind == Step::clip || step.kind == Step::mask;
    if (opens) clips.push_back(step.area);
    if (opens || !step.area.empty()) steps.push_back(std::move(step));
}

void Painter::image(const ImageRef& image, const Affine& where, double width, double height, double alpha,
                    Colour tint, Blend blend, Box part) {
    // 0.7 becomes 179/256. Below 1/512 it becomes 0, and the picture is then asked for but not
    // drawn.
    alpha = std::round(256 * std::min(1., alpha * tint.alpha)) / 256;  // finer steps aren't seen
    if (!image || width <= 0 || height <= 0) return;
    Affine at = view * where;
    const bool flat = isFlat(at);
    if (flat) {
        // A flat picture keeps to whole pixels, where it is sharp and a plain copy.
        const double right = std::round(at.tx + at.a * width), bottom = std::round(at.ty + at.d * height);
        // The scale goes into the size, and only the sign stays, for mirrored pictures. Both edges
        // are rounded, not the width: from 10.4 to 30.7 gives 10 to 31, and a neighbour that
        // begins at 30.7 begins at 31 too, without a gap.
        at = {std::copysign(1, at.a), 0, 0, std::copysign(1, at.d), std::round(at.tx), std::round(at.ty)};
        width = std::abs(right - at.tx), height = std::abs(bottom - at.ty);
    }
    // The lengths of both sides in pixels, however they are turned. As `part` is a fraction, a
    // quarter that is seen 100 wide needs the whole picture 400 wide.
    const Point seen{std::round(std::hypot(at.a, at.b) * width), std::round(std::hypot(at.c, at.d) * height)};
    if (seen.x < 1 || seen.y < 1) return;  // no picture is decoded into nothing
    // This is asked first, for the picture may arrive meanwhile.
    const bool comes = awaits(image);
    // Also what lies turned is scaled ahead: to turn and shrink at once is slow.
    Pixels pixels = patient ? nullptr
                            : image->fitted(int(std::lround(seen.x / part.width)),
                                            int(std::lround(seen.y / part.height)), alpha > 0);
    if (alpha <= 0) return;  // it is only made ready
    // Only a picture that is still coming holds up the frame; one that will not come is left out.
    if (!patient && !pixels) return void(waits |= comes);
    add({.kind = Step::image,
         .where = at,
         .alpha = alpha,
         .colour = {tint.red, tint.green, tint.blue},
         .blend = blend,
         .size = {width, height},
         .part = part,
         .pixels = std::move(pixels),
         .awaited = patient ? image : nullptr},
        {0, 0, width, height});
}

void Painter::wait() {
    // Only pictures have `awaited`, so those that failed can be dropped without parting a clip
    // from its pop.
    for (Step& step : steps)
        if (step.awaited) step.pixels = step.awaited->wait();
    std::erase_if(steps, [](const Step& step) { return step.awaited && !step.pixels; });
}

// Points from 10 to 30 with a margin of 2 give 8 to 32. Lines pass their full thickness, more than
// the half that a straight one covers.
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
    // A patient painter waits for masks right here, not in wait(), since their size is needed for
    // the area.
    waits |= awaits(mask);
    Pixels pixels = mask ? this->pixels(mask) : nullptr;
    const Point size = sizeOf(pixels);
    // Its edge is soft and reaches a pixel of the mask beyond it.
    add({.kind = Step::mask, .where = view * where, .pixels = std::move(pixels)},
        {-1, -1, size.x + 2, size.y + 2});
}

void Painter::pop() {
    // The step needs the area of the clip that it closes, so it is read before the clip goes.
    steps.push_back({.kind = Step::pop, .area = clips.back()});
    clips.pop_back();
}

void Painter::fade(double alpha, const std::function<void()>& draw) {
    // An index, since drawing may move the list in memory. The first step's area is only known
    // once all within has been drawn; both ends then get the union of it.
    const std::size_t first = steps.size();
    steps.push_back({.kind = Step::keep});
    draw();
    Area area;
    for (std::size_t i = first; i < steps.size(); ++i) area = area | steps[i].area;
    steps[first].area = area;
    steps.push_back({.kind = Step::mix, .area = area, .alpha = std::round(256 * alpha) / 256});
}

double Painter::pixelsPerUnit(const Affine& where) const {
    const Affine all = view * where;
    // The root of the factor by which areas grow: 2 across and 8 down give 4. Turning changes
    // nothing.
    return std::sqrt(std::abs(all.a * all.d - all.b * all.c));
}

// Finishes at most one picture a frame, so that no frame takes long.
void Painter::keepResting() {
    // Only what is seen in this frame enters the new list, so a picture that goes away or moves
    // begins to count again.
    const std::vector<Resting> before = std::exchange(resting, {});
    bool busy = false;
    for (Step& step : steps) {
        if (step.kind != Step::image || isPlain(step)) continue;
        // Copied before the step is replaced below, so that the next frame finds the picture as it
        // was asked for.
        Resting& now = resting.emplace_back(step);
        now.picture.alpha = 1;  // a lamp that flickers rests all the same
        const auto rests = std::ranges::find(before, now.picture, &Resting::picture);
        if (rests == before.end()) continue;
        now.frames = rests->frames + 1;
        now.finished = rests->finished;
        const Area seen = around(step.where, {0, 0, step.size.x, step.size.y}) & clips.front();
        // `busy` comes last in the condition, so only a picture that is really due takes the
        // frame's one turn.
        if (!now.finished && now.frames >= restingFrames && !std::exchange(busy, true))
            now.finished = finished(step, seen);
        if (!now.finished) continue;
        // From here the step is an upright copy at its place on the target. It keeps its own
        // alpha, which was left out of the comparison.
        step.pixels = now.finished;
        step.where = Affine::move(seen.left, seen.top);
        step.size = sizeOf(now.finished);
        step.part = wholePicture;
        step.colour = white;
    }
}

void Painter::look(Group& group, const Affine& newView, const Area& extent) {
    steps.clear();
    waits = false;
    view = newView;
    clips = {extent};
    group.draw(*this, {}, 1);
}

void Painter::paintSeen(const Pixels& target, const Area& area) const { paintSteps(steps, target, area); }

std::vector<Area> Painter::paint(Group& group, const Affine& newView, const Pixels& target) {
    Steps before = std::exchange(steps, {});
    look(group, newView, areaOf(target));
    // The old steps come back because they still describe the target, and the next frame must be
    // compared with them. A new target has nothing worth keeping and is painted even with pictures
    // missing.
    if (waits && painted == target) {
        steps = std::move(before);
        return {};
    }
    wait();
    keepResting();
    const auto changed = painted == target ? changes(before, steps) : std::vector{areaOf(target)};
    painted = target;
    for (const Area& area : changed) paintSeen(target, area);
    return changed;
}

}  // namespace stage
