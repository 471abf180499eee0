// What the services share. Many speak for an add-on: a library that only a phone, a shop or an advertiser
// has. Without it nothing happens, and every answer is null.
#pragma once

#include <nlohmann/json.hpp>

#include "framework/core.h"
#include "services/services.h"

namespace services {

using nlohmann::json;

struct Setup {
    std::string name;
    pendrel::Core& pendrel;
    const AddOns& addOns;
};

class Service : public pendrel::System, public stage::Owner {
  public:
    explicit Service(const Setup& setup)
        : System(setup.name),
          Owner(setup.pendrel.clock),
          pendrel(setup.pendrel),
          addOn(find(setup.addOns, setup.name)) {}

  protected:
    static AddOn find(const AddOns& addOns, const std::string& name) {
        const auto found = addOns.find(name);
        return found == addOns.end() ? nullptr : found->second;
    }
    // The listener hears nothing more once this service has ended.
    json call(const std::string& operation, const std::vector<json>& arguments = {},
              Listener listener = {}) const {
        if (!addOn) return {};
        return addOn(operation, arguments, [self = stage::Ref(*this), listener](const json& event) {
            if (self && listener) listener(event);
        });
    }

    pendrel::Core& pendrel;
    AddOn addOn;
};

// Null where there is no such member.
inline json member(const json& table, const std::string& name) {
    return table.is_object() ? table.value(name, json()) : json();
}

}  // namespace services
