// A thread that does one thing after another in the background. What still waits when it ends is dropped.
#pragma once

#include <condition_variable>
#include <deque>
#include <functional>
#include <mutex>
#include <thread>

namespace stage {

class Worker {
  public:
    void add(std::function<void()> job) {
        {
            const std::lock_guard lock(mutex);
            jobs.push_back(std::move(job));
        }
        change.notify_one();
    }

  private:
    void run(std::stop_token stop) {
        std::unique_lock lock(mutex);
        while (change.wait(lock, stop, [this] { return !jobs.empty(); }) && !stop.stop_requested()) {
            const auto job = std::move(jobs.front());
            jobs.pop_front();
            lock.unlock();
            job();
            lock.lock();
        }
    }
    std::mutex mutex;
    std::condition_variable_any change;
    std::deque<std::function<void()>> jobs;
    std::jthread thread{[this](std::stop_token stop) { run(stop); }};  // last: it ends before what it uses
};

}  // namespace stage
