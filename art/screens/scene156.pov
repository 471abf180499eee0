/* bake
scene156
*/
// Screen 156: bay 1.
#include "bays_near.inc"
View(BayAt[1]+<2.45,1.6,-.85>, BayAt[1]+<1.05,.22,2.35>, 62)
Bays() BayPool(1)
