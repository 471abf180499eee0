// Timers and movements that other parts of a game can find by name, to pause them or to end them. They stand
// still while the framework is paused.
#pragma once

#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "framework/toolbox/random.h"
#include "stage/object.h"

namespace pendrel {

class Running : public System {
  public:
    struct Run;
    using Handle = std::shared_ptr<Run>;
    // Gives a name to what has none; whatever had it before goes on without one.
    void add(const Handle& run, const std::string& name);
    Handle get(const std::string& name) const;  // null when nothing of that name runs
    // Without a name, these mean all of them. What has ended is forgotten.
    void pause(const std::string& name = {});
    void resume(const std::string& name = {});
    void cancel(const std::string& name = {});

    void update(double frames) override;
    void onPause() override { pause(); }
    void onResume() override { resume(); }

  protected:
    Running(std::string name, Random& random) : System(std::move(name)), random(random) {}
    Run& start(stage::Owner& owner, const std::string& name);

  private:
    std::vector<Handle> named(const std::string& name) const;
    Random& random;
    std::vector<Handle> runs;
};

struct Running::Run {  // on a clock of its own
    stage::Ref<stage::Owner> owner;
    std::string name = {};
    stage::Clock clock{};
    stage::Owner actions{clock};
    bool paused = false;
};

class Timer : public Running {
  public:
    explicit Timer(Random& random) : Running("timer", random) {}
    // As often as `iterations` says, 0 without end. Gives back the name, or the one that it was given.
    std::string startTimer(stage::Owner& owner, stage::Time delay, std::function<void()> action,
                           int iterations = 1, const std::string& name = {});
};

class Transition : public Running {
  public:
    explicit Transition(Random& random) : Running("transition", random) {}
    struct Change {
        std::vector<std::pair<double stage::Object::*, double>> numbers;  // {{&Object::alpha, 0}}
        stage::Time time{500}, delay{0};
        stage::Ease ease = stage::Ease::linear;
        std::function<void()> done = {};
    };
    std::string to(stage::Object& object, Change change, const std::string& name = {});
    std::string from(stage::Object& object, Change change, const std::string& name = {});
};

}  // namespace pendrel
