/*
 * Runs the energy of the anomaly and the calibration tick by tick, without a screen or a clock.
 * The energy gets its chance from a seeded generator and goes through three phases, each begun by
 * a call. The calibration is played once by nobody and once by a simple steering rule.
 */
#include <gtest/gtest.h>

#include <cmath>
#include <random>

#include "puzzles/anomaly_energy.h"
#include "puzzles/calibration.h"

using game::AnomalyEnergy;
using game::CalibrationRun;

static AnomalyEnergy::Random dice(unsigned seed) {
    // The generator lives in the lambda and changes with each draw, hence mutable. The same seed
    // gives the same run.
    return [dice = std::mt19937(seed)](double from, double to) mutable {
        return std::uniform_real_distribution(from, to)(dice);
    };
}

TEST(AnomalyEnergy, WandersThenSinksThenClimbsWithoutAnEnd) {
    for (unsigned seed = 0; seed < 20; ++seed) {
        AnomalyEnergy energy(dice(seed));
        // The bounds hold after each single tick, not just at the end, and the curve has to stay
        // within its frame all the while.
        const auto pass = [&](int ticks, double lowest, double highest) {
            for (int i = 0; i < ticks; ++i) {
                energy.tick();
                EXPECT_GT(energy.level(), lowest) << seed;
                EXPECT_LT(energy.level(), highest) << seed;
                for (double height : game::curveOf(energy.history())) EXPECT_TRUE(height >= 0 && height <= 1);
            }
        };
        pass(3000, 1, 6);
        energy.shutdownReached(20);
        pass(150, 0, 6);
        EXPECT_LT(energy.level(), 2.5) << seed;
        energy.breakLoose();
        pass(80, 0, 300);
        EXPECT_GT(energy.level(), 15) << seed;
    }
}

TEST(AnomalyEnergy, IsReadWithOneDecimalBelowAHundred) {
    EXPECT_EQ(game::reading(3), "3.0");
    EXPECT_EQ(game::reading(12.34), "12.3");
    // One decimal would make it 100.0, so the rounding must come before the choice of the form.
    EXPECT_EQ(game::reading(99.97), "100");
    EXPECT_EQ(game::reading(123.4), "123");
    EXPECT_FALSE(game::isAlarming(8.04));
    // The limit lies between what is read as 8.0 and what is read as 8.1.
    EXPECT_TRUE(game::isAlarming(8.06));
    EXPECT_TRUE(std::isfinite(game::temperatureAt(-.01)));
}

TEST(AnomalyEnergy, AFlatCurveIsStillACurve) {
    std::array<double, 60> flat;
    flat.fill(3);
    // Highest and lowest are the same, so there is no span to scale by and the line goes through
    // the middle.
    EXPECT_EQ(game::curveOf(flat).front(), .5);
}

TEST(Calibration, FailsWithinThreeSecondsWhenNobodySteers) {
    CalibrationRun run(.18);
    // Begins at 1 because the tick that fails ends the loop uncounted.
    int ticks = 1;
    while (run.tick() == CalibrationRun::running) ++ticks;
    EXPECT_GT(run.marker(), -.2);
    EXPECT_LT(run.marker(), -.1);
    EXPECT_LE(ticks * CalibrationRun::tickLength, stage::Time{3000});
}

TEST(Calibration, PassesAfter21SecondsInASteadyHand) {
    CalibrationRun run(.18);
    int ticks = 0;
    double before = 0;
    while (run.tick() == CalibrationRun::running) {
        // Looks 16 ticks ahead at the present speed: from .018 to .02 gives .02 + 16 * .002 =
        // .052, which is beyond .03 and earns a push to the left. Steering by the place alone
        // would come too late.
        const double soon = run.marker() + 16 * (run.marker() - before);
        before = run.marker();
        if (++ticks % 5 == 0 && std::abs(soon) > .03) run.push(soon > 0 ? -1 : 1);
    }
    // Another tick after the end does not change the result.
    EXPECT_EQ(run.tick(), CalibrationRun::passed);
    EXPECT_EQ(ticks * CalibrationRun::tickLength, stage::Time{21000});
    EXPECT_NEAR(run.zone(), .18, 1e-9);
    EXPECT_GT(run.limits(), run.zone());
}

TEST(Calibration, GrowsEasierForThoseWhoFailButNotOnHard) {
    // Two failures change nothing, then each one adds .08 until .5 is reached with the sixth.
    constexpr double lastZones[] = {.18, .18, .18, .26, .34, .42, .5, .5};
    for (int failures = 0; failures < 8; ++failures) {
        EXPECT_NEAR(game::lastZoneAfter(failures, false), lastZones[failures], 1e-9);
        EXPECT_EQ(game::lastZoneAfter(failures, true), .18);
    }
}
