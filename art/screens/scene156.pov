/* bake
scene156
*/
// Screen 156: bay 1.
#include "bays_near.inc"
View(BayAt[1]+<2.45,1.6,-.85>, BayAt[1]+<1.05,.22,2.35>, 62)
Bays() BayPool(1)
#declare LampColor = <.42,.66,1>; Shine(BayAt[1]+<-1.2,2.4,1.2>, 1.1, 1.8) // into the dark corner behind the pipes
