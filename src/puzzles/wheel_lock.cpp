/*
 * Builds the animations of rolling wheels, turns taps and pulls into rolls, and opens the lock
 * when all wheels show their wanted positions. add() must run for each wheel before it can roll.
 * Pulls reach roll() through the window that grip() lays over a wheel; a wheel added without a
 * place gets no window, and its rolls must be called for. The saved positions are what counts, and
 * the sprites follow them.
 */
#include "puzzles/wheel_lock.h"

#include <cmath>

#include "game_screen/game.h"

namespace game {

// Adding the count keeps the remainder from going negative: with positions 0 to 9, one back from 0
// gives (0 - 1 + 10) % 10 = 9.
int Wheels::next(int position, int by) const {
    const int count = last - first + 1;
    return first + (position - first + by + count) % count;
}

std::vector<Sequence> Wheels::sequences() const {
    const auto rest = [this](int position) { return (position - first) * frames + 1; };
    std::vector<Sequence> all{{.name = "rest"}};
    for (int position = first; position <= last; ++position) {
        const int following = next(position, 1);
        Sequence on =
            Sequence::range(rest(position), rest(position) + frames - 1, roll, 1, std::to_string(position));
        // The range stops one frame short of the next rest, which is added by itself because the
        // last position must end on the first one's frame. With positions 1 to 3 and 5 frames
        // each, "3" runs 11 to 15, then 1.
        on.frames.push_back(rest(following));
        // Named after the position it leaves, so roll() can find either direction from the current
        // one. It copies the frames, so it has to be built before `on` is moved away.
        Sequence back{std::to_string(following) + "_back", {on.frames.rbegin(), on.frames.rend()}, roll};
        all.push_back(std::move(on));
        all.push_back(std::move(back));
        all.front().frames.push_back(rest(position));
    }
    return all;
}

WheelLock::WheelLock(Screen& screen, Wheels kind, SaveKey lock, std::string_view solved, Time returns)
    : CloseUp(screen), kind(kind), lock(lock), solved(solved), returns(returns) {}

int WheelLock::positionOf(const Wheel& wheel) const {
    return s.savedNumber(wheel.position, kind.first, kind.last);
}

void WheelLock::add(SaveKey position, int wanted, const std::string& id, const std::string& sheet,
                    std::string_view place) {
    auto& sprite = s.sprite(id, sheet, kind.sequences(), place);
    wheels.push_back({position, wanted, sprite});
    sprite.showFrame(positionOf(wheels.back()) - kind.first + 1);
    if (!place.empty()) grip(int(wheels.size()) - 1, std::string(place));
}

void WheelLock::grip(int wheel, const std::string& place) {
    auto& window = s.group.add<stage::Rectangle>(s.placeOf(place));
    window.name = place;
    const double step = window.height * kind.pull;
    // The wheel is captured by number, since a reference into the vector would dangle when a later
    // add() makes it grow.
    worked(window, [this, wheel, step, way = 0, pulled = false](const stage::Touch& touch) mutable {
        if (touch.phase == stage::Touch::began) way = 0, pulled = false;
        // `way` counts the positions already followed in this pull. With a step of 55, a finger 66
        // down is at 1.2; with one position followed, .2 is left, just enough for the next.
        const double ahead = (touch.at.y - touch.start.y) / step - way;
        const int by = ahead > 0 ? 1 : -1;
        // It follows early, or a short pull would count as a tap and turn it the other way; and goes back
        // late, or a hand that trembles would turn it to and fro.
        if (std::abs(ahead) >= (way * by < 0 ? 1 : .2)) {
            pulled = true;
            // A refused roll is not counted, so the next movement tries it again.
            if (roll(wheel, by)) way += by;
        }
        if (touch.phase == stage::Touch::ended && !pulled) roll(wheel, 1);
    });
}

bool WheelLock::roll(int number, int by) {
    Wheel& wheel = wheels.at(number);
    if (s.is(lock, solved) || wheel.rolls.isDouble(s.clock.now())) return false;
    const int from = positionOf(wheel);
    wheel.sprite.play(std::to_string(from) + (by > 0 ? "" : "_back"));
    s.save(wheel.position, std::to_string(kind.next(from, by)));
    s.play(s.game.stage.randomInt(0, 1) ? SoundName("TurnPuzzleElement3Instant")
                                        : SoundName("TurnPuzzleElement2Instant"));

    // The position just saved is included, so this has to come after the save.
    if (std::ranges::all_of(wheels, [this](const Wheel& w) { return positionOf(w) == w.wanted; })) {
        s.save(lock, solved);
        returnAfter(returns);
    }
    return true;
}

}  // namespace game
