#include "pendrel/config.h"

#include "stage/system.h"

namespace pendrel {

void Config::postInit() {
    const auto text = stage::System::read(assets / "pendrel.cfg");
    const Value table = Value::parse(text.value_or("{}"), nullptr, false);
    if (table.is_object()) items = table.get<std::map<std::string, Value>>();
    reset();
}

const Config::Value* Config::get(const std::string& key, const std::string& subkey) const {
    const auto value = values.find(key);
    if (value == values.end()) return nullptr;
    if (subkey.empty() || !value->second.is_object()) return &value->second;
    const auto member = value->second.find(subkey);
    return member == value->second.end() ? nullptr : &*member;
}

bool Config::set(const std::string& key, const std::string& subkey, Value value) {
    if (!has(key, subkey)) return false;
    Value& old = values[key];
    if (subkey.empty())
        old = std::move(value);
    else if (old.is_object())
        old[subkey] = std::move(value);
    else
        return false;
    return true;
}

}  // namespace pendrel
