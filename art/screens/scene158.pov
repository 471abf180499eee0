/* bake
scene158
*/
// Screen 158: bay 3.
#include "bays_near.inc"
View(BayAt[3]+<2.2,1.55,-.7>, BayAt[3]+<1.05,.23,2.4>, 62)
Bays() BayPool(3)
