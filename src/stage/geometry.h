// Points, boxes and the transformation of an object into its parent.
#pragma once

#include <algorithm>
#include <cmath>

namespace stage {

struct Point {
    double x = 0, y = 0;
    friend Point operator+(Point a, Point b) { return {a.x + b.x, a.y + b.y}; }
    friend Point operator-(Point a, Point b) { return {a.x - b.x, a.y - b.y}; }
    friend Point operator*(Point a, double k) { return {a.x * k, a.y * k}; }
    friend bool operator==(Point, Point) = default;
};
inline double length(Point p) { return std::hypot(p.x, p.y); }
inline double dot(Point a, Point b) { return a.x * b.x + a.y * b.y; }
// Where a straight way from one point to another comes nearest to a third.
inline Point nearestOnWay(Point from, Point to, Point other) {
    const Point way = to - from;
    const double square = dot(way, way);
    return square > 0 ? from + way * std::clamp(dot(other - from, way) / square, 0., 1.) : from;
}

struct Box {
    double left = 0, top = 0, width = 0, height = 0;
    double right() const { return left + width; }
    double bottom() const { return top + height; }
    Point middle() const { return {left + width / 2, top + height / 2}; }
    // A point on an edge is outside.
    bool contains(Point p) const { return p.x > left && p.x < right() && p.y > top && p.y < bottom(); }
    // The part of this box that `part` gives in fractions of it.
    Box at(const Box& part) const {
        return {left + part.left * width, top + part.top * height, part.width * width, part.height * height};
    }
    Box in(const Box& whole) const {  // what fractions of `whole` it takes
        return {(left - whole.left) / whole.width, (top - whole.top) / whole.height, width / whole.width,
                height / whole.height};
    }
    Point at(Point fraction) const { return {left + fraction.x * width, top + fraction.y * height}; }
    friend bool operator==(const Box&, const Box&) = default;
};

// A box cut into equal parts, left to right and top to bottom.
struct Grid {
    int columns = 1, rows = 1;
    Box part(int number) const {  // from 0
        const double width = 1. / columns, height = 1. / rows;
        return {number % columns * width, number / columns * height, width, height};
    }
};

struct Colour {
    double red = 1, green = 1, blue = 1, alpha = 1;
    friend bool operator==(const Colour&, const Colour&) = default;
};
inline constexpr Colour black{0, 0, 0, 1}, white{1, 1, 1, 1}, clear{0, 0, 0, 0};

// x' = a x + c y + tx,  y' = b x + d y + ty
struct Affine {
    double a = 1, b = 0, c = 0, d = 1, tx = 0, ty = 0;

    Point operator()(Point p) const { return {a * p.x + c * p.y + tx, b * p.x + d * p.y + ty}; }
    // First `inner`, then this.
    Affine operator*(const Affine& inner) const {
        const Point origin = (*this)({inner.tx, inner.ty});
        return {a * inner.a + c * inner.b,
                b * inner.a + d * inner.b,
                a * inner.c + c * inner.d,
                b * inner.c + d * inner.d,
                origin.x,
                origin.y};
    }
    friend bool operator==(const Affine&, const Affine&) = default;
    bool invertible() const { return std::abs(a * d - b * c) > 1e-12; }
    Affine inverse() const {
        const double k = 1 / (a * d - b * c);
        const Affine turned{d * k, -b * k, -c * k, a * k, 0, 0};
        const Point origin = turned({tx, ty});
        return {turned.a, turned.b, turned.c, turned.d, -origin.x, -origin.y};
    }
    static Affine move(double x, double y) { return {1, 0, 0, 1, x, y}; }
    static Affine scale(double x, double y) { return {x, 0, 0, y, 0, 0}; }
    static Affine turn(double degrees) {
        const double r = degrees * M_PI / 180;
        return {std::cos(r), std::sin(r), -std::sin(r), std::cos(r), 0, 0};
    }
};

}  // namespace stage
