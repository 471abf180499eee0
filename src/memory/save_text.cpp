/*
 * Packs the save table into one line of base64 and unpacks it, and guards its contents with a
 * checksum stored as one more member.
 */
#include "memory/save_text.h"

#include <cstdint>

#include "memory/encodings.h"

namespace pendrel {

using nlohmann::json;

constexpr int deepest = 8;  // the store holds texts and small tables

std::string toSaveText(const json& table) { return toBase64(toJson(table)); }

std::optional<json> fromSaveText(std::string_view text) {
    // Characters lost from the base64 are noticed only here, if the JSON no longer parses, or
    // later by the checksum.
    auto table = fromJson(fromBase64(text), deepest);
    return table && table->is_object() ? table : std::nullopt;
}

// --- The checksum

constexpr auto checksum = "pendrel-checksum";

// FNV-1a: each byte that differs gives another sum.
static std::uint64_t sumOf(const json& table) {
    std::uint64_t sum = 0xcbf29ce484222325;
    // Members are written sorted by name, so the order in which they were set does not change the
    // sum.
    for (const char c : toJson(table)) sum = (sum ^ std::uint8_t(c)) * 0x100000001b3;
    return sum;
}

json withChecksum(json table) {
    // Summed before the member is added, as takeChecksum sums after removing it. The table must
    // not hold one already.
    const auto sum = sumOf(table);
    table[checksum] = sum;
    return table;
}

bool takeChecksum(json& table) {
    const auto found = table.find(checksum);
    if (found == table.end()) return true;
    const json told = *found;
    table.erase(found);
    return told == sumOf(table);
}

}  // namespace pendrel
