// The device that the game runs on: its clipboard, its battery, its number.
#pragma once

#include "services/service.h"

namespace services {

class Pasteboard : public Service {
  public:
    using Service::Service;
    // A computer takes texts only, of the type "string".
    void copy(const std::string& type, const json& value, const json& extra = {});
    void paste(Listener done);  // told a record with the text as its "string" and its "url"
    void clear() { call("clear"); }
    json getType() const { return call("getType"); }
    void setAllowedTypes(const json& types) { call("setAllowedTypes", {types}); }
};

class Battery : public Service {
  public:
    explicit Battery(const Setup& setup);
    void addListener(Listener listener) { listeners.push_back(std::move(listener)); }
    json get() const { return call("get"); }

  private:
    std::vector<Listener> listeners;
};

// A number that stands for this device.
class UDID : public Service {
  public:
    using Service::Service;
    json get() const { return call("get"); }
    void setOptOut(bool isOut) { call("setOptOut", {isOut}); }
    void enable() { setOptOut(true); }  // the opting out
    void disable() { setOptOut(false); }
};

// Which things on the stage may touch, for a library that finds out.
class Collision : public Service {
  public:
    using Service::Service;
    json get(const std::string& name = {}, const json& other = {}) const {
        return name.empty() ? call("get") : call("get", {name, other});
    }
    void add(const std::string& name, const json& filter) { filters[name] = filter, setup(filters); }
    void remove(const std::vector<std::string>& names);
    void setup(const json& all);

  private:
    json filters = json::object();
};

// Kept for games that ask for it by name.
class Cloud : public Service {
  public:
    using Service::Service;
};

}  // namespace services
