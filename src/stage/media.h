// One track of a sound or film file, read through FFmpeg.
#pragma once

#include <filesystem>
#include <memory>

#include "stage/time.h"

struct AVFrame;

namespace stage {

class Track {
  public:
    enum Kind { sound, picture };
    // Throws a std::runtime_error that says why the file cannot be played.
    Track(const std::filesystem::path& file, Kind kind);
    ~Track();

    Time length() const;
    // Whether the file holds all that its header promises. To be asked before the first frame.
    bool isWhole();
    // The next decoded frame, valid until the next call; null at the end. Broken parts are passed over.
    const AVFrame* next();
    Time timeOf(const AVFrame& frame) const;

  private:
    struct Reader;
    std::unique_ptr<Reader> reader;
};

}  // namespace stage
