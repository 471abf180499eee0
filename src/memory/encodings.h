// How the game writes what is no plain text: base64, and JSON in one line.
#pragma once

#include <nlohmann/json_fwd.hpp>
#include <string>
#include <string_view>

namespace pendrel {

std::string toBase64(std::string_view bytes);
std::string fromBase64(std::string_view text);  // skips line breaks and the like
std::string toJson(const nlohmann::json& value);

}  // namespace pendrel
