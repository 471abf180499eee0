/*
 * Turns the state of each kind of object into calls to the painter, and tests whether a point hits
 * a shape. Shapes mix their tint and alpha into the colour beforehand, while pictures pass both on
 * to the painter. Hit tests work in the object's own units, the same ones its drawing uses.
 * Sprites also run on a timer, which only changes the numbers of the current frame and pass; the
 * next drawing reads them.
 */
#include "stage/things.h"

#include <algorithm>
#include <cmath>

#include "stage/painter.h"
#include "stage/stage.h"

namespace stage {

// --- Pictures

Picture::Picture(Group& parent, const std::string& file) : Object(parent) {
    show(file);
    // Without a picture the object keeps the size it had, whereas natural() would make it zero.
    if (image) natural();
}

Picture::Picture(Group& parent, const std::string& file, const Box& box) : Object(parent) {
    place(box);
    show(file);
}

void Picture::show(const std::string& file) { image = stage.images->get(file); }
bool Picture::loaded() const { return image != nullptr; }

void Picture::natural() {
    const Point size = image ? sizeOf(image->wait()) : Point{};
    width = size.x, height = size.y;
}

void Picture::draw(Painter& painter, const Affine& toStage, double alpha) {
    painter.image(image, toStage, width, height, alpha, tint, blend, part);
}

ImageButton::ImageButton(Group& parent, const std::string& normal, const std::string& pressed, const Box& box)
    : Object(parent), normal(stage.images->get(normal)), pressed(stage.images->get(pressed)) {
    place(box);
}

void ImageButton::draw(Painter& painter, const Affine& toStage, double alpha) {
    // When the second picture is missing, the normal one stays while the button is held.
    const bool held = enabled && pressed && stage.isPressed(*this);
    painter.image(held ? pressed : normal, toStage, width, height, alpha, tint, blend);
}

// --- Shapes

static Colour dyed(const Colour& colour, const Colour& tint, double alpha) {
    return {colour.red * tint.red, colour.green * tint.green, colour.blue * tint.blue,
            colour.alpha * tint.alpha * alpha};
}

// The box of points, with the points moved to its top left corner.
static Box takeBox(std::vector<Point>& points) {
    // The search for the smallest and largest below needs at least one point.
    if (points.empty()) return {};
    const auto [left, right] = std::ranges::minmax(points, {}, &Point::x);
    const auto [top, bottom] = std::ranges::minmax(points, {}, &Point::y);
    const Box box{left.x, top.y, right.x - left.x, bottom.y - top.y};
    // Points (10, 20) and (30, 50) give a box at 10, 20 of size 20 by 30, and become (0, 0) and
    // (20, 30).
    for (Point& p : points) p = p - Point{box.left, box.top};
    return box;
}

Rectangle::Rectangle(Group& parent, const Box& box, Colour fill) : Object(parent), fill(fill) { place(box); }

void Rectangle::draw(Painter& painter, const Affine& toStage, double alpha) {
    const std::vector<Point> corners{{0, 0}, {width, 0}, {width, height}, {0, height}};
    painter.polygon(corners, toStage, dyed(fill, tint, alpha), blend);
    if (line <= 0) return;
    // The outline lies within the box, and its last side runs on into the first so that all corners are
    // alike.
    const double l = line / 2, r = width - l, b = height - l;
    // With a width of 100 and a line of 4, the middle of the stroke runs from 2 to 98 and its
    // edges lie at 0 and 100.
    painter.polyline({{l, l}, {r, l}, {r, b}, {l, b}, {l, l}, {r, l}}, toStage, line,
                     dyed(stroke, tint, alpha), blend);
}

Circle::Circle(Group& parent, Point middle, double radius, Colour fill) : Object(parent), fill(fill) {
    x = middle.x, y = middle.y, width = height = 2 * radius;
}

bool Circle::covers(Point p) const {
    // Dividing by the size turns the box into a unit square, so this also holds for an ellipse.
    // The first two tests keep a flat box from dividing by zero.
    return width > 0 && height > 0 && std::hypot(p.x / width - .5, p.y / height - .5) <= .5;
}

void Circle::draw(Painter& painter, const Affine& toStage, double alpha) {
    constexpr int sides = 96;
    std::vector<Point> points;
    for (int i = 0; i < sides; ++i) {
        const double angle = 2 * M_PI * i / sides;
        points.push_back({width / 2 * (1 + std::cos(angle)), height / 2 * (1 + std::sin(angle))});
    }
    painter.polygon(points, toStage, dyed(fill, tint, alpha), blend);
}

Polygon::Polygon(Group& parent, std::vector<Point> corners, Colour fill)
    : Object(parent), fill(fill), points(std::move(corners)) {
    // Placing the box puts back the offset that takeBox took from the points, so the shape stays
    // where it was given.
    place(takeBox(points));
}

// Counts the sides that a ray from the point to the right crosses; an odd number means inside. In
// a square from 0 to 10, the point (5, 5) crosses only the right side. Comparing with > at both
// ends counts a shared corner once and skips level sides, which would divide by zero. Without
// points the loop never runs.
bool Polygon::covers(Point p) const {
    bool inside = false;
    for (std::size_t i = 0, last = points.size() - 1; i < points.size(); last = i++) {
        const Point a = points[i], b = points[last];
        if ((a.y > p.y) != (b.y > p.y) && p.x < a.x + (b.x - a.x) * (p.y - a.y) / (b.y - a.y))
            inside = !inside;
    }
    return inside;
}

void Polygon::draw(Painter& painter, const Affine& toStage, double alpha) {
    painter.polygon(points, toStage, dyed(fill, tint, alpha), blend);
}

Line::Line(Group& parent, std::vector<Point> points, double thickness, Colour colour)
    : Object(parent), points(std::move(points)), thickness(thickness), colour(colour) {
    anchorX = anchorY = 0;
}

bool Line::covers(Point p) const {
    // Measures to the nearest point of each stretch, so ends and bends are round for hits. Fewer
    // than two points are never hit.
    for (std::size_t i = 1; i < points.size(); ++i)
        if (length(p - nearestOnWay(points[i - 1], points[i], p)) <= thickness / 2) return true;
    return false;
}

void Line::draw(Painter& painter, const Affine& toStage, double alpha) {
    painter.polyline(points, toStage, thickness, dyed(colour, tint, alpha), blend);
}

// --- Masks

Masked::Masked(Group& parent, const std::string& mask) : Group(parent), mask(stage.images->get(mask)) {}

void Masked::draw(Painter& painter, const Affine& toStage, double alpha) {
    const Point size = mask ? sizeOf(painter.pixels(mask)) : Point{};
    // Read from right to left: the mask's middle goes to the origin, then it is scaled, turned and
    // moved. In another order it would turn about its corner.
    const Affine at = toStage * Affine::move(maskAt.x, maskAt.y) * Affine::turn(maskRotation) *
                      Affine::scale(maskScaleX, maskScaleY) * Affine::move(-size.x / 2, -size.y / 2);
    // A missing mask is pushed as well, so that the pop below always has its partner.
    painter.pushMask(mask, at);
    Group::draw(painter, toStage, alpha);
    painter.pop();
}

// --- Sprites

Sequence Sequence::range(int first, int last, Time length, int loops, std::string name) {
    Sequence made{std::move(name), {}, length, loops};
    // Counts up or down and leaves the last frame to the line below, so 3 to 1 gives 3, 2, 1 and 2
    // to 2 gives just 2.
    for (int frame = first; frame != last; frame += last > first ? 1 : -1) made.frames.push_back(frame);
    made.frames.push_back(last);
    return made;
}

Sprite::Sprite(Group& parent, const std::string& sheet, Grid frames, std::vector<Sequence> given,
               const Box& box)
    : Object(parent), sequences(std::move(given)), image(stage.images->get(sheet)), frames(frames) {
    // An empty sequence would make resume() divide by zero and frame() read past the end. The next
    // line makes sure that current() has something to return.
    std::erase_if(sequences, [](const Sequence& s) { return s.frames.empty(); });
    if (sequences.empty()) sequences.push_back({.frames = {1}});
    isPrepared = true;
    place(box);
}

Time Sprite::play(std::string_view name) {
    const auto named = std::ranges::find(sequences, name, &Sequence::name);
    // An unknown name starts the current sequence over.
    if (named != sequences.end()) chosen = named - sequences.begin();
    shown = pass = 1;
    resume();
    // Three passes of 1000 ms give 3000. An endless sequence gives zero, so whoever waits for this
    // time goes on at once.
    return current().length * current().loops;
}

void Sprite::pause() { timer.cancel(); }

void Sprite::resume() {
    // Otherwise two timers would advance the same sprite. The shown frame gets a full interval
    // again.
    timer.cancel();
    timer = every(current().length / double(current().frames.size()), [this] { advance(); });
}

// Four frames in 1000 ms change at 250, 500 and 750, and the pass ends at 1000, so the last frame
// has its full time too. Passes count from 1, so with loops at 0 the end is never reached.
void Sprite::advance() {
    if (shown < int(current().frames.size())) {
        ++shown;
    } else if (pass == current().loops) {
        // Cancelled before the call, because onEnd may start a new sequence whose timer must
        // survive.
        timer.cancel();
        if (onEnd) onEnd();
        return;
    } else {
        ++pass;
        shown = 1;
        if (onLoop) onLoop();
    }
    if (onFrame) onFrame();
}

void Sprite::showFrame(int frame) { shown = std::clamp(frame, 1, int(current().frames.size())); }
int Sprite::frame() const { return current().frames[shown - 1]; }

void Sprite::draw(Painter& painter, const Affine& toStage, double alpha) {
    // No frame waits for what moves without end, such as flames: it fades in when it is ready.
    if (timer && current().loops == 0 && painter.awaits(image)) begins = clock.now();
    // While the picture is awaited its start keeps moving to now, which gives 0; 150 ms after the
    // last such drawing it is at half. The initial -300 shows sprites in full from time zero.
    alpha *= std::min(1., (clock.now() - begins) / 300ms);
    painter.image(image, toStage, width, height, alpha, tint, blend, frames.part(frame() - 1));
}

}  // namespace stage
