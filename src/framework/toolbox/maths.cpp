/*
 * Geometry on plain points, with no state kept between calls. Headings differ from the angles of
 * sine and cosine by a quarter turn, so 90 is taken off on the way in and added on the way out.
 * Differences of angles pass through `normaliseAngle`, so that a turn across 0 goes the short way.
 * The polygon functions walk the same edges with `forEachEdge`, the last point joined to the
 * first.
 */
#include "framework/toolbox/maths.h"

namespace pendrel {

using stage::Point;

Point Maths::vectorFromAngle(double angle) {
    const double t = degToRad(angle - 90);
    return {std::cos(t), std::sin(t)};
}

double Maths::angleBetweenVectors(Point from, Point to) {
    const double angle = radToDeg(std::atan2(to.y - from.y, to.x - from.x)) + 90;
    // The sum lies between -90 and 270, so one turn is enough. Up and left by 1 each gives -135 +
    // 90 = -45, hence 315.
    return angle < 0 ? angle + 360 : angle;
}

double Maths::limitedAngleBetweenVectors(Point from, Point to, double base, double limit) {
    // The result is not wrapped again: base 350, angle 10.5 and limit 15 give -340, then 20, then
    // 15, and so 365.
    return base + clamp(normaliseAngle(std::floor(angleBetweenVectors(from, to) - base)), -limit, limit);
}

double Maths::normaliseAngle(double angle) {
    const double near = std::remainder(angle, 360);
    // `remainder` gives either sign for half a turn: 180 stays, but 540 comes out as -180.
    return near == -180 ? 180 : near;
}

double Maths::limitRotation(double target, double current, double limit) {
    const double away = normaliseAngle(target - current);
    // `current` is pulled to within `limit` of the target: target 10, current 300 and limit 30 are
    // 70 apart, which gives -20.
    return away > limit ? target - limit : away < -limit ? target + limit : current;
}

Point Maths::constrainPosition(Point at, const Bounds& bounds) {
    return {clamp(at.x, bounds.xMin, bounds.xMax), clamp(at.y, bounds.yMin, bounds.yMax)};
}

Point Maths::constrainPositionToScreen(Point at, const stage::Stage& stage) {
    return constrainPosition(at, {0, stage.width(), 0, stage.height()});
}

Point Maths::constrainPositionWithinRadius(Point at, Point centre, double radius) {
    const Point way = at - centre;
    if (length(way) <= radius) return at;
    const Point edge = way * (radius / length(way));
    return {centre.x + std::floor(edge.x), centre.y + std::floor(edge.y)};
}

bool Maths::pointInRectangle(const Bounds& r, Point at) {
    return r.xMin <= at.x && at.x <= r.xMax && r.yMin <= at.y && at.y <= r.yMax;
}

bool Maths::pointInCircle(Point at, double radius, Point centre) {
    return distanceBetweenVectorsSquared(at, centre) <= radius * radius;
}

bool Maths::circlesIntersect(Point centre1, double radius1, Point centre2, double radius2) {
    const double reach = radius1 + radius2;
    return distanceBetweenVectorsSquared(centre1, centre2) < reach * reach;
}

bool Maths::rectanglesIntersect(const stage::Box& a, const stage::Box& b) {
    return a.left < b.right() && b.left < a.right() && a.top < b.bottom() && b.top < a.bottom();
}

// Calls `edge` with the ends of each, the closing one first.
template <class Edge>
static void forEachEdge(const Maths::Polygon& polygon, Edge edge) {
    for (std::size_t i = 0; i < polygon.size(); ++i)
        edge(polygon[i ? i - 1 : polygon.size() - 1], polygon[i]);
}

bool Maths::pointInPolygon(const Polygon& polygon, Point at) {
    bool inside = false;
    forEachEdge(polygon, [&](Point a, Point b) {
        // Each edge crossed to the left of the point flips the answer. Comparing both ends with
        // the same `<` counts a shared corner once and passes over level edges, which would divide
        // by 0.
        if ((a.y < at.y) != (b.y < at.y) && b.x + (at.y - b.y) / (a.y - b.y) * (a.x - b.x) < at.x)
            inside = !inside;
    });
    return inside;
}

double Maths::areaOfPolygon(const Polygon& polygon) {
    double twice = 0;
    forEachEdge(polygon, [&](Point a, Point b) { twice += crossProduct(a, b); });
    return twice / 2;
}

Point Maths::centreOfPolygon(const Polygon& polygon) {
    Point sum;
    forEachEdge(polygon, [&](Point a, Point b) { sum = sum + (a + b) * crossProduct(a, b); });
    // The area keeps its sign here, so both directions round the polygon give the same centre. It
    // must not be 0.
    return sum * (1 / (6 * areaOfPolygon(polygon)));
}

}  // namespace pendrel
