/*
 * Turns the save table into Base64 text and back, and guards it with a checksum kept inside the
 * table. withChecksum belongs before toSaveText, and takeChecksum after fromSaveText.
 */
#include "pendrel/save_text.h"

#include <array>
#include <cstdint>

namespace pendrel {

using nlohmann::json;

constexpr std::string_view alphabet = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/";

// The alphabet reversed: 'A' gives 0, and characters outside it, '=' included, give -1.
constexpr auto digits = [] {
    std::array<signed char, 256> values{};
    values.fill(-1);
    for (std::size_t i = 0; i < alphabet.size(); ++i) values[alphabet[i]] = i;
    return values;
}();

// The store holds texts and small tables. Anything deeper is damage, and could exhaust the call stack.
constexpr int deepest = 8;

static std::string encode(std::string_view bytes) {
    std::string text;
    text.reserve((bytes.size() + 2) / 3 * 4);
    for (std::size_t i = 0; i < bytes.size(); i += 3) {
        std::uint32_t group = 0;
        for (std::size_t k = 0; k < 3; ++k)
            group = group << 8 | (i + k < bytes.size() ? std::uint8_t(bytes[i + k]) : 0);
        // n bytes in the last group give n + 1 characters, and '=' fills the rest: the single byte
        // "A" becomes "QQ==".
        for (std::size_t k = 0; k < 4; ++k)
            text += i + k <= bytes.size() ? alphabet[group >> (18 - 6 * k) & 63] : '=';
    }
    return text;
}

// Skips what is not of the alphabet, such as line breaks.
static std::string decode(std::string_view text) {
    std::string bytes;
    bytes.reserve(text.size() / 4 * 3);
    std::uint32_t group = 0;
    int bits = 0;
    for (const char c : text) {
        const int digit = digits[std::uint8_t(c)];
        if (digit < 0) continue;
        group = group << 6 | std::uint32_t(digit);
        bits += 6;
        // Gives out a byte as soon as 8 bits are there. "QQ" brings 12 bits: the upper 8 are "A",
        // the last 4 are dropped. Older bits in group do no harm, as the cast to char cuts them
        // off.
        if (bits >= 8) bytes += char(group >> (bits -= 8));
    }
    return bytes;
}

static std::string dump(const json& table) {
    // Bytes that are not valid UTF-8 are replaced; by default dump would throw.
    return table.dump(-1, ' ', false, json::error_handler_t::replace);
}

std::string toSaveText(const json& table) { return encode(dump(table)); }

std::optional<json> fromSaveText(std::string_view text) {
    bool tooDeep = false;
    const auto shallow = [&](int depth, json::parse_event_t, json&) {
        // Returning false merely drops the deep value and parsing goes on, so the flag is needed
        // to refuse the whole table.
        if (depth > deepest) tooDeep = true;
        return depth <= deepest;
    };
    json table = json::parse(decode(text), shallow, false);
    if (tooDeep || !table.is_object()) return {};
    return table;
}

// --- The checksum

constexpr auto checksum = "pendrel-checksum";

// FNV-1a: each byte that differs gives another sum.
static std::uint64_t sumOf(const json& table) {
    std::uint64_t sum = 0xcbf29ce484222325;
    // The cast gives the same sum whether char is signed or not; the product wraps at 64 bits.
    for (const char c : dump(table)) sum = (sum ^ std::uint8_t(c)) * 0x100000001b3;
    return sum;
}

json withChecksum(json table) {
    // Summed before the entry is added, so the sum does not cover itself.
    const auto sum = sumOf(table);
    table[checksum] = sum;
    return table;
}

bool takeChecksum(json& table) {
    const auto found = table.find(checksum);
    // A table without a checksum passes.
    if (found == table.end()) return true;
    const json told = *found;
    // Has to go before summing, as the sum was made without it. The copy above is needed because
    // erase ends the entry.
    table.erase(found);
    return told == sumOf(table);
}

}  // namespace pendrel
