// What lies outside of the game: adverts, game networks, the web, the device. None calls out unless a build
// gives it an address or an add-on.
#pragma once

#include <functional>
#include <map>
#include <nlohmann/json_fwd.hpp>
#include <string>
#include <vector>

#include "framework/system.h"

namespace services {

// Does an operation of a library, and tells the listener what comes of it, on the game's own thread.
using Listener = std::function<void(const nlohmann::json& event)>;
using AddOn = std::function<nlohmann::json(const std::string& operation,
                                           const std::vector<nlohmann::json>& arguments, const Listener&)>;
using AddOns = std::map<std::string, AddOn>;  // by the names of their services

std::vector<pendrel::Offer> offers(const AddOns& addOns = {});

}  // namespace services
