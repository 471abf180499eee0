/*
 * Keeps the settings of pendrel.cfg in two tables: items as loaded, and values as they stand now.
 * postInit loads the first and copies it to the second; get and set work on values alone, and
 * reset brings back what was loaded.
 */
#include "pendrel/config.h"

#include <nlohmann/json.hpp>

#include "stage/system.h"

namespace pendrel {

Config::Config(std::filesystem::path assets)
    : System("config"),
      assets(std::move(assets)),
      items(std::make_shared<Value>(Value::object())),
      values(std::make_shared<Value>(Value::object())) {}

void Config::postInit() {
    const auto text = stage::System::read(assets / "pendrel.cfg");
    // A missing file counts as an empty table. Text that does not parse gives no exception but a
    // value that is no object, so items stays empty.
    const Value table = Value::parse(text.value_or("{}"), nullptr, false);
    if (table.is_object()) *items = table;
    reset();
}

// Copies the content, not the pointer, so a later set leaves items untouched.
void Config::reset() { *values = *items; }

// A plain value answers for any subkey, which lets one address serve all platforms. The pointer
// leads into values, so it should not be kept across set or reset.
const Config::Value* Config::get(const std::string& key, const std::string& subkey) const {
    const auto value = values->find(key);
    if (value == values->end()) return nullptr;
    if (subkey.empty() || !value->is_object()) return &*value;
    const auto member = value->find(subkey);
    return member == value->end() ? nullptr : &*member;
}

bool Config::set(const std::string& key, const std::string& subkey, Value value) {
    // Changes only what exists and adds no keys. Unlike get, it refuses a subkey on a plain value.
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
