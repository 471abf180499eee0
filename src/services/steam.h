// The shop that many computers get their games from: its achievements, statistics and leaderboards, and the
// pages that it lays over the game.
#pragma once

#include "services/service.h"

namespace services {

// Nearly all methods pass their arguments to the add-on under an operation's name. Answers are
// json and not bool or int because they may be null, so a yes or no is best compared with true.
// What takes a Listener gets its result there, and the direct answer of the add-on is dropped.
class Steam : public Service {
  public:
    using Service::Service;

    json appId() const { return call("appId"); }
    json appOwnerSteamId() const { return call("appOwnerSteamId"); }
    json userSteamId() const { return call("userSteamId"); }
    json isLoggedOn() const { return call("isLoggedOn"); }
    json canShowOverlay() const { return call("canShowOverlay"); }

    // --- Players
    struct Avatar {
        // Only the name goes to the add-on; the size is for the game's own layout.
        const char* name;
        int size;
    };
    struct AvatarType {
        static constexpr Avatar Small{"smallAvatar", 32}, Medium{"mediumAvatar", 64},
            Large{"largeAvatar", 184};
    };
    struct StatType {
        static constexpr auto Int = "int", Float = "float", AverageRate = "averageRate";
    };
    // A user left out is still passed, as a null in its place, so the number of arguments stays
    // the same.
    json getUserInfo(const json& user = {}) const { return call("getUserInfo", {user}); }
    json getUserImageInfo(const Avatar& type, const json& user = {}) const {
        return call("getUserImageInfo", {type.name, user});
    }
    json getUserStatValue(const std::string& stat, const std::string& type, const json& user = {}) const {
        return call("getUserStatValue", {{{"statName", stat}, {"type", type}, {"userSteamId", user}}});
    }
    json newSteamImage(const json& parent, const json& info, double width, double height) {
        // An info that is null or no table gives a null handle instead of an exception, so the
        // answer of an image query can be passed in unchecked.
        return call("newImageRect", {parent, member(info, "imageHandle"), width, height});
    }
    json newSteamTexture(const json& handle) { return call("newTexture", {handle}); }
    void setUserStatValues(const json& values) { call("setUserStatValues", {values}); }
    json resetUserStats() { return call("resetUserStats"); }
    json resetUserProgress() { return call("resetUserProgress"); }
    json requestUserProgress(const json& user = {}) { return call("requestUserProgress", {user}); }
    void requestActivePlayerCount(Listener listener) {
        call("requestActivePlayerCount", {}, std::move(listener));
    }

    // --- Achievements. The game remembers how far each has come.
    json getAchievementNames() const { return call("getAchievementNames"); }
    json getAchievementInfo(const std::string& name, const json& user = {}) const {
        return call("getAchievementInfo", {name, user});
    }
    json getAchievementImageInfo(const std::string& name) const {
        return call("getAchievementImageInfo", {name});
    }
    json getAchievementProgress(const std::string& name) const;  // {"current", "max", "percentage"}
    void setAchievementProgress(const std::string& name, double current, double max);
    // Leaves the record of setAchievementProgress() as it is, so getAchievementProgress() may
    // still tell less than 100 percent afterwards.
    json setAchievementUnlocked(const std::string& name) { return call("setAchievementUnlocked", {name}); }

    // --- Leaderboards
    struct PlayerScope {
        static constexpr auto Global = "Global", GlobalAroundUser = "GlobalAroundUser",
                              FriendsOnly = "FriendsOnly";
    };
    void requestSetHighScore(const std::string& leaderboard, double value, Listener listener = {}) {
        call("requestSetHighScore", {{{"leaderboardName", leaderboard}, {"value", value}}},
             std::move(listener));
    }
    void requestLeaderboardInfo(const std::string& leaderboard, Listener listener) {
        // The outer braces are the list of arguments, the middle ones an object and the inner ones
        // its pair. With one level fewer the argument would be the array ["leaderboardName", name]
        // and no longer an object.
        call("requestLeaderboardInfo", {{{"leaderboardName", leaderboard}}}, std::move(listener));
    }
    void requestLeaderboardEntries(const std::string& leaderboard, int first, int last,
                                   const std::string& scope, Listener listener) {
        // The scope is one of the PlayerScope strings, and the indices go out unchanged: first 1
        // and last 10 become "startIndex" 1 and "endIndex" 10. Neither is checked here.
        call("requestLeaderboardEntries",
             {{{"leaderboardName", leaderboard},
               {"playerScope", scope},
               {"startIndex", first},
               {"endIndex", last}}},
             std::move(listener));
    }

    // --- Over the game
    struct NotificationPosition {
        static constexpr auto TopLeft = "topLeft", TopRight = "topRight", BottomLeft = "bottomLeft",
                              BottomRight = "bottomRight";
    };
    void setNotificationPosition(const std::string& position) { call("setNotificationPosition", {position}); }
    json showUserOverlay(const json& user, const json& page = {}) {
        return call("showUserOverlay", {user, page});
    }
    json showWebOverlay(const json& address) { return call("showWebOverlay", {address}); }
    json showStoreOverlay(const json& app = {}) { return call("showStoreOverlay", {app}); }
    json showGameOverlay(const json& page = {}) { return call("showGameOverlay", {page}); }

    // Of the shop's events; the number is for taking the listener off again.
    int addSteamListener(const std::string& event, Listener listener) {
        // Counted up before the call, so the first listener is 1 and 0 never stands for one. The
        // number rises even without an add-on. Keep it together with the event's name, as
        // removeSteamListener() passes on both.
        call("addEventListener", {event, ++listeners}, std::move(listener));
        return listeners;
    }
    json removeSteamListener(const std::string& event, int listener) {
        return call("removeEventListener", {event, listener});
    }

  private:
    // The last number given. One count serves all events and never goes down, so a removed
    // listener's number is not given out again.
    int listeners = 0;
};

}  // namespace services
