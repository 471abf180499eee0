// Fonts by the names of what they are for.
#pragma once

#include <map>
#include <string>

#include "framework/system.h"

namespace pendrel {

class Font : public System {
  public:
    Font() : System("font") {}
    void add(const std::string& name, const std::string& font) { fonts[name] = font; }
    // Empty when there is none.
    std::string get(const std::string& name) const {
        const auto found = fonts.find(name);
        return found == fonts.end() ? "" : found->second;
    }

  private:
    std::map<std::string, std::string> fonts;
};

}  // namespace pendrel
