/*
 * Reaches the clipboard, the battery and the collision filters through add-ons, with SDL standing
 * in for the clipboard on a desktop.
 */
#include "services/device.h"

#include <SDL.h>

namespace services {

void Pasteboard::copy(const std::string& type, const json& value, const json& extra) {
    if (addOn)
        call("copy", {type, value, extra});
    else if (pendrel.system.isDesktop() && type == "string" && value.is_string())
        SDL_SetClipboardText(value.get<std::string>().c_str());
}

void Pasteboard::paste(Listener done) {
    if (addOn) {
        call("paste", {}, std::move(done));
    } else if (pendrel.system.isDesktop() && done) {
        // SDL hands over text that the caller must free with SDL_free, on every way out.
        const std::unique_ptr<char, decltype(&SDL_free)> text(SDL_GetClipboardText(), SDL_free);
        done({{"string", text.get()}, {"url", text.get()}});
    }
}

Battery::Battery(const Setup& setup) : Service(setup) {
    call("init", {}, [this](const json& event) {
        // Goes through a copy, since a listener may add another and so move the list.
        for (const Listener& listener : std::vector(listeners)) listener(event);
    });
}

void Collision::remove(const std::vector<std::string>& names) {
    for (const auto& name : names) filters.erase(name);
    // The library gets the whole table each time, not the change.
    setup(filters);
}

void Collision::setup(const json& all) {
    if (!addOn) return;
    filters = all;
    call("setup", {filters});
}

}  // namespace services
