// The game's first screen, scene1.pov, a fifth wider.
#include "mountain.inc"
View(<-.5,1.75,-21.3>, <2.3,2.35,-6>, 2*degrees(atan(1.2*tan(radians(34)))))
Valley() StuckCar(0) SignalLamp() MouthLamp(0) Lantern() Firs() Evening()
