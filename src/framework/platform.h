// What the game runs on, and the shop that it comes from.
#pragma once

#include <map>
#include <nlohmann/json_fwd.hpp>

#include "framework/config.h"
#include "stage/device.h"
#include "stage/object.h"

namespace pendrel {

class Platform : public System {
  public:
    Platform(stage::Stage& stage, const Config& config)
        : System("system"), stage(stage), device(*stage.device), config(config) {}

    const std::string& getPlatform() const { return device.platform(); }
    std::string getEnvironment() const { return device.isSimulated() ? "simulator" : "device"; }
    std::string getModel() const { return device.model(); }
    std::string getVersion() const { return "1.1.9"; }
    bool isDevice() const { return getEnvironment() == "device"; }
    bool isSimulator() const { return getEnvironment() == "simulator"; }
    bool isIOS() const { return getPlatform() == "ios"; }
    bool isAndroid() const { return getPlatform() == "android"; }
    bool isAppleTV() const { return getPlatform() == "tvos"; }
    bool isOSX() const { return getPlatform() == "macos"; }
    bool isWindows() const { return getPlatform() == "win32"; }
    bool isLinux() const { return getPlatform() == "linux"; }
    bool isWeb() const { return getPlatform() == "html5"; }
    bool isMobile() const { return isIOS() || isAndroid(); }
    bool isDesktop() const { return isOSX() || isWindows() || isLinux(); }
    bool isKindle() const;
    bool isAmazonTV() const { return getModel() == "AFTB"; }
    bool isAndroidTV() const { return startedOnTV; }
    bool isTV() const { return isAppleTV() || isAmazonTV() || isAndroidTV(); }
    // What Android was asked to start, as JSON.
    void registerLaunchArguments(const nlohmann::json& arguments);

    // --- The shop: "apple", "amazon", "google" or "none", as pendrel.cfg names it.
    struct AppID {
        std::string id, name = {};  // Apple's shop wants both
    };
    std::string getTargetStore() const;
    void registerAppID(std::string store, AppID id);  // "ios", "android", "amazon", "none"
    const AppID* getAppID(std::string store) const;
    std::string getStoreLink() const;  // empty when there is none
    bool showAppStore() const;         // the machine's own shop, or else in the browser, as the next
    bool showOtherGames() const;

    // What only a phone has, set by a build for one. Each tells whether it could be shown.
    std::function<bool(const std::string& id)> storePopup;  // the game in the machine's shop
    std::function<bool()> reviewPrompt;

    stage::ImageRef captureScreen() const;
    // Writes what is seen as a .jpg, named after the time, into the folder for what is soon forgotten.
    // Nothing when it could not be written.
    std::optional<std::filesystem::path> saveCapture() const;
    void requestExit() { stage.quit(); }

  private:
    stage::Stage& stage;
    stage::Device& device;
    const Config& config;
    std::map<std::string, AppID> ids;
    bool startedOnTV = false;
};

}  // namespace pendrel
