// One part of the framework. Which of these steps it needs is its own business.
#pragma once

#include <cstdint>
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

}  // namespace pendrel
