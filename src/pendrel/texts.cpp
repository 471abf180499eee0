/*
 * Reads gettext .po text into a table and looks translations up by their English original.
 * Texts::use replaces the whole table when the language changes; operator() then answers from it
 * and falls back to the English text itself, so an untranslated line still shows something. The
 * font follows from the same current language.
 */
#include "pendrel/texts.h"

#include <fstream>
#include <iterator>
#include <sstream>

namespace pendrel {

// The text between the quotes of a line, with its escapes resolved.
static std::string unquoted(std::string_view line) {
    const auto first = line.find('"'), last = line.rfind('"');
    std::string text;
    if (first == last) return text;
    for (auto i = first + 1; i < last; ++i) {
        if (line[i] != '\\' || i + 1 == last) {
            text += line[i];
            continue;
        }
        ++i;
        text += line[i] == 'n' ? '\n' : line[i] == 't' ? '\t' : line[i];
    }
    return text;
}

std::unordered_map<std::string, std::string> readTranslations(std::string_view file) {
    std::unordered_map<std::string, std::string> found;
    std::string english, translated;
    // The string that a quoted line on its own continues; null between entries, where such a line
    // is ignored.
    std::string* reading = nullptr;
    bool fuzzy = false;
    const auto keep = [&] {
        // The header of a .po file has an empty msgid, so it drops out here along with
        // untranslated and fuzzy entries.
        if (!english.empty() && !translated.empty() && !fuzzy) found[english] = translated;
        english.clear(), translated.clear(), reading = nullptr, fuzzy = false;
    };
    std::istringstream lines{std::string(file)};
    for (std::string line; std::getline(lines, line);) {
        if (line.starts_with('"') && reading) {
            *reading += unquoted(line);
        } else if (line.starts_with("msgid ")) {
            // The "#, fuzzy" line stands before its msgid, while no entry is open; an
            // unconditional keep() would clear that flag.
            if (reading) keep();
            english = unquoted(line), reading = &english;
        } else if (line.starts_with("msgstr ")) {
            translated = unquoted(line), reading = &translated;
        } else {
            if (reading) keep();
            if (line.starts_with("#,") && line.find("fuzzy") != std::string::npos) fuzzy = true;
        }
    }
    keep();
    return found;
}

void Texts::use(std::string_view language) {
    if (current == language) return;
    std::ifstream file(folder / (std::string(language) + ".po"));
    // Without a file the language counts as English, and the table comes out empty.
    current = file ? language : "english";
    translations = readTranslations(std::string(std::istreambuf_iterator(file), {}));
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

}  // namespace pendrel
