// Adverts, and the networks that bring them.
#pragma once

#include "services/service.h"

namespace services {

// Whatever a network tells: pendrel.events.listen<AdvertEvent>(...).
struct AdvertEvent {
    // An event that is an object has "advert" as its "name"; anything else arrives just as the
    // network sent it.
    json event;
};

// What the networks share: a derived init says which parameters it requires and hands them to
// start, and the reply decides when the gated calls get through. A new network needs its own init,
// and its own isStart if its start is told differently.
class AdNetwork : public Service {
  public:
    using Service::Service;
    // Returning from here doesn't mean the network is ready; isInitiated turns true only when its
    // event comes.
    virtual void init(const json& parameters) = 0;
    bool isInitiated() const { return initiated; }
    // Not held back by the gate, so it may ask a network that hasn't started.
    json isLoaded(const json& what) const { return call("isLoaded", {what}); }

  protected:
    // Hands over these members; nothing starts before all that are required are there.
    void start(const json& parameters, const std::vector<std::string>& required,
               const std::vector<std::string>& others = {});
    json forThisPlatform(json parameters) const;  // with the "appId" of its entry for this platform
    void callOnceInitiated(const std::string& operation, const std::vector<json>& arguments) const {
        // A call that comes too early is dropped, not kept for later, so the game has to ask again
        // after the start.
        if (initiated) call(operation, arguments);
    }
    // Decides which event opens the gate. It is asked about every event, not just the first.
    virtual bool isStart(const json& event) const { return member(event, "phase") == "init"; }

  private:
    // Written only by the listener in start, and never set back to false.
    bool initiated = false;
};

class AdColony : public AdNetwork {
  public:
    using AdNetwork::AdNetwork;
    void init(const json& parameters) override {
        // Both required members must be there and not null, or start does nothing; the three
        // others are passed on if given.
        start(parameters, {"appId", "adZones"}, {"adOrientation", "userId", "debugLogging"});
    }
    void load(const std::string& zone, const json& options = {}) {
        callOnceInitiated("load", {zone, options});
    }
    void show(const std::string& zone) { callOnceInitiated("show", {zone}); }
    json getInfoForZone(const std::string& zone) const { return call("getInfoForZone", {zone}); }
};

class Admob : public AdNetwork {
  public:
    using AdNetwork::AdNetwork;
    void init(const json& parameters) override {
        // The parameters hold one entry for each platform, and forThisPlatform lifts the right
        // "appId" out before start looks for it.
        start(forThisPlatform(parameters), {"appId"}, {"testMode"});
    }
    void load(const json& type, const json& options = {}) { callOnceInitiated("load", {type, options}); }
    void show(const json& type, const json& options = {}) { callOnceInitiated("show", {type, options}); }
    // Goes out even before the start, unlike load and show.
    void hide() { call("hide"); }
    json height() const { return call("height"); }
};

class Chartboost : public AdNetwork {
  public:
    // Begins to listen for keys at once, before init.
    explicit Chartboost(const Setup& setup);
    void init(const json& parameters) override {
        start(parameters, {"appId", "appSig"}, {"autoCacheAds", "customId"});
    }
    void load(const std::string& location, const json& options = {}) {
        callOnceInitiated("load", {location, options});
    }
    void show(const std::string& location, const json& options = {}) {
        callOnceInitiated("show", {location, options});
    }
    bool key(const pendrel::InputEvent& event);  // whether an advert took Android's way back for itself
};

// Differs from the other networks in that only show waits for the start; load, hide and
// startSession are sent straight away. It also starts a session whenever the system reports
// "resume".
class RevMob : public AdNetwork {
  public:
    explicit RevMob(const Setup& setup);
    void init(const json& parameters) override { start(forThisPlatform(parameters), {"appId"}); }
    void load(const std::string& placement, const json& options = {}) { call("load", {placement, options}); }
    void show(const std::string& placement, json options = json::object());  // at the top, unless told
    void hide(const std::string& placement) { call("hide", {placement}); }
    json startSession() { return call("startSession"); }

  private:
    bool isStart(const json& event) const override {
        // A failed start has the phase "init" too, so an "isError" of true keeps the gate shut. An
        // event without "isError" counts as a success.
        return AdNetwork::isStart(event) && member(event, "isError") != true;
    }
};

class UnityAds : public AdNetwork {
  public:
    using AdNetwork::AdNetwork;
    // The "gameId" is taken from the parameters as they are, with no entry for each platform.
    void init(const json& parameters) override { start(parameters, {"gameId"}, {"testMode"}); }
    void show(const std::string& placement) { callOnceInitiated("show", {placement}); }
};

// The identifier that advertisers know a device by.
class AdID : public Service {
  public:
    using Service::Service;
    json get() const { return call("get"); }
    json isTrackingEnabled() const { return call("isTrackingEnabled"); }
};

// The game's own names for its adverts. AdMob shows them.
class Adverts : public Service {
  public:
    using Service::Service;
    void registerProvider(const std::string& provider, const json& parameters);  // "chartboost", "revmob"...
    // Only notes the advert, replacing an earlier one of the same name; load or loadAll must
    // follow to fetch it.
    void add(const std::string& name, const json& description) { adverts[name] = description; }
    void load(const std::string& name);
    void loadAll();
    void show(const std::string& name);
    void hide(const std::string& name);
    json isLoaded(const std::string& name) const;

  private:
    // Of an advert that AdMob can show.
    json descriptionOf(const std::string& name) const;
    // By the game's name. Of each description only the "admob" part is used, with its "type", its
    // "id" for each platform and its options.
    std::map<std::string, json> adverts;
};

}  // namespace services
