// A film inside the display tree, with its sound. It always reports an end: a missing, broken or
// unsupported film ends at once, with an error.
#pragma once

#include <functional>
#include <memory>
#include <string>

#include "stage/object.h"

namespace stage {

class Film : public Object {
  public:
    Film(Group& parent, const std::string& file, const Box& box);
    ~Film() override;
    void play();
    void pause();
    Time length() const;
    int soundChannel = 0;  // where its own sound plays, at that channel's volume; 0: any free one
    std::function<void(const std::string& error)> onEnd;  // an empty error: it ran to its end
    void draw(Painter&, const Affine& toStage, double alpha) override;

  private:
    struct Decoder;
    std::unique_ptr<Decoder> decoder;
};

}  // namespace stage
