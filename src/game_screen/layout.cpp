#include "game_screen/layout.h"

#include <algorithm>
#include <cctype>
#include <cmath>
#include <fstream>
#include <iostream>
#include <set>
#include <sstream>

namespace game {

stage::Point Area::at(stage::Point part) const {
    if (corners.size() != 4) return box.at(part);
    // What is farther away looks smaller: by how much, the shape tells that the corners make.
    const auto cross = [](stage::Point a, stage::Point b) { return a.x * b.y - a.y * b.x; };
    const stage::Point up = corners[1] - corners[2], left = corners[3] - corners[2],
                       skew = corners[0] - corners[3] + corners[2] - corners[1];
    const double right = cross(skew, left) / cross(up, left), down = cross(up, skew) / cross(up, left);
    const stage::Point seen = corners[0] + (corners[1] * (1 + right) - corners[0]) * part.x +
                              (corners[3] * (1 + down) - corners[0]) * part.y;
    return seen * (1 / (1 + right * part.x + down * part.y));
}

// NAME left top right bottom, or NAME polygon x y x y ...; `shade` or `frames COLUMNS ROWS` may stand before
// a box.
static Area readArea(std::istringstream& words) {
    Area area;
    std::string kind;
    if (std::isalpha((words >> std::ws).peek())) words >> kind;
    const bool isPolygon = kind == "polygon";
    area.isShade = kind == "shade";
    if (kind == "frames") words >> area.frames.columns >> area.frames.rows;
    std::vector<double> numbers;
    for (double number; words >> number;) numbers.push_back(number);
    if (isPolygon)
        for (size_t i = 0; i + 1 < numbers.size(); i += 2)
            area.corners.push_back({numbers[i], numbers[i + 1]});
    else if (numbers.size() >= 4)
        area.corners = {{numbers[0], numbers[1]}, {numbers[2], numbers[3]}};
    if (area.corners.empty()) return area;
    const auto [left, right] = std::ranges::minmax(area.corners, {}, &stage::Point::x);
    const auto [top, bottom] = std::ranges::minmax(area.corners, {}, &stage::Point::y);
    area.box = {left.x, top.y, right.x - left.x, bottom.y - top.y};
    if (!isPolygon) area.corners.clear();
    return area;
}

Layout::Layout(const std::filesystem::path& assets, const std::string& page) : page(page) {
    std::ifstream file(assets / "layout" / (page + ".txt"));
    for (std::string line; std::getline(file, line);) {
        std::istringstream words(line.substr(0, line.find('#')));
        if (std::string name; words >> name) areas[name] = readArea(words);
    }
}

const Area& Layout::operator[](const std::string& name) const {
    static const Area nowhere;
    const auto found = areas.find(name);
    if (found != areas.end()) return found->second;
    thread_local std::set<std::string> reported;
    if (reported.insert(page + '/' + name).second)
        std::cerr << "no place for " << name << " on " << page << '\n';
    return nowhere;
}

stage::Box innerArea(double width, double height, double ofArt) {
    const double aspect = width / height;
    // The art fills the height of longer screens and the width of shorter ones, less the square root of
    // what is too much, so that neither the picture nor the margins take it all.
    const double factorX = aspect > ofArt ? std::sqrt(ofArt / aspect) : 1;
    const double factorY = aspect < ofArt ? std::sqrt(aspect / ofArt) : 1;
    return {(1 - factorX) * width, (1 - factorY) * height, (2 * factorX - 1) * width,
            (2 * factorY - 1) * height};
}

}  // namespace game
