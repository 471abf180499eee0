// The music of the game: four songs in an order drawn anew for each visit, with a long silence after each.
#pragma once

#include <string>
#include <vector>

#include "memory/data.h"
#include "stage/stage.h"

namespace audio {

class MusicController : public stage::Owner {
  public:
    // A new game begins with the first song.
    MusicController(stage::Stage& stage, const pendrel::Data& save);
    ~MusicController() override;

    void startMusic();  // at once, with the next song of the order
    void fadeOutMusic();
    void fadeOutAndDisposeMusic();  // for good

  private:
    void playNext();
    void pause();

    stage::Stage& stage;
    const double volume;
    std::vector<std::string> songs;
    std::size_t next = 0;
    bool on = false;
    stage::Timer silence;
};

}  // namespace audio
