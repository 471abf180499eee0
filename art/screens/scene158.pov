/* bake
scene158
*/
// Screen 158: bay 3.
#include "bays_near.inc"
View(BayAt[3]+<1.95,1.75,-1.95>, BayAt[3]+<1.25,.1,2.4>, 49)
Bays() BayPool(3)
