// What the tests of the services share.
#pragma once

#include <algorithm>

#include "../framework/systems.h"
#include "services/service.h"

using nlohmann::json;

// A game on any machine, whose add-ons write down what they are asked.
class Services : public Systems {
  protected:
    // With the named services in its pendrel.ini.
    pendrel::Core& start(const std::vector<std::string>& names, const std::string& platform = "linux") {
        json systems = json::object();
        for (const auto& name : names) systems[name] = json::object();
        write("pendrel.ini", json({{"systems", systems}}).dump());
        core.reset();
        machine = std::make_unique<stage::Stage>(stage::Settings{
            .assets = folder, .documents = folder.documents, .platform = platform, .silent = true});
        core = std::make_unique<pendrel::Core>(*machine, services::offers(addOns));
        return *core;
    }
    services::AddOn addOn(const std::string& name) {
        return [this, name](const std::string& operation, const std::vector<json>& arguments,
                            const services::Listener& listener) {
            asked += name + "." + operation + json(arguments).dump() + "\n";
            listeners[name + "." + operation] = listener;
            return answers[name + "." + operation];
        };
    }
    void have(const std::vector<std::string>& names) {
        for (const auto& name : names) addOns[name] = addOn(name);
    }
    // What they were asked since the last time.
    std::string heard() { return std::exchange(asked, {}); }

    services::AddOns addOns;
    std::map<std::string, json> answers;
    std::map<std::string, services::Listener> listeners;
    std::unique_ptr<stage::Stage> machine;
    std::unique_ptr<pendrel::Core> core;

  private:
    std::string asked;
};
