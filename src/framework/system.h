// One part of the framework. Which of these steps it needs is its own business.
#pragma once

#include <cstdint>
#include <functional>
#include <memory>
#include <string>

namespace pendrel {

class System {
  public:
    explicit System(std::string name) : name(std::move(name)) {}
    System(const System&) = delete;
    System& operator=(const System&) = delete;
    virtual ~System() = default;

    virtual void postInit() {}                 // once, when every system exists
    virtual void update(double /*frames*/) {}  // each frame; how many of 1/60 s have passed
    virtual void onPause() {}
    virtual void onResume() {}

    const std::string name;
    std::uint64_t lifetimeFrames = 0;
};

// A system that a game may have: it is built when pendrel.ini names it among its "systems", or without that
// when `needed` says so. The systems offered before it exist by then.
class Core;
struct Offer {
    std::string name;
    std::function<std::unique_ptr<System>(Core&)> make;
    std::function<bool(const Core&)> needed = {};
};
template <class T>
Offer offer(std::string name, std::function<bool(const Core&)> needed = {}) {
    return {std::move(name), [](Core& core) { return std::make_unique<T>(core); }, std::move(needed)};
}

}  // namespace pendrel
