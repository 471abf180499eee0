// What is heard. Every sound is decoded while it plays, a moment ahead, in a thread of its own: nothing waits
// for a file, and a long piece takes no more memory than a short one.
#pragma once

#include <AL/alc.h>

#include <atomic>
#include <chrono>
#include <condition_variable>
#include <filesystem>
#include <functional>
#include <list>
#include <memory>
#include <mutex>
#include <thread>
#include <vector>

namespace stage {

// One sound being heard. Whoever started it changes it; the speaker follows.
struct Voice {
    const std::filesystem::path file;
    const int loops = 1;  // 0: without end
    std::atomic<double> gain = 1, pitch = 1;
    std::atomic<bool> paused = false, stopped = false;
    std::atomic<bool> over = false;  // it may still ring out
    std::atomic<int> rewinds = 0;
};

class Speaker {
  public:
    using Open = std::function<ALCdevice*()>;  // null when there is no device

    // The machine's own device, opened and fed by a thread.
    Speaker();
    // Another one, with OpenAL's own options for it. The caller calls `feed`.
    explicit Speaker(Open open, std::vector<int> options = {0});
    ~Speaker();

    void play(std::shared_ptr<Voice> voice);
    void follow();  // after a change of voices
    void feed();    // does what is due: follows the voices and decodes a moment ahead
    // Lets go of the device. The next `feed` opens it again, and all that plays goes on.
    void close();
    ALCdevice* output() const { return device; }

  private:
    class Source;
    void connect();
    void run(std::stop_token stop);

    const Open open;
    const std::vector<int> options;
    ALCdevice* device = nullptr;
    ALCcontext* context = nullptr;
    std::chrono::steady_clock::time_point nextTry{};
    std::list<Source> sources;  // of the feeding thread alone
    std::mutex mutex;           // guards what follows
    std::condition_variable_any change;
    std::vector<std::shared_ptr<Voice>> fresh;
    bool changed = false;
    std::jthread thread;
};

}  // namespace stage
