// What is heard. Every sound is decoded while it plays, a moment ahead, in a thread of its own: nothing waits
// for a file, and a long piece takes no more memory than a short one.
#pragma once

#include <atomic>
#include <condition_variable>
#include <filesystem>
#include <list>
#include <memory>
#include <mutex>
#include <thread>
#include <vector>

struct ALCdevice_struct;
struct ALCcontext_struct;

namespace stage {

// One sound being heard. Whoever started it changes it; the speaker follows.
struct Voice {
    const std::filesystem::path file;
    const int loops = 1;  // 0: without end
    std::atomic<double> gain = 1, pitch = 1;
    std::atomic<bool> paused = false, stopped = false;
    std::atomic<int> rewinds = 0;
};

class Speaker {
  public:
    // The machine's own device, fed by a thread; null when there is none.
    static std::unique_ptr<Speaker> open();
    // Takes over the device, with OpenAL's own options for it, and leaves it to the caller to call `feed`.
    explicit Speaker(ALCdevice_struct* device, const std::vector<int>& options = {0});
    ~Speaker();

    void play(std::shared_ptr<Voice> voice);
    void follow();  // after a change of voices
    void feed();    // does what is due: follows the voices and decodes a moment ahead
    ALCdevice_struct* output() const { return device; }

  private:
    class Source;
    void run(std::stop_token stop);

    ALCdevice_struct* device;
    ALCcontext_struct* context;
    std::list<Source> sources;  // of the feeding thread alone
    std::mutex mutex;           // guards what follows
    std::condition_variable_any change;
    std::vector<std::shared_ptr<Voice>> fresh;
    bool changed = false;
    std::jthread thread;
};

}  // namespace stage
