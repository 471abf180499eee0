/*
 * Fetches a user's public profile out of a web page, and shares messages through an add-on or, on
 * a computer without one, a new letter.
 */
#include "services/social.h"

#include "framework/utils.h"
#include "services/network.h"
#include "stage/device.h"

namespace services {

// The page carries a JSON document, and more script after it.
static json profileOf(std::string_view page) {
    constexpr std::string_view marker = R"(<script type="text/javascript">window._sharedData = )";
    const auto start = page.find(marker);
    // Null stands for every failure here, be it a missing marker or a missing path, and getFeed()
    // then leaves done uncalled.
    if (start == page.npos) return {};
    const auto profile = "/entry_data/ProfilePage/0/graphql"_json_pointer;
    const json document = pendrel::Utils::jsonDecode(page.substr(start + marker.size()));
    return document.contains(profile) ? document.at(profile) : json();
}

void Instagram::getFeed(Owner& owner, const std::string& user, std::function<void(const json&)> done) {
    auto& network = *pendrel.find<Network>();
    const std::string base = network.address("instagram");
    if (base.empty()) return;
    const std::string url = base + "/" + Network::escape(user) + "/";
    network.request(owner, url, [done = std::move(done)](const Network::Reply& reply) {
        const json profile = reply.isError ? json() : profileOf(reply.text);
        if (done && !profile.is_null()) done(profile);
    });
}

bool Social::canShowPopup(const std::string& service) const {
    // Without an add-on call() gives null, which is not equal to true, so the answer is false.
    return isLetter(service) || call("canShowPopup", {service}) == true;
}

void Social::showPopup(const std::string& service, const std::string& message, const json& image,
                       const std::string& url, Listener listener) {
    // A letter takes only text: the image is left out and the listener hears nothing. Message "Hi"
    // and url "x" make the body "Hi%0Ax".
    if (isLetter(service))
        pendrel.stage.device->openUrl("mailto:?body=" + Network::escape(message + "\n" + url));
    else if (canShowPopup(service))
        call("showPopup", {service, message, image, url}, std::move(listener));
}

}  // namespace services
