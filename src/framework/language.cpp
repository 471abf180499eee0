/*
 * Keeps one table of texts for each language, filled from JSON files.
 */
#include "framework/language.h"

#include <nlohmann/json.hpp>

namespace pendrel {

void Language::load(const std::string& language, const std::string& prefix) {
    if (standard.empty()) standard = language;
    // Erased before reading, so that a file without an object leaves no table, and get() gives
    // nothing rather than the old texts.
    tables.erase(language);
    const auto file = utils.decodeFile(prefix + language + ".language");
    if (!file.is_object()) return;
    auto& table = tables[language];
    for (const auto& [key, text] : file.items())
        if (text.is_string()) table[key] = text;
}

std::optional<std::string> Language::get(const std::string& key, const std::string& language) const {
    const auto table = tables.find(language);
    if (table == tables.end()) return {};
    const auto text = table->second.find(key);
    return text == table->second.end() ? key : text->second;
}

}  // namespace pendrel
