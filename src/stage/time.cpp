/*
 * Runs timers, moving numbers and scripts on one clock. A step walks through the queued events by
 * time and brings the movements up to each moment before its action runs. The end of a movement
 * and a script's wait are such events too, so all three keep one order. Whatever belongs to an
 * ended owner is dropped when its turn comes.
 */
#include "stage/time.h"

#include <algorithm>
#include <cmath>

namespace stage {

double eased(Ease ease, double t) {
    // The first half runs at double pace to .5 and the second mirrors it: with quad, .25 gives
    // .125 and .75 gives .875.
    const auto inOut = [t](auto in) { return t < .5 ? in(2 * t) / 2 : 1 - in(2 - 2 * t) / 2; };
    const auto quad = [](double x) { return x * x; };
    const auto cubic = [](double x) { return x * x * x; };
    const auto sine = [](double x) { return 1 - std::cos(x * M_PI / 2); };
    switch (ease) {
        case Ease::linear: return t;
        case Ease::inQuad: return quad(t);
        case Ease::outQuad: return 1 - quad(1 - t);
        case Ease::inOutQuad: return inOut(quad);
        case Ease::inCubic: return cubic(t);
        case Ease::outCubic: return 1 - cubic(1 - t);
        case Ease::inOutCubic: return inOut(cubic);
        case Ease::inSine: return sine(t);
        case Ease::outSine: return 1 - sine(1 - t);
        case Ease::inOutSine: return inOut(sine);
    }
    return t;
}

Timer Clock::schedule(Time delay, Time interval, Life owner, Action action) {
    Timer timer;
    if (owner.expired()) return timer;  // an owner that has ended starts nothing new
    timer.armed = std::make_shared<bool>(true);
    // An interval of zero would never let time go on.
    if (interval > Time{0}) interval = std::max(interval, Time{1});
    // The counter keeps keys unique and lets events of the same time fire in the order they were
    // queued.
    events.emplace(std::pair(current + std::max(delay, Time{0}), counter++),
                   Event{std::move(owner), timer.armed, interval, std::move(action)});
    return timer;
}

void Clock::move(double& value, double to, Time length, Ease ease, Life owner, Action done) {
    // At most one movement may write to a number. The event of the one removed here stays queued
    // and still calls its `done`.
    hold(value);
    const auto number = counter++;
    movements.push_back({&value, value, to, current, length, ease, owner, number});
    if (length <= Time{0}) value = to;
    schedule(length, Time{0}, std::move(owner), [this, number, done = std::move(done)] {
        // Looks for the number, not the address: if another movement has taken over the value,
        // nothing matches and the value is left alone.
        std::erase_if(movements, [&](Movement& m) {
            if (m.number != number) return false;
            *m.value = m.to;
            return true;
        });
        if (done) done();
    });
}

void Clock::hold(const double& value) {
    std::erase_if(movements, [&](const Movement& m) { return m.value == &value; });
}

void Clock::updateMovements() {
    // Must come first, since the numbers may have gone with their owner.
    std::erase_if(movements, [](const Movement& m) { return m.owner.expired(); });
    for (auto& m : movements) {
        const double progress = m.length <= Time{0} ? 1 : std::min(1., (current - m.start) / m.length);
        *m.value = m.from + (m.to - m.from) * eased(m.ease, progress);
    }
}

void Clock::fire(Time due, Event event) {
    // Cancelling leaves the event in the queue; it is discarded here.
    if (!*event.armed || event.owner.expired()) return;
    if (event.interval == Time{0}) *event.armed = false;
    event.action();
    // Counted from the due time, so repeats don't drift. The action may have cancelled its own
    // timer.
    if (event.interval > Time{0} && *event.armed)
        events.emplace(std::pair(due + event.interval, counter++), std::move(event));
}

void Clock::step(Time duration) {
    const Time end = current + duration;
    while (!events.empty() && events.begin()->first.first <= end) {
        // Taken out before it fires, as actions may queue events. Those due before the end still
        // run in this step.
        auto next = events.extract(events.begin());
        if (next.key().first > current) {
            current = next.key().first;
            updateMovements();
        }
        fire(next.key().first, std::move(next.mapped()));
    }
    current = end;
    updateMovements();
}

void Script::promise_type::Wait::await_suspend(std::coroutine_handle<> script) {
    owner.after(length, [script] { script.resume(); });
}

void Owner::run(Script script) {
    std::erase_if(scripts, [](const Script& s) { return s.handle.done(); });
    // Copied before the move empties the script; it stays valid even if the list grows while the
    // script runs.
    const auto handle = script.handle;
    // Must be set before resuming, because the first co_await reads it.
    handle.promise().owner = this;
    scripts.push_back(std::move(script));
    handle.resume();
}

}  // namespace stage
