// The three small glasses of the shutdown console, and its lamps: what the anomaly does, told live.
#pragma once

#include "game_screen/screen.h"
#include "puzzles/anomaly_energy.h"
#include "stage/text.h"

namespace game {

class ConsoleGauges {
  public:
    explicit ConsoleGauges(Screen& screen);
    AnomalyEnergy energy;

  private:
    void measure();  // every 120 ms
    void drawCurve();
    void showReadings();
    void moveBars();
    void flickerLamps();
    Script warn();

    Screen& s;
    std::vector<stage::Rectangle*> bars, lamps;
    stage::Group& warning;
    stage::Line& curve;
    stage::Text &power, &temperature;
    int measurements = 0;
};

}  // namespace game
