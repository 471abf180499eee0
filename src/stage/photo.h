// Pictures of the stage without a window.
#pragma once

#include <functional>
#include <string>

#include "stage/images.h"
#include "stage/object.h"

namespace stage {

// The whole stage, as a .png.
bool savePicture(Stage& stage, const std::string& file, int pixelWidth, int pixelHeight);

// A part of a group as it is now, to be shown as a picture.
ImageRef capture(Group& group, const Box& part, int pixelWidth = 1920);

// Looks at a part of a group now. The call that it gives back paints what was seen into a .jpg, in whatever
// thread it is made, and tells whether that was written.
std::function<bool()> photograph(Group& group, const Box& part, const std::string& file, int pixelWidth);

}  // namespace stage
