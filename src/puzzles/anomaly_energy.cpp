/*
 * Simulates an energy level as a random walk and prepares it for display. Each tick derives a
 * velocity from the newest sample and pushes the resulting level into a window of 60, dropping the
 * oldest; the shutdown step and the loose flag steer later ticks.
 */
#include "puzzles/anomaly_energy.h"

#include <algorithm>
#include <cmath>
#include <iomanip>
#include <sstream>

namespace game {

// Sixty ticks replace the flat start. `random` has to stay declared before `velocity`, which draws
// from it.
AnomalyEnergy::AnomalyEnergy(Random random) : random(std::move(random)), velocity(this->random(-.016, .016)) {
    samples.fill(3);
    for (std::size_t i = 0; i < samples.size(); ++i) tick();
}

double AnomalyEnergy::nextVelocity(double level) const {
    const bool sinks = shutdownStep > 5 && !loose;
    const double noise = sinks ? random(-.01, 0) * .3 : random(-.025, .025);
    const double lowest = sinks ? .7 : 2, highest = 4;
    const bool falls = sinks && shutdownStep > 8 && velocity > 0 && level > 4.5;
    double v = falls ? -.1 : velocity;
    const double next = level + v + noise;
    if (next <= lowest)
        v += std::abs(noise);
    else if (next >= highest)
        v -= 2 * std::max(noise, 0.);
    else
        v += noise;
    const double then = level + v + noise;
    return then <= 3 || then >= 5 ? .9 * v : v;
}

void AnomalyEnergy::tick() {
    velocity = nextVelocity(level());
    // The first five loose ticks add nothing, the sixth 6 / 260, about .023, and each later one
    // more.
    if (loose && ++boost > 5) velocity += boost / 260.;
    const double next = std::max(level() + velocity, .1);  // there is always some
    std::shift_left(samples.begin(), samples.end(), 1);
    samples.back() = next;
}

std::string reading(double value) {
    std::ostringstream text;
    // With one decimal 99.96 would read "100.0"; this way it reads "100".
    text << std::fixed << std::setprecision(value < 99.95 ? 1 : 0) << value;
    return text.str();
}

double temperatureAt(double level) { return 40 + std::pow(std::max(level, 0.), .65); }

std::array<double, 60> curveOf(const std::array<double, 60>& samples) {
    const auto [low, high] = std::ranges::minmax(samples);
    const double spread = high - low;
    // A spread of 1 gives a margin of .4, so the curve fills just the middle fifth.
    const double margin = std::clamp(1.8 - std::pow(spread, .1), .2, .8) / 2;
    std::array<double, 60> curve;
    std::ranges::transform(samples, curve.begin(), [=, low = low](double sample) {
        return spread > 0 ? 1 - margin - (sample - low) / spread * (1 - 2 * margin) : .5;
    });
    return curve;
}

}  // namespace game
