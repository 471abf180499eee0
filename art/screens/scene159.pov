/* bake
scene159
*/
// Screen 159: bay 4.
#declare OilPools = 1;
#include "bays_near.inc"
#include "oil_sheen.inc"
View(BayAt[4]+<.7,1.55,-.7>, BayAt[4]+<1.6,.23,2.4>, 62)
Bays() BayPool(4)
Sheen(BayAt[4]+<.33,.0405,2.60>, .110, .026, -16) Sheen(BayAt[4]+<.24,.0407,2.50>, .055, .010, -16)
Sheen(BayAt[4]+<2.04,.0050,.97>, .062, .012, -16) Sheen(BayAt[4]+<2.06,.0052,.925>, .034, .006, -16)
