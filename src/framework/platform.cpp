/*
 * Answers questions about the machine from the device and the launch arguments, and finds the
 * game's page in its shop. The config names the shop, and the AppIDs registered by the game supply
 * the rest of the link. Pages open in the browser unless the build has set a popup that succeeds.
 */
#include "framework/platform.h"

#include <ctime>
#include <nlohmann/json.hpp>

#include "stage/photo.h"

namespace pendrel {

bool Platform::isKindle() const {
    const std::string model = getModel();
    return isDevice() && (model == "Kindle Fire" || model == "WFJWI" || model.starts_with("KF"));
}

void Platform::registerLaunchArguments(const nlohmann::json& arguments) {
    constexpr auto path = "/androidIntent/categories";
    // value() throws on anything but an object, so other arguments count as having no categories.
    const auto categories = arguments.is_object()
                                ? arguments.value(nlohmann::json::json_pointer(path), nlohmann::json::array())
                                : nlohmann::json::array();
    startedOnTV = isDevice() && Utils::tableContains(categories, "android.intent.category.LEANBACK_LAUNCHER");
}

// --- The shop

static std::string textOf(const Config::Value* value) {
    // A missing value and one that is no string both become empty, which getTargetStore() turns
    // into "none".
    return value && value->is_string() ? value->get<std::string>() : "";
}

static std::string lower(std::string text) {
    for (char& c : text) c = char(std::tolower(c));
    return text;
}

std::string Platform::getTargetStore() const {
    const std::string store = textOf(config.get("targetStore"));
    return store.empty() ? "none" : store;
}

// Stored and sought in lower case, so "iOS" and "ios" are the same entry.
void Platform::registerAppID(std::string store, AppID id) { ids[lower(std::move(store))] = std::move(id); }

const Platform::AppID* Platform::getAppID(std::string store) const {
    const auto found = ids.find(lower(std::move(store)));
    return found == ids.end() ? nullptr : &found->second;
}

std::string Platform::getStoreLink() const {
    // Shops and ids go by different names here: "apple" looks under "ios" and "google" under
    // "android".
    const std::string store = getTargetStore();
    const auto link = [&](const char* key, const std::string& before, const std::string& after = {}) {
        const AppID* app = getAppID(key);
        return app ? before + app->id + after : "";
    };
    if (store == "apple") {
        const AppID* app = getAppID("ios");
        if (!app || app->name.empty()) return "";
        return link("ios", "https://apps.apple.com/app/" + app->name + "/id", "?ls=1&mt=8");
    }
    if (store == "amazon") return link("amazon", "https://www.amazon.com/gp/mas/dl/android?p=");
    if (store == "google") return link("android", "https://play.google.com/store/apps/details?id=");
    // For "none" the registered id is itself the whole link; an unknown shop has no link.
    return store == "none" ? link("none", "") : "";
}

bool Platform::showAppStore() const {
    const AppID* app = getAppID(getPlatform());
    // The popup needs an id under the platform's name, not the shop's. If that is missing, or the
    // popup is unset or answers false, the link is opened instead.
    return (storePopup && app && storePopup(app->id)) || device.openUrl(getStoreLink());
}

bool Platform::showOtherGames() const {
    const auto* games = config.get("otherGames");
    // "otherGames" holds one address per shop, so it must be an object before the shop's name is
    // sought in it.
    return games && games->is_object() && device.openUrl(textOf(config.get("otherGames", getTargetStore())));
}

stage::ImageRef Platform::captureScreen() const {
    return stage::capture(*stage.root, {0, 0, stage.width(), stage.height()});
}

std::optional<std::filesystem::path> Platform::saveCapture() const {
    const auto file = std::filesystem::temp_directory_path() / (std::to_string(std::time(nullptr)) + ".jpg");
    const auto write = stage::photograph(*stage.root, {0, 0, stage.width(), stage.height()}, file, 1920);
    // photograph() hands back the writing as a function; its answer decides whether there is a
    // path to return.
    if (!write()) return {};
    return file;
}

}  // namespace pendrel
