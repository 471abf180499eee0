/* bake
scene160
*/
// Screen 160: bay 5.
#include "bays_near.inc"
#include "mains_near.inc"
#include "pedal_car_near.inc"
View(BayAt[5]+<.6,1.5,-.7>, BayAt[5]+<1.75,.23,2.4>, 62)
Bays() BayPool(5) object { PipeSaddles } NeckArm(5)
#declare LampColor = <.42,.66,1>; Shine(BayAt[5]+<4.1,2.6,.6>, 1.3, 1.8) // else the rock is black
HotspotGrown("scene160Car", object { PedalCar transform PedalCarAt }, .01)
