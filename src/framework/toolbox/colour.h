// Colours by name, and palettes that say which of them stands for what.
#pragma once

#include <map>
#include <optional>
#include <string>

#include "framework/toolbox/random.h"
#include "framework/utils.h"
#include "stage/geometry.h"

namespace pendrel {

// Finds colours by name, or by a key that a palette turns into a name. Palettes hold names and not
// colours, so adding a colour again under its name changes it in the palettes that use it. A
// lookup ends with nothing when the palette, the key or the colour itself is missing.
class Colour : public System {
  public:
    explicit Colour(Random& random) : System("colour"), random(random) {}

    void add(const std::string& name, stage::Colour colour) { colours[name] = colour; }
    void add(const std::string& name, const std::string& digits) { add(name, Utils::hexToRGB(digits)); }
    void createPalette(const std::string& palette) { palettes[palette].clear(); }
    void addToPalette(const std::string& palette, const std::string& key, const std::string& colour) {
        // A palette must be created first; for an unknown one the entry is dropped. Creating it
        // again empties it.
        if (const auto found = palettes.find(palette); found != palettes.end()) found->second[key] = colour;
    }

    // Nothing when there is no such colour.
    std::optional<stage::Colour> get(const std::string& name) const { return in(colours, name); }
    std::optional<stage::Colour> get(const std::string& key, const std::string& palette) const {
        // Two steps: the key gives a name, the name a colour. An unknown palette counts as an
        // empty one.
        const auto name = in(getColours(palette), key);
        return name ? get(*name) : std::nullopt;
    }
    std::optional<stage::Colour> getRandom() const {
        const auto drawn = random.fromList(colours);
        return drawn == colours.end() ? std::nullopt : std::optional(drawn->second);
    }
    std::optional<stage::Colour> getRandom(const std::string& palette) const {
        // This is a copy, and it has to be kept in a variable because the drawn iterator points
        // into it.
        const auto names = getColours(palette);
        const auto drawn = random.fromList(names);
        return drawn == names.end() ? std::nullopt : get(drawn->second);
    }

    using Palette = std::map<std::string, std::string>;
    const std::map<std::string, stage::Colour>& getColours() const { return colours; }
    Palette getColours(const std::string& palette) const { return in(palettes, palette).value_or(Palette()); }

  private:
    template <class Value>
    static std::optional<Value> in(const std::map<std::string, Value>& table, const std::string& name) {
        const auto found = table.find(name);
        return found == table.end() ? std::nullopt : std::optional(found->second);
    }
    Random& random;
    std::map<std::string, stage::Colour> colours;
    std::map<std::string, Palette> palettes;
};

}  // namespace pendrel
