// What the player carries: an ordered list in the save store, and the bar that shows five of it.
//
// Names for play scripts: each item has its own (item_pipe3), inventory_left, inventory_right.
// The combine panel's are in combine.h.
#pragma once

#include <memory>
#include <optional>
#include <string_view>

#include "game_screen/item.h"
#include "memory/save_key.h"
#include "stage/geometry.h"

namespace game {

class Game;

class Inventory {
  public:
    explicit Inventory(Game& game);
    ~Inventory();

    // Each of these is one saved change.
    void take(pendrel::SaveKey progress, std::string_view value, Item item);  // opens the bar on it
    bool remove(Item item);                                                   // false when it is not held
    bool swap(Item old, Item fresh);                                          // in the same place
    void consume();                                                           // removes the item in use
    void deselect();
    bool has(Item item) const;

    // The item that the next tap uses, or that is being dropped right now.
    std::optional<Item> inUse() const;

    // Whenever the bar opens or closes, it tells game.hud->follow().
    bool isOpen() const;
    double top() const;  // of the open bar
    void toggle();
    void close();     // when it is open
    bool stepBack();  // closes the combine panel, or else the bar; false when nothing is open
    void combine();   // opens the combine panel over the screen; only while the bar is open

  private:
    struct Bar;
    std::unique_ptr<Bar> bar;
};

}  // namespace game
