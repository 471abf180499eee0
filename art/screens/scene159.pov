/* bake
scene159
*/
// Screen 159: bay 4.
#include "bays_near.inc"
View(BayAt[4]+<.7,1.55,-.7>, BayAt[4]+<1.6,.23,2.4>, 62)
Bays() BayPool(4)
