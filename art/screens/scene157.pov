/* bake
scene157
*/
// Screen 157: bay 2.
#include "bays_near.inc"
View(BayAt[2]+<.75,2.1,-1.7>, BayAt[2]+<1.5,0,2.15>, 49)
Bays() BayPool(2)
