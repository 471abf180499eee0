/* bake
scene156
*/
// Screen 156: bay 1.
#include "bays_near.inc"
View(BayAt[1]+<2.15,1.95,-1.6>, BayAt[1]+<1.2,0,2.15>, 49)
Bays() BayPool(1)
