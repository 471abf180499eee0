// Angles, areas and grids. Angles are in degrees: 0 is up the screen, 90 to the right. Rows and columns count
// from 1.
#pragma once

#include <algorithm>
#include <cmath>
#include <limits>
#include <vector>

#include "framework/system.h"
#include "stage/stage.h"

namespace pendrel {

struct Bounds {
    static constexpr double endless = std::numeric_limits<double>::infinity();
    double xMin = -endless, xMax = endless, yMin = -endless, yMax = endless;
};

struct Cell {
    int row = 1, column = 1;
    friend bool operator==(const Cell&, const Cell&) = default;
};

class Maths : public System {
  public:
    using Point = stage::Point;
    using Polygon = std::vector<Point>;
    Maths() : System("maths") {}

    // --- Numbers
    // `min` wins when the limits are the wrong way round.
    static double clamp(double value, double min, double max) { return std::max(min, std::min(max, value)); }
    static double round(double value, int places = 0) {
        const double unit = std::pow(10, places);
        return std::floor(value * unit + .5) / unit;
    }
    static bool isNan(double value) { return std::isnan(value); }
    static bool isEven(int value) { return value % 2 == 0; }
    static bool isOdd(int value) { return !isEven(value); }
    static double lerp(double a, double b, double t) { return a + (b - a) * t; }
    static double normalise(double value, double min, double max) {
        return std::min(1., (value - min) / (max - min));
    }
    static double normaliseAcrossRanges(double value, double min1, double max1, double min2, double max2) {
        return (value - min1) * (max2 - min2) / (max1 - min1) + min2;
    }
    // Of nothing, every part is none.
    static double calculatePercentage(double part, double whole) { return whole ? part / whole * 100 : 0; }

    // --- Angles
    static double degToRad(double degrees) { return degrees * M_PI / 180; }
    static double radToDeg(double radians) { return radians * 180 / M_PI; }
    static Point vectorFromAngle(double angle);
    static double angleBetweenVectors(Point from, Point to);  // 0 to 360
    static double limitedAngleBetweenVectors(Point from, Point to, double base, double limit);
    static double normaliseAngle(double angle);  // above -180, at most 180
    static double limitRotation(double target, double current, double limit);

    // --- Points
    static double distanceBetweenVectors(Point a, Point b) { return length(b - a); }
    static double distanceBetweenVectorsSquared(Point a, Point b) { return dotProduct(b - a, b - a); }
    static double dotProduct(Point a, Point b) { return a.x * b.x + a.y * b.y; }
    static double crossProduct(Point a, Point b) { return a.x * b.y - a.y * b.x; }
    static Point vectorMultiply(Point a, Point b) { return {a.x * b.x, a.y * b.y}; }
    static Point constrainPosition(Point at, const Bounds& bounds);
    static Point constrainPositionToScreen(Point at, const stage::Stage& stage);
    static Point constrainPositionWithinRadius(Point at, Point centre, double radius);

    // --- Shapes. What only touches does not intersect, but the edge of a shape belongs to it.
    static bool pointInRectangle(const Bounds& rectangle, Point at);
    static bool pointInCircle(Point at, double radius, Point centre);
    static bool circlesIntersect(Point centre1, double radius1, Point centre2, double radius2);
    static bool rectanglesIntersect(const stage::Box& a, const stage::Box& b);
    static bool pointInPolygon(const Polygon& polygon, Point at);
    static double areaOfPolygon(const Polygon& polygon);  // negative when it runs the other way round
    static Point centreOfPolygon(const Polygon& polygon);

    // --- Grids, stored row by row
    static int rowColumnToIndex(Cell cell, int width) { return cell.row * width + cell.column - width; }
    static Cell indexToRowColumn(int index, int width) {
        return {(index - 1) / width + 1, (index - 1) % width + 1};
    }
    static Cell worldToGridPosition(Point at, double cellSize) {
        return {int(std::ceil(at.y / cellSize)), int(std::ceil(at.x / cellSize))};
    }
};

}  // namespace pendrel
