// Tells a company that counts such things what happens in the game.
#pragma once

#include <set>

#include "services/service.h"

namespace services {

class Analytics : public Service {
  public:
    explicit Analytics(const Setup& setup) : Service(setup), addOns(setup.addOns) {}

    // "flurry", which hears all, or "google", which wants an "appName" and a "trackingID".
    void init(const std::string& provider, const json& parameters, const Listener& listener = {});
    bool isInitiated() const { return !started.empty(); }
    const std::string& getProviderName() const { return provider; }

    // What happens before the start is not counted.
    void logEvent(const std::string& event, const json& parameters = {});
    void logScreenName(const std::string& screen);
    void startTimedEvent(const std::string& event, const json& parameters = {});  // as the next, Flurry only
    void endTimedEvent(const std::string& event, const json& parameters = {});

  private:
    void tell(const std::string& who, const std::string& operation, const std::vector<json>& arguments) {
        if (provider == who && started.contains(who)) call(operation, arguments);
    }
    const AddOns addOns;
    std::string provider;
    std::set<std::string> started;  // providers
};

}  // namespace services
