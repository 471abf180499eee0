/*
 * Numbers, places in lists and texts are drawn from one generator, by way of `inRange`. A text
 * therefore uses up draws, one for each character, and shifts what later callers get. Seeding sets
 * this generator and the stage's to the same seed, though the two run on separately.
 */
#include "framework/toolbox/random.h"

#include <algorithm>
#include <ctime>

namespace pendrel {

Random::Generator Random::seeded(unsigned seed) {
    // The seed fills the lower half, the fixed carry the upper. A state of 0 would yield 0 for
    // ever, and the carry rules that out even for seed 0.
    Generator fresh{362436069ull << 32 | seed};
    for (int i = 0; i < 8; ++i) fresh();  // near seeds begin alike
    return fresh;
}

void Random::seed(std::optional<unsigned> value) {
    const unsigned seed = value.value_or(unsigned(std::time(nullptr)));
    ofTheStage.seed(seed);
    generator = seeded(seed);
}

int Random::inRange(int from, int to) {
    // The distribution requires its lower bound first.
    return std::uniform_int_distribution(std::min(from, to), std::max(from, to))(generator);
}

static std::string range(char first, char last) {
    std::string letters;
    for (int letter = first; letter <= last; ++letter) letters += char(letter);
    return letters;
}

std::string Random::draw(int length, const std::string& letters) {
    std::string text;
    // Without letters, `fromList` would give the end, which must not be read.
    for (int i = 0; i < length && !letters.empty(); ++i) text += *fromList(letters);
    return text;
}

std::string Random::string(int length) { return draw(length, range(' ', '~')); }

std::string Random::string(int length, const Letters& wanted) {
    if (length < 1) return {};
    const std::string alphabet =
        (wanted.includeLowercase ? range('a', 'z') : "") + (wanted.includeUppercase ? range('A', 'Z') : "");
    const std::string others =
        (wanted.includeSymbols ? range('!', '/') + range(':', '@') + range('{', '~') : "") +
        (wanted.includeNumbers ? range('0', '9') : "") + (wanted.includeSpaces ? " " : "");
    std::string text = draw(length, alphabet + others);
    // With neither case wanted, the alphabet is empty and nothing is put in front.
    if (wanted.beginWithALetter) text = draw(1, alphabet) + text;
    if (wanted.excludeDuplicates) {
        // The first of each stays, so a letter put in front keeps its place.
        std::string once;
        for (const char letter : text)
            if (once.find(letter) == once.npos) once += letter;
        return once;
    }
    return text;
}

}  // namespace pendrel
