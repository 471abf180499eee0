/*
 * Keeps a list of runs, each with its own clock, and moves them on from `update`. Timers and
 * transitions hang their actions on a run's clock, so pausing a run only means not stepping it,
 * and its remaining delay is kept. A run leaves the list when it is cancelled or its actions have
 * ended.
 */
#include "framework/toolbox/timer.h"

#include <algorithm>

namespace pendrel {

void Running::add(const Handle& run, const std::string& name) {
    if (!run || !run->name.empty()) return;
    // The earlier holder runs on, but from now on only calls without a name reach it.
    if (const Handle before = get(name)) before->name.clear();
    run->name = name;
}

Running::Handle Running::get(const std::string& name) const {
    const auto found = named(name);
    // `named` takes an empty name for all runs, so it is ruled out here.
    return name.empty() || found.empty() ? nullptr : found.front();
}

Running::Run& Running::start(stage::Owner& owner, const std::string& name) {
    const Handle run = runs.emplace_back(new Run{owner});
    add(run, name.empty() ? random.string(12) : name);
    return *run;
}

std::vector<Running::Handle> Running::named(const std::string& name) const {
    auto found = runs;
    // This is a copy of the handles, so `cancel` can erase from `runs` while it walks through
    // them.
    if (!name.empty()) std::erase_if(found, [&](const auto& run) { return run->name != name; });
    return found;
}

void Running::pause(const std::string& name) {
    for (const auto& run : named(name)) run->paused = true;
}
void Running::resume(const std::string& name) {
    for (const auto& run : named(name)) run->paused = false;
}
void Running::cancel(const std::string& name) {
    for (const auto& run : named(name)) {
        run->actions.end();
        std::erase(runs, run);
    }
}

void Running::update(double frames) {
    // A run started by an action is not in this copy and takes its first step in the next update.
    for (const auto& run : std::vector(runs)) {  // which may start and end others
        // This comes before the step, as actions may hold a reference to the owner that is gone.
        if (!run->owner) run->actions.end();
        if (!run->paused) run->clock.step(stage::Time(frames * 1000 / 60));
    }
    std::erase_if(runs, [](const auto& run) { return run->actions.ended(); });
}

std::string Timer::startTimer(stage::Owner& owner, stage::Time delay, std::function<void()> action,
                              int iterations, const std::string& name) {
    Run& run = start(owner, name);
    run.actions.every(std::max(delay, stage::Time(1)),
                      [&run, iterations, action = std::move(action)]() mutable {
                          // With 3 iterations the count falls to 0 at the third call, and the run
                          // ends just before its last action. A count of 0 is never lowered.
                          if (iterations && !--iterations) run.actions.end();
                          action();
                      });
    return run.name;
}

std::string Transition::to(stage::Object& object, Change change, const std::string& name) {
    Run& run = start(object, name);
    run.actions.after(change.delay, [&run, &object, change = std::move(change)] {
        for (const auto& [number, value] : change.numbers)
            run.actions.animate(object.*number, value, change.time, change.ease);
        // Set along with the animations and for the same time, so `done` comes after delay and
        // movement together.
        run.actions.after(change.time, [&run, done = change.done] {
            run.actions.end();
            if (done) done();
        });
    });
    return run.name;
}

std::string Transition::from(stage::Object& object, Change change, const std::string& name) {
    // The object jumps to the given value at once, even before the delay, and its old value
    // becomes the goal: alpha 1 with 0 given starts at 0 and goes to 1.
    for (auto& [number, value] : change.numbers) std::swap(object.*number, value);
    return to(object, std::move(change), name);
}

}  // namespace pendrel
