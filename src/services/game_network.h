// Sign-in, leaderboards and achievements of the phones' game networks. A computer has none of them.
#pragma once

#include "services/service.h"

namespace services {

// Apple's.
class GameCentre : public Service {
  public:
    using Service::Service;
    void postInit() override { login(); }
    // The game stands still while the player signs in.
    void login(std::function<void(bool)> done = {});
    bool isLoggedIn() const { return loggedIn; }

    void show(const std::string& view, const json& options) { call("show", {view, options}); }
    void request(const std::string& name, const json& options, Listener listener = {}) {
        call("request", {name, options}, std::move(listener));
    }
    void showLeaderboards(const json& id) { show("leaderboards", {{"leaderboard", {{"category", id}}}}); }
    void showAchievements() { show("achievements", json::object()); }
    void setHighScore(const json& id, double score, Listener listener = {}) {
        request("setHighScore", {{"localPlayerScore", {{"category", id}, {"value", score}}}},
                std::move(listener));
    }
    void unlockAchievement(const json& achievement, Listener done);  // told the reply's data

  private:
    bool loggedIn = false;
};

// Android's.
class GPGS : public Service {
  public:
    explicit GPGS(const Setup& setup) : Service(setup) { call("init"); }
    void login(bool isAskedFor, std::function<void(bool)> done = {});
    void logout() {
        if (isLoggedIn() == true) call("logout");
    }
    json isLoggedIn() const { return call("isConnected"); }
    json getAppId() const { return call("getAppId"); }
    void getAccountName(std::function<void(const json&)> done);
    void enableDebug() { call("enableDebug"); }
    void showSettings() { call("showSettings"); }

    void showLeaderboards(const json& options = {}) { call("showLeaderboards", {options}); }
    void loadScores(const json& options, Listener listener) {
        call("loadScores", {options}, std::move(listener));
    }
    void submit(const json& options) { call("submit", {options}); }

    void showAchievements() { call("showAchievements"); }
    void loadAchievements(const json& options, Listener listener) {
        call("loadAchievements", {options}, std::move(listener));
    }
    void unlockAchievement(const json& options) { call("unlockAchievement", {options}); }
    void revealAchievement(const json& options) { call("revealAchievement", {options}); }
    void setAchievementSteps(const json& options) { call("setAchievementSteps", {options}); }
    void incrementAchievement(const json& options) { call("incrementAchievement", {options}); }
};

// Kindle's, which has nothing to offer any more.
class GameCircle : public Service {
  public:
    using Service::Service;
};

// --- What a game uses: it asks the network of the machine that it runs on, and does nothing without one.

class ForNetworks : public Service {
  public:
    using Service::Service;

  protected:
    GameCentre* apple() const { return pendrel.system.isIOS() ? pendrel.find<GameCentre>() : nullptr; }
    GPGS* google() const {
        const auto& system = pendrel.system;
        return system.isAndroid() && !system.isKindle() ? pendrel.find<GPGS>() : nullptr;
    }
};

class GameNetwork : public ForNetworks {
  public:
    using ForNetworks::ForNetworks;
    void login(bool isAskedFor = false, std::function<void(bool)> done = {});
    json isLoggedIn() const;  // null where there is no network
    void logout();
    void showSettings();
};

// Each thing has a name of the game's own, and another on each platform.
class NamesOnNetworks : public ForNetworks {
  public:
    using ForNetworks::ForNetworks;
    using IDs = std::map<std::string, std::string>;  // {"ios", "..."}, {"android", "..."}
    void add(const std::string& name, const IDs& more = {}) {
        for (const auto& [platform, id] : more) ids[name][platform] = id;
    }
    json get(const std::string& name, std::string platform = {}) const;  // this one; null: unknown

  private:
    std::map<std::string, IDs> ids;
};

class Leaderboards : public NamesOnNetworks {
  public:
    using NamesOnNetworks::NamesOnNetworks;
    void setHighScore(const std::string& name, double score);
    void show(const std::string& name = {});  // without a name: all of them
    void getPlayerScore(const std::string& name, std::function<void(const json&)> done);  // null: failed
};

class Achievements : public NamesOnNetworks {
  public:
    using NamesOnNetworks::NamesOnNetworks;
    void show();
    void unlock(const std::string& name, json options = json::object());
    void reveal(const std::string& name);
    void increment(const std::string& name, int steps = 1);
    void setSteps(const std::string& name, int steps);

  private:
    std::set<std::string> asked;  // Apple has not answered yet
};

}  // namespace services
