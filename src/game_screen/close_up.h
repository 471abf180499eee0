// What all close-ups share: a lock, a panel or a device that fills its screen and is worked by hand.
#pragma once

#include <string>

#include "game_screen/screen.h"

namespace game {

// Made by its screen's builder, s.open<TruckDials>(), it draws itself with the screen's own words:
// s.background(), s.picture("dial_1"), s.hotspot("button_1", ...). Pictures come from the screen's folder
// scene<N>_assets/. Everything ends with the screen; a screen that is being left takes no input.
// The inventory bar closes over a close-up that takes no items.
class CloseUp {
  public:
    explicit CloseUp(Screen& screen) : s(screen) {}
    virtual ~CloseUp();
    // Writes what is only seen and not yet saved. Called when the player leaves or goes home, and before
    // the game is suspended or ends.
    virtual void saveState() {}
    // Does what is left to do, for a player who has asked the hints to.
    virtual void solve() {}
    // Told once for each press, however long it lasts: "left", "a".
    virtual void keyPressed(const std::string& /*key*/) {}
    // What has to be typed here, if it is a number.
    virtual std::string code() const { return {}; }
    // Whether nothing can be tapped or grabbed now.
    bool rests() const { return s.clock.now() < restsUntil || isOutOfReach(); }

  protected:
    // Besides the while that something moves: once it is solved, or while a finger is at work.
    virtual bool isOutOfReach() const { return false; }
    // For art that is not 16:10. Call it before anything is shown.
    void fit(double aspect);
    // Goes back to where the player came from, a moment after the solving move.
    void returnAfter(Time delay) { s.returnAfter(delay); }
    // A part that stands where the model doesn't tell: a cell of a board, a piece that moves.
    void tapped(stage::Object& part, std::function<void()> act);
    // A part that is worked by hand: `act` gets every touch that begins on it, wherever the finger goes.
    // Until it lets go, no other finger counts. A touch that begins while the close-up rests counts as soon
    // as it no longer does.
    void worked(stage::Object& part, std::function<void(const stage::Touch&)> act);
    // The same for as many fingers as take hold of it.
    void workedByFingers(stage::Object& part, std::function<void(const stage::Touch&)> act);
    // A part that is pushed about by its grip, often itself. Its middle stays within `reach`; the finger
    // keeps the point it took hold of, also beyond. `act` hears every touch, after the part has followed.
    void pushed(stage::Object& part, stage::Object& grip, const Box& reach,
                std::function<void(const stage::Touch&)> act);
    // While a piece slides, a wheel rolls, a display blinks.
    void rest(Time length);
    Screen& s;

  private:
    Time restsUntil{0};
};

}  // namespace game
