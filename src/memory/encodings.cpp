/*
 * Turns bytes into base64 and JSON values into text, and both back again. The two readers differ:
 * fromBase64 passes over characters it does not know, while fromJson gives back nothing for a text
 * it cannot accept.
 */
#include "memory/encodings.h"

#include <array>
#include <cstdint>
#include <nlohmann/json.hpp>

namespace pendrel {

constexpr std::string_view alphabet = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/";

// -1 marks the bytes outside the alphabet, '=' among them, since 0 is a real digit.
constexpr auto digits = [] {
    std::array<signed char, 256> values{};
    values.fill(-1);
    for (std::size_t i = 0; i < alphabet.size(); ++i) values[alphabet[i]] = i;
    return values;
}();

std::string toBase64(std::string_view bytes) {
    std::string text;
    text.reserve((bytes.size() + 2) / 3 * 4);
    for (std::size_t i = 0; i < bytes.size(); i += 3) {
        std::uint32_t group = 0;
        for (std::size_t k = 0; k < 3; ++k)
            group = group << 8 | (i + k < bytes.size() ? std::uint8_t(bytes[i + k]) : 0);
        // One byte left over gives two digits and two '=', two bytes give three digits and one:
        // "A" becomes "QQ==".
        for (std::size_t k = 0; k < 4; ++k)
            text += i + k <= bytes.size() ? alphabet[group >> (18 - 6 * k) & 63] : '=';
    }
    return text;
}

std::string fromBase64(std::string_view text) {
    std::string bytes;
    bytes.reserve(text.size() / 4 * 3);
    std::uint32_t group = 0;
    int bits = 0;
    for (const char c : text) {
        const int digit = digits[std::uint8_t(c)];
        if (digit < 0) continue;
        group = group << 6 | std::uint32_t(digit);
        bits += 6;
        // Bits written earlier remain above the low eight, where char cuts them off. Fewer than
        // eight left at the end are padding and are dropped.
        if (bits >= 8) bytes += char(group >> (bits -= 8));
    }
    return bytes;
}

std::string toJson(const nlohmann::json& value) {
    // Bytes that are not UTF-8 are replaced; by default dump would throw on them.
    return value.dump(-1, ' ', false, nlohmann::json::error_handler_t::replace);
}

std::optional<nlohmann::json> fromJson(std::string_view text, int deepest, bool isTolerant) {
    using Event = nlohmann::json::parse_event_t;
    bool tooDeep = false;
    std::optional<nlohmann::json> value;
    const auto take = [&](int depth, Event event, nlohmann::json& part) {
        // Returning false merely drops the part and parsing goes on, so the excess must be
        // remembered. The outermost value has depth 0: with a limit of 0, [] passes and [5] does
        // not.
        tooDeep |= depth > deepest;
        const bool isWhole = depth == 0 && event != Event::object_start && event != Event::array_start;
        if (isWhole) value.emplace(std::move(part));
        return depth <= deepest;
    };
    const bool endsThere = !nlohmann::json::parse(text, take, false, isTolerant).is_discarded();
    if (tooDeep || !(endsThere || isTolerant)) return {};
    return value;
}

}  // namespace pendrel
