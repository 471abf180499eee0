/*
 * Picks one provider by name and sends it the game's events, each in the form that provider takes.
 * init chooses the add-on and notes when it has started; the log methods offer every event to
 * tell, which lets through only the current provider, once started.
 */
#include "services/analytics.h"

namespace services {

void Analytics::init(const std::string& name, const json& parameters, const Listener& listener) {
    // Noted before any check, so even a failed init stops events to the provider before.
    provider = name;
    const AddOn chosen = name == "flurry" || name == "google" ? find(addOns, name) : nullptr;
    if (!chosen) return;
    addOn = chosen;
    if (name == "flurry") {
        call("init", {parameters}, [this, listener](const json& event) {
            // Flurry counts as started only when its event says so, Google as soon as it is
            // called.
            if (member(event, "phase") == "init") started.insert("flurry");
            if (listener) listener(event);
        });
        return;
    }
    const json app = member(parameters, "appName"), id = member(parameters, "trackingID");
    if (app.is_null() || id.is_null()) return;
    call("init", {app, id});
    started.insert("google");
}

void Analytics::logEvent(const std::string& event, const json& parameters) {
    tell("flurry", "logEvent", {event, parameters});
    tell("google", "logEvent",
         {event, member(parameters, "action"), member(parameters, "label"), member(parameters, "value")});
}

void Analytics::logScreenName(const std::string& screen) {
    // For Flurry a screen is an ordinary event called "screen", with the name as its "location".
    tell("flurry", "logEvent", {"screen", {{"location", screen}}});
    tell("google", "logScreenName", {screen});
}

void Analytics::startTimedEvent(const std::string& event, const json& parameters) {
    tell("flurry", "startTimedEvent", {event, parameters});
}

void Analytics::endTimedEvent(const std::string& event, const json& parameters) {
    tell("flurry", "endTimedEvent", {event, parameters});
}

}  // namespace services
