// Timers and movements that other parts of a game can find by name, to pause them or to end them. They stand
// still while the framework is paused.
#pragma once

#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "pendrel/random.h"
#include "stage/object.h"

namespace pendrel {

class Running : public System {
  public:
    // Without a name, these mean all of them. What has ended is forgotten.
    void pause(const std::string& name = {});
    void resume(const std::string& name = {});
    void cancel(const std::string& name = {});
    bool has(const std::string& name) const;

    void update(double frames) override;
    void onPause() override { pause(); }
    void onResume() override { resume(); }

  protected:
    Running(std::string name, Random& random) : System(std::move(name)), random(random) {}
    struct Run {  // on a clock of its own
        std::string name;
        stage::Ref<stage::Owner> owner;
        stage::Clock clock{};
        stage::Owner actions{clock};
        bool paused = false;
    };
    // Takes over a name that is in use; what had it goes on without one.
    Run& start(stage::Owner& owner, const std::string& name);

  private:
    std::vector<std::shared_ptr<Run>> named(const std::string& name) const;
    Random& random;
    std::vector<std::shared_ptr<Run>> runs;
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
