// The game's words. English stands in the code; the other languages come from texts/<language>.po.
#pragma once

#include <filesystem>
#include <string>
#include <string_view>
#include <unordered_map>

// Marks a text for translation where it cannot be translated yet.
#define N_(text) text

namespace pendrel {

// The language of a device in "fr_FR" is "french". One that the game doesn't speak gives "english".
std::string languageOf(std::string_view device);

class Texts {
  public:
    explicit Texts(std::filesystem::path folder) : folder(std::move(folder)) {}

    // "english", "french", ...; anything else shows English.
    void use(std::string_view language);
    const std::string& language() const { return current; }
    std::string font() const;  // whose letters the language has
    // The text in the player's language; English when it has none there.
    std::string operator()(std::string_view english) const;
    // The same with a word or number in place of its #.
    std::string operator()(std::string_view english, std::string_view word) const;
    std::string number(std::string written) const;  // "2.4", or "2,4" where one writes it so

  private:
    std::filesystem::path folder;
    std::string current = "english";
    std::unordered_map<std::string, std::string> translations;
};

}  // namespace pendrel
