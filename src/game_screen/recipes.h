// What becomes of items that are joined in the combine panel.
#pragma once

#include <vector>

#include "audio/sound_name.h"
#include "game_screen/item.h"
#include "memory/save_key.h"

namespace game {

struct Recipe {
    std::vector<Item> items;  // exactly these, in any order
    Item result;
    std::string_view word;               // is written
    std::vector<pendrel::SaveKey> keys;  // under these
    audio::SoundName sound;
};
extern const std::vector<Recipe> recipes;
const Recipe* findRecipe(const std::vector<Item>& items);

// Why the player would rather not join these; empty when he has nothing against it.
std::string_view objection(const std::vector<Item>& items);

}  // namespace game
