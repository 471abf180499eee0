#include "hints/table.h"

#include <gtest/gtest.h>

#include <filesystem>

#include "memory/catalogue.h"

namespace hints {

static void expectPictures(const Rules& rules) {
    for (const auto& rule : rules) {
        if (const auto* more = std::get_if<Rules>(&rule.then)) expectPictures(*more);
        if (const auto* cards = std::get_if<Cards>(&rule.then))
            for (int card = 1; card <= cards->count; ++card) {
                const auto file = "assets/UI/ingame_ui/hints_assets/hints/" + std::string(cards->set) +
                                  std::to_string(card) + ".webp";
                EXPECT_TRUE(std::filesystem::exists(file)) << file;
            }
    }
}

TEST(Hints, EveryCardIsPainted) { expectPictures(table()); }

// Whoever holds all that can be found, and has seen all that can be seen, has no reason to wait.
TEST(Hints, NothingIsTooEarlyForWhoHasWhatItTakes) {
    pendrel::Data save;
    for (const auto& entry : pendrel::newGame)
        save.set(SaveKey::known(entry.key), entry.value == std::string_view("no") ? "yes" : entry.value);
    save.set("securitydoor", "open");       // behind it the bags are looked through,
    save.set("projectorpuzzle", "solved");  // and this shows the slides
    const auto notYet = std::get<Remark>(hints::notYet()).english;
    for (int screen = 1; screen <= pendrel::lastScreen; ++screen) {
        save.set("scene", std::to_string(screen));
        const auto answer = hints::answer(table(), save);
        const auto* remark = std::get_if<Remark>(&answer);
        EXPECT_FALSE(remark && remark->english.starts_with(notYet)) << "on screen " << screen;
    }
}

}  // namespace hints
