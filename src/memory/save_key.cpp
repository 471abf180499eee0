/*
 * Finds save keys that are only named at run time, and has the compiler check the order of the
 * tables of keys.
 */
#include "memory/save_key.h"

#include <cstdlib>
#include <iostream>
#include <stdexcept>

#include "memory/catalogue.h"
#include "memory/sorted.h"

namespace pendrel {

static_assert(isSorted<misplaced(newGame, &Entry::key)>());
static_assert(isSorted<misplaced(settings, &Entry::key)>());
static_assert(isSorted<misplaced(loudness, &Entry::key)>());

SaveKey SaveKey::known(std::string_view text) {
    const Entry* entry = findEntry(text);
    if (!entry) throw std::invalid_argument("no such save key: " + std::string(text));
    // The key views the entry's own text, because the argument may be a temporary, as it is in
    // SaveKeys below.
    return SaveKey(std::string_view(entry->key));
}

SaveKey SaveKeys::operator[](int number) const {
    try {
        // SaveKeys{"bag", "_pos"}[2] asks for "bag2_pos".
        return SaveKey::known(std::string(before) + std::to_string(number) + std::string(after));
    } catch (const std::invalid_argument& mistake) {
        std::cerr << mistake.what() << std::endl;
        std::abort();
    }
}

}  // namespace pendrel
