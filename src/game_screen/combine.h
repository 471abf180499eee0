// The close-up in which the player lays items side by side to join them. It lies under the bar, so that the
// bar fills it, and over everything else.
//
// Names for play scripts: combine_slot_1 to combine_slot_4 (drop items there), combine_remove_1 to
// combine_remove_4 (the crosses on them), combine_action (the hammer), combine_close (all around the panel).
#pragma once

#include <array>
#include <functional>
#include <optional>
#include <vector>

#include "game_screen/screen.h"
#include "stage/things.h"

namespace game {

class Game;

class CombinePanel {
  public:
    explicit CombinePanel(Game& game);

    bool isOpen() const { return group.alpha > 0; }
    void open() { group.alpha = 1; }
    void close();  // the items go back to the bar

    std::vector<Item> items() const;
    bool holds(Item item) const;
    void add(Item item);            // into the first free slot
    void put(Item item, Point at);  // into the slot at this point or right beside, if there is one
    void keepOnly(const std::vector<Item>& held);
    void empty() { keepOnly({}); }
    void refuse();  // shows a red cross for a while
    const Box& resultPlace() const { return result; }

    std::function<void()> onChange;  // what lies here is not in the bar
    std::function<void()> onAction;  // the player wants the items joined
    std::function<bool()> mayClose;

  private:
    struct Slot {
        Box box;
        std::optional<Item> item;
        stage::Group* shown;
    };
    void fill(Slot& slot, std::optional<Item> item);

    Game& game;
    stage::Group& group;
    std::array<Slot, 4> slots;
    Box result;
    stage::Picture* hammer;
    stage::Picture* cross;  // in the place of the result
    stage::Timer fading;
};

}  // namespace game
