// News for whoever listens, told apart by their type:
//     pendrel.events.listen<AdvertShown>(*this, [](const AdvertShown& advert) { ... });
//     pendrel.events.send(AdvertShown{...});
// A listener that answers true keeps the event from those who came after it.
#pragma once

#include <functional>
#include <type_traits>
#include <typeindex>
#include <unordered_map>
#include <vector>

#include "stage/time.h"

namespace pendrel {

class Events {
  public:
    // Until the owner ends.
    template <class Event, class Act>
    void listen(stage::Owner& owner, Act act) {
        auto tell = [act = std::move(act)](const void* sent) mutable {
            const auto& event = *static_cast<const Event*>(sent);
            if constexpr (std::is_same_v<std::invoke_result_t<Act&, const Event&>, bool>)
                return act(event);
            else
                return act(event), false;
        };
        listeners[typeid(Event)].push_back({owner, std::move(tell)});
    }
    template <class Event>
    void send(const Event& event) {
        auto& all = listeners[typeid(Event)];
        std::erase_if(all, [](const Listener& listener) { return !listener.owner; });
        for (const Listener& listener : std::vector(all))  // which may add others
            if (listener.owner && listener.tell(&event)) return;
    }

  private:
    struct Listener {
        stage::Ref<stage::Owner> owner;
        std::function<bool(const void*)> tell;
    };
    std::unordered_map<std::type_index, std::vector<Listener>> listeners;
};

}  // namespace pendrel
