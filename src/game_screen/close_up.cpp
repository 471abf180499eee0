/*
 * Gives close-ups their handling of touches, with one clock time until which they rest. tapped()
 * asks about it at the tap, the others when a touch begins. pushed() builds on worked(), and
 * worked() on workedByFingers(), so a change to the lowest one reaches all three.
 */
#include "game_screen/close_up.h"

#include "game_screen/game.h"

namespace game {

CloseUp::~CloseUp() { s.game.stage.multitouch = true; }  // a finger may still have been at work

// A short rest never cuts a longer one short.
void CloseUp::rest(Time length) { restsUntil = std::max(restsUntil, s.clock.now() + length); }

void CloseUp::tapped(stage::Object& part, std::function<void()> act) {
    part.hitTestable = true;
    part.onTap = [this, act = std::move(act)] {
        if (!rests()) act();
    };
}

void CloseUp::worked(stage::Object& part, std::function<void(const stage::Touch&)> act) {
    workedByFingers(part, std::move(act));
    // Wraps the handler that workedByFingers() has just set, so the order of the two matters.
    part.onTouch = [this, act = std::move(part.onTouch), waits = false](const stage::Touch& touch) mutable {
        if (touch.phase == stage::Touch::began) waits = true;
        if (waits && rests()) return true;
        // The press was held back during the rest. The part must see a beginning first, so one is
        // made up at the point where the finger came down.
        if (std::exchange(waits, false) && touch.phase != stage::Touch::began)
            act(stage::Touch{stage::Touch::began, touch.start, touch.start, touch.finger});
        // Other fingers are shut out until this touch is over.
        s.game.stage.multitouch = touch.last();
        return act(touch);
    };
}

void CloseUp::workedByFingers(stage::Object& part, std::function<void(const stage::Touch&)> act) {
    part.hitTestable = true;
    part.onTouch = [this, act = std::move(act)](const stage::Touch& touch) {
        // Only the beginning is refused: a touch that has taken hold goes on even if a rest starts
        // meanwhile.
        if (touch.phase == stage::Touch::began && rests()) return false;
        if (!s.group.frozen) act(touch);
        return true;
    };
}

void CloseUp::pushed(stage::Object& part, stage::Object& grip, const Box& reach,
                     std::function<void(const stage::Touch&)> act) {
    worked(grip, [&part, reach, act = std::move(act), hold = Point{}](const stage::Touch& touch) mutable {
        if (touch.phase == stage::Touch::began) {
            part.toFront();
            act(touch);  // may lift it a little
            // Taken after `act`, so a lift is included. A part at x 100 gripped at 104 holds -4;
            // with the finger at 150 it goes to 146.
            hold = Point{part.x, part.y} - touch.at;
            return;
        }
        if (!touch.last()) {
            const Point to = touch.at + hold;
            part.x = std::clamp(to.x, reach.left, reach.right());
            part.y = std::clamp(to.y, reach.top, reach.bottom());
        }
        act(touch);
    });
}

void CloseUp::fit(double aspect) {
    s.inner = innerArea(s.game.stage.width(), s.game.stage.height(), aspect);
    s.coverMargins();  // over the screen that is being left
}

}  // namespace game
