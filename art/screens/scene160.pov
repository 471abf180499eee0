/* bake
scene160
*/
// Screen 160: bay 5.
#include "bays_near.inc"
View(BayAt[5]+<.6,1.5,-.7>, BayAt[5]+<1.75,.23,2.4>, 62)
Bays() BayPool(5)
HotspotGrown("scene160Car", object { PedalCar transform PedalCarAt }, .01)
