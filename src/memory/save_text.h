// The text in which the save store is kept: the base64 of a JSON object.
#pragma once

#include <nlohmann/json.hpp>
#include <optional>
#include <string>
#include <string_view>

namespace pendrel {

std::string toSaveText(const nlohmann::json& table);
// Nothing when the text is damaged.
std::optional<nlohmann::json> fromSaveText(std::string_view text);

// A checksum among the members finds the damage that still reads as a table.
nlohmann::json withChecksum(nlohmann::json table);
// Takes it out again: false when it does not fit. A table that never had one is taken as it is.
bool takeChecksum(nlohmann::json& table);

}  // namespace pendrel
