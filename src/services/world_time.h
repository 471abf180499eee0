// The time of a place on the earth, from the web: "worldtime" among the services of pendrel.cfg says where.
#pragma once

#include "services/service.h"

namespace services {

class WorldTime : public Service {
  public:
    using Service::Service;
    // The reply of the web, with the seconds since 1970 as its "unix".
    void get(Owner& owner, std::function<void(const json&)> done, const std::string& zone = "utc",
             const std::string& time = "now");
    void now(Owner& owner, std::function<void(const json&)> done, const std::string& zone = "utc") {
        get(owner, std::move(done), zone);
    }
};

}  // namespace services
