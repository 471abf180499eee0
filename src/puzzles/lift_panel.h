// The panel of the lift. Only its lowest floor can be reached, and only with an access card of level 5 in the
// slot.
#pragma once

#include <optional>

#include "game_screen/close_up.h"

namespace game {

class LiftPanel : public CloseUp {
  public:
    explicit LiftPanel(Screen& screen);

  private:
    enum class Page { base, noContact, noAccess };

    void press(int floor);
    void tapSlot();
    void insertCard();
    void removeCard();

    // The screen. It does one thing at a time.
    void begin(Script script);
    Script think(int steps, Page then);
    Script readCard();
    void show(Page page);
    void write(std::string text, double left, double top, double size, stage::Colour colour);
    void shine(std::optional<int> floor);  // the button of this floor alone

    const std::string here;  // the floor, as it was when the player came
    stage::Group& words;
    stage::Ref<stage::Group> thought;
    bool isDead = false;  // the buttons do nothing
};

}  // namespace game
