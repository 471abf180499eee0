/*
 * Guards the save keys: the tables are checked while compiling, and a text becomes a SaveKey only
 * if a table has it.
 */
#include "pendrel/save_key.h"

#include <cstdlib>
#include <iostream>
#include <stdexcept>

namespace pendrel {

template <int size>
static constexpr bool isSorted(const Entry (&table)[size]) {
    // Strictly less, so a key that appears twice fails as well.
    for (int i = 1; i < size; ++i)
        if (!(std::string_view(table[i - 1].key) < table[i].key)) return false;
    return true;
}
static_assert(isSorted(newGame) && isSorted(settings) && isSorted(loudness));

SaveKey SaveKey::known(std::string_view text) {
    const Entry* entry = findEntry(text);
    if (!entry) throw std::invalid_argument("no such save key: " + std::string(text));
    // Points at the table's own text, because the caller's may be temporary, as in SaveKeys below.
    return SaveKey(std::string_view(entry->key));
}

SaveKey SaveKeys::operator[](int number) const {
    try {
        return SaveKey::known(std::string(before) + std::to_string(number) + std::string(after));
    } catch (const std::invalid_argument& mistake) {
        // endl flushes, so the message is out before abort ends the program.
        std::cerr << mistake.what() << std::endl;
        std::abort();
    }
}

}  // namespace pendrel
