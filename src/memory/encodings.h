// How the game writes what is no plain text: base64, and JSON in one line.
#pragma once

#include <nlohmann/json_fwd.hpp>
#include <optional>
#include <string>
#include <string_view>

namespace pendrel {

std::string toBase64(std::string_view bytes);
std::string fromBase64(std::string_view text);  // skips line breaks and the like
std::string toJson(const nlohmann::json& value);
// Nothing when the text is damaged, or nested deeper than this: to copy such a value could exhaust the call
// stack. A tolerant reader skips comments, and whatever follows the value.
std::optional<nlohmann::json> fromJson(std::string_view text, int deepest, bool isTolerant = false);

}  // namespace pendrel
