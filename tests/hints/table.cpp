#include "hints/table.h"

#include <gtest/gtest.h>

#include <filesystem>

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

}  // namespace hints
