// What the game runs on.
#pragma once

#include "pendrel/system.h"
#include "stage/system.h"

namespace pendrel {

// Tells platforms apart by comparing the name that the device gives, anew on each call. It keeps
// only a reference, so the device must outlive it.
class Platform : public System {
  public:
    explicit Platform(const stage::System& device) : System("system"), device(device) {}

    const std::string& getPlatform() const { return device.platform(); }
    std::string getVersion() const { return "1.1.9"; }
    bool isIOS() const { return getPlatform() == "ios"; }
    bool isAndroid() const { return getPlatform() == "android"; }
    bool isAppleTV() const { return getPlatform() == "tvos"; }
    bool isOSX() const { return getPlatform() == "macos"; }
    bool isWindows() const { return getPlatform() == "win32"; }
    bool isLinux() const { return getPlatform() == "linux"; }
    bool isMobile() const { return isIOS() || isAndroid(); }
    // Apple TV and names not listed here are neither mobile nor desktop, so !isDesktop() does not
    // mean isMobile().
    bool isDesktop() const { return isOSX() || isWindows() || isLinux(); }

  private:
    const stage::System& device;
};

}  // namespace pendrel
