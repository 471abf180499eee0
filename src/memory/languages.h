// What the game speaks, in the order of its menu. tools/texts and tools/bake read this table too.
#pragma once

namespace pendrel {

struct Spoken {
    const char *name, *code, *ownName;
    const char* letters;  // in which font they are
};
inline constexpr Spoken languages[] = {
    // clang-format off
    {"english", "en", "English", "latin"},
    {"french", "fr", "Français", "latin"},
    {"russian", "ru", "Русский", "cyrillic"},
    {"german", "de", "Deutsch", "latin"},
    {"chinese", "zh", "中文", "chinese"},
    {"japanese", "ja", "日本語", "japanese"},
    {"spanish", "es", "Español", "latin"},
    {"portuguese", "pt", "Português", "latin"},
    {"italian", "it", "Italiano", "latin"},
    // clang-format on
};

}  // namespace pendrel
