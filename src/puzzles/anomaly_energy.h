// The energy of the anomaly, in megawatts, as the shutdown console measures it: it wanders, sinks while the
// shutdown runs, and then climbs without an end.
#pragma once

#include <array>
#include <functional>
#include <string>

namespace game {

class AnomalyEnergy {
  public:
    using Random = std::function<double(double from, double to)>;
    explicit AnomalyEnergy(Random random);
    void tick();
    void shutdownReached(int step) { shutdownStep = step; }  // how far its loading bar has come
    void breakLoose() { loose = true; }

    double level() const { return samples.back(); }
    const std::array<double, 60>& history() const { return samples; }  // the newest last
    bool isLoose() const { return loose; }

  private:
    double nextVelocity(double level) const;
    Random random;
    std::array<double, 60> samples;
    double velocity;
    int shutdownStep = 0, boost = 0;
    bool loose = false;
};

// "3.0", "12.3", but "123"
std::string reading(double value);
inline bool isAlarming(double level) { return level >= 8.05; }  // reads as more than 8.0
double temperatureAt(double level);                             // round it, in degrees Celsius

// Where the samples stand in a window 1 high, from its top. A calm curve is drawn flat.
std::array<double, 60> curveOf(const std::array<double, 60>& samples);

}  // namespace game
