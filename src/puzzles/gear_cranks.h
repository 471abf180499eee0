// The mechanism under the rusted hatch: three wheels hold a loose gear. Two have a crank, and both move the
// third.
#pragma once

#include <array>
#include <optional>

#include "game_screen/close_up.h"
#include "puzzles/turning.h"

namespace game {

struct GearTrain {
    std::array<double, 3> angles{20, 40, 178};
    void crank(int wheel, double degrees);  // 0 or 1, clockwise
    bool isFree() const;                    // the loose gear: every wheel turns its gap to it
    void latch();                           // each with its gap right there
    static constexpr std::array<double, 3> gaps{47, 312, 208};
};

class GearCranks : public CloseUp {
  public:
    explicit GearCranks(Screen& screen);
    void saveState() override;
    void solve() override;

  private:
    stage::Object& addTurning(const std::string& id, const std::string& file);
    void addCrank(int wheel);
    void touch(int wheel, const stage::Touch& touch);
    void tick(double degrees);
    void show();

    GearTrain train;
    std::array<stage::Object*, 3> wheels{};
    struct Crank {
        stage::Object *handle, *grip;
    };
    std::array<Crank, 2> cranks{};
    Turning turning;
    std::optional<double> travel;  // since the last tick; none before the first move
    Time quietUntil{0};
};

}  // namespace game
