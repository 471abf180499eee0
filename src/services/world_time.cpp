/*
 * Asks a web service for the time in a zone, once a short test has shown a connection. The test
 * uses the address of "network", so that must be set as well as "worldtime"; otherwise done is
 * never called.
 */
#include "services/world_time.h"

#include "services/network.h"

namespace services {

using pendrel::Utils;

static void read(const std::string& reply, const std::function<void(const json&)>& done) {
    json time = Utils::jsonDecode(reply);
    const json ticks = member(time, "currentFileTime");
    if (!done || !ticks.is_number_integer()) return;
    // The ticks were an integer, so time is surely an object and can take a new member. Ten digits
    // are kept, as a string: "1700000000123" would become "1700000000".
    time["unix"] = std::to_string(Utils::windowsToUnixTime(ticks.get<std::int64_t>())).substr(0, 10);
    done(time);
}

void WorldTime::get(Owner& owner, std::function<void(const json&)> done, const std::string& zone,
                    const std::string& time) {
    auto& network = *pendrel.find<Network>();
    const std::string base = network.address("worldtime");
    if (base.empty()) return;
    const std::string url = base + "/api/json/" + zone + "/" + time;
    network.checkForConnection(owner, [&network, &owner, url, done = std::move(done)](bool isConnected) {
        if (isConnected) network.get(owner, url, [done](const std::string& reply) { read(reply, done); });
    });
}

}  // namespace services
