// Time on the stage. One clock drives everything, and whatever waits belongs to an owner:
// when the owner ends, its timers, movements and scripts end with it.
#pragma once

#include <chrono>
#include <coroutine>
#include <cstdint>
#include <functional>
#include <map>
#include <memory>
#include <utility>
#include <vector>

namespace stage {

using Time = std::chrono::duration<double, std::milli>;
using namespace std::chrono_literals;

enum class Ease {
    linear,
    inQuad,
    outQuad,
    inOutQuad,
    inCubic,
    outCubic,
    inOutCubic,
    inSine,
    outSine,
    inOutSine,
};
double eased(Ease ease, double progress);

// A pending timer. Dropping it does not stop it; its owner's end does.
class Timer {
  public:
    Timer() = default;
    void cancel() {
        if (armed) *armed = false;
    }
    explicit operator bool() const { return armed && *armed; }

  private:
    friend class Clock;
    std::shared_ptr<bool> armed;
};

class Clock {
  public:
    using Action = std::function<void()>;
    using Life = std::weak_ptr<void>;

    Time now() const { return current; }
    // Lets time pass. Timers fire in the order of their times, each at exactly its own.
    void step(Time duration);
    bool isMoving() const { return !movements.empty(); }

  private:
    friend class Owner;
    struct Event {
        Life owner;
        std::shared_ptr<bool> armed;
        Time interval;  // zero: once
        Action action;
    };
    struct Movement {
        double* value;
        double from, to;
        Time start, length;
        Ease ease;
        Life owner;
        std::uint64_t number;
    };

    Timer schedule(Time delay, Time interval, Life owner, Action action);
    void move(double& value, double to, Time length, Ease ease, Life owner, Action done);
    void hold(const double& value);
    void fire(Time due, Event event);
    void updateMovements();

    Time current{0};
    std::uint64_t counter = 0;
    std::map<std::pair<Time, std::uint64_t>, Event> events;
    std::vector<Movement> movements;
};

class Owner;

// A sequence that reads from top to bottom:
//
//     Script openDoor(Screen& s) {
//         co_await 1s;
//         s.play("bulkheaddoor_open_01");
//         co_await s["door1"].moveTo(0, -40, 1800ms);   // whatever lasts gives back how long
//     }
//     ...
//     s.run(openDoor(s));
//
// It belongs to the owner that runs it and ends with it. Write scripts as functions with
// parameters; a lambda's captures would not outlive the call that started it.
class [[nodiscard]] Script {
  public:
    class Part;  // a script within a script: co_await openDoor(s)
    struct promise_type {
        Owner* owner = nullptr;
        std::coroutine_handle<> next = std::noop_coroutine();  // the script that waits for this one

        struct Wait {
            Owner& owner;
            Time length;
            bool await_ready() const { return false; }
            void await_suspend(std::coroutine_handle<> script);
            void await_resume() const {}
        };
        Script get_return_object() {
            return Script(std::coroutine_handle<promise_type>::from_promise(*this));
        }
        std::suspend_always initial_suspend() noexcept { return {}; }
        struct End {
            bool await_ready() noexcept { return false; }
            std::coroutine_handle<> await_suspend(std::coroutine_handle<promise_type> script) noexcept {
                return script.promise().next;
            }
            void await_resume() noexcept {}
        };
        End final_suspend() noexcept { return {}; }
        void return_void() {}
        void unhandled_exception() { std::terminate(); }
        Wait await_transform(Time length) { return {*owner, length}; }
        Part await_transform(Script&& part);
    };

    Script(Script&& other) noexcept : handle(std::exchange(other.handle, {})) {}
    Script& operator=(Script&& other) noexcept {
        std::swap(handle, other.handle);
        return *this;
    }
    ~Script() {
        if (handle) handle.destroy();
    }

  private:
    friend class Owner;
    explicit Script(std::coroutine_handle<promise_type> handle) : handle(handle) {}
    std::coroutine_handle<promise_type> handle;
};

class Script::Part {
  public:
    Part(Script script, Owner& owner) : script(std::move(script)), owner(owner) {}
    bool await_ready() const { return false; }
    std::coroutine_handle<> await_suspend(std::coroutine_handle<> outer) {
        script.handle.promise().owner = &owner;
        script.handle.promise().next = outer;
        return script.handle;
    }
    void await_resume() const {}

  private:
    Script script;
    Owner& owner;
};
inline Script::Part Script::promise_type::await_transform(Script&& part) {
    return Part(std::move(part), *owner);
}

class Owner {
  public:
    explicit Owner(Clock& clock) : clock(clock) {}
    Owner(const Owner&) = delete;
    Owner& operator=(const Owner&) = delete;
    virtual ~Owner() = default;

    Timer after(Time delay, Clock::Action action) {
        return clock.schedule(delay, Time{0}, life, std::move(action));
    }
    Timer every(Time interval, Clock::Action action) {
        return clock.schedule(interval, interval, life, std::move(action));
    }
    void run(Script script);

    // Moves a number that lives at least as long as this owner. A new movement of the same number takes
    // it over; `done` is called at the end of its own time all the same, so nobody waits in vain.
    Time animate(double& value, double to, Time length, Ease ease = Ease::linear, Clock::Action done = {}) {
        clock.move(value, to, length, ease, life, std::move(done));
        return length;
    }
    void hold(const double& value) { clock.hold(value); }  // stops where it is

    // Ends all that waits here, now and for good.
    void end() { life.reset(); }
    bool ended() const { return !life; }

    Clock& clock;

  private:
    template <class>
    friend class Ref;
    std::shared_ptr<void> life = std::make_shared<char>();
    std::vector<Script> scripts;
};

// A reference that knows when what it names has ended.
template <class T>
class Ref {
  public:
    Ref() = default;
    Ref(T& thing) : thing(&thing), life(thing.life) {}  // NOLINT: meant to be implicit
    explicit operator bool() const { return thing && !life.expired(); }
    T* operator->() const { return thing; }
    T& operator*() const { return *thing; }
    T* get() const { return *this ? thing : nullptr; }

  private:
    T* thing = nullptr;
    Clock::Life life;
};

}  // namespace stage
