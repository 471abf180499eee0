// Hears of an event.
#pragma once

#include <concepts>
#include <functional>
#include <memory>
#include <type_traits>
#include <utility>

namespace stage {

// Who answers false lets the event go on to whatever lies beneath. Most answer nothing: it ends there. Who
// only wants to know that it happened need not take the event. Copies share what it remembers: the stage
// calls one, since whoever hears may remove what listened.
template <class Event>
class Listener : public std::function<bool(Event)> {
  public:
    Listener() = default;
    template <class Act>
    requires std::invocable<Act&, Event> || std::invocable<Act&> Listener(
        Act act)  // NOLINT: meant to be implicit
        : std::function<bool(Event)>([act = std::make_shared<Act>(std::move(act))](Event event) {
              const auto tell = [&]() -> decltype(auto) {
                  if constexpr (std::invocable<Act&, Event>)
                      return (*act)(event);
                  else
                      return (*act)();
              };
              if constexpr (std::is_void_v<decltype(tell())>)
                  return tell(), true;
              else
                  return bool(tell());
          }) {}
};

}  // namespace stage
