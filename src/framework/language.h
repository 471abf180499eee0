// Texts by key, from files of their own among the assets: "english.language" is {"greeting": "Hello"}. The
// game's own words are not there but in the code, see texts.h.
#pragma once

#include <map>
#include <optional>
#include <string>

#include "framework/utils.h"

namespace pendrel {

class Language : public System {
  public:
    explicit Language(const Utils& utils) : System("language"), utils(utils) {}

    // The first one is the default. The prefix leads to the file: "words/".
    void load(const std::string& language, const std::string& prefix = {});
    // The key itself when it has no text; nothing when the language has no table.
    std::optional<std::string> get(const std::string& key) const { return get(key, standard); }
    std::optional<std::string> get(const std::string& key, const std::string& language) const;
    void setDefault(const std::string& language) { standard = language; }
    const std::string& getDefault() const { return standard; }

  private:
    const Utils& utils;
    std::map<std::string, std::map<std::string, std::string>> tables;
    std::string standard;
};

}  // namespace pendrel
