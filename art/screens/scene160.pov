/* bake
scene160
*/
// Screen 160: bay 5.
#include "bays_near.inc"
View(BayAt[5]+<.95,1.7,-1.9>, BayAt[5]+<1.6,.1,2.4>, 49)
Bays() BayPool(5)
HotspotGrown("scene160Car", object { PedalCar transform PedalCarAt }, .01)
