// Pages and messages among friends.
#pragma once

#include "services/service.h"

namespace services {

class Instagram : public Service {
  public:
    using Service::Service;
    // What the public page of a user says of itself. "instagram" among the services of pendrel.cfg says
    // where.
    void getFeed(Owner& owner, const std::string& user, std::function<void(const json&)> done);
};

// A window of the machine for sharing something. A computer has "mail", which opens a new letter.
class Social : public Service {
  public:
    using Service::Service;
    bool canShowPopup(const std::string& service) const;
    void showPopup(const std::string& service, const std::string& message, const json& image = {},
                   const std::string& url = {}, Listener listener = {});

  private:
    bool isLetter(const std::string& service) const {
        return !addOn && service == "mail" && pendrel.system.isDesktop();
    }
};

// Kept for games that ask for them by name.
class Twitter : public Service {
  public:
    using Service::Service;
};
class Facebook : public Service {
  public:
    using Service::Service;
};

}  // namespace services
