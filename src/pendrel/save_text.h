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

}  // namespace pendrel
