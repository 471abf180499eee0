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
    class Decoder;
    Time position() const;
    bool hasSound() const;

    const std::string file;
    std::string error;  // why there is no decoder
    std::unique_ptr<Decoder> decoder;
    Time passed{0}, since{0};  // `passed` of the film had been shown at `since`
    Timer ending;              // while it plays
    std::uint64_t sound = 0;   // the number of its own sound
};

}  // namespace stage
