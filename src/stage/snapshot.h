// A group that is seen through a picture of itself, which may be blurred, or be taken only now and then.
#pragma once

#include "stage/images.h"
#include "stage/object.h"

namespace stage {

// As Gauss has it: a point spreads over so many units, and the more evenly, the larger sigma is.
struct Blur {
    double size = 0, sigma = 0;
};

class Snapshot : public Group {
  public:
    explicit Snapshot(Group& parent) : Group(parent) {}
    Blur blur;
    bool rests = false;  // keeps its picture until it is renewed
    void renew() { picture = {}; }
    void draw(Painter&, const Affine& toStage, double alpha) override;

  private:
    ImageRef take(double pixelsPerUnit, const Affine& toStage);
    ImageRef picture;
    bool isTaking = false;
};

}  // namespace stage
