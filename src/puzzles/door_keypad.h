// A door's keypad without a display: keys, a red and a green lamp. What has been typed is forgotten with it.
#pragma once

#include <string>

#include "game_screen/close_up.h"

namespace game {

class DoorKeypad : public CloseUp {
  public:
    struct Kind {
        std::string_view code;
        SaveKey door;
        std::string_view opened;         // what the door then is
        std::string_view clear, enter;   // the names of these keys
        std::string_view red, green;     // and of the lamps
        std::string_view before, after;  // button pictures: before + key + after
        SoundName key;
        std::optional<SoundName> right = {}, wrong = {};
    };
    DoorKeypad(Screen& screen, const Kind& kind);
    void solve() override;
    std::string code() const override { return std::string(kind.code); }

  protected:
    virtual void pressed(std::string_view key);  // also called when the door is open already
    bool isOpen() const { return !s.is(kind.door, "closed"); }
    virtual void opened() {}

  private:
    void enter();
    void light(std::string_view lamp);  // this one alone; none for an empty name

    const Kind kind;
    std::string entry;
    stage::Timer lightsOut;
};

// The door of maintenance; its number is scratched into the kitchenette's wall.
class MaintenanceKeypad : public DoorKeypad {
  public:
    explicit MaintenanceKeypad(Screen& screen);
    bool isOutOfReach() const override { return isOpen(); }

  private:
    void opened() override { returnAfter(2500ms); }
};

// The door of the basement; its number stands on the x-ray films, once they are in order.
class BasementKeypad : public DoorKeypad {
  public:
    explicit BasementKeypad(Screen& screen);

  private:
    void pressed(std::string_view key) override;
};

}  // namespace game
