/* bake
scene157
*/
// Screen 157: bay 2.
#include "bays_near.inc"
View(BayAt[2]+<.55,1.6,-.85>, BayAt[2]+<1.75,.22,2.35>, 62)
Bays() BayPool(2)
