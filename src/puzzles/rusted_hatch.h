// The hatch between the rails. Once it is greased, its handle pulls it open.
#pragma once

#include "game_screen/close_up.h"

namespace game {

class RustedHatch : public CloseUp {
  public:
    explicit RustedHatch(Screen& screen);

  private:
    void tap();
    Script slide();
    void grease();
    void addHandle();
    void pull(const stage::Touch& touch);
    void open();

    stage::Object* handle = nullptr;
    Point shut, way;                 // where the handle begins, and how far it goes
    double pulled = 0, grabbed = 0;  // parts of the way
};

}  // namespace game
