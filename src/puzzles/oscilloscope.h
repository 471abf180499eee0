// Four sliders shape a wave. Set rightly, its eight dots show which lamps open the fire cabinet.
#pragma once

#include <array>

#include "game_screen/close_up.h"

namespace game {

class Oscilloscope : public CloseUp {
  public:
    static constexpr int sliders = 4, stops = 6, dots = 8;
    using Positions = std::array<double, sliders>;  // from 1 to 6; between two stops while a slider moves
    // The wave's height, from -4 at the top to 4, at a time from 0 to 10.
    static double wave(const Positions& at, double time);

    explicit Oscilloscope(Screen& screen);

  private:
    struct Slider {
        stage::Picture* cap;
        stage::Rectangle* grip;
        Box track;
    };
    void add(int slider);
    void touch(int slider, const stage::Touch& touch);
    void letGo(int slider);
    Script settle(int slider, int stop);
    void show();

    Positions positions{};
    double grabbed = 0;  // where the slider stood when a finger took it
    std::array<Slider, sliders> parts{};
    stage::Line* trace = nullptr;
    std::array<stage::Circle*, dots> lights{};
};

// As it was left, on the picture of a screen that has the oscilloscope at a distance: wave and sliders, or
// from further away the wave alone.
void showOscilloscope(Screen& s);
void showTrace(Screen& s, double thickness);  // in parts of the screen's width

}  // namespace game
