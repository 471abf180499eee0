#include "pendrel/save_key.h"

#include <cstdlib>
#include <iostream>

namespace pendrel {

template <int size>
static constexpr bool isSorted(const Entry (&table)[size]) {
    for (int i = 1; i < size; ++i)
        if (!(std::string_view(table[i - 1].key) < table[i].key)) return false;
    return true;
}
static_assert(isSorted(newGame) && isSorted(settings));

SaveKey SaveKeys::operator[](int number) const {
    const std::string name = std::string(before) + std::to_string(number) + std::string(after);
    const Entry* entry = findEntry(name);
    if (!entry) {
        std::cerr << "no such save key: " << name << std::endl;
        std::abort();
    }
    return SaveKey(std::string_view(entry->key));
}

}  // namespace pendrel
