/*
 * Keeps the settings twice, as read from the file and as changed since, so that reset() can go
 * back. Without a readable table both stay empty, and set() then refuses every key.
 */
#include "framework/config.h"

#include <nlohmann/json.hpp>

namespace pendrel {

Config::Config(const Utils& utils)
    : System("config"),
      utils(utils),
      items(std::make_shared<Value>(Value::object())),
      values(std::make_shared<Value>(Value::object())) {}

void Config::postInit() {
    if (const Value table = utils.decodeFile("pendrel.cfg"); table.is_object()) *items = table;
    reset();
}

void Config::reset() { *values = *items; }

// A subkey is ignored when the value is no table, so the value itself comes back. The pointer
// leads into the current values and does not outlive a reset().
const Config::Value* Config::get(const std::string& key, const std::string& subkey) const {
    const auto value = values->find(key);
    if (value == values->end()) return nullptr;
    if (subkey.empty() || !value->is_object()) return &*value;
    const auto member = value->find(subkey);
    return member == value->end() ? nullptr : &*member;
}

bool Config::set(const std::string& key, const std::string& subkey, Value value) {
    if (!has(key, subkey)) return false;
    Value& old = values->at(key);
    if (subkey.empty())
        old = std::move(value);
    else if (old.is_object())
        old[subkey] = std::move(value);
    else
        return false;
    return true;
}

}  // namespace pendrel
