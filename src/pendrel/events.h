// News for whoever listens, told apart by their type:
//     pendrel.events.listen<AdvertShown>(*this, [](const AdvertShown& advert) { ... });
//     pendrel.events.send(AdvertShown{...});
#pragma once

#include <functional>
#include <typeindex>
#include <unordered_map>
#include <vector>

#include "stage/time.h"

namespace pendrel {

class Events {
  public:
    // Until the owner ends.
    template <class Event>
    void listen(stage::Owner& owner, std::function<void(const Event&)> act) {
        listeners[typeid(Event)].push_back(
            {owner, [act = std::move(act)](const void* event) { act(*static_cast<const Event*>(event)); }});
    }
    template <class Event>
    void send(const Event& event) {
        auto& all = listeners[typeid(Event)];
        std::erase_if(all, [](const Listener& listener) { return !listener.owner; });
        for (const Listener& listener : std::vector(all))  // which may add others
            if (listener.owner) listener.tell(&event);
    }

  private:
    struct Listener {
        stage::Ref<stage::Owner> owner;
        std::function<void(const void*)> tell;
    };
    std::unordered_map<std::type_index, std::vector<Listener>> listeners;
};

}  // namespace pendrel
