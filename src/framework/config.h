// Optional settings of a build, from pendrel.cfg among the assets.
#pragma once

#include <memory>
#include <nlohmann/json_fwd.hpp>
#include <string>

#include "framework/utils.h"

namespace pendrel {

class Config : public System {
  public:
    using Value = nlohmann::json;
    explicit Config(const Utils& utils);
    void postInit() override;

    // Null when there is no such value. With a subkey, the member of a table.
    const Value* get(const std::string& key, const std::string& subkey = {}) const;
    bool has(const std::string& key, const std::string& subkey = {}) const { return get(key, subkey); }
    // Only changes what the file has; false otherwise.
    bool set(const std::string& key, const std::string& subkey, Value value);
    void reset();

  private:
    const Utils& utils;
    std::shared_ptr<Value> items, values;  // as in the file, as they are now
};

}  // namespace pendrel
