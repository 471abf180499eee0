// The web, over HTTP. Requests go on a little in each frame, so that nothing waits for them; their owner
// hears of the end, unless its own comes before.
#pragma once

#include "services/service.h"

namespace services {

class Network : public Service {
  public:
    explicit Network(const Setup& setup);
    ~Network() override;
    void update(double frames) override;

    bool isBusy() const;  // waits for a reply

    // Where a service is reached; empty: nowhere, and it stays off. In pendrel.cfg:
    //     "services": {"network": "http://...", "scores": "https://.../lb/", "worldtime": "https://..."}
    std::string address(const std::string& service) const;

    struct Reply {
        bool isError;
        std::string text;  // or what went wrong
    };
    using Done = std::function<void(const Reply&)>;
    void request(Owner& owner, const std::string& url, Done done) { send(owner, url, std::move(done)); }
    // The same, for the text of a reply; an error is printed, and that is all.
    void get(Owner& owner, const std::string& url, std::function<void(const std::string&)> done);
    // Whether the address of "network" takes a connection within a second.
    void checkForConnection(Owner& owner, std::function<void(bool)> done);

    static std::string escape(const std::string& text);  // as one part of a path

  private:
    struct Request;
    struct Traffic;
    void send(Owner& owner, const std::string& url, Done done, bool onlyConnects = false);
    std::unique_ptr<Traffic> traffic;
};

}  // namespace services
