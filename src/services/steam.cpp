/*
 * Keeps the progress of achievements in the game's own data, under one key for each name, and
 * passes it on to the add-on. Reading it back asks that record, not the add-on.
 */
#include "services/steam.h"

namespace services {

static std::string progressOf(const std::string& achievement) {
    return "steam-achievementProgress-" + achievement;
}

json Steam::getAchievementProgress(const std::string& name) const {
    return addOn ? pendrel.data.record(progressOf(name)) : json();
}

void Steam::setAchievementProgress(const std::string& name, double current, double max) {
    if (!addOn) return;
    const double percentage = pendrel::Maths::calculatePercentage(current, max);
    pendrel.data.setRecord(progressOf(name),
                           {{"current", current}, {"max", max}, {"percentage", percentage}});
    call("setAchievementProgress", {name, current, max});
}

}  // namespace services
