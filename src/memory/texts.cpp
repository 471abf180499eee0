/*
 * Chooses a language and looks the game's words up in it. Texts::use loads one file of
 * translations in place of the last, and the lookups then read that table, falling back to the
 * English text they were given.
 */
#include "memory/texts.h"

#include <algorithm>
#include <fstream>
#include <iomanip>

#include "memory/languages.h"

namespace pendrel {

std::string languageOf(std::string_view device) {
    // Only the part before the first '_' or '-' counts: "pt-BR" is compared as "pt".
    for (const Spoken& language : languages)
        if (device.substr(0, device.find_first_of("_-")) == language.code) return language.name;
    return "english";
}

void Texts::use(std::string_view language) {
    if (current == language) return;
    std::ifstream file(folder / (std::string(language) + ".po"));
    // Without a file the loop below reads nothing, and the emptied table makes every text English.
    current = file ? language : "english";
    translations.clear();
    // Each line is: msgid "English" msgstr "translated"
    for (std::string word, english, said; file >> word >> std::quoted(english) >> word >> std::quoted(said);)
        translations[english] = said;
    translations.erase("");  // what the file says of itself
}

std::string Texts::font() const {
    // Stays when the language is not in the table.
    const char* letters = "latin";
    for (const Spoken& language : languages)
        if (current == language.name) letters = language.letters;
    return std::string("label_") + letters;
}

std::string Texts::operator()(std::string_view english) const {
    const auto found = translations.find(std::string(english));
    return found == translations.end() ? std::string(english) : found->second;
}

std::string Texts::operator()(std::string_view english, std::string_view word) const {
    std::string said = (*this)(english);
    // Replaced after translating, so each language can put the word where it belongs. Only the
    // first # is filled; a text without one stays as it is.
    if (const auto gap = said.find('#'); gap != said.npos) said.replace(gap, 1, word);
    return said;
}

std::string Texts::number(std::string written) const {
    // Every point is replaced, so pass a bare number and not a sentence.
    if (current != "english" && current != "chinese" && current != "japanese")
        std::ranges::replace(written, '.', ',');
    return written;
}

}  // namespace pendrel
