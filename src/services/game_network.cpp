/*
 * Gives the game one way to sign in, post scores and unlock achievements, over Apple's Game Center
 * and Google Play Games. The classes at the top wrap the calls and replies of each network;
 * GameNetwork, Leaderboards and Achievements ask apple() and google() which is there and turn the
 * game's own names into the network's ids. With neither there, requests do nothing and their
 * callbacks stay silent.
 */
#include "services/game_network.h"

namespace services {

// --- The networks

void GameCentre::login(std::function<void(bool)> done) {
    call("init", {"gamecenter"}, [this, done = std::move(done)](const json& event) {
        // The sign-in sheet covers the game, so it pauses here. This event isn't the answer yet,
        // so done isn't called.
        if (member(event, "type") == "showSignIn") return pendrel.pause();
        // Signed in or not, the game goes on.
        if (pendrel.isPaused()) pendrel.resume();
        // Once true it stays so, even if a later event comes without "data".
        loggedIn |= !member(event, "data").is_null();
        if (done) done(loggedIn);
    });
}

void GameCentre::unlockAchievement(const json& achievement, Listener done) {
    request("unlockAchievement", {{"achievement", achievement}}, [done = std::move(done)](const json& reply) {
        if (done) done(member(reply, "data"));
    });
}

static bool isError(const json& event) { return member(event, "isError") == true; }

void GPGS::login(bool isAskedFor, std::function<void(bool)> done) {
    call("login", {{{"userInitiated", isAskedFor}}}, [this, done = std::move(done)](const json&) {
        // The reply itself isn't read; the network is asked afresh, and only a plain true counts.
        if (done) done(isLoggedIn() == true);
    });
}

void GPGS::getAccountName(std::function<void(const json&)> done) {
    call("getAccountName", {}, [done = std::move(done)](const json& event) {
        // On an error done is not called at all, so nothing should wait for it.
        if (done && !isError(event)) done(member(event, "accountName"));
    });
}

// --- Signing in

void GameNetwork::login(bool isAskedFor, std::function<void(bool)> done) {
    // Passed as a copy, because the line for Google still needs it.
    if (auto* network = apple()) network->login(done);
    if (auto* network = google()) network->login(isAskedFor, done);
}

json GameNetwork::isLoggedIn() const {
    if (auto* network = apple()) return network->isLoggedIn();
    if (auto* network = google()) return network->isLoggedIn();
    return {};
}

void GameNetwork::logout() {
    if (auto* network = google()) network->logout();
}

void GameNetwork::showSettings() {
    if (auto* network = google()) network->showSettings();
}

// The platform defaults to the one the game runs on. An unknown name, or one without an id for
// that platform, gives null, and the callers below pass that on as it is.
json NamesOnNetworks::get(const std::string& name, std::string platform) const {
    if (platform.empty()) platform = pendrel.system.getPlatform();
    const auto found = ids.find(name);
    if (found == ids.end() || !found->second.contains(platform)) return {};
    return found->second.at(platform);
}

// --- Leaderboards

void Leaderboards::setHighScore(const std::string& name, double score) {
    if (auto* network = apple()) network->setHighScore(get(name), score);
    if (auto* network = google()) network->submit({{"leaderboardId", get(name)}, {"score", score}});
}

void Leaderboards::show(const std::string& name) {
    if (auto* network = apple()) network->showLeaderboards(get(name));
    // An empty name sends null in place of a table with an id.
    if (auto* network = google())
        network->showLeaderboards(name.empty() ? json() : json{{"leaderboardId", get(name)}});
}

void Leaderboards::getPlayerScore(const std::string& name, std::function<void(const json&)> done) {
    auto* network = google();
    // Only Google is asked; otherwise done is never called.
    if (!network || name.empty()) return;
    const json options{{"leaderboardId", get(name)}, {"position", "single"}, {"reload", true}};
    network->loadScores(options, [done = std::move(done)](const json& event) {
        const json scores = isError(event) ? json() : member(event, "scores");
        // An error, a missing list and an empty list all reach done as null; otherwise it gets the
        // first score, the list having been asked for with the position "single".
        if (done) done(scores.is_array() && !scores.empty() ? scores[0] : json());
    });
}

// --- Achievements

void Achievements::show() {
    if (auto* network = apple()) network->showAchievements();
    if (auto* network = google()) network->showAchievements();
}

// Google is told every time. Apple is asked only if the saved record doesn't say it is done and no
// request for the name is under way.
void Achievements::unlock(const std::string& name, json options) {
    if (auto* network = google()) network->unlockAchievement({{"achievementId", get(name)}});
    auto* network = apple();
    // The key of the saved record: "boss" gives "pendrel-achievements-bossunlocked". Changing its
    // form would lose what players have stored.
    const std::string key = "pendrel-achievements-" + name + "unlocked";
    const json unlocked = pendrel.data.record(key);
    // The insert must come last. A name put into asked is only taken out by a reply, so inserting
    // it before the other tests could block it with no request sent.
    if (!network || !(unlocked.is_null() || unlocked == false) || !asked.insert(name).second) return;
    options["identifier"] = get(name);
    if (!options.contains("showsCompletionBanner")) options["showsCompletionBanner"] = true;
    network->unlockAchievement(options, [this, name, key](const json& data) {
        // Comes off whatever the reply, so a failed request can be made again.
        asked.erase(name);
        // Without data the record stays as it was. An "isCompleted" of false is saved but still
        // lets a later unlock through.
        if (!data.is_null()) pendrel.data.setRecord(key, member(data, "isCompleted"));
    });
}

void Achievements::reveal(const std::string& name) {
    if (auto* network = google()) network->revealAchievement({{"achievementId", get(name)}});
}

void Achievements::increment(const std::string& name, int steps) {
    // Adds to the steps already made, while setSteps names the total; both reach Google only.
    if (auto* network = google())
        network->incrementAchievement({{"achievementId", get(name)}, {"steps", steps}});
}

void Achievements::setSteps(const std::string& name, int steps) {
    if (auto* network = google())
        network->setAchievementSteps({{"achievementId", get(name)}, {"steps", steps}});
}

}  // namespace services
