// Where everything stands: the boxes that were measured when the pictures were baked.
#pragma once

#include <filesystem>
#include <map>
#include <string>
#include <vector>

#include "stage/geometry.h"

namespace game {

// An area in fractions of the inner area: a box, or a polygon within it.
struct Area {
    stage::Box box;
    std::vector<stage::Point> corners;  // empty for a plain box
    bool isShade = false;               // of a picture that takes a lamp's light away
    stage::Grid frames;                 // of a sprite sheet

    // A place on a sheet that may be seen aslant, in fractions of the sheet.
    stage::Point at(stage::Point part) const;
};

// The table of one screen or page, from assets/layout/<page>.txt.
class Layout {
  public:
    Layout() = default;
    Layout(const std::filesystem::path& assets, const std::string& page);
    // A missing name is logged once and gives an empty area.
    const Area& operator[](const std::string& name) const;
    bool has(const std::string& name) const { return areas.contains(name); }
    const std::map<std::string, Area>& all() const { return areas; }

  private:
    std::string page;
    std::map<std::string, Area> areas;
};

// The centred band in which art of this aspect is laid out; nearly all of it is 16:10.
stage::Box innerArea(double contentWidth, double contentHeight, double ofArt = 1.6);

}  // namespace game
