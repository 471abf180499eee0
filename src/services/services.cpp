/*
 * Lists the services that a game can have and turns each into an offer for the core. A row of the
 * table joins a name to a function that builds the service and, for some, to a check of whether it
 * is needed unasked. offers() binds the add-ons to these rows; a service is built only when its
 * offer's function is called with a core.
 */
#include "services/services.h"

#include "services/adverts.h"
#include "services/analytics.h"
#include "services/device.h"
#include "services/encryption.h"
#include "services/game_network.h"
#include "services/network.h"
#include "services/score.h"
#include "services/social.h"
#include "services/steam.h"
#include "services/world_time.h"
#include "services/zip.h"

namespace services {

using pendrel::Core;

namespace {

struct Kind {
    std::string name;
    std::unique_ptr<Service> (*make)(const Setup& setup);
    bool (*needed)(const Core& core) = nullptr;  // though pendrel.ini does not name it
};

template <class T>
std::unique_ptr<Service> make(const Setup& setup) {
    return std::make_unique<T>(setup);
}

// Score, Instagram and WorldTime use pendrel.find<Network>() without testing for null, so
// "network" has to keep this check.
bool always(const Core&) { return true; }
// True only while the core holds an Adverts, so the answer depends on when it is asked.
bool hasAdverts(const Core& core) { return core.find<Adverts>(); }
bool hasAdvertsOnPhone(const Core& core) { return hasAdverts(core) && core.system.isMobile(); }

bool hasNetwork(const Core& core) { return core.find<GameNetwork>(); }
bool wantsGameCentre(const Core& core) { return hasNetwork(core) && core.system.isIOS(); }
bool wantsGameCircle(const Core& core) { return hasNetwork(core) && core.system.isKindle(); }
// The same condition as in ForNetworks::google(), which looks for this service; change both
// together. A Kindle gets GameCircle instead.
bool wantsGPGS(const Core& core) {
    return hasNetwork(core) && core.system.isAndroid() && !core.system.isKindle();
}

const Kind kinds[] = {
    // clang-format off
    {"network", make<Network>, always},
    {"instagram", make<Instagram>, always},
    {"score", make<Score>, always},
    {"twitter", make<Twitter>, always},
    {"facebook", make<Facebook>, always},
    {"worldtime", make<WorldTime>, always},
    {"social", make<Social>},
    {"pasteboard", make<Pasteboard>},
    {"battery", make<Battery>},
    {"udid", make<UDID>},
    {"collision", make<Collision>},
    {"cloud", make<Cloud>},
    {"encryption", make<Encryption>},
    {"zip", make<Zip>},
    {"adverts", make<Adverts>},
    {"adcolony", make<AdColony>},
    {"chartboost", make<Chartboost>},
    {"revmob", make<RevMob>},
    {"unityads", make<UnityAds>},
    {"analytics", make<Analytics>},
    {"steam", make<Steam>},
    {"gameNetwork", make<GameNetwork>},
    {"adid", make<AdID>, hasAdverts},
    {"achievements", make<Achievements>, hasNetwork},
    {"leaderboards", make<Leaderboards>, hasNetwork},
    {"gameCentre", make<GameCentre>, wantsGameCentre},
    {"gameCircle", make<GameCircle>, wantsGameCircle},
    {"gpgs", make<GPGS>, wantsGPGS},
    {"admob", make<Admob>, hasAdvertsOnPhone},
    // clang-format on
};

}  // namespace

std::vector<pendrel::Offer> offers(const AddOns& addOns) {
    std::vector<pendrel::Offer> all;
    for (const Kind& kind : kinds) {
        // The row is held by reference, as the table lasts as long as the program. The add-ons are
        // copied, so the caller's map may go before the offer is used; Service's constructor then
        // takes out the one that bears its name.
        const auto make = [&kind, addOns](Core& core) { return kind.make({kind.name, core, addOns}); };
        all.push_back({kind.name, make, kind.needed});
    }
    return all;
}

}  // namespace services
