// Plays the real game without hands: finds things by their names and reaches them through the same input
// as a finger or a mouse, on the virtual clock.
#pragma once

#include <memory>
#include <optional>
#include <random>
#include <stdexcept>
#include <string>
#include <vector>

#include "app/application.h"
#include "folder.h"

namespace play {

// What was expected and what was there instead.
struct Failed : std::runtime_error {
    using std::runtime_error::runtime_error;
};

class Hands {
  public:
    // Exact ones, or else they miss by so much of the picture's width, with each seed in another way.
    explicit Hands(app::Application& app, double miss = 0, unsigned seed = 1)
        : app(app), miss(miss), chance(seed) {}

    void pass(stage::Time length);  // lets time go by in frames of 1/60 s
    void waitIdle();                // until no lock is held and nothing has moved for a moment
    void settle();                  // as long as a player looks at what his tap has done, then idle

    // Enters the game at a screen, in the state of a new game but for these keys and things in the bar.
    using Keys = std::vector<std::pair<std::string, std::string>>;
    void enter(const std::string& screen, const Keys& keys = {}, const std::vector<std::string>& items = {});

    void tap(const std::string& name);
    void tapAt(stage::Point inner);                      // fractions of the inner area
    void press(const std::string& key);                  // of the keyboard: "left"
    void stroke(const std::vector<std::string>& names);  // one touch through the middles of these things
    void stroke(const std::vector<stage::Point>& inner);
    void pull(const std::string& name, const std::vector<stage::Point>& inner);
    void turn(const std::string& name, double degrees);  // round what a thing turns on, clockwise
    void drag(const std::string& item, const std::string& target);
    void select(const std::string& item);
    void combine(const std::vector<std::string>& items);

    // The topmost thing of that name that can be touched, or null.
    stage::Object* find(const std::string& name) const;
    // Points all over what can be seen of a thing; none of one that is no part of the screen.
    std::vector<stage::Point> spread(const std::string& name) const;
    // Whether the open bag and the buttons leave half of these points free, and their middle; or a wide part.
    bool showsBesideBag(const std::vector<stage::Point>& points);

  private:
    stage::Point middle(const std::string& name) const;  // also of a thing that cannot be touched
    stage::Point reach(const std::string& name);         // a point of it where nothing lies above
    // The same, if it has one; with room for a hand that misses.
    std::optional<stage::Point> freePoint(const stage::Object& thing, bool withRoom) const;
    bool closeBagOver(const stage::Object& thing);  // false when no open bag may be in the way
    stage::Point fromInner(stage::Point fraction) const;
    void move(const std::vector<stage::Point>& way);  // a touch in small steps
    void tapOn(stage::Point at);
    stage::Point missed(stage::Point at, double side) const;  // beside it, where that angle points
    void openBarOn(const std::string& item);
    app::Application& app;
    const double miss;
    std::mt19937 chance;
};

// Ends the game without a word: nothing that it writes while it is taken down counts.
void pullPlug(std::unique_ptr<app::Application>& app, const std::filesystem::path& documents);

}  // namespace play
