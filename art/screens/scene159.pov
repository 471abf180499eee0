/* bake
scene159
*/
// Screen 159: bay 4.
#include "bays_near.inc"
View(BayAt[4]+<1.5,2.4,-1.6>, BayAt[4]+<1.4,0,2.1>, 49)
Bays() BayPool(4)
