// The compiler looks names up in sorted tables, and misses what stands in the wrong row of one. Let it name
// that entry: static_assert(isSorted<misplaced(table)>());
#pragma once

#include <functional>
#include <string_view>

namespace pendrel {

struct Name {
    char text[48] = {};
};

// No name when every entry is in its row.
template <class Table, class NameOf = std::identity>
consteval Name misplaced(const Table& table, NameOf nameOf = {}) {
    Name name;
    std::string_view last, before;
    for (const auto& entry : table) {
        const std::string_view here = std::invoke(nameOf, entry);
        if (here <= last) {  // one of the two: the last one, if the table is in order without it
            (here > before ? last : here).copy(name.text, sizeof name.text - 1);
            return name;
        }
        before = last, last = here;
    }
    return name;
}

template <Name entry>
consteval bool isSorted() {
    static_assert(!entry.text[0], "this entry stands in the wrong row of its table");
    return true;
}

}  // namespace pendrel
