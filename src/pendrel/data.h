// The save store: one flat table of texts that holds all progress and all settings.
#pragma once

#include <string>
#include <string_view>

#include "pendrel/save_key.h"

namespace pendrel {

class Data {
  public:
    // The value of a key; one that was never written reads as its new-game value.
    std::string get(SaveKey key) const;
    bool is(SaveKey key, std::string_view value) const { return get(key) == value; }
    double number(SaveKey key) const;  // 0 when it holds no number

    // Marks the store dirty. It is written whole at the end of the turn, so that keys which change
    // together are saved together.
    void set(SaveKey key, std::string_view value);
    void set(SaveKey key, double value);

    void disableAutosave();
    void enableAutosave();
    bool save();  // at once
};

}  // namespace pendrel
