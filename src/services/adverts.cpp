/*
 * Starts the advert networks, passes on what they tell, and lets the game show AdMob adverts by
 * its own names. A network's init ends in start, which sends the chosen parameters and then
 * listens; the first event that isStart accepts opens the gate that callOnceInitiated keeps.
 * Adverts holds a table of descriptions and looks up the network services anew for each request,
 * so a service that isn't there makes the request do nothing.
 */
#include "services/adverts.h"

namespace services {

// The chosen members of a table, as far as it has them.
static json pick(const json& table, const std::vector<std::string>& names) {
    // An object from the outset, so that picking nothing gives an empty table and not null. Null
    // members are left out, which lets start count what is really there.
    json picked = json::object();
    for (const auto& name : names)
        if (const json value = member(table, name); !value.is_null()) picked[name] = value;
    return picked;
}

// --- Networks

void AdNetwork::start(const json& parameters, const std::vector<std::string>& required,
                      const std::vector<std::string>& others) {
    json chosen = pick(parameters, required);
    // Gives up without a word: AdColony with an "appId" but no "adZones" has 1 of 2, so "init" is
    // never called and the gate stays shut. The others join only after this count, so they can't
    // stand in for a required one.
    if (chosen.size() < required.size()) return;
    chosen.update(pick(parameters, others));
    call("init", {chosen}, [this](json event) {
        // Set before the event is sent on, so whoever hears of the start can load at once. Later
        // events don't undo it.
        initiated |= isStart(event);
        // Setting a member on a text or a number would throw, so such events go on unnamed.
        if (event.is_object()) event["name"] = "advert";
        pendrel.events.send(AdvertEvent{event});
    });
}

json AdNetwork::forThisPlatform(json parameters) const {
    if (!parameters.is_object()) return {};
    // With {"android": {"appId": "x"}} on the platform "android", "x" becomes the outer "appId"
    // and replaces one already there. Without an entry it becomes null, which pick drops, so start
    // refuses.
    parameters["appId"] = member(member(parameters, pendrel.system.getPlatform()), "appId");
    return parameters;
}

Chartboost::Chartboost(const Setup& setup) : AdNetwork(setup) {
    pendrel.events.listen<pendrel::InputEvent>(*this, [this](const auto& event) { return key(event); });
}

bool Chartboost::key(const pendrel::InputEvent& event) {
    // The cheap tests come first, so the network is only asked when Android's back button has just
    // been released.
    return event.button == "ac back" && event.phase == pendrel::ButtonState::justReleased &&
           pendrel.system.isAndroid() && call("onBackPressed") == true;
}

RevMob::RevMob(const Setup& setup) : AdNetwork(setup) {
    // The stage may call after this service is gone, so the listener holds a Ref and tests it.
    pendrel.stage.onSystem([self = stage::Ref(*this)](const std::string& event) {
        if (self && event == "resume") self->startSession();
    });
}

void RevMob::show(const std::string& placement, json options) {
    if (member(options, "yAlign").is_null()) options["yAlign"] = "top";
    callOnceInitiated("show", {placement, options});
}

// --- Adverts

void Adverts::registerProvider(const std::string& provider, const json& parameters) {
    const auto init = [&](AdNetwork* network) {
        if (network) network->init(parameters);
    };
    if (provider == "chartboost") init(pendrel.find<Chartboost>());
    if (provider == "revmob") init(pendrel.find<RevMob>());
    if (provider == "admob") init(pendrel.find<Admob>());
}

// Null if the name is unknown, if there is no Admob service, or if the advert has no "admob" part.
// The callers test for null first and may then use the found Admob without a check of their own.
json Adverts::descriptionOf(const std::string& name) const {
    const auto found = adverts.find(name);
    return found == adverts.end() || !pendrel.find<Admob>() ? json() : member(found->second, "admob");
}

void Adverts::load(const std::string& name) {
    const json advert = descriptionOf(name);
    if (advert.is_null()) return;
    json options = pick(advert, {"childSafe", "designedForFamilies", "keywords"});
    options["adUnitId"] = member(member(advert, "id"), pendrel.system.getPlatform());
    pendrel.find<Admob>()->load(member(advert, "type"), options);
}

void Adverts::loadAll() {
    for (const auto& [name, description] : adverts) load(name);
}

void Adverts::show(const std::string& name) {
    if (const json advert = descriptionOf(name); !advert.is_null())
        pendrel.find<Admob>()->show(member(advert, "type"), pick(advert, {"y", "bgColor"}));
}

void Adverts::hide(const std::string& name) {
    // The name only decides whether to hide at all; the call itself names no advert, so it isn't
    // limited to this one.
    if (!descriptionOf(name).is_null()) pendrel.find<Admob>()->hide();
}

json Adverts::isLoaded(const std::string& name) const {
    const json advert = descriptionOf(name);
    return advert.is_null() ? json() : pendrel.find<Admob>()->isLoaded(member(advert, "type"));
}

}  // namespace services
