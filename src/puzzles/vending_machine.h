// The snack machine's keys, display and coin slot. Three dollars buy what lies in slot B4; whatever else is
// chosen only tells its price.
#pragma once

#include <optional>
#include <string>

#include "game_screen/close_up.h"

namespace game {

int creditInMachine(const Screen& s);  // in dollars

class VendingMachine : public CloseUp {
  public:
    explicit VendingMachine(Screen& screen);

  private:
    void press(char key);
    void buy();
    void useSlot();
    void insert(SaveKey coin);

    void clear();
    void show(std::string_view signs);  // the last one on the right
    void showAmount(std::string_view dollars);
    void showCredit();
    // The display goes on by itself until a key or a coin interrupts it.
    void goOn(Script script) { display.emplace(s.clock).run(std::move(script)); }
    Script forgetLetter();
    Script tellPrice();
    Script countCoin();

    std::string selection;  // a letter, then a digit; while it is complete, the keys only click
    std::optional<stage::Owner> display;
};

}  // namespace game
