#include "memory/texts.h"

#include <algorithm>
#include <fstream>
#include <iomanip>

namespace pendrel {

std::string languageOf(std::string_view device) {
    const std::pair<const char*, const char*> languages[] = {
        {"fr", "french"},   {"de", "german"},  {"ru", "russian"},    {"zh", "chinese"},
        {"ja", "japanese"}, {"es", "spanish"}, {"pt", "portuguese"}, {"it", "italian"}};
    for (const auto& [code, name] : languages)
        if (device.substr(0, device.find_first_of("_-")) == code) return name;
    return "english";
}

void Texts::use(std::string_view language) {
    if (current == language) return;
    std::ifstream file(folder / (std::string(language) + ".po"));
    current = file ? language : "english";
    translations.clear();
    // Each line is: msgid "English" msgstr "translated"
    for (std::string word, english, said; file >> word >> std::quoted(english) >> word >> std::quoted(said);)
        translations[english] = said;
    translations.erase("");  // what the file says of itself
}

std::string Texts::font() const {
    for (auto [letters, languages] :
         {std::pair{"cyrillic", "russian"}, {"chinese", "chinese"}, {"japanese", "japanese"}})
        if (current == languages) return std::string("label_") + letters;
    return "label_latin";
}

std::string Texts::operator()(std::string_view english) const {
    const auto found = translations.find(std::string(english));
    return found == translations.end() ? std::string(english) : found->second;
}

std::string Texts::operator()(std::string_view english, std::string_view word) const {
    std::string said = (*this)(english);
    if (const auto gap = said.find('#'); gap != said.npos) said.replace(gap, 1, word);
    return said;
}

std::string Texts::number(std::string written) const {
    if (current != "english" && current != "chinese" && current != "japanese")
        std::ranges::replace(written, '.', ',');
    return written;
}

}  // namespace pendrel
