/*
 * Takes one Texts through nine languages in turn and checks that 2.4 gets the decimal mark of the
 * language in use and that an empty text stays empty.
 */
#include "memory/texts.h"

#include <gtest/gtest.h>

TEST(Texts, HasItsOwnNumbersAndSilenceInEachLanguage) {
    pendrel::Texts texts("texts");
    for (const auto& [language, number] : {std::pair{"english", "2.4"},
                                           {"french", "2,4"},
                                           {"russian", "2,4"},
                                           {"german", "2,4"},
                                           {"chinese", "2.4"},
                                           {"spanish", "2,4"},
                                           {"portuguese", "2,4"},
                                           {"italian", "2,4"},
                                           {"japanese", "2.4"}}) {
        texts.use(language);
        // Ends the test if the switch failed, since the checks below would then speak of another
        // language.
        ASSERT_EQ(texts.language(), language);
        EXPECT_EQ(texts.number("2.4"), number) << language;
        EXPECT_EQ(texts(""), "") << language;
    }
}
