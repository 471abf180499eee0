// The shutdown console's calibration: a marker drifts, two arrows push it back, and the green zone that it
// must not leave grows narrow.
#pragma once

#include "stage/things.h"

namespace game {

// One run, without its pictures. Places are measured from the bar's middle, in widths of the console.
class CalibrationRun {
  public:
    explicit CalibrationRun(double lastZone) : lastZone(lastZone) {}
    enum State { running, failed, passed };
    State tick();              // 50 ms later
    void push(int direction);  // -1 to the left, 1 to the right

    static constexpr stage::Time tickLength{50};
    static constexpr double bar = .5;        // how wide it is
    static constexpr double firstZone = .6;  // a part of the bar, as all zones
    double marker() const { return at; }
    double progress() const;
    double zone() const;    // as it is coloured
    double limits() const;  // as it counts: they follow one step behind

  private:
    double zoneAfter(int step) const;
    double withinStep() const;
    const double lastZone;
    double at = 0, speed = 0;
    int step = 0, ticks = 0, stepBegan = 0;
};

// How wide the green zone is at the end: those who fail again and again are helped, but not on hard.
double lastZoneAfter(int failures, bool hard);

// The bar with all that moves on it.
class CalibrationBar : public stage::Group {
  public:
    // Above the bar lies the one of the progress.
    CalibrationBar(stage::Group& parent, const stage::Box& box, const stage::Box& progress,
                   double consoleWidth);
    void show(const CalibrationRun& run, stage::Time length);  // moves there
    enum Mood { working, failed, passed };
    void colour(Mood mood);

  private:
    stage::Rectangle &progress, &yellow, &green, &red, &leftLimit, &rightLimit, &marker;
    const double consoleWidth;
};

}  // namespace game
